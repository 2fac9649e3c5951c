// The ball in the labyrinth: how far it rolls with which rings, and how long that takes.
#include "levels/level1/rm_jamesroom/labyrinth.h"

#include <gtest/gtest.h>

// A roll gives the ball's angles and heights over time, and the last of each tells where it stops.
// Height 0 is the way in.
TEST(Labyrinth, TheBallRollsAsFarAsTheRingsLetIt) {
  struct Case {
    std::array<int, 4> positions;
    double seconds, angle, height;
  };
  // The first ring at 3 instead of 2 leads to the same end but takes about 1.707 seconds longer:
  // 4.5206 against 2.8139, and 5.0472 against 3.3406.
  const Case cases[] = {
      {{1, 1, 1, 1}, 1.12, -.57, -168}, {{2, 3, 1, 1}, 0.9667, .55, -128},  // caught at once
      {{2, 4, 1, 1}, 1.795, -.56, -88}, {{2, 4, 2, 1}, 2.8139, 1.97, 0},   {{2, 4, 3, 1}, 3.3406, -4.27, 0},
      {{3, 4, 2, 1}, 4.5206, 1.97, 0},  {{3, 4, 3, 1}, 5.0472, -4.27, 0},
  };
  for (const Case& c : cases) {
    const labyrinth::State state = {c.positions};
    const labyrinth::Way way = state.roll();
    EXPECT_NEAR(way.angles.back().time, c.seconds, 1e-3);
    EXPECT_EQ(way.angles.back().value, c.angle);
    EXPECT_EQ(way.heights.back().value, c.height);
    EXPECT_EQ(state.leads_in(), c.height == 0);
  }
  // Here the ball doesn't start at all. Its way has no angles, so nobody may ask for the last one.
  const labyrinth::State shut = {{4, 4, 2, 1}};
  EXPECT_TRUE(shut.roll().angles.empty());
}

TEST(Labyrinth, TakesOnlyPositionsThatItsRingsHave) {
  for (const std::array<int, 4>& wrong :
       {std::array{0, 1, 1, 1}, {9, 1, 1, 1}, {1, 5, 1, 1}, {1, 1, 4, 1}, {1, 1, 1, 2}})
    EXPECT_FALSE((labyrinth::State{wrong}.valid()));
  // Each ring stands at its last position, so one turn takes it round to its first; the fourth has
  // only one.
  labyrinth::State state = {{8, 4, 3, 1}};
  EXPECT_TRUE(state.valid());
  for (int ring = 0; ring < labyrinth::RINGS; ++ring) state.turn(ring);
  EXPECT_EQ(state.positions, labyrinth::State{}.positions);
}
