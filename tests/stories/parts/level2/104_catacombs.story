# Hepin takes the note and the book, and the crowbar shifts the slab.
until done opn_catacombs
until free
press spr_catacombs_collect_item
until not obj_catacombs_collect.exists
press obj_catacombs_use_hapinsnote
until free
until can press inv_hapinsnote
drag inv_hapinsnote obj_catacombs_use_hapinsnote
until done use_hapinsnote
until free
drag inv_ancientbook obj_catacombs_use_ancientbook
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until done dlg_catacombs_hepin2_1
until has inv_statuependant
until free
expect has inv_ancientbook
press gzz_catacombs_statue
until open zz_statue
expect not can press obj_statue_use_headband
expect not can press spr_statue_bucket
press spr_statue_stonecube
until free
press spr_statue_collect2_item_9
until free
press obj_int_frame_subroom_button_zz_statue
until not open zz_statue
until free
press gzz_catacombs_nameplate
until open zz_nameplate
expect not can press spr_nameplate_headband
press spr_nameplate_brokenlantern
until free
press spr_nameplate_bracelet12
until free
press obj_int_frame_subroom_button_zz_nameplate
until not open zz_nameplate
until free
press gzz_catacombs_pileofstones
until open zz_pileofstones
press spr_pileofstones_planetimage
until free
expect not can press obj_pileofstones_use_crowbar_2
press spr_pileofstones_bracelet22
until free
press obj_pileofstones_use_crowbar_2
until free
drag inv_crowbar obj_pileofstones_use_crowbar_2
until screen mg_stones
expect not has inv_crowbar
