#pragma once  // Eight tiles that slide in a frame of nine cells, counted from 0 in reading order.
#include <algorithm>
#include <array>
#include <cstdlib>

#include "content/puzzle.h"

namespace stones {

constexpr int SIDE = 3, CELLS = SIDE * SIDE, EMPTY = 0;
constexpr std::array<int, CELLS> IN_ORDER = {1, 2, 3, 4, 5, 6, 7, 8, EMPTY};

struct State {
  std::array<int, CELLS> tiles = {3, 8, 1, 6, EMPTY, 2, 5, 4, 7};  // the tile in each cell

  int gap() const { return int(std::find(tiles.begin(), tiles.end(), EMPTY) - tiles.begin()); }
  bool can_slide(int cell) const {
    return std::abs(cell / SIDE - gap() / SIDE) + std::abs(cell % SIDE - gap() % SIDE) == 1;
  }
  void slide(int cell) { std::swap(tiles[cell], tiles[gap()]); }

  bool solved() const { return tiles == IN_ORDER; }
  void solve() { tiles = IN_ORDER; }

  // No slide changes whether the pairs of tiles that stand in the wrong order are even in number.
  bool valid() const {
    int wrong = 0;
    for (int a = 0; a < CELLS; ++a)
      for (int b = a + 1; b < CELLS; ++b) wrong += tiles[b] != EMPTY && tiles[a] > tiles[b];
    return std::is_permutation(tiles.begin(), tiles.end(), IN_ORDER.begin()) && wrong % 2 == 0;
  }
  void fields(auto&& f) { f("states", tiles); }
};

}  // namespace stones

extern const content::Puzzle STONES;
