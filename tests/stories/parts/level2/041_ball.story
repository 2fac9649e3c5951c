# The ball gives up Hepin's note.
press inv_ball
until open deploy_inv_ball
until free
drag inv_pin2 obj_deploy_inv_ball_use_pin2
until done use_pin2
until free
drag inv_steamcleaner obj_deploy_inv_ball_use_steamcleaner
until done use_steamcleaner
until free
drag inv_battery_lvl2 obj_deploy_inv_ball_use_battery_lvl2
until done use_battery_lvl2
until free
press obj_deploy_inv_ball_clk_letter
until done clk_letter
until free
press spr_deploy_inv_ball_hapinsnote
until has inv_hapinsnote
until not open deploy_inv_ball
expect not has inv_ball
