# Jessica is frightened, time is stopped, and the room gives up what lies within reach.
until done see_jameshouseext_jessica_scared
until free
expect not can press spr_jameshouseext_spoiledknifeext
press obj_jameshouseext_use_magicwatchext
until free
until can press inv_magicwatchext
drag inv_magicwatchext obj_jameshouseext_use_magicwatchext
until done use_magicwatchext
until free
expect not anm_jameshouseext_back.playing
press spr_jameshouseext_spoiledknifeext
until done get_spoiledknifeext
until free
wait 2
until free
press spr_jameshouseext_collect_item
until not obj_jameshouseext_collect.exists
until free
press gzz_jameshouseext_invisibledoorext
until open zz_invisibledoorext
until free
expect not can press obj_invisibledoorext_use_invisiblekeyext
press spr_invisibledoorext_knittingneedleext
until done get_knittingneedleext
until free
press 
until not open zz_invisibledoorext
until free
press gzz_jameshouseext_cabinetext
until open zz_cabinetext
until free
press spr_cabinetext_trayext
until done get_trayext
until free
press spr_cabinetext_cakeext
until done get_cakeext
until free
press 
until not open zz_cabinetext
until free
press gzz_jameshouseext_sofaext
until open zz_sofaext
until free
press spr_sofaext_tuningforkext
until done get_tuningforkext
until free
press obj_sofaext_use_knittingneedleext
until free
until can press inv_knittingneedleext
drag inv_knittingneedleext obj_sofaext_use_knittingneedleext
until done use_knittingneedleext
until free
press spr_sofaext_knofehandleext
until done get_knofehandleext
until free
press spr_sofaext_typewriterkey13ext
until done get_typewriterkey13ext
until free
press spr_sofaext_collect2_item_19
until not spr_sofaext_collect2_item_19.exists
until free
press 
until not open zz_sofaext
until free
press gzz_jameshouseext_diningtableext
until open zz_diningtableext
until free
press obj_diningtableext_use_basketext
until free
until can press inv_basketext
drag inv_basketext obj_diningtableext_use_basketext
until done use_basketext
until free
press spr_diningtableext_sharpenerext
until done get_sharpenerext
until free
press 
until not open zz_diningtableext
until free
