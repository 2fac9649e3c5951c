# Room 12: two amulets wake the mirror, its bulb lights the alcove, and a ladder leads up to the plan and the book.
drag inv_straightrazor gzz_jamesroom2_armchair
until open zz_armchair
press obj_armchair_use_straightrazor
until free
drag inv_straightrazor obj_armchair_use_straightrazor
until done use_straightrazor
until free
expect not has inv_straightrazor
press spr_armchair_lever
until has inv_lever
press spr_armchair_amuletanimal
until not open zz_armchair
until free
press gzz_jamesroom2_mirror
until open zz_mirror
drag inv_amuletbeetle obj_mirror_use_amuletbeetle
until done use_amuletbeetle
until free
drag inv_amuletanimal obj_mirror_use_amuletanimal
until not open zz_mirror
until free

# The mirror keeps its picture while the player is away.
press gho_jamesroom2_inmirror
until done see_inmirror_start
until free
expect not can press spr_inmirror_item_2_1
press spr_inmirror_item_1_1
press spr_inmirror_item_1_2
press spr_inmirror_item_1_3
press spr_inmirror_item_1_4
until can press spr_inmirror_item_2_1
until free
press spr_inmirror_item_2_1
until free
press grm_inmirror_jamesroom2
until screen rm_jamesroom2
until free
expect not anm_jamesroom2_ho_mirror_1.exists
expect anm_jamesroom2_ho_mirror_2.opacity = 1
press gho_jamesroom2_inmirror
until screen ho_inmirror
until free
press spr_inmirror_item_2_2
press spr_inmirror_item_2_3
press spr_inmirror_item_2_4
until can press spr_inmirror_item_3_1
until free
press spr_inmirror_item_3_1
press spr_inmirror_item_3_2
press spr_inmirror_item_3_3
press spr_inmirror_item_3_4
until can press spr_inmirror_item_win
until free
press spr_inmirror_item_win
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_jamesroom2
until has inv_bulb2
until free

press gzz_jamesroom2_lamp2
until open zz_lamp2
drag inv_bulb2 obj_lamp2_use_bulb2
until done use_bulb2
until free
expect not can press spr_lamp2_symbol24
press obj_lamp2_clk_bulb2
until done clk_bulb2
until free
press spr_lamp2_symbol24
until free
press spr_lamp2_extendingladder
until not open zz_lamp2
until free

press obj_jamesroom2_use_extendingladder
until free
drag inv_extendingladder obj_jamesroom2_use_extendingladder
until done use_extendingladder
until free
press gzz_jamesroom2_cabinettop
until open zz_cabinettop
press obj_cabinettop_clk_pot
until done clk_pot
until free
press spr_cabinettop_plan
until has inv_plan
until free
press obj_cabinettop_use_screwdriver2
until free
drag inv_screwdriver2 obj_cabinettop_use_screwdriver2
until done use_screwdriver2
until free
press obj_cabinettop_clk_screwdriver2
until done clk_screwdriver2
until free
press spr_cabinettop_valve
until has inv_valve
press spr_cabinettop_ancientbook
until has inv_ancientbook
until free
press spr_cabinettop_collect2_item_8
until not open zz_cabinettop
until free
press grm_jamesroom2_lobby2
until screen rm_lobby2
until free
press grm_lobby2_hotelneighborhood
until screen rm_hotelneighborhood
