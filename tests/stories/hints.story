# The hint button leads there in stages: to another place, to what must be opened, to the thing itself.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press obj_int_button_hint_button
until can press obj_int_dialog_hint_teleport
expect txt_int_dialog_hint_room_name.text = pop_hall
press obj_int_button_hint_button
expect not obj_int_button_hint_reload.visible
press obj_int_dialog_hint_teleport_close
until obj_int_dialog_hint_root.visible = no
press obj_int_button_hint_button
until can press obj_int_dialog_hint_teleport_frame
press obj_int_dialog_hint_teleport_frame
until screen rm_hall
expect obj_int_dialog_hint_root.visible = no
press obj_int_button_hint_button
expect obj_hint_gzz_hall_cupboard.exists
expect obj_int_button_hint_static.visible
press gzz_hall_cupboard
expect not obj_hint_gzz_hall_cupboard.exists
until open zz_cupboard
press obj_int_button_hint_button
expect obj_hint_spr_cupboard_key.parent = zz_cupboard
expect obj_int_button_hint_reload.visible
wait 2.8
expect not obj_hint_spr_cupboard_key.exists

# Too soon: it says so until it is ready.
press obj_int_button_hint_button
until can press obj_dialog_transpanent
expect txt_int_dialog.text = hnt_not_ready
wait 28
expect int_dialog.visible = no
