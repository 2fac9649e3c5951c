# A run is left and taken up again, loses its medals, and is begun anew.
start profiles=parts/winner level=menu parameter=extra
until screen rm_extra
press btn_extra_secretroom
until screen rm_lobby_secret
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
include parts/secretroom/begin_stage.story
expect sent 31
until can press spr_lobby_secret_object1_1
press spr_lobby_secret_object1_1
until txt_int_morph_secret_counter.raw = "1 / 4"

# To be led to another room costs no medal; to be shown the thing does.
press obj_int_button_hint_button
until can press obj_int_dialog_hint_teleport
expect txt_int_dialog_hint.text = str_int_dialog_hint_secret
press obj_int_dialog_hint_teleport
until screen rm_basement_secret
until free
expect saved secret.achiev_temp.no_hint = yes
press obj_int_button_hint_button
expect obj_hint_spr_basement_secret_object1_1.exists
expect spr_int_taskpanel_secret_no_hint_off.opacity = 1
press obj_int_taskpanel_secret_clk_no_hint

# The clock stands behind the options and the credits.
press obj_int_button_menu
until open wnd_dialog_options
wait 400
press dialog_options_button_credits
until screen rm_credits
wait 60
expect int_taskpanel_secret.visible = no
expect tmr_int_timer_secret.time < 30
press obj_credits_btn_quit
until screen rm_basement_secret
within 400 saved secret.curr_time > 358.5
expect spr_int_taskpanel_secret_less_6minutes_off.opacity = 0
wait 3
expect spr_int_taskpanel_secret_less_6minutes_off.opacity = 1
expect spr_int_taskpanel_secret_less_12minutes_off.opacity = 0
within 400 saved secret.curr_time > 754
expect spr_int_taskpanel_secret_less_12minutes_off.opacity = 1

press obj_int_button_menu
until open wnd_dialog_options
expect txt_dialog_options_button_left.text = str_dialog_options_left_extra
press dialog_options_button_left
until screen rm_extra
press btn_extra_secretroom
until open wnd_dialog_common
press dialog_common_button_left
until screen rm_basement_secret
expect not obj_lobby_secret_object1_1.exists
expect txt_int_morph_secret_counter.raw = "1 / 4"
expect spr_int_taskpanel_secret_less_6minutes_off.opacity = 1
# 0:12:3x
expect spr_int_timer_scr_digit_1.y = -137
expect spr_int_timer_scr_digit_2.y = 30
expect spr_int_timer_scr_digit_3.y = 55
expect spr_int_timer_scr_digit_4.y = -18

press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_left
until screen rm_extra
press btn_extra_secretroom
until open wnd_dialog_common
press dialog_common_button_right
until screen rm_lobby_secret
until txt_int_tutorial.text = str_tutorial_page_1_secret
expect obj_lobby_secret_object1_1.exists
expect tmr_int_timer_secret.time = 0
expect spr_int_taskpanel_secret_less_6minutes.opacity = 1
expect spr_int_taskpanel_secret_no_hint.opacity = 1
