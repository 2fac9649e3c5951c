# Under the backpack's flap.
press inv_backpack
until open deploy_inv_backpack
until free
drag inv_lockpart obj_deploy_inv_backpack_use_lockpart
until done use_lockpart
until free
press spr_deploy_inv_backpack_catstoy
until has inv_catstoy
until free
press spr_deploy_inv_backpack_lighter
until has inv_lighter
until not open deploy_inv_backpack
until free
expect not has inv_backpack
