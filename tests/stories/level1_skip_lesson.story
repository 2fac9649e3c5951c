# plain only
# Whoever lingers over the first puzzle is told of the skip button once it has recharged.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_hammer jump_room=rm_hotelgrounds
until free
press gzz_hotelgrounds_hotelentrance
until open zz_hotelentrance
drag inv_chisel obj_hotelentrance_use_chisel
until free
drag inv_hammer obj_hotelentrance_use_hammer
until txt_int_tutorial.text = str_tutorial_page_8
until can press obj_int_tutorial_buttons_left
press obj_int_tutorial_buttons_left
wait 10
expect not txt_int_tutorial.text = str_tutorial_page_9
until txt_int_tutorial.text = str_tutorial_page_9
