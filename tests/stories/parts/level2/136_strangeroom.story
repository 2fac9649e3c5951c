# Water puts out the fire, and the knob from its embers opens the balcony.
press spr_strangeroom_collect_item
until not obj_strangeroom_collect.exists
press gzz_strangeroom_waterfall
until open zz_waterfall
press obj_waterfall_use_bucket
until free
until can press inv_bucket
drag inv_bucket obj_waterfall_use_bucket
until done use_bucket
until free
expect not can press spr_waterfall_water
press spr_waterfall_key
until free
press spr_waterfall_water
until free
press obj_waterfall_use_spell
until free
press obj_int_frame_subroom_button_zz_waterfall
until not open zz_waterfall
until free
press gzz_strangeroom_fireplace
until open zz_fireplace
expect playing assets/audio/level2/env/aud_zz_fireplace_env
press obj_fireplace_use_water
until free
until can press inv_water
drag inv_water obj_fireplace_use_water
until done use_water
until free
expect not playing assets/audio/level2/env/aud_zz_fireplace_env
press obj_fireplace_use_poker
until free
until can press inv_poker
drag inv_poker obj_fireplace_use_poker
until done use_poker
until free
press spr_fireplace_box
until free
press spr_fireplace_doorknob
until free
until not open zz_fireplace
until free
expect not gzz_strangeroom_fireplace.exists
press gzz_strangeroom_balconydoor
until open zz_balconydoor
press obj_balconydoor_use_doorknob
until free
until can press inv_doorknob
drag inv_doorknob obj_balconydoor_use_doorknob
until done use_doorknob
until free
press spr_balconydoor_cream
until free
press spr_balconydoor_acid
until free
expect gzz_strangeroom_balconydoor.exists
press spr_balconydoor_collect2_item_10
until free
until not open zz_balconydoor
until free
expect not gzz_strangeroom_balconydoor.exists
