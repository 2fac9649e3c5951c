# A page of the tutorial is read and put away.
until can press obj_int_tutorial_buttons_left
press obj_int_tutorial_buttons_left
until int_tutorial_impl.visible = no
until free
