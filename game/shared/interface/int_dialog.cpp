#include "shared/interface/int_dialog.h"

#include "shared/interface/widget.h"

namespace int_dialog {

namespace {

constexpr char WIDGET[] = "int_dialog";
constexpr interface::Grid GRID = {258, 122, 2, 2, {.fixed = 518}, {.fixed = 246}};
constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.3, 2, 2};

struct State { std::string text; };
State state;

}

void Init() {
  state = {};
  interface::FrameGridSet(WIDGET, GRID.width.fixed, GRID.height.fixed, GRID);
  scene::set("obj_dialog_transpanent", {.press = Hide});
}

void Show(const std::string& text, scene::Point at) {
  state.text = text;
  scene::set("txt_int_dialog", {.text = text});
  scene::set(WIDGET, {.x = at.x, .y = at.y, .input = true});
  interface::PartShow(WIDGET, FADE);
}

void Hide() {
  if (!std::exchange(state.text, "").empty()) interface::PartHide(WIDGET, FADE);
}

std::string GetText() { return state.text; }

}
