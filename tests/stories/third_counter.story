# A chapter may add a counter for the third collection. It comes out alone after a find, and leaves by itself.
start level=test morphs=yes
until screen rm_hall
press grm_hall_gallery
until screen rm_gallery
expect obj_int_button_morph.x = 994
press spr_gallery_collect_morph_item
until obj_int_button_morph.x = 643
expect not can press obj_int_button_all_collectibles_button
until obj_int_button_morph.x = 994
until can press obj_int_button_all_collectibles_button
