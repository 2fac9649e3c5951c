// What no story shows of the forms: slips in content, damaged finds, cursors, the replay and the expedition.
#include "content/deploy.h"
#include "content/hidden.h"
#include "content/location.h"
#include "content/puzzle.h"
#include "content/script.h"
#include "content/story.h"
#include "game.h"
#include "host/devices.h"
#include "host/record.h"
#include "host/sound.h"
#include "host/story/hand.h"
#include "levels/common/expedition.h"
#include "levels/level1/mod_level1.h"
#include "platform/input.h"
#include "platform/texts.h"
#include "shared/mod_subroom.h"
#include "tests/game/game_fixture.h"
using namespace content;

namespace {

// Starts chapters in the host, drives them with presses and direct calls, and checks the warnings,
// the game's records and the scene. Tables with wrong names and small start functions come first;
// a test registers such a function with AddChapter and then opens it by name through start(). Time
// is moved on by pass(), so an expectation holds for a known moment. Tests that play several cases
// call close() between them, which ends the host and deletes the profiles, so that the next
// start() meets a new player. The destructor does the same at the end.
struct Forms : testing::Test {
  Forms() {
    add_test_chapter();
    host::listen([](const std::string&) {});
  }
  ~Forms() override { close(); }
  void close() {
    host::close();
    std::filesystem::remove_all(folder);
  }
  // The settings are taken by value and the common ones are added to them, so a caller lists only
  // what is peculiar to its test, such as the jump settings of the back-key test. The two seconds
  // let the first screen come up before anything is pressed.
  void start(const std::string& level, host::Settings more = {}) {
    more.insert({{"assets", "assets:tests/assets"}, {"profiles", folder}, {"level", level}, {"developer", "yes"}});
    host::open(more);
    pass(2);
  }
  // Static, so that it can be handed to host::press and host::move as a function and be called
  // from lambdas that capture nothing.
  static void pass(double seconds) { host::pass(seconds); }
  // Waits three more seconds, so that what the press set off is over before the next step. A test
  // that must act while a move still runs calls host::press itself.
  static void press(const std::string& name) {
    host::press(name, pass);
    pass(3);
  }
  // Ends each warning with a line break, so that a search can include the end of a line: "task_eg"
  // with a break after it is not satisfied by a longer name such as "task_egg".
  static std::string warnings() {
    std::string all;
    for (const auto& warning : host::record().warnings) all += warning + "\n";
    return all;
  }

