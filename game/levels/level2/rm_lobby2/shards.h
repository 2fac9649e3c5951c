#pragma once  // Eight shards of a heart stand in a ring. Any two of them change places.
#include <algorithm>
#include <array>

namespace shards {

constexpr int COUNT = 8;
using Ring = std::array<int, COUNT>;  // the shard in each slot, clockwise from the top
constexpr Ring WHOLE = {1, 2, 3, 4, 5, 6, 7, 8};

struct State {
  Ring ring = {4, 3, 2, 1, 7, 8, 5, 6};
  int chosen = 0;  // the shard that waits for a second one; not saved

  int slot_of(int shard) const { return int(std::find(ring.begin(), ring.end(), shard) - ring.begin()); }
  int press(int shard) {  // gives the shard with which it has changed places, if any
    const int other = chosen == shard ? 0 : chosen;
    if (other) std::swap(ring[slot_of(shard)], ring[slot_of(other)]);
    chosen = chosen ? 0 : shard;
    return other;
  }

  bool solved() const { return ring == WHOLE; }
  void solve() { *this = {WHOLE}; }
  bool valid() const { return std::is_permutation(ring.begin(), ring.end(), WHOLE.begin()); }
  template <class F>
  void fields(F field) {
    field("states", ring);
  }
};

}  // namespace shards
