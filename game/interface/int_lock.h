#pragma once  // Takes all presses while something runs that the player must not disturb.

#include "shared/this_game.h"

namespace int_lock {

void Init();
bool IsLocked();
bool IsLockedByName();

}  // namespace int_lock
