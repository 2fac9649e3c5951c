/*
 * Keeps the strip of carried items and decides when it slides in and out. AddObject puts the item
 * into the row, sends the object flying on a carrier and calls Show; each landing runs the item's
 * handler and asks for closing. Apart from the task header, which lowers the strip itself, closing
 * goes through Hide and its short timer to close_if_idle, which weighs all that may keep it open.
 * The row's order is written to the saved game as it changes, so that ArrangeAsLeft can bring it
 * back.
 */
#include "shared/interface/int_inventory.h"

#include <map>
#include <set>

#include "platform/session.h"
#include "platform/widgets.h"
#include "shared/interface/int_taskheader.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_inventory {

using scene::Handler;

namespace {

constexpr char BACK[] = "spr_int_inventory", PARKED[] = "int_inventory_items_hub";
constexpr char CLOSE_TIMER[] = "tmr_int_inventory_items_move", OPEN_TIMER[] = "int_inventory_timer_active_portable";
constexpr double CLOSE_DELAY = 0.1, OPEN_TIME = 10;

struct Copies {
  int count = 0;     // added since the first one came
  Handler end = {};  // follows the arrival of any
};

struct State {
  interface::ItemRow row;
  std::map<std::string, Copies> items;
  bool autohide = true, opened = false, mouse_over = false;
  bool raised = false;           // by the task header, which lowers it again
  std::set<std::string> flying;  // carriers on their way in
};
PerLevel<State> state;

// Looked up at each call, so the look follows from whether the chapter has the task header.
const Skin& skin() {
  return interface::Has("int_taskheader") ? int_taskheader_inventory_impl::SKIN : int_inventory_impl::SKIN;
}

// ---- Opening and closing

void slide(double y, int curve, Handler end) {
  skin().sliding();
  motion::To(ROOT, scene::Channel::Y, y, skin().seconds, std::move(end), curve);
}

// Runs when the close timer ends. A single reason is enough to stay open, and nothing is tried
// again from here: whatever ends the reason has to call Hide.
void close_if_idle() {
  if (state->raised || !state->opened || !state->autohide || state->mouse_over || !state->flying.empty() ||
      !state->row.IsIdle())
    return;
  state->opened = false;
  scene::set(OPEN_TIMER, {.playing = false});
  slide(skin().hidden, 1, [] { scene::set(BACK, {.input = true}); });
}

void stay() { scene::set(CLOSE_TIMER, {.playing = false}); }  // who pages or gets something doesn't want it to close

// ---- What comes in

void keep_order() {
  // While a level loads, items come in the order of the story; writing that down would overwrite
  // the order that ArrangeAsLeft needs.
  if (!session::level_loading()) game_data.current().common.items = state->row.GetItems();
}

void arrived(const std::string& item) {
  const auto copies = state->items.find(item);
  // The item may have been deleted during the flight, and then there is no handler. The handler is
  // copied because it may delete the item, which erases the entry that holds it.
  const Handler end = copies == state->items.end() ? Handler() : copies->second.end;
  if (end) end();
}

void fly_in(const std::string& item, const std::string& object, const std::string& picture) {
  // The count keeps the carriers of one item apart: the first copy flies on a name ending in _1,
  // the next on _2, even if both are in the air.
  const int count = state->items[item].count;
  const std::string place = state->row.GetPlace(item);
  const std::string carrier = widgets::FLYING_ITEM + common::GetObjectName(item) + "_" + std::to_string(count);
  const scene::Point from = scene::position_in(object, widgets::TOP);
  scene::create(scene::Kind::NODE, carrier, {.x = from.x, .y = from.y, .input = false}, widgets::TOP);
  scene::attach(object, carrier);
  scene::set(object, {.x = 0, .y = 0, .clip_rect = scene::Rect{}});  // whole, even if it stuck in something
  state->flying.insert(carrier);
  const bool first = count == 1;
  if (first) scene::set(place, {.scale_x = 0, .scale_y = 0});  // seen once the object has arrived
  // The carrier counts as flying until the item's handler has run, so the strip can't close under
  // it. It must be out of the set before the closing check, which refuses while one is left.
  const Handler end = [=] {
    scene::remove(carrier);
    arrived(item);
    state->flying.erase(carrier);
    Hide();
  };
  skin().ItemFlyAnim({carrier, object, picture, item},
                     [=] { scene::fly(scene::Flight::SCENE_TO_INVENTORY, carrier, place, {.show = first}, end); });
}

}  // namespace

