#pragma once  // All that the players know of a chapter: what follows from its rows, and from which of them are done.
#include <string>
#include <vector>

namespace players {

std::string next_step();  // the first that isn't done, of those with a place where the player does them
std::vector<std::string> held_items();
std::string wrong_items();  // "", or what is lost and what is surplus

}  // namespace players
