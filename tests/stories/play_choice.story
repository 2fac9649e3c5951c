# Stories go on where they were left, or begin again.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
press menu_but_play
until open wnd_dialog_playchoice
expect spr_dialog_playchoice_std_miniback.picture = assets/levels/test/rm_cellar/miniback
expect spr_dialog_playchoice_ext_miniback.picture = assets/levels/common/playchoice/playchoice_ext_miniback
expect txt_dialog_playchoice_ext_button_play.text = str_dialog_playchoice_play
expect not can press spr_dialog_playchoice_ext_button_reset
press dialog_playchoice_std_button_play
until screen rm_cellar

# What was won stays won, and the bonus chapter open.
start
until screen rm_menu
press menu_but_play
until open wnd_dialog_playchoice
press spr_dialog_playchoice_std_button_reset
until open wnd_dialog_common
press dialog_common_button_right
until open wnd_dialog_playchoice
press spr_dialog_playchoice_std_button_reset
until open wnd_dialog_common
press dialog_common_button_left
until open wnd_dialog_gamemode
expect stored progress.std.common.gamewin = yes
expect stored progress.std.common.currentroom = ""
expect stored progress.std.common.chapter = level1
press dialog_gamemode_button_center
until screen rm_hotelgrounds
expect saved progress.std.common.gamestart = yes

# Somebody who has won nothing yet has one story.
start
until screen rm_menu
press menu_but_profile
until open wnd_dialog_profile
press txt_dialog_profile_names_2
press dialog_profile_button_left
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
expect spr_dialog_playchoice_ext.visible = no
press dialog_playchoice_button_center
until can press menu_but_play

# Who has won both is told, one evening after the other, what has opened; once.
press menu_but_profile
until open wnd_dialog_profile
press txt_dialog_profile_names_3
press dialog_profile_button_left
until can press menu_but_play
start
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_bonusunlock
press dialog_common_button_center
start
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_secretunlock
start
until screen rm_menu
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_ext_button_play
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_finishext
