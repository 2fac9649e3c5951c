// The widget's own objects are a pattern: every close-up gets a copy of them.
#include "shared/interface/int_frame_subroom.h"

#include "platform/messages.h"

namespace int_frame_subroom {

namespace {

constexpr char PATTERN[] = "int_frame_subroom";

struct State {
  std::string zz;  // shown last
  bool blocked = false;
};
State state;

std::string copy() { return PATTERN + ("_" + state.zz); }

}  // namespace

void Init() {
  state = {};
  int_frame_subroom_impl::Init();
}

void BlockClose(bool on) { state.blocked = on; }

void Show(const std::string& zz, const std::string& frame) {
  state.zz = zz;
  scene::remove(copy());  // from an earlier visit
  scene::copy_tree(PATTERN, "_" + zz, zz);
  const bool framed = frame != "not_frame";
  scene::set(
      copy(),
      {.x = 0, .y = 0, .depth = frame == "under_frame" ? -5 : 100, .visible = true, .active = true, .input = true});
  scene::set("grd_" + copy(), {.visible = framed, .input = false});  // it lies over all that can be pressed in there
  scene::set(
      "spr_int_frame_subroom_button_focus_" + zz,
      {.picture = std::string("assets/interface/resources/frame_subroom/button") + (framed ? "" : "2") + "_focus"});
}

void Construct(double width, double height, const std::optional<scene::Point>& button) {
  int_frame_subroom_impl::Construct(copy(), width, height, button);
}

void Hide() { scene::remove(copy()); }

void ButtonCloseClick() {
  if (!state.blocked) messages::send("Event_FrameSubroom_Click");
}

}  // namespace int_frame_subroom
