# How hard the game is: chosen in the options, and made by the player himself.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
press menu_but_options
until open wnd_dialog_options
expect txt_dialog_options_button_gamemode_mode.text = str_dialog_advanced
press dialog_options_button_gamemode
until open wnd_dialog_gamemode
press dialog_gamemode_hardcore
expect obj_dialog_gamemode_hardcore_active.visible = yes
expect obj_dialog_gamemode_advanced_active.visible = no
press dialog_gamemode_button_right
until open wnd_dialog_options
expect saved gamemode = 1
press dialog_options_button_gamemode
until open wnd_dialog_gamemode
expect obj_dialog_gamemode_advanced_active.visible = yes
press dialog_gamemode_custom
until open wnd_dialog_gamemode_custom
press dialog_gamemode_custom_plus_inv
expect spr_dialog_gamemode_custom_plus_inv_check_light.visible = no
drag dialog_gamemode_custom_skip_scroll_slider txt_dialog_gamemode_custom_skip_header
press dialog_gamemode_custom_button_center
until open wnd_dialog_gamemode
expect saved gamemode = 1
press dialog_gamemode_button_left
until open wnd_dialog_options
expect txt_dialog_options_button_gamemode_mode.text = str_dialog_custom
press dialog_options_button_center
wait 0.5
expect stored gamemode = 3
expect stored gamemode_custom.plus_inv = no
expect stored gamemode_custom.skip_value = 15
expect stored gamemode_custom.hint_value = 60
