# The lasso becomes a net up to the gallery.
press gzz_lobby3_tree
until open zz_tree
until free
drag inv_lasso obj_tree_use_lasso
until done use_lasso
until free
press obj_tree_mmg_gem_1
until free
press obj_tree_mmg_gem_2
until free
press obj_tree_mmg_gem_3
until free
press obj_tree_mmg_gem_4
until free
press obj_tree_mmg_gem_5
until free
press obj_tree_mmg_gem_2
until free
press obj_tree_mmg_gem_6
until free
press obj_tree_mmg_gem_3
until free
press obj_tree_mmg_gem_5
until free
press obj_tree_mmg_gem_6
until free
press obj_tree_mmg_gem_1
until free
until done win_tree
until not open zz_tree
until free
press grm_lobby3_rachelsroom3
until screen rm_rachelsroom3
