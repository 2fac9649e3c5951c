#pragma once  // The piano's lamps: each key switches two or three of the nine, and only two may be lit.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace grandpiano {

constexpr int KEYS = 10, LAMPS = 9;
using Lamps = std::array<int, LAMPS>;  // 1: lit

constexpr Lamps GOAL = {0, 0, 1, 0, 0, 0, 1, 0, 0};
constexpr int SWITCHED[KEYS][3] = {  // counted from 1
    {1, 4}, {5, 8}, {5, 9}, {4, 5}, {7, 9}, {8, 9}, {3, 6}, {2, 5, 8}, {6, 9}, {2, 8}};

struct State {
  Lamps lit = {};

  void fields(auto f) { f("states", lit); }
  bool valid() const {  // the keys lead from any set of lamps to any other
    return std::all_of(lit.begin(), lit.end(), [](int lamp) { return lamp == 0 || lamp == 1; });
  }
  bool solved() const { return lit == GOAL; }
  void solve() { lit = GOAL; }

  void strike(int key) {  // counted from 1
    for (const int lamp : SWITCHED[key - 1])
      if (lamp) lit[lamp - 1] ^= 1;
  }
};

}  // namespace grandpiano

extern const content::Puzzle GRANDPIANO;
