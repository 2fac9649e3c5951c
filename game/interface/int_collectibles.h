#pragma once  // How much the player has collected: a tab at the right edge, and a counter for each collection.
#include "shared/save.h"
#include "shared/this_game.h"

namespace int_collectibles {

void Init();  // of the tab; a press brings out all counters
void InitRare();
void InitPieces();

}  // namespace int_collectibles
