// The mosaic in the lobby, and what lies behind it.
#include "levels/level3/mg_mystery/mystery.h"
#include "platform/device.h"

using namespace content;

namespace {

using mystery::GROUP;

constexpr char LAYERS[] = "assets/levels/level3/mg_mystery/layers/";
constexpr double HALF_CELL = 41, SWAP_TIME = .3;

mystery::State state;

std::string name(const char* kind, int cell) {
  // Cells count from 0 but the scene's names from 1, first the group and then the place in it:
  // cell 0 is obj_mystery_cell_1_1. The inner parentheses make a std::string first, since kind and
  // a literal are both pointers and can't be added.
  return kind + ("_mystery_cell_" + std::to_string(cell / GROUP + 1)) + "_" + std::to_string(cell % GROUP + 1);
}
std::string highlight(int cell) { return name("spr", cell) + "_focus"; }
// The offset is 41 to either side of a middle, so neighbours stand 82 apart: cell 0 is at -41, -41
// and cell 1 at 41, -41.
scene::Point home(int cell) { return {cell % 2 ? HALF_CELL : -HALF_CELL, cell % GROUP < 2 ? -HALF_CELL : HALF_CELL}; }
// The cast drops the fraction: a random value of .5 with 4 sides gives 1 + 2 = 3.
int roll(int sides) { return 1 + int(device::random() * sides); }

void draw_selection() {
  for (int cell = 0; cell < mystery::CELLS; ++cell)
    scene::set(highlight(cell), {.opacity = double(cell == state.selected)});
}

// After a slide two objects stand in each other's homes. This sends every object back to its own
// cell and gives it the picture of the tile now there, so an object's name keeps matching its
// cell.
void draw() {
  for (int cell = 0; cell < mystery::CELLS; ++cell) {
    const std::string tile = "pazz_" + std::to_string(state.tiles[cell]);
    // A slide still under way would go on moving the object after it has been put home.
    scene::stop(name("obj", cell), scene::Channel::POSITION);
    scene::set(name("obj", cell), {.x = home(cell).x, .y = home(cell).y});
    scene::set(name("spr", cell), {.picture = LAYERS + tile});
    const std::string seen_from_lobby = "spr_lobby3_mosaic_tile_" + std::to_string(cell + 1);
    if (scene::exists(seen_from_lobby)) scene::set(seen_from_lobby, {.picture = LAYERS + tile});  // not in the replay
    scene::set(highlight(cell), {.picture = LAYERS + ("add_" + tile)});
  }
  draw_selection();
  for (int group = 0; group < mystery::GROUPS; ++group)
    scene::set("spr_mystery_light_" + std::to_string(group + 1), {.visible = state.matches(group)});
}

void slide(mystery::Swap swap, scene::Handler end = {}) {
  constexpr int SOFTLY = 3;
  motion::Move(name("obj", swap.to), home(swap.from), SWAP_TIME, {}, SOFTLY);
  // Only this second motion carries the handler, so it runs once for a swap and not once for each
  // tile.
  motion::Move(name("obj", swap.from), home(swap.to), SWAP_TIME, std::move(end), SOFTLY);
}

void press(int cell) {
  const auto swap = state.press(cell);
  draw_selection();
  if (!swap) return common_impl::PlayAudio("sfx", "level3/sfx/aud_clk_plate_mg_mystery");
  common_impl::PlayAudio("sfx", "level3/sfx/aud_move_plate_mg_mystery");
  scene::play("anm_mystery_qz");
  // The answering swap slides without a handler; the player's own slide alone finishes the move.
  if (const auto answer = state.answer(*swap, roll)) slide(*answer);
  slide(*swap, begin_move(MYSTERY));
}

void bind() {
  for (int cell = 0; cell < mystery::CELLS; ++cell) on_press(MYSTERY, name("obj", cell), [cell] { press(cell); });
}

// The fade lasts .2 seconds, as long as the wait that follows it in win_mystery.
void light_up() {
  for (int cell = 0; cell < mystery::CELLS; ++cell) motion::Fade(highlight(cell), 1, .2);
}

// draw lights no cell but the selected one, so a solved mosaic needs its highlights set again
// here. Its cells also stop taking input.
void stay_lit() {
  if (!cmn::IsEventDone("win_mystery")) return;
  scene::set("obj_mystery_cell", {.input = false});
  for (int cell = 0; cell < mystery::CELLS; ++cell) scene::set(highlight(cell), {.opacity = 1});
}

// clang-format off
constexpr MiniGame MOSAIC = {
  .level = "level3", .location = "lobby3",
  .view = {"mystery", {
    {"win_mystery",
      {{sound, "level3/sfx/aud_win_mg_mystery"},
       {show, "spr_mystery_light_1 spr_mystery_light_2 spr_mystery_light_3 spr_mystery_light_4"},
       {run, light_up}, {wait, .2},
       {hide, "obj_mystery_cell_3 obj_mystery_cell_4 spr_mystery_light_3 spr_mystery_light_4 anm_mystery_qz"},
       {gone, "spr_mystery_patch"},
       {clip, "anm_mystery_op"},
       {open, "get_coloredglass get_knife3"},
       {in, "rm_lobby3", {{show, "spr_lobby3_zz_mosaic_open"}}}}},
    {"get_coloredglass", {{in, "rm_lobby3", {{gone, "spr_lobby3_zz_mosaic_coloredglass3"}}}}},
    {"get_knife3", {{in, "rm_lobby3", {{gone, "spr_lobby3_zz_mosaic_knife3"}}}}},
    {"get_coloredglass get_knife3", {{in, "rm_lobby3", {{gone, "gmg_lobby3_mystery"}}}}, {{go, "rm_lobby3"}}}},
    &MYSTERY}};
// clang-format on

}  // namespace

constexpr Puzzle MYSTERY = {"mystery", rules<state>, draw, bind};

Module mg_mystery() {
  Module m = module_of(MOSAIC);
  m["win_mystery_end"].then(stay_lit);
  // draw puts picture names together from tile numbers, so they appear nowhere in full. This
  // checks both pictures, plain and highlighted, for each tile of a fresh state.
  m["Check"].then([] {
    for (const int tile : mystery::State().tiles)
      for (const char* kind : {"pazz_", "add_pazz_"})
        check_picture("mg_mystery", LAYERS + (kind + std::to_string(tile)));
  });
  return m;
}
