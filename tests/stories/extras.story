# The extras: pictures, music, and what opens once the stories are won.
start profiles=parts/collector level=menu parameter=game
until screen rm_menu
press menu_but_extra
until screen rm_extra
expect txt_extra_play.raw = 1/5
press btn_extra_change_lft
expect not free
until free
expect txt_extra_play.raw = 5/5
press btn_extra_change_rgt
until free
expect txt_extra_play.raw = 1/5
press btn_extra_set
until open wnd_dialog_common
press dialog_common_button_left
until can press dialog_common_button_center
expect txt_dialog_common.text = str_dialog_common_picturesaved
press dialog_common_button_center
until can press btn_extra_set

# The section on view stays as it is.
press btn_extra_wallpapers
expect free
press btn_extra_music
until free
expect not can press btn_extra_set
press btn_extra_music_3
expect playing assets/audio/rm_extra_track/soundtrack_3
expect spr_extra_music_3_play.opacity = 1
press btn_extra_change_rgt
expect playing assets/audio/rm_extra_track/soundtrack_4
press btn_extra_music_4
wait 3
expect not playing assets/audio/rm_extra_track/soundtrack_4
press btn_extra_music_2

press btn_extra_bonus_chapter
until free
press btn_extra_play
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_unlockextra
press dialog_common_button_center
until can press btn_extra_replayho
press btn_extra_replayho
until free
press btn_extra_change_lft
until free
expect txt_extra_play.raw = 12/12
press btn_extra_replayho_play
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_unlock_mg_and_ho
press dialog_common_button_center
until can press btn_extra_replaymg
press btn_extra_replaymg
until free
expect txt_extra_play.raw = 1/12
press btn_extra_replaymg_button
until open wnd_dialog_common
press dialog_common_button_center
until can press btn_extra_secretroom
press btn_extra_secretroom
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_unlocksecret
press dialog_common_button_center
until can press btn_extra_expedition
press btn_extra_expedition
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_unlockexpedition
press dialog_common_button_center
until can press btn_extra_mainmenu
press btn_extra_mainmenu
until screen rm_menu
expect not playing assets/audio/rm_extra_track/soundtrack_2
wait 3
expect not playing assets/audio/rm_extra_track/aud_extra_env
expect playing assets/audio/aud_mainmenu_env
