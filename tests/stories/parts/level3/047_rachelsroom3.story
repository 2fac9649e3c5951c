# Rachel's room: a powder box, a pouch, and what is sewn into her bed.
until free
press spr_rachelsroom3_collect_item
until not obj_rachelsroom3_collect.exists
until free
press gzz_rachelsroom3_halldoor
until open zz_halldoor
until free
press spr_halldoor_powderbox
until free
press obj_halldoor_use_solvent3
until free
press obj_int_frame_subroom_button_zz_halldoor
until not open zz_halldoor
until free
press gzz_rachelsroom3_roundtable
until open zz_roundtable
until free
press spr_roundtable_pouch
until free
press obj_roundtable_use_amuletlefteye
until free
press obj_int_frame_subroom_button_zz_roundtable
until not open zz_roundtable
until free
press gzz_rachelsroom3_bed
until open zz_bed
until free
press spr_bed_collect2_item_12
until free
press spr_bed_brush_lvl3
until free
press obj_bed_clk_pillow
until done clk_pillow
press obj_bed_use_knife3_2
until free
drag inv_knife3 obj_bed_use_knife3_2
until done use_knife3_2
until free
expect not has inv_knife3
press spr_bed_slingshot
until free
press obj_bed_use_pouch
until free
drag inv_pouch obj_bed_use_pouch
until done use_pouch
until free
press spr_bed_drylavender
until free
until not open zz_bed
until free

# James won't shoot at the magpie, only at what it has hung up.
press gzz_rachelsroom3_treetop
until open zz_treetop
until free
drag inv_slingshot obj_treetop_use_rattle
until can press inv_slingshot
drag inv_slingshot obj_treetop_use_slingshot
until done use_slingshot
until free
press obj_treetop_use_shell
until free
drag inv_shell obj_treetop_use_shell
until done use_shell
until free
press spr_treetop_amuletrighteye
until free
press spr_treetop_letterr
until free
press obj_int_frame_subroom_button_zz_treetop
until not open zz_treetop
until free
