# plain only
# Without developer=yes there is no panel, whatever is pressed.
start level=level1 parameter=12 jump_level=level1 jump_element=use_hook jump_room=rm_cellar
key alt 112
key 81
key 114
wait 2
expect screen rm_hotelgrounds
expect not cheater.exists
expect not done see_intro_1

# Alt+F1 isn't F1. A step in the middle of the opening film ends that film, and no more.
start developer=yes
until open vid_hotelgrounds_intro
key 81
until can press obj_int_tutorial_buttons_right
expect done see_intro_1
expect not done dlg_hotelgrounds_hepin_1
press obj_int_tutorial_buttons_right
until can press obj_int_button_menu
key alt 112
expect cheater.visible
expect txt_cheater_current_room.raw = rm_hotelgrounds

# The list holds what is undone, or all. An item is in its slot at once.
press spr_cheater_progress_back
expect txt_cheater_progress_1.raw = dlg_hotelgrounds_hepin_1
press spr_cheater_progress_check_back
expect txt_cheater_progress_1.raw = see_intro_1
press spr_cheater_progress_8
expect not cheater_progress_list.visible
expect done get_antrepellent
expect not done see_hotelgrounds_door_and_cast
expect inv_antrepellent.parent = itm_int_inventory_antrepellent
expect not fly_int_inventory_antrepellent_1.exists

# One list at a time; a press beside it closes it.
press spr_cheater_music_back
press spr_cheater_room_back
expect not cheater_music_list.visible
press 900 700
expect not cheater_room_list.visible

# The console's keyboard. Backspace takes a whole letter.
press spr_cheater_mode_back
press spr_cheater_execute_back
press spr_cheater_console_keyboard
press spr_cheater_console_keyboard_keys_3_1
press spr_cheater_console_keyboard_keys_1_1
press spr_cheater_console_keyboard_keys_1_1
press spr_cheater_console_keyboard_keys_4_1
press spr_cheater_console_keyboard_keys_1_1
type "é"
press spr_cheater_console_keyboard_keys_1_11
expect ted_cheater_execute.text = Qq1
press spr_cheater_console_keyboard_keys_3_9
expect not cheater_console_keyboard_keys.visible
press spr_cheater_console_clear
expect not ted_cheater_execute.text

# A puzzle that is completed on view takes its buttons along, and a search its task list.
start parameter=12 jump_level=level1 jump_element=win_hotelentrance jump_room=rm_hotelgrounds
until free
press gzz_hotelgrounds_hotelentrance
until can press obj_int_button_skip_button
wait 1
expect txt_cheater_current_subroom.raw = zz_hotelentrance
key 81
until can press obj_int_button_hint_button
expect not can press obj_int_button_skip_button
start parameter=12 jump_level=level1 jump_element=win_promptbox jump_room=rm_concerthall
until free
press gzz_concerthall_promptbox
until open zz_promptbox
wait 1
expect not int_inventory.input
key 81
until can press inv_blade

# S skips a film, and counts against no achievement.
start parameter=12 jump_level=level1 jump_element=see_intro_1 jump_room=rm_hotelgrounds
until open vid_hotelgrounds_intro
key 83
within 3 done see_intro_1
expect saved achievements.custom.no_skip_vid = 0

# The review holds the level until its picture is taken. An empty note leaves nothing; marks can be moved and resized.
key 19
expect not level.active
key 81
press 700 300
key 13
expect not spr_cheater_review_field_mark_1.exists
press 700 300
type "too dark"
press 100 100
key 13
expect txt_cheater_review_field_text_2.x = 514
hold spr_cheater_review_field_mark_2
move 650 500
key 107
release
expect spr_cheater_review_field_mark_2.y = 500
expect spr_cheater_review_field_mark_2.scale_y = 1.1
key 123
until level.active
expect done see_intro_1
expect not obj_cheater_review_field.exists
expect not done dlg_hotelgrounds_hepin_1

# The menu has no story to push or travel in. U opens the bonus chapter there, and nowhere else.
key 85
expect not saved progress.std.common.gamewin
start level=menu parameter=game
until screen rm_menu
key alt 112
expect not can press spr_cheater_room_back
expect can press spr_cheater_music_back
key 81
key 85
expect saved progress.std.common.gamewin
expect saved progress.ext.common.currentroom = rm_betweenworldsext
