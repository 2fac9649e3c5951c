# A puzzle is explained, begun again, and skipped once its button is ready, which says so until then.
start level=test
until screen rm_hall
press gmg_hall_clock
until screen mg_clock
until can press obj_int_button_info
press obj_int_button_info
until can press obj_dialog_transpanent_focus
expect txt_int_dialog.text = ifo_clock
press obj_dialog_transpanent_focus
until can press spr_clock_face
press spr_clock_face
expect spr_clock_face.angle = 1
press obj_int_button_reset
expect spr_clock_face.angle = 0
press obj_int_button_skip_button
until can press obj_dialog_transpanent
expect txt_int_dialog.text = hnt_not_ready
expect not done win_clock
wait 31
expect not can press obj_dialog_transpanent
press obj_int_button_skip_button
expect saved progress.std.win_clock.skip_clk = yes
until screen rm_hall
expect done win_clock
expect not saved achievements.not_skip_mg_0.done

# In hardcore there is none.
start level=test mode=2
until screen rm_hall
press gmg_hall_piano
until screen mg_piano
# A puzzle may choose among several texts of its rules.
until can press obj_int_button_info
press obj_int_button_info
expect txt_int_dialog.text = ifo_piano_locked
until can press obj_dialog_transpanent_focus
press obj_dialog_transpanent_focus
until not int_dialog.visible
until can press obj_int_button_skip_button
press obj_int_button_skip_button
until txt_int_dialog.text = str_skip_hardcore
