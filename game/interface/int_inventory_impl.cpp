// The strip rises over the lower edge. What comes in turns into its inventory picture with a flash, and flies to its
// slot.
#include "shared/interface/int_inventory.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_inventory_impl {

using scene::Channel;

namespace {

constexpr double MORPH_TIME = 0.3;

// Starts a copy and leaves the pattern as it is, ready for the next item.
void add_effect(const std::string& pattern, const std::string& name, double depth, const std::string& carrier) {
  scene::copy_object(pattern, name, carrier);
  scene::set(name, {.depth = depth, .playing = true});
}

void Init() {
  scene::set("spr_int_inventory", {.press = [] { int_inventory::Show(true); }});
}

void ItemFlyAnim(const int_inventory::Arrival& a, const scene::Handler& fly) {
  const std::string morph = a.object + "_morph", name = common::GetObjectName(a.object);
  scene::copy_object(a.item, morph, a.carrier);
  scene::set(morph, {.x = 0, .y = 0, .depth = 1000, .scale_x = 0, .scale_y = 0});
  if (!a.picture.empty()) scene::set(morph, {.picture = a.picture});
  // The flash gets depth 1001, the copy 1000 and the smoke 0, so the copy lies between the two
  // effects.
  add_effect("pfx_int_inventory_flash", "fx_" + name + "_top", 1001, a.carrier);
  motion::To(a.object, Channel::SCALE, 0, MORPH_TIME);
  // The handler captures by value, since a and fly are references and this call has returned long
  // before it runs.
  motion::To(morph, Channel::SCALE, 1, MORPH_TIME, [=] {
    add_effect("pfx_int_inventory_smoke", "fx_" + name + "_bot", 0, a.carrier);
    fly();
  });
}

}  // namespace

// Init and ItemFlyAnim are private here, so the shared inventory reaches them only through this
// table.
const int_inventory::Skin SKIN = {.row = {.step = 85, .scale = 0.79, .scale_focus = 0.86},
                                  .shown = 708,
                                  .hidden = 781,
                                  .seconds = 0.4,
                                  .DONT_DELETE_ITEMS = true,
                                  .Init = Init,
                                  .sliding = [] { scene::set("obj_int_inventory_fairy", {.active = true}); },
                                  .taken = [] { common_impl::PlayAudio("sfx", "aud_take_inventory"); },
                                  .ItemFlyAnim = ItemFlyAnim};

}  // namespace int_inventory_impl
