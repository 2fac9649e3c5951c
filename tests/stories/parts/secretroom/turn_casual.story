# A run that was begun in advanced mode goes on in casual mode.
until screen rm_lobby_secret
include begin_stage.story
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_gamemode
until open wnd_dialog_gamemode
press dialog_gamemode_casual
press dialog_gamemode_button_left
until open wnd_dialog_options
press dialog_options_button_right
until can press grm_lobby_secret_basement_secret
press grm_lobby_secret_basement_secret
until screen rm_basement_secret
