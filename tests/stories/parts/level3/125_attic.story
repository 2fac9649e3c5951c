# The charm calls the butterfly, the butterfly finds the circle, and the three offerings begin the ritual.
drag inv_charm obj_attic_use_charm
until done use_charm
until free
expect not can press gzz_attic_sacredcircle
drag inv_magicbutterfly obj_attic_use_magicbutterfly
until done use_magicbutterfly
until can press obj_int_dialog_character_input
wait 3
press obj_int_dialog_character_input
until done dlg_attic_desheng_2
until free
press gzz_attic_sacredcircle
until open zz_sacredcircle
until free
expect not can press obj_sacredcircle_use_talisman
drag inv_ancientbook3 obj_sacredcircle_use_ancientbook3
until done use_ancientbook3
until free
press obj_sacredcircle_use_talisman
until free
drag inv_talisman obj_sacredcircle_use_talisman
until done use_talisman
until free
drag inv_ritualflower obj_sacredcircle_use_ritualflower
until done use_ritualflower
until screen mg_ritual
