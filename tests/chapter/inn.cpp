// A chapter in small, level=inn, with one case of each form that the first chapter has no use for.
#include "content/deploy.h"
#include "content/hidden.h"
#include "content/location.h"
#include "content/puzzle.h"
#include "content/story.h"
#include "platform/texts.h"
#include "tests/chapter/chapter.h"
using namespace content;

namespace test_house {

namespace {

// ---- The gate: its bolt is pushed twice

struct Bolt {
  // Runs from 0 to 2, and 2 means solved. The count is the puzzle's whole state, so solving it by
  // solve() ends in the same place as two pushes.
  int pushed = 0;
  bool solved() const { return pushed == 2; }
  void solve() { pushed = 2; }
  bool valid() const { return pushed >= 0 && pushed <= 2; }
  // Hands the count over under the name "states". A further field of the state would have to be
  // named here as well.
  void fields(auto field) { field("states", pushed); }
};
// It stands at namespace level because rules<bolt> takes the object itself as a template argument,
// which needs static storage.
Bolt bolt;

// Works out the place from the count alone, so it can be called at any time: 400 at the start, 460
// after one push, 520 after two.
void draw_bolt() { scene::set("spr_gate_bolt", {.x = 400. + 60 * bolt.pushed}); }
// Declared ahead because BOLT names this function, while its body needs BOLT.
void bind_bolt();
constexpr Puzzle BOLT = {"gate", rules<bolt>, draw_bolt, bind_bolt};

void bind_bolt() {
  on_press(BOLT, "spr_gate_bolt", [] {
    // The count changes before moved() is told, so that whatever looks at the bolt from there on
    // sees the new state.
    ++bolt.pushed;
    moved(BOLT);
  });
}

// clang-format off
constexpr MiniGame GATE = {
  .level = "inn", .location = "yard",
  .view = {"gate", {
    {"beg_inn", {{give, "inv_oil inv_card inv_almanac inv_net inv_razor"}}},
    {"win_gate", {{needs, "beg_inn"}}},
    {"see_gate_opens", {{needs, "win_gate"}, {clip, "anm_gate_door"}}, {{go, "rm_yard"}}}}, &BOLT},
  .no_exit = true};

// ---- The yard

constexpr Search NEST = {
  .tasks = {{"egg", 2}, {"feather"}},
  .pictures = "assets/levels/inn/task_", .away = -435, .out = -259,
  .group = "obj_nest_ho", .follower = "obj_nest_hand"};

// YARD holds a pointer to this, as it does to NEST, so both must be constants that last as long as
// it does. Its element win_pane stands in the place "pane" below.
constexpr Search PANE = {
  .tasks = {{"part1", 1, "ho_part1"}, {"part2", 1, "ho_part2"}},
  .panel = "obj_pane_taskpanel", .reward = "shard", .twins = "_1"};

// An element's name is followed by its steps, some of which depend on other elements. With
// use_card, the latch refuses and plays "stuck" until use_oil is done; after that the feedback is
// "loose". An entry with several names, such as the one for spr_yard_light, concerns them all
// together.
constexpr Location YARD = {
  .level = "inn",
  .view = {"yard", {
    {"opn_yard"},
    {"use_oil", {{picture, "spr_yard_rust"}, {lose, "inv_razor"}}},
    {"use_card",
      {{needs, "use_oil"},
       {unless, "use_oil", {{refuse, "obj_yard_use_card", {{clip, "anm_yard_latch:stuck"}}},
                            {feedback, "anm_yard_latch:stuck"}}},
       {when, "use_oil", {{feedback, "anm_yard_latch:loose"}, {resting, "spr_yard_rust"}}}}},
    {"use_almanac", {{keep}, {spot, "obj_yard_lectern obj_yard_stool"}, {feedback_remark, "bbt_yard_lectern james"}}},
    {"use_net", {{clip, "anm_yard_net:swing"}, {take, "get_moth"}, {clip, "anm_yard_net:back"}}},
    {"get_moth", {{loop, "anm_yard_lamp:calm"}}},
    {"use_oil use_card use_net", {{appear, "spr_yard_light"}}},
    {"see_yard_farewell",
      {{spot, "obj_yard_road"}, {meanwhile, "anm_yard_coach"}, {wait, 1}}, {{next_chapter, "level1"}}}}},
  .places = {
    {.name = "well", .elements = {
      {"clk_bucket"},
      {"see_yard_splash", {{needs, "clk_bucket"}, {clip, "anm_well_splash"}, {open, "dlg_yard_echo"}}},
      {.name = "dlg_yard_echo", .talk = {.videos = "echo"}}},
     .opened = {{sound_loop, "inn/env/aud_drip"}}, .closed = {{sound_off, "inn/env/aud_drip"}}},
    {"nest", {
      {"clk_twigs"},
      {"win_nest", {{needs, "clk_twigs"}, {fade, "obj_nest_ho"}, {wait}}, {{take, "get_brooch get_thimble"}}},
      {"get_brooch"},
      {"get_thimble"}}, &NEST},
    {"pane", {{"win_pane"}}, &PANE}}};

// ---- The mirror: two things, then what they have hidden

constexpr HoScene MIRROR = {
  .level = "inn", .location = "yard", .name = "mirror",
  .reward = "comb",
  .tasks = {{.name = "puff", .steps = {{clip, "anm_mirror_dust"}}}, {"pin"}, {"comb"}},
  .stages = {{"comb", {{clip, "anm_mirror_lid"}, {in, "rm_yard", {{show, "spr_yard_glint"}}}}}},
  .opening = {"see_mirror_start", {{clip, "anm_mirror_mist"}, {gone, "anm_mirror_mist"}}},
  .panel = "obj_mirror_taskpanel", .strip = true};

// The chapter has an inventory but no item with a view of its own, so the list is empty.
constexpr Inventory ITEMS = {.level = "inn", .views = {}};
// clang-format on

}  // namespace

// Ties the parts above into one chapter that begins at the gate. Each screen is a function, so its
// module is built only when that is called. The rows name the events of the gate, the yard and the
// mirror, from beg_inn to see_yard_farewell; a new element above needs its row here too.
StoryChapter inn() {
  // clang-format off
  return {
    .level = "inn", .progress_type = "std", .start_room = "mg_gate",
    .screens = {{"mg_gate", [] { return module_of(GATE); }},
                {"rm_yard", [] { return module_of(YARD); }},
                {"ho_mirror", [] { return module_of(MIRROR); }}},
    .inventory = [] { return module_of(ITEMS); },
    .rows = {{"beg_inn"}, {"win_gate"}, {"see_gate_opens"}, {"opn_yard"},
             {"use_oil"}, {"use_card", "yard", "use_oil"}, {"use_almanac"}, {"use_net"}, {"get_moth"},
             {"clk_bucket"}, {"see_yard_splash"}, {"dlg_yard_echo"},
             {"clk_twigs"}, {"win_nest"}, {"get_brooch"}, {"get_thimble"}, {"win_pane"},
             {"opn_mirror"}, {"see_mirror_start"}, {"win_mirror"}, {"see_yard_farewell"}}};
  // clang-format on
}

// The texts are loaded before the chapter starts, so its first screen can already find them.
void start_inn(const std::string& parameter) {
  texts::load("assets/strings_test");
  content::start(inn(), parameter);
}

}  // namespace test_house
