# Takes the key out of the cupboard in the hall.
press gzz_hall_cupboard
until open zz_cupboard
press spr_cupboard_key
press obj_int_frame_subroom_button_zz_cupboard
until free
