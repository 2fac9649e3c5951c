# One player with nothing but the pointer, from an empty folder to the last medal.
start
include parts/newcomer.story
include parts/chapter1.story
include parts/chapter2.story
include parts/chapter3.story
until screen rm_menu
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_bonusunlock
press dialog_common_button_center

until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_ext_button_play
include parts/bonus_chapter.story
until screen rm_menu
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_secretunlock
press dialog_common_button_center

until can press menu_but_extra
press menu_but_extra
until screen rm_extra
include parts/secret_room.story

# The piece that was left in the piano.
expect saved achievements.count.get_collect2 = 19
press btn_extra_expedition
until screen rm_expedition
press obj_expedition_list_button2
until free
press obj_expedition_room_2
until screen rm_concerthall
press gzz_concerthall_grandpiano
until open zz_grandpiano
press spr_grandpiano_collect2_item_5
until not gzz_concerthall_grandpiano.exists
until free
press 512 632
until screen rm_expedition
press obj_expedition_btn_close
until screen rm_extra

include parts/replay.story

# One medal is left, and it is for dawdling. A replay earns nothing, so the story begins again.
expect saved achievements.ho_ten_min.done = 0
press btn_extra_mainmenu
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_std_button_play
until open wnd_dialog_common
press dialog_common_button_left
until open wnd_dialog_gamemode
press dialog_gamemode_advanced
press dialog_gamemode_button_center
until screen rm_hotelgrounds
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until can press obj_hotelgrounds_clk_hepin_1
press obj_hotelgrounds_clk_hepin_1
until open dlg_hotelgrounds_hepin_1
press obj_int_dialog_character_skip
until screen ho_prediction
wait 600
tally 32 0
include parts/search_prediction.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_hotelgrounds

# All is in the file, and has been told once: each of the 22 medals (26), and that there is nothing left (32).
start
until screen rm_menu
expect saved achievements.count.get_collect = 13
expect saved achievements.count.get_collect2 = 20
expect saved achievements.ho_ten_min.done = 1
expect saved complete_all_progress_send_event = yes
tally 26 22
tally 32 1
