# plain only
# The story begins with a film, in the dark. Then an old man waits on the lawn.
start level=level1
until open vid_hotelgrounds_intro
expect not can press obj_int_button_menu
until can press obj_int_dialog_video_skip
press obj_int_dialog_video_skip
until done see_intro_1
until free
until can press obj_int_tutorial_buttons_left
press obj_int_tutorial_buttons_left
until txt_int_tutorial.text = str_tutorial_page_101
expect spr_int_tutorial_arrow_1.exists
until can press obj_int_tutorial_buttons_mid
press obj_int_tutorial_buttons_mid
until can press obj_hotelgrounds_clk_hepin_1
expect not can press gzz_hotelgrounds_bench
press obj_hotelgrounds_clk_hepin_1
until open dlg_hotelgrounds_hepin_1
press obj_int_dialog_character_input
until open dlg_hotelgrounds_hepin_1
press obj_int_dialog_character_skip
until screen ho_prediction
# "Fewer tips" leaves those that tell the rules.
until txt_int_tutorial.text = str_tutorial_page_14
include parts/read.story

# Hepin's prediction comes true at once.
include parts/search_prediction.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_hotelgrounds
until done see_hotelgrounds_eclipse
until free
expect has inv_watch
expect can press gzz_hotelgrounds_bench
expect not gho_hotelgrounds_prediction.exists
