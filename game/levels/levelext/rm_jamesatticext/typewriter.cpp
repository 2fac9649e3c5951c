// The typewriter in James's attic, which writes once its cubes stand upright.
#include <numbers>

#include "levels/levelext/rm_jamesatticext/cubes.h"

using namespace content;

namespace {

constexpr double QUARTER = std::numbers::pi / 2, TURN_TIME = .3;

cubes::State state;

std::string cube(int number) { return "spr_typewriterext_mg_cube_" + std::to_string(number); }

// Shows the state without changing it. Face 1 is upright and each further face adds a quarter, so
// the starting faces 2, 3, 4 stand at 90, 180 and 270 degrees.
void draw() {
  for (int number = 1; number <= cubes::CUBES; ++number) {
    const double angle = (state.faces[number - 1] - 1) * QUARTER;
    scene::set(cube(number), {.angle = angle});
    scene::set("spr_jamesatticext_zz_typewriterext_cube_" + std::to_string(number), {.angle = angle});  // from afar
    scene::set("obj_typewriterext_mg_light_" + std::to_string(number), {.opacity = double(state.is_upright(number))});
  }
}

// The turn is relative, so a cube on face 4 goes on forwards to face 1 instead of unwinding three
// quarters.
void turn(int number, scene::Handler end = {}) {
  scene::animate(cube(number), scene::Channel::ANGLE, {{0, 0, 0}, {TURN_TIME, 3, QUARTER}},
                 {.relative = true, .end = std::move(end)});
}

void press(int button) {
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_rotate_mg_typewriterext");
  const auto [own, other] = cubes::turned_by(button);
  turn(other);
  // Only one of the two equally long turns carries the handler, because state.press() moves both
  // cubes at once. Button 1 turns cubes 1 and 3, so 2, 3, 4 becomes 3, 3, 1.
  turn(own, begin_move(TYPEWRITER, [button] { state.press(button); }));
}

void bind() {
  for (int button = 1; button <= cubes::CUBES; ++button) {
    const std::string number = std::to_string(button);
    on_press(
        TYPEWRITER, "obj_typewriterext_mg_button_" + number, [button] { press(button); },
        "spr_typewriterext_mg_glow_" + number);
  }
}

}  // namespace

constexpr Puzzle TYPEWRITER = {"typewriterext", rules<state>, draw, bind, "obj_typewriterext_mg_button"};
