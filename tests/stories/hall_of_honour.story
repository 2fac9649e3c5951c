# Medals come out of the shade once, and tell what they are for; those that are still to be earned do so, too.
start profiles=parts/collector level=menu parameter=game
until screen rm_menu
press menu_but_extra
until screen rm_extra
press btn_extra_achievements
until screen rm_achievements
expect spr_achievements_fin_1_mg_withoutskip.opacity = 1
expect spr_achievements_fin_1ho_1minutes.opacity = 1
expect saved achievements.ho_one_min.show = 1
expect spr_achievements_fin_3_mg_withoutskip.opacity = 0
hover spr_achievements_fin_3_mg_withoutskip
wait 0.5
expect obj_achievements_window.opacity = 1
expect obj_achievements_window.y = 142
expect txt_achievements_window.text = str_achievements_description_not_skip_mg_1
hover obj_achievements_btn_exit
wait 0.5
expect obj_achievements_window.visible = no
press obj_achievements_btn_exit
until screen rm_extra
