# Each story has its own goal. The main one is begun anew beside the bonus chapter, which goes on where it was.
start profiles=parts/story_won
until screen rm_intro
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_ext_button_play
until done see_betweenworldsext_ghost
until free
expect saved task_current = lvlext_task_1
start
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_std_button_play
until open wnd_dialog_common
press dialog_common_button_left
until open wnd_dialog_gamemode
press dialog_gamemode_button_center
until screen rm_hotelgrounds
expect saved task_current = none
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until saved task_current = lvl1_task_1
start
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_ext_button_play
until screen rm_betweenworldsext
until free
wait 1
press obj_int_button_task
until can press obj_int_dialog_task
expect txt_int_dialog_task_description.text = str_dialog_task_lvlext_task_1
