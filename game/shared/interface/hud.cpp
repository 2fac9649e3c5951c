/*
 * Takes input, sight or running time away from the widgets for as long as at least one reason asks
 * for it. StepBack keeps the set of reasons for the level, works out through RULES what each
 * widget loses before and after the change, and touches only what differs. Reasons may therefore
 * overlap and end in any order. HoldLevel does the same with holders, and freezes the level while
 * there is one.
 */
#include "shared/interface/hud.h"

#include <set>

#include "platform/scene.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace hud {

namespace {

enum Loss : unsigned { INPUT = 1, SIGHT = 2, TIME = 4 };

// RULES is indexed by Reason, so its rows must stand in the order of that enum. The fade times are
// in seconds, and 0 means at once.
struct Rule {
  unsigned parts, loss;
  double fade_out = 0, fade_in = 0;
};
// clang-format off
constexpr Rule RULES[] = {
  /* OWN_SCREEN     */ {BUTTONS | PANELS, INPUT | SIGHT, 0.6, 0.6},
  /* SCENE          */ {BUTTONS,          INPUT | SIGHT, 0.3, 0},
  /* OPENING        */ {BUTTONS,          INPUT | SIGHT, 0,   0.6},
  /* ENDING         */ {BUTTONS | PANELS, INPUT | SIGHT},
  /* SEARCH         */ {STRIP,            INPUT | SIGHT, 0.6, 0.6},
  /* PANEL_IN_FRONT */ {STRIP,            INPUT},
  /* TELLING        */ {STRIP,            INPUT},
  /* OPTIONS        */ {CLOCKS,           TIME},
  /* REPLAY         */ {STRIP | SKIP,     INPUT | SIGHT},
};
// clang-format on

struct State {
  std::set<Reason> reasons;
  std::set<Holder> holders;
};
PerLevel<State> state;

template <class T>
void note(std::set<T>& all, T one, bool on) {
  if (on)
    all.insert(one);
  else
    all.erase(one);
}

unsigned loss_of(const interface::Widget& widget, const std::set<Reason>& reasons) {
  unsigned loss = 0;
  for (const Reason reason : reasons)
    if (RULES[reason].parts & widget.hud) loss |= RULES[reason].loss;
  return loss;
}

void show(const std::string& widget, bool on, double seconds) {
  scene::set(overlay::Shield(widget), {.visible = on});
  // Ends a fade that is still running, so that its last step can't undo this one.
  scene::stop(widget, scene::Channel::OPACITY);
  if (seconds == 0) return scene::set(widget, {.opacity = double(on), .visible = on});
  if (on) scene::set(widget, {.visible = true});
  // Visibility goes only after the fade out has ended; fading in, it had to come first.
  motion::Fade(widget, on, seconds, [=] { scene::set(widget, {.visible = on}); });
}

}  // namespace

void StepBack(Reason reason, bool on) {
  const std::set<Reason> before = state->reasons;
  note(state->reasons, reason, on);
  for (const interface::Widget& widget : interface::Widgets()) {
    if (!interface::Has(widget.name)) continue;
    // With SEARCH and TELLING both on, the strip has lost input and sight. When SEARCH ends,
    // TELLING still takes the input, so only sight differs: the strip fades in but can't be
    // pressed yet.
    const unsigned loss = loss_of(widget, state->reasons), changed = loss ^ loss_of(widget, before);
    if (changed & INPUT) interface::WidgetSetInput(widget.name, !(loss & INPUT));
    if (changed & TIME) scene::set(widget.name, {.active = !(loss & TIME)});
    if (changed & SIGHT) show(widget.name, !on, on ? RULES[reason].fade_out : RULES[reason].fade_in);
  }
}

void HoldLevel(Holder holder, bool on) {
  note(state->holders, holder, on);
  scene::freeze_level(!state->holders.empty());
  // A lock waits for something in the level to end, and would lie over the window that lets the level go on.
  interface::WidgetSetInput("int_lock", !state->holders.contains(OPTIONS_WINDOW));
}

}  // namespace hud
