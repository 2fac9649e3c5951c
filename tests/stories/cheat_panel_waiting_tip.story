# plain only
# A tip that waits for the one before it doesn't come either, once a developer has completed what it is about.
start level=level1 developer=yes
until open vid_hotelgrounds_intro
wait 3
key alt 112
press spr_cheater_room_back
press spr_cheater_room_1
key alt 112
wait 1
press obj_int_tutorial_buttons_left
until screen rm_hotelgrounds
wait 0.3
key 81
wait 3
expect done dlg_hotelgrounds_hepin_1
expect not can press obj_int_tutorial_buttons_left
