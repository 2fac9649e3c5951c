/*
 * Turns the bots' moves into pointer events. A drag presses at the item, moves to the place and
 * waits, and then drop sets the item on the point and releases. BotTryObjUse decides whether an
 * item is dragged, waited for or switched on, from tries and refusals kept per level until
 * ResetHands clears them. The timers here aren't tied to a run; TryObjDragDrop ties just the
 * caller's follow-up to it.
 */
#include "developer/bots/hands.h"

#include <map>
#include <utility>

#include "developer/bots/run.h"
#include "platform/developer.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace bot {

namespace {

constexpr double DRAG_TIME = 0.65;
constexpr int REFUSALS = 3;  // of an item, after which it is switched on

struct State {
  std::string last_tried, BotInvObjShowed;
  int tries = 0;
  std::map<std::string, int> BotTryObjUse_activator;  // refusals by item
};
PerLevel<State> state;

bool BotIsObjDragNow(const scene::Name& object) { return IsBelow(object, "flights"); }

void carry(scene::Point from, scene::Point to, scene::Handler arrived) {
  developer::pointer_down(from);
  developer::pointer_move(to);
  motion::Wait(DRAG_TIME, std::move(arrived));
}

// The item lies right on the point as it is dropped, wherever it has been gripped.
void drop(const std::string& item, scene::Point at) {
  const auto before = scene::get(item);
  // The item may have gone during the drag; the pointer is released even so, or it would stay
  // pressed.
  if (!before) return developer::pointer_up(at);
  developer::pointer_move(at);
  // A node put at the point for a moment translates it from the root's coordinates into those of
  // the item's parent, which `set` below needs.
  const scene::Name SPOT = "bot_drop_spot";
  scene::create(scene::Kind::NODE, SPOT, {.x = at.x, .y = at.y, .input = false}, "root");
  const scene::Point there = scene::position_in(SPOT, scene::parent(item));
  scene::remove(SPOT);
  scene::set(item, {.x = there.x, .y = there.y});
  // If the drag has ended meanwhile, the item is gripped again where it has just been put, so that
  // the release below is a drop.
  if (!developer::drag_is_held()) developer::pointer_down(at);
  developer::pointer_up(at);
  scene::set(item, {.x = before->x, .y = before->y});
}

}  // namespace

void ResetHands() { *state = {}; }

void BotMouseClick(scene::Point at) {
  developer::pointer_down(at);
  developer::pointer_up(at);
}

void BotMouseDragDrop(scene::Point take, scene::Point to) {
  carry(take, to, [to] {
    auto carried = scene::children("flights");
    // Anything but a single flying object is ambiguous, and then nothing is dropped here.
    if (carried.size() != 1) return;
    if (carried[0].starts_with("itm_int_inventory_")) carried = scene::children(carried[0]);  // a slot's carrier
    if (!carried.empty()) drop(carried[0], to);
  });
}

void ClickOn(const scene::Name& object) {
  if (scene::exists(object)) BotMouseClick(scene::scene_position(object));
}

int BotClickLogger(const scene::Name& object) {
  // Tries on A, A, B, A give 0, 1, 0, 0: another object in between starts the count again.
  if (std::exchange(state->last_tried, object) != object) state->tries = 0;
  return state->tries++;
}

bool TakesInput(const scene::Name& name) {
  const auto object = scene::get(name);
  return object && object->input;
}

bool IsBelow(const scene::Name& object, const scene::Name& top) {
  const scene::Name parent = scene::parent(object);
  // Climbs parent by parent until `top` or the root's empty parent. An object isn't below itself.
  return !parent.empty() && (parent == top || IsBelow(parent, top));
}

bool BotInvObjShow(const std::string& item) {
  if (BotIsObjDragNow(item) || !interface::InventoryHas(item)) return true;
  if (!int_inventory::IsOpened()) interface::InventoryOpen();
  interface::InventoryShowObject(item);  // each time: what was taken meanwhile may have paged the strip
  // True from the second request in a row for the same item. Asking for A, B, A gives false each
  // time, as the strip has been moved in between.
  return std::exchange(state->BotInvObjShowed, item) == item;
}

bool BotTryObjUse(const std::string& item, const scene::Name& place, double limit, scene::Handler then) {
  const auto refuse = [](const std::string& missing) {
    BotLog("BotTryObjUse: '" + missing + "' does not exist");
    return false;
  };
  const auto object = scene::get(item);
  if (!object) return refuse(item);
  if (object->input && object->draggable) {
    // Comes before the count, so a missing place doesn't use up a try.
    if (!scene::exists(place)) return refuse(place);
    // With a limit of 6 the logger's 0 to 5 pass, and the seventh try in a row is declined.
    if (BotClickLogger(item) >= limit) return false;
    TryObjDragDrop(item, place, std::move(then));
    return true;
  }
  // The first three refusals are just counted; the fourth switches on input, or dragging if input
  // is there already. An item that lacks both gets dragging on the fifth. The count isn't set back
  // by a later success.
  if (state->BotTryObjUse_activator[item]++ >= REFUSALS) {
    BotLog("BotTryObjUse: the " + std::string(object->input ? "drag" : "input") + " of '" + item + "' is switched on");
    scene::set(item, object->input ? scene::Change{.draggable = true} : scene::Change{.input = true});
  }
  if (then) then();
  return true;
}

void TryObjDragDrop(const std::string& item, const scene::Name& place, scene::Handler then) {
  const scene::Point to = scene::scene_position(place);
  // An empty handler stays empty. Wrapped by InRun it would look set, and the call below would
  // reach a handler that isn't there.
  const scene::Handler go_on = then ? InRun(then) : then;
  carry(scene::scene_position(item), to, [=] {  // the hand lets go even if the run is over
    drop(item, to);
    if (go_on) go_on();
  });
}

}  // namespace bot
