#pragma once  // The map. Of places that it doesn't show, nothing need be said.
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void VisitMapRoom(const std::string& place);          // he knows it from now on
void LockMapRoom(const std::string& place, bool on);  // the story has closed it; false: opened it again

// ---- No chapter uses this

// From now on this is its small picture, where travel is offered and where a game is taken up again. "": this place.
void ChangeMiniback(const std::string& picture, const std::string& place = "");

}  // namespace common_impl
