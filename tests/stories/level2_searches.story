# The game is closed in the middle of a search, and upon its last find.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=win_entrance jump_room=rm_hotelneighborhood
until free
press gzz_hotelneighborhood_entrance
until open zz_entrance
until free
press spr_entrance_ho_a_1
until free
press spr_entrance_ho_e_1
start parameter=
until screen rm_hotelneighborhood
until free

# From afar, too, only what is left lies behind the grating.
expect not spr_entrance_ho_e_1_mini.exists
expect spr_entrance_ho_q_1_mini.exists
press gzz_hotelneighborhood_entrance
until open zz_entrance
until free
press spr_entrance_ho_q_1
until free
press spr_entrance_ho_w_1
until free
press spr_entrance_ho_z_1
until free
press spr_entrance_ho_p_1
start
until screen rm_hotelneighborhood
until free
press gzz_hotelneighborhood_entrance
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_pin2
until not gzz_hotelneighborhood_entrance.exists

# The steps' signs gather around the symbol as they are found, and that is seen from afar, too.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=win_steps jump_room=rm_beyondthelabyrinth
until free
press gzz_beyondthelabyrinth_steps
until open zz_steps
until free
press spr_steps_ho_aaa_1
until free
start parameter=
until free
expect spr_steps_ho_aaa_1_light.opacity = 1
expect spr_steps_ho_bbb_1_light.opacity = 0
