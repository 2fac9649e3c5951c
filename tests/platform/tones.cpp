// What stands in for a sound tells the player the right thing.
#include "host/stand_ins/tones.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

namespace {

using enum sound::Channel;

// Checks that host::tone_of picks the fitting kind of tone from a sound's name and channel, and
// that the tone can be listened to. Both tests go through CASES: one compares the kind, the other
// samples the tone over time with loudest().
struct Case {
  const char* name;
  sound::Channel channel;
  const char* kind;
};
// Most of these hold a word that would mislead.
constexpr Case CASES[] = {{"aud_use_spongeext_atticwindowext", EFFECTS, "success"},
                          {"aud_use_paperext_jamesatticext", EFFECTS, "success"},
                          {"aud_qz_use_key", EFFECTS, "rattle"},
                          {"aud_right_mg_conversation", EFFECTS, "success"},
                          {"aud_wrong_mg_conversation", EFFECTS, "refusal"},
                          {"aud_clk_wrong", EFFECTS, "refusal"},
                          {"aud_ho_prediction_win", EFFECTS, "triumph"},
                          {"aud_new_task", EFFECTS, "notice"},
                          {"aud_see_attic_open_doors", EFFECTS, "swell"},
                          {"aud_see_concerthall_angry_ghosts", EFFECTS, "dread"},
                          {"aud_move_clock_chapel", EFFECTS, "slide"},
                          {"aud_clk_point_of_walk_mg_road", EFFECTS, "click"},
                          {"aud_clk_note_5", EFFECTS, "note"},
                          {"aud_steam_loop_rm_cellar", EFFECTS, "hiss"},
                          {"aud_hotelroof_env", AMBIENCE, "wind"},
                          {"aud_catacombs_env", AMBIENCE, "drips"},
                          {"aud_zz_waterfall_env", AMBIENCE, "water"},
                          {"aud_lobby3_env", AMBIENCE, "hum"},
                          {"aud_scary2_mus", MUSIC, "dread"},
                          {"aud_track3_mus_env", MUSIC, "music"}};

// Samples from the start up to but not including the end, about 21,000 times for three seconds. It
// takes the absolute value, so a swing below zero counts as much as one above; an empty span gives
// 0.
double loudest(const host::Tone& tone, double from, double to) {
  double peak = 0;
  for (double t = from; t < to; t += 1 / 7001.0) peak = std::max(peak, std::abs(tone.at(t)));
  return peak;
}

TEST(Tones, FollowFromTheName) {
  for (const auto& [name, channel, kind] : CASES)
    EXPECT_EQ(host::tone_of(std::string("assets/audio/level1/") + name, channel, false).kind, kind) << name;
}

TEST(Tones, AreHeardWithoutBlaringAndEndWithoutACrack) {
  for (const auto& [name, channel, kind] : CASES) {
    const host::Tone once = host::tone_of(name, channel, false), looped = host::tone_of(name, channel, true);
    EXPECT_GT(loudest(once, 0, 3), 0.02) << name;
    EXPECT_LT(loudest(once, 0, 3), 0.6) << name;
    // Begins 2 ms before the end and goes on 50 ms past it, so the tone must have faded out by
    // then and stay silent afterwards.
    EXPECT_LT(loudest(once, once.seconds - 0.002, once.seconds + 0.05), 0.01) << name;
    // Only the ambience is tried as a loop, where it mustn't have died away after 3600 seconds.
    if (channel == AMBIENCE) {
      EXPECT_GT(loudest(looped, 3600, 3603), 0.02) << name << " after an hour";
    }
  }
}

}  // namespace
