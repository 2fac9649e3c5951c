// The plain buttons around the view. Each reports its press; who acts on it stands in common_messages.cpp.
#pragma once

#include "shared/this_game.h"

namespace int_buttons {

void InitGuide();
void InitInfo();
void InitLock();  // of the inventory strip
void InitMap();
void InitMenu();
void InitReset();

}  // namespace int_buttons
