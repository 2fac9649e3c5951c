#pragma once  // Six figures of two halves each. The halves of one, pressed in a row, clear it; all else undoes it all.
#include <algorithm>
#include <vector>

#include "content/puzzle.h"

namespace figures {

constexpr int COUNT = 6, REAL = 4;  // the last two can't be cleared

struct State {
  std::vector<int> cleared;
  int figure = 0, half = 0;  // one half of a figure is out; not saved

  void press(int f, int h) {
    if (f > REAL || (figure && figure != f))
      *this = {};
    else if (figure)
      cleared.push_back(f), figure = 0;
    else
      figure = f, half = h;
  }
  bool is_cleared(int f) const { return std::count(cleared.begin(), cleared.end(), f); }
  bool is_out(int f, int h) const { return f == figure && h == half; }

  bool solved() const { return cleared.size() >= REAL; }
  void solve() { *this = {.cleared = {1, 2, 3, 4, 5, 6}}; }
  bool valid() const {
    const int highest = cleared.size() == COUNT ? COUNT : REAL;
    return std::all_of(cleared.begin(), cleared.end(), [&](int f) {
      return f >= 1 && f <= highest && std::count(cleared.begin(), cleared.end(), f) == 1;
    });
  }
  template <class F>
  void fields(F field) {
    field("states", cleared);
  }
};

}  // namespace figures

extern const content::Puzzle FIGURES;
