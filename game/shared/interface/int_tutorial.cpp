/*
 * Shows one tutorial page at a time, which fades in, waits and fades out again. A page asked for
 * while another is on view waits in `next`, where a later one replaces it. The handlers at the
 * ends of the fades carry the change on: shown starts the closing if a page waits, and hidden then
 * shows that page. MouseDown sends an answer only while the page is fully there.
 */
#include "shared/interface/int_tutorial.h"

#include <algorithm>

#include "platform/messages.h"
#include "shared/modules.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_tutorial {

namespace {

constexpr char WIDGET[] = "int_tutorial", BUBBLE[] = "int_tutorial_impl";
constexpr char BLOCKER[] = "obj_int_tutorial_input", CATCHER[] = "obj_int_tutorial_transpanent";

constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.3, 2, 2};

enum Phase { CLOSED, SHOWING, SHOWN, CLOSING };
struct State {
  Phase phase = CLOSED;
  bool block_input = false;
  size_t arrows = 0;
  std::optional<interface::TutorialPage> next = {};
};
PerLevel<State> state;

void answer(const std::string& button) { messages::send("Event_Tutorial_Click", Value::Map{{"button_id", button}}); }

void shown() {
  state->phase = SHOWN;
  scene::set(CATCHER, {.input = !state->block_input});
  // Hide does nothing while a page fades in, so one that was asked for meanwhile gets its turn
  // here.
  if (state->next) Hide();
}

void hidden() {
  // This has to come before the waiting page is shown, as Show would otherwise put it back in
  // `next`.
  state->phase = CLOSED;
  scene::set(WIDGET, {.active = false});
  scene::set(BLOCKER, {.input = false});
  if (const auto next = std::exchange(state->next, {}); next && !IsOutdated(next->arrows)) Show(*next);
}

}  // namespace

void Init() {
  state = State();
  int_tutorial_impl::Init();
  scene::set(CATCHER, {.press = [] { answer("empty"); }});
}

bool IsActive() { return state->phase != CLOSED; }
bool GetTutorialActive() { return state->phase == SHOWN; }

bool IsOutdated(const std::vector<interface::TutorialArrow>& arrows) {
  // An arrow without a target never counts as gone.
  const auto is_gone = [](const auto& arrow) { return !arrow.target.empty() && !scene::exists(arrow.target); };
  return modules::Call("cheater", "has_completed_any") && std::ranges::any_of(arrows, is_gone);
}

void Show(const interface::TutorialPage& page) {
  if (IsActive()) {
    state->next = page;
    return Hide();
  }
  // This also empties `next`. The number of arrows is kept because Hide has no page to count them
  // from.
  state = {SHOWING, page.block_input, page.arrows.size()};
  scene::set(WIDGET, {.active = true});
  for (size_t i = 0; i < state->arrows; ++i) int_tutorial_impl::ArrowShow(i + 1, page.arrows[i]);
  scene::set(BLOCKER, {.input = page.block_input});
  int_tutorial_impl::SetPage(page);
  interface::PartShow(BUBBLE, FADE, shown);
}

void Hide() {
  // A page that is fading in or out is left to finish.
  if (state->phase != SHOWN) return;
  state->phase = CLOSING;
  for (size_t i = 0; i < state->arrows; ++i) int_tutorial_impl::ArrowHide(i + 1);
  // Input is held back during the fade even for a page that didn't block it; hidden lets it go.
  scene::set(BLOCKER, {.input = true});
  scene::set(CATCHER, {.input = false});
  interface::PartHide(BUBBLE, FADE, hidden);
}

void ForceShowEnd() {
  if (state->phase == SHOWING) state->phase = SHOWN;
}

void ForceHideEnd() {
  if (state->phase == CLOSING) state->phase = CLOSED;
}

void MouseDown(const std::string& button) {
  common_impl::PlayAudio("sfx", "aud_menu_click");
  if (state->phase == SHOWN) answer(button);
}

}  // namespace int_tutorial
