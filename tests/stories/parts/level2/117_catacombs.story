# The blocks of Rachel's tomb give the headband, and the statue steps aside.
press gzz_catacombs_nameplate
until open zz_nameplate
press obj_nameplate_use_stonecube
until free
until can press inv_planetimage
drag inv_planetimage obj_nameplate_use_planetimage
until done use_planetimage
until free
until can press inv_stonecube
drag inv_stonecube obj_nameplate_use_stonecube
until done use_stonecube
until free
press obj_nameplate_mmg_1_1_1
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_1_2_1
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_1_3_1
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_1_4_1
press obj_nameplate_mmg_arrow_3
until free
# The second board. A second press on a block takes its arrows away.
press obj_nameplate_mmg_2_1_1
expect not can press obj_nameplate_mmg_arrow_2
expect can press obj_nameplate_mmg_arrow_4
press obj_nameplate_mmg_2_1_1
expect not can press obj_nameplate_mmg_arrow_4
press obj_nameplate_mmg_2_1_1
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_1
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_2_1_1
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_2
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_3
press obj_nameplate_mmg_arrow_4
until free
# The blocks keep their places while the close-up is shut.
press obj_int_frame_subroom_button_zz_nameplate
until not open zz_nameplate
until free
press gzz_catacombs_nameplate
until open zz_nameplate
until free
press obj_nameplate_mmg_2_1_1
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_2_1_2
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_4
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_1
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_2_1_2
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_2
press obj_nameplate_mmg_arrow_1
until free
press obj_nameplate_mmg_2_1_5
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_6
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_3
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_2_1_4
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_6
press obj_nameplate_mmg_arrow_1
until free
press obj_nameplate_mmg_2_1_2
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_4
press obj_nameplate_mmg_arrow_1
until free
press obj_nameplate_mmg_2_1_3
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_2
press obj_nameplate_mmg_arrow_3
until free
press obj_nameplate_mmg_2_1_6
press obj_nameplate_mmg_arrow_4
until free
press obj_nameplate_mmg_2_1_6
press obj_nameplate_mmg_arrow_1
until free
expect done win_nameplate
press spr_nameplate_headband
until free
until not open zz_nameplate
until free
expect not gzz_catacombs_nameplate.exists
press gzz_catacombs_statue
until open zz_statue
press obj_statue_use_headband
until free
until can press inv_statuependant
drag inv_statuependant obj_statue_use_statuependant
until done use_statuependant
until free
until can press inv_bracelet22
drag inv_bracelet22 obj_statue_use_bracelet22
until done use_bracelet22
until free
expect not can press spr_statue_kerosene
until can press inv_headband
drag inv_headband obj_statue_use_headband
until done use_headband
until free
press spr_statue_kerosene
until free
press spr_statue_bucket
until free
until not open zz_statue
until free
expect not gzz_catacombs_statue.exists
