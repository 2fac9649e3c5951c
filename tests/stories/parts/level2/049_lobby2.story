# The lobby: two halves of a key open the desk, and its card the door of room 12.
press gzz_lobby2_receptiondesk
until open zz_receptiondesk
press spr_receptiondesk_straightrazor
until has inv_straightrazor
press spr_receptiondesk_symbol14
until free
press obj_receptiondesk_use_key22
until free
press obj_int_frame_subroom_button_zz_receptiondesk
until not open zz_receptiondesk
until free
press gzz_lobby2_window
until open zz_window
press spr_window_screwdriver2
until has inv_screwdriver2
press obj_window_use_tieback
until free
expect not can press spr_window_oil
press obj_int_frame_subroom_button_zz_window
until not open zz_window
until free
press gzz_lobby2_strangeroomdoor
until open zz_strangeroomdoor
press spr_strangeroomdoor_amuletbeetle
until has inv_amuletbeetle
until free
press obj_int_frame_subroom_button_zz_strangeroomdoor
until not open zz_strangeroomdoor
until free

# The plant moves only with both shovel and pot.
press gzz_lobby2_flower
until open zz_flower
press spr_flower_tieback
until has inv_tieback
wait 1.5
until free
drag inv_shovel obj_flower_use_shovel
until done use_shovel
until free
expect not can press spr_flower_brick
press obj_flower_use_pot
until free
drag inv_pot obj_flower_use_pot
until done use_pot
until free
press spr_flower_brick
until has inv_brick
press spr_flower_key12
until not open zz_flower
until free
expect txt_key22_num.raw = 1/2

drag inv_tieback gzz_lobby2_window
until open zz_window
drag inv_tieback obj_window_use_tieback
until done use_tieback
until free
press spr_window_key22
until free
press spr_window_oil
until has inv_oil
until free
expect anm_key22_num.visible = no
expect open zz_window
press spr_window_collect2_item_7
until not open zz_window
until free

# The heart of glass.
drag inv_key22 gzz_lobby2_receptiondesk
until open zz_receptiondesk
drag inv_key22 obj_receptiondesk_use_key22
until done use_key22
until free
press spr_receptiondesk_part_1
press spr_receptiondesk_part_4
wait 0.4
press spr_receptiondesk_part_2
press spr_receptiondesk_part_3
wait 0.4
press spr_receptiondesk_part_5
press spr_receptiondesk_part_7
wait 0.4
press spr_receptiondesk_part_6
press spr_receptiondesk_part_8
until done win_receptiondesk
until free
press spr_receptiondesk_plasticcard
until not open zz_receptiondesk
until free

# The card comes back as long as the latch is rusty.
press gzz_lobby2_strangeroomdoor
until open zz_strangeroomdoor
drag inv_plasticcard 450 430
until playing assets/audio/level2/sfx/aud_use_plasticcard_closed
until free
expect not done use_plasticcard
drag inv_oil obj_strangeroomdoor_use_oil
until done use_oil
until free
drag inv_plasticcard obj_strangeroomdoor_use_plasticcard
until not open zz_strangeroomdoor
until free
press grm_lobby2_jamesroom2
until screen rm_jamesroom2
until free
