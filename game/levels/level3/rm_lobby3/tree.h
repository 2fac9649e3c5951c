#pragma once  // Six gems and ten lines between them, to be drawn in one stroke.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace tree {

constexpr int GEMS = 6, LINES = 10;  // both count from 1
constexpr int NEIGHBOURS[GEMS][4] = {{6, 2}, {1, 6, 5, 3}, {2, 6, 5, 4}, {5, 3}, {6, 2, 3, 4}, {1, 2, 3, 5}};
constexpr int ENDS[LINES][2] = {{1, 6}, {1, 2}, {6, 2}, {6, 5}, {2, 3}, {6, 3}, {5, 2}, {5, 3}, {5, 4}, {4, 3}};

constexpr int line_between(int a, int b) {  // 0: none
  for (int i = 0; i < LINES; ++i)
    if (std::minmax(a, b) == std::minmax(ENDS[i][0], ENDS[i][1])) return i + 1;
  return 0;
}

constexpr int neighbour_number(int of, int gem) {
  const auto& all = NEIGHBOURS[of - 1];
  return int(std::find(std::begin(all), std::end(all), gem) - all) + 1;
}

struct State {
  std::array<int, LINES> drawn = {};
  int gem = 0;  // where the stroke stands. It isn't saved: after a load it goes on from any

  bool reaches(int next) const { return !gem || line_between(gem, next); }

  bool press(int next) {  // whether it draws a line
    if (!reaches(next)) return false;
    const int line = line_between(gem, next);
    if (line && drawn[line - 1]) return *this = {}, false;
    gem = next;
    if (line) drawn[line - 1] = 1;
    return line != 0;
  }

  bool solved() const { return !std::count(drawn.begin(), drawn.end(), 0); }
  void solve() { drawn.fill(1); }
  bool valid() const {
    return std::all_of(drawn.begin(), drawn.end(), [](int flag) { return flag == 0 || flag == 1; });
  }
  void fields(auto&& f) { f("states", drawn); }
};

}  // namespace tree

extern const content::Puzzle TREE;
