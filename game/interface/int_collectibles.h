#pragma once  // How much the player has collected: a tab at the right edge, and a counter for each collection.
#include "shared/save.h"

namespace int_collectibles {

void Init();  // of the tab; a press brings out all counters
void InitRare();
void InitPieces();
void Show(const Collection&);  // its counter alone, for a moment

}  // namespace int_collectibles
