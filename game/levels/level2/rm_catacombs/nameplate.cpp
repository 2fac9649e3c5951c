// The blocks behind the nameplate: a press on one shows its arrows, and an arrow sends it off.
#include "levels/level2/rm_catacombs/nameplate.h"

#include <cstdlib>
#include <optional>
#include <string>

#include "shared/per_level.h"

using namespace content;
using nameplate::Cell;

namespace {

constexpr char ARROWS[] = "obj_nameplate_mmg_arrow";
// Both choose and bind count arrows from 1 along this list, so its order alone ties an arrow's
// picture to its direction.
constexpr Cell WAYS[] = {nameplate::UP, nameplate::RIGHT, nameplate::DOWN, nameplate::LEFT};  // of the arrows 1 to 4
constexpr double SECONDS_A_CELL = .1, STAGE_FADE = .3;
constexpr struct {
  double x, y, step;  // the middle of the first cell, and a cell's size
} GRIDS[nameplate::STAGES] = {{-224, -173, 64}, {-224, -178, 56}};

std::string numbered(const std::string& name, int number) { return name + "_" + std::to_string(number); }
std::string board(int stage) { return numbered("obj_nameplate_mmg", stage); }
std::string pattern(int stage, int kind) { return numbered(board(stage), kind); }

// Stages count from 1 and cells from 0. On stage 2 the cell in row 1, column 6 has its middle at x
// = -224 + 6 * 56 = 112 and y = -178 + 56 = -122.
scene::Point middle(int stage, Cell c) {
  const auto& grid = GRIDS[stage - 1];
  return {grid.x + c.column * grid.step, grid.y + c.row * grid.step};
}
void put(const std::string& object, scene::Point at) { scene::set(object, {.x = at.x, .y = at.y}); }

// The only record of where blocks stand. The scene objects are placed from it, and the rules at
// the end of the file work on it too.
nameplate::State state;

// Blocks of a kind look alike, so the first is always the one that comes first in reading order.
struct Block {
  int stage, kind, rank;
  bool operator==(const Block&) const = default;
  // The cell is looked up afresh on each call, and a slide can change the reading order. The same
  // Block may then mean another piece, so take its cell before changing the state.
  Cell cell() const { return nameplate::cells_with(state.cells, stage, kind)[rank - 1]; }
  std::string object() const { return numbered(pattern(stage, kind), rank); }
  // Dropping the first three letters swaps "obj" for "spr": kind 2 of stage 1 with rank 1 gives
  // spr_nameplate_mmg_1_2_focus_1.
  std::string light() const { return numbered("spr" + pattern(stage, kind).substr(3) + "_focus", rank); }
};
PerLevel<std::optional<Block>> chosen;

// The counts come from START, not from the current state, so the list is the same at any point of
// play: four blocks on the first board and six on the second. Walls are left out, as their number
// lies above KINDS.
std::vector<Block> blocks(int stage) {
  std::vector<Block> all;
  for (int kind = 1; kind <= nameplate::KINDS; ++kind)
    for (int rank = int(nameplate::cells_with(nameplate::START, stage, kind).size()); rank > 0; --rank)
      all.push_back({stage, kind, rank});
  return all;
}

void choose(std::optional<Block> block) {
  chosen = block;
  scene::set(ARROWS, {.opacity = double(block.has_value()), .input = block.has_value()});
  if (!block) return;
  const Cell from = block->cell();
  put(ARROWS, middle(block->stage, from));
  for (int arrow = 1; const Cell way : WAYS) {
    // A blocked slide ends where it began, which is how an arrow with nowhere to go is hidden and
    // made deaf to presses.
    const bool is_free = state.end_of_slide(from, way) != from;
    scene::set(numbered(ARROWS, arrow++), {.visible = is_free, .input = is_free});
  }
}

void place_blocks(int stage) {
  for (const Block& b : blocks(stage)) {
    put(b.object(), middle(stage, b.cell()));
    // A block is lit when the goal has its kind in this cell. On stage 1, kind 4 lights up in row
    // 6, column 2, which is index 50.
    scene::set(b.light(), {.opacity = double(nameplate::GOAL[nameplate::index_of(stage, b.cell())] == b.kind)});
  }
}

void draw() {
  choose({});
  // Once solved, the stage is past the last board, so neither board would match it and both would
  // be hidden.
  if (state.solved()) return;
  for (int stage = 1; stage <= nameplate::STAGES; ++stage) {
    place_blocks(stage);
    scene::set(board(stage), {.opacity = double(stage == state.stage), .input = stage == state.stage});
  }
}

void press(Block block) {
  common_impl::PlayAudio("sfx", "level2/sfx/aud_clk_mg_zz_nameplate");
  // A second press on the chosen block lets go of it.
  choose(*chosen == block ? std::nullopt : std::optional(block));
}

void slide(Cell way) {
  if (!*chosen) return;
  common_impl::PlayAudio("sfx", "level2/sfx/aud_clk_arrow_mg_zz_nameplate");
  // Copied out because choose({}) below empties the choice. The two cells are also worked out
  // before state.slide changes the board, and perhaps the stage.
  const Block block = **chosen;
  const Cell from = block.cell(), to = state.end_of_slide(from, way);
  choose({});
  state.slide(from, way);
  scene::set(block.light(), {.opacity = 0});
  // A slide keeps to one row or one column, so one difference is 0 and the sum is the distance.
  // Six cells down the first board take .6.
  const double seconds = SECONDS_A_CELL * std::abs(to.row - from.row + to.column - from.column);
  // The move begins when this is built, before the block starts off, and both ways through it lead
  // to end_move. The stage is kept from the block, since state.stage may already be the next one.
  const auto arrived = [stage = block.stage, end_move = begin_move(NAMEPLATE)] {
    // The slide may have changed the ranks, so the board's blocks are all put where their ranks
    // now stand. Those of a kind look alike, so the exchange doesn't show.
    place_blocks(stage);
    if (state.stage == stage || state.solved()) return end_move();
    motion::Fade(board(stage), 0, STAGE_FADE);
    // Only the second fade carries end_move, so the move lasts until the new board is in view.
    motion::Fade(board(state.stage), 1, STAGE_FADE, end_move);
  };
  motion::Move(block.object(), middle(block.stage, to), seconds, arrived, 3);
}

void bind() {
  for (int stage = 1; stage <= nameplate::STAGES; ++stage) {
    const std::string wall = pattern(stage, nameplate::WALL);
    for (const Cell c : nameplate::cells_with(nameplate::START, stage, nameplate::WALL)) {
      // Wall copies are named by row and column counted from 1, so the corner cell 0, 0 of stage 1
      // becomes obj_nameplate_mmg_1_9_1_1.
      const std::string suffix = numbered(numbered("", c.row + 1), c.column + 1);
      scene::copy_tree(wall, suffix, board(stage));
      put(wall + suffix, middle(stage, c));
    }
    for (const Block& b : blocks(stage)) {
      // The rank as suffix gives the copy the very name that object() builds, so this must come
      // before on_press.
      scene::copy_tree(pattern(stage, b.kind), numbered("", b.rank), board(stage));
      on_press(NAMEPLATE, b.object(), [b] { press(b); });
    }
  }
  for (int arrow = 1; const Cell way : WAYS) on_press(NAMEPLATE, numbered(ARROWS, arrow++), [way] { slide(way); });
}

}  // namespace

constexpr Puzzle NAMEPLATE = {"nameplate", rules<state>, draw, bind, "obj_nameplate_mmg"};
