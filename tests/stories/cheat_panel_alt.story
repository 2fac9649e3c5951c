# plain only
# Space solves a puzzle only while it is played, and S ends a dialogue.
start level=level1 developer=yes cheater=alt parameter=12 jump_level=level1 jump_element=use_chisel jump_room=rm_hotelgrounds
until free
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
key 32
wait 5
expect not done win_hotelentrance
drag inv_chisel obj_hotelentrance_use_chisel
until can press obj_int_tutorial_buttons_left
press obj_int_tutorial_buttons_left
until can press obj_int_button_skip_button
until free
expect txt_cheater_soundhelper_ActionsDone_2_1.raw = use_chisel
key 32
until done win_hotelentrance
expect not saved progress.std.win_hotelentrance.skip_clk
start parameter=12 jump_level=level1 jump_element=dlg_lobby_jessica_1 jump_room=rm_lobby
until free
press obj_lobby_clk_jessica_1
until open dlg_lobby_jessica_1
key 83
within 2 done dlg_lobby_jessica_1
until free
key 83
expect free
key 81
expect has inv_pendant

# The panel stays when the interface is hidden. Shades mark what a press would complete.
key alt 112
key 73
expect not can press obj_int_button_menu
press spr_cheater_progress_back
hover spr_cheater_progress_40
expect spr_cheater_progress_1_over.visible
expect not spr_cheater_progress_41_over.visible
press spr_cheater_music_back
press 900 600
expect cheater_music_list.visible
press spr_cheater_but
press obj_cheater_command_7
expect can press obj_int_button_menu

# The font tool names the fonts, and gives the texts back.
press obj_cheater_command_4
expect txt_prediction_phrase_1.raw = [/TIMES]
press obj_cheater_command_4
expect txt_prediction_phrase_1.text = tsk_prediction_phrase_1
press spr_cheater_but
expect not can press obj_cheater_command_1

# A puzzle that is played again can't be skipped.
start profiles=parts/winner level=levelscr
until screen mg_avoidtrap
until free
key 32
wait 30
expect screen mg_avoidtrap
