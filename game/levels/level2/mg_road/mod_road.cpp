// The walk through the labyrinth, seen from above.
#include <cstdlib>

#include "levels/level2/mg_road/road.h"

using namespace content;

namespace {

using scene::Channel;

road::State state;

constexpr char JAMES[] = "obj_road_james", GAIT[] = "anm_road_james";
constexpr char FOOTSTEPS[] = "level2/sfx/aud_loop_walk_mg_road";
// At .01 a pixel the 128 pixels from point 1 to point 2 take 1.28 seconds. LEAVES_IN times both
// the walk off the edge and the wait in LABYRINTH, so the two must stay equal.
constexpr double SECONDS_A_PIXEL = .01, OUTSIDE = 953, LEAVES_IN = 1;

std::string marker(int number) { return "obj_road_point_" + std::to_string(number); }
void set_walking(bool on) { scene::set(GAIT, {.clip = on ? "james_walk" : "james_stand", .playing = on}); }

void draw() {
  const road::Point& here = road::point(state.place);
  scene::set(JAMES, {.x = here.at.x, .y = here.at.y, .angle = here.rest});
  for (int n = road::START; n <= road::EXIT; ++n) {
    const bool next = state.can_go(n);
    scene::set(marker(n), {.visible = next, .active = next, .input = next});
    if (next) scene::restart_particles("pfx_road_point_" + std::to_string(n));
  }
}

// The place changes here, when the walk is over, and not when the point is pressed.
void arrive(int to) {
  common_impl::StopAudio("sfx", FOOTSTEPS, .2);
  set_walking(false);
  state.place = to;
}

// Needs a neighbour, since an empty route has no spots[0]; draw sees to that by giving input to
// neighbours alone. From 2 to 3 he goes up 172 pixels and right 657, so the places get the times
// 0, 1.72 and 8.29.
void walk(int to) {
  const auto spots = road::route(state.place, to);
  std::vector<scene::Key> places = {{0, 0, double(spots[0].x), double(spots[0].y)}}, angles;
  for (size_t i = 1; i < spots.size(); ++i) {  // he turns on the spot, at the start of each stretch
    const road::Spot a = spots[i - 1], b = spots[i];
    const double begun = places.back().time;
    // The sum is the true length because each stretch in WAYS runs level or upright.
    const double ended = begun + (std::abs(b.x - a.x) + std::abs(b.y - a.y)) * SECONDS_A_PIXEL;
    places.push_back({ended, 0, double(b.x), double(b.y)});
    angles.push_back({begun, 0, road::heading(a, b)});
    // Holds the heading up to the corner, where the next stretch adds a key at the same time, so
    // he snaps round instead of turning slowly as he walks.
    if (i + 1 < spots.size()) angles.push_back({ended, 0, road::heading(a, b)});
  }
  common_impl::PlayAudio("sfx", "level2/sfx/aud_clk_point_of_walk_mg_road");
  common_impl::PlayAudio("sfx", FOOTSTEPS, {.loop = true});
  set_walking(true);
  scene::animate(JAMES, Channel::ANGLE, angles);
  scene::animate(JAMES, Channel::POSITION, places, {.end = begin_move(ROAD, [to] { arrive(to); })});
}

// Just x moves, so he leaves level with the exit, from 865 to 953.
void walk_out() {
  scene::set(JAMES, {.angle = road::RIGHT});
  set_walking(true);
  motion::To(JAMES, Channel::X, OUTSIDE, LEAVES_IN);
}

void bind() {
  for (int n = road::START; n <= road::EXIT; ++n) {
    scene::copy_tree("obj_road_point_", std::to_string(n), "obj_road_points");
    scene::set(marker(n), {.x = road::point(n).at.x, .y = road::point(n).at.y});
    on_press(ROAD, marker(n), [n] { walk(n); });
  }
}

// clang-format off
constexpr MiniGame LABYRINTH = {
  .level = "level2", .location = "hotelneighborhood",
  .view = {"road", {
    {"win_road", {{run, walk_out}, {wait, LEAVES_IN}, {open, "get_solvent"}}, {{take, "get_solvent"}}},
    {"get_solvent",
      {{in, "rm_hotelneighborhood", {
         {gone, "gmg_hotelneighborhood_road"}, {open, "grm_hotelneighborhood_beyondthelabyrinth"}}}},
      {{go, "rm_beyondthelabyrinth"}}}},
    &ROAD}};
// clang-format on

}  // namespace

// The extern in road.h lets walk and LABYRINTH name this constant further up.
constexpr Puzzle ROAD = {"road", rules<state>, draw, bind};

Module mg_road() { return module_of(LABYRINTH); }
