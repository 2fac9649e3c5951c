# Chapter 3 by a player who skips every puzzle, does things in another order, and has to fetch what he has left behind.
start level=level3 developer=yes
include parts/level3/001_strangeroom.story
until free

# The amulet comes first and the pattern tile last. The shot stays in the wall, and the knife in the mosaic.
press gzz_lobby3_carpet
until open zz_carpet
until free
press spr_carpet_amuletnorth
until done get_amuletnorth
until free
drag inv_crystal obj_carpet_use_coloredglass
wait 2
expect not done use_crystal
expect has inv_crystal
press obj_int_frame_subroom_button_zz_carpet
until not open zz_carpet
until free
press gzz_lobby3_wall3
until open zz_wall3
until free
drag inv_scraper obj_wall3_use_scraper
until done use_scraper
until free
until has inv_centraltile
press obj_int_frame_subroom_button_zz_wall3
until not open zz_wall3
until free
press gzz_lobby3_mosaic
until open zz_mosaic
until free
press spr_mosaic_fishingrod
until done get_fishingrod
until free
drag inv_centraltile obj_mosaic_use_centraltile
until done use_centraltile
until free
press obj_int_frame_subroom_button_zz_mosaic
until not open zz_mosaic
until free
press gzz_lobby3_tree
until open zz_tree
until free
press spr_tree_gearwheel
until done get_gearwheel
until free
press obj_int_frame_subroom_button_zz_tree
until not open zz_tree
until free
press gzz_lobby3_mosaic
until open zz_mosaic
until free
drag inv_gearwheel obj_mosaic_use_gearwheel
until done use_gearwheel
until free
drag inv_tilelegend obj_mosaic_use_tilelegend
until done use_tilelegend
until screen mg_mystery
include parts/skip.story
until done win_mystery
until free
press spr_mystery_coloredglass
until has inv_coloredglass
press grm_mystery_lobby3
until screen rm_lobby3
until free
press gzz_lobby3_carpet
until open zz_carpet
until free
drag inv_coloredglass obj_carpet_use_coloredglass
until done use_coloredglass
until free
drag inv_crystal obj_carpet_use_crystal
until done use_crystal
until free
until not open zz_carpet
until free
press grm_lobby3_basement
until screen rm_basement
until done see_basement_scarecrow
until free
press grm_basement_lobby3
until screen rm_lobby3
until free
press gmg_lobby3_mystery
until screen mg_mystery
until free
press spr_mystery_knife3
until screen rm_lobby3
until free
press grm_lobby3_basement
until screen rm_basement
until free

