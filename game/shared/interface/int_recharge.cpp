/*
 * Runs each button's recharge on a timer of its own, and reads the time left back from that timer.
 * Use starts a whole recharge through Reload, which either makes the button ready at once or
 * starts the timer that does so at its end. A change of game mode takes the share still left and
 * starts again from it with the new mode's length. The length that belongs to the running timer is
 * kept by button name, so that the share can be worked out later.
 */
#include "shared/interface/int_recharge.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "platform/device.h"
#include "platform/input.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_recharge {

namespace {

struct State {
  std::map<std::string, double> RELOAD_TIME_FULL;  // seconds, by button
};
PerLevel<State> state;

std::string timer(const Button& button) { return std::string("tmr_int_button_") + button.name + "_reload"; }

double full_time(const Button& button) {
  const bool casual = game_data.gamemode == CASUAL;
  if (game_data.gamemode == CUSTOM && game_data.gamemode_custom.*button.help)
    return game_data.gamemode_custom.*button.seconds;
  const std::string setting = device::setting(std::string(button.name) + "_time_" + (casual ? "casual" : "adv"));
  // Without a setting the base is 60 seconds. Casual halves whatever the base is, so 60 becomes
  // 30.
  return (setting.empty() ? 60 : atof(setting.c_str())) / (casual ? 2 : 1);
}

void become_ready(const Button& button) {
  int_recharge_impl::ChangeToStatic(button);
  if (interface::DialogGetText() == "hnt_not_ready") interface::DialogHide();
  if (button.help == SKIP.help) messages::send(SKIP_RECHARGED);
}

void press(const Button& button) {
  if (button.help == HINT.help) input::reset_pinch_zoom();  // it may point anywhere
  messages::send(button.message, Value::Map{{button.ready, GetTimeRemain(button) == 0}});
}

void update_game_mode(const Button& button) {
  int_recharge_impl::SetHardcore(button, !common_impl::IsAllowed(button.help));
  // GetTime is worked out before Reload stores the new length, so it still divides by the old one:
  // 30 of 60 seconds left is 0.5, which makes 45 in a mode of 90 seconds.
  if (game_data.gamemode != HARDCORE && GetTimeRemain(button) > 0) Reload(button, GetTime(button));
}

}  // namespace

void Init(const Button& button) {
  state->RELOAD_TIME_FULL.erase(button.name);
  int_recharge_impl::Init(button, [=] { press(button); });
  interface::Listen(common::GAME_MODE, [=](const Value&) { update_game_mode(button); });
  interface::Listen(messages::DEVELOPER_KEY, [=](const Value& parameters) {
    if (parameters["key"].integer() == button.developer_key) Reload(button, 0);
  });
}

void Reload(const Button& button, double share) {
  // Rounded down, so less than one second left counts as ready: a share of 0.01 of 60 seconds
  // gives 0.
  const double full = full_time(button), rest = std::floor(std::clamp(share, 0.0, 1.0) * full);
  scene::set(timer(button), {.playing = false});
  if (rest <= 0) return become_ready(button);
  state->RELOAD_TIME_FULL[button.name] = full;
  motion::After(timer(button), rest, [=] {
    if (*button.sound) common_impl::PlayAudio("sfx", button.sound);
    become_ready(button);
  });
  int_recharge_impl::ChangeToReload(button);
}

void Use(const Button& button) {
  int_recharge_impl::StartAnimReloadBegin(button);
  Reload(button, 1);
}

double GetTimeRemain(const Button& button) {
  const auto running = scene::get(timer(button));
  return running && running->playing ? running->time : 0;
}

double GetTimeFull(const Button& button) { return state->RELOAD_TIME_FULL[button.name]; }

double GetTime(const Button& button) {
  const double rest = GetTimeRemain(button);
  // The test comes first because a button that has never recharged has a full time of 0, which
  // must not be divided by.
  return rest > 0 ? rest / GetTimeFull(button) : 0;
}

}  // namespace int_recharge
