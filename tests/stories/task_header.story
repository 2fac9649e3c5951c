# With the task header the list and the strip stand one behind the other, and its tabs bring either to the front.
start level=test header=yes
until screen rm_hall
press obj_int_button_lock
include parts/key.story
press gho_hall_attic
until screen ho_attic
until can press obj_int_taskheader_inventory
expect can press spr_int_taskpanel
expect not can press inv_key
press obj_int_taskheader_inventory
expect can press inv_key
expect not can press spr_int_taskpanel
expect not obj_int_inventory_btn_right.visible
press obj_int_taskheader_inventory
expect can press inv_key

# An item can be taken out, and flies back.
drag inv_key spr_attic_violin
until can press inv_key

# What is found brings the list back.
press spr_attic_violin
expect can press spr_int_taskpanel
expect not can press inv_key
until obj_int_taskpanel_task_1_effect_0.exists
until not spr_attic_violin.exists
until not obj_int_taskpanel_task_1_effect_0.exists
expect not spr_attic_violin_effect_0.exists

# Outside the scene the strip hides again, but for the handle that opens it.
press grm_attic_hall
until screen rm_hall
until can press spr_int_inventory_header
expect not can press obj_int_taskheader_inventory
expect not can press inv_key
hover spr_int_inventory_header
until can press inv_key
hover spr_hall_bell
until not can press inv_key

# What has been used is gone for good.
hover spr_int_inventory_header
until can press inv_key
drag inv_key obj_hall_use_key
until not inv_key.exists
