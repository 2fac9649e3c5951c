// In the row stands a slot's node, in that the place where flights end, and in that the holder of the item.
#include "shared/interface/item_row.h"

#include <algorithm>

#include "platform/device.h"
#include "platform/input.h"
#include "shared/interface/widget.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace interface {

using scene::Channel, scene::Flight;

namespace {

constexpr double MOVE_TIME = 0.3, MOUSE_OVER_TIME = 0.15;

void run(const scene::Handler& handler) {
  if (const scene::Handler copy = handler) copy();  // it may remove the slot that it stands in
}

}  // namespace

// Starts the row afresh. The handlers made here and in Add keep a pointer to the row, so it must
// stay at its place in memory while they are in use.
void ItemRow::Init(const std::string& its_widget, const RowLook& its_look, const RowEvents& its_events) {
  *this = {};
  widget = its_widget;
  look = its_look;
  events = its_events;
  // A missing setting reads as 0 and means all slots of the look. A larger number is cut down to
  // those: 9 wanted of 7 gives 7.
  const int wanted = atoi(device::setting("inventory_slots").c_str());
  visible = wanted > 0 ? std::min(wanted, look.slots) : look.slots;
  // Centres the full row of the look: with 5 slots and a step of 100 the first is at -200 and the
  // last at 200. Fewer visible slots keep these places and leave the right end empty.
  const double first = -look.step * (look.slots - 1) / 2;
  scene::set("obj_" + widget, {.x = first});
  for (int i = 0; scene::exists("spr_" + widget + "_slot_" + std::to_string(i)); ++i)
    scene::set("spr_" + widget + "_slot_" + std::to_string(i), {.x = first + look.step * i, .visible = i < visible});
  const auto page = [this](int step) {
    // The furthest the row can be paged: 10 items with 6 visible give 4, and fewer items than
    // places give 0.
    const int last = std::max(0, int(slots.size()) - visible);
    if (!moving || !look.arrows_wait) page_to(std::clamp(left + step, 0, last));
  };
  BindButton("obj_" + widget + "_btn_left", [=] { page(-1); });
  BindButton("obj_" + widget + "_btn_right", [=] { page(1); });
  place();
}

ItemRow::Slots::iterator ItemRow::find(const std::string& item) {
  return std::find_if(slots.begin(), slots.end(), [&](const Slot& s) { return s.item == item; });
}

bool ItemRow::Has(const std::string& item) const {
  return std::any_of(slots.begin(), slots.end(), [&](const Slot& s) { return s.item == item; });
}

std::vector<std::string> ItemRow::GetItems() const {
  std::vector<std::string> items;
  for (const Slot& slot : slots) items.push_back(slot.item);
  return items;
}

// Not idle from the start of a drag until the item has landed in its place again.
bool ItemRow::IsIdle() const { return dragged.empty() && returning.empty(); }

// The names of a slot's nodes come from the object name, so two items in one row must differ in
// it.
std::string ItemRow::node(const char* part, const std::string& item) const {
  return part + ("_" + widget) + "_" + common::GetObjectName(item);
}
std::string ItemRow::GetPlace(const std::string& item) const { return node("sub", item); }

// ---- Slots

void ItemRow::Add(const std::string& item, bool into_view) {
  slots.push_back({.item = item});
  const int index = int(slots.size()) - 1;
  if (into_view) left = left_for(index);
  // Set before the slot is built and placed, so that a new item stands at its place from the start
  // while the others slide.
  slots.back().position = position(index);
  take_over_handlers(slots.back());
  build(slots.back());
  place();
}

void ItemRow::take_over_handlers(Slot& slot) {
  using scene::Change;
  // The item's own handlers are kept in the slot before those of the row replace them. The row's
  // handlers call them, and Remove gives them back. They hold the item by name and look its slot
  // up anew, since slots move in memory when others come or go.
  const std::string item = slot.item;
  slot.drag_start = scene::handler(item, &Change::drag_start);
  slot.drop = scene::handler(item, &Change::drop);
  slot.enter = scene::handler(item, &Change::enter);
  slot.leave = scene::handler(item, &Change::leave);
  const auto scale_and = [this, item](double to, const scene::Handler& then) {
    return [=, this] {
      scale(item, to);
      run(then);
    };
  };
  scene::set(item, {.draggable = true,
                    .enter = scale_and(look.scale_focus, slot.enter),
                    .leave = scale_and(look.scale, slot.leave),
                    .drag_start = [=, this] { start_drag(item); },
                    .drop = [=, this] { drop(item); }});
}

void ItemRow::build(const Slot& slot) {
  using scene::Kind;
  const std::string &item = slot.item, hub = node("hub", item), holder = node("itm", item);
  // An item added without being brought into view may lie past the right end, and then starts at
  // scale and opacity 0.
  const double seen = slot.position < visible;
  scene::create(Kind::NODE, hub, {.x = look.step * slot.position, .scale_x = seen, .scale_y = seen, .opacity = seen},
                "obj_" + widget);
  scene::create(Kind::NODE, GetPlace(item), {}, hub);
  scene::create(Kind::NODE, holder, {.depth = 13, .scale_x = look.scale, .scale_y = look.scale}, GetPlace(item));
  scene::attach(item, holder);
  scene::set(item, {.x = 0, .y = 0, .input = true});
}

