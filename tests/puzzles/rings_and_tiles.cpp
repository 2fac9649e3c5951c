// The rings at the lobby's window and the mosaic on the table, both of the bonus chapter.
#include <gtest/gtest.h>

#include <cmath>
#include <utility>

#include "levels/levelext/rm_jamesandjessicasroomext/tiles.h"
#include "levels/levelext/rm_lobbyext/rings.h"

// Released angles are brought into one turn and rounded up to a resting angle, and everything
// built on that is checked: which parts count as whole, and which saved angles are refused. The
// tiles are tested apart from the rings, by turning each one upright and then by setting turns
// outside the range.
TEST(Rings, SnapUpwardsWithinOneTurn) {
  const std::pair<double, double> cases[] = {{0, 0},       {.01, .262}, {.262, .262},  {.3, .524},
                                             {-0.1, 6.28}, {7, .786},   {-9.5, 3.144}, {6.282, 6.282}};
  for (const auto& [released, rests] : cases) EXPECT_EQ(rings::snapped(released), rests) << released;
}

TEST(Rings, EachEdgeJoinsItsOwnParts) {
  // Part 1 is whole when inner and middle rest at the same angle, the others when middle and outer
  // do. In the second case 3.1 and 3 both rest at 3.144, while 5.2 goes to 5.24. In the fourth,
  // inner and outer agree without the middle, which joins nothing.
  const struct {
    double inner, middle, outer;
    bool first, others;
  } cases[] = {{.5, 3, 5.2, false, false},
               {3.1, 3, 5.2, true, false},
               {.5, 3, 2.9, false, true},
               {1, 3, 1, false, false},
               {1, .9, 1, true, true}};
  for (const auto& c : cases) {
    rings::State state;
    state.release(rings::INNER, c.inner);
    state.release(rings::MIDDLE, c.middle);
    state.release(rings::OUTER, c.outer);
    EXPECT_TRUE(state.valid()) << &c - cases;
    for (int part = 1; part <= rings::PARTS; ++part)
      EXPECT_EQ(state.is_whole(part), part == 1 ? c.first : c.others) << &c - cases;
  }
}

TEST(Rings, RefuseAnglesAtWhichNoneComesToRest) {
  EXPECT_TRUE(rings::State().valid());
  // Between two rests, below zero, beyond one turn, and no number at all. NaN compares false with
  // everything, so a check that merely looks for angles too small or too large would let it pass.
  for (const double angle : {.3, -0.262, 7., double(NAN), double(INFINITY)})
    EXPECT_FALSE((rings::State{{0, .524, angle, 5.24}}.valid())) << angle;
}

TEST(Tiles, ComeUprightByTurningOnAndNoOtherTurnIsValid) {
  tiles::State state;
  for (int tile = 0; tile < tiles::COUNT; ++tile) {
    EXPECT_FALSE(state.solved());
    // The count is taken once, before the tile moves. The outer remainder makes it 0 for a tile
    // that is already upright, instead of a whole round.
    for (int left = (tiles::SIDES - state.turns[tile]) % tiles::SIDES; left > 0; --left) state.turn(tile);
    EXPECT_TRUE(state.valid());
  }
  EXPECT_TRUE(state.solved());
  for (const int turn : {-1, tiles::SIDES}) {
    // The other tiles are upright by now, so the last one alone decides the result.
    state.turns.back() = turn;
    EXPECT_FALSE(state.valid()) << turn;
  }
}