# The line before the hook, east before north, food before water.
press gzz_basement_cryptentrance
until open zz_cryptentrance
until free
drag inv_knife3 obj_cryptentrance_use_knife3
until done use_knife3
until free
press spr_cryptentrance_napkin3
until done get_napkin3
until free
press spr_cryptentrance_fishingline
until done get_fishingline
until free
press obj_int_frame_subroom_button_zz_cryptentrance
until not open zz_cryptentrance
until free
press gzz_basement_roots
until open zz_roots
until free
press spr_roots_hook3
until done get_hook3
until free
press obj_int_frame_subroom_button_zz_roots
until not open zz_roots
until free
press inv_fishingrod
until open deploy_inv_fishingrod
until free
drag inv_fishingline obj_deploy_inv_fishingrod_use_fishingline
until done use_fishingline
until free
press obj_deploy_inv_fishingrod_use_hook3
until free
drag inv_hook3 obj_deploy_inv_fishingrod_use_hook3
until done use_hook3
until free
press spr_deploy_inv_fishingrod_workingfishingrod
until done get_workingfishingrod
until free
until not open deploy_inv_fishingrod
until free
press gzz_basement_lake
until open zz_lake
until free
drag inv_workingfishingrod obj_lake_use_workingfishingrod
until done use_workingfishingrod
until free
press spr_lake_warriorfigurine
until done get_warriorfigurine
until free
press spr_lake_amuleteast
until done get_amuleteast
until free
press spr_lake_waterjug
until done get_waterjug
until free
press obj_int_frame_subroom_button_zz_lake
until not open zz_lake
until free
press gzz_basement_cryptentrance
until open zz_cryptentrance
until free
drag inv_amuleteast obj_cryptentrance_use_amuleteast
until done use_amuleteast
until free
drag inv_amuletnorth obj_cryptentrance_use_amuletnorth
until done use_amuletnorth
until free
until not open zz_cryptentrance
until free
press gzz_basement_crypt
until open zz_crypt
until free
press spr_crypt_lasso
until done get_lasso
until free
drag inv_napkin3 obj_crypt_use_napkin3
until done use_napkin3
until free
drag inv_warriorfigurine obj_crypt_use_warriorfigurine
until done use_warriorfigurine
until free
until not open zz_crypt
until free
press grm_basement_lobby3
until screen rm_lobby3
until free
drag inv_lasso gzz_lobby3_tree
wait 2
expect not done use_lasso
expect has inv_lasso
expect not open zz_tree
# Water on the sapling isn't wrong, but its roots are downstairs.
drag inv_waterjug gzz_lobby3_tree
wait 1
expect txt_int_blackbartext.text = bbt_tree_clk_lasso
press grm_lobby3_basement
until screen rm_basement
until free
press gho_basement_mummy
until screen ho_mummy
until free
include parts/search_mummy.story
until screen rm_basement
until free
press gzz_basement_roots
until open zz_roots
until free
drag inv_plantgrowthstimulator obj_roots_use_waterjug -100 0
until done use_plantgrowthstimulator
until free
drag inv_waterjug obj_roots_use_waterjug
until done use_waterjug
until done see_basement_tree_grown
until free
press grm_basement_lobby3
until screen rm_lobby3
until free
press gzz_lobby3_tree
until open zz_tree
until free
drag inv_lasso obj_tree_use_lasso
until done use_lasso
until free
include parts/skip.story
until done win_tree
until not open zz_tree
until free
press grm_lobby3_rachelsroom3
until screen rm_rachelsroom3
until free

# Rachel's room. The slingshot waits for its shot, and the lavender for the butterflies.
press gzz_rachelsroom3_bed
until open zz_bed
until free
press spr_bed_brush_lvl3
until done get_brush_lvl3
until free
press obj_bed_clk_pillow
until done clk_pillow
until free
drag inv_knife3 obj_bed_use_knife3_2
until done use_knife3_2
until free
press spr_bed_slingshot
until done get_slingshot
until free
press obj_int_frame_subroom_button_zz_bed
until not open zz_bed
until free
press gzz_rachelsroom3_treetop
until open zz_treetop
until free
drag inv_slingshot obj_treetop_use_slingshot
until done use_slingshot
until free
press obj_int_frame_subroom_button_zz_treetop
until not open zz_treetop
until free
press grm_rachelsroom3_lobby3
until screen rm_lobby3
until free
press gzz_lobby3_wall3
until open zz_wall3
until free
press spr_wall3_shell
until done get_shell
until free
until not open zz_wall3
until free
press grm_lobby3_rachelsroom3
until screen rm_rachelsroom3
until free
press gzz_rachelsroom3_treetop
until open zz_treetop
until free
drag inv_shell obj_treetop_use_shell
until done use_shell
until free
press spr_treetop_letterr
until done get_letterr
until free
press spr_treetop_amuletrighteye
until done get_amuletrighteye
until free
press obj_int_frame_subroom_button_zz_treetop
until not open zz_treetop
until free
press gzz_rachelsroom3_halldoor
until open zz_halldoor
until free
press spr_halldoor_powderbox
until done get_powderbox
until free
press obj_int_frame_subroom_button_zz_halldoor
until not open zz_halldoor
until free
until can press inv_powderbox
press inv_powderbox
until open deploy_inv_powderbox
until free
drag inv_letterr obj_deploy_inv_powderbox_use_letterr
until done use_letterr
until free
press spr_deploy_inv_powderbox_buttonhole
until done get_buttonhole
until free
drag inv_brush_lvl3 obj_deploy_inv_powderbox_use_brush_lvl3
until done use_brush_lvl3
until free
press spr_deploy_inv_powderbox_amuletlefteye
until done get_amuletlefteye
until free
until not open deploy_inv_powderbox
until free
press gzz_rachelsroom3_roundtable
until open zz_roundtable
until free
press spr_roundtable_pouch
until done get_pouch
until free
drag inv_amuletlefteye obj_roundtable_use_amuletrighteye
until done use_amuletlefteye
until free
drag inv_amuletrighteye obj_roundtable_use_amuletrighteye
until done use_amuletrighteye
until free
press spr_roundtable_ho_a_1
until free
press spr_roundtable_ho_e_1
until free
press spr_roundtable_ho_q_1
until free
press spr_roundtable_ho_w_1
until free
press spr_roundtable_ho_z_1
until free
press spr_roundtable_ho_p_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until not open zz_roundtable
until free
press gzz_rachelsroom3_halldoor
until open zz_halldoor
until free
drag inv_solvent3 obj_halldoor_use_solvent3
until done use_solvent3
until free
press obj_int_frame_subroom_button_zz_halldoor
until not open zz_halldoor
until free
press gzz_rachelsroom3_treetop
until open zz_treetop
until free
drag inv_rattle obj_treetop_use_rattle
until done use_rattle
until free
press spr_treetop_brush3
until done get_brush3
until free
press obj_int_frame_subroom_button_zz_treetop
until not open zz_treetop
until free
press gzz_rachelsroom3_halldoor
until open zz_halldoor
until free
drag inv_brush3 obj_halldoor_use_brush3
until done use_brush3
until screen mg_drawing
include parts/skip.story
until screen rm_rachelsroom3
until free
press grm_rachelsroom3_concerthall3
until screen rm_concerthall3
until free

