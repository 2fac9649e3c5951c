// The view without the buttons and panels around it.
#include "shared/interface/hud.h"

#include "levels/common/dialogue.h"
#include "shared/interface/widget.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace common_impl {

namespace {

constexpr double FADE = 0.3;

// A close-up goes and comes with its frame. `end` follows.
void show_view(bool on, scene::Handler end) {
  InterfaceSetVisible(on);
  const std::string screen = room::GetCurrent(), zz = common::GetCurrentSubRoom();
  if (zz.empty() || common::GetObjectPrefix(screen) == "mg") {
    scene::set(screen, {.input = on});
    return end();
  }
  for (const std::string& part : {std::string("int_frame_subroom"), std::string("subroom"), zz}) {
    scene::set(part, {.active = true, .input = on});
    motion::Fade(part, on, FADE, part == zz ? end : nullptr);
  }
}

}  // namespace

void InterfaceSetVisible(bool on) { hud::StepBack(hud::SCENE, !on); }

void HideCurrentInterface() {
  show_view(false, [] { scene::set(common::GetCurrentSubRoom(), {.active = false}); });
}

void ShowCurrentInterface() {
  Lock(true);
  show_view(true, [] { Lock(false); });
}

}  // namespace common_impl
