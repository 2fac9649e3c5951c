// Valentine's piano: the lamps under the two marked notes open its flap.
#include "levels/level3/rm_concerthall3/grandpiano.h"

using namespace content;

namespace {

grandpiano::State state;

void draw() {
  // The state counts lamps from 0 while the object names count from 1, so lit[2] and lit[6], the
  // two that GOAL wants lit, are shown by parts 3 and 7.
  for (int i = 0; i < grandpiano::LAMPS; ++i)
    scene::set("spr_grandpiano3_part_" + std::to_string(i + 1), {.visible = state.lit[i] != 0});
}

void strike(int key) {
  const std::string number = std::to_string(key);
  common_impl::PlayAudio("sfx", "level3/sfx/aud_clk_note_" + number);
  // The lamps are not switched here: the change is handed to begin_move, and its result goes to
  // scene::play with the key's animation. The key is captured by value because the parameter is
  // gone once this function returns.
  scene::play("anm_grandpiano3_key_qz_" + number, begin_move(GRANDPIANO, [key] { state.strike(key); }));
}

void bind() {
  for (int key = 1; key <= grandpiano::KEYS; ++key)
    on_press(GRANDPIANO, "obj_grandpiano3_key_qz_" + std::to_string(key), [key] { strike(key); });
}

}  // namespace

constexpr Puzzle GRANDPIANO = {"grandpiano3", rules<state>, draw, bind, "obj_grandpiano3_key"};
