# Through the hall, into its cupboard and down to the cellar; what was done is there again after a restart.
start level=test
until screen rm_hall
press gzz_hall_cupboard
until open zz_cupboard
expect not can press gzz_hall_cupboard
press spr_cupboard_key
press obj_int_frame_subroom_button_zz_cupboard
until can press inv_key
drag inv_key obj_hall_use_key
press grm_hall_cellar
until screen rm_cellar
expect done get_key
start level=test
until screen rm_cellar
press grm_cellar_hall
until screen rm_hall
expect not spr_cupboard_key.exists
