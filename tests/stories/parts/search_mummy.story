# All that the mummy's tomb holds, and the prize.
expect not can press spr_mummy_sword
drag spr_mummy_butterfly2 obj_mummy_use_butterfly2
until can press spr_mummy_butterfly
drag spr_mummy_sword2 obj_mummy_use_sword2
until can press spr_mummy_sword
press spr_mummy_bag
until free
press spr_mummy_bird
until free
press spr_mummy_carafe_1
until free
press spr_mummy_carafe_2
until free
press spr_mummy_carafe_3
until free
press spr_mummy_helmet
until free
press spr_mummy_horn
until free
press spr_mummy_ingot_1
until free
press spr_mummy_ingot_2
until free
press spr_mummy_ingot_3
until free
press spr_mummy_mask
until free
press spr_mummy_plantgrowthstimulator
until free
press spr_mummy_shield
until free
press spr_mummy_sun
until free
press spr_mummy_butterfly
until free
press spr_mummy_sword
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
