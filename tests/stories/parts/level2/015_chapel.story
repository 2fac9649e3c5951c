# Three panes mend the window.
drag inv_coloredglass1 gzz_chapel_stainedglasswindow
until open zz_stainedglasswindow
until free
drag inv_coloredglass1 obj_stainedglasswindow_use_coloredglass1
until done use_coloredglass1
until free
drag inv_coloredglass2 obj_stainedglasswindow_use_coloredglass2
until done use_coloredglass2
until free
expect gho_chapel_stainedglass.visible = no
drag inv_coloredglass3 obj_stainedglasswindow_use_coloredglass3
until done use_coloredglass3
until free
until not open zz_stainedglasswindow
until free
press gho_chapel_stainedglass
until screen ho_stainedglass
until free

include ../search_stainedglass.story
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_chapel
until has inv_lockpart
until free
