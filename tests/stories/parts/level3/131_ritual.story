# The ritual, in as few steps as there can be.
until screen mg_ritual
# the talisman
until free
press obj_ritual_zone_23
until free
press obj_ritual_zone_24
until free
press obj_ritual_zone_32
until free
press obj_ritual_zone_25
until free
press obj_ritual_zone_26
until free
press obj_ritual_zone_27
# the flower
until free
press obj_ritual_zone_39
until free
press obj_ritual_zone_32
until free
press obj_ritual_zone_25
until free
press obj_ritual_zone_26
until free
press obj_ritual_zone_18
until free
press obj_ritual_zone_9
until free
press obj_ritual_zone_2
until free
press obj_ritual_zone_10
until free
press obj_ritual_zone_11
until free
press obj_ritual_zone_12
# the talisman
until free
press obj_ritual_zone_27
until free
press obj_ritual_zone_20
# the book
until free
press obj_ritual_zone_1
until free
press obj_ritual_zone_2
until free
press obj_ritual_zone_10
until free
press obj_ritual_zone_11
# the talisman
until free
press obj_ritual_zone_20
until free
press obj_ritual_zone_28
# the flower
until free
press obj_ritual_zone_12
until free
press obj_ritual_zone_20
# the book
until free
press obj_ritual_zone_11
until free
press obj_ritual_zone_12
until free
press obj_ritual_zone_13
until free
press obj_ritual_zone_21
until free
press obj_ritual_zone_30
# the talisman
until free
press obj_ritual_zone_28
until free
press obj_ritual_zone_21
# the book
until free
press obj_ritual_zone_30
until free
press obj_ritual_zone_22
# the talisman
until free
press obj_ritual_zone_21
until free
press obj_ritual_zone_30
# the flower
until free
press obj_ritual_zone_20
until free
press obj_ritual_zone_21
# the talisman
until free
press obj_ritual_zone_30
until free
press obj_ritual_zone_46
# the flower
until free
press obj_ritual_zone_21
until free
press obj_ritual_zone_30
until free
press obj_ritual_zone_47
# the book
until free
press obj_ritual_zone_22
until free
press obj_ritual_zone_45
until screen rm_attic
