/*
 * Keeps the current goal and shows it in the task dialog when the button is pressed. Update
 * replaces the stored text, and press reads it at that moment, so the button need not be bound
 * anew. The pointer opens the inventory strip when it comes onto the button and closes it when it
 * leaves.
 */
#include "interface/int_button_task.h"

#include "interface/int_dialog_task.h"
#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/interface/mod_interface.h"
#include "shared/per_level.h"

namespace int_button_task {

namespace {

constexpr char ROOT[] = "int_button_task", BUTTON[] = "obj_int_button_task";
constexpr double RESTING_OPACITY = 0.45;

struct State {
  std::string goal;
};
PerLevel<State> state;

void press() {
  // Asked before the dialog is shown, so a press while it is already up is not counted as another
  // reading.
  if (!int_dialog_task::IsShown() && port::InDevices()) device::analytics(analytics::GOAL_READ);
  interface::DialogTaskShow(state->goal, "current_task");
}

}  // namespace

void Init() {
  scene::attach(ROOT, "obj_int_inventory_task");  // it rises and sinks with the strip
  scene::set(BUTTON, {.press = press,
                      .enter =
                          [] {
                            interface::InventoryOpen();
                            interface::ButtonMouseEnterAnim(BUTTON);
                          },
                      .leave =
                          [] {
                            interface::InventoryClose();
                            interface::ButtonMouseLeaveAnim(BUTTON);
                          }});
}

void Update(bool on, const std::string& goal) {
  state->goal = goal;
  // Switched off, the button stays in view at 0.45 but takes no input.
  scene::set(ROOT, {.opacity = on ? 1 : RESTING_OPACITY, .input = on});
}

}  // namespace int_button_task
