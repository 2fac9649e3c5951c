# The basement: a fright, a hook in the roots, a jug by the lake, and what the bundle holds.
until done see_basement_scarecrow
until free
press gzz_basement_roots
until open zz_roots
until free
press spr_roots_hook3
until free
press obj_roots_use_waterjug
until free
press obj_int_frame_subroom_button_zz_roots
until not open zz_roots
until free
press gzz_basement_lake
until open zz_lake
until free
press obj_lake_use_workingfishingrod
until free
press spr_lake_waterjug
until free
press spr_lake_collect2_item_11
until free
press obj_int_frame_subroom_button_zz_lake
until not open zz_lake
until free
press gzz_basement_cryptentrance
until open zz_cryptentrance
until free
press obj_cryptentrance_use_knife3
until free
drag inv_knife3 obj_cryptentrance_use_knife3
until done use_knife3
until free
expect has inv_knife3
press spr_cryptentrance_fishingline
until free
press spr_cryptentrance_napkin3
until free
press obj_cryptentrance_use_amuleteast
until free
press obj_int_frame_subroom_button_zz_cryptentrance
until not open zz_cryptentrance
until free
