#pragma once  // The map. Of places that it doesn't show, nothing need be said.
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void VisitMapRoom(const std::string& place);          // the player is there now
void LockMapRoom(const std::string& place, bool on);  // the story has closed it; false: opened it again

}  // namespace common_impl
