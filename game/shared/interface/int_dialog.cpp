/*
 * Puts a text on a framed board at a given point and fades it in, and closes it at a press on the
 * board's area or the catcher. The stored text doubles as the sign that the board is open, so Hide
 * clears it before the fade begins.
 */
#include "shared/interface/int_dialog.h"

#include "shared/interface/widget.h"
#include "shared/per_level.h"

namespace int_dialog {

namespace {

constexpr char WIDGET[] = "int_dialog";
constexpr char CATCHER[] = "obj_dialog_transpanent_focus";  // of presses beside it, for who switches it on
constexpr interface::Grid GRID = {258, 122, 2, 2, {.fixed = 518}, {.fixed = 246}};
constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.3, 2, 2};

struct State {
  std::string text;
};
PerLevel<State> state;

}  // namespace

void Init() {
  interface::FrameGridSet(WIDGET, GRID.width.fixed, GRID.height.fixed, GRID);
  for (const char* area : {"obj_dialog_transpanent", CATCHER}) scene::set(area, {.press = Hide});
}

void Show(const std::string& text, scene::Point at) {
  state->text = text;
  scene::set("txt_int_dialog", {.text = text});
  scene::set(WIDGET, {.x = at.x, .y = at.y, .input = true});
  interface::PartShow(WIDGET, FADE);
}

void Hide() {
  scene::set(CATCHER, {.input = false});
  // A second press during the fade finds the text empty and starts no new fade.
  if (!std::exchange(state->text, "").empty()) interface::PartHide(WIDGET, FADE);
}

std::string GetText() { return state->text; }

}  // namespace int_dialog
