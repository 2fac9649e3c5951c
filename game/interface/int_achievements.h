#pragma once  // Tells at the left edge what the player has just earned. A press shows all that there is to earn.

#include "shared/this_game.h"

namespace int_achievements {

void Init();

}  // namespace int_achievements
