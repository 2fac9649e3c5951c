# The credits go up to their end by themselves, or are left at any moment. In a chapter they lead back into it.
start profiles=parts/collector level=menu parameter=game
until screen rm_menu
press menu_but_credits
until screen rm_credits
expect playing assets/audio/aud_main_theme_mus
wait 60
expect obj_credits_screens.y < -1000
press obj_credits_btn_quit
until screen rm_menu
press menu_but_credits
until screen rm_credits
expect obj_credits_screens.y > 100
wait 106
expect screen rm_credits
until screen rm_menu
wait 5
expect screen rm_menu
expect playing assets/audio/aud_main_theme_mus

start level=test
until screen rm_hall
press gzz_hall_cupboard
until open zz_cupboard
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_credits
until screen rm_credits
expect not can press obj_int_button_menu
press obj_credits_btn_quit
until screen rm_hall
until can press obj_int_button_menu
expect can press gzz_hall_cupboard

# At the end of a story they lead to the menu, which tells what has been won.
start profiles=parts/told level=level1
until screen rm_credits
expect saved progress.std.common.gamewin = yes
press obj_credits_btn_quit
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_bonusunlock
expect stored progress.std.common.gamestart = no
