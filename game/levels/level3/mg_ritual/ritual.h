#pragma once  // Three tokens on a honeycomb. Each walks on its own sign, and turns it into the sign of the next one.
#include <algorithm>
#include <array>
#include <vector>

#include "content/puzzle.h"

namespace ritual {

// Cells and tokens count from 1. A token's number is the kind that it walks on.
enum Kind { VOID, BOOK, SYMBOL, FLOWER, ANY = 5 };
constexpr int CELLS = 47, TOKENS = 3, SIDES = 6;
constexpr std::array<int, TOKENS> GOALS = {45, 46, 47};

struct Cell {
  Kind kind;              // at the start
  int neighbours[SIDES];  // 0: no more
};
// clang-format off
constexpr Cell BOARD[CELLS] = {
  /*  1 */ {SYMBOL, {8, 2}},                   {FLOWER, {1, 8, 9, 10, 3}},         {VOID, {2, 10, 11, 4}},
  /*  4 */ {BOOK, {3, 11, 5}},                 {FLOWER, {4, 11, 12, 6}},           {SYMBOL, {5, 12, 13, 14, 7}},
  /*  7 */ {FLOWER, {6, 14}},                  {SYMBOL, {1, 2, 9, 16, 15}},        {FLOWER, {2, 10, 18, 17, 16, 8}},
  /* 10 */ {FLOWER, {3, 11, 19, 18, 9, 2}},    {FLOWER, {4, 5, 12, 19, 10, 3}},    {FLOWER, {5, 6, 13, 20, 19, 11}},
  /* 13 */ {BOOK, {6, 14, 22, 21, 20, 12}},    {VOID, {7, 45, 22, 13, 6}},         {BOOK, {8, 16, 23}},
  /* 16 */ {BOOK, {8, 9, 17, 24, 23, 15}},     {BOOK, {9, 18, 26, 25, 24, 16}},    {FLOWER, {10, 19, 27, 26, 17, 9}},
  /* 19 */ {VOID, {11, 12, 20, 27, 18, 10}},   {SYMBOL, {12, 13, 21, 28, 27, 19}}, {BOOK, {13, 22, 30, 29, 28, 20}},
  /* 22 */ {BOOK, {14, 45, 46, 30, 21, 13}},   {FLOWER, {15, 16, 24, 31}},         {SYMBOL, {16, 17, 25, 32, 31, 23}},
  /* 25 */ {SYMBOL, {17, 26, 34, 33, 32, 24}}, {SYMBOL, {18, 27, 35, 34, 25, 17}}, {SYMBOL, {19, 20, 28, 35, 26, 18}},
  /* 28 */ {SYMBOL, {20, 21, 29, 36, 35, 27}}, {VOID, {21, 30, 38, 37, 36, 28}},   {BOOK, {22, 46, 47, 38, 29, 21}},
  /* 31 */ {BOOK, {23, 24, 32}},               {SYMBOL, {24, 25, 33, 39, 31}},     {SYMBOL, {25, 34, 40, 39, 32}},
  /* 34 */ {FLOWER, {26, 35, 41, 40, 33, 25}}, {BOOK, {27, 28, 36, 41, 34, 26}},   {BOOK, {28, 29, 37, 42, 41, 35}},
  /* 37 */ {BOOK, {29, 38, 43, 42, 36}},       {BOOK, {30, 47, 43, 37, 29}},       {BOOK, {32, 33}},
  /* 40 */ {VOID, {33, 34, 41, 44}},           {FLOWER, {35, 36, 42, 44, 40, 34}}, {SYMBOL, {44, 41, 36, 37}},
  /* 43 */ {FLOWER, {37, 38}},                 {SYMBOL, {40, 41, 42}},             {ANY, {14, 22}},
  /* 46 */ {ANY, {22, 30}},                    {ANY, {30, 38}},
};
// clang-format on

constexpr int left_by(int token) { return token % TOKENS + 1; }

constexpr std::array<int, CELLS> first_kinds() {
  std::array<int, CELLS> kinds = {};
  for (int i = 0; i < CELLS; ++i) kinds[i] = BOARD[i].kind;
  return kinds;
}

struct State {
  std::array<int, CELLS> kinds = first_kinds();
  std::array<int, TOKENS> cells = {1, 23, 39};
  int chosen = 0;  // the token that steps next

  int kind(int cell) const { return kinds[cell - 1]; }
  int cell_of(int token) const { return cells[token - 1]; }
  int token_on(int cell) const {
    const auto found = std::find(cells.begin(), cells.end(), cell);
    return found == cells.end() ? 0 : int(found - cells.begin()) + 1;
  }
  bool is_free(int token) const { return kind(cell_of(token)) != VOID; }  // a goal keeps whoever steps on it

  std::vector<int> ways() const {  // of the chosen token; another token may stand on one
    std::vector<int> all;
    if (!chosen) return all;
    for (const int next : BOARD[cell_of(chosen) - 1].neighbours)
      if (next && (kind(next) == chosen || kind(next) == ANY)) all.push_back(next);
    return all;
  }

  bool step(int cell) {
    const auto open = ways();
    if (token_on(cell) || !std::count(open.begin(), open.end(), cell)) return false;
    cells[chosen - 1] = cell;
    kinds[cell - 1] = kind(cell) == ANY ? VOID : left_by(chosen);
    if (!is_free(chosen)) chosen = 0;
    return true;
  }

  bool solved() const { return cells == GOALS; }
  void solve() { cells = GOALS; }

  // A position from which nobody gets on is valid, too: that is what the reset is for. A skip leaves the signs and the
  // choice as they were.
  bool valid() const {
    for (int token = 1; token <= TOKENS; ++token) {
      const int cell = cell_of(token);
      if (cell < 1 || cell > CELLS || token_on(cell) != token) return false;
      if (BOARD[cell - 1].kind != ANY && kind(cell) != left_by(token)) return false;
    }
    for (int cell = 1; cell <= CELLS; ++cell) {
      const Kind first = BOARD[cell - 1].kind;
      const bool sign = kind(cell) >= BOOK && kind(cell) <= FLOWER;
      if (first == ANY && kind(cell) == ANY && solved()) continue;
      if (first == VOID || first == ANY ? kind(cell) != (token_on(cell) ? VOID : first) : !sign) return false;
    }
    return chosen == 0 || (chosen >= 1 && chosen <= TOKENS && (is_free(chosen) || solved()));
  }

  void fields(auto&& f) {
    f("states", kinds);
    f("players", cells);
    f("chose", chosen);
  }
};

}  // namespace ritual

extern const content::Puzzle RITUAL;
