# The lock on the strip lets it sink out of the way, or holds it open. The game remembers which.
start level=test
until screen rm_hall
expect saved inventory_autohide = no
expect int_inventory_impl.y = 708
press obj_int_button_lock
wait 1
expect int_inventory_impl.y = 781
expect saved inventory_autohide = yes
start level=test
until screen rm_hall
expect int_inventory_impl.y = 781
press obj_int_button_lock
wait 1
expect int_inventory_impl.y = 708
expect saved inventory_autohide = no
