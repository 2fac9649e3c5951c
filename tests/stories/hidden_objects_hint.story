# Hints in a hidden-object scene point at what can be done now: first at what uncovers the ring, then at the ring.
start level=test
until screen rm_hall
press gho_hall_attic
until screen ho_attic
press spr_attic_violin
press spr_attic_bell
press spr_attic_compass
press spr_attic_owl
press spr_attic_teapot
press spr_attic_dice1
press spr_attic_dice2
press spr_attic_dice3
press spr_attic_masks
press spr_attic_crown
press spr_attic_hat
press spr_attic_hourglass
press spr_attic_key
until can press obj_int_button_hint_button
press obj_int_button_hint_button
expect anm_int_effects_ho_hint_spr_attic_scissors.exists
expect anm_int_effects_ho_hint_obj_attic_use_scissors.exists
expect not anm_int_effects_ho_hint_spr_attic_ring.exists
drag spr_attic_scissors obj_attic_use_scissors
wait 31
expect not anm_int_effects_ho_hint_spr_attic_scissors.exists
press obj_int_button_hint_button
expect anm_int_effects_ho_hint_spr_attic_ring.exists
