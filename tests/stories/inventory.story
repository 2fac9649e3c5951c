# More than the strip can show: it pages, and the player finds everything in it.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press spr_parlour_candle
press spr_parlour_scissors
press spr_parlour_book
press spr_parlour_torch
press spr_parlour_magnifier
press spr_parlour_umbrella
press spr_parlour_hammer
until can press inv_hammer
expect has inv_candle
expect not can press obj_int_inventory_btn_left
expect not can press obj_int_inventory_btn_right

# The eighth one pages the strip, and the first one leaves the view.
press spr_parlour_coin1
until can press inv_coin
expect not can press inv_candle
expect can press inv_scissors
expect not spr_parlour_coin1.exists

# Two more coins join the first, although it is out of view by then.
press obj_int_inventory_btn_left
until can press inv_candle
expect not can press inv_coin
press spr_parlour_coin2
press spr_parlour_coin3
until can press inv_coin
until not spr_parlour_coin3.exists
expect not can press inv_candle

# Dropped beside, the hammer flies back into its slot.
drag inv_hammer spr_parlour_bag
expect inv_hammer.input = no
until can press inv_hammer
expect not open zz_chest

# Dropped on the chest it opens it; dropped on the lock it breaks it, and is gone.
drag inv_hammer gzz_parlour_chest
until open zz_chest
until can press inv_hammer
drag inv_hammer spr_chest_cobweb
until can press inv_hammer
drag inv_hammer obj_chest_use_hammer
expect not has inv_hammer
expect done use_hammer
wait 1
expect can press inv_candle
expect not can press obj_int_inventory_btn_right
press spr_chest_bell
until can press inv_bell

# The candle has been paged away again; the player's hand finds it.
drag inv_candle spr_chest_cobweb
until can press inv_candle
press obj_int_frame_subroom_button_zz_chest
until free

# All is there after a new start.
start level=test
until screen rm_parlour
expect has inv_candle
expect has inv_coin
expect has inv_bell
expect not has inv_hammer
expect not spr_parlour_candle.exists
expect can press inv_bell
expect not can press inv_candle
