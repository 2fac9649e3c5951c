# Chapter 1 by a player who wants no tutorial, skips every puzzle, and does things in another order.
start
until screen rm_intro
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until open wnd_dialog_addprofile
type Jessica
press dialog_addprofile_button_center
until can press menu_but_play
press menu_but_play
until open wnd_dialog_gamemode
press dialog_gamemode_button_center
until screen rm_hotelgrounds
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until free
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
until can press obj_hotelgrounds_clk_hepin_1
press obj_hotelgrounds_clk_hepin_1
until open dlg_hotelgrounds_hepin_1
press obj_int_dialog_character_skip
until screen ho_prediction
include parts/search_prediction.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_hotelgrounds
until done see_hotelgrounds_eclipse
until free
press obj_hotelgrounds_clk_jessica_hepin
until open dlg_hotelgrounds_jessica_hepin
press obj_int_dialog_character_skip
until done see_hotelgrounds_door_and_cast
until free

# The bench first, the bag before the ants; the chisel before the hammer, and the glue last.
press gzz_hotelgrounds_bench
until open zz_bench
press spr_bench_bag
until free
drag inv_antrepellent obj_bench_use_antrepellent
until free
press spr_bench_hammer
press spr_bench_secateurs
until free
press obj_int_frame_subroom_button_zz_bench
until free
press gzz_hotelgrounds_maze
until open zz_maze
drag inv_secateurs obj_maze_use_secateurs
until free
press spr_maze_chisel
until free
press obj_int_frame_subroom_button_zz_maze
until free
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
drag inv_chisel obj_hotelentrance_use_chisel
until free
drag inv_hammer obj_hotelentrance_use_hammer
include parts/skip.story
until done win_hotelentrance
until free
expect not spr_hotelgrounds_zz_hotelentrance_dark_cube.exists
expect spr_hotelgrounds_zz_hotelentrance_dark_statue.opacity = 1
press spr_hotelentrance_statue
until free
press obj_int_frame_subroom_button_zz_hotelentrance
until free
press gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
press spr_chapeldoor_glue
until free
press obj_int_frame_subroom_button_zz_chapeldoor
until can press inv_glue
drag inv_glue gzz_hotelgrounds_bench
until open zz_bench
drag inv_glue obj_bench_use_glue
until free
drag inv_statue obj_bench_use_statue
until free
press spr_bench_pliers
press spr_bench_bone
until free
press obj_int_frame_subroom_button_zz_bench
until open dlg_hotelgrounds_hepin_2
press obj_int_dialog_character_skip
until has inv_ringhandle
until can press inv_ringhandle
drag inv_ringhandle gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
drag inv_ringhandle obj_hotelentrance_use_ringhandle
until free
press grm_hotelgrounds_lobby
until screen rm_lobby
until free

# The chandelier before a word with Jessica.
press gzz_lobby_wall
until open zz_wall
press spr_wall_table
until free
press obj_int_frame_subroom_button_zz_wall
until can press inv_table
drag inv_table obj_lobby_use_table
until can press inv_pliers
drag inv_pliers gzz_lobby_chandelier
until open zz_chandelier
drag inv_pliers obj_chandelier_use_pliers
until has inv_diamond
until free
press obj_lobby_clk_jessica_1
until open dlg_lobby_jessica_1
press obj_int_dialog_character_skip
until can press inv_pendant
press inv_bag
until open deploy_inv_bag
drag inv_pendant obj_deploy_inv_bag_use_pendant
until free
press obj_deploy_inv_bag_clk_brochure
until open anm_deploy_inv_bag_broch
press anm_deploy_inv_bag_broch
until free
press spr_deploy_inv_bag_passport
until free
press int_deploy_inv_exit
until free
until can press inv_passport
drag inv_passport obj_lobby_use_passport
until screen mg_conversation
include parts/skip.story
until open dlg_conversation_receptionist
press obj_int_dialog_character_skip
until screen rm_lobby
until has inv_roomkey
until free
press gzz_lobby_roomdoor
until open zz_roomdoor
press spr_roomdoor_hacksaw
until free

