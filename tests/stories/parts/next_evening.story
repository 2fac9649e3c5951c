# The game is closed, and goes on where it was left.
start
until screen rm_menu
until can press menu_but_play
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_std_button_play
