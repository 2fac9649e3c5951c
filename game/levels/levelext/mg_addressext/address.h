#pragma once  // Fifteen pieces on three rings that overlap. Slots, pieces and rings are counted from 1.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace address {

constexpr int SLOTS = 15, RINGS = 3, ON_A_RING = 6;
constexpr std::array<int, SLOTS> IN_ORDER = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15};
constexpr int CIRCLES[RINGS][ON_A_RING] = {{1, 2, 6, 9, 8, 5}, {3, 4, 7, 11, 10, 6}, {9, 10, 13, 15, 14, 12}};
constexpr std::array<int, 4> OWN_SLOTS[RINGS] = {{1, 2, 5, 8}, {3, 4, 7, 11}, {12, 13, 14, 15}};  // on no other ring

struct State {
  std::array<int, SLOTS> pieces = {15, 9, 7, 2, 1, 13, 10, 6, 14, 3, 8, 5, 11, 4, 12};  // the piece on each slot

  int piece_on(int slot) const { return pieces[slot - 1]; }
  void turn(int ring) {  // clockwise, by one slot
    const State before = *this;
    const auto& slots = CIRCLES[ring - 1];
    for (int k = 0; k < ON_A_RING; ++k) pieces[slots[(k + 1) % ON_A_RING] - 1] = before.piece_on(slots[k]);
  }

  bool solved() const {  // a ring's four pieces look alike, so their order doesn't matter
    for (const auto& own : OWN_SLOTS)
      for (const int slot : own)
        if (!std::count(own.begin(), own.end(), piece_on(slot))) return false;
    return true;
  }
  void solve() { pieces = IN_ORDER; }

  bool valid() const { return std::is_permutation(pieces.begin(), pieces.end(), IN_ORDER.begin()); }
  void fields(auto&& f) { f("states", pieces); }
};

}  // namespace address

extern const content::Puzzle ADDRESS;
