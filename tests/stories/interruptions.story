# plain only
# The impatient player: he presses in the middle of things, and the game goes on.

# The options come while the last puzzle piece flies, whose close-up then closes under a lock.
start profiles=parts/quiet level=level1 parameter=12 developer=yes jump_level=level1 jump_element=get_table jump_room=rm_lobby
until screen rm_lobby
until free
press gzz_lobby_wall
until open zz_wall
press spr_wall_table
press spr_wall_collect2_item_2
press obj_int_button_menu
until can press dialog_options_button_right
wait 2
until can press dialog_options_button_right
press dialog_options_button_right
until can press grm_lobby_hotelgrounds

# What is in the hand already as a close-up shuts by itself can be put down at once.
start profiles=parts/quiet parameter=12 jump_element=get_table
until screen rm_lobby
until free
press gzz_lobby_wall
until open zz_wall
press spr_wall_table
until can press inv_table
press spr_wall_collect2_item_2
hold inv_table
until zz_wall.opacity = 0
move obj_lobby_use_table
release
until done use_table

# The teleport offer keeps presses off the room.
start parameter=12 jump_element=use_photo
until screen rm_lobby
until free
press obj_int_button_hint_button
wait 2
expect can press obj_int_dialog_hint_teleport_frame
expect not can press grm_lobby_hotelgrounds

# So does a dialogue between its lines.
start parameter=12 jump_element=dlg_jamesroom_valentine_1 jump_room=rm_jamesroom
until open dlg_jamesroom_valentine_1
press obj_int_dialog_character_input
expect not can press grm_jamesroom_lobby

# The strip doesn't come back from a search to lie over a collection room.
start parameter=12 jump_element=win_promptbox jump_room=rm_concerthall
until screen rm_concerthall
until free
press gzz_concerthall_promptbox
until open zz_promptbox
wait 1
include parts/to_collectibles.story
wait 3
expect can press obj_collectibles_btn_exit

# The back key closes options that have stopped a change of rooms.
start parameter=12 platform=android jump_element=get_table jump_room=rm_lobby
until screen rm_lobby
until free
press grm_lobby_hotelgrounds
press obj_int_button_menu
until open wnd_dialog_options
key 27
wait 2
expect not open wnd_dialog_options
expect screen rm_hotelgrounds

# It opens them as a dialogue ends, and the scene that follows waits.
start parameter=12 jump_element=dlg_hotelgrounds_jessica_hepin jump_room=rm_hotelgrounds
until screen rm_hotelgrounds
until free
press obj_hotelgrounds_clk_jessica_hepin
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
wait .1
key 27
until open wnd_dialog_options
wait 2
press dialog_options_button_right
until free
until done see_hotelgrounds_door_and_cast

# During a use it closes the view once that is done: nothing stays behind half finished.
start parameter=12 platform=android jump_element=use_pendant jump_room=rm_hotelgrounds
until screen rm_hotelgrounds
until free
press inv_bag
until can press obj_deploy_inv_bag_use_pendant
drag inv_pendant obj_deploy_inv_bag_use_pendant
key 27
until not open deploy_inv_bag
expect done use_pendant

# If that use brings a puzzle, its buttons come at the next visit.
start parameter=12 jump_element=use_chisel
until screen rm_hotelgrounds
until free
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
drag inv_chisel obj_hotelentrance_use_chisel
wait .8
key 27
until not open zz_hotelentrance
expect done use_chisel
wait 5
expect can press obj_int_button_hint_button
press gzz_hotelgrounds_hotelentrance
until can press obj_int_button_skip_button

# A window opens where the HUD is hidden.
start profiles=parts/collector platform=pc parameter=12 jump_element=get_table jump_room=rm_lobby
until screen rm_lobby
until free
press obj_int_button_map_button
until can press obj_map_btn_bonus_collectibles2
press obj_map_btn_bonus_collectibles2
until screen rm_collectibles2
press obj_collectibles2_lvl_1
wait 5
press obj_collectibles2_btn_exit
until free
press btn_collectibles2_1_set
wait 1
press dialog_common_button_left
