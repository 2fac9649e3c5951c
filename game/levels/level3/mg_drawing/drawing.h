#pragma once  // Twelve pieces of a picture, each in another's slot. Whoever lays one down gets the one that lay there.
#include <algorithm>
#include <array>
#include <numeric>

#include "content/puzzle.h"

namespace drawing {

constexpr int PIECES = 12;  // they count from 1, and each is at home in the slot of its number

struct State {
  std::array<int, PIECES> slots = {2, 4, 8, 12, 11, 1, 3, 5, 10, 6, 9, 7};
  int held = 0;  // the piece in the hand; it counts as lying in the slot that is open

  int slot_of(int piece) const { return int(std::find(slots.begin(), slots.end(), piece) - slots.begin()) + 1; }
  bool home(int piece) const { return slots[piece - 1] == piece && piece != held; }

  void lay(int piece, int slot) {
    held = slots[slot - 1] == piece ? 0 : slots[slot - 1];
    std::swap(slots[slot_of(piece) - 1], slots[slot - 1]);
  }

  bool solved() const { return !held && std::is_sorted(slots.begin(), slots.end()); }
  void solve() {
    std::iota(slots.begin(), slots.end(), 1);
    held = 0;
  }
  bool valid() const { return std::is_permutation(slots.begin(), slots.end(), State().slots.begin()); }
  void fields(auto&& f) { f("states", slots); }
};

}  // namespace drawing

extern const content::Puzzle DRAWING;
