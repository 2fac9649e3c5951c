#include "interface/int_dialog_task.h"

#include "levels/common/inventory.h"
#include "levels/common/typewriter.h"
#include "platform/device.h"
#include "shared/interface/widget.h"
#include "shared/per_level.h"

namespace int_dialog_task {

namespace {

constexpr char NOTE[] = "obj_int_dialog_task", DESCRIPTION[] = "txt_int_dialog_task_description";
constexpr char ANYWHERE[] = "obj_int_dialog_task_anywhere";  // hears of each press while the note is shown
constexpr char LOCK[] = "goal";  // its own: the scene that brings the goal may go on under the usual one
constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.5};
constexpr double TYPE_TIME = 3;

struct State {
  bool shown = false;
  std::string text;
  std::function<void()> end;
};
PerLevel<State> state;

std::string text_of(const std::string& goal) { return "str_dialog_task_" + goal; }

void set_shown(bool on) {
  state->shown = on;
  scene::set(ANYWHERE, {.input = on});
}

// A new goal has only closed the note, and waits to be told.
bool is_overtaken() {
  const std::string goal = game_data.task_current.value_or("none");
  return goal != "none" && text_of(goal) != state->text;
}

void fade_out() {
  interface::PartHide(NOTE, FADE, [] {
    common_impl::Lock(false, LOCK);
    set_shown(false);
    if (const auto end = std::exchange(state->end, nullptr)) end();
    if (is_overtaken()) scene::set(ANYWHERE, {.input = true});
  });
}

// The player's next press, wherever it falls, puts the note away without holding him up, or tells the new goal: that
// may have come with this very press.
void make_way() {
  const bool stays = scene::get(NOTE)->input, overtaken = is_overtaken();
  if (!stays && !overtaken) return;
  set_shown(false);
  overtaken ? interface::DialogTaskShow(*game_data.task_current, "new_task") : fade_out();
}

}  // namespace

void Init() {
  scene::set(NOTE, {.press = Hide});
  scene::set(ANYWHERE, {.press = make_way});
}

void Show(const std::string& goal, const std::string& header, std::function<void()> end) {
  common_impl::HideDeployInv();
  scene::set("txt_int_dialog_task_header", {.text = "str_dialog_task_header_" + header});
  StopTypeAnim();  // or the old goal would be typed over the new one
  state->text = text_of(goal);
  scene::set(DESCRIPTION, {.text = state->text});
  state->end = std::move(end);
  common_impl::Lock(true, LOCK);
  interface::PartShow(NOTE, FADE, [] {
    common_impl::Lock(false, LOCK);
    set_shown(true);
  });
}

void TypeAnim() {
  common_impl::PrintText(DESCRIPTION, state->text, TYPE_TIME, StopTypeAnim);
  scene::set(NOTE, {.press = StopTypeAnim});
  scene::set(ANYWHERE, {.input = false});
}

void StopTypeAnim() {
  common_impl::ShowText(DESCRIPTION);
  scene::set(NOTE, {.press = Hide});
  scene::set(ANYWHERE, {.input = state->shown});
}

void Hide() {
  common_impl::Lock(true, LOCK);
  fade_out();
}

void WideScreenUpdate() {
  scene::set("int_dialog_task", {.x = device::wide_screen() ? 0.0 : -171.0});
}  // at the right edge
bool IsShown() { return state->shown; }

}  // namespace int_dialog_task
