# A passage blinks once it is open, whenever its room is entered, and answers to a press alone.
start level=test
until screen rm_hall
press grm_hall_lobbyext
until screen rm_lobbyext
expect not can press grm_lobbyext_jamesandjessicasroomext
wait 1
expect grm_lobbyext_jamesandjessicasroomext_focus.opacity = 0
drag spr_lobbyext_button obj_lobbyext_use_button
wait 1.5
expect grm_lobbyext_jamesandjessicasroomext_focus.opacity > 0.5
press grm_lobbyext_jamesandjessicasroomext
until screen rm_jamesandjessicasroomext
until grm_jamesandjessicasroomext_lobbyext_focus.opacity > 0.9
until grm_jamesandjessicasroomext_lobbyext_focus.opacity < 0.1
start
until screen rm_jamesandjessicasroomext
press grm_jamesandjessicasroomext_lobbyext
until screen rm_lobbyext
until grm_lobbyext_jamesandjessicasroomext_focus.opacity > 0.5
hover grm_lobbyext_jamesandjessicasroomext
wait 1
expect txt_int_popup.text = ""
