// The strongbox in the taproom: a press turns a dial.
#include "tests/chapter/tavern/rm_taproom/strongbox.h"

#include <numbers>

using namespace content;
using scene::Channel;

namespace {

strongbox::State state;

std::string dial(int i) { return "spr_strongbox_dial_" + std::to_string(i + 1); }
// Turning right counts as negative: one quarter gives minus half pi.
double angle(int quarters) { return -quarters * std::numbers::pi / 2; }

void draw() {
  for (int i = 0; i < 3; ++i) scene::set(dial(i), {.angle = angle(state.quarters[i])});
}

// The target isn't wrapped: from 3 quarters the dial goes on to minus two pi, a full circle,
// instead of running back to 0. Only state.turn wraps the count.
void press(int i) {
  const double next = angle(state.quarters[i] + 1);
  motion::To(dial(i), Channel::ANGLE, next, .3, begin_move(STRONGBOX, [i] { state.turn(i); }));
}

void bind() {
  for (int i = 0; i < 3; ++i) on_press(STRONGBOX, dial(i), [i] { press(i); });
}

}  // namespace

constexpr Puzzle STRONGBOX = {"strongbox", rules<state>, draw, bind, "obj_strongbox_mmg"};
