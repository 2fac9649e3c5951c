// Animations, clips and timers, as the clock runs them.
#include "host/scene/course.h"
#include "platform/messages.h"
#include "tests/platform/scene_fixture.h"

using host::Course;
using scene::Channel;
using scene::Key;

namespace {

TEST_F(Scene, AnimationsPassThroughTheirKeys) {
  struct Case {
    // A key is a time, a way to get there and a value. Way 0 is even; 1 squares the time, so half
    // way to 100 is 25; 2 is its mirror, with 75; 3 is slow at both ends: 3 * t * t - 2 * t * t *
    // t at 0.25 is 0.15625.
    std::vector<Key> keys;
    scene::Motion motion;
    std::vector<std::pair<double, double>> at;  // a time, and x then
    const char* what;
  };
  for (const Case& c :
       {Case{{{0, 0, 10}, {1, 0, 20}}, {}, {{0, 10}, {0.5, 15}, {1, 20}, {2, 20}}, "there it stays"},
        Case{{{0.5, 0, 10}, {1, 0, 20}}, {}, {{0, 10}, {0.5, 10}, {0.75, 15}}, "the first key holds from the start"},
        Case{{{0, 0, 10}, {0.5, 0, 20}, {0.5, 0, 0}, {1, 0, 10}}, {}, {{0.49, 19.8}, {0.5, 0}, {1, 10}}, "a jump"},
        Case{{{0, 1, 0}, {1, 1, 100}}, {}, {{0.5, 25}, {1, 100}}, "speeds up"},
        Case{{{0, 1, 0}, {1, 2, 100}}, {}, {{0.5, 75}, {1, 100}}, "slows down: the key that it comes to counts"},
        Case{{{0, 3, 0}, {1, 3, 100}}, {}, {{0.25, 15.625}, {0.5, 50}}, "both"},
        Case{{{0, 0, 0}, {0, 0, 30}}, {}, {{0, 30}, {1, 30}}, "no time: its end at once"},
        Case{{{0, 0, 0}, {1, 0, 8}, {2, 0, 0}}, {.relative = true}, {{0, 5}, {1, 13}, {2, 5}}, "where it stood"},
        Case{{{0, 0, 0}, {1, 0, 8}}, {.loop = true}, {{0.5, 4}, {1.5, 4}, {9.75, 6}}, "round and round"}}) {
    // Each case begins at time 0 again, so the times in its list can be taken straight from the
    // clock.
    SetUp();
    read("<obj_a parent='level' at='5 0'/>");
    scene::animate("obj_a", Channel::X, c.keys, c.motion);
    for (const auto& [time, x] : c.at) {
      wait(time - host::now());
      EXPECT_NEAR(scene::get("obj_a")->x, x, 1e-6) << c.what << ", at " << time;
    }
  }
}

TEST_F(Scene, OnlyANaturalEndIsReported) {
  const std::vector<Key> second = {{0, 0, 0}, {1, 0, 1}};
  struct Case {
    const char* what;
    std::function<void()> do_half_way;
    std::string ends;
  };
  // Stopping, removal and a new animation on the same channel, or on one that takes it in as
  // POSITION does X, all end it without a report. Inactive or on a frozen level, it reaches no end
  // in the 10 seconds that follow. Hidden or off the tree, it runs on.
  for (const Case& c :
       {Case{"nothing", [] {}, "first "}, Case{"stopped", [] { scene::stop("obj_a", Channel::X); }, ""},
        Case{"replaced", [&] { scene::animate("obj_a", Channel::X, second, {.end = note("second")}); }, "second "},
        Case{"replaced by the whole position",
             [&] { scene::animate("obj_a", Channel::POSITION, second, {.end = note("second")}); }, "second "},
        Case{"y as well", [&] { scene::animate("obj_a", Channel::Y, second, {.end = note("y")}); }, "first y "},
        Case{"set directly", [] { scene::set("obj_a", {.x = 7}); }, "first "},
        Case{"removed", [] { scene::remove("obj_a"); }, ""}, Case{"parent removed", [] { scene::remove("rm_a"); }, ""},
        Case{"off the tree", [] { scene::detach("rm_a"); }, "first "},
        Case{"a new scene", [] { host::new_scene(); }, ""},
        Case{"inactive", [] { scene::set("obj_a", {.active = false}); }, ""},
        Case{"parent inactive", [] { scene::set("rm_a", {.active = false}); }, ""},
        Case{"parent hidden", [] { scene::set("rm_a", {.visible = false}); }, "first "},
        Case{"level frozen", [] { scene::freeze_level(true); }, ""}}) {
    SetUp();
    read("<rm_a parent='level'><obj_a/></rm_a>");
    scene::animate("obj_a", Channel::X, second, {.end = note("first")});
    wait(0.5);
    c.do_half_way();
    wait(10);
    EXPECT_EQ(log, c.ends) << c.what;
  }
}

TEST_F(Scene, TimersCount) {
  struct Case {
    const char* what;
    std::function<void()> after_a_second;
    // left is what remains just after the change, ends the moment on the clock when the handler
    // ran. Held for 4 s at second 1, a timer with 2 left ends at 1 + 4 + 2 = 7.
    double left, ends;
  };  // ends: 0 means never
  for (const Case& c :
       {Case{"nothing", [] {}, 2, 3},
        Case{"started anew", [&] { scene::set("tmr_a", {.playing = true, .time = 5}); }, 5, 6},
        Case{"told to play, which it does", [] { scene::set("tmr_a", {.playing = true}); }, 2, 3},
        Case{"handler taken off", [] { scene::set("tmr_a", {.end = scene::Handler()}); }, 2, 0},
        Case{"stopped", [] { scene::set("tmr_a", {.playing = false}); }, 2, 0},
        Case{"stopped and started",
             [] { scene::set("tmr_a", {.playing = false}), scene::set("tmr_a", {.playing = true}); }, 2, 3},
        Case{"inactive for 4 s",
             [&] { scene::set("tmr_a", {.active = false}), wait(4), scene::set("tmr_a", {.active = true}); }, 2, 7},
        Case{"frozen for 4 s, its parent attached elsewhere meanwhile",
             [&] {
               // A new parent that is on the frozen level too doesn't set the timer going: both
               // waits count as standing still.
               scene::freeze_level(true), wait(2), scene::attach("rm_a", "obj_b"), wait(2), scene::freeze_level(false);
             },
             2, 7},
        Case{"moved out of the frozen level", [] { scene::freeze_level(true), scene::attach("tmr_a", "originhub"); }, 2,
             3},
        Case{"removed by a handler", [] { host::call([] { scene::remove("tmr_a"); }); }, 0, 0}}) {
    SetUp();
    read("<rm_a parent='level'><tmr_a time='3' playing='yes'/></rm_a><obj_b parent='level'/>");
    double ended = 0;
    scene::set("tmr_a", {.end = [&] { ended = host::now(); }});
    wait(1);
    c.after_a_second();
    const auto timer = scene::get("tmr_a");
    EXPECT_NEAR(timer ? timer->time : 0, c.left, 1e-9) << c.what;
    wait(20);
    EXPECT_NEAR(ended, c.ends, 1e-9) << c.what;
  }
}

TEST_F(Scene, ATimerMayDoAnythingToItselfAtItsEnd) {
  read("<tmr_a parent='level'/><tmr_up parent='level' time='5' endless='yes' playing='yes'/>");
  int turns = 0;
  std::function<void()> again = [&] {
    EXPECT_EQ(scene::get("tmr_a")->time, 0);
    // The timer is at 0 and stopped before its handler is called, so the handler can set it going
    // again without being undone afterwards.
    EXPECT_FALSE(scene::get("tmr_a")->playing);
    const std::string kept(100, 'x');
    // A time of 0 isn't over within set but at the next tick. With ticks of 0.01 s, half a second
    // gives 50 turns.
    if (++turns < 100) return scene::set("tmr_a", {.playing = true, .time = 0});
    // The timer is removed while its own handler runs, and the handler must still be able to go on
    // to its end.
    scene::remove("tmr_a");
    EXPECT_EQ(kept.size(), 100u);
  };
  scene::set("tmr_a", {.playing = true, .time = 0, .end = again});
  EXPECT_EQ(turns, 0);  // never inside the call
  wait(0.5);
  EXPECT_EQ(turns, 50);  // once a tick
  wait(5);
  EXPECT_EQ(turns, 100);
  EXPECT_NEAR(scene::get("tmr_up")->time, 10.5, 1e-9);
}

TEST_F(Scene, WhatIsDueTogetherRunsInOrder) {
  read("<tmr_a parent='level'/><tmr_b parent='level'/><obj_c parent='level'/><obj_d parent='level'/>");
  const auto fade = [&](const char* name, double seconds) {
    scene::animate(name, Channel::OPACITY, {{0, 0, 1}, {seconds, 0, 1}}, {.end = note(name)});
  };
  // What is due at the same time goes by when it was started, not by its place in the scene: tmr_b
  // and the sound are set before tmr_a, which starts at 0.1 and with 0.2 to go also comes due at
  // 0.3.
  scene::set("tmr_b", {.playing = true, .time = 0.3, .end = note("tmr_b")});
  fade("obj_d", 0.2);
  host::after(0.3, note("sound"));
  fade("obj_c", 0.298);  // the same tick, but due before the others
  wait(0.1);
  scene::set("tmr_a", {.playing = true, .time = 0.2, .end = note("tmr_a")});
  host::cancel(host::after(0.1, note("cancelled")));
  wait(0.2);
  EXPECT_EQ(log, "obj_d obj_c tmr_b sound tmr_a ");
}

// The window sees each step, a story without one only those that count.
TEST_F(Scene, SkippingStepsChangesNothing) {
  // Plays one story with the given way of passing time and returns all that it logged. Each beat
  // logs the values reached, then starts a relative animation from there, so a small error in time
  // would carry on into later lines.
  const auto run = [&](auto pass) {
    SetUp();
    read("<rm_a parent='level'><spr_b/><spr_c/><tmr_d/></rm_a>");
    std::function<void()> beat = [&] {
      log += std::to_string(scene::get("spr_b")->x) + " " + std::to_string(scene::get("spr_c")->opacity) + "\n";
      scene::set("spr_c", {.opacity = 0.5});
      scene::animate("spr_b", Channel::X, {{0, 0, 0}, {0.7, 3, 9}}, {.relative = true, .end = [&] { log += "end\n"; }});
      scene::set("tmr_d", {.playing = true, .time = 0.371, .end = beat});
    };
    scene::animate("spr_c", Channel::OPACITY, {{0, 0, 0}, {0.33, 1, 1}}, {.loop = true});
    beat();
    while (host::now() < 9.995) pass();
    return log;
  };
  const std::string seen = run([] { host::tick(); });
  EXPECT_EQ(seen, run([] { host::skip(10 - host::now()); }));
  // Two empty logs would be equal as well; this makes sure that the beats really happened.
  EXPECT_GT(seen.size(), 300u);
}

TEST_F(Scene, ClipsAndVideosEnd) {
  struct Case {
    const char *object, *clip;
    double seconds;
    size_t warnings;
  };
  // An empty name takes the first clip, a thing without clips counts 1 second, a video without a
  // length 3. An unknown clip warns and ends at the next tick, so that what waits for its end goes
  // on.
  for (const Case& c : {Case{"<anm_a clips='qz 0.8, use 1.2'/>", "use", 1.2, 0},
                        {"<anm_a clips='qz 0.8, use 1.2'/>", "", 0.8, 0},
                        {"<anm_a clips='qz 0.8'/>", "other", 0.01, 1},  // no lock may wait for it for ever
                        {"<anm_a/>", "any", 1, 0},
                        {"<anm_a kind='video' length='7'/>", "", 7, 0},
                        {"<anm_a kind='video'/>", "", 3, 0}}) {
    SetUp();
    read(c.object);
    double ended = 0;
    scene::play(
        "anm_a", [&] { ended = host::now(); }, c.clip);
    EXPECT_TRUE(scene::get("anm_a")->playing);
    wait(10);
    EXPECT_NEAR(ended, c.seconds, 1e-9) << c.object << c.clip;
    EXPECT_FALSE(scene::get("anm_a")->playing);
    EXPECT_EQ(host::record().warnings.size(), c.warnings) << c.object;
  }
}

TEST_F(Scene, ClipsGoRoundUntilTheyAreStopped) {
  read("<anm_a clips='idle 2, use 1' playing='yes'/>");
  wait(5);
  EXPECT_NEAR(host::shown_for(*host::find("anm_a")), 1, 1e-9);
  scene::set("anm_a", {.clip = "use"});  // it keeps playing, from the first frame
  wait(0.4);
  // 0.4 s make 10 frames, so there are 25 in a second. After the pause 0.2 s add 5; the 3 s
  // between don't count.
  EXPECT_EQ(scene::get("anm_a")->frame, 10);
  scene::pause("anm_a", true);
  wait(3);
  scene::pause("anm_a", false);
  wait(0.2);
  EXPECT_EQ(scene::get("anm_a")->frame, 15);
  scene::stop("anm_a");
  wait(3);
  EXPECT_EQ(scene::get("anm_a")->frame, 15);
  scene::set("anm_a", {.frame = 500});
  EXPECT_EQ(host::shown_for(*host::find("anm_a")), 1);  // the last one
  scene::play("anm_a", note("end"));
  wait(0.5);
  // Set back to its first frame half way, the clip needs its whole second again, so its end comes
  // 1.5 s after play.
  scene::set("anm_a", {.frame = 0});
  wait(0.9);
  EXPECT_EQ(log, "");
  wait(0.1);
  EXPECT_EQ(log, "end ");
}

TEST_F(Scene, AVideoTellsItsSubtitles) {
  read("<vid_a parent='level' length='6' subtitles='1 2 first, 3 9 second'/>");
  const int listener = messages::subscribe(messages::SUBTITLE, [&](const Value& line) {
    log += line["show"].integer() == 1 ? line["text_id"].text() + " " : "- ";
  });
  // At 7 the video has been over since 6, and its end has closed the second line, which by its own
  // times would last until 9.
  for (const auto& [seconds, lines] :
       {std::pair(0.5, ""), {1.5, "first "}, {2.5, "first - "}, {3.5, "first - second "}, {7.0, "first - second - "}}) {
    log.clear();
    scene::play("vid_a");
    wait(seconds);
    EXPECT_EQ(log, lines) << seconds;
    log.clear();
    scene::stop("vid_a");
    wait(9);
    // Stopping a running video closes the line even if none is open, as at 0.5. After the natural
    // end the line is closed already, and stop says nothing.
    EXPECT_EQ(log, seconds < 6 ? "- " : "") << seconds;  // nothing stays on view
  }
  // The listener writes to this test's log, so it has to go before the test does.
  messages::unsubscribe(listener);
}

TEST_F(Scene, IdleMeansThatAllCallsHaveReturned) {
  read("<tmr_a parent='level'/><tmr_b parent='level'/>");
  scene::set("tmr_a", {.playing = true, .time = 1, .end = [&] {
                         // Put off until the timer's handler has returned, while host::call runs
                         // inner at once. new_scene then takes tmr_b away, so "old level" isn't
                         // heard.
                         host::when_idle([&] { note("switch")(), host::new_scene(); });
                         host::call(note("inner"));
                         note("outer")();
                       }});
  scene::set("tmr_b", {.playing = true, .time = 1, .end = note("old level")});  // due in the same tick
  wait(2);
  EXPECT_EQ(log, "inner outer switch ");
  host::when_idle(note("later"));
  wait(0.01);
  EXPECT_EQ(log, "inner outer switch later ");
}

}  // namespace
