#pragma once  // The doubter. At each rest of a chapter's story he looks at the credits in one copy of the game, and
              // closes another and starts it again: what he sees, hears and is told has to be as play has left it.
#include <string>

#include "tests/players/player.h"

namespace players {

std::string doubt(const Chapter&, GameMode);  // "", or each difference where he first saw it

}  // namespace players
