// The element see_tutorial is started once the player has answered any page, and done once most are not to come any
// more.
#include "levels/common/tutorial.h"

#include "levels/common/cmn.h"
#include "shared/interface/int_tutorial.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common_impl {

namespace {

enum { ALL = 0, NONE = 1, NOSKIP = -1 };  // the pages that the player wants to see

struct State {
  std::string page;  // on view, or about to be
};
PerLevel<State> state;

bool in_secret_room() { return prg::current == "secret"; }
CommonRecord& record() { return game_data.current().common; }

bool is_wanted(const std::string& name, const TutorialPage& page) {
  if (name == "tutorial_page_41") return true;  // in every game mode, whatever the player has answered
  if (game_data.gamemode == ADVANCED || !IsAllowed(&CustomMode::tutorial)) return false;
  return record().tutorial_no == ALL || (record().tutorial_no == NOSKIP && page.noskip);
}

}  // namespace

bool TutorialShow(const std::string& name) {
  const auto known = tutorial_pages->find(name);
  if (known == tutorial_pages->end() || record().tutorial_shown[name] || !is_wanted(name, known->second)) return false;
  const TutorialPage page = known->second;
  if (int_tutorial::IsOutdated(page.arrows)) return false;
  state->page = name;
  interface::TutorialShow({.text = "str_" + name,
                           .block_input = name == "tutorial_page_1" || name == "tutorial_page_1_secret",
                           .at = page.at,
                           .arrows = page.arrows,
                           .can_skip_all = record().tutorial_no == ALL && !in_secret_room()});
  if (page.shown) page.shown();
  return true;
}

void TutorialSetShown(const std::string& page) { record().tutorial_shown[page] = 1; }

void Tutorial_Click(const std::string& answer) {
  if (answer != "yes" && answer != "no" && answer != "skipall" && answer != "empty") return;
  ElementRecord& tutorial = game_data.current().elements[in_secret_room() ? "see_tutorial_secret" : "see_tutorial"];
  if (answer == "empty" && !tutorial.start) return;  // the first one must be answered
  tutorial.start = 1;
  if (answer == "no" || answer == "skipall") {
    tutorial.done = 1;
    record().tutorial_no = answer == "no" ? NONE : NOSKIP;
  }
  interface::TutorialHide();
  TutorialSetShown(state->page);
  if (const auto answered = tutorial_pages[state->page].answered) answered(answer == "yes");
}

}  // namespace common_impl
