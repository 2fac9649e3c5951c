/*
 * Takes the game from one screen to the next. The old screen gets PreClose and later Close, then
 * waits in the hub; the new one gets PreOpen and, once it is fully on view, Open. Between them
 * lies either a black picture or a cross-fade, and the steps hang on the end handlers of those
 * animations, so they may run after Switch has returned. `current` changes when the new screen
 * enters, while `switching` lasts until it has opened.
 */
#include "shared/mod_room.h"

#include "platform/scene.h"
#include "shared/mod_common.h"
#include "shared/mod_subroom.h"
#include "shared/modules.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace room {

namespace {

constexpr char HUB[] = "room_hub";  // where screens wait that aren't on view
constexpr char BLACK[] = "spr_room_black_screen";

struct State {
  std::string current;
  bool switching = false, autosave = false;
  std::function<void()> next;
};
PerLevel<State> state;

void leave(const std::string& screen) {
  if (screen.empty()) return;
  modules::Call(screen, "Close");
  scene::attach(screen, HUB);
  // Undoes the inactive state that the way through black gave it before the fade.
  scene::set(screen, {.active = true});
}

void enter(const std::string& screen) {
  // Set before PreOpen, so that GetCurrent already names the new screen there.
  state->current = screen;
  scene::attach(screen, "level");
  modules::Call(screen, "PreOpen");
}

void open(const std::string& screen) {
  modules::Call(screen, "Open");
  // Open may have put a close-up over the screen; the screen then stays shut until the close-up
  // gives it back.
  scene::set(screen, {.active = !subroom::IsOpen(), .input = !subroom::IsOpen()});
  state->switching = false;
  // Taken out before it runs, and after `switching` has ended, so that it can start another switch
  // and leave a new request.
  if (auto next = std::exchange(state->next, {})) next();
  overlay::ViewChanged();
}

void save() {
  if (state->autosave) common::SaveProfiles();
}

void switch_through_black(const std::string& from, const std::string& to) {
  // An intro may hang a timer on its screen before the fade has ended, so the new one is active from the start.
  const auto black = [from, to] {
    leave(from);
    // After the old screen's Close, so that what it changed there is saved too.
    save();
    enter(to);
    scene::set(to, {.opacity = 1, .visible = true, .active = true, .input = false});
    scene::set(BLACK, {.opacity = 1, .visible = true, .active = true});
    room_impl::HideBlack([to] {
      scene::set(BLACK, {.opacity = 0, .visible = false, .active = false});
      scene::attach(BLACK, HUB);
      open(to);  // may lead on at once, through the same black
    });
  };
  scene::attach(BLACK, "level");
  scene::set(BLACK, {.opacity = 0, .visible = true, .active = true});
  // A level's first screen has nothing to darken, so the black is put up at full strength at once.
  if (from.empty()) return black();
  modules::Call(from, "PreClose");
  scene::set(from, {.active = false, .input = false});
  room_impl::ShowBlack(black);
}

void switch_by_fading(const std::string& from, const std::string& to) {
  const auto closed = [from] {
    leave(from);
    save();
  };
  if (from.empty()) {
    closed();
  } else {
    modules::Call(from, "PreClose");
    scene::set(from, {.input = false});
    room_impl::Hide(from, closed);
  }
  // Doesn't wait for Hide, so both screens can be on view together. `current` may already name the
  // new one when `closed` runs, hence the captured name.
  enter(to);
  scene::set(to, {.opacity = 0, .visible = true, .active = true, .input = false});
  room_impl::Show(to, [to] { open(to); });
}

}  // namespace

void Switch(const std::string& screen) {
  state->switching = true;
  (room_impl::VIA_BLACK_SCREEN ? switch_through_black : switch_by_fading)(state->current, screen);
}

std::string GetCurrent() { return state->current; }
bool IsSwitching() { return state->switching; }
// Only stores it: without a running switch it waits for the end of the next one.
void AfterSwitch(std::function<void()> next) { state->next = std::move(next); }
void SetAutosave(bool on) { state->autosave = on; }
void SetCurrentRoomActive(bool on) { scene::set(state->current, {.active = on}); }
void SetCurrentRoomInput(bool on) { scene::set(state->current, {.input = on}); }

}  // namespace room
