# plain only
# No tip comes about what a developer has completed: its arrow would point at nothing.
start level=level1 developer=yes
until open vid_hotelgrounds_intro
key 81
until can press obj_int_tutorial_buttons_left
key 81
until done dlg_hotelgrounds_hepin_1
press obj_int_tutorial_buttons_left
wait 3
expect not txt_int_tutorial.text = str_tutorial_page_101
