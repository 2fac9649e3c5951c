// The grasshoppers' hopscotch on the slab among the stones. Under the slab lies a sprayer.
#include <optional>

#include "levels/levelext/mg_hopscotchext/hopscotch.h"
#include "shared/per_level.h"

using namespace content;
using hopscotch::Cell;
using std::string;
using std::to_string;

namespace {

constexpr char CELL[] = "obj_hopscotchext_cell_", GRASSHOPPER[] = "spr_hopscotchext_grasshopper_";
// The outer rows and columns are all wall, so the measure is taken from the first cell that can be
// used.
constexpr scene::Point START_CELL = {-245, -163};  // in row 2, column 2
constexpr double CELL_STEP = 82, JUMP_TIME = .5, CHANGE_TIME = .5;

hopscotch::State state;
PerLevel<std::optional<Cell>> first_click;  // the grasshopper that is about to jump

// Cells, grasshoppers and their focus lights share this ending, for example 1_2_3 for stage 1, row
// 2, column 3.
string suffix(int stage, Cell c) { return to_string(stage) + "_" + to_string(c.row) + "_" + to_string(c.column); }
string board(int stage) { return "obj_hopscotchext_game_" + to_string(stage); }
string lamps(int stage) { return "obj_hopscotchext_lamp_" + to_string(stage); }
// The clip bears the number of the stage that is left: going to stage 2 plays stage1. Stage 1 has
// no such clip.
string change_to(int stage) { return "anm_hopscotchext_stage" + to_string(stage - 1); }
string cell_focus(Cell c) { return "spr_hopscotchext_cell_focus_" + suffix(state.stage, c); }
scene::Point middle(Cell c) {
  // Row 3, column 4 lies two steps right and one down from the start cell: x is -245 + 164 = -81
  // and y is -163 + 82 = -81.
  return {START_CELL.x + (c.column - 2) * CELL_STEP, START_CELL.y + (c.row - 2) * CELL_STEP};
}

// ---- The boards

void place(const string& pattern, int stage, Cell c, const string& layer) {
  // The copy is named pattern plus suffix, and the next line finds it by that name.
  scene::copy_tree(pattern, suffix(stage, c), layer);
  scene::set(pattern + suffix(stage, c), {.x = middle(c).x, .y = middle(c).y});
}

void draw_board(int stage) {
  const string layer = "obj_hopscotchext_grasshopper_" + to_string(stage);
  // Removing the whole layer clears the old copies, including those of grasshoppers that have
  // left, before the present ones are placed.
  scene::remove(layer);
  scene::create(scene::Kind::NODE, layer, {.depth = 5}, board(stage));
  hopscotch::each_cell([&](Cell c) {
    if (state.game[index(stage, c)] == hopscotch::GRASSHOPPER) place(GRASSHOPPER, stage, c, layer);
  });
  // Counted from the board and not from state.lamp, which is back at 0 once a stage is cleared. A
  // cleared first board has 1 of 9 left, so all 8 lamps are lit.
  const int made = hopscotch::grasshoppers(hopscotch::START, stage) - hopscotch::grasshoppers(state.game, stage);
  for (int k = 1; k <= hopscotch::jumps_to_win(stage); ++k)
    scene::set("spr_hopscotchext_lamp_" + to_string(stage) + "_" + to_string(k) + "_light", {.opacity = k <= made});
}

void draw() {
  // After the last board state.stage is 4, for which there is no board, so 3 is shown.
  const int shown = std::min(state.stage, hopscotch::STAGES);  // the last board stays
  for (int stage = 1; stage <= hopscotch::STAGES; ++stage) {
    const bool now = stage == shown;
    // Only the shown board takes input, which lets the cell handlers rely on state.stage.
    scene::set(board(stage), {.opacity = now, .input = now});
    scene::set(lamps(stage), {.opacity = now});
    if (stage > 1) scene::set(change_to(stage), {.opacity = now});
  }
  draw_board(shown);
}

// Call it after the state has moved on and only while there is a next board: state.stage is the
// board to fade in, and the one before it fades out.
void change_stage() {
  const int next = state.stage;
  for (const auto group : {board, lamps}) {
    scene::animate(group(next - 1), scene::Channel::OPACITY, {{0, 0, 1}, {CHANGE_TIME, 0, 0}});
    scene::animate(group(next), scene::Channel::OPACITY, {{0, 0, 0}, {CHANGE_TIME, 0, 1}});
  }
  scene::play(change_to(next));
}

void ride_on_slab() {
  // Attached to the opening clip, the boards move along with it, and they take no more presses.
  scene::attach("obj_hopscotchext_game", "anm_hopscotchext_open");
  scene::set("obj_hopscotchext_game", {.input = false});
}

// ---- Moves

void choose(std::optional<Cell> chosen) {
  // The light belongs to whatever first_click holds at the time of the call. It therefore goes off
  // before the choice changes and on after it; the other way round, the old grasshopper would stay
  // lit.
  const auto light = [](bool on) {
    if (*first_click)
      scene::set("spr_hopscotchext_grasshopper_focus_" + suffix(state.stage, **first_click), {.opacity = on});
  };
  light(false);
  first_click = chosen;
  light(true);
}

void jump(Cell from, Cell to) {
  // Kept from before the jump, because state.jump may move the stage on while the cleared board
  // still has to be named.
  const int stage = state.stage;
  const string jumper = GRASSHOPPER + suffix(stage, from);
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_dwn_grasshopper_mg_hopscotchext");
  scene::set(jumper, {.depth = 10});
  // The grasshopper in the middle stays until .2 seconds and is gone by .3, while the jumper is
  // still in flight.
  scene::animate(GRASSHOPPER + suffix(stage, between(from, to)), scene::Channel::OPACITY,
                 {{0, 0, 1}, {.2, 0, 1}, {.3, 0, 0}});
  // The state changes only on landing. The cells and the old stage are copied in, since jump has
  // returned by then.
  const auto land = [=] {
    state.jump(from, to);
    const bool cleared = state.stage != stage;
    // Draws the old board once more, with its last lamp lit, before it fades out.
    if (cleared) draw_board(stage);
    // After the third board the puzzle is solved and there is no board to change to.
    if (cleared && !state.solved()) change_stage();
  };
  motion::Move(jumper, middle(to), JUMP_TIME, begin_move(HOPSCOTCH, land), 3);
}

void click(Cell c) {
  // Copied first, because choose({}) below empties first_click before the jump is tested.
  const auto from = *first_click;
  // Pressing another grasshopper moves the choice to it. Pressing the chosen one again falls
  // through: the choice is dropped, and a jump of no distance fails can_jump.
  if (state.at(c) == hopscotch::GRASSHOPPER && from != c) {
    common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_up_grasshopper_mg_hopscotchext");
    return choose(c);
  }
  choose({});
  motion::Fade(cell_focus(c), 0, 0);
  if (from && state.can_jump(*from, c)) jump(*from, c);
}

void hover(Cell c, bool on) {
  // An empty cell lights up whenever a grasshopper is chosen, whether or not the jump to it is
  // allowed.
  if (is_played(HOPSCOTCH)) motion::FadeRest(cell_focus(c), on && *first_click && state.at(c) == hopscotch::EMPTY, .3);
}

void bind() {
  for (int stage = 1; stage <= hopscotch::STAGES; ++stage) {
    const string layer = CELL + to_string(stage);
    // Depth 10 sets the cells apart from the grasshoppers' layer at depth 5 under the same board.
    // This layer is made once, while draw_board makes the other anew.
    scene::create(scene::Kind::NODE, layer, {.depth = 10}, board(stage));
    hopscotch::each_cell([&](Cell c) {
      // START decides and not the present board, so a cell gets its handler whether it begins
      // empty or taken.
      if (hopscotch::START[index(stage, c)] == hopscotch::WALL) return;
      place(CELL, stage, c, layer);
      on_press(
          HOPSCOTCH, CELL + suffix(stage, c), [c] { click(c); }, [c](bool on) { hover(c, on); });
    });
  }
}

// clang-format off
constexpr MiniGame BOARDS = {
  .level = "levelext", .location = "behindlabyrinthext",
  .view = {"hopscotchext", {
    {"win_hopscotchext",
      {{sound, "levelext/sfx/aud_win_mg_hopscotchext"},
       {hide, "anm_hopscotchext_stage1 anm_hopscotchext_stage2"}, {gone, "anm_hopscotchext_frame"}, {run, ride_on_slab},
       {fade, "obj_hopscotchext_lamp_1 obj_hopscotchext_lamp_2 obj_hopscotchext_lamp_3"},
       {clip, "anm_hopscotchext_open"}, {open, "get_sprayext"}}},
    {"get_sprayext",
      {{in, "rm_behindlabyrinthext", {{gone, "gmg_behindlabyrinthext_hopscotchext"}}}},
      {{go, "rm_behindlabyrinthext"}}}},
    &HOPSCOTCH}};
// clang-format on

}  // namespace

// The last function drops the chosen grasshopper, which is not part of the state and would
// otherwise outlive it.
constexpr Puzzle HOPSCOTCH = {"hopscotchext", rules<state>, draw, bind, "", [] { first_click->reset(); }};

Module mg_hopscotchext() {
  Module m = module_of(BOARDS);
  // The same attachment as in the winning steps, made here only if the win is done.
  m["win_hopscotchext_end"].then([] {
    if (done("win_hopscotchext")) ride_on_slab();
  });
  return m;
}
