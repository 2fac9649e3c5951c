// The sliders of the dialog windows.
#include <algorithm>
#include <cmath>

#include "platform/input.h"
#include "shared/dialogs/dialogs.h"

namespace dialog {

namespace {

std::string way(const Slider& s) { return "dialog_" + s.name + "_scroll"; }
// The handle is what the pointer drags; its picture is another object, "spr_" and this name, and
// may stand elsewhere during a drag.
std::string handle(const Slider& s) { return way(s) + "_slider"; }

void show(const Slider& s, double x) {
  scene::set("spr_" + handle(s), {.x = x});
  // The tiny addition keeps a share such as 0.29 from being floored to 28 when the division comes
  // out a hair too low.
  const int percent = int(std::floor(x * 100 / s.length + 1e-9));
  scene::set("txt_dialog_" + s.name + "_percent", {.raw = std::to_string(percent) + "%"});
}

// Gives where it may stand.
double move(const Slider& s, double x) {
  // Nothing beyond the way's ends gets through, so the setter receives a share from 0 to 1: 200 on
  // a way of 170 becomes 170, and the share 1.
  x = std::clamp(x, 0.0, s.length);
  show(s, x);
  s.set(x / s.length);
  return x;
}

}  // namespace

void SliderBind(const Slider& s) {
  const auto press = [s] {  // it comes under the pointer
    scene::set(handle(s), {.x = move(s, input::pointer().x - scene::scene_position(way(s)).x)});
    // Runs after the move, so a click played here already has the new volume.
    if (s.press) s.press();
    input::start_drag(handle(s));  // also when the press was beside it
  };
  scene::set(way(s), {.press = press});
  scene::set(handle(s), {.press = press,
                         .drag =
                             [s] {
                               // The handle follows the pointer even past the ends, while the
                               // picture stops there. The drop brings the handle back to the
                               // picture.
                               move(s, scene::get(handle(s))->x);
                               if (s.drag) s.drag();
                             },
                         .drop =
                             [s] {
                               const auto picture = scene::get("spr_" + handle(s));
                               scene::set(handle(s), {.x = picture->x, .y = picture->y});
                               if (s.drop) s.drop();
                             }});
}

// Only shows the value and doesn't call the setter, so opening a window changes no setting.
void SliderShow(const Slider& s) {
  const double x = s.get() * s.length;
  show(s, x);
  scene::set(handle(s), {.x = x});
}

}  // namespace dialog
