# The ghosts leave a ring cushion behind, and the doors to the roof open.
until done see_attic_ghosts_released
until has inv_pad
until can press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
until can press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
until done dlg_attic_desheng_3
until done see_attic_open_doors
until free
press grm_attic_hotelroof
until screen rm_hotelroof