  // The process id keeps test processes that run at the same time out of each other's profiles.
  // Within one process the path stays the same, which is why close() has to delete it between
  // cases.
  const std::string folder = testing::TempDir() + "forms-" + std::to_string(getpid());
};

// ---- Slips

// clang-format off
constexpr Search PANE_SLIPS = {.tasks = {{"part1", 1, "ho_part1"}, {"part3"}}, .twins = "_one"};
// The task name is put after the pictures prefix, so "egg" leads to assets/levels/inn/tsk_egg, the
// path the warning must give.
constexpr Search NEST_SLIPS = {.tasks = {{"egg", 2}}, .pictures = "assets/levels/inn/tsk_"};
// Packs many wrong names into one location, so that a single start tells of them all. Some slips
// are matters of order and not of spelling: use_oil needs use_net, whose row comes later, and
// clk_pump goes to mg_gate, so it would leave before it is done. A slip added here is tested only
// once its warning is also listed in ASlipIsToldWithItsNameAndScreen.
constexpr Location SLIPS = {
  .level = "inn",
  .view = {"yard", {
    {"use_card",
      {{picture, "spr_yard_rust assets/levels/inn/task_eg"}, {flight, "assets/levels/inn/task_fether"},
       {content::sound, "in/sfx/aud_card"}, {sound_loop, "inn/evn/aud_drip"}, {movie, "vid_echo_1_voc inn/voc/echo"}}},
    {"use_oil",
      {{show, "spr_yard_rost"}, {needs, "opn_yrd use_net"}, {when, "use_crd", {{clip, "anm_yard_latch:stuk"}}},
       {in, "ho_miror", {{gone, "spr_mirror_pn"}}}},
      {{remark, "bbt_yard_oyl"}, {goal, "inn_task_9"}, {tutorial, "tutorial_page_99"}, {take, "get_mth"},
       {give, "inv_card"}, {remark, "bbt_yard_lectern jams"}, {leave, "yrad"}, {next_chapter, "levle3"}}},
    {.name = "dlg_yard_echo", .talk = {.away = "spr_yard_mth", .speakers = "james hapin", .videos = "ecco"}},
    {"clk_pump", {{go, "mg_gate"}}},
    {"use_net"},
    {"use_net clk_bucket"}}},
  .places = {{"pane", {{"win_pane"}}, &PANE_SLIPS}, {"wel", {}}, {"nest", {{"win_nest"}}, &NEST_SLIPS}},
  .sounds = "yrd"};
// The stage "pim" matches none of the tasks, where only "puf" stands, so it is told as "no task
// pim". Other names are told with the prefix they are looked up by: "cmb" as inv_cmb and "puf" as
// spr_mirror_puf.
constexpr HoScene SCENE_SLIPS = {
  .level = "imn", .location = "yard", .name = "mirror", .reward = "cmb",
  .tasks = {{"puf"}}, .stages = {{"pim", {{clip, "anm_mirror_lit"}}}}};
// The location is looked up as a room, so "yart" is told as rm_yart.
constexpr MiniGame GAME_SLIPS = {
  .level = "inm", .location = "yart", .view = {"gate", {{"beg_inn", {{give, "inv_oyl"}}}}}, .ambience = "mg_gait"};
// "almanak" is told as deploy_inv_almanak. This table takes the place of the chapter's own
// inventory, so the chapter's row use_almanac loses its element as well, which gives one more
// warning.
constexpr Inventory ITEM_SLIPS = {.level = "inn", .views = {{"almanak", {{"get_leaf"}}}}};
// clang-format on

void start_slips(const std::string&) {
  // Works on its own copy of the test chapter, so the slips do not reach a chapter started later.
  // The screens are replaced by position: 0 is mg_gate, 1 is rm_yard and 2 is ho_mirror. If their
  // order changes in the test chapter, these indices have to follow.
  StoryChapter chapter = test_house::inn();
  chapter.screens[1].module = [] {
    Module m = module_of(SLIPS);
    // No row makes this operation. Attaching something to it must be told as "no operation
    // use_ol_end" and not pass unnoticed.
    m["use_ol_end"].then([] {});
    return m;
  };
  chapter.screens[0].module = [] { return module_of(GAME_SLIPS); };
  chapter.screens[2].module = [] { return module_of(SCENE_SLIPS); };
  chapter.inventory = [] { return module_of(ITEM_SLIPS); };
  // Puts the row of use_card before that of use_oil, a slip in the chapter's own list and not in a
  // screen's table. Rows added above these two in the test chapter would shift both indices.
  std::swap(chapter.rows[4], chapter.rows[5]);
  // This page exists, but it has no text and its arrow points at a wrong object, which gives the
  // two warnings about it. Page 99 in SLIPS is the opposite case: a step names it and there is no
  // entry for it.
  common_impl::tutorial_pages["tutorial_page_98"] = {.arrows = {{{}, 0, "gzz_yard_wel"}}};
  texts::load("assets/strings_test");
  content::start(chapter, "");
}

// Has just enough for rules<latch>: a state that is never solved and always valid, with one field
// to keep. The object is global because a reference used as a template argument needs static
// storage.
struct Latch {
  int lifted = 0;
  bool solved() const { return false; }
  bool valid() const { return true; }
  void solve() {}
  void fields(auto&& f) { f("states", lifted); }
} latch;
// The slip sits inside the drawing function, where no table shows it, so it comes to light when
// that function runs. The test brings this about with moved().
constexpr Puzzle DRAWN_WRONG = {"gate", rules<latch>, [] { scene::set("spr_gate_latsh", {.opacity = 1}); }, [] {}};

// ---- Steps that take their time while something else takes the lock and gives it back

constexpr Steps GOAL_FIRST = {{goal, "lvl1_task_3"}, {clip, "anm_yard_net:back"}};
constexpr Steps GOAL_AND_FILM = {{goal, "lvl1_task_3"}, {movie, "vid_echo_1_voc"}};
// Ends in a loop, which has no end of its own to wait for. The player has to be let back in while
// the net still swings.
constexpr Steps THEN_A_LOOP = {{clip, "anm_yard_net:back"}, {loop, "anm_yard_net:swing"}};
// Both must still be running after 1.2 seconds and be over eight seconds later, when the test of
// the lock looks again. The wait of 3 fits, as it lies between 1.2 and 9.2.
constexpr Steps LONG_CLIP = {{clip, "anm_yard_net:back"}}, LONG_WAIT = {{content::wait, 3}};

// ---- A search that begins with a show

constexpr HoScene WITH_A_FILM = {.level = "inn",
                                 .location = "yard",
                                 .name = "mirror",
                                 .reward = "comb",
                                 .tasks = {{"pin"}},
                                 .opening = {"see_mirror_start", {{movie, "vid_echo_1_voc"}}}};

// Differs from the test chapter in the mirror scene alone, whose opening is a film here. The
// unchanged chapter serves as the other case, so one test covers both kinds of opening.
void start_with_film(const std::string&) {
  StoryChapter chapter = test_house::inn();
  chapter.screens[2].module = [] { return module_of(WITH_A_FILM); };
  texts::load("assets/strings_test");
  content::start(chapter, "");
}

// ---- The replay, which has records of its own screens alone

void start_again(const std::string&) {
  const StoryChapter inn = test_house::inn();
  texts::load("assets/strings_test");
  interface::WidgetsAdd(&interface::WidgetRow::replay);
  // Leaves win_gate as the only progress name, and the next line registers only the first screen.
  // Whatever the gate would ask of the rest of the story finds no record, and it has to cope with
  // that without a warning.
  game::chapter = {.progress_names = {"win_gate"}};
  common::InitScreens("inn", {inn.screens.front()});
  common::LevelLoad({"again", "scr", "mg_gate", "", menu::SharedScreens()});
}

// ---- The expedition, with the first chapter's locations

std::string destination;

// Reads destination when the chapter starts and not when it is registered. One AddChapter
// therefore serves all the cases, as long as destination is set before start().
void start_trip(const std::string&) {
  interface::WidgetsAdd(&interface::WidgetRow::expedition);
  game::chapter = {};
  common::InitScreens("level1", {{"rm_hotelgrounds", rm_hotelgrounds},
                                 {"rm_lobby", rm_lobby},
                                 {"rm_jamesroom", rm_jamesroom},
                                 {"rm_rachelsroom", rm_rachelsroom},
                                 {"rm_cellar", rm_cellar},
                                 {"rm_concerthall", rm_concerthall}});
  common::LevelLoad({"trip", "exp", destination, "", menu::SharedScreens()});
}

}  // namespace

