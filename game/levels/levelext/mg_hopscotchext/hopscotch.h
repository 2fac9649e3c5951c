/*
 * Holds the boards and the rules of the jumps, without any drawing. The text layouts become START
 * at compile time, and START remains the measure for walls, for the number of jumps and for a
 * valid saved state. State plays on a copy of it: a caller asks can_jump first and then calls
 * jump, which checks nothing itself and goes on to the next stage after the last jump. All three
 * boards lie in one flat array, where index finds a cell.
 */
#pragma once  // Three boards, one after another. A grasshopper jumps over its neighbour, who leaves; one has to remain.
#include <algorithm>
#include <array>
#include <cstdlib>
#include <string_view>

#include "content/puzzle.h"

namespace hopscotch {

constexpr int STAGES = 3, ROWS = 7, COLUMNS = 9;
constexpr int WALL = 0, EMPTY = 1, GRASSHOPPER = 2;
using Boards = std::array<int, STAGES * ROWS * COLUMNS>;

struct Cell {  // counted from 1, as the stages are
  int row, column;
  bool operator==(const Cell&) const = default;
};
// Boards follow one another, row by row. Stage 2, row 2, column 3 gives (7 + 1) * 9 + 2 = 74.
// Stage 4 at {1, 1} gives 189, the end of the array, which valid relies on.
constexpr int index(int stage, Cell c) { return ((stage - 1) * ROWS + c.row - 1) * COLUMNS + c.column - 1; }
// Exact only for cells two apart in a straight line: columns 2 and 4 give 3. Others are rounded
// down.
constexpr Cell between(Cell a, Cell b) { return {(a.row + b.row) / 2, (a.column + b.column) / 2}; }

constexpr void each_cell(auto&& f) {
  for (int row = 1; row <= ROWS; ++row)
    for (int column = 1; column <= COLUMNS; ++column) f(Cell{row, column});
}

// clang-format off
constexpr std::string_view LAYOUTS[ROWS][STAGES] = {
  {"         ", "         ", "         "},
  {" .G   .G ", " ..GGG.. ", "  G.GG   "},
  {"  G GG.G ", " . GGG . ", "  GGGG   "},
  {"  .G. G. ", " . GGG . ", "   GGG.  "},
  {" .. .G.. ", " ..G G.. ", "   GGG   "},
  {"         ", "         ", "   G     "},
  {"         ", "         ", "         "}};
// clang-format on

constexpr Boards START = [] {
  Boards boards = {};
  for (int stage = 1; stage <= STAGES; ++stage)
    each_cell([&](Cell c) {
      // The boards stand side by side in the layout, so the row comes before the stage here.
      const char sign = LAYOUTS[c.row - 1][stage - 1][c.column - 1];
      boards[index(stage, c)] = sign == 'G' ? GRASSHOPPER : sign == '.' ? EMPTY : WALL;
    });
  return boards;
}();

constexpr int grasshoppers(const Boards& boards, int stage) {
  const auto first = boards.begin() + index(stage, {1, 1});
  return int(std::count(first, first + ROWS * COLUMNS, GRASSHOPPER));
}
// Each jump takes one grasshopper away and one has to stay: the first board has 9 and needs 8
// jumps.
constexpr int jumps_to_win(int stage) { return grasshoppers(START, stage) - 1; }

struct State {
  int stage = 1;  // one more than there are, once all are cleared
  Boards game = START;
  int lamp = 0;  // jumps made on this stage

  int at(Cell c) const { return game[index(stage, c)]; }

  bool can_jump(Cell from, Cell to) const {
    const int down = std::abs(to.row - from.row), across = std::abs(to.column - from.column);
    // Two steps in one direction pass; one down and one across also add up to 2, but are equal and
    // fail. The distance is tested first, so between gets only cells that have a true middle.
    return down + across == 2 && down != across && at(from) == GRASSHOPPER && at(between(from, to)) == GRASSHOPPER &&
           at(to) == EMPTY;
  }
  // The caller must have checked can_jump.
  void jump(Cell from, Cell to) {
    game[index(stage, from)] = game[index(stage, between(from, to))] = EMPTY;
    game[index(stage, to)] = GRASSHOPPER;
    // The last jump moves the stage on at once and clears the count, so after the eighth jump on
    // board 1 the state reads stage 2, lamp 0.
    if (++lamp == jumps_to_win(stage)) ++stage, lamp = 0;
  }

  // Play ends with the stage past the last one; a full lamp count comes from solve. The stage is
  // tested first, because there is no fourth board to count.
  bool solved() const { return stage > STAGES || lamp == jumps_to_win(stage); }
  void solve() {  // the boards stay as they are
    if (!solved()) lamp = jumps_to_win(stage);
  }
  // The stage is kept, so only the present board has to be played again.
  void restart() { game = START, lamp = 0; }

  // A board without a jump left is valid: it waits for the reset button.
  bool valid() const {
    const auto fits = [](int now, int start) {
      return start == WALL ? now == WALL : now == EMPTY || now == GRASSHOPPER;
    };
    if (stage < 1 || stage > STAGES + 1 || !std::equal(game.begin(), game.end(), START.begin(), fits)) return false;
    if (solved()) return true;
    // Boards not yet begun must equal START, and so must the present one before its first jump. On
    // the last stage after a jump this is the end of the array, and nothing is left to compare.
    const int untouched = index(lamp == 0 ? stage : stage + 1, {1, 1});
    // Grasshoppers and jumps must add up: after three jumps on the first board, 6 + 3 = 9.
    return lamp >= 0 && lamp < jumps_to_win(stage) && grasshoppers(game, stage) + lamp == grasshoppers(START, stage) &&
           std::equal(game.begin() + untouched, game.end(), START.begin() + untouched);
  }
  void fields(auto&& f) { f("states", stage), f("game", game), f("lamp", lamp); }
};

}  // namespace hopscotch

extern const content::Puzzle HOPSCOTCH;
