# From the extras to a place of each chapter, for two owls and three pieces, and back. The way back is the whole lower
# edge of the view.
press btn_extra_expedition
until screen rm_expedition
press obj_expedition_room_2
until screen rm_lobby
until can press spr_lobby_collect_item
press spr_lobby_collect_item
press gzz_lobby_wall
until open zz_wall
press spr_wall_collect2_item_2
until not gzz_lobby_wall.exists
until free
press 512 632
until screen rm_expedition
expect spr_expedition_room_ione_done_2.visible = yes

press obj_expedition_list_button2
until free
press obj_expedition_list_button2
until free
press obj_expedition_room_3
until screen rm_catacombs
expect not spr_catacombs_collect_item.exists
press gzz_catacombs_statue
until open zz_statue
press spr_statue_collect2_item_9
until not gzz_catacombs_statue.exists
until free
press 900 760
until screen rm_expedition

press obj_expedition_list_button2
until free
press obj_expedition_list_button2
until free
press obj_expedition_room_1
until screen rm_hotelroof
expect not gzz_hotelroof_pigeonry.exists
until can press spr_hotelroof_collect_item
press spr_hotelroof_collect_item
until saved achievements.get_all_collect.done = 1
press 512 632
until screen rm_expedition

# A look at the credits leaves the place as it is.
press obj_expedition_list_button2
until free
press obj_expedition_room_4
until screen rm_jamesatticext
press obj_int_button_menu
until open wnd_dialog_options
press dialog_options_button_credits
until screen rm_credits
press obj_credits_btn_quit
until screen rm_jamesatticext
press gzz_jamesatticext_ladderext
until open zz_ladderext
press spr_ladderext_collect2_item_20
until not gzz_jamesatticext_ladderext.exists
until free
press 512 632
until screen rm_expedition
press obj_expedition_btn_close
until screen rm_extra
