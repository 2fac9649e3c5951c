// A small search inside a close-up. A panel at its left edge shows what is wanted, and how many have been found.
// No chapter has one.
#pragma once
#include "shared/interface/mod_interface.h"
#include "shared/this_game.h"

namespace int_button_mini_ho {

void Init();

}  // namespace int_button_mini_ho