# The bag opens its other pocket, but the note stays in it, and the candle behind the bars.
press grm_lobby_hotelgrounds
until screen rm_hotelgrounds
until can press inv_hacksaw
drag inv_hacksaw gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
drag inv_hacksaw obj_chapeldoor_use_hacksaw
until free
press spr_chapeldoor_birdamulet
until free
press obj_int_frame_subroom_button_zz_chapeldoor
until free
press inv_bag
until open deploy_inv_bag
drag inv_birdamulet obj_deploy_inv_bag_use_birdamulet
until free
press spr_deploy_inv_bag_personalorganizer
until free
press int_deploy_inv_exit
until free
until can press inv_personalorganizer
drag inv_personalorganizer gzz_hotelgrounds_bench
until open zz_bench
drag inv_personalorganizer obj_bench_use_personalorganizer
until open dlg_hotelgrounds_jessica_hepin_2
press obj_int_dialog_character_skip
until done see_hotelgrounds_jessica_and_hepin_leaving
include parts/new_goal.story
press grm_hotelgrounds_lobby
until screen rm_lobby
until can press inv_roomkey
drag inv_roomkey gzz_lobby_roomdoor
until open zz_roomdoor
drag inv_roomkey obj_roomdoor_use_roomkey
until free
press grm_lobby_jamesroom
until screen rm_jamesroom
until free

# The note comes out of the bag where it is needed, and goes into the suitcase before the wheel.
press inv_bag
until open deploy_inv_bag
press spr_deploy_inv_bag_note
until free
until can press inv_note
drag inv_note gzz_jamesroom_suitcase
until open zz_suitcase
drag inv_note obj_suitcase_use_note
until free
press obj_int_frame_subroom_button_zz_suitcase
until free
press gzz_jamesroom_drawerchest
until open zz_drawerchest
press spr_drawerchest_cabinethandle1
press spr_drawerchest_lockwheel
until free
press obj_int_frame_subroom_button_zz_drawerchest
until can press inv_cabinethandle1
drag inv_cabinethandle1 gzz_jamesroom_cabinet
until open zz_cabinet
drag inv_cabinethandle1 obj_cabinet_use_cabinethandle1
until free
press obj_int_frame_subroom_button_zz_cabinet
until can press inv_lockwheel
drag inv_lockwheel gzz_jamesroom_suitcase
until open zz_suitcase
drag inv_lockwheel obj_suitcase_use_lockwheel
until free
press spr_suitcase_keyscrewdriver
until free
press obj_int_frame_subroom_button_zz_suitcase
until free
until can press inv_keyscrewdriver
drag inv_keyscrewdriver gzz_jamesroom_drawerchest
until open zz_drawerchest
drag inv_keyscrewdriver obj_drawerchest_use_keyscrewdriver
until free
press spr_drawerchest_spring
press spr_drawerchest_cabinethandle2
until can press inv_cabinethandle2
drag inv_cabinethandle2 gzz_jamesroom_cabinet
until open zz_cabinet
drag inv_cabinethandle2 obj_cabinet_use_cabinethandle2
until free
press spr_cabinet_ho_bow_1
until free
press spr_cabinet_ho_butterfly_1
until free
press spr_cabinet_ho_cane_1
until free
press spr_cabinet_ho_shoe_1
until free
press spr_cabinet_ho_stone_1
until free
press spr_cabinet_ho_napkin_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_doily
until free
until can press inv_doily
drag inv_doily gzz_jamesroom_suitcase
until open zz_suitcase
drag inv_doily obj_suitcase_use_doily
until free
press spr_suitcase_eyeamulet_small
until free
press spr_suitcase_eyeamulet
until open dlg_jamesroom_valentine_1
press obj_int_dialog_character_skip
until done see_jamesroom_disappearance_valentine
until free
press grm_jamesroom_lobby
until screen rm_lobby
until can press inv_eyeamulet
drag inv_eyeamulet gzz_lobby_rachelsdoor
until open zz_rachelsdoor
drag inv_eyeamulet obj_rachelsdoor_use_eyeamulet
until free
press grm_lobby_rachelsroom
until screen rm_rachelsroom
until free

