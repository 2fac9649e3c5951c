# The attic's heap, cleared in one go, and what it brings.
start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
until can press spr_int_taskpanel
expect not can press spr_int_inventory

# A click picks up what is to be used here, which is no wrong use yet. The next one puts it down.
press spr_attic_scissors
wait 0.5
expect saved wrongapply = 0
drop 512 300

# Wrong things stay where they are, and what is still wrapped up can't be taken.
press obj_attic_use_scissors
expect not can press spr_attic_ring
drag spr_attic_scissors spr_attic_violin
expect saved wrongapply > 0
expect not can press spr_attic_ring

press spr_attic_violin
press spr_attic_bell
press spr_attic_compass
press spr_attic_owl
until not spr_attic_owl.exists
expect not done win_attic
press spr_attic_teapot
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
expect done win_attic
expect not free
expect saved achievements.ho_one_min.done
expect saved achievements.ho_ten_obj_ten.done
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_hall
until has inv_lantern
expect not gho_hall_attic.exists
until can press inv_lantern
