// The block of wood on the workbench: a line from dot to dot marks what is to be cut away.
#include "levels/level1/rm_cellar/workbench.h"

#include <cmath>

#include "platform/input.h"

using namespace content;

namespace {

constexpr char HANDLE[] = "obj_workbench_mmg_drag";  // what the pointer carries from dot to dot
constexpr char LINES[] = "obj_workbench_mmg_line";   // holds the line that follows it
constexpr double LINE_LENGTH = 20;                   // of its picture

workbench::State state;

std::string numbered(const char* name, int figure) { return name + std::to_string(figure + 1); }
std::string dots(int figure) { return numbered("obj_workbench_mmg_point_", figure); }
std::string dot(int figure, int number) { return dots(figure) + "_" + std::to_string(number); }
std::string carving(int figure) { return numbered("anm_workbench_mmg_", figure); }
std::string line(int figure) { return numbered("spr_workbench_mmg_line_", figure) + "_"; }
std::string drawn_lines(int figure) { return numbered("obj_workbench_mmg_line_", figure) + "_fin"; }
std::string drawn_line(int figure, int from) { return line(figure) + std::to_string(from) + "_fin"; }

void drop_line() {
  for (const auto& loose : scene::children(LINES)) scene::remove(loose);
}

void draw() {
  for (int f = 0; f < workbench::FIGURES; ++f) {
    const bool now = f == state.figure();
    scene::set(dots(f), {.opacity = double(now), .input = now});
    scene::set(drawn_lines(f), {.opacity = double(now)});
    scene::set(carving(f), {.opacity = double(now), .frame = 0});
    for (int d = 1; d <= workbench::DOTS[f]; ++d)
      scene::set(drawn_line(f, d), {.opacity = double(now && d < state.dot)});
  }
  if (!state.dot) drop_line();
}

void follow_pointer() {
  const scene::Point to = input::pointer(), from = scene::scene_position(dot(state.figure(), state.dot));
  for (const auto& loose : scene::children(LINES))
    scene::set(loose, {.angle = -std::atan2(to.y - from.y, to.x - from.x),
                       .scale_x = std::hypot(to.x - from.x, to.y - from.y) / LINE_LENGTH});
}

void begin_line(int figure, int from) {
  scene::copy_tree(line(figure), std::to_string(from), LINES);
  const scene::Point at = scene::position_in(dot(figure, from), LINES);
  scene::set(line(figure) + std::to_string(from), {.x = at.x, .y = at.y});
  motion::Wait(.01, [] { input::start_drag(HANDLE); });  // the hand lets go of what it carried first
}

void carve(int figure) {
  common_impl::PlayAudio("sfx", figure < 2 ? "level1/sfx/aud_using_woodcutter1" : "level1/sfx/aud_using_woodcutter");
  const auto go_on = begin_move(WORKBENCH);
  motion::Fade(drawn_lines(figure), 0, .2);
  motion::Fade(dots(figure), 0, .2, [=] {
    scene::play(carving(figure), [=] {
      if (state.solved()) return go_on();
      motion::Fade(dots(state.figure()), 1, .2, go_on);
    });
  });
}

void press(int number) {
  common_impl::PlayAudio("sfx", "level1/sfx/aud_clk_dot_zz_workbench");
  const int figure = state.figure(), from = state.dot;
  const bool closes = state.closes(number);
  if (!state.draw(number)) return draw();
  drop_line();
  if (from) scene::set(drawn_line(figure, from), {.opacity = 1});
  closes ? carve(figure) : begin_line(figure, number);
}

void drop() {
  if (!is_played(WORKBENCH) || state.solved()) return;
  for (int d = 1; d <= workbench::DOTS[state.figure()]; ++d)
    if (cmn::ApplyObj(HANDLE, dot(state.figure(), d))) return press(d);
  state.dot = 0;
  draw();
}

void bind() {
  for (int f = 0; f < workbench::FIGURES; ++f)
    for (int d = 1; d <= workbench::DOTS[f]; ++d) on_press(WORKBENCH, dot(f, d), [d] { press(d); });
  scene::set(HANDLE, {.drag_start = follow_pointer, .drag = follow_pointer, .drop = drop});
}

}  // namespace

constexpr Puzzle WORKBENCH = {"workbench", rules<state>, draw, bind, "obj_workbench_mmg"};
