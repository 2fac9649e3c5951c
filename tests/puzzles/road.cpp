// The labyrinth: its ways are straight from bend to bend, and the shortest one out is as long as it should be.
#include "levels/level2/mg_road/road.h"

#include <gtest/gtest.h>

#include <map>

// A breadth-first search from START tries route() towards every point and records the moves and
// pixels of the first way that reaches each one. Along the way it checks that a route begins and
// ends at its two points and has no slanting stretch.
TEST(Road, EveryPointCanBeReachedOnStraightStretches) {
  struct Walked {
    int moves = 0, pixels = 0;
  };
  std::map<int, Walked> reached = {{road::START, {}}};
  std::vector<int> waiting = {road::START};
  for (size_t i = 0; i < waiting.size(); ++i)
    for (int to = road::START; to <= road::EXIT; ++to) {
      const int from = waiting[i];
      const auto spots = road::route(from, to);
      if (spots.empty()) continue;
      EXPECT_EQ(spots.front(), road::point(from).at);
      EXPECT_EQ(spots.back(), road::point(to).at);
      Walked walked = {reached[from].moves + 1, reached[from].pixels};
      for (size_t n = 1; n < spots.size(); ++n) {
        const int across = spots[n].x - spots[n - 1].x, down = spots[n].y - spots[n - 1].y;
        // Exactly one of the two must be zero: this rules out slants and also a spot given twice.
        // It lets the sum below serve as the length.
        EXPECT_NE(across == 0, down == 0) << from << " to " << to;
        walked.pixels += std::abs(across + down);
      }
      // Only the first arrival is kept. As the list is worked through in order while it grows,
      // that is a way with the fewest moves.
      if (reached.emplace(to, walked).second) waiting.push_back(to);
    }
  EXPECT_EQ(reached.size(), std::size(road::POINTS));
  EXPECT_EQ(reached[road::EXIT].moves, 12);
  EXPECT_NEAR(reached[road::EXIT].pixels, 3050, 5);
}

TEST(Road, TakesOnlyItsOwnPoints) {
  for (const int wrong : {-1, 0, 28}) EXPECT_FALSE(road::State{wrong}.valid());
}