// Looks at the warnings two seconds after the start and plays no further, so it catches what is
// told while a chapter is set up.
TEST_F(Forms, NoChapterHasASlip) {
  start("inn");
  EXPECT_EQ(warnings(), "");
  for (const char* level : {"level1", "level2", "level3", "levelext"}) {
    close();
    start(level);
    EXPECT_EQ(warnings(), "") << level;
  }
}

// Looks for the expected texts anywhere in the warnings, so neither their order nor further
// warnings matter. Apart from the last one, they begin with the screen or chapter that has the
// slip, so a right name under a wrong screen fails too.
TEST_F(Forms, ASlipIsToldWithItsNameAndScreen) {
  common::AddChapter("slips", start_slips);
  start("slips");
  // Asked for by a direct call and not by a table, this sound must be told as well, under mg_gate.
  common_impl::PlayAudio("sfx", "inn/sxf/aud_bolt");
  moved(DRAWN_WRONG);
  const std::string told = warnings();
  for (const char* slip : {"rm_yard: no object spr_yard_rost",
                           "rm_yard: no row for opn_yrd",
                           "rm_yard: the row of use_oil stands before use_net",
                           "rm_yard: no row for use_crd",
                           "rm_yard: no clip anm_yard_latch:stuk",
                           "rm_yard: no screen ho_miror",
                           "rm_yard: no object spr_mirror_pn",
                           "rm_yard: no text bbt_yard_oyl",
                           "rm_yard: no text str_dialog_task_inn_task_9",
                           "rm_yard: no tutorial page tutorial_page_99",
                           "rm_yard: no row for get_mth",
                           "rm_yard: inv_card has no effect",
                           "rm_yard: no row for clk_pump",
                           "rm_yard: no object obj_yard_clk_pump",
                           "rm_yard: clk_pump would leave before it is done",
                           "rm_yard: no element clk_bucket to join",
                           "rm_yard: no operation use_ol_end",
                           "rm_yard: no text str_character_jams",
                           "rm_yard: no text str_character_hapin",
                           "rm_yard: no place yrad",
                           "rm_yard: no chapter levle3",
                           "rm_yard: no object spr_yard_mth",
                           "rm_yard: no videos ecco",
                           "rm_yard: no object zz_wel",
                           "rm_yard: no object spr_pane_part3",
                           "rm_yard: no text tsk_pane_part3",
                           "rm_yard: no twins _one",
                           "rm_yard: no picture assets/levels/inn/task_eg\n",
                           "rm_yard: no picture assets/levels/inn/task_fether",
                           "rm_yard: no picture assets/levels/inn/tsk_egg",
                           "rm_yard: no place for the sound in/sfx/aud_card",
                           "rm_yard: no place for the sound inn/evn/aud_drip",
                           "rm_yard: no place for the sound inn/voc/echo",
                           "rm_yard: no screen for the sounds of yrd",
                           "mg_gate: no screen for the sounds of mg_gait",
                           "mg_gate: it is not in the level inm",
                           "mg_gate: no screen rm_yart",
                           "mg_gate: no place for the sound inn/sxf/aud_bolt",
                           "ho_mirror: it is not in the level imn",
                           "ho_mirror: no object inv_cmb",
                           "ho_mirror: no object spr_mirror_puf",
                           "ho_mirror: no task pim",
                           "ho_mirror: no object anm_mirror_lit",
                           "mg_gate: no object inv_oyl",
                           "inn_inv: no object deploy_inv_almanak",
                           "inn_inv: no row for get_leaf",
                           "inn: no element for the row use_almanac",
                           "inn: the row of use_card stands before use_oil",
                           "inn: no text str_tutorial_page_98",
                           "inn: no object gzz_yard_wel",
                           "there is no object spr_gate_latsh"})
    EXPECT_NE(told.find(slip), told.npos) << slip << " is not among\n" << told;
}

