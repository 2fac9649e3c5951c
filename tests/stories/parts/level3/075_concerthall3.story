# The concert hall: lavender for the butterflies, and a glove for the icy water.
press grm_rachelsroom3_concerthall3
until screen rm_concerthall3
until free
press spr_concerthall3_collect_item
until not obj_concerthall3_collect.exists
until free
press gzz_concerthall3_table3
until open zz_table3
until free
press obj_table3_use_drylavender
until free
drag inv_drylavender obj_table3_use_drylavender
until done use_drylavender
until free
press obj_table3_use_amuletcat
until free
press spr_table3_glove3
until free
press spr_table3_collect2_item_13
until free
press obj_int_frame_subroom_button_zz_table3
until not open zz_table3
until free
press gzz_concerthall3_forest
until open zz_forest
until free
press obj_forest_use_glove3
until free
drag inv_glove3 obj_forest_use_glove3
until done use_glove3
until free
until not open zz_forest
until free
expect has inv_lightgarland
expect has inv_keys22

# Light on the ladder shows the cat that opens the sideboard.
press gzz_concerthall3_atticladder
until open zz_atticladder
until free
press obj_atticladder_use_lightgarland
until free
press spr_atticladder_damagedshore
until free
drag inv_lightgarland obj_atticladder_use_lightgarland
until done use_lightgarland
until free
press obj_atticladder_use_dusterbrush
until free
press spr_atticladder_amuletcat
until free
press spr_atticladder_keys22
until free
press obj_int_frame_subroom_button_zz_atticladder
until not open zz_atticladder
until free
press gzz_concerthall3_table3
until open zz_table3
until free
drag inv_amuletcat obj_table3_use_amuletcat
until done use_amuletcat
until free
press spr_table3_dusterbrush
until free
press spr_table3_bushcutter
until free
until not open zz_table3
until free
press gzz_concerthall3_atticladder
until open zz_atticladder
until free
drag inv_dusterbrush obj_atticladder_use_dusterbrush
until done use_dusterbrush
until free
press obj_atticladder_use_latchpart
until free
press obj_int_frame_subroom_button_zz_atticladder
until not open zz_atticladder
until free

# The piano is mended and played. It keeps its lamps while James looks away.
press gzz_concerthall3_grandpiano3
until open zz_grandpiano3
until free
press spr_grandpiano3_chain3
until free
press obj_grandpiano3_use_grandpianopart3
until free
drag inv_grandpianopart3 obj_grandpiano3_use_grandpianopart3
until done use_grandpianopart3
until free
press obj_grandpiano3_clk_grandpiano
until done clk_grandpiano
press obj_grandpiano3_use_keys22
until free
drag inv_keys22 obj_grandpiano3_use_keys22
until done use_keys22
until free
press obj_grandpiano3_key_qz_5
until spr_grandpiano3_part_9.visible = yes
until free
press obj_int_frame_subroom_button_zz_grandpiano3
until not open zz_grandpiano3
until free
press gzz_concerthall3_grandpiano3
until open zz_grandpiano3
until free
press obj_grandpiano3_key_qz_7
until spr_grandpiano3_part_6.visible = yes
until free
press obj_grandpiano3_key_qz_9
until done win_grandpiano3
until free
press spr_grandpiano3_latchpart
until free
until not open zz_grandpiano3
until free
press gzz_concerthall3_atticladder
until open zz_atticladder
until free
drag inv_latchpart obj_atticladder_use_latchpart
until done use_latchpart
until free
until not open zz_atticladder
until free
press grm_concerthall3_attic
until screen rm_attic
