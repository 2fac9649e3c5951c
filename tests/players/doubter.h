#pragma once  // The doubter. At each rest of a chapter's story he closes a copy of the game and starts it again: it has
              // to show the same location, close-ups and items as play has left.
#include <string>

#include "tests/players/player.h"

namespace players {

std::string doubt(const Chapter&, GameMode);  // "", or each difference where he first saw it

}  // namespace players
