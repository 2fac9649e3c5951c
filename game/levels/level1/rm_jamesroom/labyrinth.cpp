// The labyrinth at the walled-up door: three rings, each with a button of its own, and a ball.
#include "levels/level1/rm_jamesroom/labyrinth.h"

using namespace content;

namespace {

constexpr char BALL[] = "spr_jamesroom_az_basement_mmg_sphere";

labyrinth::State state;

std::string ring(int i) { return "_jamesroom_az_basement_mmg_round_" + std::to_string(i + 1); }
double step(int i) { return -2 * M_PI / labyrinth::POSITIONS[i]; }

void draw() {
  for (int i = 0; i < labyrinth::RINGS; ++i) scene::set("spr" + ring(i), {.angle = (state.positions[i] - 1) * step(i)});
}

void turn(int i) {
  common_impl::PlayAudio("sfx", "level1/sfx/aud_clk_rotatr_laberynth");
  scene::animate("spr" + ring(i), scene::Channel::ANGLE, {{0, 0, 0}, {.3, 3, step(i)}},
                 {.relative = true, .end = begin_move(LABYRINTH, [i] { state.turn(i); })});
}

void bind() {
  for (int i = 0; i < labyrinth::RINGS; ++i) {
    const std::string button = "obj" + ring(i) + "_button", lit = "spr" + ring(i) + "_button_focus";
    on_press(
        LABYRINTH, button, [i] { turn(i); }, lit);
  }
  on_press(LABYRINTH, "obj_jamesroom_az_basement_mmg_sphere", roll_ball);
}

void arrive() {
  state.arrived = state.leads_in();
  common_impl::PlayAudio("sfx", state.arrived ? "level1/sfx/aud_win_laberynth" : "level1/sfx/aud_wrong_laberynth");
  const std::string light = state.arrived ? "red_green_inclusion" : "red_add_inclusion";
  const auto verdict = [] {
    if (state.arrived) return moved(LABYRINTH);
    scene::set(BALL, {.angle = 0, .offset_y = labyrinth::HEIGHT[0]});
  };
  scene::play("anm_jamesroom_az_basement_mmg_" + light, begin_show(LABYRINTH, verdict));
}

std::vector<scene::Key> keys(const std::vector<labyrinth::Moment>& way) {
  std::vector<scene::Key> all;
  for (const auto& m : way) all.push_back({m.time, 0, m.value});
  return all;
}

}  // namespace

void roll_ball() {
  common_impl::PlayAudio("sfx", "level1/sfx/aud_laberynth_start");
  const labyrinth::Way way = state.roll();
  if (way.angles.empty()) return;
  scene::animate(BALL, scene::Channel::OFFSET_Y, keys(way.heights));
  scene::animate(BALL, scene::Channel::ANGLE, keys(way.angles), {.end = begin_show(LABYRINTH, arrive)});
}

constexpr Puzzle LABYRINTH = {"jamesroom", rules<state>, draw, bind, "obj_jamesroom_az_basement_mmg"};
