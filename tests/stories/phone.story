# On a phone nothing begins before the player has agreed, and nothing is told of him.
start platform=android start_allowed=no
until screen rm_intro
wait 5
expect obj_intro_logo.opacity = 0
start start_allowed=yes
until open wnd_dialog_gdpr
press dialog_gdpr_button_privacypolicy
press dialog_gdpr_button_termsofuse
key 27
wait 1
expect open wnd_dialog_gdpr
expect not sent 2
press dialog_gdpr_button_accept
until can press obj_intro_logo
until screen rm_menu
expect sent 3
until open wnd_dialog_addprofile
key 27
wait 1
press wnd_dialog_addprofile_a
press wnd_dialog_addprofile_n
press wnd_dialog_addprofile_n
expect ted_dialog_addprofile.text = Ann
press dialog_addprofile_button_center
until can press menu_but_gear
expect sent 5
expect not can press menu_but_quit

# The back key closes what is open, and asks before it leaves.
press menu_but_gear
until can press menu_but_terms
press menu_but_terms
key 27
until can press menu_but_gear
press menu_but_options
until open wnd_dialog_options
key 27
until can press menu_but_options
key 27
until open wnd_dialog_common
press dialog_common_button_right
until can press menu_but_gear

# Whoever has his data deleted is asked again.
press menu_but_gear
until can press menu_but_personaldata
press menu_but_personaldata
until open wnd_dialog_common
expect txt_dialog_common.text = str_dialog_common_personaldata
press dialog_common_button_right
until screen rm_intro
until open wnd_dialog_gdpr
start
until open wnd_dialog_gdpr
press dialog_gdpr_button_accept
until screen rm_menu
key 27
until open wnd_dialog_common
press dialog_common_button_left
