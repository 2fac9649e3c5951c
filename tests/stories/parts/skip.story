# A puzzle is left to the button that solves it, once that is ready.
until can press obj_int_button_skip_button
wait 60
press obj_int_button_skip_button
