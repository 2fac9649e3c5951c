# plain only
# A desktop has a button to leave by; a phone has its own way.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
until free
press menu_but_quit
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_quit
start platform=android
until screen rm_menu
expect menu_but_quit.visible = no
