# A piece of Rachel's picture that is put down beside all slots goes to the open one, and can win there.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=win_drawing jump_room=mg_drawing
until screen mg_drawing
until free
drag spr_drawing_part_2 obj_drawing_obj_2
wait 0.1
drop 450 520
expect spr_drawing_part_4.x = 269
expect spr_drawing_part_4.y = 488
drag spr_drawing_part_4 obj_drawing_obj_4
wait 0.1
drop obj_drawing_obj_12
wait 0.1
drop obj_drawing_obj_7
wait 0.1
drop obj_drawing_obj_3
wait 0.1
drop obj_drawing_obj_8
wait 0.1
drop obj_drawing_obj_5
wait 0.1
drop obj_drawing_obj_11
wait 0.1
drop obj_drawing_obj_9
wait 0.1
drop obj_drawing_obj_10
wait 0.1
drop obj_drawing_obj_6
wait 2
expect not done win_drawing
drop 450 520

# The game is closed while the last piece still glows: the win isn't lost.
start parameter=
until screen rm_rachelsroom3
until free
expect can press grm_rachelsroom3_concerthall3
expect not gmg_rachelsroom3_drawing.exists

# Nor is it while he looks at the picture, or at the circle in the attic.
start parameter=12 jump_element=win_drawing jump_room=mg_drawing
until screen mg_drawing
include parts/skip.story
start parameter=
until screen rm_rachelsroom3
start parameter=12 jump_element=win_ritual jump_room=mg_ritual
until screen mg_ritual
include parts/skip.story
start parameter=
until screen rm_attic

# A piece that is held over its place stays there when it is let go, although the glow of an earlier one has ended meanwhile.
start parameter=12 jump_element=win_drawing jump_room=mg_drawing
until screen mg_drawing
until free
drag spr_drawing_part_12 obj_drawing_obj_12
wait 0.1
drop obj_drawing_obj_4
hold spr_drawing_part_7
move obj_drawing_obj_7
wait 0.9
release
wait 1
expect spr_drawing_part_7.x = 597
expect spr_drawing_part_7.y = 107

# The lobby shows the mosaic as it was left, also after a new start.
start parameter=12 jump_element=win_mystery jump_room=mg_mystery
until screen mg_mystery
until free
press obj_mystery_cell_1_1
press obj_mystery_cell_1_2
until free
press grm_mystery_lobby3
until screen rm_lobby3
expect spr_lobby3_mosaic_tile_1.picture = assets/levels/level3/mg_mystery/layers/pazz_2
start parameter=
until screen rm_lobby3
until free
expect spr_lobby3_mosaic_tile_1.picture = assets/levels/level3/mg_mystery/layers/pazz_2

# One of the mosaic's two things is left behind, and fetched after a new start.
start parameter=12 jump_element=get_coloredglass jump_room=mg_mystery
until screen mg_mystery
until free
press spr_mystery_knife3
until has inv_knife3
press grm_mystery_lobby3
until screen rm_lobby3
start parameter=
until screen rm_lobby3
until free
press gmg_lobby3_mystery
until screen mg_mystery
expect not spr_mystery_knife3.exists
press spr_mystery_coloredglass
until screen rm_lobby3
until free
expect not gmg_lobby3_mystery.exists

# The ritual remembers which token is chosen.
start parameter=12 jump_element=win_ritual jump_room=mg_ritual
until screen mg_ritual
until free
expect not can press obj_ritual_zone_24
press obj_ritual_zone_23
until free
start parameter=
until screen mg_ritual
until free
press obj_ritual_zone_24
until free
expect not can press obj_ritual_zone_23
expect can press obj_ritual_zone_32

# The stroke on the tree waits where it stands while James looks away. After a new start it goes on from any gem.
start parameter=12 jump_element=win_tree jump_room=rm_lobby3
until screen rm_lobby3
until free
press gzz_lobby3_tree
until open zz_tree
until free
press obj_tree_mmg_gem_1
press obj_tree_mmg_gem_2
until free
press obj_int_frame_subroom_button_zz_tree
until not open zz_tree
until free
press gzz_lobby3_tree
until open zz_tree
until free
expect not can press obj_tree_mmg_gem_4
start parameter=
until screen rm_lobby3
until free
press gzz_lobby3_tree
until open zz_tree
until free
expect obj_tree_mmg_line_done_2.visible = yes
expect can press obj_tree_mmg_gem_4
