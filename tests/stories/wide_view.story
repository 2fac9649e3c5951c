# In a wide view the buttons move outwards, and each can still be pressed; a new layout reaches them while they are shown.
start level=test wide=yes
until screen rm_hall
expect can press obj_int_button_menu
expect can press obj_int_button_map_button
expect can press obj_int_button_guide
expect int_button_hint_impl.x = 1010
press gmg_hall_clock
until screen mg_clock
until can press obj_int_button_info
expect int_button_info_impl.x = -113
expect can press obj_int_button_reset
expect can press obj_int_button_skip_button
start wide=no
until screen mg_clock
until can press obj_int_button_info
expect int_button_info_impl.x = 58
expect int_button_hint_impl.x = 920
