# Two fingers may look closer where there are things to find, and nowhere else.
start level=test platform=android
until screen rm_hall
until free
expect not zoomable
pinch 2 512 100
expect level.scale_x = 1
tap gzz_hall_cupboard
until open zz_cupboard
expect not zoomable
press obj_int_frame_subroom_button_zz_cupboard
until free
press gho_hall_attic
until screen ho_attic
until free
expect zoomable

# The left finger comes down on the owl, at 452 338, and doesn't take it.
pinch 2 512 338
wait 2
expect level.scale_x > 1.9
expect spr_attic_owl.exists

# What is seen under a finger is what it takes: the owl is no longer where it was, but at 392 338, and then further on.
pan 200 -100
tap 452 338
wait 2
expect spr_attic_owl.exists
tap 592 238
expect spr_attic_owl.parent = int_top
expect spr_attic_owl.scale_x > 1.9
within 2 not spr_attic_owl.exists

# A hint may point anywhere, and the options lie over the whole view.
tap obj_int_button_hint_button
expect level.scale_x = 1
pinch 2 512 338
expect level.scale_x > 1.9
tap obj_int_button_menu
until open wnd_dialog_options
expect level.scale_x = 1
expect not zoomable
key 27
until free
pinch 2 512 338
expect level.scale_x > 1.9
pinch 0.3 512 338
expect level.scale_x = 1
