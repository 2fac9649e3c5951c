# plain only
# A chapter that is started by itself goes on with a fresh page, too.
start profiles=parts/damaged_profile level=level1
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_corrupt
press dialog_common_button_center
until free
expect stored progress.std.common.currentroom = rm_hotelgrounds
start profiles=parts/damaged_list
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_corrupt
press dialog_common_button_center
