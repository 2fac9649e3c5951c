// Sounds end in game time, whether anybody hears them or not.
#include "platform/sound.h"

#include <gtest/gtest.h>

#include <cmath>
#include <fstream>

#include "host/devices.h"
#include "host/files.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/sound.h"
#include "host/story/scratch.h"
#include "tests/recording.h"

namespace {

using sound::Channel;

// The log holds each path with the rounded game time of its end, so that order and length are
// checked together.
struct Sound : testing::Test {
  std::vector<std::string> ended;

  void SetUp() override {
    host::reset_sounds();
    host::reset_clock();
  }
  // Sounds still playing hold an end handler that points to this fixture, so they must be gone
  // before it is.
  void TearDown() override { host::reset_sounds(); }
  void play(Channel channel, const std::string& path, bool loop = false) {
    sound::play(channel, path, {.loop = loop, .end = [this, path] {
                                  ended.push_back(path + " " + std::to_string(std::lround(host::now())));
                                }});
  }
  // The clock is moved by a length of time, so the target is turned into the distance from now and
  // must not lie in the past.
  static void run_until(double time) { host::pass(time - host::now()); }
};

TEST_F(Sound, EndsInTimeButForPauses) {
  play(Channel::EFFECTS, "click");
  play(Channel::VOICE, "voice");
  play(Channel::VOICE, "voice");
  play(Channel::MUSIC, "music");
  play(Channel::AMBIENCE, "rain", true);
  run_until(2);
  sound::pause("voice", true);
  sound::pause("voice", true);
  run_until(10);
  EXPECT_TRUE(host::playing("voice"));
  sound::pause("voice", false);
  run_until(12);
  sound::pause_all(true);
  play(Channel::EFFECTS, "new");  // a button in the window that paused the game
  run_until(20);
  sound::pause_all(false);
  run_until(1000);
  // Without recordings a voice lasts 3 seconds: 2 before the pause and 1 after 10 make 11. Pausing
  // twice is undone by one call. The music lasts 180 and is held from 12 to 20, hence 188. The
  // effect begun during the general pause isn't held and ends at 13.
  EXPECT_EQ(ended, (std::vector<std::string>{"click 1", "voice 11", "voice 11", "new 13", "music 188"}));
  EXPECT_TRUE(host::playing("rain"));
}

// The telephone rings while the voice of an open window is held.
TEST_F(Sound, StaysPausedForOneReasonWhileAnotherPasses) {
  play(Channel::VOICE, "voice");
  run_until(1);
  sound::pause("voice", true);
  sound::pause_all(true);
  sound::pause_all(false);
  run_until(10);
  sound::pause("voice", false);
  run_until(20);
  // One second is heard before the pause and two after 10. Ending the general pause at 1 must not
  // free the voice, or it would end at 3.
  EXPECT_EQ(ended, (std::vector<std::string>{"voice 12"}));
}

TEST_F(Sound, StopsAllOfAPathWithoutAnEnd) {
  for (int i = 0; i < 2; ++i) play(Channel::VOICE, "voice");
  play(Channel::VOICE, "other");
  // A stopped sound no longer counts as playing even while it fades, and its end handler isn't
  // called. Stopping a path that nobody plays does nothing.
  sound::stop("voice", 0.5);
  sound::stop("nothing");
  EXPECT_FALSE(host::playing("voice"));
  run_until(10);
  EXPECT_EQ(ended, (std::vector<std::string>{"other 3"}));
}

TEST_F(Sound, AnEndMayPlayItAgain) {
  // The first end comes at 1 and starts the same path from inside its own handler, so the list of
  // sounds changes while ends are being told. The second one is noted at 2.
  sound::play(Channel::EFFECTS, "tick", {.end = [this] { play(Channel::EFFECTS, "tick"); }});
  run_until(5);
  EXPECT_EQ(ended, (std::vector<std::string>{"tick 2"}));
}

// One that can't be read lasts as long as none, and is told of with its file.
TEST_F(Sound, LastsAsLongAsItsRecording) {
  const host::Scratch assets;
  write_recording(assets.path / "chime.wav", 2, 8000, 1);
  write_recording(assets.path / "story.ogg", 3);
  const std::string whole = *host::read_file(assets.path / "story.ogg");
  std::ofstream(assets.path / "other.ogg") << "Once upon a time";
  std::ofstream(assets.path / "half.ogg") << whole.substr(0, whole.size() / 2);
  // These 128 bytes have the form of an ID3v1 tag. It must neither spoil a whole recording nor
  // hide that the end of a cut one is missing.
  std::ofstream(assets.path / "half_with_tag.ogg")
      << whole.substr(0, whole.size() / 2) << "TAG" << std::string(125, ' ');
  std::ofstream(assets.path / "with_tag.ogg") << whole << "TAG" << std::string(125, ' ');
  host::reset_device({{"assets", assets.path}});
  for (const char* path : {"chime", "story", "other", "half", "half", "with_tag", "half_with_tag"})
    play(Channel::EFFECTS, path);
  run_until(20);
  // Those that can't be read last 1 second, as an effect without a recording does. Ends at the
  // same time come in the order of the starts.
  EXPECT_EQ(ended, (std::vector<std::string>{"other 1", "half 1", "half 1", "half_with_tag 1", "chime 2", "story 3",
                                             "with_tag 3"}));
  const std::string told = "the recording " + assets.path.string();
  EXPECT_EQ(host::record().warnings,
            (std::set<std::string>{told + "/half.ogg can't be played: Its end is missing.",
                                   told + "/half_with_tag.ogg can't be played: Its end is missing.",
                                   told + "/other.ogg can't be played: Format not recognised."}));
  host::reset_device({});
}

}  // namespace
