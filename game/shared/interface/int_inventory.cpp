#include "shared/interface/int_inventory.h"

#include <algorithm>
#include <set>
#include <vector>

#include "levels/common/mod_common_impl.h"
#include "platform/device.h"
#include "platform/input.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"

namespace int_inventory {

using scene::Handler;

namespace {

constexpr char ROW[] = "obj_int_inventory", BACK[] = "spr_int_inventory", PARKED[] = "int_inventory_items_hub";
constexpr char CLOSE_TIMER[] = "tmr_int_inventory_items_move", OPEN_TIMER[] = "int_inventory_timer_active_portable";
constexpr double CLOSE_DELAY = 0.1, OPEN_TIME = 10;

struct Slot {
  std::string item;
  int position = 0;                                      // -1: left of the view; as many as are visible: right of it
  int count = 0;                                         // copies added since it came
  Handler end = {};                                      // follows the arrival of any copy
  Handler drag_start = {}, drop = {}, enter = {}, leave = {};    // the item's own; the strip's run them
};

struct State {
  std::vector<Slot> slots;                               // as they came
  int left = 0, visible = int_inventory_impl::SLOTS;     // the first one in view, and how many are
  bool autohide = true, opened = false, mouse_over = false, moving = false;
  std::string dragged;
  std::set<std::string> flying;                          // carriers on their way in, items on their way back
};
State state;

auto find(const std::string& item) {
  return std::find_if(state.slots.begin(), state.slots.end(), [&](const Slot& s) { return s.item == item; });
}

std::string node(const char* part, const std::string& item) {
  return part + ("_int_inventory_" + common::GetObjectName(item));
}
std::string slot_of(const std::string& item) { return node("hub", item); }
std::string place_of(const std::string& item) { return node("sub", item); }
std::string holder_of(const std::string& item) { return node("itm", item); }

void run(const Handler& handler) {
  if (const Handler copy = handler) copy();              // it may remove the slot that it stands in
}

// ---- Opening and closing

void close_if_idle() {
  if (!state.opened || !state.autohide || state.mouse_over || !state.flying.empty() || !state.dragged.empty()) return;
  state.opened = false;
  scene::set(OPEN_TIMER, {.playing = false});
  int_inventory_impl::HideAnim([] { scene::set(BACK, {.input = true}); });
}

// ---- The row

int position(int index) { return std::clamp(index - state.left, -1, state.visible); }

// The least paging that brings a slot into view.
int left_for(int index) { return std::clamp(state.left, index + 1 - state.visible, index); }

void enable_arrow(const std::string& side, bool on) {
  scene::set("obj_int_inventory_btn_" + side, {.input = on});
  scene::set("spr_int_inventory_btn_" + side + "_na", {.visible = !on});
}

void move_slots() {
  using int_inventory_impl::Move;
  const auto in_view = [](int p) { return p > -1 && p < state.visible; };
  for (size_t i = 0; i < state.slots.size(); ++i) {
    Slot& slot = state.slots[i];
    const int from = std::exchange(slot.position, position(int(i))), to = slot.position;
    const Move move = from == to ? Move::STAY : !in_view(to) ? Move::LEAVE : in_view(from) ? Move::STAY : Move::ENTER;
    int_inventory_impl::ItemMoveAnim(slot_of(slot.item), move, to, [] { state.moving = false; });
  }
  state.moving = !state.slots.empty();
  enable_arrow("left", state.left > 0);
  enable_arrow("right", state.left + state.visible < int(state.slots.size()));
  scene::set(CLOSE_TIMER, {.playing = false});           // who pages doesn't want it to close
}

void page_to(int left) {
  if (std::exchange(state.left, left) != left) move_slots();
}

// ---- Taking an item out, and its way back

void start_drag(const std::string& item) {
  const auto slot = find(item);
  if (slot == state.slots.end() || state.flying.contains(item)) return;
  state.dragged = item;
  scene::set(item, {.input = false});
  input::set_cursor(CURSOR_NULL);
  int_inventory_impl::ItemDragAnim(holder_of(item), place_of(item), [item] { scene::set(item, {.input = true}); });
  run(slot->drag_start);
}

void end_drag(const std::string& item) {
  scene::stop_flight(scene::Flight::INVENTORY_TO_POINTER, holder_of(item));
  state.dragged.clear();
  input::set_cursor(CURSOR_DEFAULT);
}

void drop(const std::string& item) {
  const auto slot = find(item);
  if (slot == state.slots.end() || state.dragged != item) return;
  scene::stop_flight(scene::Flight::INVENTORY_TO_POINTER, holder_of(item));
  scene::set(item, {.input = false});
  run(slot->drop);
  if (state.dragged != item) return;                     // it has been used, and is gone
  end_drag(item);
  state.flying.insert(item);
  int_inventory_impl::ItemDropAnim(holder_of(item), place_of(item), [item] {
    state.flying.erase(item);
    scene::set(item, {.input = true});
    Hide(false);
  });
}

// ---- Slots

void take_over_handlers(Slot& slot) {                    // an item that opens is used from within
  using scene::Change;
  const std::string item = slot.item, holder = holder_of(item);
  slot.drag_start = scene::handler(item, &Change::drag_start);
  slot.drop = scene::handler(item, &Change::drop);
  slot.enter = scene::handler(item, &Change::enter);
  slot.leave = scene::handler(item, &Change::leave);
  scene::set(item, {.draggable = !scene::exists("deploy_" + item),
                    .enter = [=, then = slot.enter] {
                      int_inventory_impl::ItemMouseEnterAnim(holder);
                      run(then);
                    },
                    .leave = [=, then = slot.leave] {
                      int_inventory_impl::ItemMouseLeaveAnim(holder);
                      run(then);
                    },
                    .drag_start = [=] { start_drag(item); },
                    .drop = [=] { drop(item); }});
}

void build(Slot& slot, int index) {
  using scene::Kind;
  slot.position = position(index);
  scene::create(Kind::NODE, slot_of(slot.item), {.x = int_inventory_impl::SlotPosition(slot.position)}, ROW);
  scene::create(Kind::NODE, place_of(slot.item), {}, slot_of(slot.item));
  scene::create(Kind::NODE, holder_of(slot.item), {.depth = 13}, place_of(slot.item));
  int_inventory_impl::ItemRest(holder_of(slot.item));
  scene::attach(slot.item, holder_of(slot.item));
  scene::set(slot.item, {.x = 0, .y = 0, .input = true});
}

void fly_in(const Slot& slot, const std::string& object, const std::string& picture) {
  const std::string item = slot.item, carrier = node("fly", item) + "_" + std::to_string(slot.count);
  const scene::Point from = scene::position_in(object, interface::TOP);
  scene::create(scene::Kind::NODE, carrier, {.x = from.x, .y = from.y, .input = false}, interface::TOP);
  scene::attach(object, carrier);
  scene::set(object, {.x = 0, .y = 0});
  state.flying.insert(carrier);
  const bool first = slot.count == 1;
  if (first) scene::set(place_of(item), {.scale_x = 0, .scale_y = 0});           // seen once the object has arrived
  int_inventory_impl::ItemFlyAnim({carrier, object, picture, item, place_of(item), first}, [=] {
    scene::remove(carrier);
    if (const auto arrived = find(item); arrived != state.slots.end()) run(arrived->end);
    state.flying.erase(carrier);
    Hide();
  });
}

}

void Init() {
  state = {};
  const int slots = atoi(device::setting("inventory_slots").c_str());
  if (slots > 0) state.visible = std::min(slots, int_inventory_impl::SLOTS);
  int_inventory_impl::Init(state.visible);
  move_slots();
}

void Show(bool mouse_over) {
  state.mouse_over = mouse_over;
  if (state.opened || (state.autohide && !mouse_over && state.flying.empty())) return Hide(false);
  state.opened = true;
  scene::set(BACK, {.input = false});
  int_inventory_impl::ShowAnim([] {
    scene::set(BACK, {.input = true});
    motion::After(OPEN_TIMER, OPEN_TIME, [] { Hide(false); });
  });
}

void Hide(std::optional<bool> mouse_over) {
  if (mouse_over) state.mouse_over = *mouse_over;
  motion::After(CLOSE_TIMER, CLOSE_DELAY, close_if_idle);
}

bool IsOpened() { return state.opened; }

void SetAutohide(bool on, bool force) {
  state.autohide = on;
  if (on || !force) return;
  state.opened = true;
  int_inventory_impl::ForceShow();
}

bool GetAutohide() { return state.autohide; }

void AddObject(const std::string& item, const std::string& object, const std::string& picture, Handler end) {
  const bool flies = scene::exists(object) && !device::level_loading();
  scene::set(object, {.input = false});
  if (!flies) scene::remove(object);
  const int index = int(find(item) - state.slots.begin());
  const bool first = index == int(state.slots.size());
  if (first) state.slots.push_back({.item = item});
  Slot& slot = state.slots[size_t(index)];
  ++slot.count;
  slot.end = std::move(end);
  state.left = left_for(index);
  if (first) {
    take_over_handlers(slot);
    build(slot, index);
  }
  if (flies) fly_in(slot, object, picture);
  else run(slot.end);
  Show();
  move_slots();
}

void DeleteObject(const std::string& item) {
  const auto slot = find(item);
  if (slot == state.slots.end()) return;
  if (state.dragged == item) end_drag(item);
  state.flying.erase(item);
  scene::attach(item, PARKED);
  scene::set(item, {.enter = slot->enter, .leave = slot->leave, .drag_start = slot->drag_start, .drop = slot->drop});
  scene::remove(holder_of(item));                        // it may be flying
  scene::remove(slot_of(item));
  if (state.left > 0 && slot - state.slots.begin() < state.left + state.visible) --state.left;
  state.slots.erase(slot);
  move_slots();
  Hide();
}

bool HasObject(const std::string& item) { return find(item) != state.slots.end(); }

void ShowObject(const std::string& item) {
  const auto slot = find(item);
  if (slot != state.slots.end()) page_to(left_for(int(slot - state.slots.begin())));
}

void ArrowClick(int step) {
  const int last = std::max(0, int(state.slots.size()) - state.visible);
  if (!state.moving) page_to(std::clamp(state.left + step, 0, last));
}

}
