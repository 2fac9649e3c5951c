# The taproom's clock wants a key, a cog and a weight, which may come in either order. Then it calls a guest.
start level=tavern parameter=12 developer=yes jump_level=tavern jump_element=opn_taproom jump_room=rm_taproom
until free
press gzz_taproom_counter
until open zz_counter
press spr_counter_casekey
expect not spr_taproom_zz_counter_casekey.exists
press spr_counter_dial
until not gzz_taproom_counter.exists
until free

press obj_taproom_use_casekey
expect anm_taproom_clock_qz.playing
until txt_int_blackbartext.text = bbt_taproom_use_casekey
until free
expect not can press gzz_taproom_clockcase
drag inv_casekey obj_taproom_use_casekey
until can press gzz_taproom_clockcase

# The dials can't be turned until all three are there; what has been turned stays so.
press gzz_taproom_strongbox
until open zz_strongbox
expect not can press spr_strongbox_dial_3
drag inv_dial obj_strongbox_use_dial
until can press spr_strongbox_dial_3
press spr_strongbox_dial_3
until free
start parameter=
until free
press gzz_taproom_strongbox
until can press spr_strongbox_dial_2
expect spr_strongbox_dial_3.angle = 0
press spr_strongbox_dial_2
until free
press spr_strongbox_dial_2
until free
press spr_strongbox_dial_1
until free
press spr_strongbox_dial_1
until free
expect not can press spr_strongbox_cog
press spr_strongbox_dial_1
until can press spr_strongbox_cog
expect not spr_taproom_zz_strongbox_door.exists
press spr_strongbox_cog
press spr_strongbox_weight
until not gzz_taproom_strongbox.exists
until free

# The clock goes once both are in, also if the game was closed in between.
press gzz_taproom_clockcase
until open zz_clockcase
drag inv_weight obj_clockcase_use_weight
until done use_weight
expect obj_taproom_zz_clockcase.opacity = 0
start
until free
press gzz_taproom_clockcase
until open zz_clockcase
expect anm_clockcase_weight.opacity = 1
drag inv_cog obj_clockcase_use_cog
until anm_clockcase_ticks.playing
until txt_int_blackbartext.text = bbt_clockcase_goes
until not gzz_taproom_clockcase.exists

# Whom it has called has three lines, and a glass with the last one.
until open dlg_taproom_ghost
expect anm_taproom_ghost.opacity = 0
press obj_int_dialog_character_input
until open dlg_taproom_ghost
press obj_int_dialog_character_input
until open dlg_taproom_ghost
expect anm_taproom_ghost_arm.playing
press obj_int_dialog_character_input
until done dlg_taproom_ghost
until free
start
until free
expect done see_taproom_ghost
expect anm_taproom_ghost.opacity = 1
expect obj_taproom_zz_clockcase.opacity = 1
