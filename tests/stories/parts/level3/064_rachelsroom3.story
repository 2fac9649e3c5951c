# With both its eyes the table opens. Its trinkets count only in the order of the panel.
press gzz_rachelsroom3_roundtable
until open zz_roundtable
until free
drag inv_amuletrighteye obj_roundtable_use_amuletrighteye
until done use_amuletrighteye
until free
drag inv_amuletlefteye obj_roundtable_use_amuletlefteye
until done use_amuletlefteye
until free
press spr_roundtable_ho_p_1
until free
press spr_roundtable_ho_a_1
until free
press spr_roundtable_ho_e_1
until free
press spr_roundtable_ho_q_1
until free
press spr_roundtable_ho_w_1
until free
press spr_roundtable_ho_z_1
until free
expect not done win_roundtable
press spr_roundtable_ho_p_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until not open zz_roundtable
until free

# The rattle scares the magpie off its nest, and the picture on the door comes clean.
press gzz_rachelsroom3_treetop
until open zz_treetop
until free
press obj_treetop_use_rattle
until free
drag inv_rattle obj_treetop_use_rattle
until done use_rattle
until free
press spr_treetop_brush3
until free
press spr_treetop_grandpianopart3
until free
until not open zz_treetop
until free
press gzz_rachelsroom3_halldoor
until open zz_halldoor
until free
drag inv_solvent3 obj_halldoor_use_solvent3
until done use_solvent3
until free
press obj_halldoor_use_brush3
until free
drag inv_brush3 obj_halldoor_use_brush3
until done use_brush3
until screen mg_drawing
