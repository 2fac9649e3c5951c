# Two fingers may look closer where there are things to find, and nowhere else.
start level=test platform=android
until screen rm_hall
expect not zoomable
press gzz_hall_cupboard
until open zz_cupboard
expect not zoomable
press obj_int_frame_subroom_button_zz_cupboard
until free
press gho_hall_attic
until screen ho_attic
expect zoomable
