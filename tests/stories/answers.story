# What can't be used answers all the same: an item in the wrong place, and a thing before its time and after it.
start level=inn
until screen mg_gate
until free
press spr_gate_bolt
press spr_gate_bolt
until screen rm_yard
until free

# Another item's place says what it lacks, as it does when it is pressed.
drag inv_net obj_yard_use_oil
within 1 can press obj_int_blackbartext_transpanent
expect txt_int_blackbartext.text = bbt_yard_use_oil
expect has inv_net
expect not playing assets/audio/aud_clk_wrong
# What has no such remark, or only stands there, doesn't take it either.
until can press inv_net
drag inv_net gzz_yard_well
expect playing assets/audio/aud_clk_wrong
expect not open zz_well
until not playing assets/audio/aud_clk_wrong
until can press inv_net
drag inv_net spr_yard_bell
expect playing assets/audio/aud_clk_wrong
# The bare ground has nothing to say, and neither has the strip.
until not playing assets/audio/aud_clk_wrong
until can press inv_net
drag inv_net 940 460
expect not playing assets/audio/aud_clk_wrong
until can press inv_net
drag inv_net 700 710
expect not playing assets/audio/aud_clk_wrong
# The name of the item that is held goes when it is dropped.
until can press inv_net
hold inv_net
until obj_int_popup_impl.visible = yes
move 940 460
release
within 0.5 obj_int_popup_impl.visible = no

# A thing has a word of its own; what has none brings that nothing happens, before its time and after it. The ground is
# silent.
press spr_yard_bell 0 0
wait 1
expect txt_int_blackbartext.text = bbt_see_bell
press 520 380
wait 1
expect saved bbt.bbt_nothing = 2
drag inv_oil obj_yard_use_oil
until done use_oil
until free
press 360 380
wait 1
expect saved bbt.bbt_nothing = 2
press 940 460
wait 1
expect saved bbt.bbt_nothing = 2

# In a close-up, too, a thing's own word comes before that of the work done around it.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_dusterbrush jump_room=rm_concerthall3
until free
press gzz_concerthall3_atticladder
until open zz_atticladder
press 512 430
wait 1
expect txt_int_blackbartext.text = bbt_see_atticladder_ladder

# What leads on takes the press all over: here and in the room the open hatch leads up.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=opn_attic jump_room=rm_concerthall3
until free
press 870 140
until screen rm_attic

# The rod that hangs across the mosaic is pressed where it is seen, and the tiles beside it speak for themselves.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=get_fishingrod jump_room=rm_lobby3
until free
press gzz_lobby3_mosaic
until open zz_mosaic
until free
press 650 520
wait 1
expect txt_int_blackbartext.text = bbt_see_mosaic_tiles
expect not has inv_fishingrod
press 340 455
until has inv_fishingrod
until free
press 512 360
wait 1
expect txt_int_blackbartext.text = bbt_mosaic_use_centraltile

# The table says nothing of the tree behind it, and the open doors lead on with their frame.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=opn_concerthall3 jump_room=rm_rachelsroom3
until free
press 410 527
wait 1
expect not txt_int_blackbartext.text = bbt_see_rachelsroom3_tree
press 738 218
until screen rm_concerthall3

# The hollow is the amulet's, but the sack in front of the gate comes first.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_knife3 jump_room=rm_basement
until free
press gzz_basement_cryptentrance
until open zz_cryptentrance
until free
drag inv_amuletnorth 448 400
wait 1
expect txt_int_blackbartext.text = bbt_cryptentrance_use_amulet_early

# One net catches both, yet butterfly and picklock have a word each.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_scoopnet jump_room=rm_attic
until free
press gzz_attic_lawn
until open zz_lawn
until free
press 643 402
wait 1
expect txt_int_blackbartext.text = bbt_see_lawn_picklock3
press obj_lawn_use_scoopnet
wait 1
expect txt_int_blackbartext.text = bbt_lawn_use_scoopnet_1

# Each sign in the circle is told apart, before the book lies there, too.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_ancientbook3 jump_room=rm_attic
until free
press gzz_attic_sacredcircle
until open zz_sacredcircle
until free
press 662 270
wait 1
expect txt_int_blackbartext.text = bbt_sacredcircle_use_ritualflower
drag inv_talisman 362 270
wait 1
expect txt_int_blackbartext.text = bbt_sacredcircle_early

# An item's own place is near, but it is let go on Hepin.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_ringhandle jump_room=rm_hotelgrounds
until free
drag inv_bone 370 450
expect playing assets/audio/aud_clk_wrong

# The walled arch is still to be opened.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=clk_lantern jump_room=rm_catacombs
until free
press gzz_catacombs_gallery
until open zz_gallery
press 512 300
wait 1
expect txt_int_blackbartext.text = bbt_see_gallery_fon

# Hepin waits for the book, wherever on him it is let go.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=use_ancientbook jump_room=rm_catacombs
until free
press 850 430
wait 1
expect txt_int_blackbartext.text = bbt_catacombs_use_ancientbook
press 858 540
wait 1
expect txt_int_blackbartext.text = bbt_see_catacombs_happin_asking
press 940 520  # the floor beside him
wait 1
expect not can press obj_int_blackbartext_transpanent
drag inv_ancientbook 800 430
within 3 done use_ancientbook

# What stands in the reception desk's shelves.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=get_straightrazor jump_room=rm_lobby2
until free
press gzz_lobby2_receptiondesk
until open zz_receptiondesk
press 193 337
wait 1
expect txt_int_blackbartext.text = bbt_see_zz_receptiondesk

# The lighter is right for the lantern, but its door is shut.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=get_planetimage jump_room=rm_catacombs
until free
press inv_brokenlantern
until open deploy_inv_brokenlantern
until free
drag inv_lighter 587 424
wait 1
expect txt_int_blackbartext.text = bbt_deploy_inv_brokenlantern_shut

# A board that is to be solved is silent, and so is the ground above "Back".
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=win_nameplate jump_room=rm_catacombs
until free
press gzz_catacombs_nameplate
until open zz_nameplate
until free
press 475 390
wait 1
expect not can press obj_int_blackbartext_transpanent
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=opn_lobby2 jump_room=rm_hotelneighborhood
until free
press 512 614
wait 1
expect not can press obj_int_blackbartext_transpanent

# A press speaks of the jewel only where it is missing, but she takes it all over.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=use_statuependant jump_room=rm_catacombs
until free
press gzz_catacombs_statue
until open zz_statue
press 500 460
wait 1
expect txt_int_blackbartext.text = bbt_see_statue_statue
press 512 250
wait 1
expect txt_int_blackbartext.text = bbt_statue_use_statuependant
drag inv_statuependant 500 460
until done use_statuependant

# The spell lies on the lectern, and the tincture is still to come. The book isn't wanted there any more.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=use_tincture jump_room=rm_strangeroom
until free
drag inv_ancientbook gzz_strangeroom_waterfall
wait 1
expect txt_int_blackbartext.text = bbt_see_waterfall_scroll
press gzz_strangeroom_waterfall
until open zz_waterfall
press 284 425
wait 1
expect txt_int_blackbartext.text = bbt_see_waterfall_scroll
press 540 530
wait 1
expect txt_int_blackbartext.text = bbt_waterfall_use_tincture
