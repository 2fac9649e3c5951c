/*
 * Lets the player turn three rings by dragging and joins the halves of a picture part when two
 * neighbouring rings agree. An invisible bookkeeping split runs through it: the pointer drags a
 * ring's handle, while the ring sprite itself only changes its angle. The angles live in the
 * record of the win event, from which load() reads them and to which keep_and_draw() writes them,
 * so a drag ends with load, release, then keep and draw.
 */
#include "levels/levelext/rm_lobbyext/window.h"

#include <cmath>

#include "levels/levelext/rm_lobbyext/rings.h"
#include "platform/input.h"

namespace lobbyext {

using std::string;

namespace {

constexpr char WIN[] = "win_windowext";
constexpr int RINGS[] = {rings::INNER, rings::MIDDLE, rings::OUTER};
constexpr double TURN_BACK_TIME = .3;

struct Grip {
  double lead = 0;  // of the ring that is held, over the pointer
};
PerLevel<Grip> grip;

string ring(int n) { return "spr_windowext_mg" + std::to_string(n); }
string handle(int n) { return "obj_windowext_mg" + std::to_string(n) + "_1"; }  // what the pointer carries
bool is_played() { return cmn::IsEventStart(WIN) && !cmn::IsEventDone(WIN); }

rings::State load() {
  const Value& extra = common_impl::Record(WIN).extra;
  const Value::List& saved = extra["state"].list();
  rings::State state;
  if (saved.size() != state.angles.size()) return {};
  // An entry that yields NAN equals no notch, so valid() fails and the starting angles are used.
  for (size_t i = 0; i < saved.size(); ++i) state.angles[i] = saved[i].number(NAN);
  return state.valid() ? state : rings::State();
}

void show_part(int n, bool whole) {
  const string part = "spr_windowext_ho_part" + std::to_string(n);
  scene::set(part, {.opacity = double(whole), .input = whole});
  for (const char* half : {"_1", "_2"}) scene::set(part + half, {.opacity = double(!whole), .input = !whole});
}

void keep_and_draw(const rings::State& state) {
  common_impl::Record(WIN).extra["state"] = Value::List(state.angles.begin(), state.angles.end());
  for (const int n : RINGS) scene::set(ring(n), {.angle = state.angle(n)});
  scene::set("obj_windowext_up", {.angle = state.angle(rings::MIDDLE)});
  for (int part = 1; part <= rings::PARTS; ++part) show_part(part, state.is_whole(part));
}

double pointer_angle(int n) {
  const scene::Point pointer = input::pointer(), middle = scene::scene_position(ring(n));
  return std::atan2(pointer.x - middle.x, pointer.y - middle.y);
}

void take_hold(int n) {
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_up_picture_hapin");
  for (int part = 1; part <= rings::PARTS; ++part) show_part(part, false);
  // The ring keeps its distance to the pointer and doesn't jump: held at 0.524 with the pointer at
  // 2.0, the lead is -1.476, and a pointer at 2.1 gives 0.624.
  grip->lead = motion::Now(ring(n), scene::Channel::ANGLE) - pointer_angle(n);
}

void turn(int n) { scene::set(ring(n), {.angle = pointer_angle(n) + grip->lead}); }

void let_go(int n) {
  common_impl::PlayAudio("sfx", "levelext/sfx/aud_clk_dwn_picture_hapin");
  // Rounded, so that a ring which comes back to its notch doesn't slip to the next one by a last digit.
  constexpr double FINEST = 1e9;
  // Loaded afresh, so that the two rings not held keep their notches.
  rings::State state = load();
  state.release(n, std::round(motion::Now(ring(n), scene::Channel::ANGLE) * FINEST) / FINEST);
  keep_and_draw(state);
}

void bind(int n) {
  const auto press = [n] {
    if (is_played()) input::start_drag(handle(n));
  };
  scene::set(ring(n), {.press = press,
                       .enter = [] { input::set_cursor(is_played() ? CURSOR_HAND : CURSOR_DEFAULT); },
                       .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
  scene::set(
      handle(n),
      {.draggable = true, .drag_start = [n] { take_hold(n); }, .drag = [n] { turn(n); }, .drop = [n] { let_go(n); }});
}

}  // namespace

// clang-format off
constexpr content::Search WINDOW = {
  .tasks = {{"part1", 1, "ho_part1"}, {"part2", 1, "ho_part2"}, {"part3", 1, "ho_part3"}},
  .panel = "obj_windowext_taskpanel", .reward = "palmtrinketext", .twins = "_1 _2", .group = "obj_windowext_ho"};
// clang-format on

void add_rings(Module& m) {
  for (const int n : RINGS) m["Init"].then([n] { bind(n); });
  m["win_windowext_beg"].then([] { keep_and_draw(load()); });
}

void turn_rings_back() {
  // Moves the sprites only; the angles in the record stay as they were.
  for (const int n : RINGS) motion::To(ring(n), scene::Channel::ANGLE, 0, TURN_BACK_TIME);
}

}  // namespace lobbyext