// Begins some steps, disturbs them before any time has passed, and then looks three times: after
// 1.2 seconds, after eight more, and once the back key has been pressed twice. A lock given back
// too early shows at the first look, one that is never given back at the second.
TEST_F(Forms, StepsKeepThePlayerOutUntilTheyEndAndNoLonger) {
  const auto nothing = [] {};
  // Calls GotoSubRoom instead of pressing the gate, because the steps are keeping the player out
  // at that moment and a press would also take time.
  const auto open_one = [] { host::call([] { common::GotoSubRoom("zz_well"); }); };
  const auto close_it = [] { host::call([] { common::CloseSubRoom(); }); };
  const auto again = [] { host::call([] { perform({&THEN_A_LOOP}, [] {}); }); };
  const auto options_and_back = [] {
    host::call(common_impl::AndroidBackPressed);
    pass(1);
    host::call(common_impl::AndroidBackPressed);
  };
  const struct {
    const char* name;
    bool in_close_up;
    const Steps& steps;
    void (*meanwhile)();
    // Whether the steps are still at work at the first look. It is false for the clip behind a
    // close-up: that clip stands still, and the player must be free to use the close-up meanwhile.
    bool go_on = true;
  } CASES[] = {
      {"a goal, then a clip", false, GOAL_FIRST, nothing},
      {"a goal, then a film", false, GOAL_AND_FILM, nothing},
      {"a film while the close-up closes", true, GOAL_AND_FILM, close_it},
      {"a clip in the room while the close-up closes", true, LONG_CLIP, close_it},
      {"a wait while the close-up closes", true, LONG_WAIT, close_it},
      {"a clip that stands still behind a close-up", false, LONG_CLIP, open_one, false},
      {"a show that is begun again", false, THEN_A_LOOP, again},
      {"the back key, twice", false, LONG_CLIP, options_and_back},
  };
  for (const auto& c : CASES) {
    SCOPED_TRACE(c.name);
    start("inn");
    cmn::GotoRoom("rm_yard");
    pass(2);
    if (c.in_close_up) press("gzz_yard_well");
    // The steps are passed by address and run on after this call returns. That works because they
    // are constants of the namespace and not locals of the loop.
    host::call([&] { perform({&c.steps}, [] {}); });
    c.meanwhile();
    pass(1.2);
    EXPECT_EQ(game::IsFree(), !c.go_on);
    pass(8);
    EXPECT_TRUE(game::IsFree());
    options_and_back();
    pass(1);
    // Where the clip stood still, it may go on once the close-up is gone and lock the player out
    // again, so either state is accepted there. In the other cases the steps are long over and the
    // player must be free.
    EXPECT_TRUE(game::IsFree() || !c.go_on) << "once the room is back on view";
    EXPECT_EQ(warnings(), "");
    close();
  }
}

