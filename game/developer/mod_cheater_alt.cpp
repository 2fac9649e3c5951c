// The alternative kit: other keys, a quick menu, and the bot controller.
#include <map>

#include "developer/bots/hands.h"
#include "developer/controller/mod_botcontroller.h"
#include "developer/mod_cheater.h"
#include "developer/panel/panel.h"
#include "developer/panel/quick_menu.h"
#include "developer/panel/review.h"
#include "developer/secret_task.h"
#include "interface/int_lock.h"
#include "platform/device.h"
#include "platform/keys.h"
#include "shared/chapter.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/mod_common.h"

namespace cheater {

namespace {

using keys::F;

// The table is built once, at the first call. A key that isn't in it leaves no trace, so a new hot
// key has to be added here to show up in the log.
void HotKeyLog(int key) {
  // clang-format off
  static const std::map<int, std::string> NAMES = {
      {keys::TAB, "Tab"}, {keys::PAUSE, "Pause/Break"}, {keys::SPACE, "Space"}, {keys::EQUALS, "="}, {keys::MINUS, "-"},
      {keys::KEYPAD_PLUS, "(Numpad) +"}, {keys::KEYPAD_MINUS, "(Numpad) -"},
      {'H', "H"}, {'I', "I"}, {'Q', "Q"}, {'S', "S"}, {'T', "T"},
      {F(1), "F1"}, {F(2), "F2"}, {F(3), "F3"}, {F(4), "F4"}, {F(5), "F5"}, {F(12), "F12"}};
  // clang-format on
  if (NAMES.contains(key)) device::trace("[cheater]: Hot key " + NAMES.at(key) + " pressed");
}

void SkipMG() {
  // The close-up counts before the room behind it, so a puzzle opened in a close-up is the one
  // that gets skipped.
  const std::string place = common::IsInSubRoom() ? common::GetCurrentSubRoom() : common::GetCurrentRoom();
  const bool played = !common_impl::GetCurrentMgName().empty();  // not while it still lacks a piece
  const bool allowed = bot::TakesInput("int_button_skip");       // not in the replay
  // Only places named "mg_" or "zz_" are asked to skip; the name serves as the module's name too.
  if (played && allowed && !int_lock::IsLocked() && (place.starts_with("mg_") || place.starts_with("zz_")))
    modules::Call(place, "Skip");
}

void HotKey(int key) {
  // Read before ReviewKey, which may change it. A key that ends a review is thus still counted as
  // part of it and doesn't also set off one of the actions below.
  const bool reviewing = IsReviewing();
  // During a review only Pause and F12 are logged.
  if (!reviewing || key == keys::PAUSE || key == F(12)) HotKeyLog(key);
  ReviewKey(key);
  if (reviewing) return;
  // The controller can't be started or stopped from the menu.
  if (key == 'T' && !cmn::is_inmenunow) botcontroller::BotTryStartStop();
  // The secret task has its own way of being marked as done; for all other progress the interface
  // takes the step.
  if (key == 'Q') prg::current == "secret" ? SecretSetCurrentTaskDone() : interface::CheaterStep();
  if (key == keys::SPACE) SkipMG();
  if (key == 'I') InterfaceSetVisible();
  if (key == 'S') {
    SkipVideo();
    int_dialog_character::SkipClick();
  }
}

// Its marking is RECORD_ONLY, where the usual kit has AS_IN_PLAY; the operation "Step" reads it
// from here, so both stay in agreement.
const Kit ALTERNATIVE = {.HotKey = HotKey,
                         .marking = Marking::RECORD_ONLY,
                         .colours = {{"opn", {0.6, 0.6, 0.8}},
                                     {"get", {1, 1, 0.8}},
                                     {"use", {1, 0.8, 1}},
                                     {"clk", {0.7, 1, 1}},
                                     {"win", {1, 0.7, 0.7}},
                                     {"see", {0.6, 1, 0.6}},
                                     {"dlg", {0.6, 1, 0.6}}},
                         .done_colour = {0, 1, 0.8},
                         .registers = {"sfx", "env", "mus_env"},
                         .music_bar = {.x = -30, .half_width = 150, .text_x = -170},
                         .shades = true,
                         .one_shots = true,
                         .music_stays = true};

}  // namespace

// The panel's module comes first, because the further operations are added to it. The bot
// controller is a module of its own and is loaded here, while the panel's is returned for Load to
// register.
Module alternative_kit() {
  Module m = InitPanel(ALTERNATIVE);
  m["Step"] = [] { ProgressStep(ALTERNATIVE.marking); };
  m["BbtPrg"] = [](const Arguments& a) { BbtPrg(a(0)); };
  // Adds to the end without looking for the name, so calling it twice with one name appends it
  // twice.
  m["AddInGameDoneOrder"] = [](const Arguments& a) { InGameDoneOrder->push_back(a(0)); };
  InitQuickMenu();
  modules::Load(botcontroller::BotInit());
  return m;
}

}  // namespace cheater
