# Hepin's prediction: four words of a phrase at a time, and a watch at the end.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=opn_prediction jump_room=rm_hotelgrounds
until screen rm_hotelgrounds
until free
press gho_hotelgrounds_prediction
until screen ho_prediction
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
until can press spr_prediction_shot1_1
expect not can press spr_prediction_shot2_1
expect not can press grm_prediction_hotelgrounds
press spr_prediction_shot1_1
until free
press spr_prediction_shot1_2
until free
press spr_prediction_shot1_3
until free
press spr_prediction_shot1_4
until can press spr_prediction_shot2_1
expect not can press spr_prediction_shot3_1
press spr_prediction_shot2_1

# In the middle of the second phrase the player closes the game.
start level=level1
until screen ho_prediction
until can press spr_prediction_shot2_2
expect not spr_prediction_shot1_4.exists
expect not spr_prediction_shot2_1.exists
press spr_prediction_shot2_2
until free
press spr_prediction_shot2_3
until free
press spr_prediction_shot2_4
until can press spr_prediction_shot3_1
press spr_prediction_shot3_1
until free
press spr_prediction_shot3_2
until free
press spr_prediction_shot3_3

# The last word is found while its picture is still on its way.
start platform=android consent=1
until can press spr_prediction_shot3_4
expect anm_prediction_escape2.playing
press spr_prediction_shot3_4
until can press spr_prediction_watch
press spr_prediction_watch
expect done win_prediction
until can press obj_int_dialog_ho_button

# The win counts once, also when the credits are visited before the prize is taken.
key 27
until can press dialog_options_button_credits
press dialog_options_button_credits
until can press obj_credits_btn_quit
press obj_credits_btn_quit
until screen ho_prediction
until can press obj_int_dialog_ho_button
expect saved achievements.count.win_ho = 1
tally 14 1
press obj_int_dialog_ho_button
until screen rm_hotelgrounds
until has inv_watch
expect not gho_hotelgrounds_prediction.exists
