// The way home, and the end of the bonus chapter: a line grows while the pointer is held, and a shadow wipes it out.
#include <algorithm>
#include <array>

#include "levels/common/touch/port.h"
#include "levels/levelext/mg_homeext/home.h"
#include "platform/device.h"
#include "shared/analytics.h"

using namespace content;

namespace {

// Growth and hit testing have a timer each, so releasing the pointer stops the line while the
// blocks can still hit it.
constexpr char SCREEN[] = "mg_homeext", GROWTH[] = "tmr_homeext_line", HIT_TEST[] = "tmr_homeext_apply";
// A line gains 1.2 units every .01 seconds, about 120 units a second. The blocks need .005 seconds
// a unit, which makes 200 units a second.
constexpr double CYCLE = .01, UNITS_A_CYCLE = 1.2, FADE_TIME = .3, BLOCK_DELAY = 6;

home::State state;
// The number is also the index of the block's present edge in its patrol, with 0 for the edge it
// starts on.
PerLevel<std::array<int, home::BLOCKS>> edges_passed;  // by each block, since its start

std::string line(int number) { return "obj_homeext_line_" + std::to_string(number); }
std::string block(int number) { return "obj_homeext_block_" + std::to_string(number); }
std::string return_timer(int number) { return "tmr_homeext_block_" + std::to_string(number) + "_start"; }

// ---- The lines

void draw() {
  for (int number = 1; number <= home::LINES; ++number)
    scene::set(line(number), {.scale_x = double(number < state.line)});
}

void stop_growing() { scene::set(GROWTH, {.playing = false}); }

// Each run adds one small step and sets the timer for the next, until the line is full or
// stop_growing pauses the timer.
void grow() {
  const auto now = scene::get(line(state.line));
  if (!now) return;
  // The growth below is capped at exactly 1, so this test is met on the run after the line fills
  // up.
  if (now->scale_x >= 1) {  // the next one takes a new press
    ++state.line;
    return moved(HOME);
  }
  // Dividing by the width turns units into a share of the line, so long and short lines grow at
  // the same speed. A width of 600 gives .002 a cycle, or 500 cycles for the whole line.
  scene::set(line(state.line), {.scale_x = std::min(1., now->scale_x + UNITS_A_CYCLE / now->hit_rect.width)});
  motion::After(GROWTH, CYCLE, grow);
}

// Only the first step checks is_played; after that grow keeps itself going.
void start_growing() {
  if (is_played(HOME)) motion::After(GROWTH, CYCLE, grow);
}

// A release over the HUD never reaches the field, so leaving it counts as one.
void bind() {
  scene::set("obj_homeext_click", {.press = start_growing, .release = stop_growing, .leave = stop_growing});
}

// ---- The blocks

void patrol(int number) {
  // The edges go round in a circle: after index 3 comes 0 again. Block 1 goes from left to bottom,
  // right, top and back to left.
  const int next = ((*edges_passed)[number - 1] + 1) % home::EDGES;
  const auto points = home::PATROLS[number - 1].edges[next];
  // The cast rounds down, so a draw of .5 among five points gives index 2, the third point. The
  // draw must stay below 1 to keep the index in range.
  const home::Point to = points[size_t(device::random() * double(points.size()))];
  // The position is read in the screen's coordinates, to be measured against the edge points. From
  // (60, 153) to (230, 612) is 170 + 459 = 629 units, or 3.145 seconds.
  const scene::Point from = scene::position_in(block(number), SCREEN);
  // The edge counts as passed only on arrival. The block then picks its next point, and so goes on
  // until its POSITION channel is stopped.
  motion::Move(block(number), {to.x, to.y}, home::travel_time({from.x, from.y}, to), [number, next] {
    (*edges_passed)[number - 1] = next;
    patrol(number);
  });
}

// Used both when the game opens and when a block comes back after a hit. The patrol begins only
// when the fade is over.
void start_block(int number) {
  scene::remove(return_timer(number));
  const home::Point start = home::PATROLS[number - 1].start;
  scene::set(block(number), {.x = start.x, .y = start.y, .opacity = 0});
  motion::Fade(block(number), 1, FADE_TIME, [number] { patrol(number); });
}

// Takes away whichever of the three is under way: the wait for a return, the move along the patrol
// or the fade.
void remove_block(int number) {
  scene::remove(return_timer(number));
  scene::stop(block(number), scene::Channel::POSITION);
  scene::stop(block(number), scene::Channel::OPACITY);
  scene::set(block(number), {.x = 0, .y = 0, .opacity = 0});
}

// Costs the player the current line only: state.line doesn't change, so draw puts that line back
// to zero and leaves the finished ones full.
void hit(int number) {
  stop_growing();
  draw();
  // This must come before the timer is created, because remove_block removes the timer of the same
  // name and the block would never return.
  remove_block(number);
  (*edges_passed)[number - 1] = 0;
  scene::create(scene::Kind::TIMER, return_timer(number), {}, SCREEN);
  // The block stays away for six seconds and then starts from its first point, with its count of
  // edges back at 0.
  motion::After(return_timer(number), BLOCK_DELAY, [number] { start_block(number); });
}

// Only the line being drawn is tested, so blocks cross finished lines freely. The test sets its
// own timer again each cycle, until stop pauses it.
void test_hits() {
  for (int number = 1; number <= home::BLOCKS; ++number)
    if (scene::overlaps(line(state.line), block(number))) hit(number);
  motion::After(HIT_TEST, CYCLE, test_hits);
}

// Without the is_played check the blocks would also set off when there is nothing to play.
void start() {
  if (!is_played(HOME)) return;
  for (int number = 1; number <= home::BLOCKS; ++number) start_block(number);
  test_hits();
}

// Runs both as the step of win_homeext and before the screen closes, so it has to cope with blocks
// that are already removed.
void stop() {
  stop_growing();
  scene::set(HIT_TEST, {.playing = false});
  for (int number = 1; number <= home::BLOCKS; ++number) remove_block(number);
}

// ---- The end

void report_end() {
  // Comes before the movie in the steps of see_outro_4, so the end is reported without waiting for
  // the film.
  device::analytics(analytics::BONUS_FINISHED);
  port::IsAllProgressDone("bonus_game");
}

// clang-format off
constexpr MiniGame WAY_HOME = {
  .level = "levelext", .location = "jamesatticext",
  .view = {"homeext", {
    {"win_homeext", {{run, stop}}},
    {"see_outro_4",
      {{needs, "win_homeext"}, {run, report_end},
       {movie, "vid_homeext_outro_4 levelext/voc/aud_see_outro_4_voc levelext/sfx/aud_see_outro_4"}},
      {{go, "rm_credits"}}}},
    &HOME}};
// clang-format on

}  // namespace

constexpr Puzzle HOME = {"homeext", rules<state>, draw, bind};

Module mg_homeext() {
  // bind only covers the pointer. The blocks and the hit test run on timers, so they are started
  // when the screen opens and stopped before it closes.
  Module m = module_of(WAY_HOME);
  m["Open"].then(start);
  m["PreClose"].then(stop);
  return m;
}