void Init() {
  state->row.Init("int_inventory", skin().row, {.taken = skin().taken, .put_down = [] { Hide(false); }, .paged = stay});
  scene::set(ROOT, {.y = skin().hidden});
  skin().Init();
  int_taskheader::FollowDepth("int_inventory", "Inventory");
}

void Show(bool mouse_over) {
  state->mouse_over = mouse_over;
  // Opens for the mouse, for a flying item or with autohide off. In other cases, and when it is
  // open already, the call becomes a request to close that also forgets the mouse.
  if (state->opened || (state->autohide && !mouse_over && state->flying.empty())) return Hide(false);
  state->opened = true;
  scene::set(BACK, {.input = false});
  slide(skin().shown, 2, [] {
    scene::set(BACK, {.input = true});
    // The ten seconds begin when the strip has arrived, not when it starts to move.
    motion::After(OPEN_TIMER, OPEN_TIME, [] { Hide(false); });
  });
}

void Hide(std::optional<bool> mouse_over) {
  if (mouse_over) state->mouse_over = *mouse_over;
  // The reasons to stay open are read 0.1 seconds later, so a mouse that comes back in that time
  // still counts.
  motion::After(CLOSE_TIMER, CLOSE_DELAY, close_if_idle);
}

bool IsOpened() { return state->opened; }

void ShowForTaskHeader() {
  // Being raised blocks close_if_idle, so neither timers nor landings can lower the strip while
  // the header holds it.
  state->opened = state->raised = true;
  int_taskheader_inventory_impl::TaskHeaderShowAnim();
}

void HideForTaskHeader() {
  if (!std::exchange(state->raised, false)) return;
  state->opened = false;
  int_taskheader_inventory_impl::TaskHeaderHideAnim();
}

void Switch() {
  if (interface::Has("int_taskheader")) int_taskheader::Choose("inventory");
}

void SetAutohide(bool on, bool force) {
  state->autohide = on;
  // Without force the strip stays where it is, but the next Show opens it even with no mouse and
  // no flight.
  if (on || !force) return;
  state->opened = true;
  scene::set(ROOT, {.y = skin().shown});
}

bool GetAutohide() { return state->autohide; }

void AddObject(const std::string& item, const std::string& object, const std::string& picture, Handler end) {
  // During a load, or when the object isn't there, nothing flies: the object is removed and the
  // item counts as arrived at once.
  const bool flies = scene::exists(object) && !session::level_loading();
  scene::set(object, {.input = false});
  if (!flies) scene::remove(object);
  Copies& copies = state->items[item];
  ++copies.count;
  copies.end = std::move(end);
  if (state->row.Has(item)) {
    state->row.ShowItem(item);
  } else {
    state->row.Add(item);
    if (scene::exists("deploy_" + item)) scene::set(item, {.draggable = false});  // it is used from within
    keep_order();
  }
  if (flies)
    fly_in(item, object, picture);
  else
    arrived(item);
  // The order matters: the flight has to be under way for Show to open the strip. If it is open
  // already, Show starts the close timer, and the stop after it takes that back until the item
  // lands.
  Show();
  stay();
}

void DeleteObject(const std::string& item) {
  if (!state->row.Has(item)) return;
  state->row.Remove(item);
  // Forgets the count too, so if the item comes again, its slot is hidden until the landing as for
  // a first copy.
  state->items.erase(item);
  keep_order();
  if (skin().DONT_DELETE_ITEMS)
    scene::attach(item, PARKED);
  else
    scene::remove(item);
  Hide();
}

void ArrangeAsLeft() { state->row.Arrange(game_data.current().common.items); }
std::vector<std::string> GetItems() { return state->row.GetItems(); }
bool HasObject(const std::string& item) { return state->row.Has(item); }
void ShowObject(const std::string& item) { state->row.ShowItem(item); }

}  // namespace int_inventory
