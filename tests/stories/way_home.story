# The way home: when a line grows, what is kept of it, and an ending that was cut short.
start level=levelext parameter=12 developer=yes jump_level=levelext jump_element=win_homeext jump_room=rm_jamesatticext
until free
press gmg_jamesatticext_homeext
until screen mg_homeext
until free
seed 1

# The button comes up over the inventory, of which the field hears nothing.
hold 512 300
wait 0.2
move 512 710
release
wait 0.1
expect obj_homeext_line_1.scale_x > 0
expect not tmr_homeext_line.playing

# A shadow wipes out the line in hand, and comes back after six seconds.
hold 512 300
wait 1
release
expect obj_homeext_line_1.scale_x > 0.3
until obj_homeext_line_1.scale_x = 0
expect obj_homeext_block_2.opacity = 0
wait 5.5
expect obj_homeext_block_2.opacity = 0
wait 1
expect obj_homeext_block_2.opacity = 1

# A finished line doesn't run on into the next, and outlasts leaving.
include parts/stroke.story
include parts/stroke.story
include parts/stroke.story
hold obj_homeext_click
until not tmr_homeext_line.playing
wait 1
expect not tmr_homeext_line.playing
release
expect obj_homeext_line_1.scale_x = 1
press grm_homeext_jamesatticext
until screen rm_jamesatticext
until free
press gmg_jamesatticext_homeext
until screen mg_homeext
until free
expect obj_homeext_line_1.scale_x = 1

# The game is closed during the film, which then begins again.
wait 61
press obj_int_button_skip_button
until can press obj_int_dialog_video_skip
expect not tmr_homeext_apply.playing
start
until done see_outro_4
wait 0.1
expect int_button_hint.visible = no  # nothing lies over the dark before the credits
until screen rm_credits
