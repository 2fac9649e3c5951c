// The puzzles of the third chapter: their moves, and which saved positions they take.
#include <gtest/gtest.h>

#include <functional>
#include <set>
#include <utility>
#include <vector>

#include "levels/level3/mg_drawing/drawing.h"
#include "levels/level3/mg_mystery/mystery.h"
#include "levels/level3/mg_ritual/ritual.h"
#include "levels/level3/rm_lobby3/tree.h"

// The piece in hand is still listed in a slot, and that slot is the open one. Each drop lays the
// held piece in its own place, takes up the one that lay there, and leaves slot 1 open again. In
// the end only piece 1 is in hand: it is listed in slot 1, its own, but isn't home until it is
// laid.
TEST(DoorPicture, KeepsOneSlotOpenAndIsNotWonWithAFullHand) {
  drawing::State state;
  state.held = state.slots[0];
  for (int drops = 1; drops < drawing::PIECES; ++drops) {
    state.lay(state.held, state.held);
    EXPECT_EQ(state.slot_of(state.held), 1);
    EXPECT_FALSE(state.solved());
    EXPECT_TRUE(state.valid());
  }
  EXPECT_FALSE(state.home(1));
  state.lay(1, 1);
  EXPECT_TRUE(state.solved());
}

// Tiles count from 0 in groups of four, two by two: 5 and 7 are neighbours, 0 and 3 lie aslant,
// and 3 and 4 belong to different groups. A second press that can't swap selects its own tile
// instead, and the same tile twice selects none.
TEST(Mosaic, SwapsOnlyTilesThatLieSideBySideInOneGroup) {
  const struct {
    int first, second;
    bool swaps;
    int selected;
  } cases[] = {{0, 1, true, mystery::NONE},
               {7, 5, true, mystery::NONE},
               {0, 3, false, 3},
               {5, 6, false, 6},
               {3, 4, false, 4},
               {0, 5, false, 5},
               {9, 9, false, mystery::NONE}};
  for (const auto& c : cases) {
    mystery::State state;
    mystery::Tiles expected = state.tiles;
    if (c.swaps) std::swap(expected[c.first], expected[c.second]);
    EXPECT_FALSE(state.press(c.first));
    EXPECT_EQ(state.press(c.second).has_value(), c.swaps);
    EXPECT_EQ(state.tiles, expected);
    // `selected` is compared after the restart, so this also shows that a restart leaves the
    // selection alone.
    state.restart();
    EXPECT_EQ(state.selected, c.selected);
  }
}

TEST(Mosaic, AnswersInEveryOtherGroupButNeverInThePlayers) {
  for (int group = 0; group < mystery::GROUPS; ++group) {
    std::set<int> chances, cells;
    // Instead of chance, `all` runs through the combinations of four rolls with 100, 3, 4 and 2
    // sides.
    for (int all = 0; all < 100 * 3 * 4 * 2; ++all) {
      int rest = all;
      // Each roll takes the lowest digit of `rest`, in base `sides`, and leaves the others for the
      // next. With 205, a roll of 100 gives 6 and leaves 2, and then a roll of 3 gives 3 and
      // leaves 0.
      const auto roll = [&](int sides) { return std::exchange(rest, rest / sides) % sides + 1; };
      mystery::State state;
      const auto answer = state.answer({group * 4, group * 4 + 1}, roll);
      if (!answer) continue;
      chances.insert(all % 100);
      cells.insert(answer->from);
      ASSERT_NE(answer->from / 4, group);
      ASSERT_TRUE(state.valid());
    }
    // So 49 of the 100 first rolls bring an answer, and it can start from any of the 12 cells in
    // the three other groups.
    EXPECT_EQ(chances.size(), 49u);
    EXPECT_EQ(cells.size(), 12u);
  }
}

TEST(Ritual, LeadsBothWaysBetweenNeighbours) {
  for (int cell = 1; cell <= ritual::CELLS; ++cell)
    for (const int next : ritual::BOARD[cell - 1].neighbours) {
      // 0 stands for no neighbour; cells count from 1, hence the - 1 at `BOARD`.
      if (!next) continue;
      const auto& back = ritual::BOARD[next - 1].neighbours;
      // Exactly one link back: a missing one fails, and so does one that is listed twice.
      EXPECT_EQ(std::count(std::begin(back), std::end(back), cell), 1) << cell << " and " << next;
    }
}

