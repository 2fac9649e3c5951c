# A note for Hepin, and the shortest way to James's address.
press gzz_hotelvicinityext_benchext
until open zz_benchext
until free
press obj_benchext_use_notebookext
until free
until can press inv_notebookext
drag inv_notebookext obj_benchext_use_notebookext
until done use_notebookext
until free
expect not can press spr_benchext_noteext
press obj_benchext_use_coalext
until free
until can press inv_coalext
drag inv_coalext obj_benchext_use_coalext
until done use_coalext
until free
press spr_benchext_noteext
until has inv_noteext
until done see_hotelvicinityext_appearance_of_hepin
until free
until can press inv_noteext
drag inv_noteext obj_hotelvicinityext_use_noteext
until done use_noteext
until can press obj_int_dialog_character_input
expect obj_int_popup_impl.visible = no  # the note's name would cover Hepin's words
press obj_int_dialog_character_input
until can press obj_int_dialog_character_input
press obj_int_dialog_character_input
until done dlg_hotelvicinityext_hepin
until free
expect has inv_magicwatchext
wait 1  # the address is still on its way
press obj_hotelvicinityext_use_jamesaddressext
until free
until can press inv_jamesaddressext
drag inv_jamesaddressext obj_hotelvicinityext_use_jamesaddressext
until done use_jamesaddressext
until screen mg_addressext
until free
press obj_addressext_button_2
until free
press obj_addressext_button_1
until free
press obj_addressext_button_1
until free
press obj_addressext_button_2
until free
press obj_addressext_button_3
until free
press obj_addressext_button_1
until free
press obj_addressext_button_1
until free
press obj_addressext_button_2
until free
press obj_addressext_button_2
until free
press obj_addressext_button_1
until free
press obj_addressext_button_1
until free
press obj_addressext_button_2
until free
press obj_addressext_button_3
until free
press obj_addressext_button_3
until free
press obj_addressext_button_2
until free
press obj_addressext_button_3
until free
press obj_addressext_button_3
until free
press obj_addressext_button_2
until free
press obj_addressext_button_2
until screen rm_jameshouseext
