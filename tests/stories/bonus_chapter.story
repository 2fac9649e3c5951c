# The bonus chapter, from the play choice through the credits to the main menu.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
press menu_but_play
until open wnd_dialog_playchoice
press dialog_playchoice_ext_button_play
include parts/bonus_chapter.story
until screen rm_menu
