// The lasso on the bough: led from gem to gem, it becomes a net to climb.
#include "levels/level3/rm_lobby3/tree.h"

using namespace content;

namespace {

constexpr double LINE_TIME = .5;

tree::State state;

std::string gem(const char* kind, int number) { return kind + ("_tree_mmg_gem_" + std::to_string(number)); }

void draw() {
  for (int g = 1; g <= tree::GEMS; ++g) {
    scene::set(gem("spr", g) + "_light", {.opacity = double(g == state.gem)});
    // With no gem chosen yet, each of the six takes input. From gem 1 only gems 2 and 6 do, as no
    // other line ends there, and gem 1 itself is closed.
    scene::set(gem("obj", g), {.input = state.reaches(g)});
  }
  for (int line = 1; line <= tree::LINES; ++line)
    scene::set("obj_tree_mmg_line_done_" + std::to_string(line), {.visible = state.drawn[line - 1] != 0});
}

void press(int next) {
  common_impl::PlayAudio("sfx", "level3/sfx/aud_clk_point_lasso");
  // This must be read before state.press, which moves the stroke on to the next gem or, when a
  // line is repeated, clears the whole state.
  const int from = state.gem;
  // False doesn't always mean a refused press: choosing the first gem draws no line either, and
  // repeating a line has just wiped the drawing. Those cases have no rope to animate, so the move
  // ends at once.
  if (!state.press(next)) return moved(TREE);
  // Ropes are named by the gem they leave and the place of the other in its list of neighbours, so
  // direction counts: from 2 to 5 is line_2_3, from 5 to 2 is line_5_2.
  const std::string rope =
      "obj_tree_mmg_line_" + std::to_string(from) + "_" + std::to_string(tree::neighbour_number(from, next));
  scene::set(rope, {.opacity = 1});
  // The rope grows to full length in half a second and is then made transparent, since the
  // finished line has its own object, which draw shows from state.drawn.
  scene::animate(rope, scene::Channel::SCALE_X, {{0, 0, 0}, {LINE_TIME, 0, 1}},
                 {.end = begin_move(TREE, [rope] { scene::set(rope, {.opacity = 0}); })});
}

void bind() {
  for (int g = 1; g <= tree::GEMS; ++g) on_press(TREE, gem("obj", g), [g] { press(g); });
}

}  // namespace

constexpr Puzzle TREE = {"tree", rules<state>, draw, bind, "obj_tree_mmg"};
