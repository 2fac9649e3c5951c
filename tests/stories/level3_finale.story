# Attic and roof in their other orders, with the game closed at the worst moments.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_rope3 jump_room=rm_attic
until free
press gzz_attic_oldfurniture
until open zz_oldfurniture
until free
drag inv_weight3 obj_oldfurniture_use_weight3
until done use_weight3
until free
expect not can press spr_oldfurniture_scoopnet
drag inv_rope3 obj_oldfurniture_use_rope3
until can press spr_oldfurniture_scoopnet

# Closed between the net's two catches, the game gives the net back and keeps the butterfly.
start parameter=12 jump_element=use_scoopnet jump_room=rm_attic
until free
press gzz_attic_lawn
until open zz_lawn
until free
drag inv_scoopnet obj_lawn_use_scoopnet
until has inv_magicbutterfly
expect not done use_scoopnet
start
until free
expect has inv_scoopnet
expect not has inv_magicbutterfly

# Who sends the bird straight to Jessica gets to the precipice. There, the ladder before the bird.
start parameter=12 jump_element=use_magicbird jump_room=rm_hotelroof
until free
drag inv_magicbird 590 200
until open zz_precipice
until free
drag inv_ladder3 obj_precipice_use_ladder3
until done use_ladder3
until free
expect not can press gzz_hotelroof_mountains
drag inv_magicbird obj_precipice_use_magicbird
until done see_hotelroof_ladder
until free

# The flower before the rings. Closed while Jessica asks for the watch, she asks again, and the map sends him back to her.
press gzz_hotelroof_mountains
until open zz_mountains
until free
press obj_mountains_clk_jessica_rachel
until can press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
until done dlg_hotelroof_jessica_rachel
until free
drag inv_buttonhole obj_mountains_use_buttonhole
until done use_buttonhole
until free
drag inv_pad obj_mountains_use_pad
until done use_pad
until free
drag inv_weddingrings3 obj_mountains_use_weddingrings3
until done use_weddingrings3
wait 1
expect not done see_jessica_voc
start
until free
press obj_int_button_map_button
until can press obj_map_btn_close
expect obj_map_marker_task_screen_3_hotelroof.visible = yes
press obj_map_btn_close
until free
press gzz_hotelroof_mountains
until done see_jessica_voc
until free

# Closed during the wedding, the film begins again. Skipped, it still wins the story.
drag inv_watch3 obj_mountains_use_watch3
until can press obj_int_dialog_video_skip
start
until can press obj_int_dialog_video_skip
expect not saved progress.std.common.gamewin = yes
press obj_int_dialog_video_skip
until screen rm_credits
expect not playing assets/audio/level3/voc/aud_see_outro_3_voc
until stored progress.std.common.gamewin = yes
until screen rm_menu
