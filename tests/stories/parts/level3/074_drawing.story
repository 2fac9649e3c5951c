# Each piece goes home, and hands over the one that lay there.
until screen mg_drawing
until free
drag spr_drawing_part_2 obj_drawing_obj_2
wait 0.1
drop obj_drawing_obj_4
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
wait 0.1
drop obj_drawing_obj_1
until screen rm_rachelsroom3
until free
