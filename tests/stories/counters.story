# The counters of what has been collected come out alone after a find, or all together from the tab at the edge.
start level=test
until screen rm_hall
press grm_hall_gallery
until screen rm_gallery
expect can press obj_int_button_all_collectibles_button
expect not can press obj_int_button_collectibles_button

press spr_gallery_collect2_item_1
until can press obj_int_button_collectibles2_button
expect not can press obj_int_button_collectibles_button
expect not can press obj_int_button_all_collectibles_button
press spr_gallery_collect2_item_2
wait 3.5
expect not can press obj_int_button_collectibles2_button
expect can press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles2_button

# It stays as long as the pointer rests on it.
hover obj_int_button_collectibles2_button
wait 10
expect can press obj_int_button_collectibles2_button
hover spr_gallery_collect_item
until can press obj_int_button_all_collectibles_button

press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles_button
expect can press obj_int_button_collectibles2_button
press spr_gallery_collect_item
wait 2
expect can press obj_int_button_collectibles_button
wait 2
expect not can press obj_int_button_collectibles_button

# Pressed, the tab closes at once, and a counter leads to what it counts.
press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles_button
press obj_int_button_all_collectibles_button
wait 0.7
expect not can press obj_int_button_collectibles_button
press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles_button
press obj_int_button_collectibles_button
until screen rm_collectibles
expect not can press spr_int_inventory
until free
press obj_collectibles_btn_exit
until screen rm_gallery
until can press spr_int_inventory
expect not can press obj_int_button_collectibles_button
until can press obj_int_button_all_collectibles_button

# The pointer rested on the counter when it was pressed; that holds nothing up any more.
press obj_int_button_all_collectibles_button
hover spr_int_inventory
until can press obj_int_button_collectibles_button
wait 4
expect not can press obj_int_button_collectibles_button