void ItemRow::Remove(const std::string& item) {
  const auto slot = find(item);
  if (slot == slots.end()) return;
  // Noted before end_drag and the erasing below clear it. An item removed while it is held or
  // flying back still has to be reported as put down, to match the earlier `taken`.
  const bool out = dragged == item || returning.contains(item);
  if (dragged == item) end_drag();
  returning.erase(item);
  if (out) run(events.put_down);
  // The item outlives its slot: it leaves the holder before the row's nodes are removed, and gets
  // its own handlers back.
  scene::detach(item);
  scene::set(item, {.enter = slot->enter, .leave = slot->leave, .drag_start = slot->drag_start, .drop = slot->drop});
  scene::remove(node("itm", item));  // it may be flying
  scene::remove(node("hub", item));
  // Removing an item before or within the view pages back by one, so that no gap opens at the
  // right end. With 10 items, 6 visible and `left` at 4, it becomes 3, and the 9 that remain end
  // just at the last place. An item past the view changes nothing.
  if (left > 0 && slot - slots.begin() < left + visible) --left;
  slots.erase(slot);
  place();
}

void ItemRow::Arrange(const std::vector<std::string>& order) {
  // An item missing from the order ranks behind all that are in it, and the stable sort keeps such
  // items as they stood: c b d a, ordered by a b, becomes a b c d.
  const auto rank = [&](const Slot& slot) { return std::find(order.begin(), order.end(), slot.item) - order.begin(); };
  std::stable_sort(slots.begin(), slots.end(), [&](const Slot& a, const Slot& b) { return rank(a) < rank(b); });
  place();
}

// ---- Paging

int ItemRow::position(int index) const { return std::clamp(index - left, -1, visible); }

// The least paging that brings a slot into view.
int ItemRow::left_for(int index) const { return std::clamp(left, index + 1 - visible, index); }

void ItemRow::ShowItem(const std::string& item) {
  const auto slot = find(item);
  if (slot != slots.end()) page_to(left_for(int(slot - slots.begin())));
}

void ItemRow::page_to(int first) {
  if (std::exchange(left, first) != first) place();
}

void ItemRow::place() {
  for (size_t i = 0; i < slots.size(); ++i) {
    // The old position goes along to move, which tells from it whether the slot has come into view
    // or left it.
    const int from = std::exchange(slots[i].position, position(int(i)));
    move(slots[i], from);
  }
  // The first slide to end clears this again. Without slots nothing would, and arrows that wait
  // would stay stuck.
  moving = !slots.empty();
  for (const auto& [side, more] : {std::pair("left", left > 0), {"right", left + visible < int(slots.size())}}) {
    const std::string arrow = widget + "_btn_" + side;
    scene::set("obj_" + arrow, {.visible = more || !look.arrows_hide, .input = more});
    scene::set("spr_" + arrow + "_na", {.visible = !more});
  }
  run(events.paged);
}

void ItemRow::move(const Slot& slot, int from) {
  const std::string hub = node("hub", slot.item);
  motion::To(
      hub, Channel::X, look.step * slot.position, MOVE_TIME, [this] { moving = false; }, 3);
  const auto in_view = [this](int p) { return p > -1 && p < visible; };
  const bool seen = in_view(slot.position);
  // A slot that stays in view, or out of it, only slides. Where the look asks for it, a fade still
  // running from an earlier paging is cut off, and the end values are then set so that the slot
  // isn't left half seen.
  if (seen == in_view(from)) {
    if (!look.moves_end_fades) return;
    for (const Channel channel : {Channel::SCALE, Channel::OPACITY}) scene::stop(hub, channel);
    return scene::set(hub, {.scale_x = seen, .scale_y = seen, .opacity = seen});
  }
  const int curve = seen ? 1 : 2;
  motion::To(hub, Channel::SCALE, seen, MOVE_TIME, {}, curve);
  motion::Fade(hub, seen, MOVE_TIME, {}, curve);
}

// ---- Taking an item out, and its way back

void ItemRow::scale(const std::string& item, double to) {
  // The focus size goes on the holder, because the hub's scale is used for coming into view and
  // leaving it.
  motion::To(node("itm", item), Channel::SCALE, to, MOUSE_OVER_TIME, {}, 3);
}

void ItemRow::start_drag(const std::string& item) {
  const auto slot = find(item);
  // An item still flying back can't be taken again until it has landed.
  if (slot == slots.end() || returning.contains(item)) return;
  dragged = item;
  scene::set(item, {.input = false});
  input::set_cursor(CURSOR_NULL);
  run(events.taken);
  scene::fly(Flight::INVENTORY_TO_POINTER, node("itm", item), GetPlace(item), {},
             [item] { scene::set(item, {.input = true}); });
  run(slot->drag_start);
}

void ItemRow::end_drag() {
  // The flight is found through the name in `dragged`, so that is cleared only afterwards.
  scene::stop_flight(Flight::INVENTORY_TO_POINTER, node("itm", dragged));
  dragged.clear();
  input::set_cursor(CURSOR_DEFAULT);
}

void ItemRow::drop(const std::string& item) {
  const auto slot = find(item);
  if (slot == slots.end() || dragged != item) return;
  const std::string holder = node("itm", item);
  scene::stop_flight(Flight::INVENTORY_TO_POINTER, holder);
  scene::set(item, {.input = false});
  // The item's handler may call Remove, which clears `dragged` through end_drag and reports the
  // item as put down. The next line tells by this that there is nothing left to fly back.
  run(slot->drop);
  if (dragged != item) return;  // it has been used, and is gone
  end_drag();
  // Entered before the flight starts, so the row isn't idle at any point between the drop and the
  // landing.
  returning.insert(item);
  scene::fly(Flight::POINTER_TO_INVENTORY, holder, GetPlace(item), {.end_scale = look.scale}, [=, this] {
    returning.erase(item);
    scene::set(item, {.input = true});
    run(events.put_down);
  });
}

}  // namespace interface
