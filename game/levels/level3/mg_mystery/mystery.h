#pragma once  // A mosaic of four groups of four tiles. To every second swap, or nearly, it answers with one of its own.
#include <algorithm>
#include <array>
#include <optional>

#include "content/puzzle.h"

namespace mystery {

// Cells count from 0, group after group; in a group the upper two come first.
constexpr int GROUPS = 4, GROUP = 4, CELLS = GROUPS * GROUP, NONE = -1;
constexpr int NEIGHBOURS[GROUP][2] = {{1, 2}, {0, 3}, {0, 3}, {1, 2}};
constexpr int ANSWERS_BELOW = 50;  // of a roll from 1 to 100

using Tiles = std::array<int, CELLS>;
constexpr Tiles GOAL = {2, 4, 1, 3, 4, 3, 2, 1, 4, 2, 3, 1, 3, 2, 4, 1};

struct Swap {
  int from, to;
};

constexpr int neighbour(int cell, int which) { return cell - cell % GROUP + NEIGHBOURS[cell % GROUP][which]; }

struct State {
  Tiles tiles = {1, 2, 3, 4, 2, 4, 1, 3, 3, 1, 4, 2, 4, 3, 2, 1};
  int selected = NONE;

  std::optional<Swap> press(int cell) {
    const int first = selected;
    const bool swaps = first == neighbour(cell, 0) || first == neighbour(cell, 1);
    selected = swaps || cell == first ? NONE : cell;
    if (!swaps) return {};
    return make({first, cell});
  }

  // roll(n) is one of 1 to n.
  std::optional<Swap> answer(Swap players, auto&& roll) {
    if (roll(100) >= ANSWERS_BELOW) return {};
    const int group = (players.from / GROUP + roll(GROUPS - 1)) % GROUPS;
    const int cell = group * GROUP + roll(GROUP) - 1;
    return make({cell, neighbour(cell, roll(2) - 1)});
  }

  bool matches(int group) const {
    const int first = group * GROUP;
    return std::equal(tiles.begin() + first, tiles.begin() + first + GROUP, GOAL.begin() + first);
  }
  bool solved() const { return tiles == GOAL; }
  void solve() { tiles = GOAL; }
  void restart() { tiles = State().tiles; }
  bool valid() const {
    for (auto group = tiles.begin(); group != tiles.end(); group += GROUP)
      if (!std::is_permutation(group, group + GROUP, GOAL.begin())) return false;
    return true;
  }
  void fields(auto&& f) { f("states", tiles); }

 private:
  Swap make(Swap s) {
    std::swap(tiles[s.from], tiles[s.to]);
    return s;
  }
};

}  // namespace mystery

extern const content::Puzzle MYSTERY;
