# Pieces of torn pictures are put in their place before the player's eyes. A whole picture is given away as a screensaver.
start profiles=parts/collector level=menu parameter=game
until screen rm_menu
include parts/to_torn_pictures.story
expect spr_collectibles2_1_puzzle_4_mini.opacity = 1
expect spr_collectibles2_1_puzzle_5_mini.opacity = 0
expect not can press btn_collectibles2_1_set

# Chapter 2 hasn't been reached. The picture for which there is a new piece is marked until it is opened.
press obj_collectibles2_lvl_2
expect free
expect not obj_collectibles2_lvl_2_new.visible
expect obj_collectibles2_lvl_1_new.visible
press obj_collectibles2_lvl_1
expect not free
until free
expect not obj_collectibles2_lvl_1_new.visible
wait 3
expect saved collectibles2.get_collect2_item_5.show = yes
expect anm_collectibles2_1_all.opacity = 1
expect not can press btn_collectibles2_1_set

# The first press leaves the picture, the second one the room.
press obj_collectibles2_btn_exit
until free
press btn_collectibles2_1_set
until open wnd_dialog_common
press dialog_common_button_right
until can press btn_collectibles2_1_set
press btn_collectibles2_1_set
until open wnd_dialog_common
press dialog_common_button_left
until can press dialog_common_button_center
expect txt_dialog_common.text = str_dialog_common_picturesaved
press dialog_common_button_center
until can press obj_collectibles2_btn_exit

# A press beside a large picture puts it away.
press obj_collectibles2_lvl_1
until free
press 60 384
until can press obj_collectibles2_lvl_1

# Who leaves in the middle finds the room as it always is.
press obj_collectibles2_lvl_1
until free
press obj_collectibles2_btn_close
until screen rm_extra
expect sent 30
press btn_extra_collectibles_2
until screen rm_collectibles2
expect can press btn_collectibles2_1_set
expect spr_collectibles2_1_puzzle_5_mini.opacity = 1
press obj_collectibles2_btn_exit
until screen rm_extra

# Whoever confirms his own name has seen all this nevertheless.
press btn_extra_mainmenu
until screen rm_menu
until free
press menu_but_profile
until open wnd_dialog_profile
press dialog_profile_button_left
until can press menu_but_extra
expect saved collectibles2.get_collect2_item_5.show = yes
