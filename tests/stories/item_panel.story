# The pantry: nine things of which seven fit into the panel, each to be dragged to its place.
start level=test
until screen rm_hall
include parts/key.story
until can press inv_key
drag inv_key obj_hall_use_key
until free
press grm_hall_cellar
until screen rm_cellar
press gho_cellar_pantry
until screen ho_pantry
until can press itm_pantry_cup
expect not can press spr_int_inventory
expect not can press itm_pantry_basket
expect not can press obj_int_itempanel_btn_left

# Beside its place a thing flies back.
drag itm_pantry_cup obj_pantry_plate
until can press itm_pantry_cup
drag itm_pantry_cup obj_pantry_cup
expect not itm_pantry_cup.exists
until can press itm_pantry_basket

press obj_int_itempanel_btn_right
until can press itm_pantry_broom
expect not can press itm_pantry_plate
expect not can press obj_int_itempanel_btn_right
drag itm_pantry_broom obj_pantry_broom
until can press itm_pantry_plate

# What stands in its place stays there while the player is away.
press grm_pantry_cellar
until screen rm_cellar
press gho_cellar_pantry
until screen ho_pantry
until can press itm_pantry_plate
expect not can press obj_pantry_cup
drag itm_pantry_plate obj_pantry_plate
drag itm_pantry_bottle obj_pantry_bottle
drag itm_pantry_jar obj_pantry_jar
drag itm_pantry_cheese obj_pantry_cheese
drag itm_pantry_bread obj_pantry_bread
drag itm_pantry_candle obj_pantry_candle

# The hint shows what is left, and where it belongs.
press obj_int_button_hint_button
expect anm_int_effects_ho_hint_itm_pantry_basket.exists
expect anm_int_effects_ho_hint_obj_pantry_basket.exists
expect not done win_pantry
drag itm_pantry_basket obj_pantry_basket
expect done win_pantry
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_exit
until screen rm_cellar
until has inv_pie
expect not gho_cellar_pantry.exists
