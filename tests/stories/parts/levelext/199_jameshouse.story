# The cake is cut and the table searched; key and handle open the door to the attic.
press gzz_jameshouseext_diningtableext
until open zz_diningtableext
until free
press obj_diningtableext_use_cakeext
wait 1
until free
drag inv_cakeext obj_diningtableext_use_cakeext
until done use_cakeext
until free
press obj_diningtableext_use_knifeext
wait 1
until free
drag inv_knifeext obj_diningtableext_use_knifeext
until done use_knifeext
until free
until not open zz_diningtableext
until free
press gho_jameshouseext_lunchext
until screen ho_lunchext
until free
expect not can press spr_lunchext_candlestick
drag spr_lunchext_candle obj_lunchext_use_candle
until can press spr_lunchext_candlestick
drag spr_lunchext_lemon2 obj_lunchext_use_lemon2
until can press spr_lunchext_lemon
press spr_lunchext_butterfly
wait 1
press spr_lunchext_candlestick
wait 1
press spr_lunchext_candy1
wait 1
press spr_lunchext_candy2
wait 1
press spr_lunchext_candy3
wait 1
press spr_lunchext_donut
wait 1
press spr_lunchext_heart
wait 1
press spr_lunchext_lemon
wait 1
press spr_lunchext_mint
wait 1
press spr_lunchext_pepper
wait 1
press spr_lunchext_pin
wait 1
press spr_lunchext_ring1
wait 1
press spr_lunchext_ring2
wait 1
press spr_lunchext_ring3
wait 1
press spr_lunchext_tomato
wait 1
press spr_lunchext_lamp
wait 1
until can press obj_int_dialog_ho_button
press obj_int_dialog_ho_button
until screen rm_jameshouseext
until free
expect not gho_jameshouseext_lunchext.exists
press gzz_jameshouseext_sofaext
until open zz_sofaext
until free
press obj_sofaext_use_trayext
wait 1
until free
drag inv_trayext obj_sofaext_use_trayext
until done use_trayext
until free
press obj_sofaext_use_lablanternext
wait 1
until free
drag inv_lablanternext obj_sofaext_use_lablanternext
until done use_lablanternext
until free
press spr_sofaext_invisiblekeyext
until done get_invisiblekeyext
until free
until not open zz_sofaext
until free
press gzz_jameshouseext_cabinetext
until open zz_cabinetext
until free
press obj_cabinetext_use_tuningforkext
wait 1
until free
drag inv_tuningforkext obj_cabinetext_use_tuningforkext
until done use_tuningforkext
until free
press spr_cabinetext_invisiblehandleext
until done get_invisiblehandleext
until free
until not open zz_cabinetext
until free
press gzz_jameshouseext_invisibledoorext
until open zz_invisibledoorext
until free
press obj_invisibledoorext_use_invisiblehandleext
wait 1
until free
drag inv_invisiblehandleext obj_invisibledoorext_use_invisiblehandleext
until done use_invisiblehandleext
until free
expect not grm_jameshouseext_jamesatticext.input
press obj_invisibledoorext_use_invisiblekeyext
wait 1
until free
drag inv_invisiblekeyext obj_invisibledoorext_use_invisiblekeyext
until done use_invisiblekeyext
until done see_jameshouseext_open_door
until free
press grm_jameshouseext_jamesatticext
until screen rm_jamesatticext
