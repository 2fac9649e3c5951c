# What is used somewhere glows in the strip, and the place, too.
start level=test
until screen rm_hall
press gzz_hall_cupboard
until open zz_cupboard
press spr_cupboard_key
until can press inv_key
press obj_int_frame_subroom_button_zz_cupboard
until free
press obj_int_button_hint_button
expect obj_hint_inv_key.opacity = 1
expect obj_hint_obj_hall_use_key.exists
wait 1
expect can press inv_key
drag inv_key obj_hall_use_key
press grm_hall_cellar
expect not obj_hint_obj_hall_use_key.exists
until screen rm_cellar
press grm_cellar_hall
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press spr_parlour_bag
until can press obj_int_dialog_task
press obj_int_dialog_task
until free
press spr_parlour_scissors

# For a step inside an item the strip shows that first. The view opens, and the next hint points into it.
wait 31
press obj_int_button_hint_button
expect obj_hint_inv_bag.exists
expect obj_int_button_hint_static.visible
press inv_bag
expect not obj_hint_inv_bag.exists
until open deploy_inv_bag
press obj_int_button_hint_button
expect obj_hint_inv_scissors.exists
expect obj_hint_obj_deploy_inv_bag_use_scissors.parent = deploy_inv_bag
expect obj_int_button_hint_reload.visible
wait 1
expect can press inv_scissors
