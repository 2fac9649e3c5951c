// The machine under the chapel, with which the chapter begins. James works his way up through its stages.
#include "levels/level2/mg_valentine/smoke.h"
#include "levels/level2/mg_valentine/valentine.h"

using namespace content;

namespace {

using scene::Channel;
using scene::Handler;
using std::string;

valentine::State state;

constexpr char STRIP[] = "obj_valentine_stage", JAMES[] = "anm_valentine_stage_1_james";
constexpr char LEVER[] = "spr_valentine_lever_1", HANDLE[] = "obj_valentine_lever";
constexpr char WINDOW[] = "spr_valentine_stage_2_window_close", CURTAIN[] = "anm_valentine_effekt";
constexpr double STAGE_HEIGHT = 650, LEVER_AT_REST = 3.14, JAMES_WAITS = 248, IN_ELEVATOR = -75;
constexpr double LATCH_SLIDES = .3, PIN_SLIDES = .2, VERDICT_AFTER = .5, LEVER_TURNS = .5;

string group(int stage) { return "obj_valentine_stage_" + std::to_string(stage); }
// Latch 0 takes no press: it bars James's way until the stage is solved.
string latch(int stage, int number) {
  return "spr_valentine_stage_" + std::to_string(stage) + "_button_" + std::to_string(number);
}
// Takes facts rather than the state, since Click needs to know where the pin went even when the
// stage has begun anew.
double pin_y(unsigned facts) { return facts & valentine::PIN_LOW ? 43 : 0; }
void hear(const string& name) { common_impl::PlayAudio("sfx", "level2/sfx/aud_" + name + "_mg_valentine"); }

// Puts back the x and opacity that slide_out leaves at -100 and 0, or a latch closed again by a
// restart would stay unseen.
void set_latch(const string& name, bool closed) {
  scene::set(name, {.x = 0, .opacity = 1, .visible = closed, .input = closed && !state.stage_complited});
}

void draw() {
  // Past the last stage this is still 3, so the won machine keeps its last picture.
  const int stage = state.stage();
  for (int s = 1; s <= valentine::STAGES; ++s) scene::set(group(s), {.active = s == stage, .input = s == stage});
  scene::set(STRIP, {.y = (stage - 1) * STAGE_HEIGHT});
  for (int n = 1; n <= state.latches(); ++n)
    if (state.is_pin(n))
      scene::set(latch(stage, n), {.y = pin_y(state.facts()), .input = !state.stage_complited});
    else
      set_latch(latch(stage, n), state.button_states[state.index(n)]);
  set_latch(latch(1, 0), !state.stage_complited);
  // Closed whatever the state says: open_window slides it out when the state has already left
  // stage 2.
  set_latch(latch(2, 0), true);
  scene::set(WINDOW, {.opacity = 1});
  scene::set(JAMES, {.x = JAMES_WAITS, .y = valentine::ELEVATOR_DOWN});
  valentine::draw_contents(state);
  scene::set(LEVER, {.angle = state.stage_complited ? 0 : LEVER_AT_REST});
  scene::set(HANDLE, {.visible = state.stage_complited != 0, .input = state.stage_complited != 0});
}

// Opaque until .1, then faded out at .3, just as it reaches x = -100.
void slide_out(const string& name, Handler end = {}) {
  scene::animate(name, Channel::OPACITY, {{0, 0, 1}, {.1, 0, 1}, {LATCH_SLIDES, 0, 0}});
  motion::To(name, Channel::X, -100, LATCH_SLIDES, std::move(end), 1);
}

void turn_lever(double to, Handler end) {
  hear("clk_green_mech");
  motion::To(LEVER, Channel::ANGLE, to, LEVER_TURNS, std::move(end), 3);
}

// Reached once the stage is solved. In stage 1 latch 0 slides out as well; that takes .3, so it is
// gone before the lever's .5 ends the move.
void ReadyChangeStage(const Handler& end_move) {
  turn_lever(0, end_move);
  if (state.stages != 1) return;
  hear("clk_latch");
  slide_out(latch(1, 0));
}

// The flow follows the facts that the press found, but the verdict is read from the state when the
// timer fires. The lambda copies end_move, as it runs after this call has returned.
void AnimResult(int number, unsigned facts, const Handler& end_move) {
  valentine::show_flow(state.stages, number, facts);
  motion::After("tmr_valentine_anim", VERDICT_AFTER,
                [=] { state.stage_complited ? ReadyChangeStage(end_move) : end_move(); });
}

// The move counts at once, with its verdict: a game that is closed during the show keeps no lost stage.
void Click(int number) {
  // A lost stage is already reset when press returns, so these facts are what is left to show of
  // the move. A restart keeps the stage number, so the latch's name below is still right.
  const unsigned facts = state.press(number);
  const Handler end_move = begin_move(VALENTINE);
  hear("clk_latch");
  const string pressed = latch(state.stages, number);
  const auto result = [=] { AnimResult(number, facts, end_move); };
  // Going from 2 to 1 sets PIN_LOW, so the pin slides to y = 43.
  if (state.is_pin(number)) return motion::To(pressed, Channel::Y, pin_y(facts), PIN_SLIDES, result, 3);
  slide_out(pressed, result);
}

void AnimNewStage(const Handler& end_move) {  // behind a curtain of smoke
  hear("next_lvl");
  scene::set(group(state.stages), {.active = true});
  // Two keys at .6 make the strip jump a whole stage at once, hidden by the curtain, which is
  // opaque from .5 to .7. After stage 1 it goes from 0 to 650, just where draw puts stage 2.
  scene::animate(STRIP, Channel::Y, {{0, 0, 0}, {.6, 0, 0}, {.6, 0, STAGE_HEIGHT}}, {.relative = true});
  scene::animate(CURTAIN, Channel::OPACITY, {{0, 0, 0}, {.5, 0, 1}, {.7, 0, 1}, {1.2, 0, 0}});
  scene::play(CURTAIN, end_move);
}

// James walks from 248 to -75 in three seconds, and then he and the elevator rise together while
// the curtain closes. Stage 1 is solved with latches 1 and 3 pulled, so the elevator is down at
// his level.
void ride_up(const Handler& end_move) {
  hear("james_walk");
  scene::set(JAMES, {.playing = true});
  motion::To(JAMES, Channel::X, IN_ELEVATOR, 3, [=] {
    scene::set(JAMES, {.playing = false});
    for (const char* rider : {valentine::ELEVATOR, JAMES})
      motion::To(rider, Channel::Y, valentine::ELEVATOR_UP, 1, {}, 3);
    AnimNewStage(end_move);
  });
}

void open_window(const Handler& end_move) {
  slide_out(latch(2, 0));
  scene::animate(WINDOW, Channel::OPACITY, {{0, 0, 1}, {.3, 0, 1}, {.6, 0, 0}},
                 {.end = [=] { AnimNewStage(end_move); }});
}

void ChangeStage() {
  constexpr void (*LEAVE[valentine::STAGES])(const Handler&) = {ride_up, open_window,
                                                                [](const Handler& end) { end(); }};
  // Picked before pull_lever raises the stage number. Afterwards stage 1 would get open_window,
  // and stage 3 would read past the end of the table.
  const auto leave_stage = LEAVE[state.stages - 1];
  state.pull_lever();
  const Handler end_move = begin_move(VALENTINE);
  scene::set(HANDLE, {.visible = false});
  // The lever goes on the same way round, from 3.14 through 0 to -3.14. That looks like 3.14
  // again, so draw can set it back unseen.
  turn_lever(-LEVER_AT_REST, [=] { leave_stage(end_move); });
}

// Click gets the number without the stage. That is enough because draw gives input to the group on
// view alone.
void bind() {
  for (int s = 1; s <= valentine::STAGES; ++s)
    for (int n = 1; n <= valentine::LATCHES[s - 1]; ++n)
      on_press(VALENTINE, group(s) + "_button_" + std::to_string(n) + "_focus", [n] { Click(n); });
  on_press(VALENTINE, HANDLE, ChangeStage);
}

// stuck tries out what can still follow, so the remark changes as soon as the stage can't be
// solved any more.
void speak_of_ghost() { common_impl::ShowBbt(state.stuck() ? "bbt_valentine_ghost_stays" : "bbt_valentine_ghost"); }
void speak_of_lever() { common_impl::ShowBbt(state.stuck() ? "bbt_valentine_lever_stays" : "bbt_valentine_lever"); }

// clang-format off
constexpr MiniGame MACHINE = {
  .level = "level2", .location = "chapel",
  .view = {.name = "valentine", .elements = {
    {"beg_lvl2", {{give, "inv_watch_lvl2 inv_weddingrings_lvl2"}}, {{remark, "bbt_valentine_fall"}}},
    {"win_valentine",
      {{sound, "level2/sfx/aud_win_mg_valentine"}, {clip, "anm_valentine_stage_3_jase"},
       {in, "rm_chapel", {{gone, "gmg_chapel_valentine"}}}},
      {{go, "rm_chapel"}}}},
    .game = &VALENTINE,
    .looks = {{"anm_valentine_stage_1_ghost anm_valentine_stage_2_ghost anm_valentine_stage_3_ghost",
      {{run, speak_of_ghost}}},
      {"spr_valentine_lever_plate", {{run, speak_of_lever}}}}},
  .no_exit = true};
// clang-format on

}  // namespace

// Stands after its users: begin_move and MACHINE name it further up through the extern in
// valentine.h.
constexpr Puzzle VALENTINE = {"valentine", rules<state>, draw, bind};

Module mg_valentine() { return module_of(MACHINE); }
