// What a story can't show of the developers' tools: their log, the pace, the picture, and the bot controller's rules.
#include "platform/developer.h"

#include <SDL2/SDL_image.h>
#include <gtest/gtest.h>

#include <algorithm>

#include "developer/controller/controller.h"
#include "developer/controller/order.h"
#include "developer/ld.h"
#include "developer/progress.h"
#include "game.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/scene/scene_file.h"
#include "host/story/moves.h"
#include "host/story/scratch.h"
#include "host/window/window.h"
#include "levels/common/cmn.h"
#include "platform/sound.h"
#include "shared/interface/int_map.h"
#include "shared/overlay.h"
#include "tests/chapter/chapter.h"

namespace {

using Names = std::vector<std::string>;
// Runs the developers' tools inside a hosted game and judges them by their log, the scene and the
// story's progress. Most tests go the same way: start() opens a fresh session from a line of
// settings, play() feeds it moves, pass() or comes() lets the host's clock run, and then the log
// or the done elements are compared. The session, game_data and the chapter are shared by the
// whole program, so each case opens its own session. These settings are the usual starting point,
// with get_antrepellent as the element to begin from.
const std::string AT_THE_BENCH =
    "parameter=12 jump_level=level1 jump_element=get_antrepellent jump_room=rm_hotelgrounds ";

// A test may call start() as often as it has cases; TearDown closes the last session. A warning
// recorded by then fails the test, even if its own checks passed.
class Developer : public testing::Test {
 protected:
  void start(const std::string& more) {
    // The old session is closed before its profiles are wiped, so that a case can't begin with the
    // progress of the one before.
    if (!host::closed()) host::close();
    std::filesystem::remove_all(scratch.path / "profiles");
    // The cases rely on a later word replacing an earlier one of the same name: that is how
    // developer=no or another level gets past the words put in front here.
    host::Settings settings = host::settings_in(host::words_of("level=level1 developer=yes " + more));
    settings["profiles"] = scratch.path / "profiles";
    host::listen([this](const std::string& line) { log += line + "\n"; });
    host::open(settings);
    pass(2);
    // What the opening itself logged is dropped, so a test sees only what its own moves cause.
    log.clear();
  }
  void TearDown() override {
    EXPECT_EQ(host::record().warnings, std::set<std::string>());
    host::close();
    // The listener writes to this fixture's log and must not outlive it.
    host::listen({});
  }
  static void pass(double seconds) { host::pass(seconds); }
  // Asks before each skip and once more at the end, so the condition may run twice in a row and
  // should change nothing. The limit is in the host's time, and a closed host ends the waiting
  // early.
  static bool comes(const std::function<bool()>& wanted, double seconds = 300) {
    for (const double end = host::now() + seconds; !wanted() && host::now() < end && !host::closed();) host::skip(1);
    return wanted();
  }
  static void play(const Names& steps) {
    for (const auto& step : steps) host::make_move(host::words_of(step), pass);
  }
  int logged(const std::string& words) const {
    int count = 0;
    // The search moves on by one character, so overlapping finds count as well: "aa" is in "aaa"
    // twice.
    for (size_t at = 0; (at = log.find(words, at)) != log.npos; ++at) ++count;
    return count;
  }

