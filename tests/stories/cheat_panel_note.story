# plain only
# A note that is put away in another room than it was opened in doesn't go on barring all uses in the first.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=clk_brochure jump_room=rm_lobby
until screen rm_lobby
until free
press inv_bag
until open deploy_inv_bag
press obj_deploy_inv_bag_clk_brochure
until open anm_deploy_inv_bag_broch
key alt 112
press spr_cheater_room_back
press spr_cheater_room_1
key alt 112
until screen rm_hotelgrounds
press inv_bag
until not open deploy_inv_bag
until free
key alt 112
press spr_cheater_room_back
press spr_cheater_room_2
key alt 112
until screen rm_lobby
until free
expect not open anm_deploy_inv_bag_broch
