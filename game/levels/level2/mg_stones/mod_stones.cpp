// The sliding tiles under the pile of stones. They open a niche with a wick in it.
#include "levels/level2/mg_stones/stones.h"

using namespace content;

namespace {

stones::State state;

std::string cell(int index) { return "obj_stones_cell_" + std::to_string(index + 1); }
std::string tile_in(int index) { return "obj_stones_tile_" + std::to_string(state.tiles[index]); }
scene::Point middle(int index) { return scene::position_in(cell(index), "mg_stones"); }

void light(int index, bool on) {
  if (state.tiles[index] == stones::EMPTY) return;
  motion::FadeRest("spr_stones_tile_" + std::to_string(state.tiles[index]) + "_focus", on, .3);
}

void draw() {
  for (int i = 0; i < stones::CELLS; ++i) {
    scene::set(tile_in(i), {.x = middle(i).x, .y = middle(i).y});
    scene::set(cell(i), {.input = i != state.gap()});
  }
}

void slide(int index) {
  if (!state.can_slide(index)) return;
  common_impl::PlayAudio("sfx", "level2/sfx/aud_clk_plate_mg_stones");
  light(index, false);  // it goes from under the pointer
  motion::Move(tile_in(index), middle(state.gap()), .5, begin_move(STONES, [index] { state.slide(index); }), 3);
}

void bind() {
  for (int i = 0; i < stones::CELLS; ++i)  // the light is of whichever tile lies there
    on_press(
        STONES, cell(i), [i] { slide(i); }, [i](bool on) { light(i, on); });
}

// clang-format off
constexpr MiniGame TILES = {
  .level = "level2", .location = "catacombs",
  .view = {"stones", {
    {"win_stones", {{shut, "obj_stones_cell"}, {clip, "anm_stones_op"}, {open, "get_fuse"}}},
    {"get_fuse", {{in, "rm_catacombs", {{gone, "gmg_catacombs_stones"}}}}, {{go, "rm_catacombs"}}}},
    &STONES}};
// clang-format on

}  // namespace

constexpr Puzzle STONES = {"stones", rules<state>, draw, bind};

Module mg_stones() { return module_of(TILES); }
