// The picture on the door from Rachel's room to the concert hall.
#include "levels/level3/mg_drawing/drawing.h"
#include "platform/input.h"

using namespace content;

namespace {

constexpr double IN_HAND = 5;      // the depth of what is carried
constexpr double ASIDE = 36;       // how far the next piece is held from the one that has just taken its place
constexpr double LOOKED_AT = 1.5;  // seconds, the picture once it is whole

drawing::State state;

std::string part(int piece) { return "spr_drawing_part_" + std::to_string(piece); }
std::string area(int slot) { return "obj_drawing_obj_" + std::to_string(slot); }
std::string flash(int piece) { return "anm_drawing_mg_glow_" + std::to_string(piece); }

void place(int piece) {
  const scene::Point at = scene::position_in(area(state.slot_of(piece)), scene::parent(part(piece)));
  scene::set(part(piece), {.x = at.x, .y = at.y, .depth = 0});
}

void set_glow(int piece) {
  const bool on = state.home(piece);
  scene::set("anm_drawing_mg_glow_static_" + std::to_string(piece), {.visible = on, .active = on});
}

void draw() {
  for (int piece = 1; piece <= drawing::PIECES; ++piece) {
    if (piece != state.held) place(piece);  // that one stays in the hand
    set_glow(piece);
  }
}

void pick_up(int piece) {
  common_impl::PlayAudio("sfx", "level3/sfx/aud_clk_puzzle_mg_drawing");
  state.held = piece;
  scene::set(part(piece), {.depth = IN_HAND});
  set_glow(piece);
  scene::stop(flash(piece));
  scene::set(flash(piece), {.frame = 0});
}

int slot_under(int piece) {
  for (int slot = 1; slot <= drawing::PIECES; ++slot)
    if (cmn::ApplyObj(part(piece), area(slot))) return slot;
  return state.slot_of(piece);  // beside them all it goes to the open one
}

void drop(int piece) {
  if (!is_played(DRAWING)) return;
  state.lay(piece, slot_under(piece));
  save(DRAWING);
  place(piece);

  const int next = state.held;
  if (next) {
    const scene::Point at = scene::position_in(part(piece), scene::parent(part(next)));
    scene::set(part(next), {.x = at.x + ASIDE, .y = at.y - ASIDE});
    motion::Wait(.01, [next] {  // the hand lets go of what it carried first
      if (state.held == next) input::start_drag(part(next));
    });
  }
  const auto landed = [piece, next] {
    scene::set(flash(piece), {.frame = 0});
    set_glow(piece);
    if (!next) moved(DRAWING);
  };
  if (!state.home(piece)) return landed();
  common_impl::PlayAudio("sfx", "level3/sfx/aud_right_puzzle_mg_drawing");
  scene::play(flash(piece), landed);
}

void bind() {
  for (int piece = 1; piece <= drawing::PIECES; ++piece) {
    on_press(DRAWING, part(piece), [] {});  // for the hand over it
    scene::set(part(piece),
               {.draggable = true, .drag_start = [piece] { pick_up(piece); }, .drop = [piece] { drop(piece); }});
  }
}

// clang-format off
constexpr MiniGame PICTURE = {
  .level = "level3", .location = "rachelsroom3",
  .view = {"drawing", {
    {"win_drawing",
      {{wait, LOOKED_AT},
       {in, "rm_rachelsroom3", {
         {gone, "gmg_rachelsroom3_drawing"}, {show, "spr_rachelsroom3_zz_halldoor_opendoor"},
         {open, "grm_rachelsroom3_concerthall3"}}}},
      {{go, "rm_rachelsroom3"}}}},
    &DRAWING}};
// clang-format on

}  // namespace

constexpr Puzzle DRAWING = {"drawing", rules<state>, draw, bind};

Module mg_drawing() { return module_of(PICTURE); }
