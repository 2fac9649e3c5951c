# Chapter 2 by a player who skips every puzzle and dialogue, and does things in another order.
start level=level2
until screen mg_valentine
include parts/skip.story
until screen rm_chapel
until free

# The sun before the moon, two panes before the backpack; the treat stays in its pocket to the last.
press gzz_chapel_foldingscreen
until open zz_foldingscreen
until free
press spr_foldingscreen_coloredglass1
until done get_coloredglass1
until free
press spr_foldingscreen_decorationgoldpart
until done get_decorationgoldpart
until free
press obj_int_frame_subroom_button_zz_foldingscreen
until not open zz_foldingscreen
until free
press gzz_chapel_walldecoration
until open zz_walldecoration
until free
until can press inv_decorationgoldpart
drag inv_decorationgoldpart obj_walldecoration_use_decorationgoldpart
until done use_decorationgoldpart
until free
press obj_int_frame_subroom_button_zz_walldecoration
until not open zz_walldecoration
until free
press gzz_chapel_chapelbench
until open zz_chapelbench
until free
press spr_chapelbench_backpack
until done get_backpack
until free
press spr_chapelbench_decorationsilverpart
until done get_decorationsilverpart
until free
press obj_int_frame_subroom_button_zz_chapelbench
until not open zz_chapelbench
until free
press gzz_chapel_walldecoration
until open zz_walldecoration
until free
until can press inv_decorationsilverpart
drag inv_decorationsilverpart obj_walldecoration_use_decorationsilverpart
until done use_decorationsilverpart
until free
press spr_walldecoration_amuleth
until done get_amuleth
until free
press spr_walldecoration_coloredglass2
until done get_coloredglass2
until free
until not open zz_walldecoration
until free
press gzz_chapel_stainedglasswindow
until open zz_stainedglasswindow
until free
until can press inv_coloredglass2
drag inv_coloredglass2 obj_stainedglasswindow_use_coloredglass2
until done use_coloredglass2
until free
until can press inv_coloredglass1
drag inv_coloredglass1 obj_stainedglasswindow_use_coloredglass1
until done use_coloredglass1
until free
press obj_int_frame_subroom_button_zz_stainedglasswindow
until not open zz_stainedglasswindow
until free
press inv_backpack
until open deploy_inv_backpack
until free
until can press inv_amuleth
drag inv_amuleth obj_deploy_inv_backpack_use_amuleth
until done use_amuleth
until free
press spr_deploy_inv_backpack_coloredglass3
until done get_coloredglass3
until free
press inv_backpack
until not open deploy_inv_backpack
until free
press gzz_chapel_stainedglasswindow
until open zz_stainedglasswindow
until free
until can press inv_coloredglass3
drag inv_coloredglass3 obj_stainedglasswindow_use_coloredglass3
until done use_coloredglass3
until free
until not open zz_stainedglasswindow
until free
press gho_chapel_stainedglass
until screen ho_stainedglass
until free
include parts/search_stainedglass.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_chapel
until free
press inv_backpack
until open deploy_inv_backpack
until free
until can press inv_lockpart
drag inv_lockpart obj_deploy_inv_backpack_use_lockpart
until done use_lockpart
until free
press spr_deploy_inv_backpack_lighter
until done get_lighter
until free
press spr_deploy_inv_backpack_catstoy
until done get_catstoy
until free
expect has inv_backpack
press spr_deploy_inv_backpack_treat
until done get_treat
until free
until not open deploy_inv_backpack
until free
expect not has inv_backpack
# The other cat misses her kitten, not her dinner
drag inv_treat gzz_chapel_foldingscreen
until txt_int_blackbartext.text = bbt_foldingscreen_use_kitten
until free
press gzz_chapel_chapelbench
until open zz_chapelbench
until free
drag inv_treat obj_chapelbench_use_catstoy
wait 1
until free
expect not done use_treat
until can press inv_catstoy
drag inv_catstoy obj_chapelbench_use_catstoy
until done use_catstoy
until free
# The toy, still held, leads there again.
press obj_int_frame_subroom_button_zz_chapelbench
until free
drag inv_catstoy gzz_chapel_chapelbench
until open zz_chapelbench
until free
until can press inv_treat
drag inv_treat obj_chapelbench_use_treat
until done use_treat
until free
press spr_chapelbench_kitten
until done get_kitten
until free
press obj_int_frame_subroom_button_zz_chapelbench
until not open zz_chapelbench
until free
press gzz_chapel_foldingscreen
until open zz_foldingscreen
until free
until can press inv_kitten
drag inv_kitten obj_foldingscreen_use_kitten
until done use_kitten
until free
drag inv_catstoy obj_foldingscreen_use_catstoy_2
until open dlg_chapel_young_ghost
press obj_int_dialog_character_skip
until done dlg_chapel_young_ghost
include parts/new_goal.story
press grm_chapel_hotelneighborhood
until screen rm_hotelneighborhood
until free

