#pragma once  // The test house: a small chapter that only tests and the program test_house know.
#include "content/story.h"
#include "shared/modules.h"

void add_test_chapter();

namespace test_house {

void finish(const std::string& element);  // the player has done it

content::StoryChapter inn();
void start_inn(const std::string& parameter);

Module rm_parlour();
Module rm_salon();
Module rm_gallery();
Module test_inv();
Module ho_attic();
Module ho_pantry();
void init_coalbox();
Module rm_lobbyext();
Module rm_jamesandjessicasroomext();

}  // namespace test_house
