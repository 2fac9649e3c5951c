# A scene and a puzzle are played again, and earn nothing.
start profiles=parts/winner level=menu parameter=extra
until screen rm_extra
include parts/replay.story
expect stored achievements.count.win_ho = 0
expect stored achievements.count.win_mg = 0
