# plain only
# A scene or dialogue that falls due while the player looks elsewhere waits until its room is on view again.
start profiles=parts/quiet level=level1 parameter=12 developer=yes jump_level=level1 jump_element=get_switch jump_room=rm_concerthall
include parts/empty_piano.story
press obj_int_button_map_button
until can press obj_map_btn_close
wait 10
expect not done see_concerthall_ghosts
press obj_map_btn_close
until done see_concerthall_ghosts

start parameter=12
include parts/empty_piano.story
include parts/to_collectibles.story
wait 10
expect not done see_concerthall_ghosts
press obj_collectibles_btn_exit
until done see_concerthall_ghosts

start parameter=12
include parts/empty_piano.story
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_credits
until screen rm_credits
wait 10
expect not done see_concerthall_ghosts
press obj_credits_btn_quit
until done see_concerthall_ghosts

# A dialogue takes its lines from the room on view.
start parameter=12 jump_element=get_bone jump_room=rm_hotelgrounds
until screen rm_hotelgrounds
until free
press gzz_hotelgrounds_bench
until open zz_bench
press spr_bench_bone
wait 1
include parts/to_collectibles.story
wait 3
expect not can press obj_int_dialog_character_input
press obj_collectibles_btn_exit
until open dlg_hotelgrounds_hepin_2

# The player asks for the credits while the screen is still black.
start parameter=12 jump_element=see_hotelgrounds_eclipse
until can press obj_int_button_menu
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_credits
until screen rm_credits
wait 20
expect not done see_hotelgrounds_eclipse
press obj_credits_btn_quit
until done see_hotelgrounds_eclipse

# Or follows the medal that his first search has earned.
start parameter=12 jump_element=opn_prediction
until screen rm_hotelgrounds
until free
press gho_hotelgrounds_prediction
until screen ho_prediction
include parts/search_prediction.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until can press obj_int_achievements_button
expect not screen rm_hotelgrounds
press obj_int_achievements_button
until screen rm_achievements
wait 20
expect not done see_hotelgrounds_eclipse
press obj_achievements_btn_exit
until done see_hotelgrounds_eclipse
