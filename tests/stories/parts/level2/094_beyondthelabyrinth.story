# Past the pump, over the gangway, up the steps.
press spr_beyondthelabyrinth_collect_item
until free
drag inv_valve obj_beyondthelabyrinth_use_valve
until done use_valve
until free
expect not can press gzz_beyondthelabyrinth_steps
drag inv_lever obj_beyondthelabyrinth_use_lever
until done use_lever
until free
press gzz_beyondthelabyrinth_steps
until open zz_steps
until free
press obj_steps_use_trowel
until free
drag inv_brick obj_steps_use_brick
until done use_brick
until free
drag inv_solvent obj_steps_use_solvent
until done use_solvent
until free
press obj_steps_use_trowel
until free
drag inv_trowel obj_steps_use_trowel
until done use_trowel
until free
until not open zz_steps
until free
press gzz_beyondthelabyrinth_catacombsentrance
until open zz_catacombsentrance
until free
press spr_catacombsentrance_symbol44
until free
press obj_int_frame_subroom_button_zz_catacombsentrance
until not open zz_catacombsentrance
until free

# The symbol wakes the signs, and they give up the crowbar.
press gzz_beyondthelabyrinth_steps
until open zz_steps
until free
drag inv_symbol44 obj_steps_use_symbol44
until done use_symbol44
until free
press spr_steps_ho_aaa_1
until free
press spr_steps_ho_bbb_1
until free
press spr_steps_ho_ccc_1
until free
press spr_steps_ho_ddd_1
until free
press spr_steps_ho_eee_1
until free
press spr_steps_ho_fff_1
until free
press spr_steps_crowbar
until free
until not open zz_steps
until free
press gzz_beyondthelabyrinth_catacombsentrance
until open zz_catacombsentrance
until free
drag inv_crowbar obj_catacombsentrance_use_crowbar
until done use_crowbar
until free
until not open zz_catacombsentrance
until free
expect has inv_crowbar
press grm_beyondthelabyrinth_catacombs
until screen rm_catacombs
