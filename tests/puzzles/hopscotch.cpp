// The grasshoppers' jumps, and the boards that a save may hold.
#include "levels/levelext/mg_hopscotchext/hopscotch.h"

#include <gtest/gtest.h>

#include <utility>

using namespace hopscotch;

// Cells are row and column. All cases ask the same untouched second board, as `can_jump` only
// tests and moves nothing. The middle cell decides: from {2, 5} to {2, 7} there is a neighbour at
// {2, 6}, but from {2, 6} to {2, 8} the cell between, {2, 7}, is empty.
TEST(Hopscotch, AJumpGoesStraightOverOneNeighbourOntoAFreeCell) {
  const struct {
    Cell from, to;
    bool allowed;
    const char* what;
  } jumps[] = {{{2, 5}, {2, 7}, true, "to the right"},       {{2, 5}, {2, 3}, true, "to the left"},
               {{2, 6}, {2, 7}, false, "a single step"},     {{2, 6}, {2, 8}, false, "over an empty cell"},
               {{2, 4}, {2, 7}, false, "over two"},          {{3, 6}, {2, 7}, false, "a step aslant"},
               {{4, 5}, {2, 7}, false, "a jump aslant"},     {{3, 5}, {5, 5}, false, "onto a wall"},
               {{2, 4}, {4, 4}, false, "onto a grasshopper"}};
  const State second = {.stage = 2};
  for (const auto& j : jumps) EXPECT_EQ(second.can_jump(j.from, j.to), j.allowed) << j.what;
}

// The order matters, since later jumps start from cells that earlier ones have reached, such as
// {4, 3} and {5, 5}. The ninth jump is already played on the second board, hence stage 2 with lamp
// 1.
TEST(Hopscotch, TheLastJumpBringsTheNextBoardAndAResetKeepsIt) {
  const std::pair<Cell, Cell> jumps[] = {{{2, 3}, {4, 3}}, {{2, 8}, {4, 8}}, {{4, 3}, {4, 5}},
                                         {{3, 5}, {5, 5}}, {{5, 5}, {5, 7}}, {{5, 7}, {3, 7}},
                                         {{3, 6}, {3, 8}}, {{3, 8}, {5, 8}}, {{2, 5}, {2, 7}}};
  State state;
  for (const auto& [from, to] : jumps) {
    ASSERT_TRUE(state.can_jump(from, to));
    state.jump(from, to);
    EXPECT_TRUE(state.valid());
  }
  EXPECT_EQ(std::pair(state.stage, state.lamp), std::pair(2, 1));
  state.restart();
  EXPECT_EQ(std::pair(state.stage, state.lamp), std::pair(2, 0));
  // This jump was the last one made, so it is only possible again if the restart has put the
  // grasshoppers back.
  EXPECT_TRUE(state.can_jump({2, 5}, {2, 7}));
}

// Each damage is done to a new game at stage 1. `game` holds the boards of all stages in one
// array, and `index` finds a cell by its stage.
TEST(Hopscotch, RefusesBoardsThatPlayCannotReach) {
  const std::pair<const char*, void (*)(State&)> damages[] = {
      {"no stage", [](State& s) { s.stage = 0; }},
      {"a fifth stage", [](State& s) { s.stage = 5; }},
      {"a lamp without a jump", [](State& s) { s.lamp = 1; }},
      {"a hole in the wall",
       [](State& s) {
         s.game[index(1, {1, 1})] = EMPTY;
       }},
      {"an unknown sign",
       [](State& s) {
         s.game[index(1, {2, 2})] = 3;
       }},
      {"moved without a jump",
       [](State& s) {
         // The exchange keeps the number of each sign, so counting them wouldn't be enough to
         // notice it.
         std::swap(s.game[index(1, {2, 2})], s.game[index(1, {2, 3})]);
       }},
      {"a later board begun", [](State& s) {
         // The game is still at stage 1, so the third board has to be as it was laid out.
         s.game[index(3, {2, 3})] = EMPTY;
       }}};
  for (const auto& [what, damage] : damages) {
    State state;
    damage(state);
    EXPECT_FALSE(state.valid()) << what;
  }
}
