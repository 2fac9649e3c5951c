# Twelve links of a chain: only those can be taken whose pictures lie on the panel, and each that is found makes room.
start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=opn_truth jump_room=rm_concerthall
until screen rm_concerthall
until free
press gho_concerthall_truth
until screen ho_truth
until can press obj_int_tutorial_buttons_right
press obj_int_tutorial_buttons_right
until can press spr_truth_part5
expect not can press spr_truth_part6
press spr_truth_part3
until can press spr_truth_part6
expect not can press spr_truth_part7

# Two in a moment: what moves up can still be taken once only.
press spr_truth_part1
press spr_truth_part6
until can press spr_truth_part8
expect not can press spr_truth_part9

# Half the chain is kept.
press grm_truth_concerthall
until screen rm_concerthall
start level=level1
until screen rm_concerthall
until free
press gho_concerthall_truth
until screen ho_truth
until can press spr_truth_part2
expect not spr_truth_part6.exists
expect not can press spr_truth_part9
expect spr_truth_taskpanel_part2.x = -250
expect spr_truth_taskpanel_part9.x = 350
press spr_truth_part2
press spr_truth_part4
press spr_truth_part5
press spr_truth_part7
press spr_truth_part8
until can press spr_truth_part12
press spr_truth_part9
press spr_truth_part10
press spr_truth_part11
press spr_truth_part12
expect done win_truth
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_concerthall
until has inv_chain
expect not gho_concerthall_truth.exists
