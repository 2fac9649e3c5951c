# The backpack's pocket.
press inv_backpack
until open deploy_inv_backpack
until free
drag inv_amuleth obj_deploy_inv_backpack_use_amuleth
until done use_amuleth
until free
press spr_deploy_inv_backpack_coloredglass3
until has inv_coloredglass3
until free
press spr_deploy_inv_backpack_treat
until has inv_treat
until free
press inv_backpack
until not open deploy_inv_backpack
until free
