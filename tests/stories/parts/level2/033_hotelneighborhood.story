# The ball comes off its balloon, and the magnet fishes for a pin.
press gzz_hotelneighborhood_maze2
until open zz_maze2
until free
press spr_maze2_pot
until free
press spr_maze2_symbol34
until free
expect not can press obj_maze2_use_plan
drag inv_lighter obj_maze2_use_lighter
until done use_lighter
until free
until has inv_ball
expect has inv_lighter
press obj_maze2_use_plan
until free
press obj_int_frame_subroom_button_zz_maze2
until not open zz_maze2
until free
press gzz_hotelneighborhood_entrance
until open zz_entrance
until free
press spr_entrance_battery_lvl2
until free
drag inv_magnet obj_entrance_use_magnet
until done use_magnet
until free
press spr_entrance_ho_e_1  # not its turn yet
until free
press spr_entrance_ho_a_1
until free
press spr_entrance_ho_e_1
until free
press spr_entrance_ho_q_1
until free
press spr_entrance_ho_w_1
until free
press spr_entrance_ho_z_1
until free
press spr_entrance_ho_p_1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_pin2
until not open zz_entrance
until free
