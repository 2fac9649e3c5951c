# The sliding tiles, and what lies behind them.
until screen mg_stones
until free
include ../stones_solved.story
until free
until done win_stones
press spr_stones_fuse
until screen rm_catacombs
until free
