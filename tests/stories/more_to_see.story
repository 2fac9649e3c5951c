# Other games, and the question whether the player likes this one.
start profiles=parts/collector level=menu parameter=game
until screen rm_menu
press menu_but_moregames
until screen rm_moregames
press btn_moregames_button_game3
press btn_moregames_button_game6
press spr_moregames_button_main_menu
until screen rm_menu
press menu_but_sequel
until screen rm_sequel
press spr_sequel_screen_3
wait 1
expect spr_sequel_screen_3.scale_x = 1
expect not can press btn_sequel_back
press btn_sequel_next
wait 2
expect spr_sequel_screen_1.scale_x = 1
expect spr_sequel_screen_3.y = 160
press btn_sequel_previous
wait 2
press spr_sequel_screen_3
wait 1
expect spr_sequel_screen_3.x = 230
# A press beside the large picture puts it back, too.
press spr_sequel_screen_2
wait 1
press 980 100
wait 1
expect spr_sequel_screen_2.x = 230
expect spr_sequel_screen_3.x = 230
press btn_sequel_feedback
until screen rm_menu
press menu_but_sequel
until screen rm_sequel
press btn_sequel_back
until screen rm_menu
