# What one sees takes the press, or says why not.

# A way takes it all over: the hatch above a ladder, the leaf of an open door, the tip of a rift, the medallion in an arch.
# The wall beside the ladder and the mist beside the arch don't lead on.
start profiles=parts/quiet level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_manometer jump_room=rm_cellar
until free
press 940 130
wait 2
expect screen rm_cellar
press 845 38
within 5 screen rm_jamesroom
start profiles=parts/quiet level=levelext parameter=12 developer=yes jump_level=levelext jump_element=get_spongeext jump_room=rm_jameshouseext
until free
press 310 324
within 5 screen rm_jamesatticext
start profiles=parts/quiet parameter=12 developer=yes jump_element=see_behindlabyrinthext_falling_into_the_past jump_room=rm_behindlabyrinthext
until free
press 573 463
wait 1
expect not free
start profiles=parts/quiet level=levelext parameter=12 developer=yes jump_level=levelext jump_element=use_greencrystalext jump_room=rm_betweenworldsext
until free
press 365 125
wait 1
expect screen rm_betweenworldsext
press 512 258
within 5 screen rm_lobbyext

# One that is still shut says so, and one that isn't there yet is silent: there is only the floor.
start profiles=parts/quiet level=level1 parameter=12 developer=yes jump_level=level1 jump_element=dlg_hotelgrounds_hepin_1 jump_room=rm_hotelgrounds
until free
press 760 530
wait 1
expect txt_int_blackbartext.text = bbt_early_way
start profiles=parts/quiet level=level3 parameter=12 developer=yes jump_level=level3 jump_element=win_forgottenstuff jump_room=rm_attic
until free
drag inv_ritualflower 352 575
wait 1
expect not txt_int_blackbartext.text = bbt_sacredcircle_early

# What awaits an item speaks although something lies before it: a hook in the roots, pincers before a pane.
start profiles=parts/quiet parameter=12 developer=yes jump_element=get_hook3 jump_room=rm_basement
until free
press gzz_basement_roots
until open zz_roots
until free
press 362 388
wait 1
expect txt_int_blackbartext.text = bbt_roots_use_waterjug
start profiles=parts/quiet level=levelext parameter=12 developer=yes jump_level=levelext jump_element=get_pincersext jump_room=rm_hotelvicinityext
until free
press gzz_hotelvicinityext_hotelwindowext
until open zz_hotelwindowext
until free
press 380 349
wait 1
expect txt_int_blackbartext.text = bbt_hotelwindowext_use_hotwaterext

# What lies in the dark speaks of the candle, also to one who holds the matches to it.
start profiles=parts/quiet parameter=12 developer=yes jump_element=use_matchesext jump_room=rm_jamesandjessicasroomext
until free
press gzz_jamesandjessicasroomext_oncabinetext
until open zz_oncabinetext
until free
press 552 330
wait 1
expect txt_int_blackbartext.text = bbt_oncabinetext_use_matchesext
drag inv_matchesext 552 330
wait 1
expect txt_int_blackbartext.text = bbt_oncabinetext_use_matchesext

# Once the spyglass stands there, the rock under it is the way to its puzzle.
start profiles=parts/quiet parameter=12 developer=yes jump_element=win_moonlightext jump_room=rm_ancientforestext
until free
press 520 420
until screen mg_moonlightext

# A thing that fills the place where an item goes speaks of that item all over.
start profiles=parts/quiet level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_note jump_room=rm_jamesroom
until free
press gzz_jamesroom_suitcase
until open zz_suitcase
until free
press 242 527  # a buckle beside the lock that is mended
wait 1
expect txt_int_blackbartext.text = bbt_suitcase_use_note
start profiles=parts/quiet level=level2 parameter=12 developer=yes jump_level=level2 jump_element=use_pot jump_room=rm_lobby2
until free
press gzz_lobby2_flower
until open zz_flower
until free
press 400 380
wait 1
expect txt_int_blackbartext.text = bbt_flower_use_pot
start profiles=parts/quiet parameter=12 developer=yes jump_element=use_hairpin2 jump_room=rm_strangeroom
until free
press gzz_strangeroom_coffeetable
until open zz_coffeetable
until free
press 440 150  # above the lady's head
wait 1
expect txt_int_blackbartext.text = bbt_coffeetable_use_cream

# The raised gangway hides the steps, and lets itself down for the lever. Rachel's portrait awaits its make-up.
start profiles=parts/quiet parameter=12 developer=yes jump_element=use_lever jump_room=rm_beyondthelabyrinth
until free
drag inv_lever 610 370
within 2 done use_lever
start profiles=parts/quiet parameter=12 developer=yes jump_element=opn_beauty jump_room=rm_strangeroom
until free
press 620 480
until screen ho_beauty

# What takes the press for a close-up takes the item that belongs there, too: the dovecote down to its legs.
# In there, its roof takes the item.
start profiles=parts/quiet level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_cage jump_room=rm_hotelroof
until free
drag inv_cage 800 540
within 2 open zz_pigeonry
until free
drag inv_cage 420 200
within 5 done use_cage
until free
drag inv_grain 420 200
within 5 done use_grain

# Behind the hazel's branches something glints, whichever of its leaves one presses.
start profiles=parts/quiet level=level3 parameter=12 developer=yes jump_level=level3 jump_element=get_rope3 jump_room=rm_attic
until free
press gzz_attic_hazel
until open zz_hazel
until free
press 300 190
wait 1
expect txt_int_blackbartext.text = bbt_hazel_use_bushcutter

# From the alcove one sees the mirror's hollow, which awaits the fox, but can't be reached from there.
start profiles=parts/quiet level=level2 parameter=12 developer=yes jump_level=level2 jump_element=use_amuletanimal jump_room=rm_jamesroom2
until free
press gzz_jamesroom2_lamp2
until open zz_lamp2
until free
press 225 372
wait 1
expect txt_int_blackbartext.text = bbt_mirror_use_amuletanimal
drag inv_amuletanimal 225 372
wait 1
expect txt_int_blackbartext.text = bbt_lamp2_hollow
