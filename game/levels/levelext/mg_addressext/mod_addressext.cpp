// The road map by the drive: its three rings find James's town, street and house.
#include <numbers>

#include "levels/levelext/mg_addressext/address.h"

using namespace content;

namespace {

// One board serves drawing, turning and rules<state>, so a change to it must be matched by a move
// on the screen.
address::State state;

// Slot 1 is at index 0, so a lookup takes slot - 1. The order must match the slot numbers in
// CIRCLES.
constexpr scene::Point POSITIONS[address::SLOTS] = {{340, 109}, {477, 110}, {618, 112}, {757, 110}, {271, 214},
                                                    {543, 211}, {815, 207}, {339, 329}, {480, 335}, {619, 330},
                                                    {745, 331}, {410, 446}, {666, 436}, {477, 559}, {620, 559}};
// A ring has six slots, so one step is a sixth of a circle: 2 * pi / 6 is about 1.047 radians, or
// 60 degrees, with a minus for the clockwise turn.
constexpr double TURN = -2 * std::numbers::pi / address::ON_A_RING, TURN_TIME = .2;

// The object is named after the piece and not the slot, so the same slot gives another name once
// the state has turned.
std::string part_on(int slot) { return "obj_addressext_part_" + std::to_string(state.piece_on(slot)); }

void draw() {
  for (int slot = 1; slot <= address::SLOTS; ++slot)
    scene::set(part_on(slot), {.x = POSITIONS[slot - 1].x, .y = POSITIONS[slot - 1].y});
}

// Pieces and ring art move separately but take the same TURN_TIME, so they look like one disc.
void turn(int ring) {
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_rotate_mg_addressext");
  // This has to come before the loop, which asks for the pieces in their new slots. On the first
  // turn of ring 1, piece 15 goes from slot 1 to slot 2, so part_on(2) then names part 15 and
  // sends it to the second position.
  state.turn(ring);
  for (const int slot : address::CIRCLES[ring - 1]) motion::Move(part_on(slot), POSITIONS[slot - 1], TURN_TIME);
  // The angle is relative, so each turn adds to the last one. The state has already changed, so
  // begin_move gets no function to run on arrival.
  scene::animate("spr_addressext_circle_" + std::to_string(ring), scene::Channel::ANGLE, {{}, {TURN_TIME, 0, TURN}},
                 {.relative = true, .end = begin_move(ADDRESS)});
}

// The handler copies ring, because the loop variable is gone by the time a button is pressed.
void bind() {
  for (int ring = 1; ring <= address::RINGS; ++ring)
    on_press(ADDRESS, "obj_addressext_button_" + std::to_string(ring), [ring] { turn(ring); });
}

// clang-format off
constexpr MiniGame ROAD_MAP = {
  .level = "levelext", .location = "hotelvicinityext",
  .view = {"addressext", {
    {"win_addressext",
      {{wait, .5},
       {in, "rm_hotelvicinityext", {
         {gone, "gmg_hotelvicinityext_addressext"}, {open, "grm_hotelvicinityext_jameshouseext"}}}},
      {{go, "rm_jameshouseext"}}}},
    &ADDRESS}};
// clang-format on

}  // namespace

constexpr Puzzle ADDRESS = {"addressext", rules<state>, draw, bind};

Module mg_addressext() { return module_of(ROAD_MAP); }
