# Twigs become charcoal.
press inv_twigsext
until open deploy_inv_twigsext
until free
drag inv_foilext obj_deploy_inv_twigsext_use_foilext
until done use_foilext
until free
drag inv_spiritstoveext obj_deploy_inv_twigsext_use_spiritstoveext
until done use_spiritstoveext
until free
press spr_deploy_inv_twigsext_coalext
until has inv_coalext
until not open deploy_inv_twigsext
until free
expect not has inv_twigsext
