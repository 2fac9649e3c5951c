// The sacred circle in the attic: book, talisman and flower have to reach their places.
#include "levels/level3/mg_ritual/ritual.h"

using namespace content;

namespace {

// A sign's picture is this path with the number of its kind at the end, so a FLOWER, kind 3, is
// button_osnova_3. Renumbering ritual::Kind would therefore mean renaming the pictures too.
constexpr char SIGNS[] = "assets/levels/level3/mg_ritual/layers/button_osnova_", GLOW[] = "anm_ritual_batten_add";
constexpr double CHOSEN_SCALE = 1.2, CHOICE_TIME = .2, STEP_TIME = .3;
constexpr double LOOKED_AT = 1.5;  // seconds, the circle once it is made

// What is drawn and what a press does both follow from this one object. rules<state> below takes
// it as a template argument, so it has to stay at namespace scope and can't become a local.
ritual::State state;

// The numbers in these names are those of ritual::State and start at 1, so cells and tokens go in
// without an offset. Only arrays indexed directly, such as GOALS, need the - 1.
std::string zone(int cell) { return "obj_ritual_zone_" + std::to_string(cell); }
std::string icon(int cell) { return "spr_ritual_icon_" + std::to_string(cell); }
std::string player(int token) { return "spr_ritual_player_" + std::to_string(token); }
std::string light(int number) { return "spr_ritual_light_" + std::to_string(number); }
// The code holds no coordinates: a cell lies where its icon lies, and tokens and lights are put on
// that spot.
scene::Point position(int cell) { return scene::position_in(icon(cell), "mg_ritual"); }

// There are as many lights as a cell can have neighbours, so the counter in draw can't run past
// the last one.
void put_lights_out() {
  for (int number = 1; number <= ritual::SIDES; ++number) scene::set(light(number), {.opacity = 0});
}

// Has to come after the icons and ways in draw, because it has the last word on the input of the
// token's cell. That cell can be a way of the chosen token as well: token 3 stands on kind 1,
// left_by(3), which is just what token 1 walks on.
void draw_token(int token) {
  const int cell = state.cell_of(token);
  const scene::Point at = position(cell);
  const double scale = token == state.chosen ? CHOSEN_SCALE : 1;
  scene::set(player(token), {.x = at.x, .y = at.y, .scale_x = scale, .scale_y = scale});
  // A token on a goal stands on VOID and is not free, so its zone goes dead here. choose doesn't
  // test this itself and relies on such a press not arriving.
  scene::set(zone(cell), {.input = state.is_free(token)});
  // Lit only on the token's own goal, 45 for token 1. On another goal it stays dark, though the
  // token is held there all the same.
  scene::set("spr_ritual_finish_" + std::to_string(token) + "_win",
             {.opacity = double(cell == ritual::GOALS[token - 1])});
}

// Rebuilds the whole board from the state and takes nothing from what was shown before, so it
// suits a fresh, loaded or restarted game alike. Zones are first closed for every cell, then
// opened for the ways, and the tokens settle their own cells last.
void draw() {
  for (int cell = 1; cell <= ritual::CELLS; ++cell) {
    scene::set(icon(cell),
               {.opacity = double(!state.token_on(cell)), .picture = SIGNS + std::to_string(state.kind(cell))});
    scene::set(zone(cell), {.input = false});
  }
  // Lights are handed out from number 1, and those beyond the count of ways must not keep an
  // earlier place. Once token 2 has gone from 23 to 24, its ways are 25 and 32: lights 1 and 2 go
  // there, 3 to 6 stay dark.
  put_lights_out();
  int lit = 0;
  for (const int cell : state.ways()) {
    scene::set(zone(cell), {.input = true});
    scene::set(light(++lit), {.x = position(cell).x, .y = position(cell).y, .opacity = 1});
  }
  for (int token = 1; token <= ritual::TOKENS; ++token) draw_token(token);
  // With nothing chosen the glow goes back to the board and is hidden, so it doesn't hang on the
  // token that had it last.
  scene::attach(GLOW, state.chosen ? player(state.chosen) : "mg_ritual");
  scene::set(GLOW, {.visible = state.chosen != 0});
}

// Changes the choice at once and the picture over CHOICE_TIME. Glow and lights are left to draw,
// which reads them from the new choice.
void choose(int token) {
  // Must run before chosen is overwritten, or the old token would stay enlarged. Pressing the
  // chosen token again is allowed: it simply grows from 1 once more.
  if (state.chosen) motion::To(player(state.chosen), scene::Channel::SCALE, 1, CHOICE_TIME);
  state.chosen = token;
  scene::animate(player(token), scene::Channel::SCALE, {{0, 0, 1}, {CHOICE_TIME, 0, CHOSEN_SCALE}},
                 {.end = begin_move(RITUAL)});
  common_impl::PlayAudio("sfx", "level3/sfx/aud_clk_element_mg_ritual");
}

// A press on a token chooses it, even where the cell is also a way of the chosen one, since step
// refuses occupied cells. With nothing chosen, ways() is empty, so step returns false and the
// press has no effect.
void press(int cell) {
  if (const int token = state.token_on(cell)) return choose(token);
  // step moves the token and, on a goal, sets chosen to 0. The animation still needs the cell that
  // was left and the token that moved, so both come from this copy.
  const ritual::State before = state;
  if (!state.step(cell)) return;
  // The lights still mark the ways from the old cell, which no longer hold.
  put_lights_out();
  common_impl::PlayAudio("sfx", "level3/sfx/aud_mov_element_mg_ritual");
  // The icon under the token was hidden but already carries the right picture, because the sign
  // changes on arrival and not on leaving. When token 2 leaves 23, a FLOWER appears there; 24
  // fades out as a SYMBOL and gets its new FLOWER picture only when drawn again.
  motion::Fade(icon(before.cell_of(before.chosen)), 1, STEP_TIME);
  motion::Fade(icon(cell), 0, STEP_TIME);
  motion::Move(player(before.chosen), position(cell), STEP_TIME, begin_move(RITUAL));
}

// Every cell gets a handler, the void ones too; whether it can be pressed at a given moment is up
// to the input flags that draw sets. The cell is captured by value because the handlers outlive
// the loop.
void bind() {
  for (int cell = 1; cell <= ritual::CELLS; ++cell) on_press(RITUAL, zone(cell), [cell] { press(cell); });
}

// clang-format off
constexpr MiniGame CIRCLE = {
  .level = "level3", .location = "attic",
  .view = {"ritual", {
    {"win_ritual",
      {{wait, LOOKED_AT}, {in, "rm_attic", {{gone, "anm_attic_mg gmg_attic_ritual"}}}},
      {{go, "rm_attic"}}}},
    &RITUAL}};
// clang-format on

}  // namespace

// The extern declaration in ritual.h gives this constant external linkage, which constexpr alone
// would not. It also lets the functions above name RITUAL before it is defined.
constexpr Puzzle RITUAL = {"ritual", rules<state>, draw, bind};

Module mg_ritual() {
  Module m = module_of(CIRCLE);
  // The starting signs are enough to check: they include kinds 0, 1, 2, 3 and 5, and a step only
  // writes 1 to 3 or VOID. A fresh State is used so that the result doesn't depend on a game in
  // progress.
  m["Check"].then([] {
    for (const int kind : ritual::State().kinds) check_picture("mg_ritual", SIGNS + std::to_string(kind));
  });
  return m;
}
