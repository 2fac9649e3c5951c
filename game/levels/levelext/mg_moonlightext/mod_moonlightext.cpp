// The dials behind the spyglass. Once they make a star, the moonlight lifts the cap from a compass.
#include <numbers>

#include "levels/levelext/mg_moonlightext/moonlight.h"

using namespace content;

namespace {

constexpr char CIRCLE_NAME[] = "spr_moonlightext_circle_";
// A twelfth of a circle, 30 degrees. Step 12 therefore makes a full turn, which is the upright
// position.
constexpr double STEP = 2 * std::numbers::pi / moonlight::UPRIGHT;

moonlight::State state;

// Dials count from 0 in the state, but their objects count from 1.
std::string circle(int dial) { return CIRCLE_NAME + std::to_string(dial + 1); }

void draw() {
  // A dial at step 4 is drawn at 120 degrees.
  for (int dial = 0; dial < moonlight::DIALS; ++dial) scene::set(circle(dial), {.angle = state.steps[dial] * STEP});
}

void turn(int dial) {
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_rotate_mg_moonlightext_" + std::to_string(dial + 1));
  // The step is counted on arrival, so the line below still reads the old one.
  const auto arrive = begin_move(MOONLIGHT, [dial] { state.turn(dial); });
  // The target is the old step plus one, without wrapping. From step 12 the dial goes on from 360
  // to 390 degrees, and the state then holds step 1, which looks the same at 30. A wrapped target
  // would spin it back.
  motion::To(circle(dial), scene::Channel::ANGLE, (state.steps[dial] + 1) * STEP, .3, arrive, 3);
}

void bind() {
  // Each handler keeps its own copy of dial, as the loop variable doesn't last until the press.
  for (int dial = 0; dial < moonlight::DIALS; ++dial)
    on_press(
        MOONLIGHT, circle(dial), [dial] { turn(dial); }, circle(dial) + "_focus");
}

// clang-format off
constexpr MiniGame DIALS = {
  .level = "levelext", .location = "ancientforestext",
  .view = {"moonlightext", {
    {"win_moonlightext",
      {{sound, "levelext/sfx/aud_win_mg_moonlightext"},
       {clip, "anm_moonlightext_part_star"}, {gone, "anm_moonlightext_part_star"},
       {clip, "anm_moonlightext_win anm_moonlightext_open_cap"}, {open, "get_compassext"}}},
    {"get_compassext",
      {{in, "rm_ancientforestext", {{gone, "gmg_ancientforestext_moonlightext"}}}}, {{go, "rm_ancientforestext"}}}},
    &MOONLIGHT}};
// clang-format on

}  // namespace

constexpr Puzzle MOONLIGHT = {"moonlightext", rules<state>, draw, bind};

Module mg_moonlightext() { return module_of(DIALS); }
