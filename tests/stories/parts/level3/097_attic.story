# The hazel feeds the squirrel, the pulley lifts the tarpaulin, and the chest holds the tool for the sealed compartment.
press gzz_attic_hazel
until open zz_hazel
until free
press spr_hazel_rope3
until done get_rope3
until free
press obj_hazel_use_bushcutter
until free
drag inv_bushcutter obj_hazel_use_bushcutter
until done use_bushcutter
until free
expect has inv_nut
press spr_hazel_silverhieroglyph
until done get_silverhieroglyph
until free
expect open zz_hazel
press spr_hazel_collect2_item_14
until not spr_hazel_collect2_item_14.exists
until free
until not open zz_hazel
until free
press gzz_attic_chest3
until open zz_chest3
until free
press obj_chest3_use_nut
until free
drag inv_nut obj_chest3_use_nut
until done use_nut
until free
press spr_chest3_rockshoes
until done get_rockshoes
until free
expect not can press obj_chest3_use_picklock3
press spr_chest3_weight3
until done get_weight3
until free
press obj_int_frame_subroom_button_zz_chest3
until not open zz_chest3
until free
press gzz_attic_oldfurniture
until open zz_oldfurniture
until free
press obj_oldfurniture_use_rope3
until free
drag inv_rope3 obj_oldfurniture_use_rope3
until done use_rope3
until free
expect not can press spr_oldfurniture_scoopnet
drag inv_weight3 obj_oldfurniture_use_weight3
until done use_weight3
until free
press spr_oldfurniture_scoopnet
until done get_scoopnet
until free
press spr_oldfurniture_goldhieroglyph
until done get_goldhieroglyph
until free
drag inv_brush_lvl3 obj_oldfurniture_use_brush_lvl3_2
until done use_brush_lvl3_2
until free
expect not has inv_brush_lvl3
press obj_int_frame_subroom_button_zz_oldfurniture
until not open zz_oldfurniture
until free
press gzz_attic_lawn
until open zz_lawn
until free
press spr_lawn_ritualflower
until done get_ritualflower
until free
press obj_lawn_use_scoopnet
until free
drag inv_scoopnet obj_lawn_use_scoopnet
until done use_scoopnet
until not open zz_lawn
until free
expect has inv_magicbutterfly
expect has inv_picklock3
press gzz_attic_chest3
until open zz_chest3
until free
drag inv_picklock3 obj_chest3_use_picklock3
until done use_picklock3
until not open zz_chest3
until free
press gho_attic_forgottenstuff
until screen ho_forgottenstuff
until free
include ../search_forgottenstuff.story
until screen rm_attic
until has inv_burin
until free
press gzz_attic_oldfurniture
until open zz_oldfurniture
until free
drag inv_burin obj_oldfurniture_use_burin
until done use_burin
until free
expect has inv_gem
press spr_oldfurniture_talisman
until done get_talisman
until free
until not open zz_oldfurniture
until free
