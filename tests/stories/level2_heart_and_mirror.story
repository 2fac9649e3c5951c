# The glass heart and the mirror go on where they were left, also when the game is closed in between.
start level=level2 parameter=12 developer=yes jump_level=level2 jump_element=win_receptiondesk jump_room=rm_lobby2
until free
press gzz_lobby2_receptiondesk
until open zz_receptiondesk
until free

# A reset while two shards turn puts them back.
until can press obj_int_button_reset
press spr_receptiondesk_part_4
press spr_receptiondesk_part_6
press obj_int_button_reset
wait 1
expect obj_receptiondesk_part_4.angle > -0.5
press spr_receptiondesk_part_1
press spr_receptiondesk_part_4
wait 0.4
start parameter=
until screen rm_lobby2
until free
press gzz_lobby2_receptiondesk
until open zz_receptiondesk
until free
expect obj_receptiondesk_part_1.angle > -0.5
expect obj_receptiondesk_part_4.angle < -2.5
press spr_receptiondesk_part_2
include parts/skip.story
until obj_receptiondesk_not_crop.opacity < 0.5
expect anm_receptiondesk_open.opacity = 1
until done win_receptiondesk
until can press spr_receptiondesk_plasticcard

# Closed while the mirror changes its picture.
start parameter=12 jump_element=opn_inmirror jump_room=ho_inmirror
until done see_inmirror_start
until free
press spr_inmirror_item_1_1
press spr_inmirror_item_1_2
press spr_inmirror_item_1_3
press spr_inmirror_item_1_4
wait 0.5
start parameter=
until can press spr_inmirror_item_2_1
until free
expect anm_inmirror_scene_1.opacity = 0
expect obj_inmirror_taskpanel_2.opacity = 1
expect not can press spr_inmirror_item_3_1
press grm_inmirror_jamesroom2
until screen rm_jamesroom2
expect not anm_jamesroom2_ho_mirror_1.exists
expect anm_jamesroom2_ho_mirror_2.opacity = 1
