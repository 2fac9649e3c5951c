# The travelling bag: two pockets that open in either order, and a brochure that is read before what lies below it is taken.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_pendant jump_room=rm_lobby
until screen rm_lobby
until free
# What belongs inside opens it, too.
drag inv_pendant inv_bag
until open deploy_inv_bag
press obj_deploy_inv_bag_use_birdamulet
until free
drag inv_pendant obj_deploy_inv_bag_use_birdamulet
until can press inv_pendant
drag inv_pendant obj_deploy_inv_bag_use_pendant
until done use_pendant
expect not can press spr_deploy_inv_bag_passport

# Whoever would close the bag puts away the brochure, which lies over it, and has read it.
press obj_deploy_inv_bag_clk_brochure
until open anm_deploy_inv_bag_broch
press inv_bag
until free
expect done clk_brochure
expect open deploy_inv_bag
press spr_deploy_inv_bag_passport
until has inv_passport
expect open deploy_inv_bag
press int_deploy_inv_exit
until free

# The rest, much later.
start level=level1 parameter=12 jump_element=use_birdamulet
until screen rm_lobby
until free
press inv_bag
until open deploy_inv_bag
expect not can press spr_deploy_inv_bag_note
drag inv_birdamulet obj_deploy_inv_bag_use_birdamulet
until done use_birdamulet
press spr_deploy_inv_bag_personalorganizer
press spr_deploy_inv_bag_note
until free
expect not open deploy_inv_bag
expect not has inv_bag
expect has inv_note
expect has inv_personalorganizer