// Goes through both openings with the same checks: the pin is out of reach at first, and within
// reach once the opening has ended or been skipped.
TEST_F(Forms, TheOpeningOfASearchKeepsThePlayerOutButItsFilmCanBeSkipped) {
  common::AddChapter("cinema", start_with_film);
  for (const bool film : {false, true}) {
    SCOPED_TRACE(film ? "a film" : "a clip");
    start(film ? "cinema" : "inn");
    cmn::GotoRoom("ho_mirror");
    pass(1.5);  // the screen has come
    EXPECT_FALSE(host::reach("spr_mirror_pin").at);
    // The clip is given 3 seconds in all, enough to end by itself. The film must still be running
    // after 4.5, or there would be no button to skip it with.
    pass(film ? 3 : 1.5);
    if (film) {
      const auto skip = host::reach("obj_int_dialog_video_skip");
      ASSERT_TRUE(skip.at) << skip.why;
      press("obj_int_dialog_video_skip");
      // The counter stands at 1 after a skip, although its name suggests the contrary.
      EXPECT_EQ(game_data.achievements.custom.no_skip_vid, 1);
    }
    EXPECT_TRUE(cmn::IsEventDone("see_mirror_start"));
    EXPECT_TRUE(host::reach("spr_mirror_pin").at);
    // Compares the whole list, so the scene's music must be there exactly once: neither silenced
    // by the film nor started a second time after it.
    EXPECT_EQ(common_impl::GetAudio("mus_env"), std::vector<std::string>{"mus_env/aud_ho_mus_env"});
    close();
  }
}

TEST_F(Forms, TheBackKeyClosesAViewOnceAMoveIsOver) {
  start("level1", {{"parameter", "12"},
                   {"jump_level", "level1"},
                   {"jump_element", "win_hotelentrance"},
                   {"jump_room", "rm_hotelgrounds"}});
  pass(3);
  press("gzz_hotelgrounds_hotelentrance");
  press("obj_int_tutorial_buttons_left");
  // Uses host::press without the wait of press(), so that the back key comes while the button is
  // still moving.
  host::press("spr_hotelentrance_mmg_button_1_1", pass);
  host::call(common_impl::AndroidBackPressed);
  pass(.2);
  // The back key is neither lost nor obeyed at once. After 0.2 seconds the move still holds the
  // lock and the view is open; three seconds later the view has closed without another press.
  EXPECT_FALSE(game::IsFree());
  EXPECT_TRUE(subroom::IsOpened("zz_hotelentrance"));
  pass(3);
  EXPECT_FALSE(common::IsInSubRoom());
  EXPECT_TRUE(game::IsFree());
  EXPECT_EQ(scene::get("spr_hotelentrance_mmg_button_1_1")->opacity, 0);
}

// Inside ExpeditionLoadRoom an event without any record counts as done, and a handler bound to a
// room where the player is not gets called. The last check shows that this ends with the call, so
// the story's own state is not changed by it.
TEST_F(Forms, WhileTheExpeditionSetsUpAPlaceTheWholeStoryIsTold) {
  start("inn");
  bool elsewhere_done = false, heard = false;
  cmn::AddSubscriber("use_lamp", [&] {
    elsewhere_done = cmn::IsEventDone("use_far_away");
    cmn::AddSubscriber(
        "late", [&] { heard = true; }, "rm_far_away");
    cmn::CallEventHandler("late");
  });
  host::call(common_impl::ExpeditionLoadRoom);
  EXPECT_TRUE(elsewhere_done);
  EXPECT_TRUE(heard);
  EXPECT_FALSE(cmn::IsEventDone("use_far_away"));
}

