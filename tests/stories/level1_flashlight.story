# A flashlight without a bulb and without a battery: the second of them lights it.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_lamp jump_room=rm_lobby
until screen rm_lobby
until free
press inv_brokenflashlight
until open deploy_inv_brokenflashlight
press obj_deploy_inv_brokenflashlight_use_battery
until free
drag inv_lamp obj_deploy_inv_brokenflashlight_use_lamp
until done use_lamp
expect not can press spr_deploy_inv_brokenflashlight_flashlight

start level=level1 parameter=12 jump_element=use_battery
until screen rm_lobby
until free
press inv_brokenflashlight
until open deploy_inv_brokenflashlight
drag inv_battery obj_deploy_inv_brokenflashlight_use_battery
until done use_battery
press spr_deploy_inv_brokenflashlight_flashlight
until free
expect not open deploy_inv_brokenflashlight
expect not has inv_brokenflashlight
expect has inv_flashlight
