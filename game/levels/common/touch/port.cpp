/*
 * Adapts the game to fingers: it blocks taps for a moment, allows zooming in some screens,
 * enlarges videos, makes open passages blink and shows names at a press. RoomChanges, SubRoomOpens
 * and SubRoomCloses are the entry points when the view changes, and they set up zoom and pop-ups
 * anew. Init has to come first, as the blocker and the pop-up timer are attached there. What the
 * story changes about passages is kept in the state of the level and takes precedence over the
 * lists.
 */
#include "levels/common/touch/port.h"

#include <algorithm>
#include <map>
#include <span>

#include "levels/common/touch/port_lists.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/scene.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/save.h"

namespace port {

namespace {

constexpr char BLOCKER[] = "obj_port_tap_down", POPUP_TIMER[] = "tmr_port_show_popup";
constexpr double POPUP_TIME = 2;
constexpr const char* LANGUAGES[] = {"en"};

struct State {
  bool active_popup = false;
  int blocks = 0;  // names their timers
  std::vector<InventoryInfo> inventory_info;
  std::map<std::string, bool> lit;  // passages that the story has opened or closed, by highlight
};
PerLevel<State> state;

// Hides only a pop-up that is marked as showing, and clears the mark in the same step, so a second
// call does nothing.
void hide_popup() {
  if (std::exchange(state->active_popup, false)) interface::PopupHide();
}

// The name shows at the press; what the press did before comes after it.
bool show_name_at_press(const std::string& object) {
  // Both handlers are copied before they are replaced, since the new press handler has to call the
  // old ones.
  const scene::Handler enter = scene::handler(object, &scene::Change::enter);
  const scene::Handler press = scene::handler(object, &scene::Change::press);
  scene::set(object, {.press =
                          [=] {
                            if (enter) enter();
                            if (press) press();
                          },
                      .enter = scene::Handler(),
                      .leave = scene::Handler()});
  // Tells whether the object did something at a press before; this becomes has_tap_action.
  return bool(press);
}

std::span<const Passage> GetCurListGates() {
  const auto own = passages.find(game_data.current().common.chapter);
  return own == passages.end() ? PASSAGES_1 : own->second;
}

// The row rm_cellar, jamesroom gives grm_cellar_jamesroom, and its highlight is
// grm_cellar_jamesroom_focus.
std::string gate(const Passage& p) { return "grm_" + common::GetObjectName(p.screen) + "_" + p.to; }
std::string highlight(const Passage& p) { return gate(p) + "_focus"; }

// A change by the story outweighs the list, in both directions. Without one the row's own value
// holds.
bool is_lit(const Passage& p) {
  const auto changed = state->lit.find(highlight(p));
  return changed == state->lit.end() ? p.open : changed->second;
}

// Null for a highlight that isn't in this chapter's list; the callers then do nothing.
const Passage* find_passage(const std::string& focus) {
  for (const Passage& p : GetCurListGates())
    if (highlight(p) == focus) return &p;
  return nullptr;
}

void blink(const std::string& focus) {  // each at its own pace
  // With a random value of 0.5, d is 2: the light is full at 1, stays so until 2, is gone at 3,
  // and the loop begins again at 3.6.
  const double d = 1.5 + device::random();
  scene::animate(focus, scene::Channel::OPACITY,
                 {{0, 0, 0}, {d / 2, 0, 1}, {d, 0, 1}, {1.5 * d, 0, 0}, {1.8 * d, 0, 0}}, {.loop = true});
}

}  // namespace

void Init() {
  scene::attach(BLOCKER, "level");
  scene::attach(POPUP_TIMER, "level");
}

bool InDevices() { return device::platform() == "ios" || device::platform() == "android"; }
bool IsTablet() { return device::tablet(); }

void Unload(const std::string& object) {
  if (!InDevices()) return;
  device::release_graphics(object);
  device::purge_resources();
}

// A language that isn't in LANGUAGES falls back to English, and so does any machine that is no
// phone or tablet.
std::string IosLang() {
  const std::string language = device::language();
  const bool known = std::count(std::begin(LANGUAGES), std::end(LANGUAGES), language);
  return InDevices() && known ? language : "en";
}

void RoomChanges(const std::string& screen) {
  GrmLightOn(screen);
  VideoResizeInRoom(screen);
  input::reset_pinch_zoom();
  Scale(true, screen);
  hide_popup();
}

void SubRoomOpens() {
  input::reset_pinch_zoom();
  TapDown(0.5);
  // Zoom goes off whatever screen lies below. SubRoomCloses brings it back only if that screen
  // allows it.
  Scale(false);
  hide_popup();
}

void SubRoomCloses() {
  TapDown(0.5);
  Scale(true);
  hide_popup();
}

// Zoom needs both the permission and a screen whose prefix is ho: ho_beauty gets it, rm_chapel
// doesn't. Without a screen the current room decides.
void Scale(bool allowed, const std::string& screen) {
  const std::string on_view = screen.empty() ? common::GetCurrentRoom() : screen;
  const bool zoom = allowed && common::GetObjectPrefix(on_view) == "ho";
  input::set_multitouch(zoom);
  input::set_pinch_zoom(zoom);
}

void VideoResizeInRoom(const std::string& place) {
  // An inventory such as level2_inv is listed under its full name, a screen without its prefix.
  const std::string key = place.ends_with("_inv") ? place : common::GetObjectName(place);
  for (const Video& video : VIDEOS) {
    const auto object = scene::get(video.name);
    if (key != video.place || !object) continue;
    const auto start = [](const std::string& scale) { return scale.substr(0, 3); };
    // Only the first three characters count, so 1.333 and 1.33333 both read 1.3. Once doubled, the
    // scale begins with 2.6, or with 2 where it was 1, and the next visit skips the video.
    if (start(Value(object->scale_x).written()) != start(video.scale)) continue;  // it has been enlarged before
    scene::set(video.name, {.scale_x = object->scale_x * 2,
                            .scale_y = object->scale_y * 2,
                            .offset_x = object->offset_x / 2,
                            .offset_y = object->offset_y / 2});
  }
}

void GrmLightOn(const std::string& screen) {
  for (const Passage& p : GetCurListGates()) {
    if (screen != p.screen) continue;
    // Hovering is switched off for closed passages too, so that it can't interfere with the
    // blinking once they open.
    scene::set(gate(p), {.enter = scene::Handler(), .leave = scene::Handler()});
    if (!is_lit(p)) continue;
    scene::set(highlight(p), {.visible = true, .active = true});
    blink(highlight(p));
  }
}

void GrmEventLightOn(const std::string& focus) {
  const Passage* passage = find_passage(focus);
  // A passage that is already lit keeps its pace instead of starting over.
  if (!passage || is_lit(*passage)) return;
  state->lit[focus] = true;
  blink(focus);
}

void GrmEventLightOff(const std::string& focus) {
  if (!find_passage(focus)) return;
  // Recorded even for a passage that is open from the start, or GrmLightOn would light it again at
  // the next visit.
  state->lit[focus] = false;
  motion::Fade(focus, 0, 0.1);
}

void TapDown(double seconds, std::function<void()> end) {
  // Each block has a timer of its own, so a later one doesn't take away what is to follow an
  // earlier one.
  const std::string timer = "port_tap_down_" + std::to_string(++state->blocks);
  scene::create(scene::Kind::TIMER, timer, {}, "level");
  TapDownLocker(true);
  motion::After(timer, seconds, [=] {
    // The blocker is lifted before the end is called, so an end that starts another block keeps
    // it.
    TapDownEnd();
    scene::remove(timer);
    if (end) end();
  });
}

void TapDownLocker(bool on) { scene::set(BLOCKER, {.input = on}); }
void TapDownEnd() { TapDownLocker(false); }

void ShowPopUp() {
  if (std::exchange(state->active_popup, true)) return;  // the first one's time goes on
  motion::After(POPUP_TIMER, POPUP_TIME, [] {
    state->active_popup = false;
    interface::PopupHide();
  });
}

void ShowPopUpHO(const std::string& text) {
  interface::PopupShow(text);
  // Clears the mark so that ShowPopUp doesn't return early and the new text gets its full time.
  state->active_popup = false;
  ShowPopUp();
}

const std::vector<InventoryInfo>& GetInventoryInfo() { return state->inventory_info; }

void InventoryPopupInit(const std::string& hub) {
  // The list is built anew, so it holds only the items of the latest hub.
  state->inventory_info.clear();
  for (const auto& item : scene::children(hub)) state->inventory_info.push_back({item, show_name_at_press(item)});
}

void InventoryPopupItem(const std::string& object) {
  // An item that was converted before has lost its enter handler, and so isn't wrapped a second
  // time.
  if (scene::handler(object, &scene::Change::enter)) show_name_at_press(object);
}

}  // namespace port
