# All six stages of the secret room. The medals and the best time outlast the run, and the game.
start profiles=parts/winner level=menu parameter=extra
until screen rm_extra
include parts/secret_room.story

start level=menu parameter=extra
until screen rm_extra
expect saved secret.best_time > 60
expect saved secret.best_time < 360
press btn_extra_secretroom
until screen rm_lobby_secret
expect saved secret.curren_task = object1
expect tmr_int_timer_secret.time = 0
expect spr_lobby_secret_object1_1_morph.opacity = 1
expect spr_int_taskpanel_secret_win_secret_done.opacity = 1
expect spr_int_taskpanel_secret_less_12minutes_done.opacity = 1
expect spr_int_taskpanel_secret_less_6minutes_done.opacity = 1
expect spr_int_taskpanel_secret_no_hint_done.opacity = 1
