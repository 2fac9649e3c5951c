#pragma once  // The pages that explain the game, each when the player first meets what it speaks of.
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "shared/interface/mod_interface.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common_impl {

struct TutorialPage {
  scene::Point at = {512, 384};
  std::vector<interface::TutorialArrow> arrows = {};
  bool noskip = false;  // also for a player who has skipped the rest
  std::function<void()> shown = {};
  std::function<void(bool yes)> answered = {};
};
// By name: tutorial_page_4, whose text is str_tutorial_page_4. A chapter writes its own; all are gone at the next
// start.
inline PerLevel<std::map<std::string, TutorialPage>> tutorial_pages;

bool TutorialShow(const std::string& page);      // false: it has been answered, or the player wants none
void TutorialSetShown(const std::string& page);  // there is no more need for it

}  // namespace common_impl
