// A phone whose display has a notch: the widgets keep clear of it, and what they leave free is filled.
#include <algorithm>

#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "platform/scene.h"
#include "shared/mod_common.h"

namespace port {

namespace {

// Set as the vertical scale, so a widget drawn 100 high comes out 96 high; the width stays.
constexpr double HEIGHT = 0.96;  // of the interface
constexpr scene::Rect VIEW = {0, 0, 1024, 768};

struct Widget {
  const char* name;
  bool cut = true;  // to the view
};
// clang-format off
constexpr Widget WIDGETS[] = {
  {"int_inventory"},       {"int_taskpanel"},         {"int_itempanel"},
  {"int_button_info"},     {"int_button_map"},        {"int_panel_notification"},
  {"int_lock"},            {"int_achievements"},      {"int_button_all_collectibles"},
  {"int_button_collectibles"}, {"int_button_collectibles2"}, {"int_button_hint", false},
  {"int_button_skip", false}, {"int_button_menu", false}, {"int_button_guide", false},
};
// clang-format on

}  // namespace

// Both texts must match exactly. On any other model FixWidget, FixUI and FixGrmInput do nothing.
bool CheckIphoneX() { return device::platform() == "ios" && device::model() == "iPhone X"; }

// The scale is set, not multiplied, so a second call doesn't shrink the widget further. A name
// that isn't in WIDGETS is left as it is.
void FixWidget(const std::string& widget) {
  const auto row =
      std::find_if(std::begin(WIDGETS), std::end(WIDGETS), [&](const Widget& w) { return widget == w.name; });
  if (!CheckIphoneX() || row == std::end(WIDGETS)) return;
  scene::set(widget, {.scale_y = HEIGHT});
  if (row->cut) scene::set(widget, {.clip_rect = VIEW});
}

void FixUI() {
  if (CheckIphoneX()) scene::attach("spr_bottom_background_ui", "originhub");
}

// Goes down through all descendants but leaves the given object itself alone.
void CheckGrmInput(const std::string& object) {
  for (const auto& child : scene::children(object)) {
    CheckGrmInput(child);
    const scene::Rect rect = scene::get(child)->hit_rect;
    // Only a strip of exactly 1024 by 142 is changed. It becomes 162 high with its y at -162,
    // whatever y it had, and so no longer matches: a second pass changes nothing.
    if (common::GetObjectPrefix(child) == "grm" && rect.width == 1024 && rect.height == 142)
      scene::set(child, {.hit_rect = scene::Rect{rect.x, -162, rect.width, 162}});
  }
}

void FixGrmInput(const std::string& screen) {
  if (CheckIphoneX()) CheckGrmInput(screen);
}

}  // namespace port
