# Two characters talk. The view belongs to them, and comes back when they have done.
start level=test
until screen rm_hall
press grm_hall_parlour
until screen rm_parlour
press grm_parlour_salon
until screen rm_salon
press spr_salon_james
until open dlg_salon_james_1
expect txt_int_dialog_character.text = str_salon_james_1_1
expect playing assets/audio/test/voc/aud_salon_james_1_1_voc
expect not can press int_button_menu
expect spr_salon_jessica.opacity = 0
press obj_int_dialog_character_input
until open dlg_salon_james_1
expect txt_int_dialog_character.text = str_salon_james_1_2
expect txt_int_dialog_character_name.text = str_character_jassica
press obj_int_dialog_character_input
until open dlg_salon_james_1
press obj_int_dialog_character_input
until free
expect done dlg_salon_james_1
expect txt_int_blackbartext.text = bbt_salon_ring
expect not saved achievements.custom.no_skip_dialog
wait 1
# Skipped at its first line, it ends all the same.
press spr_salon_jessica
until open dlg_salon_james_1
press obj_int_dialog_character_skip
until free
expect saved achievements.custom.no_skip_dialog = 1
wait 1
expect spr_salon_jessica.opacity = 1
expect can press spr_salon_james
expect can press obj_int_button_menu
expect not playing assets/audio/aud_voices_mus_env
