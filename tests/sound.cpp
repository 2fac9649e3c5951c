// Sounds end in game time, whether anybody hears them or not.
#include "platform/sound.h"

#include <gtest/gtest.h>

#include <cmath>

#include "host/clock.h"
#include "host/devices.h"
#include "host/record.h"
#include "host/reset.h"

namespace {

using sound::Channel;

// Plays sounds without a real device and writes down each path with the rounded second at which
// its end was called. The tests move the clock by hand, pause, stop or replay in between, and
// compare the whole list. Clock and sounds are shared by the whole program, so both are reset
// before each test.
struct Sound : testing::Test {
  std::vector<std::string> ended;

  void SetUp() override {
    host::reset_sounds();
    host::reset_clock();
  }
  void TearDown() override { host::reset_sounds(); }
  void play(Channel channel, const std::string& path, bool loop = false) {
    sound::play(channel, path, {.loop = loop, .end = [this, path] {
      ended.push_back(path + " " + std::to_string(std::lround(host::now())));
    }});
  }
  static void run_until(double time) {
    while (host::now() < time - 0.001) host::skip(time - host::now());
  }
};

// With no device, an effect lasts 1 second, a voice 3 and music 90. The voices pause from 2 to 10
// with 1 second left and end at 11; the music loses the 8 seconds from 12 to 20 and ends at 98.
TEST_F(Sound, EndsInTimeButForPauses) {
  play(Channel::EFFECTS, "click");
  play(Channel::VOICE, "voice");
  play(Channel::VOICE, "voice");
  play(Channel::MUSIC, "music");
  play(Channel::AMBIENCE, "rain", true);
  run_until(2);
  sound::pause("voice", true);
  // Pauses are not counted: the single release below undoes both.
  sound::pause("voice", true);
  run_until(10);
  EXPECT_TRUE(host::playing("voice"));
  sound::pause("voice", false);
  run_until(12);
  sound::pause_all(true);
  play(Channel::EFFECTS, "new");                           // a button in the window that paused the game
  run_until(20);
  sound::pause_all(false);
  run_until(1000);
  EXPECT_EQ(ended, (std::vector<std::string>{"click 1", "voice 11", "voice 11", "new 13", "music 98"}));
  EXPECT_TRUE(host::playing("rain"));
}

TEST_F(Sound, StopsAllOfAPathWithoutAnEnd) {
  for (int i = 0; i < 2; ++i) play(Channel::VOICE, "voice");
  play(Channel::VOICE, "other");
  sound::stop("voice", 0.5);
  sound::stop("nothing");
  // The path counts as silent at once, even though stop was given 0.5.
  EXPECT_FALSE(host::playing("voice"));
  run_until(10);
  EXPECT_EQ(ended, (std::vector<std::string>{"other 3"}));
}

TEST_F(Sound, AnEndMayPlayItAgain) {
  // The first end writes nothing down but starts a second tick from inside the callback, at 1, and
  // that one ends at 2.
  sound::play(Channel::EFFECTS, "tick", {.end = [this] { play(Channel::EFFECTS, "tick"); }});
  run_until(5);
  EXPECT_EQ(ended, (std::vector<std::string>{"tick 2"}));
}

TEST_F(Sound, TakesTheLengthOfARealFile) {
  struct Player : host::Devices {
    double sound_length(const std::string& path) override { return path == "long" ? 7 : 0; }
  } player;
  host::devices = &player;
  play(Channel::EFFECTS, "long");
  // The length was taken when play was called, so the sound still ends at 7. The pointer must be
  // put back because player is gone when the test returns.
  host::devices = &host::NO_DEVICES;
  run_until(20);
  EXPECT_EQ(ended, (std::vector<std::string>{"long 7"}));
}

}
