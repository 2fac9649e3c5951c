/*
 * Adapts the game to touch: pinch zoom is switched with the place, a blocker takes taps for a
 * moment when a close-up opens or closes, and item names show at a press. Init has to run first,
 * since it attaches the blocker and the pop-up timer that later calls rely on. hide_popup and the
 * pop-up functions share one flag, which tells whether there is a pop-up to close.
 */
#include "levels/common/port.h"

#include "platform/device.h"
#include "platform/input.h"
#include "platform/scene.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"

namespace port {

namespace {

constexpr char BLOCKER[] = "obj_port_tap_down", POPUP_TIMER[] = "tmr_port_show_popup";
constexpr double POPUP_TIME = 2;

struct State {
  bool active_popup = false;
  int blocks = 0;                                        // names their timers
  std::vector<InventoryInfo> inventory_info;
};
State state;

void hide_popup() {
  if (std::exchange(state.active_popup, false)) interface::PopupHide();
}

// The name shows at the press; what the press did before comes after it.
bool show_name_at_press(const std::string& object) {
  // Both handlers are read before set replaces them, and the new press keeps copies. The result
  // tells whether the object had a press of its own.
  const scene::Handler enter = scene::handler(object, &scene::Change::enter);
  const scene::Handler press = scene::handler(object, &scene::Change::press);
  scene::set(object, {.press = [=] {
                        if (enter) enter();
                        if (press) press();
                      },
                      .enter = scene::Handler(),
                      .leave = scene::Handler()});
  return bool(press);
}

}

void Init() {
  state = {};
  scene::attach(BLOCKER, "level");
  scene::attach(POPUP_TIMER, "level");
}

bool InDevices() { return device::platform() == "ios" || device::platform() == "android"; }

void RoomChanges(const std::string& screen) {
  input::reset_pinch_zoom();
  Scale(true, screen);
  hide_popup();
}

void SubRoomOpens() {
  input::reset_pinch_zoom();
  TapDown(0.5);
  Scale(false);
  hide_popup();
}

void SubRoomCloses() {
  TapDown(0.5);
  Scale(true);
  hide_popup();
}

void Scale(bool allowed, const std::string& screen) {
  const std::string on_view = screen.empty() ? common::GetCurrentRoom() : screen;
  const bool zoom = allowed && common::GetObjectPrefix(on_view) == "ho";
  input::set_multitouch(zoom);
  input::set_pinch_zoom(zoom);
}

void TapDown(double seconds, std::function<void()> end) {
  // Each block gets a timer of its own, port_tap_down_1, then port_tap_down_2, so a second one can
  // be created while the first still exists.
  const std::string timer = "port_tap_down_" + std::to_string(++state.blocks);
  scene::create(scene::Kind::TIMER, timer, {}, "level");
  scene::set(BLOCKER, {.input = true});
  motion::After(timer, seconds, [=] {
    scene::set(BLOCKER, {.input = false});
    scene::remove(timer);
    if (end) end();
  });
}

void ShowPopUp() {
  if (std::exchange(state.active_popup, true)) return;   // the first one's time goes on
  motion::After(POPUP_TIMER, POPUP_TIME, [] {
    state.active_popup = false;
    interface::PopupHide();
  });
}

void ShowPopUpHO(const std::string& text) {
  interface::PopupShow(text);
  // Without this ShowPopUp would return early when a pop-up is open, and the new text would get no
  // time of its own.
  state.active_popup = false;
  ShowPopUp();
}

const std::vector<InventoryInfo>& GetInventoryInfo() { return state.inventory_info; }

void InventoryPopupInit(const std::string& hub) {
  state.inventory_info.clear();
  for (const auto& item : scene::children(hub)) state.inventory_info.push_back({item, show_name_at_press(item)});
}

void InventoryPopupItem(const std::string& object) {
  // The enter handler holds the name to show; without one there is nothing to move to the press.
  if (scene::handler(object, &scene::Change::enter)) show_name_at_press(object);
}

}
