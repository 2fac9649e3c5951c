# The machine under the chapel, by a player who makes mistakes and is interrupted.
start level=level2
until screen mg_valentine
until free
expect not can press grm_valentine_chapel

# The lever and those who are inside answer before their time; a ghost that is gone doesn't.
press spr_valentine_lever_plate
wait 1
expect txt_int_blackbartext.text = bbt_valentine_lever
press anm_valentine_stage_1_ghost
wait 1
expect txt_int_blackbartext.text = bbt_valentine_ghost
press obj_valentine_stage_1_button_4_focus
until free
press obj_valentine_stage_1_button_3_focus
until free
press anm_valentine_stage_1_ghost
wait 1
expect txt_int_blackbartext.text = bbt_valentine_ghost_stays
press spr_valentine_lever_plate
wait 1
expect txt_int_blackbartext.text = bbt_valentine_lever_stays
press obj_int_button_reset
until free
press obj_valentine_stage_1_button_2_focus
until free
press anm_valentine_stage_1_ghost
wait 1
expect txt_int_blackbartext.text = bbt_valentine_ghost_stays  # the white smoke lies there first
press obj_int_button_reset
until free
press obj_valentine_stage_1_button_1_focus
until free
expect not can press anm_valentine_stage_1_ghost
press obj_int_button_reset
until free

# A lost stage begins anew, and its latches are where they were.
press obj_valentine_stage_1_button_3_focus
until free
expect anm_valentine_elevator.y = -51
press obj_valentine_stage_1_button_2_focus
until free
press obj_valentine_stage_1_button_1_focus
until free
press obj_valentine_stage_1_button_4_focus
until free
expect anm_valentine_elevator.y = -217
expect anm_valentine_stage_1_smoke_green_elevator.opacity = 0
expect spr_valentine_stage_1_button_4.x = 0
expect spr_valentine_stage_1_button_4.opacity = 1

# The game is closed in the middle of the solving move: the lever waits all the same.
press obj_valentine_stage_1_button_1_focus
until free
press obj_valentine_stage_1_button_2_focus
until free
press obj_valentine_stage_1_button_3_focus
wait 0.4
start
until can press obj_valentine_lever
expect not can press obj_valentine_stage_1_button_4_focus
expect can press anm_valentine_stage_1_james
expect spr_valentine_stage_1_button_0.visible = no

# Beginning again brings back the bar before James.
press obj_int_button_reset
until free
expect not can press obj_valentine_lever
expect spr_valentine_stage_1_button_0.visible = yes
press obj_valentine_stage_1_button_1_focus
until free
press obj_valentine_stage_1_button_2_focus
until free
press obj_valentine_stage_1_button_4_focus
until free
press obj_valentine_stage_1_button_3_focus
until free
press 920 510  # all of its slot takes the press
until free

# The second stage is lost by itself; the first stays done. With the white smoke out, the green one is no use.
press obj_valentine_stage_2_button_2_focus
until free
press anm_valentine_stage_2_ghost
wait 1
expect txt_int_blackbartext.text = bbt_valentine_ghost_stays
press obj_valentine_stage_2_button_1_focus
until free
expect obj_valentine_stage.y = 650
press obj_valentine_stage_2_button_1_focus
until free
press obj_valentine_stage_2_button_2_focus
until free
press obj_valentine_stage_2_button_1_focus
until free
press obj_valentine_lever
until free

# James falls, and Jessica is hit: each fades, and is back for the next try.
press obj_valentine_stage_3_button_5_focus
until free
press obj_valentine_stage_3_button_3_focus
within 1 anm_valentine_stage_3_james.opacity < 1
until free
expect anm_valentine_stage_3_james.opacity = 1
expect anm_valentine_stage_3_james.y = -42
expect anm_valentine_stage_3_smoke_white_statiks.opacity = 0
press obj_valentine_stage_3_button_4_focus
until free
press anm_valentine_stage_3_ghost
wait 1
expect txt_int_blackbartext.text = bbt_valentine_ghost_stays  # the green smoke would go to Jessica
press obj_valentine_stage_3_button_1_focus
within 1 anm_valentine_stage_3_jase.opacity < 1
until free
expect anm_valentine_stage_3_jase.opacity = 1

# The game is closed while Jessica is carried off: it is won at the next start.
press obj_valentine_stage_3_button_1_focus
until free
press obj_valentine_stage_3_button_2_focus
until free
press obj_valentine_lever
wait 1.5
start
until screen rm_chapel
until free
expect not gmg_chapel_valentine.exists
expect has inv_weddingrings_lvl2
