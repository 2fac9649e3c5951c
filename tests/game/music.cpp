// Which music is heard as time goes by.
#include "host/devices.h"
#include "host/sound.h"
#include "host/stand_ins/tones.h"
#include "levels/common/audio.h"
#include "platform/session.h"
#include "shared/modules.h"
#include "tests/game/game_fixture.h"

namespace {

using Music = Game;

// Lets simulated time run and asks which tracks are in the audio lists and which the host is
// really playing. Long stretches pass in one call, so turns of a minute or more can be checked.
bool heard(const std::string& path) { return host::playing("assets/audio/" + path); }

TEST_F(Music, OfASearchTakesTurns) {
  std::string tracks;
  common_impl::StopMusEnv();
  common_impl::PlayMusEnvHO(2);
  // The seconds add up to 87, 89, 158 and 160. Track 2 must give way to 1 between the first two,
  // and 1 to 2 between the last two.
  for (const double seconds : {87, 2, 69, 2}) {
    pass(seconds);
    // The size of the literal counts its closing zero, so it is 15 for 14 letters. That skips the
    // separator after "aud_ho" and takes the digit.
    tracks += common_impl::GetAudio("mus_env").back().substr(sizeof "mus_env/aud_ho", 1);
  }
  EXPECT_EQ(tracks, "2112");
}

TEST_F(Music, WithoutRecordingsIsHeardUntilTheNextPieceBegins) {
  std::string piece;
  double since = 0;
  common_impl::PlayMusEnv();
  for (int second = 0; second < 3000; ++second) {
    const std::string now = common_impl::GetAudio("mus_env").back();
    // The exchange hands back the former name, so the clock starts again whenever the piece has
    // changed, also in the first round.
    if (std::exchange(piece, now) != now) since = host::now();
    double loudest = 0;
    const host::Tone tone = host::tone_of(piece, sound::Channel::MUSIC, false);
    // Looks through one second of the tone, from the point the piece has reached, in steps fine
    // enough to meet its peaks.
    for (double t = host::now() - since; t < host::now() - since + 1; t += 0.0017)
      loudest = std::max(loudest, std::abs(tone.at(t)));
    ASSERT_TRUE(heard(piece) && loudest > 0.01) << piece << " after " << host::now() - since << " s: " << loudest;
    pass(1);
  }
}

TEST_F(Music, ThatIsNotToBeReplayedStartsOnlyWhenItIsNotHeard) {
  const common_impl::Track track = {.path = "mus_env/aud_ho_mus_env", .time = 10, .not_replay = true};
  common_impl::PlayMusEnv(track);
  common_impl::StopAudio("mus_env", track.path);  // as a search's panel does when it leaves
  common_impl::PlayMusEnv(track);
  // The track was just stopped and started again, yet it must be listed once.
  EXPECT_EQ(common_impl::GetAudio("mus_env"), std::vector{track.path});
  pass(6);
  common_impl::PlayMusEnv(track);
  // Twelve seconds have passed, more than its ten. Had the call halfway begun the turn anew, four
  // would still be left.
  pass(6);
  EXPECT_NE(common_impl::GetAudio("mus_env"), std::vector{track.path}) << "its turn has been drawn out";
}

TEST_F(Music, OfACollectionRoomPlaysOnUntilItIsLeft) {
  common::GotoRoom("rm_achievements", false);
  pass(600);
  EXPECT_TRUE(heard("mus_env/aud_ho_mus_env"));
  common::GotoRoom("rm_hall");
  pass(2);
  EXPECT_FALSE(heard("mus_env/aud_ho_mus_env"));
}

TEST_F(Music, ChosenFromTheListStartsAnewAlsoWhenItPlaysAlready) {
  session::switch_level("menu", "extra");
  pass(2);
  const std::string background = common_impl::GetAudio("mus").at(0);
  struct : host::Devices {
    std::string started;
    void play_sound(int, sound::Channel, const std::string& path, bool, double) override { started = path; }
  } speakers;
  host::devices = &speakers;
  // The button's name ends in the last character of the track that plays already.
  host::call(scene::handler(std::string("btn_extra_music_") + background.back(), &scene::Change::press));
  host::devices = &host::NO_DEVICES;
  EXPECT_EQ(speakers.started, "assets/audio/" + background);
  pass(5);
  EXPECT_TRUE(heard(background));
}

TEST_F(Music, CanBeStartedBySceneData) {
  modules::Call("common.PlaySoundTrack assets/audio/rain 1 0.5");
  pass(600);
  EXPECT_TRUE(heard("rain"));
}

}  // namespace
