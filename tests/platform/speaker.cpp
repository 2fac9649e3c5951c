// What reaches the loudspeaker of real recordings.
#include "host/window/speaker.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <complex>
#include <fstream>
#include <memory>
#include <mutex>

#include "host/reset.h"
#include "host/story/scratch.h"
#include "tests/recording.h"

namespace {

using sound::Channel;

class Loudspeaker : public testing::Test {
 protected:
  void SetUp() override {
    // SDL's dummy driver needs no sound card, so the mixing runs on any machine. The hint must be
    // set before the speaker opens the audio.
    SDL_SetHint(SDL_HINT_AUDIODRIVER, "dummy");
    host::reset_device({{"assets", assets.path}});
    speaker = std::make_unique<host::Speaker>();
    ASSERT_TRUE(speaker->works());
    Mix_SetPostMix(hear, this);
  }
  void TearDown() override {
    // The hook goes first, since it holds a pointer to this fixture and is called from the audio
    // thread.
    Mix_SetPostMix(nullptr, nullptr);
    speaker.reset();
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    host::reset_device({});
  }

  // A letter for each tenth of a second since anything is heard: # while it is the recordings' hum.
  std::string next_tenths(size_t count) {
    constexpr size_t TENTH = 4410;
    std::unique_lock lock(mutex);
    heard.clear();
    const auto begin = [&] { return std::find_if(heard.begin(), heard.end(), [](double s) { return s != 0; }); };
    while (size_t(heard.end() - begin()) < count * TENTH) lock.unlock(), SDL_Delay(10), lock.lock();
    std::string all;
    for (auto from = begin(); all.size() < count; from += TENTH) {
      std::complex<double> sum;
      // Multiplying by a turning unit vector picks out the one pitch whatever its phase. A pure
      // tone of height A gives A/2, so the limit of a quarter lies at half the hum's loudness.
      for (size_t i = 0; i < TENTH; ++i) sum += from[long(i)] * std::polar(1.0, HUM * 2 * M_PI * double(i) / 44100);
      all += std::abs(sum) / TENTH > HUM_LOUDNESS / 4 ? '#' : '.';
    }
    return all;
  }

  const host::Scratch assets;
  std::unique_ptr<host::Speaker> speaker;

 private:
  static void hear(void* test, Uint8* stream, int bytes) {
    auto& ears = *static_cast<Loudspeaker*>(test);
    const std::lock_guard lock(ears.mutex);
    // Four bytes are one pair of 16-bit samples, left before right; dividing by 32768 brings them
    // between -1 and 1.
    for (int i = 0; i < bytes; i += 4) ears.heard.push_back(*reinterpret_cast<Sint16*>(stream + i) / 32768.0);
  }
  std::mutex mutex;
  std::vector<double> heard;  // on the left
};

TEST_F(Loudspeaker, PlaysEachRecordingAtItsPaceOnceOrAgainAndAgain) {
  struct Case {
    const char* file;
    int rate, channels;
    bool loop;
    const char* tenths;
  };
  // Each recording lasts 0.3 seconds, three tenths. At the wrong rate, 22050 played as 44100 would
  // be over after half of that and an octave too high, so the hum would be missed.
  const Case cases[] = {{"usual.ogg", 44100, 2, false, "###..."},
                        {"plain.wav", 22050, 1, false, "###..."},
                        {"fine.ogg", 48000, 1, true, "######"},
                        {"coarse.wav", 8000, 2, true, "######"}};
  int number = 0;
  for (const auto& [file, rate, channels, loop, tenths] : cases) {
    write_recording(assets.path / file, 0.3, rate, channels);
    speaker->play(++number, Channel::MUSIC, std::filesystem::path(file).stem(), loop, 0);
    EXPECT_EQ(next_tenths(6), tenths) << file;
    speaker->stop(number, 0);
  }
}

TEST_F(Loudspeaker, PlaysAStandInForWhatCantBeRead) {
  std::ofstream(assets.path / "broken.ogg") << "no sound";
  speaker->play(1, Channel::MUSIC, "broken", true, 0);
  // Points mean that something else than the hum was heard, since complete silence would not have
  // returned.
  EXPECT_EQ(next_tenths(3), "...");
}

TEST_F(Loudspeaker, IsAsLoudAsThePlayerWantsAlsoWhenAFadeIsOver) {
  write_recording(assets.path / "music.ogg", 1);
  speaker->play(1, Channel::MUSIC, "music", true, 0.2);
  speaker->set_volume(Channel::MUSIC, 0.1);
  // The fade ends after two of these six tenths; the low volume must still hold in the rest.
  EXPECT_EQ(next_tenths(6), "......");
  speaker->set_volume(Channel::MUSIC, 1);
  next_tenths(1);  // what was on its way
  EXPECT_EQ(next_tenths(3), "###");
  // After a few tenths of a ten-second fade the music is still nearly at full height, so just the
  // volume can make it this quiet.
  speaker->stop(1, 10);
  speaker->set_volume(Channel::MUSIC, 0.1);
  next_tenths(1);
  EXPECT_EQ(next_tenths(3), "...");
}

TEST_F(Loudspeaker, StopsOneOfTwoThoughItIsPaused) {
  write_recording(assets.path / "music.ogg", 1);
  for (const int number : {1, 2}) speaker->play(number, Channel::MUSIC, "music", true, 0);
  speaker->pause(1, true);
  speaker->stop(1, 0.5);
  // Mix_Playing counts paused channels too. The count of 1 shows that the paused one ended at once
  // and doesn't wait for a fade that can't go on.
  EXPECT_EQ(Mix_Playing(-1), 1);
  EXPECT_EQ(next_tenths(3), "###");
}

}  // namespace