# The music box before the safe.
press gzz_rachelsroom_hanger
until open zz_hanger
press spr_hanger_balletdancerfigurine
until free
press obj_int_frame_subroom_button_zz_hanger
until can press inv_balletdancerfigurine
drag inv_balletdancerfigurine gzz_rachelsroom_box
until open zz_box
drag inv_balletdancerfigurine obj_box_use_balletdancerfigurine
until free
press obj_box_clk_spring
until free
drag inv_spring obj_box_use_spring
until free
press spr_box_weddingrings
press spr_box_goldenpendant
until free
press gzz_rachelsroom_table
until open zz_table
press spr_table_safespinner
until free
press obj_int_frame_subroom_button_zz_table
until can press inv_safespinner
drag inv_safespinner gzz_rachelsroom_safe
until open zz_safe
drag inv_safespinner obj_safe_use_safespinner
until free
press gho_rachelsroom_rachelssecret
until screen ho_rachelssecret
include parts/search_rachelssecret.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_rachelsroom
until done see_rachelsroom_scary_ghosts
until free

# The diary needs the candle, which is still by the chapel.
press inv_diary
until open deploy_inv_diary
drag inv_goldenpendant obj_deploy_inv_diary_use_goldenpendant
until free
press int_deploy_inv_exit
until free
press grm_rachelsroom_lobby
until screen rm_lobby
until free
press grm_lobby_hotelgrounds
until screen rm_hotelgrounds
until free
press gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
press spr_chapeldoor_candle
until free
press obj_int_frame_subroom_button_zz_chapeldoor
until free
press inv_diary
until open deploy_inv_diary
drag inv_candle obj_deploy_inv_diary_use_candle
until free
press obj_deploy_inv_diary_clk_diary
until free
press spr_deploy_inv_diary_card
until free
press spr_deploy_inv_diary_photo
until has inv_photo
press int_deploy_inv_exit
include parts/new_goal.story
press grm_hotelgrounds_lobby
until screen rm_lobby
until free
press grm_lobby_jamesroom
until screen rm_jamesroom
until free
drag inv_photo obj_jamesroom_use_photo
include parts/skip.story
until done see_jamesroom_that_place
until free
press grm_jamesroom_cellar
until screen rm_cellar
until free

# The hook comes out of the diary only where it is needed; upstairs everything is fetched in one go.
press gzz_cellar_heatingsystem
until open zz_heatingsystem
press spr_heatingsystem_woodcutter
until free
press obj_int_frame_subroom_button_zz_heatingsystem
until free
press inv_diary
until open deploy_inv_diary
press spr_deploy_inv_diary_hook
until free
until can press inv_hook
drag inv_hook gzz_cellar_niche
until open zz_niche
drag inv_hook obj_niche_use_hook
until free
press spr_niche_broomamulet
press spr_niche_umbrellabutton
until free
press obj_int_frame_subroom_button_zz_niche
until free
press grm_cellar_jamesroom
until screen rm_jamesroom
until free
press grm_jamesroom_lobby
until screen rm_lobby
until free
press grm_lobby_rachelsroom
until screen rm_rachelsroom
until free
drag inv_umbrellabutton gzz_rachelsroom_hanger
until open zz_hanger
drag inv_umbrellabutton obj_hanger_use_umbrellabutton
until free
press spr_hanger_brokenflashlight
press spr_hanger_glove
until free
press obj_int_frame_subroom_button_zz_hanger
until can press inv_glove
drag inv_glove gzz_rachelsroom_table
until open zz_table
drag inv_glove obj_table_use_glove
until free
press spr_table_ruler
until free
press obj_int_frame_subroom_button_zz_table
until free
press grm_rachelsroom_lobby
until screen rm_lobby
until free
press grm_lobby_jamesroom
until screen rm_jamesroom
until free
press grm_jamesroom_cellar
until screen rm_cellar
until free

