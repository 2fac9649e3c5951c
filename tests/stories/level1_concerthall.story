# The concert hall: in the prompt box lies what holds up the piano's lid.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_flashlight_2 jump_room=rm_concerthall
until screen rm_concerthall
start parameter=
until screen rm_concerthall
press obj_concerthall_exit
expect not can press gzz_concerthall_lamp
expect not can press gzz_concerthall_emergencyexit
press gzz_concerthall_promptbox
until open zz_promptbox
press obj_promptbox_use_flashlight_2
until free
expect not can press spr_promptbox_prop
drag inv_flashlight obj_promptbox_use_flashlight_2
until free
press spr_promptbox_prop
press spr_promptbox_herbicide
press obj_promptbox_use_magnifier
until free
press obj_int_frame_subroom_button_zz_promptbox
until free

drag inv_prop gzz_concerthall_grandpiano
until open zz_grandpiano
press obj_grandpiano_use_prop
until free
drag inv_prop obj_grandpiano_use_prop
until free
press obj_grandpiano_use_modelingclay
until free
drag inv_modelingclay obj_grandpiano_use_modelingclay
until free
press spr_grandpiano_collect2_item_5
until free

# The ghosts come to listen, and Valentine won't speak.
press spr_grandpiano_switch
press spr_grandpiano_screwdriver
until done see_concerthall_ghosts
until free
expect not gzz_concerthall_grandpiano.exists
press obj_concerthall_use_stoneoftruth
until free
expect not can press gho_concerthall_truth

# He has to, with the stone before his eyes.
drag inv_stoneoftruth obj_concerthall_use_stoneoftruth
until open dlg_concerthall_valentine_2
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until free
press obj_concerthall_exit
press 452 260  # Valentine
until txt_int_blackbartext.text = bbt_see_concerthall_anims_ghosts
wait 1
press 20 20  # where nothing is
wait 1
expect not can press obj_int_blackbartext_transpanent
press gho_concerthall_truth
until screen ho_truth
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
include parts/search_truth.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button

# The lights go out. What the truth has left is a chain for the lamp.
until done see_concerthall_light_out
start parameter=12 jump_element=use_chain
until screen rm_concerthall
start parameter=
until screen rm_concerthall
press obj_concerthall_use_chain
until free
press obj_concerthall_bbt_emergencyexit
until txt_int_blackbartext.text = bbt_concerthall_emergencyexit
drag inv_switch obj_concerthall_use_chain
until txt_int_blackbartext.text = bbt_concerthall_use_chain
until can press inv_chain
drag inv_chain obj_concerthall_use_chain
until free
press gzz_concerthall_lamp
until open zz_lamp
press obj_lamp_use_switch
until free
expect not can press spr_lamp_magnifier
drag inv_switch obj_lamp_use_switch
until free
press spr_lamp_magnifier
until free
expect not gzz_concerthall_lamp.exists

# Through the magnifier, eight tiny things can be told from the litter.
until can press inv_magnifier
drag inv_magnifier gzz_concerthall_promptbox
until open zz_promptbox
drag inv_magnifier obj_promptbox_use_magnifier
until can press spr_int_taskpanel
press spr_promptbox_ho_promptbox1_1
until free
press spr_promptbox_ho_promptbox2_1
until free
press spr_promptbox_ho_promptbox3_1
until free
press obj_int_frame_subroom_button_zz_promptbox
until free
press gzz_concerthall_promptbox
until open zz_promptbox
until can press spr_int_taskpanel
expect not spr_promptbox_ho_promptbox1_1.exists
press spr_promptbox_ho_promptbox4_1
until free
press spr_promptbox_ho_promptbox5_1
until free
press spr_promptbox_ho_promptbox6_1
until free
press spr_promptbox_ho_promptbox7_1
until free
press spr_promptbox_ho_promptbox8_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button

# Now the dead are angry, and only one door is left.
until done see_concerthall_angry_ghosts
until free
press gzz_concerthall_emergencyexit
until open zz_emergencyexit
expect not can press obj_emergencyexit_use_blade
press 480 250
until txt_int_blackbartext.text = bbt_see_emergencyexit_door
press spr_emergencyexit_scarf
press obj_emergencyexit_use_blade
until free
drag inv_blade obj_emergencyexit_use_blade
until screen mg_avoidtrap
