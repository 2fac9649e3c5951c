// The strip rises over the lower edge. What comes in turns into its inventory picture with a flash, and flies to its slot.
#include "levels/common/mod_common_impl.h"
#include "shared/interface/int_inventory.h"
#include "shared/mod_common.h"

namespace int_inventory_impl {

using scene::Channel;

namespace {

constexpr char ROOT[] = "int_inventory_impl";
constexpr double SHOW_ANIM_TIME = 0.4, SHOW_POS_Y = 708, HIDE_POS_Y = 781, MORPH_TIME = 0.3;

void animate(const std::string& object, Channel channel, double to, double seconds, int curve, scene::Handler end = {}) {
  const auto now = scene::get(object);
  if (!now) return;
  const double from = channel == Channel::Y ? now->y : now->scale_x;
  scene::animate(object, channel, {{0, curve, from}, {seconds, curve, to}}, {.end = std::move(end)});
}

void slide(double y, int curve, scene::Handler end) {
  scene::set("obj_int_inventory_fairy", {.active = true});
  animate(ROOT, Channel::Y, y, SHOW_ANIM_TIME, curve, std::move(end));
}

void add_effect(const std::string& pattern, const std::string& name, double depth, const std::string& carrier) {
  scene::copy_object(pattern, name, carrier);
  scene::set(name, {.depth = depth, .playing = true});
}

}

void Init() { scene::set("spr_int_inventory", {.press = [] { int_inventory::Show(true); }}); }

void ForceShow() { scene::set(ROOT, {.y = SHOW_POS_Y}); }
void ShowAnim(scene::Handler end) { slide(SHOW_POS_Y, 2, std::move(end)); }
void HideAnim(scene::Handler end) { slide(HIDE_POS_Y, 1, std::move(end)); }

void ItemFlyAnim(const Arrival& a, scene::Handler end) {
  const std::string morph = a.object + "_morph", name = common::GetObjectName(a.object);
  scene::copy_object(a.item, morph, a.carrier);
  scene::set(morph, {.x = 0, .y = 0, .depth = 1000, .scale_x = 0, .scale_y = 0});
  if (!a.picture.empty()) scene::set(morph, {.picture = a.picture});
  add_effect("pfx_int_inventory_flash", "fx_" + name + "_top", 1001, a.carrier);
  animate(a.object, Channel::SCALE, 0, MORPH_TIME, 0);
  animate(morph, Channel::SCALE, 1, MORPH_TIME, 0, [=] {
    add_effect("pfx_int_inventory_smoke", "fx_" + name + "_bot", 0, a.carrier);
    scene::fly(scene::Flight::SCENE_TO_INVENTORY, a.carrier, a.place, {.show = a.first}, end);
  });
}

}
