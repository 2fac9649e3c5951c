// How hard the game shall be. Chosen before a story begins, and whenever the player likes.
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/chapter.h"
#include "shared/dialogs/dialogs.h"
#include "shared/mod_common.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace dialog {

namespace {

struct State {
  // Only a mark in the window; game_data keeps the old mode until close() takes it over.
  int marked = CASUAL;
  std::string story;  // that begins now; "" from the options
};
PerLevel<State> state;

void mark(int mode) {
  state->marked = mode;
  // Relies on the modes being consecutive and on gamemode_types being indexed by them.
  for (int m = CASUAL; m <= CUSTOM; ++m)
    scene::set(std::string("obj_dialog_gamemode_") + cmn::gamemode_types[m] + "_active",
               {.visible = m == mode, .active = m == mode});
}

void open(const std::string& opening) {
  state->story = opening == "options" ? "" : opening;
  const bool begins = !state->story.empty();
  // Before a story only the center button is there; from the options it is left to accept and
  // right to call off.
  ButtonsSet("gamemode", {!begins, begins, !begins});
  mark(game_data.gamemode);
}

void close(const std::string& button) {
  common::DialogWindowHide("gamemode");
  // Only the right button drops the mark. Closing by other means arrives with "" and keeps the
  // mode, but starts no story.
  if (button == "right") return;
  game_data.gamemode = state->marked;
  common::UpdateGameMode();
  if (port::InDevices()) device::analytics(analytics::GAME_MODE_CHOSEN, {cmn::gamemode_types[state->marked]});
  OptionsRefresh();
  if (button != "center") return;
  if (port::InDevices()) device::analytics(analytics::STORY_PLAYED);
  // Comes last, so the chapter begins with the new mode already in effect.
  common::StartChapter(state->story);
}

void press(const std::string& button, const std::string& mode) {
  if (button != "check") return close(button);
  for (int m = CASUAL; m <= CUSTOM; ++m)
    if (cmn::gamemode_types[m] == mode) mark(m);
  // The mode is marked first, and its settings open in a window of their own; the choice itself
  // still waits for this window to close.
  if (mode == "custom") common::DialogWindowShow("gamemode_custom");
}

}  // namespace

common::Dialog GameMode() {
  return {.Open = [](const std::string& opening, scene::Point) { open(opening); },
          .ButtonMouseDown = press,
          .Close = [] { close(""); }};
}

}  // namespace dialog
