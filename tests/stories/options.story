# What all players share is changed at once, and is still so the next evening.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
press menu_but_options
until open wnd_dialog_options
expect txt_dialog_options_mus_percent.raw = 100%
expect txt_dialog_options_gamma_percent.raw = 50%
drag dialog_options_mus_scroll_slider txt_dialog_options_mus_header
expect txt_dialog_options_mus_percent.raw = 0%
expect dialog_options_mus_scroll_slider.x = 0
expect not playing assets/levels/common/ad_temp_mus
press dialog_options_voc_scroll
expect txt_dialog_options_voc_percent.raw != 100%
expect playing assets/levels/common/ad_temp_clk

# Beside its knob it comes to the hand, and follows it.
hold dialog_options_env_scroll
expect txt_dialog_options_env_percent.raw != 0%
move txt_dialog_options_env_header
expect txt_dialog_options_env_percent.raw = 0%
expect playing assets/levels/common/ad_temp_env
release
expect dialog_options_env_scroll_slider.x = 0
expect not playing assets/levels/common/ad_temp_env
press dialog_options_widescreen
press dialog_options_cursor
press dialog_options_perfmode
expect spr_dialog_options_widescreen_check_light.opacity = 1
expect spr_dialog_options_cursor_check_light.opacity = 0
expect spr_dialog_options_perfmode_check_light.opacity = 0
press dialog_options_button_center
wait 1

start
until can press menu_but_options
press menu_but_options
until open wnd_dialog_options
expect txt_dialog_options_mus_percent.raw = 0%
expect spr_dialog_options_fullscreen_check_light.opacity = 0
expect spr_dialog_options_widescreen_check_light.opacity = 1
expect spr_dialog_options_cursor_check_light.opacity = 0
expect spr_dialog_options_perfmode_check_light.opacity = 0

# The window's cross says OK.
press dialog_options_perfmode
start
until can press menu_but_options
press menu_but_options
until open wnd_dialog_options
expect spr_dialog_options_perfmode_check_light.opacity = 1

# In play the story waits below.
start level=test parameter= wide=yes
until screen rm_cellar
expect tmr_int_button_hint_reload.exists
press obj_int_button_menu
until open wnd_dialog_options
expect int_button_hint.active = no
expect not can press dialog_options_button_center
press dialog_options_button_right
until can press obj_int_button_menu
expect int_button_hint.active = yes
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_left
until screen rm_menu
