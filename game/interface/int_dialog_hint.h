#pragma once  // Offers the way to the place where the story goes on, with a small picture of it.

#include "shared/this_game.h"

namespace int_dialog_hint {

void Init();

}  // namespace int_dialog_hint
