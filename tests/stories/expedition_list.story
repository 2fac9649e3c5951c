# Who has won all goes where something was left behind. The page is kept.
start profiles=parts/winner level=menu parameter=extra
until screen rm_extra
press btn_extra_expedition
until screen rm_expedition
expect txt_expedition_count.raw = 1/6
expect spr_expedition_room_icon1_2.x = 50
expect spr_expedition_room_icon1_3.x = 0
expect spr_expedition_room_icon2_3.visible = no
expect spr_expedition_room_ione_done_1.visible = yes
press obj_expedition_list_button1
expect not free
until free
expect txt_expedition_count.raw = 6/6
press obj_expedition_list_button2
until free
expect txt_expedition_count.raw = 1/6
press obj_expedition_room_1
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_emptyroom
press dialog_common_button_right
until can press obj_expedition_list_button2
press obj_expedition_list_button2
until free
press obj_expedition_btn_close
until screen rm_extra
press btn_extra_expedition
until screen rm_expedition
expect txt_expedition_count.raw = 2/6

# The party in the mirror is over.
press obj_expedition_room_4
until screen rm_jamesroom2
expect anm_jamesroom2_ho_mirror_1.opacity = 0
