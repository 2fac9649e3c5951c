# The lobby: three pieces for the mosaic.
until screen rm_lobby3
until free
press gzz_lobby3_tree
until open zz_tree
until free
press spr_tree_gearwheel
until has inv_gearwheel
until free
press obj_tree_clk_lasso
until free
press obj_int_frame_subroom_button_zz_tree
until not open zz_tree
until free
drag inv_scraper gzz_lobby3_wall3
until open zz_wall3
until free
drag inv_scraper obj_wall3_use_scraper
until done use_scraper
until free
until has inv_centraltile
press spr_wall3_shell
until has inv_shell
until free
until not open zz_wall3
until free
press gzz_lobby3_mosaic
until open zz_mosaic
until free
expect not can press obj_mosaic_use_gearwheel
press spr_mosaic_fishingrod
until has inv_fishingrod
until free
drag inv_tilelegend obj_mosaic_use_tilelegend
until done use_tilelegend
until free
drag inv_gearwheel obj_mosaic_use_gearwheel
until done use_gearwheel
until free
drag inv_centraltile obj_mosaic_use_centraltile
until screen mg_mystery
until free
