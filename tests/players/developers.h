#pragma once  // A chapter as its makers get through it: with their bots, and with the cheat panel.
#include "tests/players/player.h"

namespace players {

// Each gives the seconds that were played, or throws a Finding.
double let_embedded_bot_play(const Visit&);
double let_controller_play(const Visit&, const std::string& settings);  // it may force nothing

double complete_one_by_one(const Visit&);  // after each the follower has to manage the next step
// Up to elements that lie a leap apart; from there he has to reach the end. So many seeds in a row leave out none.
inline constexpr unsigned LEAP = 60;
double complete_at_once(const Visit&);
double cheat_while_playing(const Visit&);  // the follower plays, with a finger on Q and the list of screens

}  // namespace players
