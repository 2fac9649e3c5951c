# What is earned by speed: finds that follow each other closely, a scene or a puzzle that doesn't take long.
start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
wait 4
press spr_attic_violin
wait 2
press spr_attic_bell
wait 2
press spr_attic_compass
expect not saved achievements.ho_three_obj_three.done
press spr_attic_owl
press spr_attic_teapot
expect saved achievements.ho_three_obj_three.done
expect not saved achievements.ho_five_obj_five.done

# The time adds up over visits, also after a restart.
wait 100
press grm_attic_hall
until screen rm_hall
start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
wait 80
press spr_attic_dice1
press spr_attic_dice2
press spr_attic_dice3
press spr_attic_masks
press spr_attic_crown
press spr_attic_hat
press spr_attic_hourglass
press spr_attic_key
drag spr_attic_scissors obj_attic_use_scissors
press spr_attic_ring
expect saved achievements.not_skip_ho_0.done
expect not saved achievements.ho_one_min.done
expect saved achievements.count.ho_3 = 0
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_hall

# Pauses outside a puzzle don't count.
press gmg_hall_clock
until screen mg_clock
wait 40
press grm_clock_hall
until screen rm_hall
wait 40
press gmg_hall_clock
until screen mg_clock
press spr_clock_key
expect saved achievements.mg_one_min.done
expect saved achievements.not_skip_mg_0.done
expect not saved achievements.not_skip_mg_1.done

# What has been done is counted on after a restart.
start level=test
until screen rm_hall
press gmg_hall_piano
until screen mg_piano
press spr_piano_key
expect saved achievements.count.win_mg = 2
