# James's room: two locks open a suitcase, two knobs a cabinet.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=opn_jamesroom jump_room=rm_jamesroom
until screen rm_jamesroom
until free
press spr_jamesroom_collect_item
until free
press gzz_jamesroom_drawerchest
until open zz_drawerchest
press obj_drawerchest_use_keyscrewdriver
until free
expect not can press spr_drawerchest_spring
press spr_drawerchest_lockwheel
press spr_drawerchest_cabinethandle1
press obj_int_frame_subroom_button_zz_drawerchest
until free
until can press inv_lockwheel
drag inv_lockwheel gzz_jamesroom_suitcase
until open zz_suitcase
press obj_suitcase_use_lockwheel
until free
press obj_suitcase_use_note
until free
drag inv_lockwheel obj_suitcase_use_lockwheel
until free
expect not can press spr_suitcase_keyscrewdriver
drag inv_note obj_suitcase_use_note
until free
press obj_suitcase_use_doily
until free
press spr_suitcase_keyscrewdriver
press obj_int_frame_subroom_button_zz_suitcase
until free

until can press inv_keyscrewdriver
drag inv_keyscrewdriver gzz_jamesroom_drawerchest
until open zz_drawerchest
drag inv_keyscrewdriver obj_drawerchest_use_keyscrewdriver
until free
press spr_drawerchest_cabinethandle2
press spr_drawerchest_spring
until free
expect not gzz_jamesroom_drawerchest.exists

press gzz_jamesroom_cabinet
until open zz_cabinet
press obj_cabinet_use_cabinethandle1
until free
press obj_cabinet_use_cabinethandle2
until free
until can press inv_cabinethandle2
drag inv_cabinethandle2 obj_cabinet_use_cabinethandle2
until free
expect not can press spr_cabinet_ho_bow_1
until can press inv_cabinethandle1
drag inv_cabinethandle1 obj_cabinet_use_cabinethandle1
until free

# One thing after the other; what has been found stays so.
until txt_cabinet_panel_ho_count.raw = 0/1
press spr_cabinet_ho_butterfly_1
expect spr_cabinet_ho_butterfly_1.exists
press spr_cabinet_ho_bow_1
until free
press spr_cabinet_ho_butterfly_1
until free
press obj_int_frame_subroom_button_zz_cabinet
until free
press gzz_jamesroom_cabinet
until open zz_cabinet
until free
expect not can press spr_cabinet_ho_bow_1
press spr_cabinet_ho_cane_1
until free
press spr_cabinet_ho_shoe_1
until free
press spr_cabinet_ho_stone_1
until free
press spr_cabinet_ho_napkin_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_doily
until free
expect not gzz_jamesroom_cabinet.exists

# Under the broken glass lies an amulet, and it brings somebody.
until can press inv_doily
drag inv_doily gzz_jamesroom_suitcase
until open zz_suitcase
drag inv_doily obj_suitcase_use_doily
until free
expect gfx_suitcase_eyeamulet.active
press spr_suitcase_eyeamulet_small
until free
press spr_suitcase_eyeamulet
until open dlg_jamesroom_valentine_1
press obj_int_dialog_character_skip
until done see_jamesroom_disappearance_valentine
until free
expect not anm_jamesroom_valentine_static.exists
expect not gzz_jamesroom_suitcase.exists
expect has inv_eyeamulet
press 830 500  # the suitcase, and not the bed on which it lies
wait 1
expect saved bbt.bbt_nothing = 2

# The photograph shows a door. Behind it a ball rolls as far as the rings let it.
start parameter=12 jump_element=use_photo
until screen rm_jamesroom
until free
press obj_jamesroom_use_photo
until txt_int_blackbartext.text = bbt_jamesroom_arch
drag inv_photo grm_jamesroom_lobby
until can press inv_photo
expect obj_photo_inv.opacity = 1
drag inv_photo obj_jamesroom_use_photo
until can press obj_int_button_skip_button
press 561 250  # the labyrinth, and not the wall behind it
until txt_int_blackbartext.text = bbt_see_jamesroom_az_basement_mmg
press obj_jamesroom_az_basement_mmg_sphere
until free
press obj_jamesroom_az_basement_mmg_round_1_button
until free
press obj_jamesroom_az_basement_mmg_round_1_button
until free
press obj_jamesroom_az_basement_mmg_sphere
until free
press obj_jamesroom_az_basement_mmg_round_1_button
until free
press obj_jamesroom_az_basement_mmg_sphere
expect free
press obj_int_button_reset
press obj_jamesroom_az_basement_mmg_round_1_button
until free
press obj_jamesroom_az_basement_mmg_round_2_button
until free
press obj_jamesroom_az_basement_mmg_round_2_button
until free
press obj_jamesroom_az_basement_mmg_round_2_button
until free

# The rings stay as they are while the player is away, and while the game is closed.
press grm_jamesroom_lobby
until screen rm_lobby
expect can press obj_int_button_hint_button
press grm_lobby_jamesroom
until screen rm_jamesroom
start level=level1
until screen rm_jamesroom
until can press obj_int_button_skip_button
press obj_jamesroom_az_basement_mmg_round_3_button
until free
press obj_jamesroom_az_basement_mmg_sphere
until done see_jamesroom_that_place
until free
expect not obj_jamesroom_az_basement_mmg.exists
expect can press grm_jamesroom_cellar

# Skipped, the ball still has to roll.
start parameter=12 jump_element=use_photo
until screen rm_jamesroom
until free
drag inv_photo obj_jamesroom_use_photo
until can press obj_int_button_skip_button
wait 31
press obj_int_button_skip_button
expect not done win_jamesroom
until done see_jamesroom_that_place
until free
expect can press grm_jamesroom_cellar
