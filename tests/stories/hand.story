# The key is carried in every way that a hand knows: with the button held, and after a click.
start level=test
until screen rm_hall
doubleclick gzz_hall_cupboard
until open zz_cupboard
press spr_cupboard_key 30 30
press obj_int_frame_subroom_button_zz_cupboard
until can press inv_key
press inv_key
wait 1
drop obj_hall_use_key -400 0
wait 2
expect not done use_key
hold inv_key
move 760 340
wait 5
expect not done use_key
release
within 5 done use_key
