// The carved animals at the hotel's entrance: which presses clear one, and which positions can come from play.
#include "levels/level1/rm_hotelgrounds/figures.h"

#include <gtest/gtest.h>

TEST(Figures, AreClearedByTheirTwoHalvesInARow) {
  struct Case {
    std::vector<std::pair<int, int>> presses;
    std::vector<int> cleared;
    bool out;
  };
  const Case cases[] = {
      {{{1, 1}}, {}, true},
      {{{1, 2}, {1, 1}}, {1}, false},
      {{{3, 1}, {3, 2}, {1, 1}, {1, 2}}, {3, 1}, false},
      {{{1, 1}, {1, 2}, {2, 1}, {3, 1}}, {}, false},  // of another one
      {{{1, 1}, {1, 2}, {5, 1}}, {}, false},          // without a partner
      {{{6, 2}, {6, 1}}, {}, false},
  };
  for (const Case& c : cases) {
    figures::State state;
    for (const auto& [figure, half] : c.presses) state.press(figure, half);
    EXPECT_EQ(state.cleared, c.cleared);
    EXPECT_EQ(state.figure > 0, c.out);
    EXPECT_TRUE(state.valid());
  }
}

TEST(Figures, TakeOnlyPositionsFromPlay) {
  const std::vector<int> impossible[] = {
      {1, 2, 2}, {0}, {5}, {1, 2, 3, 4, 5}, {1, 2, 3, 4, 5, 7}, {1, 2, 3, 4, 5, 6, 6}};
  for (const auto& cleared : impossible)
    EXPECT_FALSE(figures::State{.cleared = cleared}.valid()) << cleared.size() << " of them";
  figures::State skipped;
  skipped.solve();
  EXPECT_TRUE(skipped.valid() && skipped.solved());
}
