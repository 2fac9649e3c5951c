until can press obj_int_dialog_secret_button
expect tmr_int_timer_secret.playing = no
press obj_int_dialog_secret_button
until tmr_int_timer_secret.playing = yes
