# Three pictures, a film, a name, and how hard it shall be: the story begins. The next evening it goes on.
start
until screen rm_intro
expect not can press obj_intro_logo
wait 1
expect spr_intro_logo.picture = assets/levels/menu/rm_intro/logo_publisher
press obj_intro_logo
wait 2
expect spr_intro_logo.picture = assets/levels/menu/rm_intro/logo_studio
wait 3.8
expect spr_intro_logo.picture = assets/levels/menu/rm_intro/logo_sound
until can press obj_int_dialog_video_skip
expect playing assets/audio/level1/voc/aud_preintro_voc
press obj_int_dialog_video_skip
until screen rm_menu
expect not playing assets/audio/level1/voc/aud_preintro_voc
expect playing assets/audio/aud_main_theme_mus
until open wnd_dialog_addprofile
expect not can press dialog_addprofile_button_right
type "Jämes "
press dialog_addprofile_button_center
until can press menu_but_play
press menu_but_play
# Twice is no more than once.
expect not can press menu_but_play
until open wnd_dialog_gamemode
press dialog_gamemode_advanced
press dialog_gamemode_button_center
until screen rm_hotelgrounds
expect saved gamemode = 1
expect saved progress.std.common.gamestart = yes

start
until screen rm_menu
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
expect txt_dialog_playchoice_std_button_play.text = str_dialog_playchoice_continue
expect spr_dialog_playchoice_std_miniback.picture = assets/levels/level1/rm_hotelgrounds/miniback
press dialog_playchoice_std_button_play
until screen rm_hotelgrounds
expect saved gamemode = 1
