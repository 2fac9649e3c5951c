# A hook on a stick.
press inv_hookext
until open deploy_inv_hookext
until free
drag inv_stickext obj_deploy_inv_hookext_use_stickext
until done use_stickext
until free
drag inv_wireext obj_deploy_inv_hookext_use_wireext
until done use_wireext
until free
press obj_deploy_inv_hookext_clk_wireext
until done clk_wireext
until free
press spr_deploy_inv_hookext_improvisedhookext
until has inv_improvisedhookext
until not open deploy_inv_hookext
until free
expect not has inv_hookext
