# What may be wrong when the game starts is told, one thing after another; nothing is lost.
start profiles=parts/damaged_profile full_screen_forced=yes audio=no
until screen rm_menu
until open wnd_dialog_togglescreen
press dialog_togglescreen_button_center
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_noaudio
press dialog_common_button_center
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_corrupt
press dialog_common_button_center
until can press menu_but_play
press menu_but_profile
until open wnd_dialog_profile
press txt_dialog_profile_names_2
press dialog_profile_button_left
until can press menu_but_play
expect saved progress.std.common.currentroom = rm_parlour

start profiles=parts/damaged_list full_screen_forced=no audio=yes
until screen rm_menu
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_corrupt
press dialog_common_button_center
until can press menu_but_play
expect saved progress.std.common.currentroom = rm_cellar
start
until screen rm_menu
until can press menu_but_play
expect saved progress.std.common.currentroom = rm_cellar

# News of what has opened waits until the checks are over.
start profiles=parts/told level=level1
until screen rm_credits
start level= audio=no
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_noaudio
press dialog_common_button_center
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_bonusunlock
