#pragma once  // What the files of `common` share. It is made anew at every start; nobody else includes this.
#include <map>
#include <set>
#include <string>

#include "shared/mod_common.h"
#include "shared/per_level.h"

namespace common {

struct State {
  std::string current_room, previous_room;  // as recorded; never in the menu
  bool is_coming_back = false;              // with the last move, from a screen that is no part of the chapter
  std::set<std::string> screens;            // loaded
  std::map<int, CheaterKey> cheater_keys;   // by the number of the function key
  std::map<std::string, Dialog> dialogs;
  bool cold_start = false;             // the menu, and the application has just started
  bool is_enabled_show_window = true;  // whether a failed display mode may open a window
  bool is_sounddevicechecked = false;
  std::function<void()> after_checks;  // waits until a profile is set
};
inline PerLevel<State> state;

void SaveInterfaceTimers();  // how far the buttons have recharged, into the table in memory
void ProfileForLevel();      // right into a level: the menu hasn't asked who plays

}  // namespace common
