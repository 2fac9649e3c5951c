# plain only
# The forms at work in the inn. Each `start` shows that a load rebuilds what was played.
start level=inn developer=yes
until screen mg_gate
until free
expect has inv_oil
expect not can press grm_gate_yard
press spr_gate_bolt
press spr_gate_bolt
until screen rm_yard
until free

# The card is answered, but not used, until the hinge is oiled; the latch stirs as things stand.
drag inv_card obj_yard_use_card
expect anm_yard_latch.playing
expect not free
until free
expect not done use_card
expect has inv_card
drag inv_oil obj_yard_use_oil
until done use_oil
expect not has inv_razor
expect not spr_yard_rust.picture = assets/levels/inn/rust
press obj_yard_use_card
expect anm_yard_latch.clip = loose
expect spr_yard_rust.opacity = 0
until free
expect spr_yard_rust.opacity = 1
drag inv_card obj_yard_use_card
until done use_card
expect not anm_yard_latch.exists
expect spr_yard_light.opacity = 0

# The stool answers like the lectern, but only that takes the almanac, and gives it back.
press obj_yard_stool
drag inv_almanac obj_yard_stool
wait 1
expect not done use_almanac
drag inv_almanac obj_yard_lectern
until done use_almanac
expect has inv_almanac

# The moth flies in between two clips, but counts only with the net's use.
press obj_yard_use_net
expect saved bbt.bbt_yard_use_net = 2
until free
drag inv_net obj_yard_use_net
until has inv_moth
start
until free
expect not has inv_moth
drag inv_net obj_yard_use_net
until done get_moth
start
until free
expect has inv_moth
expect has inv_almanac
expect not has inv_razor
expect not has inv_oil
expect anm_yard_lamp.clip = calm
expect anm_yard_lamp.playing
expect spr_yard_light.opacity = 1

# A close-up's scene waits for it to be open, also after the game was closed upon it.
press gzz_yard_well
until open zz_well
expect zz_well.y = 384
expect playing assets/audio/inn/env/aud_drip
press obj_int_button_map_button
until can press obj_map_btn_close
press obj_map_btn_close
until free
expect not playing assets/audio/inn/env/aud_drip
expect playing assets/audio/inn/env/aud_yard_env
press gzz_yard_well
until open zz_well
press obj_well_clk_bucket
expect anm_well_splash.playing
start
until free
wait 3
expect not done see_yard_splash
press gzz_yard_well
until done see_yard_splash
press obj_well_clk_echo
until vid_echo_1_voc.playing
until can press obj_int_dialog_character_skip
press obj_int_dialog_character_skip
until not gzz_yard_well.exists
until not playing assets/audio/inn/env/aud_drip
until free

# The nest: one task after another. It closes only when both prizes are taken.
press gzz_yard_nest
until open zz_nest
press obj_nest_clk_twigs
wait 1
press spr_nest_ho_feather_1
wait .5
expect spr_nest_ho_feather_1.exists
expect obj_nest_hand.x > 50
press spr_nest_ho_egg_1
until free
start
until free
press gzz_yard_nest
until open zz_nest
expect not spr_nest_ho_egg_1.exists
expect spr_nest_ho_egg_1_light.opacity = 1
press spr_nest_ho_egg_2
until free
expect saved progress.std.win_nest.extra.cur_task = 2
press spr_nest_ho_feather_1
until can press obj_int_dialog_ho_button
expect done get_thimble
expect gzz_yard_nest.exists
press obj_int_dialog_ho_button
until not gzz_yard_nest.exists
expect has inv_brooch
expect has inv_thimble
until free

# The pane: pictures on the task panel.
press gzz_yard_pane
until open zz_pane
expect not obj_int_taskpanel.visible
press spr_pane_ho_part1
until not spr_pane_ho_part1_taskpanel.exists
expect not spr_pane_ho_part1_1.exists
press spr_pane_ho_part2
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until has inv_shard
until obj_int_taskpanel.visible
until free

# The mirror: closed in the change of stage, it goes on in the new one, and the yard shows it.
press gho_yard_mirror
until screen ho_mirror
until done see_mirror_start
expect not can press spr_mirror_comb
press spr_mirror_puff
press spr_mirror_pin
expect anm_mirror_lid.playing
start
until free
expect not anm_mirror_mist.exists
expect anm_mirror_dust.opacity = 1
expect can press spr_mirror_comb
press grm_mirror_yard
until screen rm_yard
expect spr_yard_glint.opacity = 1
# Nor has the load brought back what was found in the pane.
expect not spr_pane_ho_part2.exists
until free
press gho_yard_mirror
until can press spr_mirror_comb
press spr_mirror_comb
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_yard
until free

press obj_yard_road
until screen rm_hotelgrounds
expect stored progress.std.common.chapter = level1
