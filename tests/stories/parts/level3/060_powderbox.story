# The powder box holds a flower and an eye.
press inv_powderbox
until open deploy_inv_powderbox
until free
drag inv_letterr obj_deploy_inv_powderbox_use_letterr
until done use_letterr
until free
press spr_deploy_inv_powderbox_buttonhole
until has inv_buttonhole
until free
drag inv_brush_lvl3 obj_deploy_inv_powderbox_use_brush_lvl3
until done use_brush_lvl3
until free
press spr_deploy_inv_powderbox_amuletlefteye
until has inv_amuletlefteye
until free
until not open deploy_inv_powderbox
until free
expect not has inv_powderbox
expect has inv_brush_lvl3
