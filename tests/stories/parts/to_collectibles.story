# Through the tab at the right edge.
press obj_int_button_all_collectibles_button
until can press obj_int_button_collectibles_button
press obj_int_button_collectibles_button
until screen rm_collectibles
