# What a story can do and ask.
start level=test seed=7
until screen rm_hall
expect free
expect gzz_hall_cupboard.x = 300
expect gzz_hall_cupboard.y > 419.5
expect gzz_hall_cupboard.opacity < 1
expect grm_hall_cellar.visible = no
expect grm_hall_cellar.parent != rm_hall
expect not spr_dragon.exists
expect saved progress.std.common.chapter = test
expect stored progress.std.common.currentroom = rm_hall
expect saved progress.std.get_key.done = 0
expect sent 20
expect not has inv_key
hover gzz_hall_cupboard
expect can press gzz_hall_cupboard
wait 1.5
include parts/key.story
expect done get_key
expect "saved" progress.std.get_key.done = 1
# A program that is closed at any moment has kept all that was done.
start
until screen rm_hall
expect done get_key
expect has inv_key
# A folder with profiles takes the place of the one so far.
start profiles=parts/profiles
until screen rm_cellar
expect done get_key
