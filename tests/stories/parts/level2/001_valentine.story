# The machine under the chapel, stage by stage.
until screen mg_valentine
until free
expect saved task_current = none
expect has inv_watch_lvl2
expect has inv_weddingrings_lvl2
press obj_valentine_stage_1_button_1_focus
until free
press obj_valentine_stage_1_button_2_focus
until free
press obj_valentine_stage_1_button_3_focus
until free
press obj_valentine_lever
until free
press obj_valentine_stage_2_button_1_focus
until free
press obj_valentine_stage_2_button_2_focus
until free
press obj_valentine_stage_2_button_1_focus
until free
press obj_valentine_lever
until free
press obj_valentine_stage_3_button_1_focus
until free
press obj_valentine_stage_3_button_2_focus
until free
press obj_valentine_lever
until screen rm_chapel
until free
