/*
 * Keeps the time of a secret room run and shows it on rolling strips. The scene's timer holds the
 * time, and each strip works out its digit from it. StartTimer calls roll, whose animation of the
 * seconds ends in tick, which saves the time, withdraws medals that are out of reach and rolls
 * again while the timer plays. SetTimer should come before StartTimer, so that the strips stand at
 * the saved time.
 */
#include "interface/int_timer_secret.h"

#include "interface/int_taskpanel_secret.h"
#include "platform/device.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_timer_secret {

using scene::Channel;

namespace {

constexpr char TIMER[] = "tmr_int_timer_secret";
constexpr double STEP = 24, ROLL_TIME = 0.3, TICK = 1;

// A strip begins and ends with a 0, so that it rolls the same way from 9 to 0 and from 0 to 1.
struct Strip {
  const char* name;
  int seconds, digits;  // what one of its digits is worth, and how many there are
  double first;         // where it stands at its upper 0

  // A 0 means the lower one. With first at 103 and 10 digits, 1 stands at 79, 9 at -113 and 0 at
  // -137.
  double stop(int digit) const { return first - STEP * (digit ? digit : digits); }
  // For 754 seconds the strip worth 60 gives 754 / 60 = 12, and 12 % 10 = 2.
  double target() const { return stop(int(GetTime()) / seconds % digits); }
  double now() const { return motion::Now(name, Channel::Y); }
};
constexpr Strip STRIPS[] = {{"spr_int_timer_scr_digit_1", 3600, 10, 103},
                            {"spr_int_timer_scr_digit_2", 600, 6, 54},
                            {"spr_int_timer_scr_digit_3", 60, 10, 103},
                            {"spr_int_timer_scr_digit_4", 10, 6, 54},
                            {"spr_int_timer_scr_digit_5", 1, 10, 103}};

bool is_running() { return scene::get(TIMER)->playing; }

void roll();

void tick() {
  secret::Record& run = game_data.secret;
  run.curr_time = GetTime();
  // A medal with seconds of 0 has no limit. The exchange clears the flag and returns its old
  // value, so the panel is updated only at the moment of loss.
  for (const secret::Medal& medal : secret::MEDALS)
    if (medal.seconds > 0 && run.curr_time >= medal.seconds && std::exchange(run.achiev_temp.*medal.won, false))
      int_taskpanel_secret::UpdateAchievpanel();
  if (is_running()) roll();
}

void roll() {
  for (const Strip& strip : STRIPS) {
    const double to = strip.target();
    // From the lower 0 to 1 the strip first jumps to its upper 0, which looks the same: it rolls
    // from 103 to 79 instead of back from -137.
    const double from = to == strip.stop(1) && strip.now() == strip.stop(0) ? strip.first : strip.now();
    if (strip.seconds == 10 && from != to) common_impl::PlayAudio("sfx", "secretroom/sfx/aud_timer1");
    // This strip is animated even if its digit stays, because its end is what drives the clock. It
    // rolls for 0.3 seconds and rests until 1.
    if (strip.seconds == 1)
      scene::animate(strip.name, Channel::Y, {{0, 0, from}, {ROLL_TIME, 0, to}, {TICK, 0, to}}, {.end = tick});
    else if (from != to)
      scene::animate(strip.name, Channel::Y, {{0, 0, from}, {ROLL_TIME, 0, to}});
  }
}

}  // namespace

void Init() { scene::set(TIMER, {.endless = true}); }
void WideScreenUpdate() { scene::set("int_timer_secret", {.x = device::wide_screen() ? -12.0 : 74.0}); }

void SetTimer() {
  // The time must be set first, as target() reads it.
  scene::set(TIMER, {.time = game_data.secret.curr_time});
  for (const Strip& strip : STRIPS) scene::set(strip.name, {.y = strip.target()});
}

void StartTimer() {
  // A second start would ring the bell again and restart the roll.
  if (is_running()) return;
  common_impl::PlayAudio("sfx", "secretroom/sfx/aud_bell_timer");
  scene::set(TIMER, {.playing = true});
  roll();
}

// The running second plays out; tick then saves the time and doesn't roll again.
void PauseTimer() { scene::set(TIMER, {.playing = false}); }
double GetTime() { return scene::get(TIMER)->time; }

}  // namespace int_timer_secret
