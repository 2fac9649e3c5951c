#pragma once  // The player's own machine, for a game that is really played. A story leaves it alone.
#include "host/session.h"

namespace host {

Settings own_machine();  // its language, its documents folder, and a seed that nobody knows
std::string user_folder(const char* variable, const char* below_home);  // where the system wants the user's files

}  // namespace host