# The pin before the ball, and it is tried on the balloon. The note is read in the chapel.
press gzz_hotelneighborhood_entrance
until open zz_entrance
until free
until can press inv_magnet
drag inv_magnet obj_entrance_use_magnet
until done use_magnet
until free
until can press spr_entrance_ho_a_1
press spr_entrance_ho_a_1
until can press spr_entrance_ho_e_1
press spr_entrance_ho_e_1
until can press spr_entrance_ho_q_1
press spr_entrance_ho_q_1
until can press spr_entrance_ho_w_1
press spr_entrance_ho_w_1
until can press spr_entrance_ho_z_1
press spr_entrance_ho_z_1
until can press spr_entrance_ho_p_1
press spr_entrance_ho_p_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_pin2
until free
press spr_entrance_battery_lvl2
until done get_battery_lvl2
until free
until not open zz_entrance
until free
press gzz_hotelneighborhood_maze2
until open zz_maze2
until free
drag inv_pin2 obj_maze2_use_lighter
until txt_int_blackbartext.text = bbt_maze2_use_pin_wrong
wait 1
expect has inv_pin2
until can press inv_lighter
drag inv_lighter obj_maze2_use_lighter
until done use_lighter
until free
until has inv_ball
press obj_int_frame_subroom_button_zz_maze2
until not open zz_maze2
until free
press grm_hotelneighborhood_chapel
until screen rm_chapel
until free
press inv_ball
until open deploy_inv_ball
until free
drag inv_battery_lvl2 obj_deploy_inv_ball_use_pin2
wait 1
until free
expect not done use_battery_lvl2
until can press inv_pin2
drag inv_pin2 obj_deploy_inv_ball_use_pin2
until done use_pin2
until free
until can press inv_steamcleaner
drag inv_steamcleaner obj_deploy_inv_ball_use_steamcleaner
until done use_steamcleaner
until free
until can press inv_battery_lvl2
drag inv_battery_lvl2 obj_deploy_inv_ball_use_battery_lvl2
until done use_battery_lvl2
until free
press obj_deploy_inv_ball_clk_letter
until done clk_letter
until free
press spr_deploy_inv_ball_hapinsnote
include parts/new_goal.story
press grm_chapel_hotelneighborhood
until screen rm_hotelneighborhood
until open dlg_hotelneighborhood_young_ghost_2
press obj_int_dialog_character_skip
until done dlg_hotelneighborhood_young_ghost_2
until done see_hotelneighborhood_open_door
until free
press gzz_hotelneighborhood_maze2
until open zz_maze2
until free
press spr_maze2_pot
until done get_pot
until free
press obj_int_frame_subroom_button_zz_maze2
until not open zz_maze2
until free
press grm_hotelneighborhood_lobby2
until screen rm_lobby2
until free

