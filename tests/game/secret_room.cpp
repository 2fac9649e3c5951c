// What no story shows of the secret room: damaged saves, the reckoning of a win, and where its things lie.
#include <sstream>

#include "game.h"
#include "host/input/pointer.h"
#include "host/scene/tree.h"
#include "host/story/hand.h"
#include "levels/common/cmn.h"
#include "levels/common/secret_hunt.h"
#include "tests/game/game_fixture.h"
#include "tests/players/rests.h"
#include "tests/players/sight.h"

namespace {

// In the second stage, after seven minutes.
Value saved_run() {
  // The run is kept free of contradictions, so that a case which changes one value breaks just
  // that one. Object1 is found in each room and its stage is done, while object2 has one of its
  // two flags set in the attic.
  SaveTable table;
  ProgressTable& progress = table.progress["secret"];
  progress.common.gamestart = true;
  progress.elements["get_object1_secret"] = {.done = 1, .start = 1};
  table.secret = {.best_time = 500, .achiev = {true, true, false, false}, .curr_time = 420, .curren_task = "object2"};
  // 420 seconds is past the 360 of six minutes, so this medal is already lost for the run.
  table.secret.achiev_temp.less_6minutes = false;
  for (const char* room : secret::ROOMS) table.secret.location[room]["object1"] = {true};
  table.secret.location["rm_attic_secret"]["object2"] = {false, true};
  return ToValue(table);
}

// Each case writes one value over a sound save and reads the save back. What belongs to the run
// must then go on or begin anew as a whole, while the best time and the medals earned before stay.
TEST(SecretSave, ARunThatPlayCannotGiveBeginsAnewAndKeepsWhatWasEarned) {
  using List = Value::List;
  const struct {
    // Keys from the root of the save down to the changed field, parted by spaces.
    std::string path;
    Value value;
    bool goes_on = false;
    // The best time expected after the read. It is 500 as saved, even where the run is dropped,
    // and 0 where the best time itself is what cannot be used.
    double best_time = 500;
  } CASES[] = {
      {"secret curren_object", "", true},
      {"secret best_time", -3, true, 0},
      {"secret best_time", "fast", true, 0},
      {"secret curr_time", -1},
      {"secret curr_time", 1e300},
      {"secret curr_time", "soon"},
      {"secret curr_time", 800},
      {"secret achiev_temp less_6minutes", true},
      {"secret achiev_temp win_secret", false},
      {"secret curren_task", "object7"},
      {"secret all_location", List{"rm_lobby"}},
      {"secret location", 4},
      {"secret location rm_attic_secret object2", List{true}},
      {"secret location rm_attic_secret object2", List{true, "yes"}},
      {"secret location rm_attic_secret object1", List{false}},
      {"secret location rm_attic_secret object3", List{true, false, false}},
      {"secret location rm_roof object1", List{true}},
      {"progress secret get_object1_secret done", 0},
      {"progress secret get_object4_secret done", 1},
  };
  for (const auto& c : CASES) {
    SCOPED_TRACE(c.path + " " + c.value.written());
    Value saved = saved_run();
    Value* field = &saved;
    std::istringstream keys(c.path);
    // The pointer goes down one key for each word, so the assignment after the loop changes the
    // save itself and not a copy.
    for (std::string key; keys >> key;) field = &(*field)[key];
    *field = c.value;
    SaveTable read = ToSaveTable(saved).value();
    // A run that goes on keeps its 420 seconds. One that begins anew stands at 0, with nothing
    // found of object2 and its first stage open again.
    EXPECT_EQ(read.secret.curr_time, c.goes_on ? 420 : 0);
    EXPECT_EQ(read.secret.found("object2"), c.goes_on);
    EXPECT_EQ(read.progress["secret"].elements["get_object1_secret"].done, c.goes_on);
    EXPECT_EQ(read.secret.best_time, c.best_time);
    EXPECT_TRUE(read.secret.achiev.less_12minutes && !read.secret.achiev.less_6minutes);
  }
}

// 754.6 seconds are 12 minutes and 34.6 seconds, and the fraction is cut, not rounded. 3725 is
// 3600 + 2 * 60 + 5. 360000 seconds give 100 hours, so hours neither wrap at a day nor lose their
// third digit.
TEST(SecretTime, HasLeadingZerosOnlyWhereAsked) {
  EXPECT_EQ(secret::Time(754.6, true), "00:12:34");
  EXPECT_EQ(secret::Time(3725), "1:2:5");
  EXPECT_EQ(secret::Time(360000, true), "100:00:00");
}

struct SecretRoom : Game {
  void press(const std::string& name) {
    // The press gets a way to let game time pass by itself. The second after it leaves room for
    // what the press sets going.
    host::press(name, [this](double seconds) { pass(seconds); });
    pass(1);
  }
  // As a game that was closed right after the fifth stage has left it.
  void enter_last_stage(double time) {
    // The test of several wins enters here once for each run, and its later rows need the best
    // time and the medals to outlive this reset.
    common::ResetSecretroom();
    game_data.gamemode = ADVANCED;
    secret::Record& run = game_data.secret;
    for (const secret::Task& task : secret::TASKS) {
      // Tasks stand in the order of their stages, so all before the last one are marked as done
      // and the last is left open.
      if (task.name == std::string(secret::LAST_TASK)) break;
      game_data.progress["secret"].elements[secret::Stage(task.name)] = {.done = 1, .start = 1};
      // One flag for each thing that the task has in a room, all of them found.
      for (const char* room : secret::ROOMS) run.location[room][task.name].assign(task.count, true);
    }
    run.curr_time = time;
    // The medals still within reach must agree with the time. For 400 seconds, twelve minutes
    // (720) still holds and six (360) does not.
    run.achiev_temp = {true, time < 720, time < 360, false};
    host::call([] { common::StartChapter("secret"); });
    pass(3);
    press("obj_int_dialog_secret_button");
  }
  void find_last() {
    for (const char* room : secret::ROOMS) {
      const int number = game_data.secret.first_left(room, secret::LAST_TASK);
      // Things are numbered from 1, so 0 says that the room has none left.
      if (!number) continue;
      common::GotoRoom(room);
      const std::string key = common_impl::SecretObject(room, secret::LAST_TASK, number);
      // Waits up to ten seconds, in steps of 0.1, until the game is free and the thing takes
      // input. A press before that would be lost.
      for (int i = 0; i < 100 && !(game::IsFree() && scene::get(key)->input); ++i) pass(0.1);
      return press(key);
    }
  }
};

// The runs follow each other in one game, so results pile up. 800 sets the best time, 900 leaves
// it, 400 lowers it and earns the twelve minutes, and the last 800 must take neither away. No run
// is below 360.
TEST_F(SecretRoom, AWinKeepsTheBestOfAllRuns) {
  const struct {
    double time, best;
    bool less_12minutes, less_6minutes;
  } RUNS[] = {{800, 800, false, false}, {900, 800, false, false}, {400, 400, true, false}, {800, 400, true, false}};
  for (const auto& run : RUNS) {
    SCOPED_TRACE(run.time);
    game_data.inventory_autohide = true;
    enter_last_stage(run.time);
    EXPECT_TRUE(game_data.inventory_autohide) << "the strip of the stories is no business of the hunt";
    find_last();
    ASSERT_TRUE(game::IsOpen("wnd_dialog_common"));
    // Game time passes between setting the clock and the win, hence the margin.
    EXPECT_NEAR(game_data.secret.best_time, run.best, 15);
    const std::vector<Value>& told = host::find("txt_dialog_common")->style.parameters;
    // The first two values in the text of the dialog are equal just when this run is the best so
    // far: 800 and 800 in the first row, but not 900 and 800 in the second.
    EXPECT_EQ(told[0] == told[1], run.time == run.best);
    const secret::Medals& earned = game_data.secret.achiev;
    EXPECT_TRUE(earned.win_secret && !earned.no_hint);
    EXPECT_EQ(earned.less_12minutes, run.less_12minutes);
    EXPECT_EQ(earned.less_6minutes, run.less_6minutes);
    EXPECT_EQ(ToSaveTable(game::Saved())->secret.found(secret::LAST_TASK), 8) << "a load takes the win for damage";
  }
}

// Only the things of one stage take presses at a time.
TEST_F(SecretRoom, EachThingCanBePressedInItsMiddle) {
  common::ResetSecretroom();
  host::call([] { common::StartChapter("secret"); });
  players::settle();
  players::read_tips();
  press("obj_int_dialog_secret_button");
  for (const char* room : secret::ROOMS) {
    common::GotoRoom(room);
    pass(3);
    for (const secret::Task& task : secret::TASKS) {
      const auto things = [&](const std::function<void(const std::string&)>& each) {
        for (int number = 1; number <= task.count; ++number) each(common_impl::SecretObject(room, task.name, number));
      };
      // All things of the stage are switched on before the first is tried, so that a neighbour
      // lying over its middle would take the press and be noticed.
      things([](const std::string& thing) { scene::set(thing, {.input = true}); });
      things([](const std::string& thing) {
        EXPECT_EQ(players::pressed_at(players::middle(players::seen(*host::find(thing)))), thing);
      });
      // Switched off again, or these would catch presses meant for the things of the next stage.
      things([](const std::string& thing) { scene::set(thing, {.input = false}); });
    }
  }
}

}  // namespace
