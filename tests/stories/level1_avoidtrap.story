# Living mirrors. Who steps in front of one is caught, and begins anew.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=win_avoidtrap jump_room=mg_avoidtrap
until screen mg_avoidtrap
start parameter=
until can press obj_int_dialog_task
press obj_int_dialog_task
until can press obj_avoidtrap_start
press obj_avoidtrap_start
press obj_avoidtrap_arrow_2
until obj_avoidtrap_mirror_2.visible
wait 5.5
press obj_avoidtrap_arrow_1
until can press obj_avoidtrap_start
expect free
expect not obj_avoidtrap_mirror_2.exists
expect obj_avoidtrap_mirror.x = -1000

# Each row leaves him a lane. Behind the map and the guide he stands still.
press obj_avoidtrap_start
press obj_avoidtrap_arrow_1
until free
press obj_int_button_map_button
wait 8
press obj_map_btn_close
until can press obj_int_button_guide
press obj_int_button_guide
wait 8
press btn_int_strategy_guide_button_close
until free
expect obj_avoidtrap_mirror_1.y < -50
until obj_avoidtrap_mirror_4.visible
press obj_avoidtrap_arrow_2
until obj_avoidtrap_mirror_5.visible
press obj_avoidtrap_arrow_1
until obj_avoidtrap_mirror_6.visible
press obj_avoidtrap_arrow_1
until free
expect not can press obj_avoidtrap_arrow_1
until obj_avoidtrap_mirror_7.visible
press obj_avoidtrap_arrow_2
until free
press obj_avoidtrap_arrow_2
until obj_avoidtrap_mirror_9.visible
expect spr_avoidtrap_here.x = 33
expect spr_avoidtrap_coming_4.opacity = 1
expect spr_avoidtrap_coming_1.opacity = 0
press obj_avoidtrap_arrow_1
until free
press obj_avoidtrap_arrow_1
until obj_avoidtrap_mirror_10.visible
press obj_avoidtrap_arrow_2
until screen rm_hotelgrounds
expect done win_avoidtrap
expect not can press grm_hotelgrounds_lobby
press obj_hotelgrounds_bbt_after_trap

# Skipped in the middle of it, they never reach him.
start parameter=12 jump_element=win_avoidtrap jump_room=mg_avoidtrap
until screen mg_avoidtrap
start parameter=
until can press obj_int_dialog_task
press obj_int_dialog_task
wait 60
press obj_avoidtrap_start
wait 6
press obj_int_button_skip_button
until screen rm_hotelgrounds
expect done win_avoidtrap
