# The rod gets its hook and its line.
press inv_fishingrod
until open deploy_inv_fishingrod
until free
drag inv_hook3 obj_deploy_inv_fishingrod_use_hook3
until done use_hook3
until free
drag inv_fishingline obj_deploy_inv_fishingrod_use_fishingline
until done use_fishingline
until free
press spr_deploy_inv_fishingrod_workingfishingrod
until has inv_workingfishingrod
until free
until not open deploy_inv_fishingrod
until free
expect not has inv_fishingrod
