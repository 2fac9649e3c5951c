# The page takes his leave, and the plan leads into the labyrinth.
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until done dlg_hotelneighborhood_young_ghost_3
until done see_hotelneighborhood_disappearance
until free
press spr_hotelneighborhood_trowel
until free
press gzz_hotelneighborhood_maze2
until open zz_maze2
until free
drag inv_plan obj_maze2_use_plan
until screen mg_road
