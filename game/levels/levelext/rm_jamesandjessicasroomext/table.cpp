// The puzzle on the table of James and Jessica's room.
#include <numbers>

#include "levels/levelext/rm_jamesandjessicasroomext/tiles.h"

using namespace content;
using scene::Channel;

namespace {

// One sixth of a full circle, so a tile whose count in turns is 3 is drawn at half a turn.
constexpr double STEP = 2 * std::numbers::pi / tiles::SIDES;
constexpr double TURN_TIME = .2, SKIP_TIME = .5, SKIP_REST = .2, LIFTED_SCALE = 1.1, LIFTED_DEPTH = 5;

tiles::State state;

std::string cell(int tile) { return "spr_tableext_cell_" + std::to_string(tile + 1); }

void draw() {
  for (int tile = 0; tile < tiles::COUNT; ++tile)
    scene::set(cell(tile), {.depth = 0, .angle = state.turns[tile] * STEP});
}

void lift_and_turn(int tile, double angle, double seconds, scene::Handler end = {}) {
  scene::animate(cell(tile), Channel::SCALE, {{0, 0, 1}, {seconds / 2, 3, LIFTED_SCALE}, {seconds, 3, 1}});
  motion::To(cell(tile), Channel::ANGLE, angle, seconds, std::move(end), 3);
}

void press(int tile) {
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_rotate_puzzle");
  // The tile is raised for the length of its turn; here only draw() sets its depth to 0 again.
  scene::set(cell(tile), {.depth = LIFTED_DEPTH});
  // The target is not wrapped: a tile at 5 goes on to 6 * STEP, a full turn, instead of spinning
  // five steps back, and state.turn() then stores 0.
  lift_and_turn(tile, (state.turns[tile] + 1) * STEP, TURN_TIME, begin_move(TABLE, [tile] { state.turn(tile); }));
}

void bind() {
  for (int tile = 0; tile < tiles::COUNT; ++tile)
    on_press(
        TABLE, cell(tile), [tile] { press(tile); }, cell(tile) + "_focus");
}

}  // namespace

constexpr Puzzle TABLE = {"tableext", rules<state>, draw, bind, "obj_tableext_mg"};

void skip_table() {
  for (int tile = 0; tile < tiles::COUNT; ++tile) lift_and_turn(tile, 0, SKIP_TIME);
  // The tiles are home after .5 seconds and solve() is due after .7, so they rest for a moment
  // before the state changes.
  motion::Wait(SKIP_TIME + SKIP_REST, begin_move(TABLE, [] { state.solve(); }));
}
