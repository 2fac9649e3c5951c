# The first page lets nothing else be pressed. It waits until another one has gone.
start level=test platform=android
until screen rm_hall
expect not int_tutorial.active
press grm_hall_lobbyext
until screen rm_lobbyext
press spr_lobbyext_book
press spr_lobbyext_teacher
until txt_int_tutorial.text = str_tutorial_page_1
expect not can press spr_lobbyext_clock
until can press obj_int_tutorial_buttons_right
expect txt_int_tutorial_buttons_left.text = str_int_tutorial_yes
expect not can press spr_lobbyext_clock
expect not can press obj_int_tutorial_transpanent
press obj_int_tutorial_buttons_left
expect not can press spr_lobbyext_clock

# The next one follows. It lets presses through until it stands, and takes one beside it as an answer.
until txt_int_tutorial.text = str_tutorial_page_book
expect can press spr_lobbyext_clock
expect spr_int_tutorial_arrow_1.parent = spr_lobbyext_letter
until can press obj_int_tutorial_transpanent
expect txt_int_tutorial_buttons_left.text = str_int_tutorial_ok
press obj_int_tutorial_transpanent
until can press spr_lobbyext_teacher
expect not spr_int_tutorial_arrow_1.exists

# What has been answered doesn't come again, nor after a restart.
press spr_lobbyext_teacher
wait 1
expect int_tutorial_impl.visible = no
start
until screen rm_lobbyext
press spr_lobbyext_book
wait 1
expect int_tutorial_impl.visible = no

# The back key says yes.
start profiles=parts/profiles
until screen rm_cellar
press grm_cellar_hall
until screen rm_hall
press grm_hall_lobbyext
until screen rm_lobbyext
press spr_lobbyext_teacher
until can press obj_int_tutorial_buttons_left
key 27
until txt_int_tutorial.text = str_tutorial_page_book
