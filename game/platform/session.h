#pragma once  // The run of the program: which level plays, and its end.
#include <string>

namespace session {

// Once the running call has returned, the old scene goes and the game starts with these.
void switch_level(const std::string& level, const std::string& parameter = "");
bool level_loading();  // until its start has returned
void allow_loading_screen();
void level_loaded();
void quit();
void leave_application();  // the same on a phone

}  // namespace session
