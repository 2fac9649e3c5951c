# Chapter 3 by itself, and on through the credits to the main menu.
start level=level3
include parts/chapter3.story
expect saved achievements.count.get_collect = 3
expect saved achievements.count.get_collect2 = 5
until screen rm_menu
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_bonusunlock
