/*
 * Keeps track of which of two tabs is chosen and moves the two panels to match, by messages that
 * FollowDepth turns into steps of depth. Show and Hide both bring the task list to the front, and
 * Choose does nothing while the header is hidden. The HUD is told to step back while the task list
 * is in front, and is let go for the inventory or once the header has gone.
 */
#include "shared/interface/int_taskheader.h"

#include "platform/messages.h"
#include "shared/interface/hud.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace int_taskheader {

namespace {

constexpr char HEADER[] = "int_taskheader_impl", INVENTORY[] = "inventory", TASKS[] = "taskpanel";

struct State {
  bool shown = false;
  std::string chosen = TASKS;
};
PerLevel<State> state;

std::string tab_of(const std::string& panel) { return "obj_int_taskheader_" + panel; }

// The panels lie one step apart.
void bring_to_front(const std::string& panel) {
  // The messages are relative steps, so choosing the same panel twice must send nothing, or the
  // depths would drift further with each press.
  if (std::exchange(state->chosen, panel) == panel) return;
  messages::send(panel == TASKS ? "Command_TaskPanel_IncreaseZ" : "Command_TaskPanel_DecreaseZ");
  messages::send(panel == TASKS ? "Command_Inventory_DecreaseZ" : "Command_Inventory_IncreaseZ");
}

void light(const std::string& panel) {
  const std::string other = panel == TASKS ? INVENTORY : TASKS;
  // A fade still running on the focus would go on changing the opacity that is set next.
  scene::stop("spr_int_taskheader_" + panel + "_focus", scene::Channel::OPACITY);
  scene::set("spr_int_taskheader_" + panel + "_focus", {.opacity = 1});
  interface::ButtonMouseLeaveAnim(tab_of(other));
}

}  // namespace

void Init() {
  for (const std::string panel : {INVENTORY, TASKS}) {
    const std::string tab = tab_of(panel);
    const auto unless_chosen = [=](void (*hover)(const std::string&, const std::string&)) {
      return [=] {
        // Read when the pointer moves, not when the handler is made, so it follows the choice of
        // that moment.
        if (state->chosen != panel) hover(tab, "");
      };
    };
    scene::set(tab, {.press = [=] { Choose(panel); },
                     .enter = unless_chosen(interface::ButtonMouseEnterAnim),
                     .leave = unless_chosen(interface::ButtonMouseLeaveAnim)});
  }
}

void Show() {
  if (std::exchange(state->shown, true)) return;
  hud::StepBack(hud::PANEL_IN_FRONT, true);
  bring_to_front(TASKS);
  light(TASKS);
  interface::PartShow(HEADER, int_taskheader_impl::RISE);
}

void Hide() {
  if (!std::exchange(state->shown, false)) return;
  hud::StepBack(hud::PANEL_IN_FRONT, true);
  // Takes back the steps of a chosen inventory, so the depths are as they began when the header
  // comes up again.
  bring_to_front(TASKS);
  interface::PartHide(HEADER, int_taskheader_impl::RISE, [] { hud::StepBack(hud::PANEL_IN_FRONT, false); });
}

void Choose(const std::string& panel) {
  if (!state->shown) return;
  hud::StepBack(hud::PANEL_IN_FRONT, panel != INVENTORY);
  bring_to_front(panel);
  light(panel);
}

void FollowDepth(const std::string& widget, const std::string& name) {
  const auto move = [=](double step) {
    // The depth is read when the message comes, so steps add up: from 5 back to 4, and forward to
    // 5 again.
    return [=](const Value&) { scene::set(widget, {.depth = motion::Now(widget, scene::Channel::DEPTH) + step}); };
  };
  interface::Listen("Command_" + name + "_DecreaseZ", move(-1));
  interface::Listen("Command_" + name + "_IncreaseZ", move(1));
}

}  // namespace int_taskheader
