/*
 * Draws the inside of a stage in two ways, each led by a table. draw_contents sets the picture at
 * rest: it lights the clouds whose row in CLOUDS holds for the state's present facts, then places
 * the ghost, the elevator and the figures. show_flow plays what a latch sets off: it runs the rows
 * of FLOWS that hold for the facts it is given. Neither changes the state; the rules in
 * valentine.h decide what happens, and a change there needs its match in both tables here.
 */
#include "levels/level2/mg_valentine/smoke.h"

#include <string>

#include "content/place.h"

namespace valentine {

namespace {

using content::Names;
using scene::Channel;
using std::string;

constexpr char JAMES[] = "anm_valentine_stage_3_james", JESSICA[] = "anm_valentine_stage_3_jase";
constexpr double JAMES_STANDS = -42, JAMES_LIES = 163;

// The tables hold just the last part of a name: stage 1 and "green_down" give
// anm_valentine_stage_1_smoke_green_down.
string smoke(int stage, const string& name) {
  return "anm_valentine_stage_" + std::to_string(stage) + "_smoke_" + name;
}
string ghost(int stage) { return "anm_valentine_stage_" + std::to_string(stage) + "_ghost"; }

// In a condition the first facts must be true and the second false: {0, L1} asks that latch 1 is
// pulled, and {L4, WHITE_DOWN} that latch 4 is closed and the white smoke not yet let down.
struct Cloud {  // where smoke lies that isn't spent
  int stage;
  When when;
  Names clouds;
};

struct Flow {
  int stage, latch;
  When when;
  Names sounds = "";                 // green, white
  Names leaves = "";                 // clouds that go at once,
  Names passes = "";                 // are seen on their way,
  Names gathers = "", cleared = "";  // and come or go where it arrives
  void (*besides)(int stage) = nullptr;
};

// Waits .4, by when the gathering smoke has fully come in, so the ghost is seen to fade from .5 to
// .6.
void kill_ghost(int stage) {
  motion::After("tmr_valentine_ghost", .4, [stage] {
    common_impl::PlayAudio("sfx", "level2/sfx/aud_ghosts_dead_mg_valentine");
    scene::animate(ghost(stage), Channel::OPACITY, {{0, 0, 1}, {.1, 0, 1}, {.2, 0, 0}});
  });
}

// The heights match those in draw_contents: with latch 3 pulled the elevator hangs in the middle
// while latch 1 is closed, and goes down when that is pulled too.
void lower_elevator(int) { motion::To(ELEVATOR, Channel::Y, ELEVATOR_MIDDLE, .4); }
void drop_elevator(int) { motion::To(ELEVATOR, Channel::Y, ELEVATOR_DOWN, .4); }

// He falls from -42 to 163 in .3 and fades out after landing.
void drop_james(int) {
  scene::animate(JAMES, Channel::Y, {{0, 1, JAMES_STANDS}, {.3, 1, JAMES_LIES}});
  scene::animate(JAMES, Channel::OPACITY, {{0, 0, 1}, {.3, 0, 1}, {.5, 0, 0}});
}

void hit_jessica(int) { scene::animate(JESSICA, Channel::OPACITY, {{0, 0, 1}, {.2, 0, 1}, {.4, 0, 0}}); }

// clang-format off
constexpr Cloud CLOUDS[] = {
  {1, {L1},               "green"},
  {1, {0, L1},            "green_down_statiks"},
  {1, {L4, WHITE_DOWN},   "white"},
  {1, {0, L4|WHITE_DOWN}, "white_center"},
  {1, {WHITE_DOWN},       "white_down_statiks"},
  {2, {L2},               "green white"},
  {2, {PIN_LOW, L2},      "green_statiks white_center"},
  {2, {0, L2|PIN_LOW},    "green_center white_statiks"},
  {3, {L1},               "green"},
  {3, {0, L1},            "green_statiks"},
  {3, {L2|L5},            "white"},
  {3, {WHITE_DOWN},       "white_center"},
  {3, {0, L2|WHITE_DOWN}, "white_center_2"}};

// The facts are those after the latch has moved. If latch 1 of stage 1 is pulled first, L2, L3,
// L4, SMOKE and GHOST hold. The first row plays the green smoke leaving and passing down, and the
// second, as WHITE_DOWN is missing, gathers it below and kills the ghost. The third needs
// WHITE_DOWN and the fourth needs latch 3 pulled, so they stay out. At rest CLOUDS then shows the
// same "green_down_statiks".
constexpr Flow FLOWS[] = {
  {1, 1, {SMOKE},            "green", "green", "green_down"},
  {1, 1, {SMOKE, WHITE_DOWN}, "", "", "", "green_down_statiks", "", kill_ghost},
  {1, 1, {SMOKE|WHITE_DOWN}, "", "", "", "", "white_down_statiks"},
  {1, 1, {0, L3},            "", "", "", "", "", drop_elevator},
  {1, 2, {L4|GHOST},         "white", "white", "white_down", "white_down_statiks"},
  {1, 2, {L4, GHOST},        "white", "white", "white_down", "", "green_down_statiks"},
  {1, 3, {L1, L4},           "white", "white_center", "white_down_3", "", "green", lower_elevator},
  {1, 3, {L1|L4},            "", "", "", "green_elevator", "", lower_elevator},
  {1, 3, {0, L1},            "", "", "", "", "", drop_elevator},
  {1, 3, {SMOKE, L1},        "", "", "", "green_elevator"},
  {1, 3, {SMOKE, L1|L4},     "white", "white_center", "white_down_4", "", "green_down_statiks"},
  {1, 4, {L2|L3},            "white", "white", "", "white_center"},
  {1, 4, {L2|L1, L3},        "white", "white", "white_down_2", "", "green"},
  {1, 4, {L2, L3|L1},        "white", "white", "white_down_1", "", "green_down_statiks"},

  {2, PIN, {PIN_LOW, L2},    "green", "green_center", "green_down_1", "", "white_statiks"},
  {2, PIN, {0, L2|PIN_LOW},  "white", "white_center", "white_down", "", "green_statiks"},
  {2, 2, {PIN_LOW},          "white green", "green white", "green_down green_down_1", "white_center green_statiks", "",
                             kill_ghost},
  {2, 2, {0, PIN_LOW},       "white green", "green white", "white_down", "green_center white_statiks"},

  {3, 1, {SMOKE|L4},         "green", "green", "green_down", "green_statiks", "", kill_ghost},
  {3, 1, {SMOKE, L4},        "green", "green", "green_down_1", "green_center", "", hit_jessica},
  {3, 2, {L5|L1},            "white", "white", "", "", "green"},
  {3, 2, {L5|L4, L1},        "white", "white", "white_down_2", "", "green_statiks"},
  {3, 2, {L5, L1|L4},        "white", "white", "white_down_3", "white_center_2"},
  {3, 3, {},                 "", "", "", "", "", drop_james},
  {3, 3, {SMOKE|L1, L5},     "white", "white_center", "white_down_1", "white_statiks"},
  {3, 3, {SMOKE, L5|L1},     "white", "white_center", "white_down_1", "", "green_statiks"},
  {3, 5, {L2},               "white", "white", "white_down", "white_center"}};
// clang-format on

void rest(const string& object, bool seen) {
  // A fade that is still running would write over the opacity set next.
  scene::stop(object, Channel::OPACITY);
  scene::set(object, {.opacity = double(seen)});
}

void show(const Flow& flow) {
  const auto animate = [&](Names clouds, const std::vector<scene::Key>& keys) {
    for (const auto& name : content::words(clouds)) scene::animate(smoke(flow.stage, name), Channel::OPACITY, keys);
  };
  const auto fade = [&](Names clouds, double after) {  // from where it is: one that is spent doesn't come back
    for (const auto& name : content::words(clouds)) {
      const double now = motion::Now(smoke(flow.stage, name), Channel::OPACITY);
      animate(name.c_str(), {{0, 0, now}, {after, 0, now}, {after + .2, 0, 0}});
    }
  };
  for (const auto& colour : content::words(flow.sounds))
    common_impl::PlayAudio("sfx", "level2/sfx/aud_" + colour + "smoke_mg_valentine");
  for (const auto& name : content::words(flow.passes)) scene::play(smoke(flow.stage, name));
  fade(flow.leaves, 0);
  // The times meet: leaving clouds are gone at .2, passing ones are seen until they fade from .3
  // to .4, and gathering ones come in from .2 to .4 while the cleared ones go.
  animate(flow.passes, {{0, 0, 0}, {.1, 0, 1}, {.3, 0, 1}, {.4, 0, 0}});
  animate(flow.gathers, {{0, 0, 0}, {.2, 0, 0}, {.4, 0, 1}});
  fade(flow.cleared, .2);
  // Null in the rows that move nothing but smoke.
  if (flow.besides) flow.besides(flow.stage);
}

}  // namespace

void draw_contents(const State& state) {
  const int stage = state.stage();
  const unsigned facts = state.facts();
  // Everything is put out before the rows light their clouds, or one from the position before
  // would stay.
  for (const auto& cloud : scene::children("obj_valentine_stage_" + std::to_string(stage) + "_smoke"))
    rest(cloud, false);
  // Spent smoke lights no row. At the start of stage 1 latches 1 and 4 are closed and the smoke is
  // there, so "green" and "white" are seen.
  for (const Cloud& c : CLOUDS)
    if (c.stage == stage && facts & SMOKE && c.when.holds(facts))
      for (const auto& name : content::words(c.clouds)) rest(smoke(stage, name), true);
  const bool haunted = facts & GHOST;
  scene::set(ghost(stage), {.opacity = double(haunted), .input = haunted});  // one that is dying fades to its end
  // Has a flag of its own, so it stays in view after the stage's smoke is spent.
  rest(smoke(1, "green_elevator"), state.elevator_smoke);
  // The higher hold is asked first: at the start of stage 1 latch 3 keeps the elevator at -217,
  // and without it latch 1 keeps it at -51.
  scene::set(ELEVATOR, {.y = facts & L3 ? ELEVATOR_UP : facts & L1 ? ELEVATOR_MIDDLE : ELEVATOR_DOWN});
  // Undoes drop_james and hit_jessica, so both figures are back when a lost stage begins anew.
  scene::set(JAMES, {.y = JAMES_STANDS});
  rest(JAMES, true);
  rest(JESSICA, true);
}

// Rows don't exclude each other: those that hold are started together, in the order of the table.
// Where none holds nothing is seen, as with latch 4 of stage 3, which has no row.
void show_flow(int stage, int latch, unsigned facts) {
  for (const Flow& flow : FLOWS)
    if (flow.stage == stage && flow.latch == latch && flow.when.holds(facts)) show(flow);
}

}  // namespace valentine
