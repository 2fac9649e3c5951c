#pragma once  // What somebody who looks at the game sees, with a line for each thing.
#include <set>
#include <string>

namespace players {

using View = std::set<std::string>;

void add_seen(const std::string& place, View&);  // all below it
View look_around();  // the screen, and each close-up: some things are only laid out as it opens

std::string written(const View&);
std::string lines_missing(const std::string& some, const std::string& others, const std::string& label);

}  // namespace players
