// The frame is as large as its close-up wants it, with the button at a corner.
#include "platform/input.h"
#include "shared/interface/int_frame_subroom.h"
#include "shared/interface/widget.h"
#include "shared/mod_common.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_frame_subroom_impl {

namespace {

constexpr interface::Grid GRID = {68, 68, 1, 1, {.border = 80}, {.border = 70}};  // it reaches beyond the picture
constexpr char BUTTON[] = "obj_int_frame_subroom_button", FIELD[] = "obj_subroom_exit";

struct State {
  std::string hovered;  // the close-up may be closing when the pointer leaves its button
};
PerLevel<State> state;

std::string focus() { return "spr_int_frame_subroom_button_focus_" + state->hovered; }

}  // namespace

void Init() {
  scene::set(BUTTON, {.press = int_frame_subroom::ButtonCloseClick,
                      .enter =
                          [] {
                            state->hovered = common::GetCurrentSubRoom();
                            interface::ButtonMouseEnterAnim(BUTTON, focus());
                          },
                      .leave = [] { interface::ButtonMouseLeaveAnim(BUTTON, focus()); }});
  scene::set(FIELD, {.press = int_frame_subroom::ButtonCloseClick,
                     .enter = [] { input::set_cursor(CURSOR_DOWN); },
                     .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
}

void Construct(const std::string& frame, double width, double height, const std::optional<scene::Point>& button) {
  const auto [w, h] = interface::GetParamsForGrid(GRID, {width, height});
  interface::FrameGridSet(frame, w, h, GRID);
  const scene::Point corner = button.value_or(scene::Point{w / 2, -h / 2});
  const std::string zz = frame.substr(std::string("int_frame_subroom_").size());
  scene::set("pnt_int_frame_subroom_rgt_top_" + zz, {.x = corner.x, .y = corner.y});
}

}  // namespace int_frame_subroom_impl