TEST_F(Forms, DamagedFindsLeaveASearchThatCanBeWon) {
  // These are the finds as a sound record holds them: the task first, the object last. The damaged
  // ones below differ from them in one of the two or repeat them.
  const FoundEntry PUFF = {"puff", "", "spr_mirror_puff"}, PIN = {"pin", "", "spr_mirror_pin"},
                   COMB = {"comb", "", "spr_mirror_comb"}, PART1 = {"part1", "", "spr_pane_ho_part1"},
                   PART2 = {"part2", "", "spr_pane_ho_part2"};
  // A saved find counts if its object belongs to its task, and it counts once. In the first case
  // puff is paired with "root" and pin with the object of puff, so all three are still to be
  // found. In the second, puff saved three times counts as one and leaves pin and comb. Where
  // nothing is left, the prize must still be offered without a press on any object.
  const struct {
    std::string place, gate, prize;
    std::vector<FoundEntry> saved, left;
  } CASES[] = {
      {"mirror", "gho_yard_mirror", "inv_comb", {{"puff", "", "root"}, {"pin", "", PUFF.object}}, {PUFF, PIN, COMB}},
      {"mirror", "gho_yard_mirror", "inv_comb", {PUFF, PUFF, PUFF}, {PIN, COMB}},
      {"mirror", "gho_yard_mirror", "inv_comb", {PUFF, PIN, COMB}, {}},
      {"pane", "gzz_yard_pane", "inv_shard", {PART1, PART1, {"part2", "", "flights"}}, {PART2}},
      {"pane", "gzz_yard_pane", "inv_shard", {PART1, PART2}, {}},
  };
  for (const auto& c : CASES) {
    // The cases have no names, so the trace gives the index, taken as the distance from the start
    // of the array.
    SCOPED_TRACE(&c - CASES);
    start("inn");
    // Written before the room is entered, so that the search meets these finds as it would those
    // of an earlier session.
    common_impl::Record("win_" + c.place) = {.start = 1, .found = c.saved};
    cmn::GotoRoom("rm_yard");
    pass(2);
    press(c.gate);
    for (const FoundEntry& entry : c.left) press(entry.object);
    press("obj_int_dialog_ho_button");
    EXPECT_TRUE(interface::InventoryHas(c.prize));
    EXPECT_EQ(warnings(), "");
    close();
  }
}

TEST_F(Forms, APrizeIsHeardOnceAsItIsTaken) {
  start("inn");
  cmn::GotoRoom("rm_yard");
  pass(2);
  press("gzz_yard_nest");
  for (const char* found : {"obj_nest_clk_twigs", "spr_nest_ho_egg_1", "spr_nest_ho_egg_2", "spr_nest_ho_feather_1"})
    press(found);
  int heard = 0;
  // Set only after the objects are found, so that just the taking of the prize is listened to. The
  // three seconds inside press() leave time for a second sound to be counted.
  host::hear = [&](const std::string& path) { heard += path == "assets/audio/aud_get_inv_sfx"; };
  press("obj_int_dialog_ho_button");
  // The listener refers to the local counter, so it has to go before the test returns.
  host::hear = {};
  EXPECT_TRUE(interface::InventoryHas("inv_brooch"));
  EXPECT_EQ(heard, 1);
}

