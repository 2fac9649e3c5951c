// What the bot does with the interface around the story.
#include <climits>
#include <utility>

#include "developer/controller/controller.h"
#include "developer/ld.h"
#include "interface/int_lock.h"
#include "levels/common/mini_games.h"
#include "platform/device.h"
#include "platform/messages.h"
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/int_map.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/this_game.h"

namespace botcontroller {

using namespace bot;
using common_impl::Hint;
using std::string;

namespace {

// BotIsGameLocked runs this on each check that finds the game locked, so a long telling is moved
// on a little per call. Skipping is preferred to continuing, and a button that takes no input yet
// is left to a later call.
void move_telling_on() {
  if (overlay::IsOpen(overlay::FILM) && TakesInput("obj_int_dialog_video_skip")) int_dialog_video::SkipClick();
  if (overlay::IsOpen(overlay::STORY_PICTURE)) {
    if (TakesInput("obj_int_dialog_story_skip"))
      int_dialog_story::SkipClick();
    else if (TakesInput("obj_int_dialog_story_continue"))
      int_dialog_story::ContinueClick();
  }
  if (!overlay::IsOpen(overlay::DIALOGUE)) return;
  // With the default game_prg_repeats_count of 100, counts 0 to 49 send a middle click; from 50 on
  // the skip operation is called directly instead.
  if (run->BotIsGameLocked_count < settings->game_prg_repeats_count / 2)
    BotMouseClick(MIDDLE);
  else
    common_impl::DialogCharacterSkipClick();
}

bool BotIsInPrgPlace(const string& element) {
  const Hint* h = FindHint(element);
  return h && PlaceOf(*h) == BotGetCurrentPlace();
}

// Old lights are deleted before the press, so that the count at the end covers this press alone. A
// shortfall is only logged; the bot goes on.
void press_hint(const string& element) {
  common_impl::DeleteHintFx();
  interface::ButtonHintReload(0);
  common_impl::ButtonHint_Click(true);
  // BotIsInPrgPlace has to be tested first: it is true only if a record was found, and the
  // dereference after it relies on that.
  if (!BotIsInPrgPlace(element) || FindHint(element)->ask_panel) return;  // a task list has lights of its own
  // A "use" element should light up two objects, any other element one.
  if (common_impl::CountHintFx() < (element.starts_with("use") ? 2 : 1))
    common::LogTrace(common::LOG_UNKNOWN, "\n\n ERROR: " + element + " >> HINT OBJ NOT FOUND \n\n");
}

// Depth first: a matching child wins over its own descendants, and a whole branch is searched
// before the next sibling. "" means no match.
string first_below(const string& object, const string& start) {
  for (const auto& child : scene::children(object))
    if (const string found = child.starts_with(start) ? child : first_below(child, start); !found.empty()) return found;
  return "";
}

string click_collectible(const string& place) {
  const string stem = "spr_" + common::GetObjectName(place);
  // In a close-up the piece may lie at any depth and the first match alone is tried. On a screen
  // the direct children are tried in turn until one accepts the click.
  if (common::IsInSubRoom()) {
    const string piece = first_below(place, stem + "_screensaver_");
    return BotTryObjClick(piece) ? piece : "";
  }
  for (const auto& child : scene::children(place))
    if (child.starts_with(stem + "_collect_") && BotTryObjClick(child)) return child;
  return "";
}

// What the hint would show now in a hidden-object scene.
Value::List CreateHintTable() {
  Value::List entries;
  // The panels answer by a message, not by a return value. It has to arrive during the calls
  // below, as entries is read straight after them. The listener holds a reference to this local,
  // so it must be unsubscribed before the return.
  const int listener = messages::subscribe("Command_Effect_ShowHoHint",
                                           [&entries](const Value& shown) { entries = shown["hint"].list(); });
  interface::TaskPanelHoHintShow();
  if (entries.empty()) interface::ItemPanelHoHintShow();
  messages::unsubscribe(listener);
  return entries;
}

// obj_attic_use_key divides into four pieces with "use" as the third, so it counts; obj_attic_key
// has three pieces and doesn't.
bool is_use_place(const string& object) {  // obj_<scene>_use_<thing>
  const auto pieces = ld::StringDivide(object);
  return pieces.size() > 3 && pieces[0] == "obj" && pieces[2] == "use";
}

bool click_find(const string& object) {
  if (!BotTryObjClick(object)) return false;
  // A find may open a note, which would cover the scene. It is looked for once the click has had
  // its moment, and a click in the corner answers it.
  motion::Wait(MOMENT, [] {
    if (common_impl::IsNoteOpen()) BotMouseClick({1, 1});
  });
  return true;
}

}  // namespace

string BotGetCurrentPlace() {
  // Asked from the top layer down: an open item view hides the close-up or screen it was opened
  // over, and BotTryGoTo has to leave it first.
  if (const string view = interface::GetCurrentInv(); !view.empty()) return view;
  return common::IsInSubRoom() ? common::GetCurrentSubRoom() : common::GetCurrentRoom();
}

string PlaceOf(const Hint& h) { return h.zz.empty() ? h.room : h.zz; }

bool BotIsGameLocked() {
  const bool locked = state->BotLockNow || int_lock::IsLocked() || overlay::IsTelling() || overlay::IsChanging();
  if (locked) move_telling_on();
  return locked;
}

bool BotTryMapClose() {
  if (!int_map::IsOpen()) return false;
  // The button is tried first, and the map is closed directly if it refuses. Either way the step
  // is used up, hence true.
  if (!BotTryObjClick("obj_map_btn_close")) int_map::Close();
  return true;
}

bool BotTryMapOpen(const string& element) {
  int& count = run->BotTryMapOpen_params[{element, BotGetCurrentPlace()}];
  if (count >= settings->map_open) return false;
  const bool clicked = BotTryObjClick("obj_int_button_map_button");
  // A refused click sets the count to INT_MAX, which bars the map for this element at this place
  // until the next start. With map_open at 2, two accepted clicks are the limit; the default 0
  // turns this off.
  count = clicked ? count + 1 : INT_MAX;
  return clicked;
}

bool BotTryForceQuit(const string& element) {
  auto& quit = game_data.bot.force_quit;
  // The record lies in game_data, not in run, because it must outlive the switch to the menu;
  // resume reads the chapter from it. A different element counts from 0 again. With force_quit at
  // 2 the stored count goes 1, 2, and a third quit is refused.
  const int count = quit && quit->prg == element ? quit->count : 0;
  if (count >= settings->force_quit) return false;
  quit = {element, count + 1, game_data.current().common.chapter};
  common::LevelSwitch("menu", "game");
  return true;
}

bool BotTryHoDialogClick() { return TakesInput("int_dialog_ho") && BotTryObjClick("obj_int_dialog_ho_root"); }

bool BotTryClickHoObj() {
  const Value::List hint = CreateHintTable();
  // One entry is a thing to click; two are a thing and the place it is used on.
  if (hint.size() == 1) return click_find(hint[0]["obj_name"].text());
  if (hint.size() != 2) return false;
  const string first = hint[0]["obj_name"].text(), second = hint[1]["obj_name"].text();
  const double limit = settings->clicks_before_stop;
  if (hint[0]["itempanel"].truth()) {  // the panel may have to page to it first
    // The drag comes a moment later, so true is returned before its outcome is known. The names
    // are captured by value because these locals are gone by then.
    motion::Wait(MOMENT, [=] { BotTryObjUse(first, second, limit); });
    return true;
  }
  // The pair may come in either order, so the name that reads as a use place becomes the target.
  // If neither does, nothing is done.
  if (is_use_place(first)) return BotTryObjUse(second, first, limit);
  return is_use_place(second) && BotTryObjUse(first, second, limit);
}

bool BotTryHint(const string& element) {
  if (!settings->hint_on_step || !TakesInput("int_button_hint") || overlay::IsOver(overlay::PRIZE)) return false;
  if (int_dialog_hint::IsShown()) return BotTryObjClick("obj_int_dialog_hint_teleport"), true;
  const std::pair now = {element, BotGetCurrentPlace()};
  // The exchange stores the new pair and compares the old one, so the hint isn't pressed twice
  // running for the same element at the same place.
  if (std::exchange(run->last_hint, now) == now) return false;
  press_hint(element);
  // Zero takes the picture at once, a positive value after that many seconds, and a negative one,
  // the default, not at all.
  if (settings->hint_screenshot_time == 0) BotMakeScreenshot();
  if (settings->hint_screenshot_time > 0) Later(settings->hint_screenshot_time, BotMakeScreenshot);
  return true;
}

bool BotTrySkipMg() {
  if (!TakesInput("int_button_skip") || common_impl::GetCurrentMgName().empty()) return false;
  // For deploy_inv_box the module "box" is called. Elsewhere the current place is asked first,
  // then the room around it.
  const string place = BotGetCurrentPlace(), VIEW = "deploy_inv_";
  if (place.starts_with(VIEW)) return modules::Call(place.substr(VIEW.size()), "Skip");
  return modules::Call(place, "Skip") || modules::Call(common::GetCurrentRoom(), "Skip");
}

void BotTryMakeScreenshot() {
  // The counter moves only while the setting is positive. At 5, four calls return here and the
  // fifth starts the count again and takes the picture.
  if (settings->screenshot_steps_wait <= 0 || ++run->BotTryMakeScreenshot_stepCounter < settings->screenshot_steps_wait)
    return;
  run->BotTryMakeScreenshot_stepCounter = 0;
  BotMakeScreenshot();
}

string BotTryGetCollects(const string& element) {
  if (!interface::GetCurrentInv().empty() || std::exchange(state->last_searched_for, element) == element) return "";
  const string place = BotGetCurrentPlace();
  const bool wanted = common::IsInSubRoom() ? settings->get_screensaver : settings->get_collect;
  // The place is entered only when the setting wants it, and even if nothing gets clicked there,
  // so it is searched once. As searched is in state, a stop and a new start don't repeat it.
  return wanted && state->searched.insert(place).second ? click_collectible(place) : "";
}

}  // namespace botcontroller
