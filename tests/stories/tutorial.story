# The first page lets nothing else be pressed; the others take a press beside them as an answer.
start level=test platform=android
until screen rm_hall
press grm_hall_lobbyext
until screen rm_lobbyext
press spr_lobbyext_teacher
expect not can press spr_lobbyext_clock
until can press obj_int_tutorial_buttons_right
expect txt_int_tutorial_buttons_left.text = str_int_tutorial_yes
expect not can press spr_lobbyext_clock
expect not can press obj_int_tutorial_transpanent
press obj_int_tutorial_buttons_left
expect not can press spr_lobbyext_clock
until can press spr_lobbyext_clock
# This one lets presses through until it stands.
press spr_lobbyext_book
expect can press spr_lobbyext_clock
expect spr_int_tutorial_arrow_1.parent = spr_lobbyext_letter
until can press obj_int_tutorial_transpanent
expect txt_int_tutorial_buttons_left.text = str_int_tutorial_ok
press obj_int_tutorial_transpanent
until can press spr_lobbyext_teacher
expect not spr_int_tutorial_arrow_1.exists
# Another page waits until the last one is gone.
press spr_lobbyext_book
press spr_lobbyext_teacher
until txt_int_tutorial.text = str_tutorial_page_1
until can press obj_int_tutorial_buttons_left
# The back key says yes.
key 27
until can press spr_lobbyext_clock
