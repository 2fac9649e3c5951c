// The blocks behind the nameplate: where they stop, and which saved boards are believed.
#include "levels/level2/rm_catacombs/nameplate.h"

#include <gtest/gtest.h>

#include <random>

using namespace nameplate;

// These cases slide single blocks, play boards through, damage a state by hand and play random
// games to pin down where a slide ends and what valid() accepts. Cells are row and column. One
// State holds the blocks of both boards, and stage says which of them a slide works on. The last
// two tests belong together: one demands that impossible positions are refused, the other that
// nothing reached by slides is.
TEST(Nameplate, ABlockSlidesUntilSomethingStopsIt) {
  const struct {
    const char* stopped_by;
    int stage;
    Cell from, way, to;
  } CASES[] = {
      {"the lower edge", 1, {0, 2}, DOWN, {6, 2}},     {"the upper edge", 1, {0, 2}, UP, {0, 2}},
      {"its neighbour", 1, {0, 2}, RIGHT, {0, 2}},     {"a wall", 2, {1, 6}, LEFT, {1, 4}},
      {"a block further on", 2, {1, 6}, DOWN, {2, 6}},
  };
  for (const auto& c : CASES) EXPECT_EQ(State{c.stage}.end_of_slide(c.from, c.way), c.to) << c.stopped_by;
}

TEST(Nameplate, TheFirstBoardWantsEachKindOnItsOwnFieldAndIsNotPlayedAgainAfterAReset) {
  State mixed;  // the two on the left change places on their way down
  // The second block drops to {6, 3} and slides on to {6, 2}; the first then moves right to {0, 3}
  // and drops to {6, 3}. The bottom row fills up with two kinds exchanged, so the stage must stay
  // at 1.
  for (const auto& [from, way] : {std::pair{Cell{0, 3}, DOWN}, {{6, 3}, LEFT}, {{0, 2}, RIGHT}}) mixed.slide(from, way);
  for (int column = 3; column <= 5; ++column) mixed.slide({0, column}, DOWN);
  EXPECT_EQ(mixed.stage, 1);

  State straight;
  for (int column = 2; column <= 5; ++column) straight.slide({0, column}, DOWN);
  straight.slide({1, 6}, LEFT);
  EXPECT_TRUE(straight.valid());
  // Both boards go back to START while the stage stays at 2. A first board at its start is
  // therefore valid in stage 2, though a half-played one is not.
  straight.restart();
  EXPECT_EQ(straight.stage, 2);
  EXPECT_EQ(straight.cells, START);
  EXPECT_TRUE(straight.valid());
}

TEST(Nameplate, ASaveThatPlayCannotHaveLeftIsRefused) {
  const struct {
    const char* fault;
    void (*damage)(State&);
  } CASES[] = {
      {"no such stage", [](State& s) { s.stage = 0; }},
      {"a block is lost",
       [](State& s) {
         s.cells[index_of(1, {0, 2})] = EMPTY;
       }},
      {"a block has changed its kind",
       [](State& s) {
         s.cells[index_of(1, {0, 2})] = 1;
       }},
      {"a wall has moved",
       [](State& s) {
         s.slide({3, 1}, RIGHT);
       }},
      {"the second board is played first",
       [](State& s) {
         // A slide works on the board of the current stage, so the stage is raised for this one
         // move and then put back.
         s.stage = 2, s.slide({1, 6}, LEFT), s.stage = 1;
       }},
      {"the first board is left half done",
       [](State& s) {
         s.slide({0, 2}, DOWN), s.stage = 2;
       }},
      {"the blocks stand where nothing has stopped them",
       [](State& s) {
         // The four blocks go to {1, 3}, {2, 4}, {3, 3} and {4, 4}, a zigzag in which none has
         // another beside it. Swapping keeps their number and kinds, so only the places can give
         // the fault away.
         for (int n = 0; n < 4; ++n)
           std::swap(s.cells[index_of(1, {0, 2 + n})], s.cells[index_of(1, {1 + n, 3 + n % 2})]);
       }},
      {"a solved board is still in play",
       [](State& s) {
         s = {2, GOAL};
       }},
  };
  for (const auto& c : CASES) {
    State state;
    c.damage(state);
    EXPECT_FALSE(state.valid()) << c.fault;
  }
}

TEST(Nameplate, WhateverPlayLeavesIsBelieved) {
  std::mt19937 dice(1);
  for (int game = 0; game < 20; ++game) {
    State state{1 + game % STAGES};
    for (int move = 0; move < 60 && !state.solved(); ++move) {
      ASSERT_TRUE(state.valid()) << "game " << game << ", move " << move;
      // The stage is read afresh for every move, because a slide may finish the first board in
      // mid-game. The second board is played with kind 1 alone.
      const auto blocks = cells_with(state.cells, state.stage, state.stage == 1 ? 1 + int(dice() % KINDS) : 1);
      state.slide(blocks[dice() % blocks.size()], std::array{UP, RIGHT, DOWN, LEFT}[dice() % 4]);
    }
  }
}
