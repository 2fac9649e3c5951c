# plain only
# A chapter's button makes a profile where there is none.
start developer=yes cheater_ios=yes
until open wnd_dialog_addprofile
press spr_dialog_cheater_visible
wait 0.5
expect not can press wnd_dialog_cheater_next
press wnd_dialog_cheater_f1
until screen rm_hotelgrounds
expect stored progress.std.common.chapter = level1

# The filter counts what is undone; a row completes the story up to its element.
start level=inn
until screen mg_gate
press spr_dialog_cheater_visible
wait 0.5
press wnd_dialog_cheater_progress
press wnd_cheater_ios_keyboard_n
press wnd_cheater_ios_keyboard_e
press wnd_cheater_ios_keyboard_t
expect txt_dialog_cheater_keyboard_info.raw = "Found: 1"
press wnd_cheater_ios_keyboard_t
expect txt_dialog_cheater_keyboard_info.raw = "Not Found"
press wnd_cheater_ios_keyboard_backspace
expect txt_dialog_cheater_keyboard.raw = net
expect not can press spr_dialog_cheater_progress_18
drag spr_dialog_cheater_scroll 945 480
press spr_dialog_cheater_progress_18
until done opn_mirror
expect not done see_mirror_start
expect not obj_dialog_cheater_list_full.visible

press wnd_dialog_cheater_rooms
press spr_dialog_cheater_room_2
until screen rm_yard
press wnd_dialog_cheater_next
until done see_mirror_start
press wnd_dialog_cheater_finish
expect saved progress.ext.common.gamewin

# The frame rate can stay when the buttons go.
press wnd_dialog_cheater_keep_fps
press spr_dialog_cheater_visible
expect not can press wnd_dialog_cheater_next
expect obj_cheater_fps_object.parent = wnd_dialog_cheater
expect txt_dialog_cheater_fps_check.raw = 60