TEST(Ritual, ATokenOnAnothersGoalStaysThere) {
  // The walks depend on each other, because a token can't step on a cell that is taken. Token 2
  // has to leave 20 for 28 before token 3 can come from 12 to 20, and only then is 12 free for
  // token 1.
  const std::vector<std::pair<int, std::vector<int>>> walks = {{2, {24, 32, 25, 26, 27}},
                                                               {3, {32, 25, 26, 18, 9, 2, 10, 11, 12}},
                                                               {2, {20}},
                                                               {1, {2, 10, 11}},
                                                               {2, {28}},
                                                               {3, {20}},
                                                               {1, {12, 13, 21, 30, 47}}};
  ritual::State state;
  for (const auto& [token, cells] : walks) {
    state.chosen = token;
    for (int other = 1; other <= ritual::TOKENS; ++other) EXPECT_FALSE(state.step(state.cell_of(other)));
    EXPECT_FALSE(state.step(44));  // far away
    for (const int cell : cells) ASSERT_TRUE(state.step(cell) && state.valid()) << token << " to " << cell;
  }
  // Token 1 has just reached 47, where it has to stay. That last step has also taken away the
  // choice, which the walks only ever set.
  EXPECT_FALSE(state.is_free(1));
  EXPECT_EQ(state.chosen, 0);
}

// A press draws a line from the last gem if the two are joined. 1 and 4 aren't, so the gem stays
// 1. After 1, 2, 6, 1 there are three lines, and 2 would draw the first again, which wipes them
// all and leaves no gem. The longest case draws all ten lines with eleven presses.
TEST(Tree, IsDrawnInOneStrokeAndWipedByALineDrawnTwice) {
  const struct {
    std::vector<int> presses;
    int lines, gem;
  } cases[] = {{{1}, 0, 1},          {{1, 4}, 0, 1},          {{1, 2, 1}, 0, 0},
               {{1, 2, 6, 1}, 3, 1}, {{1, 2, 6, 1, 2}, 0, 0}, {{3, 4, 5, 2, 6, 3, 5, 6, 1, 2, 3}, 10, 3}};
  for (const auto& c : cases) {
    tree::State state;
    for (const int gem : c.presses) state.press(gem);
    EXPECT_EQ(std::count(state.drawn.begin(), state.drawn.end(), 1), c.lines);
    EXPECT_EQ(state.gem, c.gem);
    EXPECT_EQ(state.solved(), c.lines == tree::LINES);
  }
}

// `State` has to be named at the call, as it can't be deduced from generic lambdas. Each damage
// gets a new state, so that none hides behind another.
template <class State>
void expect_refused(std::initializer_list<std::function<void(State&)>> damages) {
  int number = 0;
  for (const auto& damage : damages) {
    State state;
    damage(state);
    EXPECT_FALSE(state.valid()) << "case " << ++number;
  }
}

TEST(Chapter3Puzzles, RefusePositionsThatPlayCannotReach) {
  expect_refused<drawing::State>({[](auto& s) { s.slots[0] = s.slots[1]; }, [](auto& s) { s.slots[3] = 13; }});
  // Tiles 0 and 4 lie in different groups, and no swap leads from one group to another.
  expect_refused<mystery::State>(
      {[](auto& s) { std::swap(s.tiles[0], s.tiles[4]); }, [](auto& s) { s.tiles[15] = 0; }});
  expect_refused<tree::State>({[](auto& s) { s.drawn[9] = -1; }});
  expect_refused<ritual::State>({
      [](auto& s) { s.cells[0] = 48; },
      [](auto& s) { s.cells[1] = s.cells[0]; },
      [](auto& s) { s.cells[0] = 3; },              // a hole
      [](auto& s) { s.cells[0] = 4; },              // without having left its sign
      [](auto& s) { s.kinds[2] = ritual::BOOK; },   // a hole mended
      [](auto& s) { s.kinds[44] = ritual::VOID; },  // a goal lost
      [](auto& s) { s.kinds[9] = 4; },
      [](auto& s) { s.chosen = 4; },
  });
}
