# The map opens before there is anything on it.
start level=test
until screen rm_hall
press obj_int_button_map_button
until can press obj_map_btn_close
expect obj_map_marker_player.parent = ""
expect not can press spr_map_screen_1_cellar
press obj_map_btn_close
until can press grm_hall_lobbyext
press grm_hall_lobbyext
until screen rm_lobbyext

# Where the player is, there is a button to be pressed, and no way to go.
press obj_int_button_map_button
until can press obj_map_btn_close
expect obj_map_marker_player.parent = obj_map_marker_player_place_screen_4_lobbyext
expect obj_map_marker_task_screen_4_lobbyext.visible = yes
expect not can press spr_map_screen_4_jamesandjessicasroomext
press spr_map_screen_4_lobbyext
until can press spr_lobbyext_button
expect screen rm_lobbyext
drag spr_lobbyext_button obj_lobbyext_use_button
press grm_lobbyext_jamesandjessicasroomext
until screen rm_jamesandjessicasroomext

# A finger that rests on a place sees its name; it can still slide off.
press obj_int_button_map_button
until can press obj_map_btn_close
expect obj_map_marker_no_task_screen_4_lobbyext.visible = yes
drag spr_map_screen_4_lobbyext obj_map_btn_close
expect spr_map_screen_4_lobbyext_on.opacity = 1
until txt_int_popup.text = pop_lobbyext
until spr_map_screen_4_lobbyext_on.opacity = 0
expect can press obj_map_btn_close
press spr_map_screen_4_lobbyext
until screen rm_lobbyext

# The bell closes the lobby: the map says so, and leads there no more.
press grm_lobbyext_jamesandjessicasroomext
until screen rm_jamesandjessicasroomext
press spr_jamesandjessicasroomext_bell
press obj_int_button_map_button
until can press obj_map_btn_close
expect obj_map_marker_blocked_screen_4_lobbyext.visible = yes
expect not can press spr_map_screen_4_lobbyext
press obj_map_btn_close
until can press grm_jamesandjessicasroomext_lobbyext

# Over a close-up it closes that; who plays without help sees no tasks.
press grm_jamesandjessicasroomext_lobbyext
until screen rm_lobbyext
press grm_lobbyext_hall
until screen rm_hall
press gzz_hall_cupboard
until open zz_cupboard
press obj_int_button_map_button
until can press obj_map_btn_close
expect not open zz_cupboard
expect obj_map_marker_hardcore_screen_4_lobbyext.visible = yes
start level=test mode=2 platform=android
until screen rm_hall
press obj_int_button_map_button
until can press obj_map_btn_close
expect obj_map_marker_hardcore_screen_4_lobbyext.visible = no
expect spr_int_map_paper.visible = no
key 27
until can press grm_hall_lobbyext
until not int_map_impl.parent
