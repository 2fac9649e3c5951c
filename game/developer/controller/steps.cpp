// A step does one thing at most, and sees to it that the next one follows: first it clears what is in the way, then it
// works on the next element.
#include <utility>

#include "developer/controller/controller.h"
#include "developer/controller/order.h"
#include "platform/developer.h"
#include "platform/device.h"
#include "platform/keys.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/int_tutorial.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"

namespace botcontroller {

using namespace bot;
using common_impl::Hint;
using std::string;

namespace {

constexpr int FLIGHT_STEPS = 3;  // that an object may fly before the hand lets go of it
constexpr scene::Point FAR_AWAY = {9999, 9999};

// The pause is a multiple of settings->step_wait: a factor of 3 triples it, 0.5 halves it. BotStep
// is handed to Later and not called here, so the chain doesn't nest one step inside another.
void BotStepWait(double factor = 1) { Later(settings->step_wait * factor, BotStep); }

// The way past an element that can't be worked on. A handler comes first, then Force if skipping
// is allowed, and otherwise the room's own DialogHo_Show_Custom. If that call fails too, the bot
// stops and no further step is scheduled.
void BotStepSkip(const string& element) {
  if (Execute(state->StackHandler_events, element)) return BotStepWait();
  if (settings->allow_skip)
    Force(element);
  else if (!modules::Call(common::GetCurrentRoom(), "DialogHo_Show_Custom"))
    return BotStop("no way on to " + element + " in " + BotGetCurrentPlace());
  BotStepWait();
}

// When BotTryForceQuit returns true, nothing is scheduled from here.
void quit_or_wait(const string& element, double factor = 1) {
  if (!BotTryForceQuit(element)) BotStepWait(factor);
}

void end_of_chapter(const string& why) {
  // F4 is pressed only if the bonus is enabled, auto_bonus is set and the "std" progress is being
  // played; otherwise the bot stops with the reason given.
  if (!state->bonus_enabled || !settings->auto_bonus || prg::current != "std") return BotStop(why);
  developer::key(keys::F(4));
}

// ---- What a hint record asks for. A record of any other kind ends the chain, unless a handler takes it.

void use(const string& element, const Hint& h) {
  if (element.starts_with("win_")) {
    if (!BotTryObjClick(h.inv_obj)) return BotStepSkip(element);
    // The second click waits for the first to take effect. The lambda runs after this function has
    // returned, so it holds copies of element and h, not references.
    return Later(MOMENT, [=] { BotTryObjClick(h.use_place) ? BotStepWait(2) : BotStepSkip(element); });
  }
  if (!element.starts_with("use_")) return;
  // If the object can't be shown yet, or the place took a plain click, the step ends here and the
  // same element is judged afresh by the next one.
  if (!BotInvObjShow(h.inv_obj) || BotTryUsePlaceClick(h.use_place)) return BotStepWait();
  if (!BotTryObjUse(h.inv_obj, h.use_place, settings->clicks_before_stop, [=] { quit_or_wait(element); }))
    BotStepSkip(element);
}

void click(const string& element, const Hint& h) {
  const string kind = common::GetObjectPrefix(element);
  if (kind == "clk" || kind == "opn" || kind == "use")
    return BotTryObjClick(h.use_place) ? quit_or_wait(element) : BotStepSkip(element);
  if (kind == "see") {
    if (!BotTryObjClick("obj_int_dialog_video_skip")) int_dialog_video::SkipClick();
    return BotStepWait();
  }
  if (element.starts_with("win_mg")) return BotTrySkipMg() ? quit_or_wait(element, 3) : BotStepSkip(element);
  // Tried before the plain click below; if there is nothing to skip, a "win" element falls through
  // to that click.
  if (kind == "win" && !IsMiniHoWin(element) && BotTrySkipMg()) return quit_or_wait(element, 2);
  if (kind == "win" || kind == "dlg") BotTryObjClick(h.use_place) ? BotStepWait() : BotStepSkip(element);
}

void act(const string& element, const Hint& h) {
  // A setting for this very element leaves it to a person: the bot only waits two steps' time and
  // looks again, and the action handlers aren't asked.
  const bool by_hand = !device::setting("bot.clicker." + element).empty();
  if (by_hand || Execute(state->ActionHandler_events, element)) return BotStepWait(2);
  if (BotTryTouch()) return BotStepWait(1.5);
  switch (h.type) {
    case Hint::GET: return BotTryObjClick(h.get_obj) ? quit_or_wait(element) : BotStepSkip(element);
    case Hint::USE: return use(element, h);
    case Hint::CLICK: return click(element, h);
    case Hint::WIN: developer::key(keys::SPACE); return BotStepWait();
    case Hint::GO:
    case Hint::GET_SECRET: return;
  }
}

// Returns true exactly when it has stopped the bot, so that follow_record leaves without acting.
// An element "win_x" in "rm_y" counts as a puzzle; "win_x_ho", or the same element in a room
// "ho_y", doesn't.
bool BotStopOnMg(const string& element) {
  const bool puzzle =
      element.starts_with("win") && !element.ends_with("ho") && !common::GetCurrentRoom().starts_with("ho");
  if (settings->stop_on_mg && puzzle) BotStop("at the puzzle " + element);
  return settings->stop_on_mg && puzzle;
}

void follow_record(const string& element, const Hint& h) {
  // Going there takes a step of its own; the record is acted on once BotTryGoTo has nothing left
  // to do.
  if (BotTryGoTo(PlaceOf(h))) return BotStepWait(h.room.starts_with("mg_") || h.room.starts_with("ho_") ? 3 : 1);
  if (BotStopOnMg(element)) return;
  act(element, h);
  BotTryMakeScreenshot();
}

// To be there is all; it has a step's time to take effect.
void enter(const string& element) {
  const string name = common::GetObjectName(element), place = (scene::exists("rm_" + name) ? "rm_" : "ho_") + name;
  const bool moved = BotTryGoTo(place);
  // Remembers a place only if the move failed. The first failure stores it and waits, a second one
  // in a row for the same place leads to a skip, and a successful move clears the memory.
  const bool tried = std::exchange(run->BotStep_BotTryGoTo_last, moved ? "" : place) == place;
  !moved&& tried ? BotStepSkip(element) : BotStepWait();
}

void work_on(const string& element) {
  if (element.find("screensavers") != element.npos || element.find("collectibles") != element.npos)
    return BotStepSkip(element);
  if (BotTryHoDialogClick() || BotTryMapOpen(element)) return BotStepWait();
  // The record is copied, so it stays intact whatever the handlers and clicks do to the one that h
  // points to.
  if (const Hint* h = FindHint(element)) return follow_record(element, Hint(*h));
  if (element.starts_with("opn_")) return enter(element);
  if (!settings->no_hint_skip) return BotStepSkip(element);
  run->BotNoHintSkips.insert(element);
  BotStepWait();
}

// ---- What may be in the way

void wait_for_lock() {
  // With a maximum of 5, five locked steps just wait; from the sixth on, each one needs a lock
  // handler to accept it, or the bot stops. BotStep zeroes the count as soon as the game is
  // unlocked.
  if (++run->BotIsGameLocked_count <= settings->game_lock_check_max ||
      Execute(state->LockHandler_events, state->Bot_prg_previous))
    return BotStepWait();
  BotStop("the game stays locked after " + state->Bot_prg_previous);
}

bool answer_tutorial() {
  if (!int_tutorial::GetTutorialActive()) return false;
  const string button = settings->tutorial_skip ? "obj_int_tutorial_buttons_right" : "obj_int_tutorial_buttons_left";
  // If the button can't be clicked, its press handler is called directly. The step counts as used
  // while the tutorial is active, whichever way worked.
  if (!BotTryObjClick(button))
    if (const auto press = scene::handler(button, &scene::Change::press)) press();
  return true;
}

bool BotIsStepChainLocked(const string& element) {
  if (element.empty()) return false;
  // A new element starts the count again. With a limit of 3, the first three visits pass and the
  // fourth reports the chain as locked, as does each later visit until the element changes.
  if (std::exchange(run->stuck_on, element) != element) run->repeats = 0;
  return ++run->repeats > settings->game_prg_repeats_count;
}

bool BotIsAnyObjDraging() { return !scene::children("flights").empty(); }

// Three steps in a row may wait for a flight, and the third also releases the pointer. The fourth
// call returns false, so that a stuck object can't hold up the chain; BotStep then sets the count
// back.
bool wait_for_flight() {
  int& steps = run->BotStep_obj_in_transporter_steps;
  if (steps == FLIGHT_STEPS || !BotIsAnyObjDraging()) return false;
  if (++steps == FLIGHT_STEPS) developer::pointer_up(FAR_AWAY);
  return true;
}

// One that is still there after a moment is looked for again.
void check_pick_up(const string& object) {
  // The place is noted now, as the bot may be elsewhere when the check runs.
  Later(MOMENT, [object, place = BotGetCurrentPlace()] {
    if (TakesInput(object)) state->searched.erase(place);
    BotStepWait(TakesInput(object) ? 0.5 : 1);
  });
}

}  // namespace

// Each check returns once it has used the step, so their order is their priority: the end, the
// lock, then map, tutorial and task dialog, and only then the element itself.
void BotStep() {
  if (IsGameOver()) return end_of_chapter("at the end");
  if (BotIsGameLocked()) return wait_for_lock();
  run->BotIsGameLocked_count = 0;
  if (BotTryMapClose() || answer_tutorial()) return BotStepWait();
  if (TakesInput("obj_int_dialog_task"))
    return BotTryObjClick("obj_int_dialog_task") ? BotStepWait() : BotStop("the goal can't be put away");

  const string element = BotGetNextProgressName();
  // These come before the repeats are counted, so a step that a handler or the hint takes doesn't
  // bring the element closer to being skipped.
  if (Execute(state->ForceHandler_events, element) || BotTryHint(element)) return BotStepWait();
  if (BotIsStepChainLocked(element)) return BotStepSkip(element);
  if (wait_for_flight()) return BotStepWait();
  // Asked before the test for an empty name, so things lying about are still collected when no
  // element is left.
  if (const string found = BotTryGetCollects(element); !found.empty()) return check_pick_up(found);
  run->BotStep_obj_in_transporter_steps = 0;
  if (element.empty()) return end_of_chapter("no element is left");
  work_on(element);
  // Kept for wait_for_lock, which passes it to the lock handlers and names it when the bot stops.
  state->Bot_prg_previous = element;
}

}  // namespace botcontroller
