#pragma once  // Two boards of blocks that slide until something stops them.
#include <algorithm>
#include <array>
#include <bit>
#include <cstdint>
#include <span>
#include <unordered_set>
#include <vector>

#include "content/puzzle.h"

namespace nameplate {

constexpr int EMPTY = 0, KINDS = 4, WALL = 9;
constexpr int STAGES = 2;

struct Board {
  int first, rows, columns;  // its cells follow each other in reading order
  int size() const { return rows * columns; }
};
constexpr Board BOARDS[STAGES] = {{0, 7, 8}, {7 * 8, 8, 9}};
using Cells = std::array<int, 7 * 8 + 8 * 9>;

// clang-format off
constexpr Cells START = {
  9, 9, 4, 3, 1, 2, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,

  9, 9, 9, 9, 9, 9, 9, 9, 9,
  9, 0, 0, 9, 0, 0, 1, 9, 9,
  9, 0, 0, 0, 0, 9, 0, 1, 9,
  9, 0, 0, 9, 0, 0, 1, 9, 9,
  9, 0, 0, 0, 0, 9, 0, 1, 9,
  9, 0, 0, 9, 0, 0, 1, 9, 9,
  9, 0, 0, 0, 0, 9, 0, 1, 9,
  9, 9, 9, 9, 9, 9, 9, 9, 9};

constexpr Cells GOAL = {
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 0, 0, 0, 0, 9, 9,
  9, 9, 4, 3, 1, 2, 9, 9,

  9, 9, 9, 9, 9, 9, 9, 9, 9,
  9, 1, 1, 9, 0, 0, 0, 9, 9,
  9, 1, 0, 0, 0, 9, 0, 0, 9,
  9, 0, 0, 9, 0, 1, 0, 9, 9,
  9, 0, 0, 0, 0, 9, 0, 0, 9,
  9, 0, 0, 9, 0, 1, 0, 9, 9,
  9, 1, 0, 0, 0, 9, 0, 0, 9,
  9, 9, 9, 9, 9, 9, 9, 9, 9};
// clang-format on

struct Cell {  // counted from 0
  int row, column;
  bool operator==(const Cell&) const = default;
};
constexpr Cell UP = {-1, 0}, RIGHT = {0, 1}, DOWN = {1, 0}, LEFT = {0, -1};

inline std::span<const int> board_of(const Cells& cells, int stage) {
  return std::span(cells).subspan(BOARDS[stage - 1].first, BOARDS[stage - 1].size());
}
inline int index_of(int stage, Cell c) {
  return BOARDS[stage - 1].first + c.row * BOARDS[stage - 1].columns + c.column;
}

// Where the blocks of one kind stand, or the walls, in reading order.
inline std::vector<Cell> cells_with(const Cells& cells, int stage, int kind) {
  std::vector<Cell> all;
  const Board& b = BOARDS[stage - 1];
  for (int i = 0; i < b.size(); ++i)
    if (cells[b.first + i] == kind) all.push_back({i / b.columns, i % b.columns});
  return all;
}

// Whether slides can have brought the blocks from the start to where they stand. Slides are taken back in every way:
// what play can't reach has only a short past, of 1,625 arrangements at most on the first board and 144 on the second.
// The kinds don't matter, since the blocks can be made to change places.
inline bool can_be_reached(const Cells& cells, int stage) {
  constexpr size_t SHORT_PAST[STAGES] = {1625, 144};
  const Board& b = BOARDS[stage - 1];
  // A bit for each cell. The second board's last row is all wall, so 64 are enough.
  const auto bit = [&](Cell c) -> uint64_t {
    const bool inside = c.row >= 0 && c.row < b.rows && c.column >= 0 && c.column < b.columns;
    return inside && START[index_of(stage, c)] != WALL ? uint64_t{1} << (c.row * b.columns + c.column) : 0;
  };
  std::vector<uint64_t> past = {0};
  for (int kind = 1; kind <= KINDS; ++kind)
    for (const Cell c : cells_with(cells, stage, kind)) past[0] |= bit(c);
  std::unordered_set<uint64_t> known = {past[0]};
  for (size_t i = 0; i < past.size() && past.size() <= SHORT_PAST[stage - 1]; ++i) {
    const uint64_t blocks = past[i];
    for (uint64_t left = blocks; left; left &= left - 1) {
      const Cell here = {std::countr_zero(left) / b.columns, std::countr_zero(left) % b.columns};
      for (const Cell way : {UP, RIGHT, DOWN, LEFT}) {
        const auto if_free = [&](int steps) {
          return bit({here.row + steps * way.row, here.column + steps * way.column}) & ~blocks;
        };
        if (if_free(1)) continue;  // nothing would have stopped it here
        for (int steps = -1; if_free(steps); --steps)
          if (const uint64_t before = blocks ^ bit(here) ^ if_free(steps); known.insert(before).second)
            past.push_back(before);
      }
    }
  }
  return past.size() > SHORT_PAST[stage - 1];
}

struct State {
  int stage = 1;  // past the last one: solved
  Cells cells = START;

  Cell end_of_slide(Cell from, Cell way) const {
    const Cell next = {from.row + way.row, from.column + way.column};
    const Board& b = BOARDS[stage - 1];
    const bool inside = next.row >= 0 && next.row < b.rows && next.column >= 0 && next.column < b.columns;
    return inside && cells[index_of(stage, next)] == EMPTY ? end_of_slide(next, way) : from;
  }
  void slide(Cell from, Cell way) {
    std::swap(cells[index_of(stage, from)], cells[index_of(stage, end_of_slide(from, way))]);
    if (stands_as(GOAL, stage)) ++stage;
  }

  bool stands_as(const Cells& other, int s) const { return std::ranges::equal(board_of(cells, s), board_of(other, s)); }
  bool has_its_pieces(int s) const {
    return cells_with(cells, s, WALL) == cells_with(START, s, WALL) &&
           std::ranges::is_permutation(board_of(cells, s), board_of(START, s));
  }

  bool solved() const { return stage > STAGES; }
  void solve() { stage = STAGES + 1; }  // the blocks stay where they are
  void restart() { cells = START; }
  bool valid() const {  // the blocks can be brought home from wherever they stand
    if (stage < 1 || stage > STAGES + 1 || !has_its_pieces(1) || !has_its_pieces(2)) return false;
    if (solved()) return true;
    const bool other_rests = stage == 1 ? stands_as(START, 2) : stands_as(GOAL, 1) || stands_as(START, 1);
    return other_rests && !stands_as(GOAL, stage) && can_be_reached(cells, stage);
  }
  template <class F>
  void fields(F field) {
    field("stages", stage);
    field("states", cells);
  }
};

}  // namespace nameplate

extern const content::Puzzle NAMEPLATE;