# The curtain before the plant, the pot before the shovel; the lobby's quarter of the symbol stays behind.
press gzz_lobby2_flower
until open zz_flower
until free
press spr_flower_tieback
until done get_tieback
until free
press obj_int_frame_subroom_button_zz_flower
until not open zz_flower
until free
press gzz_lobby2_window
until open zz_window
until free
until can press inv_tieback
drag inv_tieback obj_window_use_tieback
until done use_tieback
until free
press spr_window_oil
until done get_oil
until free
press spr_window_key22
until done get_key22
until can press inv_key22
press inv_key22
until txt_int_blackbartext.text = bbt_early_parts
until free
press spr_window_screwdriver2
until done get_screwdriver2
until free
press obj_int_frame_subroom_button_zz_window
until not open zz_window
until free
press gzz_lobby2_strangeroomdoor
until open zz_strangeroomdoor
until free
press spr_strangeroomdoor_amuletbeetle
until done get_amuletbeetle
until free
until can press inv_oil
drag inv_oil obj_strangeroomdoor_use_oil
until done use_oil
until free
press obj_int_frame_subroom_button_zz_strangeroomdoor
until not open zz_strangeroomdoor
until free
press gzz_lobby2_flower
until open zz_flower
until free
until can press inv_pot
# He drops things where he sees what they are for. The pot goes on the plant,
drag inv_pot 428 330
until done use_pot
until free
until can press inv_shovel
drag inv_shovel obj_flower_use_shovel
until done use_shovel
until free
press spr_flower_key12
until done get_key12
until free
press spr_flower_brick
until done get_brick
until free
until not open zz_flower
until free
press gzz_lobby2_receptiondesk
until open zz_receptiondesk
until free
until can press inv_key22
drag inv_key22 obj_receptiondesk_use_key22
until done use_key22
until free
include parts/skip.story
until done win_receptiondesk
until free
press spr_receptiondesk_plasticcard
until done get_plasticcard
until free
press spr_receptiondesk_straightrazor
until done get_straightrazor
until free
press obj_int_frame_subroom_button_zz_receptiondesk
until not open zz_receptiondesk
until free
press gzz_lobby2_strangeroomdoor
until open zz_strangeroomdoor
until free
until can press inv_plasticcard
drag inv_plasticcard obj_strangeroomdoor_use_plasticcard
until done use_plasticcard
until free
until not open zz_strangeroomdoor
until free
press grm_lobby2_jamesroom2
until screen rm_jamesroom2
until free

# The fox before the beetle.
press gzz_jamesroom2_armchair
until open zz_armchair
until free
until can press inv_straightrazor
drag inv_straightrazor obj_armchair_use_straightrazor
until done use_straightrazor
until free
press spr_armchair_amuletanimal
until done get_amuletanimal
until free
press spr_armchair_lever
until done get_lever
until free
until not open zz_armchair
until free
press gzz_jamesroom2_mirror
until open zz_mirror
until free
until can press inv_amuletanimal
drag inv_amuletanimal obj_mirror_use_amuletanimal
until done use_amuletanimal
until free
until can press inv_amuletbeetle
drag inv_amuletbeetle obj_mirror_use_amuletbeetle
until done use_amuletbeetle
until free
until not open zz_mirror
until free
press gho_jamesroom2_inmirror
until done see_inmirror_start
until free
until can press spr_inmirror_item_1_4
press spr_inmirror_item_1_4
until can press spr_inmirror_item_1_3
press spr_inmirror_item_1_3
until can press spr_inmirror_item_1_2
press spr_inmirror_item_1_2
until can press spr_inmirror_item_1_1
press spr_inmirror_item_1_1
until can press spr_inmirror_item_2_4
press spr_inmirror_item_2_4
until can press spr_inmirror_item_2_3
press spr_inmirror_item_2_3
until can press spr_inmirror_item_2_2
press spr_inmirror_item_2_2
until can press spr_inmirror_item_2_1
press spr_inmirror_item_2_1
until can press spr_inmirror_item_3_4
press spr_inmirror_item_3_4
until can press spr_inmirror_item_3_3
press spr_inmirror_item_3_3
until can press spr_inmirror_item_3_2
press spr_inmirror_item_3_2
until can press spr_inmirror_item_3_1
press spr_inmirror_item_3_1
until can press spr_inmirror_item_win
press spr_inmirror_item_win
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_jamesroom2
until free
press gzz_jamesroom2_lamp2
until open zz_lamp2
until free
until can press inv_bulb2
drag inv_bulb2 obj_lamp2_use_bulb2
until done use_bulb2
until free
press obj_lamp2_clk_bulb2
until done clk_bulb2
until free
press spr_lamp2_extendingladder
until done get_extendingladder
until free
press spr_lamp2_symbol24
until done get_symbol24
until free
until not open zz_lamp2
until free
until can press inv_extendingladder
drag inv_extendingladder obj_jamesroom2_use_extendingladder
until done use_extendingladder
until free
press gzz_jamesroom2_cabinettop
until open zz_cabinettop
until free
press obj_cabinettop_clk_pot
until done clk_pot
until free
press spr_cabinettop_plan
until done get_plan
until free
until can press inv_screwdriver2
drag inv_screwdriver2 obj_cabinettop_use_screwdriver2
until done use_screwdriver2
until free
press obj_cabinettop_clk_screwdriver2
until done clk_screwdriver2
until free
press spr_cabinettop_ancientbook
until done get_ancientbook
until free
press spr_cabinettop_valve
until done get_valve
until free
press obj_int_frame_subroom_button_zz_cabinettop
until not open zz_cabinettop
until free
press grm_jamesroom2_lobby2
until screen rm_lobby2
until free
press grm_lobby2_hotelneighborhood
until screen rm_hotelneighborhood
until open dlg_hotelneighborhood_young_ghost_3
press obj_int_dialog_character_skip
until done dlg_hotelneighborhood_young_ghost_3
until done see_hotelneighborhood_disappearance
until free

