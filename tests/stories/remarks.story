# What James has to say about things: one remark at a time, and another one the next time.
start level=test
until screen rm_hall
press grm_hall_lobbyext
until screen rm_lobbyext
press spr_lobbyext_portrait
until can press obj_int_blackbartext_transpanent
expect txt_int_blackbartext.text = bbt_lobbyext_portrait_1
expect spr_int_blackbartext_icon.picture = assets/levels/common/character_icon/james
# A second one waits until the first has faded out, and a third takes its place.
press spr_lobbyext_clock
press spr_lobbyext_portrait
expect txt_int_blackbartext.text = bbt_lobbyext_portrait_1
wait 0.6
expect txt_int_blackbartext.text = bbt_lobbyext_portrait_2
until can press obj_int_blackbartext_transpanent
# The next press puts it away, and still does what it is for.
press obj_int_button_lock
wait 0.6
expect int_blackbartext_impl.opacity = 0
expect spr_int_button_lock.visible = no
# They take turns, after a restart as well.
start
until screen rm_lobbyext
press spr_lobbyext_portrait
expect txt_int_blackbartext.text = bbt_lobbyext_portrait_1
# What is dropped in the wrong place is remarked on, too.
drag spr_lobbyext_button spr_lobbyext_clock
expect playing assets/audio/aud_clk_wrong
expect saved wrongapply > 0
