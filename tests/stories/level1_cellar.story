# The cellar: a hook fishes two things out of a shaft, and a hairpin opens the first door.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_hook jump_room=rm_cellar
until screen rm_cellar
until free
expect not can press gzz_cellar_workbench
press 80 460  # the barrels, behind the steam
until txt_int_blackbartext.text = bbt_see_cellar_barrels
until can press obj_int_blackbartext_transpanent
press 560 470  # the floor, under more of it
wait 1
expect not can press obj_int_blackbartext_transpanent
press gzz_cellar_niche
until open zz_niche
press obj_niche_use_flashlight
until free
press obj_niche_use_hook
until free
expect not can press spr_niche_hairpin
drag inv_hook obj_niche_use_hook
until free
press spr_niche_umbrellabutton
press spr_niche_hairpin
press spr_niche_broomamulet
press spr_niche_collect2_item_4
until free
press obj_int_frame_subroom_button_zz_niche
until free
press gzz_cellar_heatingsystem
until open zz_heatingsystem
press obj_heatingsystem_use_manometer
until free
press obj_heatingsystem_use_pipepart
until free
press spr_heatingsystem_woodcutter
press obj_int_frame_subroom_button_zz_heatingsystem
until free
drag inv_hairpin gzz_cellar_householdcabinet
until open zz_householdcabinet
press obj_householdcabinet_use_hairpin
until free
drag inv_hairpin obj_householdcabinet_use_hairpin
until free
press spr_householdcabinet_brush
press spr_householdcabinet_peel
press obj_householdcabinet_use_ruler
until free
drag inv_woodcutter obj_householdcabinet_use_ruler
until free
until can press obj_int_blackbartext_transpanent
drag inv_woodcutter 50 450  # beside the frame, to put it back
wait 1
expect not can press obj_int_blackbartext_transpanent
press obj_int_frame_subroom_button_zz_householdcabinet
until free
drag inv_woodcutter obj_cellar_bbt_steam
until txt_int_blackbartext.text = bbt_cellar_steam

# The ruler lifts a latch. Behind it an amulet is the key.
start parameter=12 jump_element=use_ruler
until screen rm_cellar
until free
drag inv_ruler gzz_cellar_householdcabinet
until open zz_householdcabinet
expect not can press obj_householdcabinet_use_broomamulet
drag inv_ruler obj_householdcabinet_use_ruler
until free
press spr_householdcabinet_pipepart
press obj_householdcabinet_use_broomamulet
until free
drag inv_broomamulet obj_householdcabinet_use_broomamulet
until free
press spr_householdcabinet_battery
until free
expect not gzz_cellar_householdcabinet.exists

# With the boiler mended, the way to the workbench is free.
start parameter=12 jump_element=use_flashlight
until screen rm_cellar
until free
drag inv_flashlight gzz_cellar_niche
until open zz_niche
drag inv_flashlight obj_niche_use_flashlight
until free
press spr_niche_manometer
until free
expect has inv_flashlight
expect not gzz_cellar_niche.exists
until can press inv_manometer
drag inv_manometer gzz_cellar_heatingsystem
until open zz_heatingsystem
drag inv_manometer obj_heatingsystem_use_manometer
until free
press obj_heatingsystem_use_pipepart
until free
expect not can press spr_heatingsystem_woodpiece
drag inv_pipepart obj_heatingsystem_use_pipepart
until free
press spr_heatingsystem_woodpiece
until free
until can press inv_woodpiece
drag inv_peel gzz_cellar_workbench
until open zz_workbench
press obj_workbench_use_peel
until free
drag inv_peel obj_workbench_use_peel
until free
press obj_workbench_use_woodcutter
until free
drag inv_woodcutter obj_workbench_use_woodcutter
until free
press obj_workbench_use_woodpiece
until free
drag inv_woodpiece obj_workbench_use_woodpiece
until can press obj_int_button_skip_button

# The first figure: a wrong dot breaks the line, the right ones close it.
press obj_workbench_mmg_point_1_1
hover obj_workbench_mmg_point_1_3
press obj_workbench_mmg_point_1_3
expect not spr_workbench_mmg_line_1_1.exists
press obj_workbench_mmg_point_1_1
press obj_workbench_mmg_point_1_2
press obj_workbench_mmg_point_1_3
press obj_workbench_mmg_point_1_1
expect saved progress.std.win_workbench.extra.states.0 = 1
until free
press obj_workbench_mmg_point_2_1
press obj_workbench_mmg_point_2_2
press obj_workbench_mmg_point_2_3
press obj_workbench_mmg_point_2_4
press obj_workbench_mmg_point_2_1
until free
press obj_int_frame_subroom_button_zz_workbench
until free

# What has been carved stays carved.
press grm_cellar_jamesroom
until screen rm_jamesroom
press grm_jamesroom_cellar
until screen rm_cellar
press gzz_cellar_workbench
until open zz_workbench
press obj_workbench_mmg_point_3_1
press obj_workbench_mmg_point_3_2
press obj_workbench_mmg_point_3_3
press obj_workbench_mmg_point_3_1
until free
press obj_workbench_mmg_point_4_1
press obj_workbench_mmg_point_4_2
press obj_workbench_mmg_point_4_3
press obj_workbench_mmg_point_4_4
press obj_workbench_mmg_point_4_5
press obj_workbench_mmg_point_4_6
press obj_workbench_mmg_point_4_7
press obj_workbench_mmg_point_4_1
until done win_workbench
until free
expect spr_cellar_zz_workbench_turtle.opacity = 1
expect not spr_cellar_zz_workbench_timber.exists

# Under the sawdust lies a letter, and under the letter what the ghosts are afraid of.
drag inv_brush 379 241  # near its place, on which the turtle still lies
until txt_int_blackbartext.text = bbt_early_take
press spr_workbench_ancientfigurine
until free
expect not obj_workbench_mmg.exists
press obj_workbench_use_brush
until free
drag inv_brush obj_workbench_use_brush
until free
expect not can press spr_workbench_stoneoftruth
press obj_workbench_paper_1
until can press anm_workbench_paper
press anm_workbench_paper
until free
press spr_workbench_stoneoftruth
until open vid_cellar_angry_ghosts
until screen rm_jamesroom
expect done see_cellar_angry_ghosts
expect not grm_jamesroom_cellar.exists