# The concert hall sends him back for the lavender and the music stand.
press gzz_concerthall3_grandpiano3
until open zz_grandpiano3
until free
press spr_grandpiano3_chain3
until done get_chain3
until free
press obj_int_frame_subroom_button_zz_grandpiano3
until not open zz_grandpiano3
until free
press grm_concerthall3_rachelsroom3
until screen rm_rachelsroom3
until free
press gzz_rachelsroom3_bed
until open zz_bed
until free
drag inv_pouch obj_bed_use_pouch
until done use_pouch
until free
press spr_bed_drylavender
until done get_drylavender
until free
press obj_int_frame_subroom_button_zz_bed
until not open zz_bed
until free
press gzz_rachelsroom3_treetop
until open zz_treetop
until free
press spr_treetop_grandpianopart3
until done get_grandpianopart3
until free
until not open zz_treetop
until free
press grm_rachelsroom3_concerthall3
until screen rm_concerthall3
until free
press gzz_concerthall3_table3
until open zz_table3
until free
press spr_table3_glove3
until done get_glove3
until free
drag inv_drylavender obj_table3_use_drylavender
until done use_drylavender
until free
press obj_int_frame_subroom_button_zz_table3
until not open zz_table3
until free
press gzz_concerthall3_forest
until open zz_forest
until free
drag inv_glove3 obj_forest_use_glove3
until done use_glove3
until free
until not open zz_forest
until free
press gzz_concerthall3_atticladder
until open zz_atticladder
until free
drag inv_lightgarland obj_atticladder_use_lightgarland
until done use_lightgarland
until free
press spr_atticladder_keys22
until done get_keys22
until free
press spr_atticladder_amuletcat
until done get_amuletcat
until free
press obj_int_frame_subroom_button_zz_atticladder
until not open zz_atticladder
until free
press gzz_concerthall3_grandpiano3
until open zz_grandpiano3
until free
drag inv_grandpianopart3 obj_grandpiano3_use_grandpianopart3
until done use_grandpianopart3
until free
press obj_grandpiano3_clk_grandpiano
until done clk_grandpiano
until free
drag inv_keys22 obj_grandpiano3_use_keys22
until done use_keys22
until free
include parts/skip.story
until done win_grandpiano3
until free
press spr_grandpiano3_latchpart
until done get_latchpart
until free
until not open zz_grandpiano3
until free
press gzz_concerthall3_table3
until open zz_table3
until free
drag inv_amuletcat obj_table3_use_amuletcat
until done use_amuletcat
until free
press spr_table3_bushcutter
until done get_bushcutter
until free
press spr_table3_dusterbrush
until done get_dusterbrush
until free
press obj_int_frame_subroom_button_zz_table3
until not open zz_table3
until free
press gzz_concerthall3_atticladder
until open zz_atticladder
until free
drag inv_dusterbrush obj_atticladder_use_dusterbrush
until done use_dusterbrush
until free
drag inv_latchpart obj_atticladder_use_latchpart
until done use_latchpart
until free
press obj_atticladder_climb
until screen rm_attic
until free
press grm_attic_concerthall3
until screen rm_concerthall3
until free
press grm_concerthall3_attic
until screen rm_attic
until free

