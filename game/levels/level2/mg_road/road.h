/*
 * Holds the labyrinth as numbered points and the ways that join them, and answers where a walk may
 * go. The answers rest on route: it looks a pair of points up in WAYS and gives the corners
 * between them, and State::can_go merely asks whether it found a way. The state is one number, the
 * point where James stands, and reaching EXIT solves the game. Numbers count from 1 while POINTS
 * is indexed from 0, which point evens out.
 */
#pragma once  // The labyrinth: points at its forks and dead ends, and the ways between them.
#include <algorithm>
#include <initializer_list>
#include <vector>

#include "content/puzzle.h"

namespace road {

struct Spot {
  int x, y;
  bool operator==(const Spot&) const = default;
};

// Radians, with a turn to the left positive: LEFT is a quarter turn from UP, and DOWN a half turn.
constexpr double UP = 0, LEFT = 1.57, DOWN = 3.14, RIGHT = -1.57;
// EXIT is also the size of POINTS, so the exit must stay the last point.
constexpr int START = 1, EXIT = 27;

struct Point {
  Spot at;
  double rest;  // where James looks while he stands there
};
// Listed once but walked in both directions; the bends are in order from the first point to the
// second.
struct Way {
  int from, to;
  std::initializer_list<Spot> bends = {};
};

// clang-format off
constexpr Point POINTS[EXIT] = {
  {{213, 394}, UP},    {{213, 266}, RIGHT}, {{870,  94}, RIGHT}, {{510, 141}, DOWN},  {{760, 141}, LEFT},
  {{510, 188}, LEFT},  {{562, 188}, RIGHT}, {{428, 250}, RIGHT}, {{428, 427}, DOWN},  {{643, 338}, RIGHT},
  {{643, 422}, DOWN},  {{726, 338}, RIGHT}, {{726, 192}, UP},    {{616, 192}, LEFT},  {{792, 192}, RIGHT},
  {{610, 484}, LEFT},  {{493, 484}, LEFT},  {{397, 536}, LEFT},  {{438, 485}, RIGHT}, {{346, 196}, UP},
  {{280, 502}, LEFT},  {{280, 369}, UP},    {{711, 586}, RIGHT}, {{865, 586}, RIGHT}, {{865, 299}, RIGHT},
  {{865, 500}, DOWN},  {{865, 145}, UP}};

inline constexpr Way WAYS[] = {
  {1, 2},
  {2, 3, {{213, 94}}},    {2, 4, {{279, 266}, {279, 141}}},
  {4, 5},                 {4, 6},
  {6, 7},                 {6, 8, {{428, 188}}},
  {8, 9},                 {8, 10, {{643, 250}}},
  {10, 11},               {10, 12},
  {12, 13},               {12, 16, {{726, 484}}},
  {13, 14},               {13, 15},
  {16, 17},               {16, 18, {{610, 536}}},
  {18, 19, {{397, 485}}}, {18, 20, {{397, 485}, {346, 485}}}, {18, 21, {{280, 536}}},
  {19, 20, {{346, 485}}},
  {21, 22},               {21, 23, {{212, 502}, {212, 586}}},
  {23, 24},               {23, 25, {{711, 539}, {799, 539}, {799, 299}}},
  {25, 26},               {25, 27}};
// clang-format on

constexpr const Point& point(int number) { return POINTS[number - 1]; }
// Compares x before y, and a smaller y is higher up.
constexpr double heading(Spot from, Spot to) {
  return to.x < from.x ? LEFT : to.x > from.x ? RIGHT : to.y < from.y ? UP : DOWN;
}

// With both ends; empty unless the points are neighbours.
inline std::vector<Spot> route(int from, int to) {
  for (const Way& way : WAYS) {
    if (std::minmax(from, to) != std::minmax(way.from, way.to)) continue;
    std::vector<Spot> spots = {point(way.from).at};
    spots.insert(spots.end(), way.bends);
    spots.push_back(point(way.to).at);
    // From 3 to 2 the way {2, 3} is found all the same, and its spots are turned round to (870,
    // 94), (213, 94), (213, 266).
    if (from != way.from) std::reverse(spots.begin(), spots.end());
    return spots;
  }
  return {};
}

struct State {
  int place = START;  // where James stands

  bool can_go(int to) const { return !route(place, to).empty(); }
  bool solved() const { return place == EXIT; }
  void solve() { place = EXIT; }
  // Keeps point inside its table: 0 or 28 would index outside it.
  bool valid() const { return place >= START && place <= EXIT; }
  void fields(auto&& f) { f("states", place); }
};

}  // namespace road

extern const content::Puzzle ROAD;
