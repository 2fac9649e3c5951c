# From the extras into a scene and a puzzle, and back each time. One that is left half-way goes on where it was.
press btn_extra_replayho
until can press btn_extra_replayho_play
wait 1
press btn_extra_replayho_play
until screen ho_prediction
until can press spr_prediction_shot1_1
expect playing assets/audio/mus_env/aud_ho_mus_env
press spr_prediction_shot1_1
until free
press grm_prediction_hotelgrounds
until screen rm_extra
press btn_extra_replayho_play
until screen ho_prediction
expect not spr_prediction_shot1_1.exists
until can press spr_prediction_shot1_2
press spr_prediction_shot1_2
until can press spr_prediction_shot1_3
press spr_prediction_shot1_3
until can press spr_prediction_shot1_4
press spr_prediction_shot1_4
until can press spr_prediction_shot2_1
press spr_prediction_shot2_1
until can press spr_prediction_shot2_2
press spr_prediction_shot2_2
until can press spr_prediction_shot2_3
press spr_prediction_shot2_3
until can press spr_prediction_shot2_4
press spr_prediction_shot2_4
until can press spr_prediction_shot3_1
press spr_prediction_shot3_1
until can press spr_prediction_shot3_2
press spr_prediction_shot3_2
until can press spr_prediction_shot3_3
press spr_prediction_shot3_3
until can press spr_prediction_shot3_4
press spr_prediction_shot3_4
until can press spr_prediction_watch
press spr_prediction_watch
until can press obj_int_dialog_ho_button
expect int_inventory.visible = no
press obj_int_dialog_ho_button
until screen rm_extra
expect stored progress.scr.win_prediction.start = 0

press btn_extra_replaymg
wait 1
press btn_extra_change_rgt
wait 1
press btn_extra_change_rgt
wait 1
press btn_extra_change_rgt
wait 1
press btn_extra_replaymg_play
until screen mg_stones
# Nothing can be skipped, not after the credits either.
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_credits
until screen rm_credits
press obj_credits_btn_quit
until screen mg_stones
wait 2
expect not can press obj_int_button_skip_button
expect int_inventory.visible = no
include stones_solved.story
until screen rm_extra
expect can press btn_extra_replaymg_play
expect stored progress.scr.common.transitions.mg = 4
expect stored progress.scr.win_stones.start = 0