# The weight before the rope. The charm is fetched when all its parts are there.
press gzz_attic_lawn
until open zz_lawn
until free
press spr_lawn_ritualflower
until done get_ritualflower
until free
press obj_int_frame_subroom_button_zz_lawn
until not open zz_lawn
until free
press gzz_attic_hazel
until open zz_hazel
until free
press spr_hazel_rope3
until done get_rope3
until free
drag inv_bushcutter obj_hazel_use_bushcutter
until done use_bushcutter
until free
press spr_hazel_silverhieroglyph
until done get_silverhieroglyph
until free
press obj_int_frame_subroom_button_zz_hazel
until not open zz_hazel
until free
press gzz_attic_chest3
until open zz_chest3
until free
drag inv_nut obj_chest3_use_nut
until done use_nut
until free
press spr_chest3_weight3
until done get_weight3
until free
press spr_chest3_rockshoes
until done get_rockshoes
until free
press obj_int_frame_subroom_button_zz_chest3
until not open zz_chest3
until free
press gzz_attic_oldfurniture
until open zz_oldfurniture
until free
drag inv_weight3 obj_oldfurniture_use_weight3
until done use_weight3
until free
drag inv_rope3 obj_oldfurniture_use_rope3
until done use_rope3
until free
press spr_oldfurniture_goldhieroglyph
until done get_goldhieroglyph
until free
press spr_oldfurniture_scoopnet
until done get_scoopnet
until free
press obj_int_frame_subroom_button_zz_oldfurniture
until not open zz_oldfurniture
until free
press gzz_attic_lawn
until open zz_lawn
until free
drag inv_scoopnet obj_lawn_use_scoopnet
until done use_scoopnet
until not open zz_lawn
until free
press gzz_attic_chest3
until open zz_chest3
until free
drag inv_picklock3 obj_chest3_use_picklock3
until done use_picklock3
until not open zz_chest3
until free
press gho_attic_forgottenstuff
until screen ho_forgottenstuff
until free
include parts/search_forgottenstuff.story
until screen rm_attic
until free
press gzz_attic_oldfurniture
until open zz_oldfurniture
until free
drag inv_brush_lvl3 obj_oldfurniture_use_brush_lvl3_2
until done use_brush_lvl3_2
until free
drag inv_burin obj_oldfurniture_use_burin
until done use_burin
until free
press spr_oldfurniture_talisman
until done get_talisman
until free
until not open zz_oldfurniture
until free
press grm_attic_concerthall3
until screen rm_concerthall3
until free
# The charm hangs by the open way up, and is pressed where it hangs.
press spr_concerthall3_zz_atticladder_amulet 0 0
until open zz_atticladder
until free
drag inv_chain3 spr_atticladder_damagedshore
wait 1
expect txt_int_blackbartext.text = bbt_early_take
press spr_atticladder_damagedshore
until done get_damagedshore
until free
until not open zz_atticladder
until free
press grm_concerthall3_attic
until screen rm_attic
until free
press inv_damagedshore
until open deploy_inv_damagedshore
until free
drag inv_gem obj_deploy_inv_damagedshore_use_gem
until done use_gem
until free
drag inv_goldhieroglyph obj_deploy_inv_damagedshore_use_silverhieroglyph
until done use_goldhieroglyph
until free
drag inv_silverhieroglyph obj_deploy_inv_damagedshore_use_silverhieroglyph
until done use_silverhieroglyph
until free
drag inv_chain3 obj_deploy_inv_damagedshore_clk_chain3
wait 2
expect not done use_chain3
expect has inv_chain3
press obj_deploy_inv_damagedshore_clk_chain3
until done clk_chain3
until free
drag inv_chain3 obj_deploy_inv_damagedshore_use_chain3
until done use_chain3
until free
press spr_deploy_inv_damagedshore_charm
until not open deploy_inv_damagedshore
until free
until can press inv_charm
drag inv_charm obj_attic_use_charm
until done use_charm
until free
drag inv_magicbutterfly obj_attic_use_magicbutterfly
until done use_magicbutterfly
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until free
press gzz_attic_sacredcircle
until open zz_sacredcircle
until free
drag inv_ancientbook3 obj_sacredcircle_use_ancientbook3
until done use_ancientbook3
until free
drag inv_ritualflower obj_sacredcircle_use_ritualflower
until done use_ritualflower
until free
drag inv_talisman obj_sacredcircle_use_talisman
until done use_talisman
until screen mg_ritual
include parts/skip.story
until screen rm_attic
until has inv_pad
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until done see_attic_open_doors
until free
press grm_attic_hotelroof
until screen rm_hotelroof
until free

