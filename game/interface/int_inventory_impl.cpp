// The strip rises over the lower edge. What comes in turns into its inventory picture with a flash, and flies to its
// slot. The one under the task header does without flash and sound.
#include "platform/input.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_taskheader.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_inventory_impl {

using scene::Channel;

namespace {

constexpr char ROOT[] = "int_inventory_impl", STRIP[] = "spr_int_inventory", HANDLE[] = "spr_int_inventory_header";
constexpr double MORPH_TIME = 0.3;

struct Skin {
  interface::RowLook row;
  double shown, hidden, seconds;  // heights, and the time from one to the other
};
constexpr Skin USUAL = {{.step = 85, .scale = 0.79, .scale_focus = 0.86}, 708, 781, 0.4};
constexpr Skin WITH_HEADER = {
    {.step = 110, .scale = 0.7, .scale_focus = 0.8, .slots = 5, .arrows_hide = true}, 714, 803, 0.6};
constexpr double OUT_OF_VIEW = 891, UNDER_HEADER = 713;

bool has_header() { return interface::Has("int_taskheader"); }
const Skin& skin() { return has_header() ? WITH_HEADER : USUAL; }

void slide(double y, double seconds, int curve, scene::Handler end) {
  motion::To(ROOT, Channel::Y, y, seconds, std::move(end), curve);
}

void touched() {
  if (!int_inventory::IsOpened()) int_inventory::Show(true);
}

void left() {  // on an item the pointer is still there
  const double top = scene::scene_position(STRIP).y - scene::drawn_size(STRIP).height / 2;
  if (input::pointer().y < top) int_inventory::Hide(false);
}

// Under the header the strip opens as soon as the pointer touches it, its handle or its arrows.
void open_by_touch() {
  scene::set(HANDLE, {.visible = true, .input = true});
  for (const char* part : {HANDLE, STRIP}) scene::set(part, {.enter = touched, .leave = left});
  for (const char* arrow : {"obj_int_inventory_btn_left", "obj_int_inventory_btn_right"})
    scene::set(arrow, {.enter =
                           [=] {
                             interface::ButtonMouseEnterAnim(arrow);
                             touched();
                           },
                       .leave =
                           [=] {
                             interface::ButtonMouseLeaveAnim(arrow);
                             left();
                           }});
}

void add_effect(const std::string& pattern, const std::string& name, double depth, const std::string& carrier) {
  scene::copy_object(pattern, name, carrier);
  scene::set(name, {.depth = depth, .playing = true});
}

}  // namespace

interface::RowLook Row() {
  return skin().row;
}

bool KeepsItems() { return !has_header(); }

void Init() {
  scene::set(ROOT, {.y = skin().hidden});
  if (has_header()) return open_by_touch();
  scene::set(STRIP, {.press = [] { int_inventory::Show(true); }});
}

void ItemTaken() {
  if (!has_header()) common_impl::PlayAudio("sfx", "aud_take_inventory");
}

void ForceShow() { scene::set(ROOT, {.y = skin().shown}); }

void ShowAnim(scene::Handler end) {
  if (!has_header()) scene::set("obj_int_inventory_fairy", {.active = true});
  slide(skin().shown, skin().seconds, 2, std::move(end));
}

void HideAnim(scene::Handler end) { slide(skin().hidden, skin().seconds, 1, std::move(end)); }

void TaskHeaderShowAnim() {
  slide(OUT_OF_VIEW, int_taskheader_impl::WAIT, 1, [] {
    scene::set(HANDLE, {.visible = false, .input = false});
    slide(UNDER_HEADER, int_taskheader_impl::TIME, 2, {});
  });
}

void TaskHeaderHideAnim() {
  slide(OUT_OF_VIEW, int_taskheader_impl::TIME, 1, [] {
    scene::set(HANDLE, {.visible = true, .input = true});
    slide(skin().hidden, int_taskheader_impl::WAIT, 1, {});
  });
}

void ItemFlyAnim(const Arrival& a, scene::Handler end) {
  const auto fly = [=] { scene::fly(scene::Flight::SCENE_TO_INVENTORY, a.carrier, a.place, {.show = a.first}, end); };
  if (has_header()) return fly();
  const std::string morph = a.object + "_morph", name = common::GetObjectName(a.object);
  scene::copy_object(a.item, morph, a.carrier);
  scene::set(morph, {.x = 0, .y = 0, .depth = 1000, .scale_x = 0, .scale_y = 0});
  if (!a.picture.empty()) scene::set(morph, {.picture = a.picture});
  add_effect("pfx_int_inventory_flash", "fx_" + name + "_top", 1001, a.carrier);
  motion::To(a.object, Channel::SCALE, 0, MORPH_TIME);
  motion::To(morph, Channel::SCALE, 1, MORPH_TIME, [=] {
    add_effect("pfx_int_inventory_smoke", "fx_" + name + "_bot", 0, a.carrier);
    fly();
  });
}

}  // namespace int_inventory_impl
