# What has just been earned is told at the edge of the view; a press shows all that there is to earn.
start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
press spr_attic_violin
press spr_attic_bell
press spr_attic_compass
until can press obj_int_achievements_button
expect txt_int_achievements_achiev_name.text = str_achievements_name_ho_three_obj_three

# The next one takes the place of the first, which has left by itself or not.
press spr_attic_owl
press spr_attic_teapot
expect txt_int_achievements_achiev_name.text = str_achievements_name_ho_five_obj_five
expect not can press obj_int_achievements_button
until can press obj_int_achievements_button
wait 2.5
expect can press obj_int_achievements_button
wait 1.5
expect not can press obj_int_achievements_button

press spr_attic_dice1
press spr_attic_dice2
press spr_attic_dice3
press spr_attic_masks
press spr_attic_crown
expect saved achievements.ho_ten_obj_ten.done = 1
until can press obj_int_achievements_button
press obj_int_achievements_button
until screen rm_achievements
expect not can press obj_int_achievements_button
press obj_achievements_btn_exit
until screen ho_attic
expect stored achievements.ho_ten_obj_ten.done = 1
