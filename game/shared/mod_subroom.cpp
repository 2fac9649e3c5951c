/*
 * Keeps the close-ups that lie over a room as a stack, the top one last. Open adds one, shuts the
 * room and lets subroom_impl show it; Close and CloseAll mark entries as closing, let them hide
 * and take them off only when that has ended. So the stack can hold some that are on their way
 * out: IsOpen counts them, GetList doesn't. When the last one is gone the room gets its input
 * back, unless a switch of screens is running.
 */
#include "shared/mod_subroom.h"

#include <algorithm>

#include "platform/scene.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace subroom {

namespace {

constexpr char CONTAINER[] = "subroom", BACKDROP[] = "spr_subroom_black_screen", DEPTH[] = "obj_subroom_subroom";
constexpr double LATE_PRESS = 0.5;  // beside a close-up that has just shut by itself

struct CloseUp {
  std::string name;
  common::Zoom zoom;
  // `opened` comes when its showing has ended, `closing` as soon as it is told to close, and
  // `lingers` for the LATE_PRESS seconds that may follow its hiding.
  bool opened = false, closing = false, lingers = false;
};
struct State {
  std::vector<CloseUp> stack;  // from the bottom
};
PerLevel<State> state;

void set_depth(size_t depth) { scene::set(DEPTH, {.depth = double(depth)}); }

// The result points into the vector and is good only until an entry is added or taken off, so
// later steps look it up again by name.
CloseUp* find(const std::string& zz) {
  const auto found =
      std::find_if(state->stack.begin(), state->stack.end(), [&](const CloseUp& c) { return c.name == zz; });
  return found == state->stack.end() ? nullptr : &*found;
}

void opened(const std::string& zz) {
  scene::set(zz, {.input = true});
  // Set before Open is called, so that IsOpened is true there; skipped if the close-up has gone in
  // the meantime.
  if (CloseUp* c = find(zz)) c->opened = true;
  modules::Call(zz, "Open");
  overlay::ViewChanged();
}

void give_back_room() {
  if (room::IsSwitching()) return;  // then the switch alone decides on the screens
  room::SetCurrentRoomActive(true);
  room::SetCurrentRoomInput(true);
}

void closed(const std::string& zz) {
  modules::Call(zz, "Close");
  scene::detach(zz);
  port::Unload(zz);
  std::erase_if(state->stack, [&](const CloseUp& c) { return c.name == zz; });
  // Others remain, so the container stays and the room is still shut.
  if (!state->stack.empty()) return set_depth(state->stack.size() - 1);
  set_depth(0);
  scene::set(CONTAINER, {.visible = false, .active = false, .input = false});
  scene::detach(BACKDROP);
  give_back_room();
}

// The field around it still takes presses, but what the player has in his hand can be used in the room.
void linger(CloseUp& c, std::function<void()> end) {
  c.lingers = true;
  // With others below it the room stays shut. It is on the stack until the fade ends, so IsOpen is
  // still true.
  if (state->stack.size() == 1) give_back_room();
  motion::Fade(c.name, 0, LATE_PRESS, std::move(end));
}

void close(CloseUp& c, bool others_stay, bool lingers) {
  // Copies, since PreClose may open or close something and leave `c` pointing nowhere.
  const std::string zz = c.name;
  const common::Zoom zoom = c.zoom;
  // Set before PreClose, so that a Close called from there takes the next one down and not this
  // one again.
  c.closing = true;
  scene::set(zz, {.input = false});
  modules::Call(zz, "PreClose");
  subroom_impl::Hide(zz, zoom, others_stay, [zz, lingers] {
    const auto end = [zz] {
      closed(zz);
      overlay::ViewChanged();
    };
    lingers ? linger(*find(zz), end) : end();
  });
}

}  // namespace

void Init() { scene::attach(CONTAINER, "level"); }

void Define(const std::string& zz) { modules::Load({zz}); }

void Open(const std::string& zz, const std::string& frame, const common::Zoom& zoom) {
  if (const CloseUp* c = find(zz)) {
    // One that is open is left as it is. One that is still closing is ended at once, with its
    // Close, and then opened as a new entry.
    if (!c->closing) return;
    closed(zz);  // its new zoom takes the place of the old one
  }
  state->stack.push_back({zz, zoom});
  const size_t depth = state->stack.size();
  room::SetCurrentRoomActive(false);
  room::SetCurrentRoomInput(false);
  scene::set(CONTAINER, {.visible = true, .active = true, .input = true});
  scene::attach(BACKDROP, CONTAINER);  // again each time, so that it lies over the open ones
  set_depth(depth);
  // The first close-up has depth 1, the one over it 2. It takes no input until `opened` runs.
  scene::set(zz, {.depth = double(depth), .input = false});
  scene::attach(zz, CONTAINER);
  subroom_impl::Show(zz, zoom, frame, [zz] { opened(zz); });
  modules::Call(zz, "PreOpen");
  // Measured after PreOpen, so that the frame fits what PreOpen may have changed.
  const scene::Size size = scene::drawn_size(zz);
  interface::ConstructFrameSubroom(size.width, size.height, zoom.button);
}

// Takes the topmost one that isn't closing yet; where there is none, nothing happens.
void Close(bool lingers) {
  for (size_t i = state->stack.size(); i-- > 0;)
    if (!state->stack[i].closing) return close(state->stack[i], i > 0, lingers);
}

// Goes from the top by a copy of the names, since entries may leave the stack meanwhile. Of three,
// the top one is hidden with others_stay false, the two below with true.
void CloseAll() {
  const std::vector<std::string> open = GetList();
  for (size_t i = open.size(); i-- > 0;)
    if (CloseUp* c = find(open[i])) close(*c, i + 1 < open.size(), false);
}

std::vector<std::string> GetList() {
  std::vector<std::string> open;
  for (const CloseUp& c : state->stack)
    if (!c.closing) open.push_back(c.name);
  return open;
}

bool IsAnim() {
  // One that lingers is still closing, but that no longer counts as moving.
  return std::any_of(state->stack.begin(), state->stack.end(),
                     [](const CloseUp& c) { return !c.opened || (c.closing && !c.lingers); });
}

bool Lingers() {
  return std::any_of(state->stack.begin(), state->stack.end(), [](const CloseUp& c) { return c.lingers; });
}

bool IsOpen() { return !state->stack.empty(); }

bool IsOpened(const std::string& zz) {
  const CloseUp* c = find(zz);
  return c && c->opened && !c->closing;
}

}  // namespace subroom
