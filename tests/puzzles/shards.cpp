// The glass heart in the reception desk: what a row of presses does, and which rings can come from play.
#include "levels/level2/rm_lobby2/shards.h"

#include <gtest/gtest.h>

#include <vector>

TEST(Shards, ChangePlacesInPairs) {
  struct Case {
    std::vector<int> presses;
    shards::Ring ring;
    int chosen;
  };
  const Case cases[] = {
      {{3}, {4, 3, 2, 1, 7, 8, 5, 6}, 3},           {{3, 3, 4}, {4, 3, 2, 1, 7, 8, 5, 6}, 4},  // let go again
      {{4, 6}, {6, 3, 2, 1, 7, 8, 5, 4}, 0},        {{4, 6, 6, 3, 1}, {3, 6, 2, 1, 7, 8, 5, 4}, 1},
      {{8, 6, 1, 4, 5, 7, 3, 2}, shards::WHOLE, 0},
  };
  for (const Case& c : cases) {
    shards::State state;
    for (const int shard : c.presses) state.press(shard);
    EXPECT_EQ(state.ring, c.ring);
    EXPECT_EQ(state.chosen, c.chosen);
    EXPECT_TRUE(state.valid());
  }
}

TEST(Shards, AreEachThereOnce) {
  const shards::Ring impossible[] = {{1, 1, 3, 4, 5, 6, 7, 8}, {0, 1, 2, 3, 4, 5, 6, 7}, {1, 2, 3, 4, 5, 6, 7, 9}};
  for (const auto& ring : impossible) EXPECT_FALSE(shards::State{ring}.valid()) << ring[0] << " to " << ring[7];
}
