# All that the storeroom hides, and the prize.
expect not can press spr_storageext_toy
drag spr_storageext_toy_2 obj_storageext_use_toy_2
until can press spr_storageext_toy
drag spr_storageext_flower_2 obj_storageext_use_flower_2
until can press spr_storageext_flower
press spr_storageext_apple_1
until free
press spr_storageext_apple_2
until free
press spr_storageext_apple_3
until free
press spr_storageext_boot
until free
press spr_storageext_bow
until free
press spr_storageext_claw
until free
press spr_storageext_feather
until free
press spr_storageext_flower
until free
press spr_storageext_gas_mask
until free
press spr_storageext_glove
until free
press spr_storageext_stick
until free
press spr_storageext_spider_1
until free
press spr_storageext_spider_2
until free
press spr_storageext_spider_3
until free
press spr_storageext_toy
until free
press spr_storageext_wine_glass
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
