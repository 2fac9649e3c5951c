#pragma once  // The onlooker. He looks at a location, into its close-ups and at the items' own views: what waits there
              // for a press has to take one where he sees it.
#include <string>

#include "tests/players/chapters.h"

namespace players {

std::string look_at(const std::string& location);  // a line for each thing that he can't press; "" if he can press all
std::string look_on(const Chapter&);               // the same at each rest of its story, and at the items' own views

}  // namespace players
