// Sounds end in game time, whether anybody hears them or not.
#include "platform/sound.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <cmath>
#include <filesystem>
#include <fstream>

#include "host/devices.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"

namespace {

using sound::Channel;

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
  EXPECT_EQ(ended, (std::vector<std::string>{"click 1", "voice 11", "voice 11", "new 13", "music 98"}));
  EXPECT_TRUE(host::playing("rain"));
}

TEST_F(Sound, StopsAllOfAPathWithoutAnEnd) {
  for (int i = 0; i < 2; ++i) play(Channel::VOICE, "voice");
  play(Channel::VOICE, "other");
  sound::stop("voice", 0.5);
  sound::stop("nothing");
  EXPECT_FALSE(host::playing("voice"));
  run_until(10);
  EXPECT_EQ(ended, (std::vector<std::string>{"other 3"}));
}

TEST_F(Sound, AnEndMayPlayItAgain) {
  sound::play(Channel::EFFECTS, "tick", {.end = [this] { play(Channel::EFFECTS, "tick"); }});
  run_until(5);
  EXPECT_EQ(ended, (std::vector<std::string>{"tick 2"}));
}

// Two seconds and three in the two kinds of recordings; a broken one lasts as long as none.
TEST_F(Sound, LastsAsLongAsItsRecording) {
  const auto folder = std::filesystem::temp_directory_path() / ("sounds" + std::to_string(getpid()));
  std::filesystem::create_directories(folder);
  const auto bytes = [](unsigned long long number, int count) {
    std::string text;
    for (; count > 0; --count, number >>= 8) text += char(number & 255);
    return text;
  };
  const auto write = [&](const std::string& name, const std::string& content) {
    std::ofstream(folder / name, std::ios::binary) << content;
  };
  write("chime.wav", "RIFF" + bytes(0, 4) + "WAVEfmt " + bytes(16, 4) + bytes(1, 2) + bytes(2, 2) + bytes(8000, 4) +
                         bytes(32000, 4) + bytes(4, 2) + bytes(16, 2) + "data" + bytes(64000, 4));
  const std::string page = std::string("OggS") + bytes(0, 2);
  write("story.ogg", page + bytes(0, 20) + bytes(1, 2) + "\1vorbis" + bytes(0, 4) + bytes(2, 1) + bytes(44100, 4) +
                         bytes(0, 14) + page + bytes(132300, 8) + bytes(0, 14));
  write("broken.ogg", page);
  host::reset_device({{"assets", folder}});
  for (const char* path : {"chime", "story", "broken"}) play(Channel::EFFECTS, path);
  run_until(20);
  host::reset_device({});
  std::filesystem::remove_all(folder);
  EXPECT_EQ(ended, (std::vector<std::string>{"broken 1", "chime 2", "story 3"}));
}

}  // namespace
