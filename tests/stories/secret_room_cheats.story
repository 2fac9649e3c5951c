# plain only
# Q ends a stage of the secret room, and the last one wins without earning anything. F5 begins anew.
start profiles=parts/players level=secretroom developer=yes cheater=alt
include parts/secretroom/begin_stage.story
key 81
expect not obj_attic_secret_object1_1.exists
include parts/secretroom/begin_stage.story
key 81
expect not obj_attic_secret_object2_1.exists
include parts/secretroom/begin_stage.story
key 81
expect not obj_attic_secret_object3_1.exists
include parts/secretroom/begin_stage.story
key 81
expect not obj_attic_secret_object4_1.exists
include parts/secretroom/begin_stage.story
seed 1
key 81
expect not obj_attic_secret_object5_1.exists

# The keys that are set aside are gone altogether.
expect not spr_lobby_secret_object6_1_morph.exists
include parts/secretroom/begin_stage.story
expect txt_int_morph_secret_counter.raw = "7 / 8"
expect txt_int_morph_secret_counter.opacity = 1
key 81
until open wnd_dialog_common
expect saved progress.secret.common.gamewin = yes
expect saved secret.best_time = 0
expect saved secret.achiev.win_secret = no

start level=secretroom
include parts/secretroom/begin_stage.story
key 81
include parts/secretroom/begin_stage.story
key 116
wait 1
include parts/secretroom/begin_stage.story
expect txt_int_morph_secret_counter.raw = "0 / 4"
