# Chapter 2 by itself.
start level=level2
include parts/chapter2.story
until stored progress.std.common.chapter = level3
until screen rm_strangeroom3
