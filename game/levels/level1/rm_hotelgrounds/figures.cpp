// The panel behind the stone at the hotel's entrance.
#include "levels/level1/rm_hotelgrounds/figures.h"

using namespace content;

namespace {

figures::State state;

template <class F>
void for_each_half(F f) {
  for (int figure = 1; figure <= figures::COUNT; ++figure)
    for (int half : {1, 2}) f(figure, half, "_hotelentrance_mmg_button_" + std::to_string(figure));
}

void draw() {
  for_each_half([](int figure, int half, const std::string& name) {
    const bool there = !state.is_cleared(figure), out = state.is_out(figure, half);
    scene::set("obj" + name, {.visible = there, .input = there});
    scene::set("spr" + name + "_" + std::to_string(half), {.opacity = double(!out), .input = !out});
  });
}

void bind() {
  for_each_half([](int figure, int half, const std::string& name) {
    const std::string piece = "spr" + name + "_" + std::to_string(half);
    on_press(FIGURES, piece, [=] {
      scene::set(piece, {.input = false});
      common_impl::PlayAudio("sfx", "level1/sfx/aud_clk_figure_mg_statue");
      motion::Fade(piece, 0, .3, begin_move(FIGURES, [=] { state.press(figure, half); }));
    });
  });
}

}  // namespace

constexpr Puzzle FIGURES = {"hotelentrance", rules<state>, draw, bind, "obj_hotelentrance_not_crop"};
