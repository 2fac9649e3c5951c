#include "shared/interface/int_taskheader.h"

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
  if (std::exchange(state->chosen, panel) == panel) return;
  const std::string front = "int_" + panel, back = panel == TASKS ? "int_inventory" : "int_taskpanel";
  const double high = motion::Now(back, scene::Channel::DEPTH), low = motion::Now(front, scene::Channel::DEPTH);
  scene::set(front, {.depth = high});
  scene::set(back, {.depth = low});
}

void light(const std::string& panel) {
  const std::string other = panel == TASKS ? INVENTORY : TASKS;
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
  bring_to_front(TASKS);
  interface::PartHide(HEADER, int_taskheader_impl::RISE, [] { hud::StepBack(hud::PANEL_IN_FRONT, false); });
}

void Choose(const std::string& panel) {
  if (!state->shown) return;
  hud::StepBack(hud::PANEL_IN_FRONT, panel != INVENTORY);
  bring_to_front(panel);
  light(panel);
}

}  // namespace int_taskheader
