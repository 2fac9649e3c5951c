# Rachel's diary: a lock, a page in invisible ink, and what lies behind that page.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_goldenpendant jump_room=rm_rachelsroom
until screen rm_rachelsroom
until free
press inv_diary
until open deploy_inv_diary
expect not can press obj_deploy_inv_diary_use_candle
press obj_deploy_inv_diary_use_goldenpendant
until free
drag inv_candle obj_deploy_inv_diary_use_goldenpendant
until can press inv_candle
drag inv_goldenpendant obj_deploy_inv_diary_use_goldenpendant
until done use_goldenpendant
press obj_deploy_inv_diary_use_candle
until free
drag inv_candle obj_deploy_inv_diary_use_candle
until done use_candle
expect not can press spr_deploy_inv_diary_hook
press obj_deploy_inv_diary_clk_diary
until done clk_diary
press 370 330  # the page has been read
wait 1
expect saved bbt.bbt_nothing = 2

# The photograph is looked at and left. After a new start it is small again.
press spr_deploy_inv_diary_card
until free
expect can press spr_deploy_inv_diary_photo
press int_deploy_inv_exit
until free
expect not done see_task_photo
press grm_rachelsroom_lobby
until screen rm_lobby
start level=level1
until screen rm_lobby
until free
press inv_diary
until open deploy_inv_diary
expect not can press spr_deploy_inv_diary_photo
press spr_deploy_inv_diary_card
until free
press spr_deploy_inv_diary_photo

# What to do with it is told as the diary closes, once.
expect not done see_task_photo
press int_deploy_inv_exit
until done see_task_photo
expect saved task_current = lvl1_task_6
until can press obj_int_dialog_task
press obj_int_dialog_task
until free
press inv_diary
until open deploy_inv_diary
press spr_deploy_inv_diary_hook
until free
expect not open deploy_inv_diary
expect not has inv_diary
expect has inv_hook
expect has inv_photo
