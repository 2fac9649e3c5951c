#pragma once  // Three rings that turn, and a ball that rolls through them to the middle if their gaps let it.
#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

#include "content/puzzle.h"

namespace labyrinth {

using List = std::vector<double>;

constexpr int RINGS = 3;
constexpr std::array<int, RINGS> POSITIONS = {8, 4, 3};
constexpr std::array<double, RINGS + 1> SPEED = {3, 4, 6, 9};  // by level; the last is the middle
constexpr std::array<double, RINGS + 3> HEIGHT = {-208, -168, -128, -88, -48, 0};
constexpr double FALL = .3;  // from one level to the next

// The positions in which a ring lets the ball fall.
inline const std::array<std::vector<int>, RINGS> GAPS = {{{2, 3}, {4}, {2, 3}}};
// Where the ball rolls, by its level, by which of the gaps above it fell through, and by the ring's position.
inline const std::vector<std::vector<std::vector<List>>> ANGLES = {
    {{{0, .33, -.57}, {0, .55}, {0, .72, -.23}, {}, {0, .27, -.63}, {0, .36, -.29}, {0, .78, -.2}, {0, -1}}},
    {{{.55, 2.26, -.16}, {.55, .68, -1.78}, {}, {.55, .74}},
     {{-.23, 2.27}, {-.23, -1.78, .71}, {-.23, -.41, .49}, {-.23, -.8, .74}}},
    {{{.74, -.56}, {.74, .49}, {.74, -1.65}}},
    {{{.49, -.5, 1.97}}, {{-1.65, -4.27}}}};

struct Moment {
  double time, value;
};
struct Way {
  std::vector<Moment> angles, heights;  // of the ball, seen from the middle
};

struct State {
  std::array<int, RINGS + 1> positions = {1, 1, 1, 1};  // the middle stands still
  bool arrived = false;                                 // the ball has; not saved

  void turn(int ring) { positions[ring] = positions[ring] % POSITIONS[ring] + 1; }
  int gap(int ring) const {  // which one is open, or -1
    const auto& gaps = GAPS[ring];
    const auto open = std::find(gaps.begin(), gaps.end(), positions[ring]);
    return open == gaps.end() ? -1 : int(open - gaps.begin());
  }
  bool leads_in() const { return gap(0) >= 0 && gap(1) >= 0 && gap(2) >= 0; }

  Way roll() const {  // nothing where a wall stands in the entrance
    if (positions[0] == 4) return {};
    Way way = {{{0, 0}, {FALL, 0}}, {{0, HEIGHT[0]}, {FALL, HEIGHT[1]}}};
    double time = FALL;
    for (int level = 0, fell = 0; level <= RINGS; ++level) {
      for (const double angle : ANGLES[level][fell][positions[level] - 1]) {
        time += 2 * std::abs(angle - way.angles.back().value) / SPEED[level];
        way.angles.push_back({time, angle});
      }
      if (level < RINGS && (fell = gap(level)) < 0) break;
      way.heights.push_back({time, HEIGHT[level + 1]});
      way.angles.push_back({time += FALL, way.angles.back().value});
      way.heights.push_back({time, HEIGHT[level + 2]});
    }
    return way;
  }

  bool solved() const { return arrived; }
  void solve() { positions = {2, 4, 3, 1}; }  // the ball still has to roll
  bool valid() const {
    for (int i = 0; i < RINGS; ++i)
      if (positions[i] < 1 || positions[i] > POSITIONS[i]) return false;
    return positions[RINGS] == 1;
  }
  template <class F>
  void fields(F field) {
    field("states", positions);
  }
};

}  // namespace labyrinth

extern const content::Puzzle LABYRINTH;
void roll_ball();  // at a press on it, or at a skip
