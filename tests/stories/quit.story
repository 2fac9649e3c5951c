# plain only
# A desktop has a button to leave by.
start profiles=parts/players level=menu parameter=game
until screen rm_menu
until free
press menu_but_quit
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_quit
