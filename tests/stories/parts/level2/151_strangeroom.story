# Rachel's portrait is restored, her beauty case searched, and the spell read at the waterfall.
press gzz_strangeroom_coffeetable
until open zz_coffeetable
expect not can press obj_coffeetable_use_cream
press obj_coffeetable_use_hairpin2
until free
until can press inv_hairpin2
drag inv_hairpin2 obj_coffeetable_use_hairpin2
until done use_hairpin2
until free
until can press inv_perfume
drag inv_perfume obj_coffeetable_use_perfume
until done use_perfume
until free
until can press inv_cream
drag inv_cream obj_coffeetable_use_cream
until done use_cream
until free
until can press inv_brooch
drag inv_brooch obj_coffeetable_use_brooch
until done use_brooch
until free
until not open zz_coffeetable
until free
expect not gzz_strangeroom_coffeetable.exists
press gho_strangeroom_beauty
until screen ho_beauty
until free
include ../search_beauty.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_strangeroom
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until done dlg_strangeroom_hepin2_3
until free
expect not gho_strangeroom_beauty.exists
press gzz_strangeroom_waterfall
until open zz_waterfall
until can press inv_spell
drag inv_spell obj_waterfall_use_spell
until done use_spell
until free
drag inv_tincture obj_waterfall_use_tincture
wait 10
expect not free
expect open zz_waterfall
until done use_tincture
until can press obj_int_dialog_video_skip
until saved progress.std.common.chapter = level3
