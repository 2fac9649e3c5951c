#pragma once  // Items. One that can be opened has a view deploy_inv_...
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void ShowDeployInv(const std::string& item);  // closes the one that is open, whichever it is
void HideDeployInv();                         // by itself
void LeaveDeployInv();                        // as the player wants it
void ArrInvPlus();                            // once the chapter is loaded
void CheckInvPlus();                          // lights the plus sign where something can be done inside
void ShowInvPlus();                           // or doesn't, as the game mode has it

void InventoryPlusSetActive(const std::string& item, bool on);  // by its bare name: bag
bool CheckPortInv(const std::string& item);                     // a tap does nothing but name it
bool IsInvItemUsable(const std::string& place);  // obj_deploy_inv_bag_use_pendant: inv_pendant is at hand

}  // namespace common_impl
