// The label grows to where there is room for it, and never over the edge of the view.
#include "platform/device.h"
#include "shared/interface/int_popup.h"
#include "shared/interface/widget.h"

namespace int_popup_impl {

using scene::Channel;

namespace {

constexpr char LABEL[] = "obj_int_popup_impl";
constexpr interface::Grid GRID = {30, 30, 50, 20, {.border = 20}, {.border = 20}};
constexpr interface::Grid PLATE = {12,           12, 4, 4, {.border = 28},
                                   {.border = 8}};  // what is seen of it spares the way back
constexpr double OFFSET_POS = 20, POINTER_WIDTH = 32, ANIM_TIME = 0.2;

// Above the pointer, or beside it where there is no room above; never over the edge.
scene::Point beside(scene::Point at, double w, double h) {
  const double margin = (device::app_width() - 1024) / 2, left = -margin, right = 1024 + margin;
  if (at.y < h) {
    const double side = w / 2 + OFFSET_POS;
    return {at.x < left + w ? at.x + side + POINTER_WIDTH : at.x - side, at.y + h / 2 + OFFSET_POS};
  }
  double x = at.x;
  if (at.x < left + w / 2) x = left + w / 2 + OFFSET_POS;
  if (at.x > right - w / 2) x = right - w / 2 - OFFSET_POS;
  return {x, at.y - h / 2 - OFFSET_POS};
}

void grow(double from, double to, int curve, scene::Handler end = {}) {
  scene::animate(LABEL, Channel::OPACITY, {{0, curve, from}, {ANIM_TIME, curve, to}}, {.end = std::move(end)});
  scene::animate(LABEL, Channel::SCALE, {{0, curve, from}, {ANIM_TIME, curve, to}});
}

}  // namespace

void ShowAnim(scene::Point from) {
  scene::set(LABEL, {.x = from.x, .y = from.y, .visible = true, .active = true});
  const scene::Size words = scene::drawn_size("txt_int_popup"), plate = interface::GetParamsForGrid(PLATE, words);
  const auto [w, h] = interface::GetParamsForGrid(GRID, words);
  const scene::Point to = beside(from, w, h);
  interface::FrameGridSet("int_popup", w, h, GRID);
  interface::FrameGridSet("int_popup_plate", plate.width, plate.height, PLATE);
  scene::animate(LABEL, Channel::POSITION, {{0, 1, from.x, from.y}, {ANIM_TIME, 1, to.x, to.y}});
  grow(0, 1, 1);
}

void HideAnim() {
  grow(1, 0, 2, [] { scene::set(LABEL, {.visible = false, .active = false}); });
}

}  // namespace int_popup_impl
