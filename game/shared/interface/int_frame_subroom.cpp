// The widget's own objects are a pattern: every close-up gets a copy of them.
#include "shared/interface/int_frame_subroom.h"

#include "platform/messages.h"
#include "platform/widgets.h"
#include "shared/per_level.h"

namespace int_frame_subroom {

namespace {

constexpr double BENEATH_ALL = -10000;

struct State {
  std::string zz;  // shown last
  bool blocked = false;
};
PerLevel<State> state;

// The frame lies over all that can be pressed in there, so its presses are taken beneath.
std::string rim() { return "obj_int_frame_subroom_rim_" + state->zz; }
std::string copy() { return widgets::CLOSE_UP_FRAME + ("_" + state->zz); }

}  // namespace

void Init() {
  state = State();
  int_frame_subroom_impl::Init();
}

void BlockClose(bool on) { state->blocked = on; }

void Show(const std::string& zz, const std::string& frame) {
  state->zz = zz;
  Hide();  // what is left from an earlier visit
  scene::copy_tree(widgets::CLOSE_UP_FRAME, "_" + zz, zz);
  const bool framed = frame != "not_frame";
  scene::set(
      copy(),
      {.x = 0, .y = 0, .depth = frame == "under_frame" ? -5 : 100, .visible = true, .active = true, .input = true});
  scene::set("grd_" + copy(), {.visible = framed, .input = false});
  scene::create(scene::Kind::NODE, rim(), {.depth = BENEATH_ALL, .input = framed}, zz);
  scene::set(
      "spr_int_frame_subroom_button_focus_" + zz,
      {.picture = std::string("assets/interface/resources/frame_subroom/button") + (framed ? "" : "2") + "_focus"});
}

void Construct(double width, double height, const std::optional<scene::Point>& button) {
  int_frame_subroom_impl::Construct(copy(), width, height, button);
  if (const auto frame = scene::get("grd_" + copy())) scene::set(rim(), {.hit_rect = frame->hit_rect});
}

void Hide() {
  scene::remove(copy());
  scene::remove(rim());
}

void ButtonCloseClick() {
  if (!state->blocked) messages::send("Event_FrameSubroom_Click");
}

}  // namespace int_frame_subroom
