# The house is drawn by one who never dodges, so he needs more than seven strokes. Then the last guest goes home.
seed 1
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
include ../stroke.story
expect done win_homeext
until can press obj_int_dialog_video_skip
expect sent 25
until screen rm_credits
expect saved complete_all_progress.bonus_game = true
