# What lay on the cabinet opens the front doors.
press gzz_jamesandjessicasroomext_oncabinetext
until open zz_oncabinetext
until free
press obj_oncabinetext_use_matchesext
until free
drag inv_matchesext obj_oncabinetext_use_matchesext
until done use_matchesext
until free
press obj_oncabinetext_use_improvisedhookext
until free
drag inv_improvisedhookext obj_oncabinetext_use_improvisedhookext
until done use_improvisedhookext
until free
press spr_oncabinetext_greencrystalext
until free
press spr_oncabinetext_kaleidoscopeext
include ../new_goal.story
until not open zz_oncabinetext
until free
press grm_jamesandjessicasroomext_lobbyext
until screen rm_lobbyext
until free
press gzz_lobbyext_windowext
until open zz_windowext
until free
press obj_windowext_use_hapinsphotoext
until free
drag inv_hapinsphotoext obj_windowext_use_hapinsphotoext
until done use_hapinsphotoext
until free
press obj_windowext_use_kaleidoscopeext
until free
drag inv_kaleidoscopeext obj_windowext_use_kaleidoscopeext
until done use_kaleidoscopeext
until free

# The inner ring joins one part. The search outlasts a look at the lobby.
expect not can press spr_windowext_ho_part1
hold 562 360
move 472 330
release
until free
expect not can press spr_windowext_ho_part2
press spr_windowext_ho_part1
expect spr_windowext_ho_part1.angle > 6
until free
press obj_int_frame_subroom_button_zz_windowext
until not open zz_windowext
until free
press gzz_lobbyext_windowext
until open zz_windowext
until free
expect not spr_windowext_ho_part1.exists
hold 307 360
move 635 196
release
until free
press spr_windowext_ho_part2
until free
press spr_windowext_ho_part3
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until not open zz_windowext
until free
expect has inv_palmtrinketext

press gzz_lobbyext_portaltostreetext
until open zz_portaltostreetext
until free
press obj_portaltostreetext_use_greencrystalext
until free
drag inv_greencrystalext obj_portaltostreetext_use_greencrystalext
until done use_greencrystalext
until free
press obj_portaltostreetext_use_palmtrinketext
until free
drag inv_palmtrinketext obj_portaltostreetext_use_palmtrinketext
until done use_palmtrinketext
until free
until not open zz_portaltostreetext
until free
press grm_lobbyext_behindlabyrinthext
until screen rm_behindlabyrinthext
