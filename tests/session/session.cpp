// The program's start, its level switches and its end, with a game that only writes down what reaches it.
#include "host/session.h"

#include <gtest/gtest.h>

#include <filesystem>

#include "game.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/scene/tree.h"
#include "host/sound.h"
#include "platform/messages.h"
#include "platform/session.h"
#include "platform/sound.h"

namespace {
// The functions in namespace game stand in for the real game: Start writes its arguments into
// events, and the rest give fixed answers. The tests fill the host with timers, animations and
// sounds, switch levels or quit, let time pass, and compare events with the exact list expected.
// Anything that outlives its level or the program shows up there as an extra entry.
std::vector<std::string> events;
// Runs inside the next Start, where a test can look at the scene or switch again.
std::function<void()> in_start;
void note(const std::string& event) { events.push_back(event); }
}  // namespace

namespace game {
void Start(const std::string& level, const std::string& parameter) {
  note("start " + level + " " + parameter + (session::level_loading() ? "" : " too late"));
  // The function is taken out before it runs, so a switch made inside it leads to a Start that
  // does not run it again.
  if (in_start) std::exchange(in_start, {})();
}
bool Call(const std::string&) { return true; }
std::string Screen() { return ""; }
bool IsOpen(const std::string&) { return false; }
bool IsFree() { return true; }
bool HasItem(const std::string&) { return false; }
std::optional<bool> IsDone(const std::string&) { return {}; }
Value Saved() { return {}; }
}  // namespace game

namespace {

using Events = std::vector<std::string>;

struct Session : testing::Test {
  // The process number keeps test programs that run side by side out of each other's profiles.
  const std::string folder = testing::TempDir() + "session-" + std::to_string(::getpid());

  void SetUp() override {
    host::listen([](const std::string&) {});
    open();
    // Opening calls Start as well, and that entry must not count in the tests.
    events.clear();
  }
  void TearDown() override {
    host::listen({});
    std::filesystem::remove_all(folder);
  }
  void open() const { host::open({{"profiles", folder}}); }
  static void run(double seconds) { host::pass(seconds); }
  // Everything that could be heard of later.
  static void set_the_stage() {
    // This timer and the animation below would both end at 0.5, so each would write itself down if
    // it survived what the test does before then.
    scene::create(scene::Kind::TIMER, "tmr_old", {.playing = true, .time = 0.5, .end = [] { note("timer"); }},
                  host::LEVEL);
    scene::create(scene::Kind::NODE, "obj_old", {}, host::INTERFACE);
    scene::animate("obj_old", scene::Channel::X, {{0, 0, 0}, {0.5, 0, 9}}, {.end = [] { note("animation"); }});
    sound::play(sound::Channel::VOICE, "aud_old", {.end = [] { note("sound"); }});
    sound::play(sound::Channel::MUSIC, "aud_loop", {.loop = true});
  }
};

TEST_F(Session, SwitchesTheLevelOnceTheRunningCallHasReturned) {
  set_the_stage();
  messages::subscribe("Event", [](const Value&) { note("subscriber"); });
  scene::create(scene::Kind::TIMER, "tmr_switch",
                {.playing = true,
                 .time = 0.1,
                 .end =
                     [] {
                       session::switch_level("level1");
                       // Of two requests in one call the later wins: level1 is never started.
                       session::switch_level("level2", "7");
                       EXPECT_TRUE(session::level_loading());
                       // The old scene must still stand after both requests, because the switch
                       // waits until this callback has returned.
                       note(scene::exists("obj_old") ? "goes on" : "cut off");
                     }},
                host::LEVEL);
  in_start = [] {
    EXPECT_FALSE(scene::exists("obj_old"));
    EXPECT_TRUE(scene::exists(host::LEVEL) && scene::exists(host::INTERFACE));
    EXPECT_FALSE(host::playing("aud_old") || host::playing("aud_loop"));
  };
  // Far longer than anything set up above, so a leftover timer, animation or sound would have
  // ended and been noted.
  run(100);
  EXPECT_FALSE(session::level_loading());
  // Subscriptions, unlike timers and sounds, outlive a switch of level.
  messages::send("Event");
  EXPECT_EQ(events, (Events{"goes on", "start level2 7", "subscriber"}));
}

TEST_F(Session, AStartMaySwitchOn) {
  in_start = [] { session::switch_level("menu", "game"); };
  // Both starts must be done when this returns, since no time passes before the check.
  host::call([] { session::switch_level("level1"); });
  EXPECT_EQ(events, (Events{"start level1 ", "start menu game"}));
}

TEST_F(Session, ClosesAndStartsAfresh) {
  set_the_stage();
  run(0.1);
  messages::subscribe(messages::APP_CLOSING, [](const Value&) { note("closing"); });
  session::quit();
  EXPECT_TRUE(host::closed());
  host::close();
  // Time no longer moves anything once the program is closed, although the old timer was due at
  // 0.5.
  run(100);
  EXPECT_EQ(events, (Events{"closing"}));
  open();
  EXPECT_FALSE(host::closed());
  EXPECT_EQ(host::now(), 0);
  // This second close adds no "closing", because the subscription went with the first program. The
  // entry "start  " comes from open(), with level and parameter both empty.
  host::close();
  EXPECT_EQ(events, (Events{"closing", "start  "})) << "subscriptions end with the program";
}

}  // namespace
