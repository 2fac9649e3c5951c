# Tips that come in the middle of a run stop neither the clock nor the hunt for good.
start profiles=parts/players level=secretroom
include parts/secretroom/turn_casual.story
press grm_basement_secret_lobby_secret
until screen rm_lobby_secret
until can press obj_int_tutorial_buttons_left
expect tmr_int_timer_secret.playing = no
press obj_int_tutorial_buttons_left
until txt_int_tutorial.text = str_tutorial_page_2_secret
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
within 2 tmr_int_timer_secret.playing = yes

start profiles=parts/players level=secretroom
include parts/secretroom/turn_casual.story
until can press spr_basement_secret_object1_1
press spr_basement_secret_object1_1
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
until can press grm_basement_secret_lobby_secret
press grm_basement_secret_lobby_secret
until screen rm_lobby_secret
within 4 can press spr_lobby_secret_object1_1
