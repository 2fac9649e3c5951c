// In the trial: without the line that follows the pointer.
#include "levels/level1/rm_cellar/workbench.h"

#include "levels/common/puzzle.h"
using namespace content;

extern const Puzzle WORKBENCH;

namespace {

workbench::State state;

std::string dots(int figure) { return "obj_workbench_mmg_point_" + std::to_string(figure + 1); }

void draw() {
  for (int f = 0; f < 4; ++f) {
    const bool now = f == state.figure();
    scene::set(dots(f), {.opacity = double(now), .input = now});
    scene::set("anm_workbench_mmg_" + std::to_string(f + 1), {.opacity = double(now), .frame = 0});
  }
}

void press(int dot) {
  common_impl::PlayAudio("sfx", "level1/sfx/aud_clk_dot_zz_workbench");
  const int figure = state.figure();
  if (!state.closes(dot)) return void(state.draw(dot));
  state.draw(dot);
  cmn::Lock(true);
  common_impl::PlayAudio("sfx", figure < 2 ? "level1/sfx/aud_using_woodcutter1" : "level1/sfx/aud_using_woodcutter");
  scene::play("anm_workbench_mmg_" + std::to_string(figure + 1), [] { cmn::Lock(false); moved(WORKBENCH); });
}

void bind() {
  for (int f = 0; f < 4; ++f)
    for (int d = 1; d <= workbench::DOTS[f]; ++d)
      scene::set(dots(f) + "_" + std::to_string(d), {.press = [d] { press(d); }});
}

}

constexpr Puzzle WORKBENCH = {"workbench", rules<state>, draw, bind, "obj_workbench_mmg"};
