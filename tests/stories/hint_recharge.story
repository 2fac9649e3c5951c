# After a hint its button recharges: a minute in the advanced game, half of it in the casual one.
start level=test mode=1
until screen rm_hall
press gzz_hall_cupboard
until open zz_cupboard
press obj_int_button_hint_button
expect obj_int_button_hint_reload.visible
wait 15
expect tmr_int_button_hint_reload.time = 45
expect anm_int_button_hint_loader.frame > 890

# Closed in the middle, the game goes on with what was left; in another mode, with the same part of its own time.
start level=test
until screen rm_hall
expect saved progress.std.common.hinttimer > 0.73
expect saved progress.std.common.hinttimer < 0.751
expect tmr_int_button_hint_reload.time > 42
start level=test mode=0
until screen rm_hall
expect tmr_int_button_hint_reload.time < 22.5
expect tmr_int_button_hint_reload.time > 18
until playing assets/audio/aud_hinton_sfx
expect not obj_int_button_hint_reload.visible
press gzz_hall_cupboard
until open zz_cupboard
press obj_int_button_hint_button
expect tmr_int_button_hint_reload.time = 30

# A ready button is still ready the next time.
wait 31
start level=test mode=3
until screen rm_hall
expect saved progress.std.common.hinttimer = 0
expect obj_int_button_hint_static.visible
press gzz_hall_cupboard
until open zz_cupboard
press obj_int_button_hint_button
expect tmr_int_button_hint_reload.time = 20

# Hardcore has no hints, and hides that it recharges.
start level=test mode=2
until screen rm_hall
expect obj_int_button_hint_hardcore.visible
expect not obj_int_button_hint_active.visible
