# The back key closes what lies on top, one thing at a time.
start level=test platform=android
until screen rm_hall
press grm_hall_lobbyext
until screen rm_lobbyext
press spr_lobbyext_letter
until open wnd_dialog_letter
press btn_letter_photo
until open wnd_dialog_photo
expect not open wnd_dialog_letter
expect not can press btn_letter_photo
key 27
until open wnd_dialog_letter
expect not wnd_dialog_photo.parent = int_window_hub
key 27
until can press spr_lobbyext_letter
press grm_lobbyext_hall
key 27
until screen rm_hall
press gzz_hall_cupboard
# Nothing happens while it is still on its way.
key 27
until open zz_cupboard
key 27
wait 1
expect not open zz_cupboard
expect can press gzz_hall_cupboard
press grm_hall_parlour
until screen rm_parlour
press spr_parlour_bag
until can press inv_bag
press inv_bag
until open deploy_inv_bag
key 27
until free
expect not open deploy_inv_bag
press grm_parlour_salon
until screen rm_salon
press spr_salon_card
until open spr_salon_card_big
key 27
until free
expect not open spr_salon_card_big
expect not open wnd_dialog_options
press grm_salon_parlour
until screen rm_parlour
# On a desktop there is no such key.
start platform=pc
until screen rm_parlour
press gzz_parlour_chest
until open zz_chest
key 27
wait 1
expect open zz_chest
# Pressed just as a close-up has shut by itself, it was meant for that. The next press opens the options.
start level=tavern platform=android parameter=12 developer=yes jump_level=tavern jump_element=opn_taproom jump_room=rm_taproom
until free
press gzz_taproom_counter
until open zz_counter
press spr_counter_casekey
press spr_counter_dial
until zz_counter.opacity = 0
key 27
wait 1
expect not open wnd_dialog_options
key 27
until open wnd_dialog_options
# A paper lies over the view in which it was found: it goes first, and has been read.
start level=level1 parameter=12 jump_level=level1 jump_element=clk_brochure jump_room=rm_lobby
until free
press inv_bag
until open deploy_inv_bag
press obj_deploy_inv_bag_clk_brochure
until open anm_deploy_inv_bag_broch
key 27
until free
expect done clk_brochure
expect open deploy_inv_bag
key 27
until free
expect not open deploy_inv_bag
