# The player looks at the credits in the middle of something. It stands still meanwhile, unheard, and goes on when he is back.
start profiles=parts/quiet platform=android level=level2
until screen mg_valentine
until free
press obj_valentine_stage_1_button_1_focus
until free
press obj_valentine_stage_1_button_2_focus
until free
press obj_valentine_stage_1_button_3_focus
until free
press obj_valentine_lever
wait 1
include parts/credits_for_long.story
expect anm_valentine_stage_1_james.x > 0
press obj_credits_btn_quit
until screen mg_valentine
expect not free
until free
expect obj_valentine_stage.y = 650
press obj_valentine_stage_2_button_2_focus
until free

# James stops in the labyrinth, and so do his steps.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=win_road jump_room=mg_road
until screen mg_road
until free
press obj_road_point_2
wait 0.3
include parts/credits_for_long.story
expect playing assets/audio/level2/sfx/aud_loop_walk_mg_road
press obj_credits_btn_quit
until screen mg_road
until free
expect not playing assets/audio/level2/sfx/aud_loop_walk_mg_road

# The receptionist finishes his question.
start level=level1 parameter=12 jump_level=level1 jump_element=win_conversation jump_room=mg_conversation
until screen mg_conversation
until playing assets/audio/level1/voc/aud_que_mg_conversation_voc_1
until can press obj_int_button_menu
include parts/credits_for_long.story
expect playing assets/audio/level1/voc/aud_que_mg_conversation_voc_1
press obj_credits_btn_quit
until screen mg_conversation
until can press obj_conversation_answer_1
within 3 not playing assets/audio/level1/voc/aud_que_mg_conversation_voc_1

# What the hand holds is back in its place before the options come. A tap closes them.
start parameter=12 jump_element=use_photo jump_room=rm_jamesroom
until screen rm_jamesroom
until free
tap inv_photo
wait 0.5
key 27
until can press dialog_options_button_right
tap dialog_options_button_right
within 1 not open wnd_dialog_options
until can press inv_photo

# Credits can't be enlarged, wherever they are opened.
start developer=no parameter= level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
until free
expect zoomable
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_credits
until screen rm_credits
wait 1
expect not zoomable
press obj_credits_btn_quit
until screen ho_attic
until free
expect zoomable
press spr_attic_owl

# What comes up meanwhile can be played when he is back.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_photo jump_room=rm_jamesroom
until screen rm_jamesroom
until free
drag inv_photo obj_jamesroom_use_photo
wait 1.7
include parts/credits_for_long.story
press obj_credits_btn_quit
until can press obj_int_button_skip_button
expect can press obj_jamesroom_az_basement_mmg_round_1_button

# The boiler still hisses.
start parameter=12 jump_element=use_manometer jump_room=rm_cellar
until screen rm_cellar
until free
press gzz_cellar_heatingsystem
until open zz_heatingsystem
drag inv_manometer obj_heatingsystem_use_manometer
until done use_manometer
until free
press obj_int_frame_subroom_button_zz_heatingsystem
until free
include parts/credits_for_long.story
press obj_credits_btn_quit
until screen rm_cellar
expect playing assets/audio/level1/env/aud_steam_loop_rm_cellar

# A close-up's own sound ends with each look elsewhere.
start level=level2 parameter=12 jump_level=level2 jump_element=use_bucket jump_room=rm_strangeroom
until screen rm_strangeroom
include parts/waterfall_to_collectibles.story
press obj_collectibles_btn_exit
until screen rm_strangeroom
include parts/waterfall_to_collectibles.story

# A tip that is due waits until he is back.
start profiles=parts/profiles level=level1 parameter=12 jump_level=level1 jump_element=get_hacksaw jump_room=rm_lobby
until screen rm_lobby
until free
press gzz_lobby_roomdoor
until open zz_roomdoor
press spr_roomdoor_hacksaw
until free
press obj_int_button_menu
until can press dialog_options_button_credits
press dialog_options_button_credits
until screen rm_credits
wait 3
press obj_credits_btn_quit
until can press obj_int_tutorial_buttons_left
expect txt_int_tutorial.text = str_tutorial_page_12
