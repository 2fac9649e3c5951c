#pragma once  // Ten rows of living mirrors come down the corridor. Each has to find James in a lane without one.
#include <span>

#include "content/puzzle.h"

namespace avoidtrap {

constexpr int LANES = 4, ROWS = 10;
constexpr int MIRRORS[ROWS][LANES] = {  // 0: a free lane; otherwise which kind of mirror
    {0, 0, 0, 0}, {0, 0, 1, 0}, {0, 0, 0, 2}, {0, 1, 0, 2}, {1, 0, 2, 1},
    {0, 2, 1, 0}, {2, 1, 0, 2}, {0, 1, 0, 2}, {0, 2, 1, 2}, {1, 0, 2, 0}};

// Each row comes faster than the one before.
constexpr double seconds(int row) { return 3.5 + 0.35 * (ROWS - row); }

struct State {
  int lane = 3;  // where James walks, from the left
  int row = 1;   // the one that comes next

  bool caught() const { return MIRRORS[row - 1][lane - 1] != 0; }
  bool solved() const { return row > ROWS; }
  void solve() { row = ROWS + 1; }
  bool valid() const { return true; }
  void fields(auto&&) {}  // who leaves begins anew
};

}  // namespace avoidtrap

extern const content::Puzzle AVOIDTRAP;
