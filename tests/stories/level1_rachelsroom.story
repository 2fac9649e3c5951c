# Rachel's room: what lies open is taken, and what lacks something says so.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=opn_rachelsroom jump_room=rm_rachelsroom
until screen rm_rachelsroom
until done opn_rachelsroom
until free
expect not can press gzz_rachelsroom_concerthalldoor
press spr_rachelsroom_collect_item
until free
press gzz_rachelsroom_table
until open zz_table
press obj_table_use_glove
until free
press obj_table_use_ancientfigurine
until free
press spr_table_safespinner
press spr_table_collect2_item_3
until free
press obj_int_frame_subroom_button_zz_table
until free
press gzz_rachelsroom_hanger
until open zz_hanger
press obj_hanger_use_umbrellabutton
until free
press obj_hanger_use_stitchcutter
until free
press spr_hanger_balletdancerfigurine
press obj_int_frame_subroom_button_zz_hanger
until free

# The safe opens, and the way into it leads to a diary. Its guardians don't like that.
press gzz_rachelsroom_safe
until open zz_safe
press obj_safe_use_safespinner
until free
drag inv_safespinner obj_safe_use_safespinner
until free
expect not gzz_rachelsroom_safe.exists
press gho_rachelsroom_rachelssecret
until screen ho_rachelssecret
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
include parts/search_rachelssecret.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_rachelsroom
until done see_rachelsroom_scary_ghosts
until free
expect not gho_rachelsroom_rachelssecret.exists

# The music box: its old spring has to come out first.
drag inv_spring gzz_rachelsroom_box
until can press inv_spring
expect not open zz_box
press gzz_rachelsroom_box
until open zz_box
press obj_box_use_balletdancerfigurine
until free
press obj_box_clk_spring
until free
press obj_box_use_spring
until free
drag inv_balletdancerfigurine obj_box_use_balletdancerfigurine
until free
expect not can press spr_box_weddingrings
press obj_int_frame_subroom_button_zz_box
until free
press grm_rachelsroom_lobby
until screen rm_lobby
until free
press grm_lobby_rachelsroom
until screen rm_rachelsroom

# With a new spring the box plays, and opens.
start parameter=12 jump_element=use_spring
until screen rm_rachelsroom
until free
drag inv_spring gzz_rachelsroom_box
until open zz_box
expect zz_box.y = 420
drag inv_spring obj_box_use_spring
until free
expect not can press spr_box_goldenpendant
drag inv_balletdancerfigurine obj_box_use_balletdancerfigurine
until free
press spr_box_goldenpendant
press spr_box_weddingrings
until free
expect not gzz_rachelsroom_box.exists

# The umbrella holds what the lamp needs, and the lamp what the flashlight needs.
start parameter=12 jump_element=use_umbrellabutton
until screen rm_rachelsroom
until free
drag inv_umbrellabutton gzz_rachelsroom_hanger
until open zz_hanger
expect not can press spr_hanger_glove
drag inv_umbrellabutton obj_hanger_use_umbrellabutton
until free
press spr_hanger_glove
press spr_hanger_brokenflashlight
until free
press obj_int_frame_subroom_button_zz_hanger
until free
drag inv_glove gzz_rachelsroom_table
until open zz_table
expect not can press spr_table_ruler
drag inv_glove obj_table_use_glove
until has inv_lamp
until free
press spr_table_ruler
press obj_int_frame_subroom_button_zz_table
until free

# A turtle opens the casket, and a seam ripper the pocket. Then everything falls down, and there is a door.
start parameter=12 jump_element=use_ancientfigurine
until screen rm_rachelsroom
until free
drag inv_ancientfigurine gzz_rachelsroom_table
until open zz_table
drag inv_ancientfigurine obj_table_use_ancientfigurine
until free
press spr_table_stitchcutter
until free
expect not gzz_rachelsroom_table.exists
until can press inv_stitchcutter
drag inv_stitchcutter gzz_rachelsroom_hanger
until open zz_hanger
drag inv_stitchcutter obj_hanger_use_stitchcutter
until free
press spr_hanger_modelingclay
until done see_rachelsroom_fall_hanger
until free
expect not gzz_rachelsroom_hanger.exists
press gzz_rachelsroom_concerthalldoor
until open zz_concerthalldoor
press obj_concerthalldoor_use_diamond
until free
drag inv_diamond obj_concerthalldoor_use_diamond
until free
expect not gzz_rachelsroom_concerthalldoor.exists
press grm_rachelsroom_concerthall
until screen rm_concerthall