# The ruler before the hairpin, and the battery before the lamp.
drag inv_ruler gzz_cellar_householdcabinet
until open zz_householdcabinet
drag inv_ruler obj_householdcabinet_use_ruler
until free
drag inv_broomamulet obj_householdcabinet_use_broomamulet
until free
press spr_householdcabinet_battery
press spr_householdcabinet_pipepart
until free
press obj_int_frame_subroom_button_zz_householdcabinet
until free
press inv_brokenflashlight
until open deploy_inv_brokenflashlight
until can press inv_battery
drag inv_battery obj_deploy_inv_brokenflashlight_use_battery
until free
drag inv_lamp obj_deploy_inv_brokenflashlight_use_lamp
until free
press spr_deploy_inv_brokenflashlight_flashlight
until has inv_flashlight
until free
drag inv_pipepart gzz_cellar_heatingsystem
until open zz_heatingsystem
drag inv_pipepart obj_heatingsystem_use_pipepart
until free
press obj_int_frame_subroom_button_zz_heatingsystem
until free
drag inv_flashlight gzz_cellar_niche
until open zz_niche
drag inv_flashlight obj_niche_use_flashlight
until free
press spr_niche_manometer
press spr_niche_hairpin
until free
press obj_int_frame_subroom_button_zz_niche
until can press inv_manometer
drag inv_manometer gzz_cellar_heatingsystem
until open zz_heatingsystem
drag inv_manometer obj_heatingsystem_use_manometer
until free
press spr_heatingsystem_woodpiece
until can press inv_woodpiece
drag inv_woodpiece gzz_cellar_workbench
until open zz_workbench
drag inv_woodpiece obj_workbench_use_woodpiece
until free
drag inv_woodcutter obj_workbench_use_woodcutter
until free
press obj_int_frame_subroom_button_zz_workbench
until free
drag inv_hairpin gzz_cellar_householdcabinet
until open zz_householdcabinet
drag inv_hairpin obj_householdcabinet_use_hairpin
until free
press spr_householdcabinet_peel
press spr_householdcabinet_brush
until can press inv_peel
drag inv_peel gzz_cellar_workbench
until open zz_workbench
drag inv_peel obj_workbench_use_peel
include parts/skip.story
until done win_workbench
until free
press spr_workbench_ancientfigurine
until free
press obj_int_frame_subroom_button_zz_workbench
until free

# The figurine goes upstairs before the stone is found, and opens the way to the concert hall.
press grm_cellar_jamesroom
until screen rm_jamesroom
until free
press grm_jamesroom_lobby
until screen rm_lobby
until free
press grm_lobby_rachelsroom
until screen rm_rachelsroom
until free
drag inv_ancientfigurine gzz_rachelsroom_table
until open zz_table
drag inv_ancientfigurine obj_table_use_ancientfigurine
until free
press spr_table_stitchcutter
until free
press obj_int_frame_subroom_button_zz_table
until can press inv_stitchcutter
drag inv_stitchcutter gzz_rachelsroom_hanger
until open zz_hanger
drag inv_stitchcutter obj_hanger_use_stitchcutter
until free
press spr_hanger_modelingclay
until done see_rachelsroom_fall_hanger
until free
drag inv_diamond gzz_rachelsroom_concerthalldoor
until open zz_concerthalldoor
drag inv_diamond obj_concerthalldoor_use_diamond
until free
press grm_rachelsroom_concerthall
until screen rm_concerthall
until free

