// The rules of the piano in chapter 3.
#include "levels/level3/rm_concerthall3/grandpiano.h"

#include <gtest/gtest.h>

#include <set>
#include <vector>

namespace {

// The order of the keys doesn't matter and two strokes undo each other, so the sets of keys are all there is to play.
TEST(GrandPiano, TwoSetsOfKeysWinAndEverySetOfLampsCanBeReached) {
  std::set<grandpiano::Lamps> reached;
  std::set<std::vector<int>> winning;
  for (int chosen = 0; chosen < 1 << grandpiano::KEYS; ++chosen) {
    grandpiano::State state;
    std::vector<int> keys;
    for (int key = 1; key <= grandpiano::KEYS; ++key)
      if (chosen >> (key - 1) & 1) keys.push_back(key);
    for (const int key : keys) state.strike(key);
    ASSERT_TRUE(state.valid());
    reached.insert(state.lit);
    if (state.solved()) winning.insert(keys);
  }
  EXPECT_EQ(reached.size(), 1u << grandpiano::LAMPS);
  EXPECT_EQ(winning, (std::set<std::vector<int>>{{5, 7, 9}, {2, 3, 5, 6, 7, 9}}));
}

TEST(GrandPiano, ASavedLampIsLitOrOut) {
  for (const int lamp : {-1, 2}) EXPECT_FALSE((grandpiano::State{{0, 0, 0, 0, 0, 0, 0, 0, lamp}}.valid())) << lamp;
}

}  // namespace
