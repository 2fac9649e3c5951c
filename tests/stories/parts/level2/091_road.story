# The shortest way through the labyrinth.
until screen mg_road
until free
press obj_road_point_2
until free
press obj_road_point_4
until free
press obj_road_point_6
until free
press obj_road_point_8
until free
press obj_road_point_10
until free
press obj_road_point_12
until free
press obj_road_point_16
until free
press obj_road_point_18
until free
press obj_road_point_21
until free
press obj_road_point_23
until free
press obj_road_point_25
until free
press obj_road_point_27
until screen rm_beyondthelabyrinth
until free
until has inv_solvent
