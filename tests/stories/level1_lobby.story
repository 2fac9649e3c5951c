# Jessica opens the bag, a table leads up to a diamond, and a receptionist wants to know everything.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=opn_lobby jump_room=rm_lobby
until screen rm_lobby
until free
expect saved task_current = lvl1_task_3
press obj_lobby_use_passport
until free
press obj_lobby_clk_jessica_1
until open dlg_lobby_jessica_1
press obj_int_dialog_character_input
until has inv_pendant
until free
expect not can press obj_lobby_clk_jessica_1

# The doors stay shut, and the diamond hangs too high for the pliers.
press obj_lobby_bbt_rachelsdoor
until txt_int_blackbartext.text = bbt_lobby_rachelsdoor
drag inv_pliers 512 120
until txt_int_blackbartext.text = bbt_lobby_use_table
expect has inv_pliers
# Nor do they help with the door, whatever else they touch there.
until can press inv_pliers
drag inv_pliers 740 328
within 1 can press obj_int_blackbartext_transpanent
expect not txt_int_blackbartext.text = bbt_lobby_use_passport
# What he says of the diamond isn't heard on the carpet beneath it, nor the receptionist's word on the bell.
press 480 560
wait 1
expect not can press obj_int_blackbartext_transpanent
press 805 446
until txt_int_blackbartext.text = bbt_see_lobby_jessica_az_receptionist_passport_qz

# The wall is done with once its table and its puzzle piece are gone.
press obj_lobby_use_table
until free
press gzz_lobby_wall
until open zz_wall
press spr_wall_table
until free
press spr_wall_collect2_item_2
until not gzz_lobby_wall.exists
# It shuts by itself, and a press beside it that comes too late leads nowhere.
wait 0.5
press 95 330
until free
expect screen rm_lobby
drag inv_table obj_lobby_use_table
until free
drag inv_pliers gzz_lobby_chandelier
until open zz_chandelier
press obj_chandelier_use_pliers
until free
drag inv_pliers obj_chandelier_use_pliers
until free
expect has inv_diamond
expect not gzz_lobby_chandelier.exists

# The passport is in the bag, under a brochure.
press inv_bag
until open deploy_inv_bag
drag inv_pendant obj_deploy_inv_bag_use_pendant
until free
press obj_deploy_inv_bag_clk_brochure
until free
press spr_int_deploy_inv_close  # puts away the brochure alone
until free
press spr_deploy_inv_bag_passport
until can press inv_passport
press inv_bag
until free
drag inv_passport obj_lobby_use_passport
until screen mg_conversation
until free
press obj_conversation_bbt_receptionist
until txt_int_blackbartext.text = bbt_conversation_receptionist
press spr_conversation_bell
until txt_int_blackbartext.text = bbt_conversation_bell
drag inv_diamond obj_conversation_bbt_receptionist
until not txt_int_blackbartext.text = bbt_conversation_bell

# Who says something silly is asked again, and who walks away may come back.
press obj_conversation_answer_1
until free
press obj_conversation_answer_1
until free
expect saved progress.std.win_conversation.extra.states = 2
press grm_conversation_lobby
until screen rm_lobby
until free
expect not can press gzz_lobby_roomdoor
press gmg_lobby_conversation
until screen mg_conversation
until free
press obj_conversation_answer_3
until free
press obj_conversation_answer_2
until free
press obj_conversation_answer_3
until open dlg_conversation_receptionist

# He says it again to whoever closes the game while he speaks. The medal for a quick game comes all the same.
start parameter=
until open dlg_conversation_receptionist
press obj_int_dialog_character_input
until screen rm_lobby
until free
expect has inv_roomkey
expect not gmg_lobby_conversation.exists
expect saved task_current = lvl1_task_4
expect saved achievements.mg_one_min.done

# A saw at the door is too much for Jessica. Without her, James won't go in.
press gzz_lobby_roomdoor
until open zz_roomdoor
press spr_roomdoor_hacksaw
until free
expect not anm_lobby_jessica_static.exists
until can press obj_int_tutorial_buttons_mid
press obj_int_tutorial_buttons_mid
until can press gzz_lobby_roomdoor
press gzz_lobby_roomdoor
until open zz_roomdoor
drag inv_roomkey obj_roomdoor_leave
until txt_int_blackbartext.text = bbt_roomdoor_leave
expect has inv_roomkey
press obj_roomdoor_leave
until free
expect txt_int_blackbartext.text = bbt_roomdoor_leave
press obj_int_frame_subroom_button_zz_roomdoor
until can press spr_lobby_collect_item
press spr_lobby_collect_item
until not obj_lobby_collect.exists

# Jessica has gone with Hepin, and the room is James's alone.
start parameter=12 jump_element=use_roomkey
until screen rm_lobby
until free
expect not obj_lobby_collect.exists
drag inv_roomkey gzz_lobby_roomdoor
until open zz_roomdoor
press obj_roomdoor_use_roomkey
until free
drag inv_roomkey obj_roomdoor_use_roomkey
until can press grm_lobby_jamesroom
expect not gzz_lobby_roomdoor.exists
