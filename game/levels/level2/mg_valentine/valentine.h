#pragma once  // The machine under the chapel: three stages of latches that hold back green smoke and white.
//
// Green smoke destroys whomever it reaches, white smoke clears the green away, and both sink. A stage is solved when
// its ghost is gone and the way is clear.
#include <algorithm>
#include <array>
#include <vector>

#include "content/puzzle.h"

namespace valentine {

constexpr int STAGES = 3, LATCHES[STAGES] = {4, 2, 5};
constexpr int PIN_STAGE = 2, PIN = 1;  // this latch isn't pulled; it slides between two outlets

// What is true of the stage on view. L1 to L5: that latch is closed.
enum Fact : unsigned {
  L1 = 1,
  L2 = 2,
  L3 = 4,
  L4 = 8,
  L5 = 16,
  SMOKE = 32,        // isn't spent
  GHOST = 64,        // is there
  WHITE_DOWN = 128,  // the white smoke has been let down
  PIN_LOW = 256,     // it plugs the white smoke's outlet, not the green one's
};

struct When {
  unsigned with = 0, without = 0;
  constexpr bool holds(unsigned facts) const { return (facts & with) == with && !(facts & without); }
};

enum Result { KILLS_GHOST, SPENDS_SMOKE, LETS_WHITE_DOWN, FILLS_ELEVATOR, DROPS_JAMES, HITS_JESSICA, SOLVES };
struct Rule {
  int stage, latch;
  When when;  // once the latch has moved, and before anything has come of it
  Result result;
};

constexpr Rule RULES[] = {
    {1, 1, {SMOKE, WHITE_DOWN}, KILLS_GHOST},
    {1, 1, {SMOKE | WHITE_DOWN}, SPENDS_SMOKE},
    {1, 2, {L4}, LETS_WHITE_DOWN},
    {1, 2, {L4, GHOST}, SPENDS_SMOKE},
    {1, 3, {L1, L4}, SPENDS_SMOKE},
    {1, 3, {L1 | L4}, FILLS_ELEVATOR},
    {1, 3, {SMOKE, L1}, FILLS_ELEVATOR},
    {1, 3, {SMOKE, L1 | L4}, SPENDS_SMOKE},
    {1, 3, {0, L1 | SMOKE | GHOST}, SOLVES},
    {1, 4, {L2, L3}, SPENDS_SMOKE},

    {2, PIN, {0, L2}, SPENDS_SMOKE},
    {2, PIN, {0, L2 | PIN_LOW | GHOST}, SOLVES},
    {2, 2, {PIN_LOW}, KILLS_GHOST},

    {3, 1, {SMOKE | L4}, KILLS_GHOST},
    {3, 1, {SMOKE, L4}, HITS_JESSICA},
    {3, 2, {L5 | L1}, SPENDS_SMOKE},
    {3, 2, {L5 | L4, L1}, SPENDS_SMOKE},
    {3, 2, {L5 | L4, L1 | GHOST}, SOLVES},
    {3, 3, {}, DROPS_JAMES},
    {3, 3, {SMOKE, L5 | L1}, SPENDS_SMOKE},
    {3, 5, {L2}, LETS_WHITE_DOWN},
};

struct State {
  int stages = 1;  // the one on view; past the last one it is won
  // The latches of all stages in a row: 1 closed, 0 pulled. The pin is at 1 (low) or 2.
  std::array<int, 11> button_states = {1, 1, 1, 1, 2, 1, 1, 1, 1, 1, 1};
  std::array<int, STAGES> smoke_states = {1, 1, 1}, ghost_states = {1, 1, 1};
  int elevator_smoke = 0, james = 1, jessica = 1, white_smoke1_down = 0, white_smoke3_down = 0;
  int stage_complited = 0;  // the lever waits

  bool operator==(const State&) const = default;

  int stage() const { return std::min(stages, STAGES); }
  int latches() const { return LATCHES[stage() - 1]; }
  bool is_pin(int latch) const { return stage() == PIN_STAGE && latch == PIN; }
  bool can_press(int latch) const { return !stage_complited && button_states[index(latch)]; }

  unsigned facts() const {
    unsigned all = 0;
    for (int latch = 1; latch <= latches(); ++latch)
      if (button_states[index(latch)] == 1) all |= is_pin(latch) ? PIN_LOW : L1 << (latch - 1);
    if (smoke_states[stage() - 1]) all |= SMOKE;
    if (ghost_states[stage() - 1]) all |= GHOST;
    if (stage() == 1 ? white_smoke1_down : white_smoke3_down) all |= WHITE_DOWN;
    return all;
  }

  // A whole move with its verdict: a stage that is lost begins anew. Gives the facts that decided it.
  unsigned press(int latch) {
    int& button = button_states[index(latch)];
    button = is_pin(latch) ? 3 - button : 0;
    const unsigned found = facts();
    for (const Rule& rule : RULES)
      if (rule.stage == stage() && rule.latch == latch && rule.when.holds(found)) apply(rule.result);
    const bool more = facts() & (stage() == PIN_STAGE ? SMOKE : L1 | L2 | L3 | L4 | L5);
    if (!stage_complited && !(james && jessica && more)) restart();
    return found;
  }

  void pull_lever() {
    ++stages;
    stage_complited = 0;
    if (!solved()) restart();
  }

  void restart() { *this = {.stages = stages}; }
  bool solved() const { return stages > STAGES; }
  void solve() { *this = {.stages = STAGES + 1}; }

  // This position and all that can follow before the stage begins anew.
  std::vector<State> ahead() const {
    const State anew = {.stages = stages};
    std::vector<State> reached = {*this};
    for (size_t i = 0; i < reached.size(); ++i)
      for (int latch = 1; latch <= latches(); ++latch) {
        State next = reached[i];
        if (!next.can_press(latch)) continue;
        next.press(latch);
        if (next != anew && !std::ranges::count(reached, next)) reached.push_back(next);
      }
    return reached;
  }

  bool stuck() const { return std::ranges::none_of(ahead(), &State::stage_complited); }

  bool valid() const {
    if (stages < 1 || stages > STAGES) return stages == STAGES + 1;
    return std::ranges::count(State{.stages = stages}.ahead(), *this);
  }

  void fields(auto&& f) {
    f("stages", stages);
    f("button_states", button_states);
    f("smoke_states", smoke_states);
    f("ghost_states", ghost_states);
    f("elevator_smoke", elevator_smoke);
    f("james", james);
    f("jessica", jessica);
    f("white_smoke1_down", white_smoke1_down);
    f("white_smoke3_down", white_smoke3_down);
    f("stage_complited", stage_complited);
  }

  size_t index(int latch) const {
    for (int before = 1; before < stage(); ++before) latch += LATCHES[before - 1];
    return size_t(latch - 1);
  }

  void apply(Result result) {
    switch (result) {
      case KILLS_GHOST: ghost_states[stage() - 1] = 0; break;
      case SPENDS_SMOKE: smoke_states[stage() - 1] = 0; break;
      case LETS_WHITE_DOWN: (stage() == 1 ? white_smoke1_down : white_smoke3_down) = 1; break;
      case FILLS_ELEVATOR: elevator_smoke = 1; break;
      case DROPS_JAMES: james = 0; break;
      case HITS_JESSICA: jessica = 0; break;
      case SOLVES: stage_complited = 1; break;
    }
  }
};

}  // namespace valentine

extern const content::Puzzle VALENTINE;