# The labyrinth keeps his place in a dead end while he goes back for the trowel.
press gzz_hotelneighborhood_maze2
until open zz_maze2
until free
press spr_maze2_symbol34
until done get_symbol34
until free
drag inv_plan obj_maze2_use_plan
until screen mg_road
until free
press obj_road_point_2
until free
press obj_road_point_3
until free
expect not can press obj_road_point_4
press grm_road_hotelneighborhood
until screen rm_hotelneighborhood
until free
press spr_hotelneighborhood_trowel
until done get_trowel
until free
press gmg_hotelneighborhood_road
until screen mg_road
until free
expect obj_road_james.x = 870
include parts/skip.story
until screen rm_beyondthelabyrinth
until free

# The lever before the valve. The symbol is no use until its last quarter has been fetched from the lobby.
until can press inv_lever
drag inv_lever obj_beyondthelabyrinth_use_lever
until done use_lever
until free
until can press inv_valve
drag inv_valve obj_beyondthelabyrinth_use_valve
until done use_valve
until free
press gzz_beyondthelabyrinth_steps
until open zz_steps
until free
until can press inv_brick
drag inv_brick obj_steps_use_brick
until done use_brick
until free
until can press inv_solvent
# mortar on the cracks, the trowel in the basin,
drag inv_solvent 440 300
until done use_solvent
until free
until can press inv_trowel
drag inv_trowel 757 558
until done use_trowel
until free
until not open zz_steps
until free
press gzz_beyondthelabyrinth_catacombsentrance
until open zz_catacombsentrance
until free
press spr_catacombsentrance_symbol44
until done get_symbol44
until free
press obj_int_frame_subroom_button_zz_catacombsentrance
until not open zz_catacombsentrance
until free
expect inv_symbol44.draggable = no
press grm_beyondthelabyrinth_hotelneighborhood
until screen rm_hotelneighborhood
until free
press grm_hotelneighborhood_lobby2
until screen rm_lobby2
until free
press gzz_lobby2_receptiondesk
until open zz_receptiondesk
until free
press spr_receptiondesk_symbol14
until done get_symbol14
until free
until not open zz_receptiondesk
until free
press grm_lobby2_hotelneighborhood
until screen rm_hotelneighborhood
until free
press grm_hotelneighborhood_beyondthelabyrinth
until screen rm_beyondthelabyrinth
until free
press gzz_beyondthelabyrinth_steps
until open zz_steps
until free
until can press inv_symbol44
drag inv_symbol44 obj_steps_use_symbol44
until done use_symbol44
until free
until can press spr_steps_ho_aaa_1
press spr_steps_ho_aaa_1
until can press spr_steps_ho_bbb_1
press spr_steps_ho_bbb_1
until can press spr_steps_ho_ccc_1
press spr_steps_ho_ccc_1
until can press spr_steps_ho_ddd_1
press spr_steps_ho_ddd_1
until can press spr_steps_ho_eee_1
press spr_steps_ho_eee_1
until can press spr_steps_ho_fff_1
press spr_steps_ho_fff_1
until done win_steps
until free
press spr_steps_crowbar
until done get_crowbar
until free
until not open zz_steps
until free
press gzz_beyondthelabyrinth_catacombsentrance
until open zz_catacombsentrance
until free
until can press inv_crowbar
drag inv_crowbar obj_catacombsentrance_use_crowbar
until done use_crowbar
until free
until not open zz_catacombsentrance
until free
press grm_beyondthelabyrinth_catacombs
until screen rm_catacombs
until free

