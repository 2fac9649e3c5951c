# The attic left half-way: what has been found and unwrapped stays so, also after a restart, and the rest wins the scene.
start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
expect txt_int_taskpanel_task_6.text = str_int_taskpanel_pattern_multiple
press spr_attic_violin
press spr_attic_dice1
drag spr_attic_scissors obj_attic_use_scissors
until not spr_attic_dice1.exists
expect txt_int_taskpanel_task_6.text = str_int_taskpanel_pattern_multiple
press spr_attic_dice3
until not spr_attic_dice3.exists
expect txt_int_taskpanel_task_6.text = str_int_taskpanel_pattern
press grm_attic_hall
until screen rm_hall
until not int_taskpanel_impl.visible
expect can press spr_int_inventory

start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
expect not spr_attic_violin.exists
expect not spr_attic_dice1.exists
expect not spr_attic_parcel.exists
expect txt_int_taskpanel_task_6.text = str_int_taskpanel_pattern
expect saved progress.std.win_attic.found.2.object = spr_attic_dice3

# The hint points at things that are still there.
press obj_int_button_hint_button
until screen ho_attic
press spr_attic_ring
press spr_attic_dice2
press spr_attic_bell
press spr_attic_compass
press spr_attic_owl
press spr_attic_teapot
press spr_attic_masks
press spr_attic_crown
press spr_attic_hat
press spr_attic_hourglass
press spr_attic_key

# Who leaves before the prize has been taken finds it in the inventory.
until can press obj_int_dialog_ho_button
start level=test
until screen rm_hall
until has inv_lantern
expect not gho_hall_attic.exists
