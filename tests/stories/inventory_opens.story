# A strip that isn't locked open comes up when there is a reason to, and sinks again when there is none.
start level=test
until screen rm_hall
press obj_int_button_lock
press grm_hall_parlour
until screen rm_parlour
expect int_inventory_impl.y = 781

press spr_parlour_candle
until int_inventory_impl.y = 708
until can press inv_candle
until int_inventory_impl.y = 781

# A press on its rim opens it for ten seconds, or until the next press.
press spr_int_inventory
wait 1
expect int_inventory_impl.y = 708
press spr_int_inventory
wait 1
expect int_inventory_impl.y = 781
press spr_int_inventory
wait 9
expect int_inventory_impl.y = 708
wait 3
expect int_inventory_impl.y = 781

# It waits for what has been taken out of it.
press spr_int_inventory
wait 1
press inv_candle
wait 15
expect int_inventory_impl.y = 708
hover spr_parlour_book
press inv_candle
until can press inv_candle
until int_inventory_impl.y = 781
expect not has inv_book

# The goal's button rides on it.
press spr_parlour_bag
until can press obj_int_dialog_task
press obj_int_dialog_task
until int_inventory_impl.y = 781
hover obj_int_button_task
wait 0.5
expect int_inventory_impl.y = 708
hover spr_parlour_book
wait 1
expect int_inventory_impl.y = 781
