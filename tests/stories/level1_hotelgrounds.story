# After the prediction: the sun goes dark, and Hepin knows who could help.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=see_hotelgrounds_eclipse jump_room=rm_hotelgrounds
until done see_hotelgrounds_eclipse
until free
press obj_hotelgrounds_clk_jessica_hepin
until open dlg_hotelgrounds_jessica_hepin
press obj_int_dialog_character_skip
until done see_hotelgrounds_door_and_cast
until free
expect has inv_antrepellent
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
until can press gzz_hotelgrounds_bench

# The ants leave the tools to James.
press gzz_hotelgrounds_bench
until open zz_bench
press obj_bench_use_antrepellent
until free
expect not can press spr_bench_secateurs
drag inv_antrepellent obj_bench_use_antrepellent
until free
press spr_bench_secateurs
press spr_bench_hammer
press spr_bench_bag
until free
press spr_bench_note
until open spr_bench_note_big
press spr_bench_note_big
until free
press obj_int_frame_subroom_button_zz_bench
until free

# One tool leads to the next; a drop on the place in the garden opens it.
drag inv_secateurs gzz_hotelgrounds_maze
until open zz_maze
drag inv_secateurs obj_maze_use_secateurs
until free
start parameter=
until screen rm_hotelgrounds
press gzz_hotelgrounds_maze
until open zz_maze
press spr_maze_chisel
press spr_maze_collect2_item_1
until free
press obj_int_frame_subroom_button_zz_maze
until free
press gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
press spr_chapeldoor_glue
press obj_int_frame_subroom_button_zz_chapeldoor
until free

# Hammer and chisel uncover a puzzle. A wrong half brings everything back.
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
drag inv_chisel obj_hotelentrance_use_chisel
until free
expect not can press spr_hotelentrance_mmg_button_1_1
drag inv_hammer obj_hotelentrance_use_hammer
until can press obj_int_button_skip_button
press spr_hotelentrance_mmg_button_1_2
until free
press spr_hotelentrance_mmg_button_1_1
until free
expect not can press spr_hotelentrance_mmg_button_1_1
press spr_hotelentrance_mmg_button_5_1
until free
expect can press spr_hotelentrance_mmg_button_1_1
press spr_hotelentrance_mmg_button_1_1
until free
press spr_hotelentrance_mmg_button_1_2
until free
press obj_int_frame_subroom_button_zz_hotelentrance
until free
until can press obj_int_button_hint_button
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
expect not can press spr_hotelentrance_mmg_button_1_1
press spr_hotelentrance_mmg_button_2_1
until free
press spr_hotelentrance_mmg_button_2_2
until free
press spr_hotelentrance_mmg_button_3_1
until free
press spr_hotelentrance_mmg_button_3_2
until free
press spr_hotelentrance_mmg_button_4_1
until free
# The stopwatch runs in a close-up, too.
wait 61
press spr_hotelentrance_mmg_button_4_2
until done win_hotelentrance
until free
expect saved progress.std.win_hotelentrance.time_passing > 61
start parameter=
until screen rm_hotelgrounds
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
press spr_hotelentrance_statue
until free
press obj_int_frame_subroom_button_zz_hotelentrance
until free

# The stone man is whole again. Hepin sees what he has kept.
press gzz_hotelgrounds_bench
until open zz_bench
press obj_bench_use_glue
until txt_int_blackbartext.text = bbt_bench_use_statue
until free
drag inv_statue obj_bench_use_statue
until free
expect not can press spr_bench_bone
press 780 280
until txt_int_blackbartext.text = bbt_bench_use_glue
until free
drag inv_glue obj_bench_use_glue
until free
start
until screen rm_hotelgrounds
press gzz_hotelgrounds_bench
until open zz_bench
press spr_bench_bone
press spr_bench_pliers
press obj_int_frame_subroom_button_zz_bench
until open dlg_hotelgrounds_hepin_2
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until free
until can press inv_ringhandle
drag inv_ringhandle gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
drag inv_ringhandle obj_hotelentrance_use_ringhandle
until free
press grm_hotelgrounds_lobby
until screen rm_lobby

# Jessica has run out of the hotel. She goes with Hepin.
start parameter=12 jump_element=use_hacksaw
until screen rm_hotelgrounds
press gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
press obj_chapeldoor_use_hacksaw
until free
drag inv_hacksaw obj_chapeldoor_use_hacksaw
until free
press spr_chapeldoor_birdamulet
press spr_chapeldoor_candle
until free
start parameter=12 jump_element=use_personalorganizer
until screen rm_hotelgrounds
press gzz_hotelgrounds_bench
until open zz_bench
press obj_bench_use_personalorganizer
until free
drag inv_personalorganizer obj_bench_use_personalorganizer
until open dlg_hotelgrounds_jessica_hepin_2
press obj_int_dialog_character_skip
until done see_hotelgrounds_jessica_and_hepin_leaving
until free

# At last the labyrinth gives up the handle of the chapel.
start parameter=12 jump_element=use_herbicide
until screen rm_hotelgrounds
drag inv_herbicide gzz_hotelgrounds_maze
until open zz_maze
drag inv_herbicide obj_maze_use_herbicide
until free
drag inv_bone obj_maze_use_bone
until free
drag inv_scarf obj_maze_use_scarf
until free
until can press inv_doorhandle
expect not gzz_hotelgrounds_maze.exists
press gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
drag inv_doorhandle obj_chapeldoor_use_doorhandle
until free
press obj_chapeldoor_use_screwdriver
until free
drag inv_screwdriver obj_chapeldoor_use_screwdriver
until open vid_hotelgrounds_outro
until playing assets/audio/aud_main_theme_mus
expect done see_outro_1
