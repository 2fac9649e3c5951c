#pragma once  // The random player presses, clicks twice and drags whatever there is, leaves for the menu and closes the
              // game at any moment. Between all that he follows hints, and in the end he has to win.
#include "tests/players/player.h"

namespace players {

double play_at_random(const Visit&);  // gives the seconds that he has played; throws a Finding

}  // namespace players
