# Desheng is never in two places, and never lost: he goes down to the roots, comes back to the lobby, and stays there.
start level=level3 parameter=12 developer=yes jump_level=level3 jump_element=get_hook3 jump_room=rm_lobby3
until screen rm_lobby3
until free
expect anm_lobby3_desheng.opacity = 0

# A second visit to the basement doesn't take him out of the lobby again.
start parameter=12 jump_element=use_lasso jump_room=rm_lobby3
until screen rm_lobby3
until free
press grm_lobby3_basement
until screen rm_basement
until free
press grm_basement_lobby3
until screen rm_lobby3
until free
expect anm_lobby3_desheng.opacity = 1

# Nor is he down there again, once he has been seen back in the lobby.
start parameter=12 jump_element=see_lobby3_desheng jump_room=rm_basement
until screen rm_basement
until free
expect anm_basement_desheng.exists
press grm_basement_lobby3
until screen rm_lobby3
until free
press grm_lobby3_basement
until screen rm_basement
until free
start
until screen rm_basement
until free
expect not anm_basement_desheng.exists

# Once the lasso is thrown, a game that begins in the basement doesn't find him there.
start parameter=12 jump_element=win_tree jump_room=rm_basement
until screen rm_basement
until free
expect not anm_basement_desheng.exists