  host::Scratch scratch;
  std::string log;
};

TEST_F(Developer, KeysTellWhatTheirKitKnows) {
  const struct {
    std::string settings;
    Names steps;
    std::string words;
    int times;
  } CASES[] = {
      {"", {"key 49"}, "get_antrepellent\n\t\n\t\tget_obj => spr_hotelgrounds_antrepellent\n", 1},
      {"jump_element=use_antrepellent", {"key 51"}, "inv_antrepellent\nobj_", 1},
      {"developer=no", {"key 49", "key 192"}, "\n", 0},
      {"cheater=alt", {"key 49", "key 192"}, "\n", 0},
      {"cheater=alt", {"key 72", "key 19", "key 72"}, "[cheater]: Hot key H pressed", 1},
      {"editor=yes",
       {"key alt 112", "press spr_cheater_execute_back", "type quit", "key 13"},
       "Code executed: quit",
       1},
      {"", {"key alt 112", "press spr_cheater_execute_back", "key 192"}, "BotStart", 0},  // it is typed
  };
  // Every logged line ends in a line break, so the cases that want "\n" 0 times demand an empty
  // log. Key 72 is pressed on both sides of key 19 but may be logged only once, so key 19 has to
  // change whether it is heard.
  for (const auto& c : CASES) {
    start(AT_THE_BENCH + c.settings);
    play(c.steps);
    EXPECT_EQ(logged(c.words), c.times) << c.settings << " " << c.steps.back() << "\n" << log;
  }
}

TEST_F(Developer, SoundAndPaceAreSwitched) {
  start(AT_THE_BENCH + "cheater=alt bot.speed=3");
  play({"key alt 112", "press spr_cheater_sound_back"});
  EXPECT_EQ(sound::volume(sound::Channel::VOICE), 0);
  play({"press spr_cheater_sound_back", "press spr_cheater_but"});
  EXPECT_EQ(sound::volume(sound::Channel::MUSIC), 0.7);
  // Each step builds on the one before. Key 84 starts the controller, which runs at the 3 of
  // bot.speed; the same key stops it, and the pace returns to 1 and not to the 0.5 chosen before.
  const std::pair<const char*, double> PACES[] = {{"press obj_cheater_command_2", 2.5},
                                                  {"press obj_cheater_command_3", 1},
                                                  {"press obj_cheater_command_3", 0.5},
                                                  {"key 84", 3},
                                                  {"key 84", 1}};
  for (const auto& [step, pace] : PACES) {
    play({step});
    EXPECT_EQ(developer::time_scale(), pace) << step;
  }
}

TEST_F(Developer, TheReviewWritesAPictureWithItsNotes) {
  ASSERT_EQ(host::open_hidden_window(), "");
  start(AT_THE_BENCH + "documents=" + (scratch.path / "documents").string());
  // The first pair of key 19 encloses a note and the second pair encloses none, so the second
  // picture shows whether notes are carried over.
  play({"key 19", "press 200 400", "type dull", "key 19", "wait 1", "key 19", "key 19", "wait 1"});
  const auto is_paper = [&](const char* file) {  // where the note lies, beside its word
    SDL_Surface* picture = IMG_Load((scratch.path / "documents" / file).c_str());
    // A missing file has to throw: if it merely counted as no paper, the check of the second
    // picture would pass without any picture.
    if (!picture) throw std::runtime_error(std::string("no ") + file);
    // The pixel in row 400 and column 500. Rows are stepped over by pitch, because a row in memory
    // may be longer than its pixels.
    const auto* pixel =
        static_cast<Uint8*>(picture->pixels) + 400 * picture->pitch + 500 * picture->format->BytesPerPixel;
    const bool paper = pixel[0] > 240 && pixel[1] > 230;
    SDL_FreeSurface(picture);
    return paper;
  };
  EXPECT_TRUE(is_paper("review-1.png"));
  EXPECT_FALSE(is_paper("review-2.png"));
  host::close_window();
}

TEST_F(Developer, AQuickStopAndStartLeaveOneChainOfSteps) {
  for (const auto& [kit, key] : {std::pair<std::string, std::string>("", "key 192"), {"cheater=alt", "key 84"}}) {
    const auto way_made = [&, kit = kit](const Names& steps) {
      start(AT_THE_BENCH + kit);
      play(steps);
      pass(120);
      return int(cheater::ProgressFind());
    };
    const int stopped = way_made({key, key}), once = way_made({key});
    EXPECT_GT(once, stopped + 3) << kit;
    // The key starts, stops and starts again after 0.7 seconds. If steps of the first run were
    // still under way, two chains would work at once and get further in 120 seconds than a single
    // start does.
    EXPECT_NEAR(way_made({key, key, "wait 0.7", key}), once, 1) << kit;
  }
}

TEST_F(Developer, TheMobilePanelTakesOverTheLog) {
  start(AT_THE_BENCH + "cheater_ios=yes");
  play(
      {"press spr_dialog_cheater_visible", "wait 0.5", "press wnd_dialog_cheater_log", "press wnd_dialog_cheater_log"});
  // These presses print far more than the panel keeps. The text must then lose its beginning and
  // not its end, so the line about the drag is still there and the length stays near 4900.
  for (int i = 0; i < 600; ++i) play({"key 49"});
  play({"press wnd_dialog_cheater_drag1", "wait 0.5", "press wnd_dialog_cheater_log"});
  const std::string shown = scene::lettering("txt_dialog_cheater_log_text").raw;
  EXPECT_EQ(log, "");
  EXPECT_TRUE(shown.ends_with("touch drag on"));
  EXPECT_NEAR(double(shown.size()), 4900, 100);
}

TEST_F(Developer, ThePanelsButtonsShowTheirState) {
  start(AT_THE_BENCH);
  play({"key alt 112"});
  modules::Call("cheater.ControlButtons skip 0");
  EXPECT_EQ(scene::get("spr_cheater_skip_back")->tint.g, 0.5);
  EXPECT_EQ(scene::get("spr_cheater_mode_back")->tint.g, 1);
  // The button fades when the pointer leaves only while the panel's content is hidden, and the
  // next hover brings it back in either state.
  for (const bool content : {true, false}) {
    scene::set("cheater_content", {.visible = content});
    play({"hover spr_cheater_but"});
    developer::pointer_leave({-1, -1});
    EXPECT_EQ(scene::get("spr_cheater_but")->opacity, content ? 1 : 0);
    play({"hover spr_cheater_but"});
    EXPECT_EQ(scene::get("spr_cheater_but")->opacity, 1);
  }
}

TEST_F(Developer, AListHasAnArrowOnlyForTwoLinesOrMore) {
  start(AT_THE_BENCH);
  play({"key alt 112"});
  // A page has room for 176 lines. With 176 the last place holds a line; with 177 it is given up
  // to the arrow, which then leads to two lines. An arrow for a single line would gain nothing.
  for (const size_t lines : {175, 176, 177}) {
    game::chapter.room_names.resize(lines, "rm_lobby");
    play({"press spr_cheater_room_back"});
    EXPECT_EQ(scene::exists("spr_cheater_room_176"), lines == 176) << lines;
    EXPECT_EQ(scene::get("obj_cheater_room_arrow_right")->visible, lines == 177) << lines;
    // The second press closes the list, so that the next round builds it anew from the resized
    // names.
    play({"press spr_cheater_room_back"});
  }
}

TEST_F(Developer, TheHelpersReadTextsAndTables) {
  const std::pair<const char*, Names> PIECES[] = {
      {"", {}}, {"inv_key", {"inv", "key"}}, {"a__b", {"a", "", "b"}}, {"a_", {"a", ""}}};
  for (const auto& [text, pieces] : PIECES) EXPECT_EQ(ld::StringDivide(text), pieces) << text;

  const Value table = Value::List{"key", 2, "0.5", Value::Map{{"a", "key"}, {"b", Value::List{"deep", 7}}}};
  // Places count from 1 and 0 means not found. "key" stands at 1 but also inside the table at 4,
  // and 4 is the answer. "deep" lies one table further down and is not reached, and the text "2"
  // is not the number 2.
  const std::pair<Value, int> KEYS[] = {{2, 2}, {"key", 4}, {"deep", 0}, {"2", 0}};
  for (const auto& [sought, key] : KEYS) {
    EXPECT_EQ(ld::TableFind(table, sought).integer(-1), key) << sought.written();
    EXPECT_EQ(ld::TableContains(table, sought), key != 0) << sought.written();
  }
  // 2 and the text "0.5" are added; "key" and the 7 in the inner list are not.
  EXPECT_EQ(ld::TableSum(table), 2.5);

  // Only the trace needs a session, because start() sets up the listener that fills the log.
  start(AT_THE_BENCH);
  ld::LogTrace({"found", 3, table.list()[3]});
  EXPECT_EQ(log, "found; 3; \ntable\t\n\t\ta => key\n\t\tb :: table\t\t\n\t\t\t1 => deep\n\t\t\t2 => 7\n\n");
}

// ---- The bot controller

TEST_F(Developer, AnItemIsDraggedFromPointToPoint) {
  start(AT_THE_BENCH + "cheater=alt jump_element=use_antrepellent");
  game_data.gamemode = ADVANCED;  // no tip comes between
  const common_impl::Hint step = *bot::FindHint("use_antrepellent");
  pass(5);
  play({"press " + step.zz_gate, "wait 2"});
  // The check at the top of the second round proves that the first drag, which took hold of
  // nothing, left the element undone.
  for (const scene::Point take : {scene::Point{700, 708}, scene::scene_position(step.inv_obj)}) {  // nothing, then it
    EXPECT_FALSE(cmn::IsEventDone("use_antrepellent"));
    bot::BotMouseDragDrop(take, scene::scene_position(step.use_place));
    pass(10);
  }
  EXPECT_TRUE(cmn::IsEventDone("use_antrepellent"));
}

TEST_F(Developer, TheControllerCanSearchAScene) {
  add_test_chapter();
  for (const std::string name : {"attic", "pantry"}) {  // a task list with a thing to be used; an item panel
    start("level=test assets=assets:tests/assets cheater=alt");
    EXPECT_FALSE(botcontroller::BotTryClickHoObj());
    common::GotoRoom("ho_" + name);
    pass(3);
    scene::set("grm_attic_hall", {.input = false});  // it lies over the middle of the lowest things
    // Stops when the controller finds nothing more to click, or after 30 tries, so a scene that
    // can't be finished fails at the prize instead of running forever.
    for (int tries = 0; tries < 30 && botcontroller::BotTryClickHoObj(); ++tries) pass(4);
    EXPECT_TRUE(overlay::IsOpen(overlay::PRIZE)) << name;
  }
}

TEST_F(Developer, ClicksGetHarderUntilTheyAreRefused) {
  start(AT_THE_BENCH + "cheater=alt bot.clicker.get_antrepellent=me bot.step_wait=1000 bot.clicks_before_fake=soon");
  play({"key 84"});
  host::read_scene(
      "<scene><spr_a parent='root' at='100 100' size='80 80'/><gfx_a parent='root' at='300 300'/>"
      "<spr_lid parent='root' at='100 100' size='30 30'/><spr_twin parent='root' at='300 300'/></scene>",
      "ladder");
  std::string pressed;
  for (const std::string name : {"a", "lid", "twin"})
    scene::set("spr_" + name, {.press = [&, name] { pressed += name + " "; }});
  for (int i = 0; i < 7; ++i) {
    // The tries go from the place of spr_a, where the lid takes the press, to that of gfx_a, where
    // the twin does, and on to points of spr_a beside the lid, before the controller gives up. The
    // right side is evaluated first, so a pressed name is written ahead of "refused".
    pressed += botcontroller::BotTryObjClick("spr_a") ? "" : "refused";
    pass(0.1);
  }
  EXPECT_EQ(pressed, "lid lid lid twin lid a a refused");

  // Without a value the call counts one up, false only reads, and true sets back to 0. The rows
  // follow one another on the same counter.
  const std::pair<std::optional<bool>, int> COUNTS[] = {{{}, 1}, {{}, 2}, {false, 2}, {true, 0}, {{}, 1}};
  for (const auto& [reset, count] : COUNTS) EXPECT_EQ(botcontroller::BotClickCounter("spr_lid", reset), count);
}

TEST_F(Developer, TheControllerStopsWhereItsSettingsSay) {
  const std::string LOCKED_OUT = "bot.clicker.get_antrepellent=me bot.game_prg_repeats_count=9 ";
  const struct {
    std::string settings, words, done, undone;
  } CASES[] = {
      {"bot.stop_on_mg=true", "stopped: at the puzzle", "use_chisel", "win_hotelentrance"},
      {LOCKED_OUT + "bot.allow_skip=1", "stopped: no way on", "win_prediction", "get_antrepellent"},
      {LOCKED_OUT, "forced get_antrepellent", "get_antrepellent", "get_glue"},
      {"bot.game_lock_check_max=0 bot.step_wait=0.1", "stopped: the game stays locked", "win_prediction", "use_hammer"},
      {"bot.no_hint_skip=false", "forced dlg_hotelgrounds_hepin_2", "dlg_hotelgrounds_hepin_2", "opn_lobby"},
      {"bot.use_alternate_progress=true", "stopped: no element is left", "use_screwdriver", "get_antrepellent"},
  };
  // The element in done must be reached and the one in undone must not, which pins down where the
  // controller stood when the words came. LOCKED_OUT alone ends in a forced element; with
  // bot.allow_skip=1 the same block ends in a stop.
  for (const auto& c : CASES) {
    start(AT_THE_BENCH + "cheater=alt " + c.settings);
    play({"key 84"});
    EXPECT_TRUE(comes([&] { return logged(c.words) > 0; })) << c.settings << "\n" << log;
    EXPECT_TRUE(cmn::IsEventDone(c.done)) << c.settings;
    EXPECT_FALSE(cmn::IsEventDone(c.undone)) << c.settings;
  }
}

TEST_F(Developer, TheControllerAsksForHelpBeforeItForcesAnElement) {
  start(AT_THE_BENCH + "cheater=alt bot.clicker.get_antrepellent=me bot.game_prg_repeats_count=9");
  int asked = 0;
  // True puts the forcing off and false lets it happen: the answers are true, true, false, so the
  // third question is the last.
  botcontroller::AddStackHandler("get_antrepellent", [&] { return ++asked < 3; });
  play({"key 84"});
  EXPECT_TRUE(comes([&] { return logged("forced get_antrepellent") > 0; })) << log;
  EXPECT_EQ(asked, 3);
}

TEST_F(Developer, TheControllerDoesWhatItsSettingsAdd) {
  int screenshots = 0;
  const std::pair<std::string, std::function<bool()>> CASES[] = {
      {"bot.map_open=1", int_map::IsOpen},
      {"bot.hint_on_step=true", [] { return game_data.achievements.hint_counter > 0; }},
      {"bot.hint_on_step=true bot.hint_screenshot_time=1", [&] { return screenshots > 0; }},
      {"bot.screenshot_steps_wait=3", [&] { return screenshots > 0; }},
      {"bot.force_quit=2", [] { return game_data.bot.force_quit && cmn::is_inmenunow; }},
  };
  for (const auto& [settings, seen] : CASES)
    for (const bool with : {true, false}) {
      start(AT_THE_BENCH + "cheater=alt " + (with ? settings : ""));
      screenshots = 0;
      // Loaded anew after each start, so that the opened session calls the counter instead of
      // taking a picture.
      modules::Load({"botcontroller_impl", {{"BotMakeScreenshot", [&] { ++screenshots; }}}});
      play({"key 84"});
      EXPECT_EQ(comes(seen, 30), with) << settings;
    }
}

TEST_F(Developer, TheControllerPressesAsOftenAsItsSettingsSay) {
  const struct {
    std::string settings, object, parent;
    int presses;
  } CASES[] = {
      {"", "spr_hotelgrounds_collect_1", "rm_hotelgrounds", 0},
      {"bot.get_collect=true", "spr_hotelgrounds_collect_1", "rm_hotelgrounds", 1},
      {"bot.get_collect=true", "spr_bench_screensaver_1", "zz_bench", 0},
      {"bot.get_screensaver=true", "spr_bench_screensaver_1", "zz_bench", 1},
      {"bot.all_objs_touch=2", "spr_bench_trifle", "zz_bench", 2},
  };
  for (const auto& c : CASES) {
    start(AT_THE_BENCH + "cheater=alt bot.all_objs_touch=0 " + c.settings);
    int presses = 0;
    scene::create(scene::Kind::PICTURE, c.object,
                  {.depth = 999,
                   .press =
                       [&] {
                         ++presses;
                         // An object that should be pressed once at most goes out of reach after
                         // its first press. The one for two presses stays in reach, so a third
                         // would be noticed.
                         if (c.presses < 2) scene::set(c.object, {.input = false});
                       }},
                  c.parent);
    // Taken in the parent's own coordinates, so the same offset serves for an object in the room
    // and for one in zz_bench.
    const scene::Point middle = scene::position_in("gzz_hotelgrounds_bench", c.parent);
    scene::set(c.object, {.x = middle.x + 200, .y = middle.y - 200});
    play({"key 84"});
    EXPECT_TRUE(comes([] { return cmn::IsEventDone("get_chisel"); })) << c.settings << "\n" << log;
    EXPECT_EQ(presses, c.presses) << c.settings << " " << c.object;
  }
}

TEST_F(Developer, TheControllerGoesOnToTheBonusChapterOnlyWhenBothAllowIt) {
  for (const std::string set : {"true", "false"})
    for (const std::string enabled : {"true", "false"}) {
      start(
          "level=level3 parameter=12 jump_level=level3 jump_element=use_watch3 jump_room=rm_hotelroof cheater=alt "
          "bot.auto_bonus=" +
          set);
      modules::Call("botcontroller.BonusEnabled " + enabled);
      play({"key 84"});
      EXPECT_EQ(comes([] { return game_data.currentprogress == "ext"; }, 120), set == "true" && enabled == "true")
          << set << " " << enabled << "\n"
          << log;
    }
}

TEST_F(Developer, CollectiblesAreCompletedOutOfTheirTurn) {
  start(AT_THE_BENCH + "cheater=alt");
  const Names rare = {"get_collect_1", "get_collectibles_4_3", "get_screensavers_1_6"};
  auto& rows = game::chapter.progress_names;
  // The rows go in right behind the current one, which is still undone at the end: completing them
  // must not complete it as well.
  rows.insert(rows.begin() + long(cheater::ProgressFind()) + 1, rare.begin(), rare.end());
  for (const auto& element : rare) game_data.current().elements[element] = {};
  const Names PRESSES[] = {{"key alt 112", "press spr_cheater_progress_back", "press spr_cheater_progress_2"},
                           {"press spr_cheater_but", "press obj_cheater_command_5"},
                           {"press obj_cheater_command_6"}};
  for (size_t i = 0; i < rare.size(); ++i) {
    EXPECT_FALSE(cmn::IsEventDone(rare[i]));
    play(PRESSES[i]);
    EXPECT_TRUE(comes([&] { return cmn::IsEventDone(rare[i]); }, 30)) << rare[i];
  }
  EXPECT_FALSE(cmn::IsEventDone("get_antrepellent"));
}

TEST_F(Developer, ABotThatStartsByItselfPressesItsChaptersKeyAndEndsTheProgram) {
  start("level=menu parameter=game cheater=alt bot.start=1 bot.stop_on_mg=true");
  EXPECT_TRUE(comes(host::closed, 600));
  // use_chisel is the element done when the controller stops at the puzzle, so the program ended
  // there and not before.
  EXPECT_TRUE(cmn::IsEventDone("use_chisel"));
}

TEST(AlternateOrder, WalksBackFromEachOpening) {
  const struct {
    std::vector<game::ProgressRow> rows;
    Names order;
  } CASES[] = {
      {{}, {}},
      {{{"get_toy"},
        {"use_amulet"},
        {"clk_lamp"},
        {"get_idle"},
        {"see_end", "", {"get_toy", "use_amulet", "clk_lamp"}}},
       {"clk_lamp", "use_amulet", "get_toy"}},
      {{{"opn_yard"},
        {"get_key", "", {"opn_yard"}},
        {"opn_mgdoor", "", {"get_key"}},
        {"opn_porch", "", {"opn_mgdoor"}},
        {"win_box2ho", "", {"opn_porch"}},
        {"use_key", "", {"get_key"}},
        {"see_end", "", {"win_box2ho", "use_key"}},
        {"get_collect_1", "", {"see_end"}}},
       {"opn_yard", "get_key", "opn_mgdoor", "use_key", "opn_porch", "win_box2ho"}},
  };
  // The third field of a row names what it needs, and a needed element comes ahead of the one that
  // needs it: opn_yard, get_key, opn_mgdoor. get_idle and get_collect_1 are left out, as no row
  // needs them, and so is see_end. Needs without an order among themselves come out from last to
  // first, as the lamp before the amulet and the toy.
  for (const auto& c : CASES) EXPECT_EQ(botcontroller::BotGetAlternateProgressNames(c.rows), c.order);
}

}  // namespace
