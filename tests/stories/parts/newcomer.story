# From the first picture to the first chapter, with the name and the game mode that are offered.
until screen rm_intro
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until open wnd_dialog_addprofile
press dialog_addprofile_button_center
until can press menu_but_play
press menu_but_play
until open wnd_dialog_gamemode
press dialog_gamemode_button_center
