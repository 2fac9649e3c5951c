# A picture with words, a board that a press closes, and a view without anything around it.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press grm_parlour_salon
until screen rm_salon
press spr_salon_crystal
until open spr_salon_future
wait 2.5
expect txt_int_dialog_story.text = str_salon_future_1
expect not can press obj_int_dialog_story_skip
press obj_int_dialog_story_input
wait 0.5
expect txt_int_dialog_story.text = str_salon_future_2
expect can press obj_int_dialog_story_skip
press obj_int_dialog_story_skip
until free
press spr_salon_rules
until can press obj_dialog_transpanent
wait 0.6
press obj_dialog_transpanent
wait 0.5
expect not int_dialog.visible
press spr_salon_camera
wait 1
expect not can press spr_salon_rules
expect int_button_menu.opacity = 0
until can press spr_salon_rules
press gzz_salon_desk
until open zz_desk
press spr_desk_camera
wait 1
expect zz_desk.opacity = 0
expect not can press obj_int_button_menu
until can press spr_desk_letter
press obj_int_frame_subroom_button_zz_desk
until free
expect can press obj_int_button_menu
