#pragma once  // The button on the inventory strip that tells the story's goal.

#include "shared/this_game.h"

namespace int_button_task {

void Init();

}  // namespace int_button_task
