# A puzzle brings its own buttons, and each keeps how far its skip has recharged.
start level=test mode=1
until screen rm_hall
expect not can press obj_int_button_skip_button
press gmg_hall_clock
until screen mg_clock
until can press obj_int_button_skip_button
expect can press obj_int_button_info
expect can press obj_int_button_reset
expect not can press obj_int_button_hint_button
wait 20
press grm_clock_hall
until screen rm_hall
until can press obj_int_button_hint_button
expect not can press obj_int_button_skip_button
expect saved progress.std.win_clock.skiptimer < 0.7
press gmg_hall_piano
until screen mg_piano
expect tmr_int_button_skip_reload.time > 58
press grm_piano_hall
until screen rm_hall
press gmg_hall_clock
until screen mg_clock
expect tmr_int_button_skip_reload.time < 40

# It is kept when the game is closed there, too.
wait 20
start level=test
until screen mg_clock
expect tmr_int_button_skip_reload.time < 20
wait 20
start level=test
until screen mg_clock
expect saved progress.std.win_clock.skiptimer = 0

# Once it is won, there is nothing left to skip.
press spr_clock_key
until screen rm_hall
press gmg_hall_clock
until screen mg_clock
expect can press obj_int_button_hint_button
expect not can press obj_int_button_skip_button
