# Rachel's room: what lies open is taken, and what lacks something says so.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=opn_rachelsroom jump_room=rm_rachelsroom
until screen rm_rachelsroom
start parameter=
until done opn_rachelsroom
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
press grm_rachelssecret_rachelsroom
until screen rm_rachelsroom
until free
