# Chapter 1, from the first picture to the way into the chapel.
start
include parts/newcomer.story
include parts/chapter1.story
until screen mg_valentine
expect stored progress.std.common.chapter = level2
