# Notices come one after another, and a touch sends one away.
start level=test wide=yes
until screen rm_hall
press spr_hall_bell
until can press btn_int_panel_notification_coin_goto
expect not can press btn_int_panel_notification_achievement_goto
wait 4
expect not can press btn_int_panel_notification_coin_goto
until can press btn_int_panel_notification_achievement_goto
wait 1
press btn_int_panel_notification_achievement_goto
wait 1
expect not obj_int_panel_notification_achievement.visible
