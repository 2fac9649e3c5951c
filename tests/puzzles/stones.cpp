// The sliding tiles: a save may hold just those orders that slides lead to.
#include "levels/level2/mg_stones/stones.h"

#include <gtest/gtest.h>

TEST(Stones, OnlyATileBesideTheGapSlides) {
  const stones::State at_the_edge = {{1, 2, stones::EMPTY, 3, 4, 5, 6, 7, 8}};
  for (int cell = 0; cell < stones::CELLS; ++cell)
    EXPECT_EQ(at_the_edge.can_slide(cell), cell == 1 || cell == 5) << cell;  // not round the edge, to cell 3
}

TEST(Stones, TakesOnlyOrdersThatCanBeWon) {
  stones::State state;
  for (const int cell : {1, 2, 5, 8, 7, 6, 3, 0}) {
    ASSERT_TRUE(state.can_slide(cell));
    state.slide(cell);
    EXPECT_TRUE(state.valid()) << cell;
  }
  const stones::State wrong[] = {{{2, 1, 3, 4, 5, 6, 7, 8, 0}},  // two tiles exchanged
                                 {{1, 1, 3, 4, 5, 6, 7, 8, 0}},
                                 {{1, 2, 3, 4, 5, 6, 7, 8, 9}}};
  for (const stones::State& order : wrong) EXPECT_FALSE(order.valid()) << &order - wrong;
}
