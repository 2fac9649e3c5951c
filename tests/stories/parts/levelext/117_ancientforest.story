# The ancient forest: a jar of fireflies lights the roots.
until free
press spr_ancientforestext_collect_item
until free
press obj_ancientforestext_use_medicineext
until free
press gzz_ancientforestext_holeext
until open zz_holeext
until free
press spr_holeext_lidext
until has inv_lidext
until free
press spr_holeext_mapext
until has inv_mapext
until free
press obj_int_frame_subroom_button_zz_holeext
until not open zz_holeext
until free
press gzz_ancientforestext_treehouseext
until open zz_treehouseext
until free
press spr_treehouseext_jarext
until has inv_jarext
until free
press spr_treehouseext_scissorsext
until has inv_scissorsext
until free
drag inv_mapext obj_treehouseext_use_mapext
until done use_mapext
until free
press obj_int_frame_subroom_button_zz_treehouseext
until not open zz_treehouseext
until free
press gzz_ancientforestext_bushext
until open zz_bushext
until free
press spr_bushext_gemext
until has inv_gemext
until free
press spr_bushext_polaroidext
until has inv_polaroidext
until free
press obj_bushext_use_deterrentflowerext
until free
drag inv_jarext obj_bushext_use_jarext
until done use_jarext
until free
press obj_bushext_use_lidext
until free
drag inv_lidext obj_bushext_use_lidext
until done use_lidext
until free
until has inv_firefliesext
until free
press obj_int_frame_subroom_button_zz_bushext
until not open zz_bushext
until free
press gzz_ancientforestext_rootsext
until open zz_rootsext
until free
press spr_rootsext_collect2_item_18
until free
press spr_rootsext_eyepieceext
until has inv_eyepieceext
until free
drag inv_firefliesext obj_rootsext_use_firefliesext
until done use_firefliesext
until free
drag inv_scissorsext obj_rootsext_use_scissorsext
until done use_scissorsext
until free
until has inv_grassext
until free
press spr_rootsext_fileext
until has inv_fileext
until free
until not open zz_rootsext
until free
