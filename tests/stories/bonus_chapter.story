# The bonus chapter, from the play choice through the credits to the main menu.
start profiles=parts/story_won
until screen rm_intro
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_ext_button_play
include parts/bonus_chapter.story
expect saved achievements.count.get_collect = 4
expect saved achievements.count.get_collect2 = 5
until screen rm_menu
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_secretunlock
expect stored progress.ext.common.gamewin = yes
