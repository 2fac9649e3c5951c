#pragma once  // A chapter of the story: its screens, its inventory and its steps in the order in which they are told.
#include "content/steps.h"
#include "shared/mod_common.h"

namespace content {

struct StoryRow {
  Names element;
  Names location = "";  // whose place on the map shows that there is something to do
  Names needs = "";     // elements that come first
};

struct StoryChapter {
  Names level, progress_type, start_room;
  std::vector<common::Screen> screens;
  Module (*inventory)();
  std::vector<StoryRow> rows;  // also the order in which a load replays them, and in which hints lead on
};
void start(const StoryChapter&, const std::string& parameter);

}  // namespace content

namespace menu {
std::vector<common::Screen> SharedScreens();  // that every chapter of a story has, too
}  // namespace menu
