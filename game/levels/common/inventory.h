#pragma once  // Items. One that can be opened has a view deploy_inv_...
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void ShowDeployInv(const std::string& item);  // closes the one that is open, whichever it is
void HideDeployInv();
void ArrInvPlus();    // once the chapter is loaded
void CheckInvPlus();  // lights the plus sign where something can be done inside
void ShowInvPlus();   // or doesn't, as the game mode has it

}  // namespace common_impl
