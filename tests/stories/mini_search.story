# A small search inside a close-up: what has been found stays so, and the last find brings a prize.
start level=test
until screen rm_hall
press grm_hall_gallery
until screen rm_gallery
press gzz_gallery_house
until open zz_house
until txt_int_button_mini_ho_count.raw = 0/3
press spr_house_mouse_2
expect not free
until free
expect not spr_house_mouse_2.exists
expect txt_int_button_mini_ho_count.raw = 1/3
press obj_int_frame_subroom_button_zz_house
until free
expect not spr_gallery_mouse_2.exists
press grm_gallery_hall
until screen rm_hall

start level=test
until screen rm_hall
press grm_hall_gallery
until screen rm_gallery
expect not spr_gallery_mouse_2.exists
expect spr_gallery_mouse_3.exists
press gzz_gallery_house
until open zz_house
until txt_int_button_mini_ho_count.raw = 1/3
press spr_house_mouse_1
until free
press spr_house_mouse_3
expect not done win_house
until can press obj_int_dialog_ho_button
expect done win_house
press obj_int_dialog_ho_button
until has inv_cheese
until free
press obj_int_frame_subroom_button_zz_house
until can press inv_cheese
expect not gzz_gallery_house.exists
