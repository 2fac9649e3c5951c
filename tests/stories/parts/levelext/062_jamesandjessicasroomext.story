# The hollow wall, and the key of the storeroom.
press gzz_jamesandjessicasroomext_underceilingext
until open zz_underceilingext
until free
press obj_underceilingext_use_stethoscopeext
until free
drag inv_stethoscopeext obj_underceilingext_use_stethoscopeext
until done use_stethoscopeext
until free
press obj_underceilingext_use_hammerext
until free
drag inv_hammerext obj_underceilingext_use_hammerext
until done use_hammerext
until free
press spr_underceilingext_matchesext
until free
press spr_underceilingext_hookext
until free
until not open zz_underceilingext
until free
press gzz_jamesandjessicasroomext_balconyledgeext
until open zz_balconyledgeext
until free
press obj_balconyledgeext_use_netext
until free
drag inv_netext obj_balconyledgeext_use_netext
until done use_netext
until free
until not open zz_balconyledgeext
until free
press gho_jamesandjessicasroomext_storageext
until screen ho_storageext
until free
include ../search_storageext.story
until screen rm_jamesandjessicasroomext
until free
expect has inv_stickext
wait 1
