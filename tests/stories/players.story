# Who plays: another one, a new one, one less.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
press menu_but_profile
until open wnd_dialog_profile
expect txt_dialog_profile_names_3.raw = Élodie
expect not can press txt_dialog_profile_names_4
press txt_dialog_profile_names_2
press dialog_profile_button_left
until can press menu_but_profile
expect saved progress.std.common.currentroom = rm_parlour

# No player's data leave a desktop: the box says so, and that saves are deleted here.
press menu_but_gear
until can press menu_but_personaldata
press menu_but_personaldata
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_personaldata_desktop
press dialog_common_button_left
until can press dialog_common_button_center
press dialog_common_button_center
until can press spr_menu_but_back_button
press spr_menu_but_back_button
until can press menu_but_profile

# A name that is taken, whatever its capitals, and none at all.
press menu_but_profile
until open wnd_dialog_profile
press dialog_profile_button_center
until open wnd_dialog_addprofile
type " éLODIE"
press dialog_addprofile_button_left
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_existprofile
press dialog_common_button_center
until can press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_backspace
press dialog_addprofile_button_left
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_emptyfield
press dialog_common_button_center
until can press wnd_dialog_addprofile_z
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_z
press wnd_dialog_addprofile_o
press wnd_dialog_addprofile_e
press dialog_addprofile_button_left
until open wnd_dialog_profile
expect txt_dialog_profile_names_4.raw = Zoe
expect saved progress.std.common.gamestart = no

# The current one goes; the first of the others has his turn.
press dialog_profile_button_right
until open wnd_dialog_common
press dialog_common_button_left
until open wnd_dialog_profile
expect txt_dialog_profile_names_4.raw = ""
expect saved progress.std.common.currentroom = rm_cellar
# Somebody else goes: it is still her turn.
press txt_dialog_profile_names_3
press dialog_profile_button_right
until open wnd_dialog_common
press dialog_common_button_left
until open wnd_dialog_profile
expect saved progress.std.common.currentroom = rm_cellar
press dialog_profile_button_right
until open wnd_dialog_common
press dialog_common_button_left
until open wnd_dialog_profile
expect saved progress.std.common.currentroom = rm_parlour
press dialog_profile_button_right
until open wnd_dialog_common
press dialog_common_button_left
# Nobody is left: there must be a new one.
until open wnd_dialog_addprofile
expect not can press dialog_addprofile_button_right
key 13
until open wnd_dialog_profile
expect txt_dialog_profile_names_1.raw = PLAYER

# Only the first key on the screen takes the suggested name away.
press dialog_profile_button_center
until open wnd_dialog_addprofile
type "PLAYERS"
press wnd_dialog_addprofile_backspace
press wnd_dialog_addprofile_2
expect ted_dialog_addprofile.text = PLAYER2
