#include "levels/common/under_way.h"

#include <algorithm>
#include <memory>
#include <vector>

#include "levels/common/audio.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace under_way {

namespace {

struct Action {
  std::function<bool()> goes_on;
  bool ended = false;
};
struct State {
  std::vector<std::weak_ptr<Action>> actions;
  std::function<void()> afterwards;
  bool watching = false, stands_still = false;
};
PerLevel<State> state;

void lock_again() {
  if (IsAny()) common_impl::Lock(true);
}

}  // namespace

std::function<void()> Begin(std::function<void()> end, std::function<bool()> goes_on) {
  if (!std::exchange(state->watching, true)) overlay::OnView(lock_again);
  std::erase_if(state->actions, [](const auto& action) { return action.expired(); });
  const auto action = std::make_shared<Action>(Action{std::move(goes_on)});
  state->actions.push_back(action);
  common_impl::Lock(true);
  return [action, end = std::move(end)] {
    action->ended = true;
    common_impl::Lock(false);
    if (end) end();
    if (state->afterwards && !IsAny()) std::exchange(state->afterwards, {})();
  };
}

bool IsAny() {
  return !state->stands_still && std::any_of(state->actions.begin(), state->actions.end(), [](const auto& held) {
    const auto action = held.lock();
    return action && !action->ended && (!action->goes_on || action->goes_on());
  });
}

void Afterwards(std::function<void()> then) { state->afterwards = std::move(then); }

void StandStill(bool on) {
  state->stands_still = on;
  for (const char* place : {"room_hub", "cmn_timers"}) scene::set(place, {.active = !on});
  common_impl::HoldAudio(on);
  if (on) common_impl::Lock(false);
}

}  // namespace under_way
