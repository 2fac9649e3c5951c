# James falls off the slope, a bird carries a ladder across, and Rachel has her wedding. It ends in the credits.
# The note with the new goal is not shown again after a restart.
wait 3
try press obj_int_dialog_task
until free
expect not can press gzz_hotelroof_mountains
until can press spr_hotelroof_collect_item
press spr_hotelroof_collect_item
until not obj_hotelroof_collect.exists
until free
press gzz_hotelroof_precipice
until open zz_precipice
until free
press spr_precipice_cage
until done get_cage
until free
press obj_int_frame_subroom_button_zz_precipice
until not open zz_precipice
until free
press obj_hotelroof_see_hotelroof_screams_of_help
until done see_hotelroof_thrown_insurance
until free
press spr_hotelroof_insurance
until done get_insurance
until free
press obj_hotelroof_use_rockshoes
until free
drag inv_rockshoes obj_hotelroof_use_rockshoes
until done use_rockshoes
until free
drag inv_insurance obj_hotelroof_use_insurance
until done use_insurance
until done see_hotelroof_fall
until free
press gzz_hotelroof_precipice
until open zz_precipice
until free
expect txt_int_blackbartext.text = bbt_precipice_pieceofiron
press spr_precipice_pieceofiron
until done get_pieceofiron
until free
press obj_int_frame_subroom_button_zz_precipice
until not open zz_precipice
until free
press gzz_hotelroof_window3
until open zz_window3
until free
press spr_window3_grain
until done get_grain
until free
drag inv_pieceofiron obj_window3_use_pieceofiron
until done use_pieceofiron
until free
until can press spr_window3_ho_icon1_1
press spr_window3_ho_icon1_1
until can press spr_window3_ho_icon2_1
press spr_window3_ho_icon2_1
until can press spr_window3_ho_icon3_1
press spr_window3_ho_icon3_1
until can press spr_window3_ho_icon4_1
press spr_window3_ho_icon4_1
until can press spr_window3_ho_icon5_1
press spr_window3_ho_icon5_1
until can press spr_window3_ho_icon6_1
press spr_window3_ho_icon6_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_ladder3
until not open zz_window3
until free
press gzz_hotelroof_pigeonry
until open zz_pigeonry
until free
drag inv_cage obj_pigeonry_use_cage
until done use_cage
until free
drag inv_grain obj_pigeonry_use_grain
until done use_grain
until free
press spr_pigeonry_magicbird
until done get_magicbird
until free
press spr_pigeonry_collect2_item_15
until not spr_pigeonry_collect2_item_15.exists
until free
until not open zz_pigeonry
until free
press gzz_hotelroof_precipice
until open zz_precipice
until free
drag inv_magicbird obj_precipice_use_magicbird
until done use_magicbird
until free
drag inv_ladder3 obj_precipice_use_ladder3
until done use_ladder3
until done see_hotelroof_ladder
until not open zz_precipice
until free
press gzz_hotelroof_mountains
until open zz_mountains
until free
expect not can press obj_mountains_use_pad
press obj_mountains_clk_jessica_rachel
until can press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
until can press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
until done dlg_hotelroof_jessica_rachel
until free
drag inv_pad obj_mountains_use_pad
until done use_pad
until free
drag inv_weddingrings3 obj_mountains_use_weddingrings3
until done use_weddingrings3
until free
expect not can press obj_mountains_use_watch3
drag inv_buttonhole obj_mountains_use_buttonhole
until done use_buttonhole
until done see_jessica_voc
until free
drag inv_watch3 obj_mountains_use_watch3
until done use_watch3
until not open zz_mountains
wait 25
expect sent 22
expect spr_hotelroof_outro_3_ce.opacity = 0
wait 10
expect spr_hotelroof_outro_3_ce.opacity = 1
until screen rm_credits
expect stored progress.std.common.gamewin = yes