# The catacombs from the far end, and Hepin last. The wick is left in its niche for a while.
press gzz_catacombs_pileofstones
until open zz_pileofstones
until free
press spr_pileofstones_bracelet22
until done get_bracelet22
until free
press spr_pileofstones_planetimage
until done get_planetimage
until free
drag inv_crowbar obj_pileofstones_use_crowbar_2
until screen mg_stones
include parts/skip.story
until done win_stones
until free
press grm_stones_catacombs
until screen rm_catacombs
until free
press gzz_catacombs_statue
until open zz_statue
until free
press spr_statue_stonecube
until done get_stonecube
until free
press obj_int_frame_subroom_button_zz_statue
until not open zz_statue
until free
press gzz_catacombs_nameplate
until open zz_nameplate
until free
until can press inv_stonecube
drag inv_stonecube obj_nameplate_use_stonecube
until done use_stonecube
until free
until can press inv_planetimage
drag inv_planetimage obj_nameplate_use_planetimage
until done use_planetimage
until free
include parts/skip.story
until done win_nameplate
until free
press spr_nameplate_headband
until done get_headband
until free
press spr_nameplate_bracelet12
until done get_bracelet12
until free
press spr_nameplate_brokenlantern
until done get_brokenlantern
until free
until not open zz_nameplate
until free
press gzz_catacombs_statue
until open zz_statue
until free
until can press inv_headband
drag inv_headband obj_statue_use_headband
until done use_headband
until free
until can press inv_bracelet22
drag inv_bracelet22 obj_statue_use_bracelet22
until done use_bracelet22
until free
press obj_int_frame_subroom_button_zz_statue
until not open zz_statue
until free
until can press inv_ancientbook
drag inv_ancientbook obj_catacombs_use_ancientbook
until done use_ancientbook
until free
drag inv_hapinsnote obj_catacombs_use_hapinsnote
until open dlg_catacombs_hepin2_1
press obj_int_dialog_character_skip
until done dlg_catacombs_hepin2_1
until has inv_statuependant
until free
press gzz_catacombs_statue
until open zz_statue
until free
until can press inv_statuependant
drag inv_statuependant obj_statue_use_statuependant
until done use_statuependant
until free
press spr_statue_bucket
until done get_bucket
until free
press spr_statue_kerosene
until done get_kerosene
until free
press obj_int_frame_subroom_button_zz_statue
until not open zz_statue
until free

