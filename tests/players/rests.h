#pragma once  // The rests of a chapter's story: the player stands in a location, and nothing goes on by itself.
#include <functional>
#include <string>

#include "tests/players/chapters.h"

namespace players {

bool at_rest();
void settle(double seconds = 3);  // lets fades and flights come to their ends
void read_tips();                 // the tutorial's, if there are any
std::string heading();            // a line that says where the game is; no other begins with "in "

// Asks at each rest, in a copy of the game; "" says that it was none. Gives each line that isn't a heading once, with
// the place where it was said first. `everywhere`: also in searches and mini-games, and after each find and move.
std::string ask_at_rests(const Chapter&, const std::function<std::string()>& ask, bool everywhere = false);

}  // namespace players