# On the roof the bird is caught before the climb, and Jessica has her flower before Rachel has the rings.
press gzz_hotelroof_window3
until open zz_window3
until free
press spr_window3_grain
until done get_grain
until free
press obj_int_frame_subroom_button_zz_window3
until not open zz_window3
until free
press gzz_hotelroof_precipice
until open zz_precipice
until free
press spr_precipice_cage
until done get_cage
until free
press obj_int_frame_subroom_button_zz_precipice
until not open zz_precipice
until free
press gzz_hotelroof_pigeonry
until open zz_pigeonry
until free
drag inv_cage obj_pigeonry_use_cage
until done use_cage
until free
drag inv_grain obj_pigeonry_use_grain
until done use_grain
until free
press spr_pigeonry_magicbird
until done get_magicbird
until free
press obj_int_frame_subroom_button_zz_pigeonry
until not open zz_pigeonry
until free
press obj_hotelroof_see_hotelroof_screams_of_help
until done see_hotelroof_thrown_insurance
until free
press spr_hotelroof_insurance
until done get_insurance
until free
until can press inv_insurance
drag inv_insurance obj_hotelroof_use_insurance
until done use_insurance
until free
drag inv_rockshoes obj_hotelroof_use_rockshoes
until done use_rockshoes
until done see_hotelroof_fall
until free
press gzz_hotelroof_precipice
until open zz_precipice
until free
press spr_precipice_pieceofiron
until done get_pieceofiron
until free
press obj_int_frame_subroom_button_zz_precipice
until not open zz_precipice
until free
press gzz_hotelroof_window3
until open zz_window3
until free
drag inv_pieceofiron obj_window3_use_pieceofiron
until done use_pieceofiron
until free
until can press spr_window3_ho_icon1_1
press spr_window3_ho_icon1_1
until can press spr_window3_ho_icon2_1
press spr_window3_ho_icon2_1
until can press spr_window3_ho_icon3_1
press spr_window3_ho_icon3_1
until can press spr_window3_ho_icon4_1
press spr_window3_ho_icon4_1
until can press spr_window3_ho_icon5_1
press spr_window3_ho_icon5_1
until can press spr_window3_ho_icon6_1
press spr_window3_ho_icon6_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until not open zz_window3
until free
press gzz_hotelroof_precipice
until open zz_precipice
until free
drag inv_ladder3 obj_precipice_use_ladder3
until done use_ladder3
until free
drag inv_magicbird obj_precipice_use_magicbird
until done use_magicbird
until done see_hotelroof_ladder
until not open zz_precipice
until free
press gzz_hotelroof_mountains
until open zz_mountains
until free
press obj_mountains_clk_jessica_rachel
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until free
drag inv_buttonhole obj_mountains_use_buttonhole
until done use_buttonhole
until free
drag inv_pad obj_mountains_use_pad
until done use_pad
until free
drag inv_weddingrings3 obj_mountains_use_weddingrings3
until done use_weddingrings3
until done see_jessica_voc
until free
drag inv_watch3 obj_mountains_use_watch3
until done use_watch3
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until screen rm_credits
until free
press obj_credits_btn_quit
until screen rm_menu
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_bonusunlock
