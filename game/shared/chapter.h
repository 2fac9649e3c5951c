#pragma once  // The chapter that is played. The menu keeps the last one's.
#include <algorithm>
#include <map>
#include <string>
#include <vector>

#include "shared/per_level.h"

namespace game {

struct ProgressRow {  // a step of the story, in the order in which it is told
  std::string element;
  std::string location = "";            // rm_..., where the map shows that there is something to do
  std::vector<std::string> needs = {};  // elements that come first
};

struct Relations {
  std::string exitroom;  // where a hidden-object scene leads back to
};

struct Chapter {
  std::vector<std::string> room_names = {};  // its locations, scenes and mini-games
  std::vector<ProgressRow> progress_names_room = {};
  std::vector<std::string> progress_names = {};  // the elements alone
  std::map<std::string, Relations> relations = {};
  std::map<std::string, std::string> goals = {};  // by the element that is followed by each
  std::string level = "";                         // of a story's chapter: the folder of its scenes and sounds
  std::vector<std::string> borrowed = {};  // screens of other chapters that the expedition and the replay play in

  bool plays_in(const std::string& screen) const {
    return std::count(room_names.begin(), room_names.end(), screen) ||
           std::count(borrowed.begin(), borrowed.end(), screen);
  }
};
inline Chapter chapter;

}  // namespace game

namespace prg {
// The story that is played, std, ext, scr, exp or secret, from the moment that its progress is loaded; none in the
// menu.
inline PerLevel<std::string> current;
}  // namespace prg

namespace cmn {
// While the expedition sets up a place: every element counts as done, and whoever subscribes waits for no screen.
inline PerLevel<bool> story_is_told;
inline PerLevel<bool> is_inmenunow;
inline constexpr const char* gamemode_types[] = {"casual", "advanced", "hardcore", "custom"};  // by GameMode
}  // namespace cmn
