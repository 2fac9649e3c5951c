# The mosaic answers by chance; these swaps allow for its answers.
until screen mg_mystery
until free
seed 1
press obj_mystery_cell_1_1
press obj_mystery_cell_1_2
until free
press obj_mystery_cell_2_1
press obj_mystery_cell_2_2
until free
press obj_mystery_cell_1_2
press obj_mystery_cell_1_4
until free
press obj_mystery_cell_2_2
press obj_mystery_cell_2_4
until free
press obj_mystery_cell_4_1
press obj_mystery_cell_4_2
until free
press obj_mystery_cell_3_1
press obj_mystery_cell_3_3
until free
press obj_mystery_cell_2_2
press obj_mystery_cell_2_4
until free
press obj_mystery_cell_4_1
press obj_mystery_cell_4_2
until free
press obj_mystery_cell_4_2
press obj_mystery_cell_4_4
until free
press obj_mystery_cell_1_3
press obj_mystery_cell_1_4
until free
press obj_mystery_cell_2_3
press obj_mystery_cell_2_4
until free
press obj_mystery_cell_3_2
press obj_mystery_cell_3_4
until free
press obj_mystery_cell_4_1
press obj_mystery_cell_4_2
until free
press obj_mystery_cell_1_3
press obj_mystery_cell_1_4
until free
until done win_mystery
until free
press spr_mystery_coloredglass
until has inv_coloredglass
press spr_mystery_knife3
until screen rm_lobby3
until free
expect not gmg_lobby3_mystery.exists
