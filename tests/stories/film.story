# A film silences the place, and gives its sounds back at its end or when it is skipped.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press grm_parlour_salon
until screen rm_salon
expect playing assets/audio/test/env/aud_rain_env
press spr_salon_projector
until open vid_salon_film
wait 1.1
expect txt_int_dialog_video_subtitle.text = sub_salon_film_1
expect not playing assets/audio/test/env/aud_rain_env
expect not can press obj_int_dialog_video_skip
until free
expect playing assets/audio/test/env/aud_rain_env
expect playing assets/audio/test/env/aud_salon_env
expect not saved achievements.custom.no_skip_vid
press spr_salon_projector
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until free
expect txt_int_blackbartext.text = bbt_salon_film_skipped
expect playing assets/audio/test/env/aud_rain_env
expect saved achievements.custom.no_skip_vid = 1
wait 10
expect txt_int_blackbartext.text = bbt_salon_film_skipped
