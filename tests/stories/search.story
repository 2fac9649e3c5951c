# A search inside a close-up: it can be left half-way, and its prize leaves the player where he is.
start level=test
until screen rm_hall
include parts/key.story
until can press inv_key
drag inv_key obj_hall_use_key
press grm_hall_cellar
until screen rm_cellar
press gzz_cellar_coalbox
until open zz_coalbox
until can press spr_int_taskpanel
press spr_coalbox_ghost2
until not spr_coalbox_ghost2.exists
press obj_int_frame_subroom_button_zz_coalbox
until free
expect not can press spr_int_taskpanel
start level=test
until screen rm_cellar
press gzz_cellar_coalbox
until open zz_coalbox
expect not spr_coalbox_ghost2.exists
press spr_coalbox_ghost1
press spr_coalbox_ghost3
expect done win_coalbox
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_focus
until has inv_coal
until free
expect screen rm_cellar
expect open zz_coalbox
