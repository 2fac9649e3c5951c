// The dials of the moonlight star.
#include "levels/levelext/mg_moonlightext/moonlight.h"

#include <gtest/gtest.h>

// Dial 2 of a solved state must stay valid through twelve turns and make the state solved again at
// the twelfth and no sooner; a step of -1, 0 or 13 must be refused.
TEST(Moonlight, ADialTurnedTooFarComesRoundAgain) {
  moonlight::State state;
  state.solve();
  for (int turns = 1; turns <= 12; ++turns) {
    state.turn(2);
    EXPECT_TRUE(state.valid()) << turns;
    EXPECT_EQ(state.solved(), turns == 12) << turns;
  }
}

TEST(Moonlight, RefusesStepsThatNoDialHas) {
  for (const int step : {-1, 0, 13}) EXPECT_FALSE((moonlight::State{{4, 8, 1, step}}.valid())) << step;
}