# The piano gives its things, but Valentine keeps silent without the stone; the map leads back to it.
drag inv_flashlight gzz_concerthall_promptbox
until open zz_promptbox
drag inv_flashlight obj_promptbox_use_flashlight_2
until free
press spr_promptbox_prop
until can press inv_prop
press obj_int_frame_subroom_button_zz_promptbox
until free
drag inv_prop gzz_concerthall_grandpiano
until open zz_grandpiano
drag inv_prop obj_grandpiano_use_prop
until free
drag inv_modelingclay obj_grandpiano_use_modelingclay
until free
press spr_grandpiano_screwdriver
press spr_grandpiano_switch
until free
press obj_int_frame_subroom_button_zz_grandpiano
until done see_concerthall_ghosts
include parts/new_goal.story
press obj_concerthall_exit  # what he needs lies in the cellar
until txt_int_blackbartext.text = bbt_concerthall_exit_map
press obj_int_button_map_button
until can press spr_map_screen_1_cellar
press spr_map_screen_1_cellar
until screen rm_cellar
until free
press gzz_cellar_workbench
until open zz_workbench
drag inv_brush obj_workbench_use_brush
until free
press obj_workbench_paper_1
until can press anm_workbench_paper
press anm_workbench_paper
until free
press spr_workbench_stoneoftruth
until open vid_cellar_angry_ghosts
until screen rm_jamesroom
until free
include parts/next_evening.story
until screen rm_jamesroom
until free
press grm_jamesroom_lobby
until screen rm_lobby
until free
press grm_lobby_rachelsroom
until screen rm_rachelsroom
until free
press grm_rachelsroom_concerthall
until screen rm_concerthall
until free
press obj_concerthall_exit
until txt_int_blackbartext.text = bbt_concerthall_exit
drag inv_stoneoftruth obj_concerthall_use_stoneoftruth
until open dlg_concerthall_valentine_2
press obj_int_dialog_character_skip
until free
press gho_concerthall_truth
until screen ho_truth
include parts/search_truth.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_concerthall
until done see_concerthall_light_out
until free
include parts/next_evening.story
until screen rm_concerthall
until free
drag inv_chain obj_concerthall_use_chain
until free
drag inv_switch gzz_concerthall_lamp
until open zz_lamp
drag inv_switch obj_lamp_use_switch
until free
press spr_lamp_magnifier
until can press inv_magnifier

# The herbicide is left in the prompt box to the last, and the ghosts wait for it.
drag inv_magnifier gzz_concerthall_promptbox
until open zz_promptbox
drag inv_magnifier obj_promptbox_use_magnifier
until can press spr_int_taskpanel
press spr_promptbox_ho_promptbox8_1
until free
press spr_promptbox_ho_promptbox7_1
until free
press spr_promptbox_ho_promptbox6_1
until free
press spr_promptbox_ho_promptbox5_1
until free
press spr_promptbox_ho_promptbox4_1
until free
press spr_promptbox_ho_promptbox3_1
until free
press spr_promptbox_ho_promptbox2_1
until free
press spr_promptbox_ho_promptbox1_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_blade
until free
expect not done see_concerthall_angry_ghosts
press spr_promptbox_herbicide
until done see_concerthall_angry_ghosts
until free
press gzz_concerthall_emergencyexit
until open zz_emergencyexit
press spr_emergencyexit_scarf
until free
drag inv_blade obj_emergencyexit_use_blade
until screen mg_avoidtrap
include parts/skip.story
until screen rm_hotelgrounds
until free

# Outside again, and on to the chapel.
drag inv_herbicide gzz_hotelgrounds_maze
until open zz_maze
drag inv_herbicide obj_maze_use_herbicide
until free
drag inv_bone obj_maze_use_bone
until free
drag inv_scarf obj_maze_use_scarf
until has inv_doorhandle
until free
press obj_int_frame_subroom_button_zz_maze
until can press inv_doorhandle
drag inv_doorhandle gzz_hotelgrounds_chapeldoor
until open zz_chapeldoor
drag inv_doorhandle obj_chapeldoor_use_doorhandle
until free
drag inv_screwdriver obj_chapeldoor_use_screwdriver
until open vid_hotelgrounds_outro
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until screen mg_valentine
expect stored progress.std.common.chapter = level2
