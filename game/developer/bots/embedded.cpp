// Each step makes one move and says how long that takes; the next one looks at the game afresh.
#include "developer/bots/embedded.h"

#include <utility>

#include "developer/bots/hands.h"
#include "developer/bots/run.h"
#include "developer/progress.h"
#include "platform/developer.h"
#include "platform/device.h"
#include "platform/keys.h"
#include "shared/interface/int_tutorial.h"
#include "shared/interface/int_window.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/overlay.h"

namespace embedded_bot {

using namespace bot;
using common_impl::Hint;
using std::string;

namespace {

constexpr double BOT_STEP_WAIT = 4, SPEED = 5, MOMENT = 1;
constexpr int BOT_CLICKS_BEFORE_STOP = 6, FUTILE_TRIES = 10, CLICKS_BEFORE_FORCE = 10, STEPS_BEFORE_BLOCK = 30;
// Where nothing lies that a click would harm: it moves a dialogue on, it closes a close-up.
constexpr scene::Point BESIDE_ALL = {1124, 41}, CORNER = {0, 0}, IN_THE_ROOM = {500, 500};

struct State {
  string target_name;
  bool hint_target = false;  // it hasn't been clicked yet
  string HINT_NAME;          // the last one that was
  int clicks_before_skip = 0;
  int CLICKS_BEFORE_NEW_TRY = 0;  // futile tries since then
  string BotBreakPrg;
  Value finds;         // of that element: a long search is no block
  int CountBreak = 0;  // further steps on that element
  double busy = 0;     // seconds that this step's move takes
};
PerLevel<State> state;

void BotStop() {
  device::trace("BotStop");
  GiveUp();
}

// Counts futile tries up to ten; one more after that wraps to zero, as a success does. So 9
// becomes 10, and 10 becomes 0 either way. Callers act on the exact value ten.
void CountClick(bool futile) {
  int& tries = state->CLICKS_BEFORE_NEW_TRY;
  tries = futile && tries < FUTILE_TRIES ? tries + 1 : 0;
}

// For a move in two parts. busy pushes the next step back by the same moment, so the second click
// comes after 1 second and the next step after 1 + 4.
void in_a_moment(scene::Handler click) {
  state->busy = MOMENT;
  Later(MOMENT, std::move(click));
}

// ---- Moves

void press_hint() {
  developer::key('H');
  ClickOn("obj_int_button_hint_button");
}

void force_next() {
  // Tutorial elements are passed over, and the first other one that is undone is forced. With none
  // left nothing happens.
  for (const string& element : cheater::GetProgressNames())
    if (cheater::IsUndone(element) && !element.starts_with("tutorial_")) return Force(element);
}

// Clicks on one target are counted in a row, and another target starts again from zero. The tenth
// click on the same one forces the next element and sets the count back, but the target is still
// clicked afterwards.
void click_target(const string& target) {
  if (std::exchange(state->HINT_NAME, target) != target) state->clicks_before_skip = 0;
  if (++state->clicks_before_skip == CLICKS_BEFORE_FORCE) {
    state->clicks_before_skip = 0;
    force_next();
    if (common::IsInSubRoom()) {
      developer::key('H');
      BotMouseClick(CORNER);
    }
  }
  ClickOn(target);
}

// Works over two steps. Without a fresh target it presses the hint button, whose light reports an
// object through SetHintTarget; the next call clicks that object and uses the target up. At ten
// futile tries it makes no move and just starts the count again.
void HintAction() {
  if (state->CLICKS_BEFORE_NEW_TRY == FUTILE_TRIES) return CountClick(false);
  if (!state->hint_target) {
    press_hint();
    return CountClick(true);
  }
  // A close-up's button is answered with a click in the corner. It bypasses click_target, so it
  // doesn't count towards forcing an element.
  if (const string target = state->target_name; target.starts_with("obj_int_frame_subroom_button"))
    BotMouseClick(CORNER);
  else
    click_target(target);
  state->hint_target = false;
  CountClick(false);
}

void MG_skip(const string& element) {
  device::trace("Skip MG.." + element);
  developer::key('S');
  in_a_moment([] { ClickOn("obj_int_button_skip_button"); });
}

// ---- What a hint record asks for

void begin_anew(const string& element, const Hint& h) {
  device::trace("Reset");
  BotMouseClick(CORNER);
  if (element.starts_with("dlg_")) return ClickOn(h.zz_gate);
  // The item belongs in the room itself, yet a close-up is still open, so the corner is clicked
  // once more.
  if (h.type == Hint::USE && common::IsInSubRoom() && h.zz.empty()) return BotMouseClick(CORNER);
  // Must come before HintAction, which at a count of ten would reset it and do nothing else.
  CountClick(false);
  if (element.starts_with("win_")) HintAction();
}

void click(const string& element, const Hint& h) {
  if (element.starts_with("dlg_")) return overlay::IsOver(overlay::DIALOGUE) ? BotMouseClick(BESIDE_ALL) : HintAction();
  // The place is clicked directly if it is on an item, or in the close-up that is open now.
  // Otherwise the hint button leads there.
  const bool there = h.where == Hint::ITEM || (!h.zz_gate.empty() && common::GetCurrentSubRoom() == h.zz);
  there ? ClickOn(h.use_place) : HintAction();
}

void use(const Hint& h) {
  if (h.where == Hint::ITEM) {
    // While the item is still on its way into view, this step does nothing more. Once BotTryObjUse
    // declines, the item is dragged all the same.
    if (BotInvObjShow(h.inv_obj) && !BotTryObjUse(h.inv_obj, h.use_place, BOT_CLICKS_BEFORE_STOP))
      TryObjDragDrop(h.inv_obj, h.use_place);
    return;
  }
  if (common::GetCurrentRoom() != h.room || common::GetCurrentSubRoom() != h.zz) return HintAction();
  press_hint();  // which brings the item into view
  // With an item that can be taken and both counts at zero, steps 1 to 6 drag it, 7 to 9 just
  // press the hint, and the tenth begins anew.
  BotTryObjUse(h.inv_obj, h.use_place, BOT_CLICKS_BEFORE_STOP);
}

void win(const string& element, const Hint& h) {
  if (h.zz.starts_with("ho_")) {
    // The hint has to lead into the search's room first, since the key and the click below are
    // meant for that screen.
    if (common::GetCurrentRoom() != h.zz) return HintAction();
    device::trace("Skip HO...");
    developer::key(keys::SPACE);
    return in_a_moment([] { BotMouseClick(MIDDLE); });
  }
  if (h.ask_panel) return Force(element);  // a search in a close-up can't be skipped
  // The gate is clicked until the current room is an mg_ one; from then on the game is skipped.
  if (h.zz_gate.starts_with("gmg_") && !common::GetCurrentRoom().starts_with("mg_")) return ClickOn(h.zz_gate);
  MG_skip(element);
}

void follow_record(const string& element, const Hint& h) {
  // The step is taken as futile in advance; a click on a hint's target sets the count back to
  // zero. A step that goes on to press the hint button counts twice.
  CountClick(true);
  if (state->CLICKS_BEFORE_NEW_TRY == FUTILE_TRIES) return begin_anew(element, h);
  // The close-up of the item isn't open. Its own item, zz_gate, is brought into view, which takes
  // at least two steps, and then clicked.
  if (h.where == Hint::ITEM && interface::GetCurrentInv() != h.zz) {
    if (BotInvObjShow(h.zz_gate)) ClickOn(h.zz_gate);
    return;
  }
  if (h.type == Hint::CLICK) return click(element, h);
  if (h.type == Hint::USE) return use(h);
  if (h.type == Hint::WIN) return win(element, h);
  element.starts_with("dlg_") ? BotMouseClick(IN_THE_ROOM) : HintAction();
}

// ---- The step

// A run that the key has started goes on all the same.
void BotBreak(const string& element) {
  const ElementRecord* record = common_impl::FindRecord(element);
  const Value finds = record ? record->extra : Value();
  const bool same = std::exchange(state->BotBreakPrg, element) == element;
  // The exchange stands left of && so that finds is stored even when the element has changed;
  // behind `same` it would be skipped. The first step on an element counts 0, so the block is
  // reported on the 31st without progress, and just once, as 31 is no longer equal to 30.
  state->CountBreak = std::exchange(state->finds, finds) == finds && same ? state->CountBreak + 1 : 0;
  if (state->CountBreak != STEPS_BEFORE_BLOCK) return;
  device::trace("Game Block.." + element);
  BotStop();
}

// What lies over the game is dealt with first, and each such case returns. Those steps don't reach
// BotBreak, so a long film or tutorial isn't taken for a block.
void make_move(const string& element) {
  if (int_window::IsShown("wnd_dialog_common") && TakesInput("dialog_common_button_left"))
    return BotMouseClick(BESIDE_ALL);
  if (overlay::IsOver(overlay::FILM)) {
    device::trace("video");
    return developer::key('S');
  }
  if (int_tutorial::IsActive()) {
    device::trace("tutorial");
    return ClickOn("obj_int_tutorial_buttons_left");
  }
  if (int_dialog_hint::IsShown()) {
    state->CLICKS_BEFORE_NEW_TRY = 1;
    return ClickOn("obj_int_dialog_hint_teleport");
  }
  if (!common_impl::GetCurrentMgName().empty()) return MG_skip(element);
  BotBreak(element);
  if (element.starts_with("get_collect_")) return Force(element);
  const Hint* h = FindHint(element);
  // The record is copied, so that it outlasts whatever the move does to the hint table.
  h ? follow_record(element, Hint(*h)) : HintAction();
}

void BotStep() {
  // Neither return plans another step, so the chain ends here. BotBreakPrg still holds the last
  // element that reached BotBreak.
  if (IsGameOver() || room::GetCurrent() == "rm_credits") {
    BotLog("BotStep: GameOver, last lucky step do for progress '" + state->BotBreakPrg + "'");
    EndRun();
    return BotStop();
  }
  state->busy = 0;
  make_move(NextElement(cheater::GetProgressNames()));
  Later(state->busy + BOT_STEP_WAIT, BotStep);
}

void BotStart() {
  device::trace("BotStart");
  // Must come before BotStep: Later ties the next step to the run that is current when it is
  // called.
  BeginRun(SPEED);
  BotStep();
}

}  // namespace

void BotInit() { BotForceStart(BotStart); }

void BotStartStop() {
  if (!IsRunning()) return BotStart();
  EndRun();
  BotStop();
}

void SetHintTarget(const string& object) {
  state->target_name = object;
  state->hint_target = true;
}

}  // namespace embedded_bot
