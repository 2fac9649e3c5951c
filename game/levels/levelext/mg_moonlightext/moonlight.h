#pragma once  // Four dials of twelve steps each. At the last step a dial stands upright.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace moonlight {

constexpr int DIALS = 4, UPRIGHT = 12;

struct State {
  std::array<int, DIALS> steps = {4, 8, 1, 10};  // each dial's step, from 1

  void turn(int dial) { steps[dial] = steps[dial] % UPRIGHT + 1; }

  bool solved() const { return std::count(steps.begin(), steps.end(), UPRIGHT) == DIALS; }
  void solve() { steps.fill(UPRIGHT); }
  bool valid() const {
    return std::all_of(steps.begin(), steps.end(), [](int step) { return step >= 1 && step <= UPRIGHT; });
  }
  void fields(auto&& f) { f("states", steps); }
};

}  // namespace moonlight

extern const content::Puzzle MOONLIGHT;
