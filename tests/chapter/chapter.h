#pragma once  // The test house: a small chapter that only tests and the program test_house know.
#include "shared/modules.h"

void add_test_chapter();

namespace test_house {

void finish(const std::string& element);  // the player has done it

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
