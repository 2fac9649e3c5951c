# An item that opens: something to use inside, something to take, and a goal that tells of it.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
expect not can press int_button_task
expect not can press obj_int_button_task
press spr_parlour_scissors
press spr_parlour_bag

# The new goal is announced, put away, and looked up on the strip.
until txt_int_dialog_task_header.text = str_dialog_task_header_new_task
until can press obj_int_dialog_task
press obj_int_dialog_task
until free
expect not can press obj_int_dialog_task
press obj_int_button_task
until can press obj_int_dialog_task
expect txt_int_dialog_task_header.text = str_dialog_task_header_current_task
expect txt_int_dialog_task_description.text = str_dialog_task_test_bag
press obj_int_button_task
until free

# A press elsewhere puts it away as well, and does what it is for.
press obj_int_button_task
until can press obj_int_dialog_task
press gzz_parlour_chest
until open zz_chest
expect not obj_int_dialog_task.visible

# Opened from within a close-up, the bag takes its place. What lies in the room is out of reach meanwhile.
press inv_bag
until open deploy_inv_bag
expect not open zz_chest
expect not can press spr_parlour_candle
expect anm_bag_plus_light.active = yes
press inv_bag
until free
expect not open deploy_inv_bag

# Who plays without help sees no plus sign.
start level=test mode=2
until screen rm_parlour
expect spr_bag_plus.visible = no
expect saved task_current = test_bag
start level=test mode=0
until screen rm_parlour
expect spr_bag_plus.visible = yes

# Over a puzzle it can't open: the player is back in the hall first.
press grm_parlour_hall
until screen rm_hall
press gmg_hall_clock
until screen mg_clock
press inv_bag
until open deploy_inv_bag
until screen rm_hall
start
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour

press inv_bag
until open deploy_inv_bag
drag inv_scissors spr_deploy_inv_bag_tag
until can press inv_scissors
expect not done use_scissors
press int_deploy_inv_exit
until free
press inv_bag
until open deploy_inv_bag
drag inv_scissors obj_deploy_inv_bag_use_scissors
expect done use_scissors
expect not has inv_scissors
press spr_deploy_inv_bag_photo

# The bag is empty: it closes, and leaves the strip.
until txt_int_dialog_task_header.text = str_dialog_task_header_done_task
until free
expect not open deploy_inv_bag
expect not has inv_bag
until can press inv_photo
press obj_int_dialog_task
until free
expect not can press obj_int_button_task
expect saved task_current = none