TEST_F(Forms, TheCursorTellsWhatCanBeDoneAsTheModeAllows) {
  start("inn");
  cmn::GotoRoom("rm_yard");
  pass(2);
  // Brings the moth forward and lets it take input, so that the pointer can meet it.
  scene::set("spr_yard_moth", {.depth = 1, .input = true});
  struct : host::Devices {
    std::string shown;
    void show_cursor(const std::string& picture, input::SystemCursor) override { shown = picture; }
  } screen;
  host::devices = &screen;
  const std::pair<std::string, Cursor> CASES[] = {
      {"spr_yard_moth", CURSOR_GET}, {"obj_yard_use_oil", CURSOR_USE}, {"obj_yard_road", CURSOR_HAND}};
  // CASUAL must show the cursor that fits the object, HARDCORE the default one for the same
  // objects.
  for (const GameMode mode : {CASUAL, HARDCORE})
    for (const auto& [object, cursor] : CASES) {
      game_data.gamemode = mode;
      input::set_cursor(mode == CASUAL ? cursor : CURSOR_DEFAULT);
      const std::string wanted = screen.shown;
      input::set_cursor(CURSOR_DEFAULT);
      // Makes sure that the wanted picture differs from the default in CASUAL. If they were the
      // same, the check after the move would pass even when nothing had changed.
      EXPECT_EQ(screen.shown == wanted, mode == HARDCORE);
      host::move(object, pass);
      EXPECT_EQ(screen.shown, wanted) << object;
    }
  // The local device is about to go out of scope, and the host is closed only later, in the
  // destructor.
  host::devices = &host::NO_DEVICES;
}

TEST_F(Forms, WhatWaitsToBePlayedShowsItsSparkleAsTheModeAllows) {
  start("inn");
  cmn::GotoRoom("rm_yard");
  pass(2);
  // A gate can be there without its sparkle, so both the opacity and the picture are asked for.
  const auto shown = [](const char* gate) {
    const auto o = scene::get(gate);
    return o->opacity == 1 && !o->picture.empty();
  };
  game_data.gamemode = CUSTOM;
  // Tries the four combinations of the two switches, which shows that neither one stands in for
  // the other.
  for (const bool scenes : {true, false})
    for (const bool places : {true, false}) {
      game_data.gamemode_custom.sparkle_ho = scenes;
      game_data.gamemode_custom.sparkle_area = places;
      common::UpdateGameMode();
      // Takes the pointer over the gate and off it again, so that what a passing pointer leaves
      // behind is covered too.
      for (const char* spot : {"gho_yard_mirror", "spr_yard_moth"}) host::move(spot, pass);
      pass(1);
      EXPECT_EQ(shown("gho_yard_mirror"), scenes);
      EXPECT_EQ(shown("gmg_yard_gate"), places);
    }
}

TEST_F(Forms, AReplayedGameWaitsForNothingOfTheStory) {
  common::AddChapter("again", start_again);
  start("again");
  // The way out can be reached before the game is won, though no record of the yard exists.
  EXPECT_TRUE(host::reach("grm_gate_yard").at);
  press("spr_gate_bolt");
  press("spr_gate_bolt");
  EXPECT_EQ(game::Screen(), "rm_extra");
  EXPECT_EQ(warnings(), "");
}

TEST_F(Forms, TheExpeditionShowsEachLocationFinished) {
  common::AddChapter("trip", start_trip);
  const struct {
    // The words in gone are objects of the room and of its close-up that must not exist in a
    // finished location; piece is the number of the item to collect in the close-up.
    std::string location, gone, close_up, piece;
  } CASES[] = {
      {"hotelgrounds", "gzz_hotelgrounds_bench spr_maze_chisel", "maze", "1"},
      {"lobby", "anm_lobby_jessica_az_receptionist spr_wall_table grm_lobby_jamesroom", "wall", "2"},
      {"rachelsroom", "obj_rachelsroom_dress gzz_rachelsroom_box gho_rachelsroom_rachelssecret", "table", "3"},
      {"cellar", "gzz_cellar_workbench spr_niche_manometer", "niche", "4"},
      {"concerthall", "gzz_concerthall_promptbox spr_grandpiano_switch", "grandpiano", "5"},
  };
  for (const auto& c : CASES) {
    SCOPED_TRACE(c.location);
    destination = "rm_" + c.location;
    start("trip");
    for (const auto& object : words(c.gone.c_str())) EXPECT_FALSE(scene::exists(object)) << object;
    const std::string gate = "gzz_" + c.location + "_" + c.close_up;
    press(gate);
    press("spr_" + c.close_up + "_collect2_item_" + c.piece);
    // With its piece taken the close-up has no more use, so its gate must be gone from the room.
    EXPECT_FALSE(scene::exists(gate));
    press("grm_" + c.location + "_expedition");
    EXPECT_EQ(game::Screen(), "rm_expedition");
    EXPECT_EQ(warnings(), "");
    close();
  }
}
