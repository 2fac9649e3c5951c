# A note is read in the room, another in a close-up. A press anywhere puts it back.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press spr_parlour_book
press grm_parlour_salon
until screen rm_salon
press spr_salon_card
until open spr_salon_card_big
expect spr_salon_card.opacity = 0
expect not can press spr_salon_james
# Who reads has no hand free.
drag inv_book obj_salon_use_book
until free
expect has inv_book
until open spr_salon_card_big
press spr_salon_card_big
until free
drag inv_book obj_salon_use_book
until free
expect not has inv_book
expect can press spr_salon_card
expect spr_salon_card_big.opacity = 0
press gzz_salon_desk
until open zz_desk
press spr_desk_letter
until open spr_desk_letter_big
press spr_desk_letter_big
until free
press spr_desk_letter
until open spr_desk_letter_big
# The button of the close-up puts it away, too, before the close-up itself.
press obj_int_frame_subroom_button_zz_desk
until free
expect not open spr_desk_letter_big
expect open zz_desk
press spr_desk_letter
until open spr_desk_letter_big
# It doesn't stay open when its place closes.
press obj_int_button_map_button
until can press obj_map_btn_close
press obj_map_btn_close
until can press gzz_salon_desk
expect not open spr_desk_letter_big
press gzz_salon_desk
until open zz_desk
expect can press spr_desk_letter
