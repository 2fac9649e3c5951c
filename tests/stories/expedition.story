# Who has missed something in every chapter fetches it, and the collection rooms and achievements count it.
start profiles=parts/almost_complete level=menu parameter=extra
until screen rm_extra
include parts/expedition.story
expect stored achievements.get_all_collect.done = 1
expect stored achievements.get_all_collect2.done = 1
press btn_extra_collectibles
until screen rm_collectibles
until saved collectibles.item.get_collect_item_8.show = yes
until free
press obj_collectibles_btn_close
until screen rm_extra
press btn_extra_collectibles_2
until screen rm_collectibles2
press obj_collectibles2_lvl_1
until saved collectibles2.get_collect2_item_2.show = yes
until anm_collectibles2_1_all.opacity = 1

# A phone's back key opens the options, which lead to the main menu.
start level=levelexp platform=android
until screen rm_jamesatticext
key 27
until open wnd_dialog_options
press dialog_options_button_left
until screen rm_menu
