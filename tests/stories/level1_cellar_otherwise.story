# The boiler can also get its pipe before its gauge. It hisses until somebody has worked on it.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_manometer jump_room=rm_cellar
until screen rm_cellar
until free
until playing assets/audio/level1/env/aud_steam_loop_rm_cellar
drag inv_pipepart gzz_cellar_heatingsystem
until open zz_heatingsystem
drag inv_pipepart obj_heatingsystem_use_pipepart
until free
expect playing assets/audio/level1/env/aud_steam_loop_rm_cellar
expect not can press spr_heatingsystem_woodpiece
press 770 500
until txt_int_blackbartext.text = bbt_see_heatingsystem_woodpiece
until free
press obj_int_frame_subroom_button_zz_heatingsystem
until free
expect spr_cellar_zz_heatingsystem_pipe.opacity = 1
start parameter=
until screen rm_cellar
until free
expect playing assets/audio/level1/env/aud_steam_loop_rm_cellar
press grm_cellar_jamesroom
until screen rm_jamesroom
press grm_jamesroom_cellar
until screen rm_cellar
expect not playing assets/audio/level1/env/aud_steam_loop_rm_cellar
press gzz_cellar_heatingsystem
until open zz_heatingsystem
press obj_heatingsystem_use_manometer
until free
drag inv_manometer 300 530  # on the fire: the gauge is the boiler's, wherever on it he lets go
until free
press spr_heatingsystem_woodpiece
until can press inv_woodpiece
# The view has closed by itself. Who presses its cross all the same isn't led up the ladder.
press 925 68
wait 1
expect screen rm_cellar
expect free

# Who has no patience with dots can skip them, and come back later for the figure.
drag inv_woodcutter gzz_cellar_workbench
until open zz_workbench
drag inv_woodcutter obj_workbench_use_woodcutter
until free
drag inv_woodpiece obj_workbench_use_woodpiece
until free
drag inv_peel obj_workbench_use_peel
until can press obj_workbench_mmg_point_1_1
press obj_workbench_mmg_point_1_2
press obj_workbench_mmg_point_1_1
press obj_workbench_mmg_point_1_2
press obj_workbench_mmg_point_1_3
press obj_workbench_mmg_point_1_1
until can press obj_workbench_mmg_point_2_1
press obj_int_button_reset
until can press obj_workbench_mmg_point_1_1
wait 60
press obj_int_button_skip_button
until done win_workbench
until free
press obj_int_frame_subroom_button_zz_workbench
until free
press grm_cellar_jamesroom
until screen rm_jamesroom
press grm_jamesroom_cellar
until screen rm_cellar
press gzz_cellar_workbench
until open zz_workbench
press spr_workbench_ancientfigurine
until free
drag inv_brush obj_workbench_use_brush
until free
press obj_int_frame_subroom_button_zz_workbench
until free

# The stone gives the ghosts no peace, even if the player leaves at once.
press grm_cellar_jamesroom
until screen rm_jamesroom
press grm_jamesroom_cellar
until screen rm_cellar
press gzz_cellar_workbench
until open zz_workbench
press obj_workbench_paper_1
until can press anm_workbench_paper
# Whoever goes elsewhere from the letter has read it, too.
press obj_int_button_map_button
until can press obj_map_btn_close
press obj_map_btn_close
until can press gzz_cellar_workbench
expect done clk_letterstone
press gzz_cellar_workbench
until open zz_workbench
press spr_workbench_stoneoftruth
until open vid_cellar_angry_ghosts
wait 4
press obj_int_dialog_video_skip
until screen rm_jamesroom
expect done see_cellar_angry_ghosts
