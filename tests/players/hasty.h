#pragma once  // The hasty one. At each rest of a chapter's story he drops what he holds where it will go one day, and
              // where another item is awaited, in a copy of the game. Either it is used, or he hears a word.
#include <string>

#include "tests/players/chapters.h"

namespace players {

std::string haste(const Chapter&);  // "", or each item that came back without a word, and where

}  // namespace players
