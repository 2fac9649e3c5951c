#pragma once  // Three dials. The strongbox opens once all their arrows point up.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace strongbox {

struct State {
  std::array<int, 3> quarters = {1, 2, 3};  // that each dial has been turned to the right

  void turn(int dial) { quarters[dial] = (quarters[dial] + 1) % 4; }
  bool solved() const { return quarters == std::array<int, 3>(); }
  void solve() { quarters = {}; }
  bool valid() const {
    return std::ranges::all_of(quarters, [](int number) { return number >= 0 && number < 4; });
  }
  void fields(auto&& f) { f("states", quarters); }
};

}  // namespace strongbox

extern const content::Puzzle STRONGBOX;
