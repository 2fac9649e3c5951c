# The player asks one thing after the other, until the ghost has answered all. Then the dialogue goes on.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press grm_parlour_salon
until screen rm_salon
press spr_salon_hepin
until can press spr_int_dialog_character_choise_2
expect txt_int_dialog_task_character_iconpanel_name.text = str_character_happin
expect spr_int_dialog_character_iconpanel.visible
press spr_int_dialog_character_choise_2
until txt_int_dialog_character.text = str_salon_hepin_1_answer_2
# A press brings what is left to ask at once.
until open dlg_salon_hepin_1
until can press spr_int_dialog_character_choise_1
expect not can press spr_int_dialog_character_choise_2
press obj_int_dialog_character_input
expect txt_int_dialog_character.text = str_salon_hepin_1_answer_2
press spr_int_dialog_character_choise_1
until txt_int_dialog_character.text = str_salon_hepin_1_answer_1
until open dlg_salon_hepin_1
press obj_int_dialog_character_input
until txt_int_dialog_character.text = str_salon_hepin_1_2
until open dlg_salon_hepin_1
press obj_int_dialog_character_input
until free
expect done dlg_salon_hepin_1
until not spr_int_dialog_character_iconpanel.visible
# It can be skipped while a question is waited for, and begins anew.
press spr_salon_hepin
until can press spr_int_dialog_character_choise_2
press obj_int_dialog_character_skip
until free
press spr_salon_hepin
until open dlg_salon_hepin_1
expect txt_int_dialog_character.text = str_salon_hepin_1_1
until can press spr_int_dialog_character_choise_2
