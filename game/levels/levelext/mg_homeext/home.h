#pragma once  // A house of seven lines, drawn one after another, and the four blocks that cross the field meanwhile.
#include <cmath>
#include <span>

#include "content/puzzle.h"

namespace home {

// Lines, blocks and edges count from 1.
constexpr int LINES = 7, BLOCKS = 4, EDGES = 4;

struct Point {
  double x, y;
};
constexpr Point LEFT[] = {{60, 153}, {60, 270}, {60, 360}, {60, 460}, {60, 520}};
constexpr Point BOTTOM[] = {{120, 612}, {230, 612}, {380, 612}, {449, 612}, {600, 612}, {750, 612}, {880, 612}};
constexpr Point RIGHT[] = {{980, 153}, {980, 270}, {980, 339}, {980, 421}, {980, 520}};
constexpr Point TOP[] = {{120, 90}, {255, 90}, {380, 90}, {450, 90}, {600, 90}, {704, 90}, {880, 90}};

struct Patrol {
  Point start;  // on its first edge
  std::span<const Point> edges[EDGES];
};
constexpr Patrol PATROLS[BLOCKS] = {{LEFT[0], {LEFT, BOTTOM, RIGHT, TOP}},
                                    {LEFT[3], {LEFT, BOTTOM, TOP, RIGHT}},
                                    {RIGHT[0], {RIGHT, BOTTOM, LEFT, TOP}},
                                    {RIGHT[3], {RIGHT, TOP, LEFT, BOTTOM}}};

inline double travel_time(Point from, Point to) {
  constexpr double SECONDS_A_UNIT = .005;
  return (std::abs(to.x - from.x) + std::abs(to.y - from.y)) * SECONDS_A_UNIT;
}

struct State {
  int line = 1;  // the one being drawn

  bool solved() const { return line > LINES; }
  void solve() { line = LINES + 1; }
  bool valid() const { return line >= 1 && line <= LINES + 1; }
  void fields(auto&& f) { f("states", line); }
};

}  // namespace home

extern const content::Puzzle HOME;
