# The game is closed while the glove is still in the water: the string of lights comes only once.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=use_glove3 jump_room=rm_concerthall3
until screen rm_concerthall3
until free
press gzz_concerthall3_forest
until open zz_forest
until free
drag inv_glove3 obj_forest_use_glove3
until has inv_lightgarland
expect not done use_glove3
start parameter=
until screen rm_concerthall3
until free
expect has inv_glove3
expect not has inv_lightgarland
press gzz_concerthall3_forest
until open zz_forest
until free
drag inv_glove3 obj_forest_use_glove3
until not open zz_forest
expect has inv_lightgarland
expect has inv_keys22
