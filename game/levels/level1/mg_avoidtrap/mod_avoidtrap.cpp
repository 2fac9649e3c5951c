// The way out of the concert hall. James walks on by himself; the player moves him aside.
#include "levels/level1/mg_avoidtrap/avoidtrap.h"

using namespace content;

namespace {

using scene::Channel;

avoidtrap::State state;

constexpr char FIELD[] = "obj_avoidtrap_mirror_base";  // all that moves; the view in it shows James's lane
constexpr char VIEW[] = "obj_avoidtrap_mirror", PROGRESS[] = "spr_avoidtrap_panel_green";
constexpr char JAMES[] = "anm_avoidtrap_jams_statiks", CAUGHT[] = "anm_avoidtrap_losing";
constexpr char FOOTSTEPS[] = "level1/sfx/aud_footsteps_avoidtrap";
constexpr char THUNDER[] = "level1/sfx/aud_thunder_loop_avoidtrap";
constexpr double LANE_WIDTH = 500, PROGRESS_STEP = 48, MARK_STEP = 66, LEAVES_IN = 3.5;

std::string row(int number) { return std::string(VIEW) + "_" + std::to_string(number); }
std::string arrow(int side) { return "obj_avoidtrap_arrow_" + std::to_string(side); }
std::string mirror_picture(int kind) { return "assets/levels/level1/mg_avoidtrap/mirror_" + std::to_string(kind); }
double view_x() { return -LANE_WIDTH * (state.lane - 1); }

// The view never shows all four lanes. Their marks above it tell where he is, and where a mirror comes next.
void set_marks() {
  scene::set("spr_avoidtrap_here", {.x = MARK_STEP * (state.lane - (avoidtrap::LANES + 1) / 2.0)});
  for (int lane = 1; lane <= avoidtrap::LANES; ++lane)
    scene::set("spr_avoidtrap_coming_" + std::to_string(lane),
               {.opacity = avoidtrap::MIRRORS[state.row - 1][lane - 1] ? 1 : 0});
}

void set_arrows() {
  const auto set = [](int side, bool on) {
    scene::set(arrow(side), {.opacity = on ? 1 : .2, .active = true, .input = on});
  };
  set(1, state.lane > 1);
  set(2, state.lane < avoidtrap::LANES);
}

void stop_walking() {
  common_impl::StopAudio("sfx", FOOTSTEPS, .2);
  scene::set(FIELD, {.active = false});
  scene::set(JAMES, {.active = false, .frame = 0});
  scene::stop(PROGRESS, Channel::CLIP_WIDTH);
  for (int side : {1, 2}) scene::set(arrow(side), {.input = false});
}

void draw() {
  scene::set(VIEW, {.x = view_x()});
  scene::set(CAUGHT, {.opacity = 0});
}

void halt() {
  stop_walking();
  scene::stop(CAUGHT);
}

void begin() {  // he stands at the start, and the old run is gone
  halt();
  for (const auto& child : scene::children(VIEW))
    if (child.find("fog") == child.npos) scene::remove(child);
  scene::stop(VIEW, Channel::X);
  scene::animate(PROGRESS, Channel::CLIP_WIDTH, {{0, 0, 1}});
  scene::set(FIELD, {.active = true});
  scene::set("obj_avoidtrap_start", {.opacity = 1, .input = true});
  set_arrows();
  set_marks();
}

void lose() {
  stop_walking();
  scene::stop(VIEW, Channel::X);  // he may have been on his way to another lane
  break_off_show();
  common_impl::PlayAudio("sfx", "level1/sfx/aud_failure_mg_avoidtrap");
  scene::set(CAUGHT, {.opacity = 1});
  scene::play(CAUGHT, [] { modules::Call("mg_avoidtrap", "Reset"); });
}

void pass(int number) {
  const std::string passed = row(number);
  scene::animate(passed, Channel::OPACITY, {{0, 0, 1}, {LEAVES_IN, 2, 0}});
  for (const auto& mirror : scene::children(passed))
    scene::animate(mirror, Channel::SCALE, {{0, 0, 1}, {LEAVES_IN, 1, 1.6}});
  scene::animate(passed, Channel::Y, {{0, 0, 0}, {LEAVES_IN, 1, 600}}, {.end = [passed] { scene::remove(passed); }});
}

void approach() {
  set_marks();
  const std::string next = row(state.row);
  const double time = avoidtrap::seconds(state.row);
  scene::set(next, {.visible = true, .active = true});
  scene::animate(PROGRESS, Channel::CLIP_WIDTH,
                 {{0, 0, (state.row - 1) * PROGRESS_STEP}, {time, 0, state.row * PROGRESS_STEP}});
  scene::animate(next, Channel::OPACITY, {{0, 0, 0}, {2, 2, 1}});
  for (const auto& mirror : scene::children(next)) scene::animate(mirror, Channel::SCALE, {{0, 0, .7}, {time, 1, 1}});
  scene::animate(next, Channel::Y, {{0, 0, -100}, {time, 1, 0}}, {.end = [] {
                   if (state.caught()) return lose();
                   ++state.row;
                   if (state.solved()) return moved(AVOIDTRAP);
                   approach();
                   pass(state.row - 1);
                 }});
}

void start() {
  if (!is_played(AVOIDTRAP)) return;
  common_impl::PlayAudio("sfx", FOOTSTEPS, {.loop = true});
  scene::set("obj_avoidtrap_start", {.opacity = 0, .input = false});
  scene::set(JAMES, {.active = true});
  scene::set(VIEW, {.x = view_x()});
  for (int r = 1; r <= avoidtrap::ROWS; ++r) {
    scene::create(scene::Kind::NODE, row(r), {.depth = avoidtrap::ROWS - r, .visible = false, .active = false}, VIEW);
    for (int lane = 1; lane <= avoidtrap::LANES; ++lane) {
      const int kind = avoidtrap::MIRRORS[r - 1][lane - 1];
      if (!kind) continue;
      const std::string place = std::to_string(r) + "_" + std::to_string(lane) + "_" + std::to_string(kind);
      scene::copy_tree("obj_avoidtrap_mirror_", place, row(r));
      scene::set("obj_avoidtrap_mirror_" + place, {.x = LANE_WIDTH * (lane - 1)});
      scene::set("anm_avoidtrap_mirror_" + place, {.picture = mirror_picture(kind), .playing = true});
    }
  }
  approach();
}

// He counts as being in the new lane at once: a late jump may still save him.
void step_aside(int side) {
  const double from = view_x();
  state.lane += side == 1 ? -1 : 1;
  set_arrows();
  set_marks();
  scene::animate(VIEW, Channel::X, {{0, 0, from}, {1.5, 3, view_x()}}, {.end = begin_show(AVOIDTRAP)});
  common_impl::PlayAudio("sfx", "level1/sfx/aud_clk_arrow_avoidtrap");
}

void bind() {
  for (int side : {1, 2})
    on_press(
        AVOIDTRAP, arrow(side), [side] { step_aside(side); }, "spr_avoidtrap_arrow_" + std::to_string(side) + "_focus");
  scene::set("obj_avoidtrap_start", {.press = start,
                                     .enter = [] { common_impl::SetCursor(CURSOR_UP); },
                                     .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});
}

// clang-format off
constexpr MiniGame TRAP = {
  .level = "level1", .location = "hotelgrounds",
  .view = {.name = "avoidtrap", .elements = {
    {"win_avoidtrap",
      {{run, halt}, {sound, "level1/sfx/aud_win_mg_avoidtrap"}, {clip, "anm_avoidtrap_victory"},
       {reopen, "hotelgrounds"},
       {in, "rm_hotelgrounds", {
         {shut, "grm_hotelgrounds_lobby"}, {open, "obj_hotelgrounds_bbt_after_trap"},
         {hide, "spr_hotelgrounds_zz_hotelentrance_dark_door_open"},
         {show, "spr_hotelgrounds_zz_hotelentrance_dark_door_closed"}}}},
      {{go, "rm_hotelgrounds"}}}},
    .game = &AVOIDTRAP,
    .opened = {{goal, "lvl1_task_10"}}},
  .no_exit = true, .ambience = "mg_avoidtrap"};
// clang-format on

void enter() { common_impl::PlayAudio("sfx", THUNDER, {.loop = true}); }

void leave_screen() {
  common_impl::StopAudio("sfx", THUNDER, .2);
  if (common::GetCurrentRoom() == "mg_avoidtrap") return;  // a look elsewhere: he stands still until the player is back
  stop_walking();                                          // or the old run would go on, unseen
  state = {};
}

}  // namespace

constexpr Puzzle AVOIDTRAP = {"avoidtrap", rules<state>, draw, bind, "", begin};

Module mg_avoidtrap() {
  Module m = module_of(TRAP);
  m["PreOpen"].then(enter);
  m["PreClose"].then(leave_screen);
  m["Check"].then([] {
    for (const int kind : {1, 2}) check_picture("mg_avoidtrap", mirror_picture(kind));
  });
  return m;
}
