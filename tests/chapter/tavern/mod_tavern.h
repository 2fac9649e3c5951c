#pragma once  // The tavern: a chapter of two rooms, written and laid out as those of the game are. Copy from here.
#include "shared/modules.h"

namespace tavern {
void Start(const std::string& parameter);
}

Module tavern_inv();
Module rm_taproom();
Module rm_shaft();
