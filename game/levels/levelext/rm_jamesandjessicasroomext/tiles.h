#pragma once  // The mosaic on the table: six-sided tiles, each of which turns by itself.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace tiles {

constexpr int COUNT = 19, SIDES = 6;

struct State {
  std::array<int, COUNT> turns = {3, 3, 2, 5, 1, 0, 5, 4, 5, 1, 5, 5, 5, 5, 2, 5, 1, 1, 2};  // from upright

  void turn(int tile) { turns[tile] = (turns[tile] + 1) % SIDES; }

  bool solved() const { return turns == decltype(turns){}; }
  void solve() { turns = {}; }
  bool valid() const {
    return std::all_of(turns.begin(), turns.end(), [](int n) { return n >= 0 && n < SIDES; });
  }
  void fields(auto field) { field("states", turns); }
};

}  // namespace tiles

extern const content::Puzzle TABLE;
void skip_table();  // the tiles are seen to turn home before it is won
