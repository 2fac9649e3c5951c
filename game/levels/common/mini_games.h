#pragma once  // Puzzles, by the bare name of their win_ element; "": that of the screen on view.
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void MiniGameShow(const std::string& name = "");  // it can be skipped, reset and explained now
void MiniGameHide(const std::string& name = "");  // it is left, or about to be won
bool TakeSkipPress();                             // whether the player has pressed skip since this was last asked

}  // namespace common_impl
