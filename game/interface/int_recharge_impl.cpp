// A loader fills up over the button while it recharges.
#include "shared/interface/int_recharge.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"

namespace int_recharge_impl {

using int_recharge::Button;

namespace {

constexpr int RELOAD_VID_FRAME_COUNT = 3600;  // of the loader, which fills up over the button
constexpr double RELOAD_TIME_MIN = 0.03;

// For a button named hint, tmr and reload_anim give tmr_int_button_hint_reload_anim, so each
// button has its own timer and parts.
std::string part(const char* kind, const Button& button, const char* name) {
  return std::string(kind) + "_int_button_" + button.name + "_" + name;
}

void show(const std::string& object, bool on) { scene::set(object, {.visible = on, .active = on}); }

// The frame follows from the time and not from a count of calls: with 15 of 60 seconds remaining,
// passed is 45 and the frame 45 * 3600 / 60 = 2700. It calls itself again through the timer until
// nothing remains. The full time must be above zero, as it divides.
void ReloadAnim(const Button& button) {
  const double full = int_recharge::GetTimeFull(button), passed = full - int_recharge::GetTimeRemain(button);
  scene::set(part("anm", button, "loader"), {.frame = int(passed * RELOAD_VID_FRAME_COUNT / full)});
  if (passed < full) motion::After(part("tmr", button, "reload_anim"), RELOAD_TIME_MIN, [=] { ReloadAnim(button); });
}

}  // namespace

void Init(const Button& button, scene::Handler press) {
  interface::BindButton(part("obj", button, "button"), std::move(press));
}

void SetHardcore(const Button& button, bool on) {
  show(part("obj", button, "hardcore"), on);
  scene::set(part("obj", button, "active"), {.visible = !on});
}

void ChangeToStatic(const Button& button) {
  show(part("obj", button, "reload"), false);
  show(part("obj", button, "static"), true);
}

// A recharge that is already half over starts at frame 1800, since ReloadAnim sets the loader at
// once.
void ChangeToReload(const Button& button) {
  show(part("obj", button, "static"), false);
  show(part("obj", button, "reload"), true);
  ReloadAnim(button);
}

void StartAnimReloadBegin(const Button& button) {
  const std::string closing = part("anm", button, "close"), loader = part("anm", button, "loader");
  show(closing, true);
  // The loader is out of sight while the closing clip plays. ReloadAnim may go on setting its
  // frame meanwhile, so it reappears at the right one.
  scene::set(loader, {.visible = false});
  scene::play(
      closing,
      [=] {
        show(closing, false);
        scene::set(loader, {.visible = true});
      },
      "hint_locks");
}

}  // namespace int_recharge_impl