# The kerosene opens the cap by itself; the lighter waits for the wick.
press inv_brokenlantern
until open deploy_inv_brokenlantern
until free
drag inv_kerosene obj_deploy_inv_brokenlantern_clk_kerosene
until done use_kerosene
until free
expect done clk_kerosene
press obj_deploy_inv_brokenlantern_clk_brokenlantern
until done clk_brokenlantern
until free
drag inv_lighter obj_deploy_inv_brokenlantern_use_fuse
wait 1
until free
expect not done use_lighter_2
press inv_brokenlantern
until not open deploy_inv_brokenlantern
until free
press gmg_catacombs_stones
until screen mg_stones
until free
expect not can press obj_stones_cell_8
press spr_stones_fuse
until screen rm_catacombs
until free
press inv_brokenlantern
until open deploy_inv_brokenlantern
until free
until can press inv_fuse
drag inv_fuse obj_deploy_inv_brokenlantern_use_fuse
until done use_fuse
until free
until can press inv_lighter
drag inv_lighter obj_deploy_inv_brokenlantern_use_lighter_2
until done use_lighter_2
until free
press spr_deploy_inv_brokenlantern_lantern
until done get_lantern
until free
until not open deploy_inv_brokenlantern
until free
press gzz_catacombs_gallery
until open zz_gallery
until free
until can press inv_lantern
# and the lantern in the dark arch.
drag inv_lantern 620 420
until done use_lantern
until free
press spr_gallery_poker
until done get_poker
until free
press spr_gallery_hairpin2
until done get_hairpin2
until free
press obj_gallery_clk_lantern
until done clk_lantern
until free
until not open zz_gallery
until free
press grm_catacombs_strangeroom
until screen rm_strangeroom
until free

# The acid before the key, the brooch before the perfume, the tincture before the spell.
press gzz_strangeroom_coffeetable
until open zz_coffeetable
until free
until can press inv_hairpin2
drag inv_hairpin2 obj_coffeetable_use_hairpin2
until done use_hairpin2
until free
press obj_int_frame_subroom_button_zz_coffeetable
until not open zz_coffeetable
until free
press gzz_strangeroom_waterfall
until open zz_waterfall
until free
until can press inv_bucket
drag inv_bucket obj_waterfall_use_bucket
until done use_bucket
until free
press spr_waterfall_key
until done get_key
until free
press spr_waterfall_water
until done get_water
until free
press obj_int_frame_subroom_button_zz_waterfall
until not open zz_waterfall
until free
press gzz_strangeroom_fireplace
until open zz_fireplace
until free
until can press inv_water
drag inv_water obj_fireplace_use_water
until done use_water
until free
until can press inv_poker
drag inv_poker obj_fireplace_use_poker
until done use_poker
until free
press spr_fireplace_doorknob
until done get_doorknob
until free
press spr_fireplace_box
until done get_box
until free
until not open zz_fireplace
until free
press gzz_strangeroom_balconydoor
until open zz_balconydoor
until free
until can press inv_doorknob
drag inv_doorknob obj_balconydoor_use_doorknob
until done use_doorknob
until free
press spr_balconydoor_acid
until done get_acid
until free
press spr_balconydoor_cream
until done get_cream
until free
press obj_int_frame_subroom_button_zz_balconydoor
until not open zz_balconydoor
until free
press inv_box
until open deploy_inv_box
until free
until can press inv_acid
drag inv_acid obj_deploy_inv_box_use_key
until done use_acid
until free
expect not can press spr_deploy_inv_box_brooch
until can press inv_key
drag inv_key obj_deploy_inv_box_use_key
until done use_key
until free
press spr_deploy_inv_box_brooch
until done get_brooch
until free
press spr_deploy_inv_box_perfume
until done get_perfume
until free
until not open deploy_inv_box
until free
press gzz_strangeroom_coffeetable
until open zz_coffeetable
until free
until can press inv_brooch
drag inv_brooch obj_coffeetable_use_brooch
until done use_brooch
until free
until can press inv_cream
drag inv_cream obj_coffeetable_use_cream
until done use_cream
until free
until can press inv_perfume
drag inv_perfume obj_coffeetable_use_perfume
until done use_perfume
until free
until not open zz_coffeetable
until free
press gho_strangeroom_beauty
until screen ho_beauty
until free
include parts/search_beauty.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_strangeroom
until open dlg_strangeroom_hepin2_3
press obj_int_dialog_character_skip
until done dlg_strangeroom_hepin2_3
until free
press gzz_strangeroom_waterfall
until open zz_waterfall
until free
until can press inv_tincture
drag inv_tincture obj_waterfall_use_tincture
until done use_tincture
until free
drag inv_spell obj_waterfall_use_spell
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until stored progress.std.common.chapter = level3
until screen rm_strangeroom3
