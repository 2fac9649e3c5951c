/*
 * Puts a picture on view in the prize overlay; the press that takes it starts the hiding and then
 * runs the handler that came with it.
 */
#include "shared/interface/int_dialog_ho.h"

#include "platform/scene.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_dialog_ho {

namespace {

struct State {
  std::function<void()> taken;
};
PerLevel<State> state;

void press() {
  common_impl::PlayAudio("sfx", "aud_get_inv_sfx");
  int_dialog_ho_impl::HideAnim(overlay::Leave(overlay::PRIZE));
  // Emptied before the call, so a second press finds nothing to run, and the handler may itself
  // call Show.
  if (const auto taken = std::exchange(state->taken, {})) taken();
}

}  // namespace

void Init() { int_dialog_ho_impl::Init(press); }

void Show(const std::string& picture, std::function<void()> taken) {
  state->taken = std::move(taken);
  overlay::Come(overlay::PRIZE);
  scene::attach(picture, "obj_int_dialog_ho");
  scene::set(picture, {.x = 0, .y = 0, .visible = true, .active = true, .input = false});
  int_dialog_ho_impl::ShowAnim([] { common_impl::Lock(false, "win_ho"); });
}

}  // namespace int_dialog_ho
