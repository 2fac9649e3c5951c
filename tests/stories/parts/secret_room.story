# From the extras through the secret room, with its tutorial and without a hint, and back to the extras.
press btn_extra_secretroom
until screen rm_lobby_secret
until txt_int_tutorial.text = str_tutorial_page_1_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left
until txt_int_tutorial.text = str_tutorial_page_2_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left
until txt_int_tutorial.text = str_tutorial_page_3_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left
until txt_int_tutorial.text = str_tutorial_page_4_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left
include secretroom/begin_stage.story
expect txt_int_morph_secret_counter.raw = "0 / 4"
expect not can press spr_lobby_secret_object1_1
catch spr_lobby_secret_object1_1
until txt_int_tutorial.text = str_tutorial_page_5_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left
until tmr_int_timer_secret.playing = yes
until spr_int_morph_secret_icon_off.opacity = 1
expect not spr_lobby_secret_object1_1_morph.exists
until can press grm_lobby_secret_rachelsroom_secret
press grm_lobby_secret_rachelsroom_secret
until screen rm_rachelsroom_secret
expect spr_int_morph_secret_icon_off.opacity = 0
catch spr_rachelsroom_secret_object1_1
until txt_int_morph_secret_counter.raw = "2 / 4"
until can press grm_rachelsroom_secret_attic_secret
press grm_rachelsroom_secret_attic_secret
until screen rm_attic_secret
expect spr_int_morph_secret_icon_off.opacity = 0
catch spr_attic_secret_object1_1
until txt_int_morph_secret_counter.raw = "3 / 4"
until can press grm_attic_secret_basement_secret
press grm_attic_secret_basement_secret
until screen rm_basement_secret
expect spr_int_morph_secret_icon_off.opacity = 0
catch spr_basement_secret_object1_1

# While it fades out he is off to the credits: what follows waits for the room, here and after the last find of all.
include secretroom/to_the_credits.story
expect not can press obj_int_tutorial_buttons_left
press obj_credits_btn_quit
until txt_int_morph_secret_counter.raw = "4 / 4"
expect spr_int_taskpanel_secret_progress_bar_1.opacity = 1
expect spr_int_taskpanel_secret_progress_bar_2.opacity = 0
until txt_int_tutorial.text = str_tutorial_page_6_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left

include secretroom/stage2.story
include secretroom/stage3.story
include secretroom/stage4.story
include secretroom/stage5.story

# One of the eight keys is the right one.
include secretroom/begin_stage.story
expect txt_int_morph_secret_counter.opacity = 0
expect spr_int_morph_secret_icon_off.opacity = 1
press grm_basement_secret_lobby_secret
until screen rm_lobby_secret
wait 4
expect spr_lobby_secret_object6_1_morph.opacity = 1
expect spr_lobby_secret_object6_1.opacity = 0
press grm_lobby_secret_rachelsroom_secret
until screen rm_rachelsroom_secret
expect spr_int_morph_secret_icon.opacity = 1
catch spr_rachelsroom_secret_object6_2
include secretroom/to_the_credits.story
expect not open wnd_dialog_common
press obj_credits_btn_quit
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_winsecrteroom
wait 1.5
expect not can press dialog_common_button_right
expect tmr_int_timer_secret.playing = no
until saved achievements.getsecretroom.done = 1
until can press dialog_common_button_right
press dialog_common_button_right
until screen rm_extra
