# The box: the key first, then the acid.
press inv_box
until open deploy_inv_box
until free
drag inv_key obj_deploy_inv_box_use_key
until done use_key
until free
drag inv_acid obj_deploy_inv_box_use_acid
until done use_acid
until free
press spr_deploy_inv_box_perfume
until has inv_perfume
until free
press spr_deploy_inv_box_brooch
until has inv_brooch
until not open deploy_inv_box
until free
expect not has inv_box
