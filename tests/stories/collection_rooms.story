# What has been earned and collected is shown in three rooms, new things once with a little ceremony. In a chapter they
# lead back into it.
start level=test
until screen rm_hall
press grm_hall_gallery
until screen rm_gallery
press spr_gallery_collect_item
until can press obj_int_button_collectibles_button
press obj_int_button_collectibles_button
until screen rm_collectibles
until free
expect not can press spr_int_inventory
expect not can press spr_collectibles_item_2_1
press spr_collectibles_item_1_1
expect not can press obj_collectibles_card
until free
expect hub_collectibles.scale_x = 1
press obj_collectibles_card
until free
expect can press spr_collectibles_item_1_1
expect saved collectibles.item.get_collect_item_1.show = yes

# It doesn't lie in the way at the next visit.
press spr_collectibles_item_1_1
until free
press obj_collectibles_btn_close
until screen rm_gallery
until can press spr_int_inventory
press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles_button
press obj_int_button_collectibles_button
until screen rm_collectibles
expect spr_collectibles_item_1_1.opacity = 1
expect not can press obj_collectibles_card
press obj_collectibles_btn_exit
until screen rm_gallery

# A phone's back key leads back, too.
start level=test platform=android
until screen rm_gallery
press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles2_button
press obj_int_button_collectibles2_button
until screen rm_collectibles2
key 27
until screen rm_gallery
