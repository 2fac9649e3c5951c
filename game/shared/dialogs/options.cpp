// The settings that all players share: how loud, how bright, and how the game shows itself.
#include <algorithm>

#include "platform/device.h"
#include "platform/sound.h"
#include "platform/store.h"
#include "shared/chapter.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace dialog {

namespace {

constexpr char WINDOW_NAME[] = "options";

// Plain function pointers, so the table can be constexpr; the lambdas in it must therefore capture
// nothing.
struct Check {
  const char* name;
  bool (*get)();
  void (*set)(bool);
};
// The names are parts of scene objects and also the parameters that come with a press. The last
// two checks are the reverse of the device's value: "cursor" is lit while the system cursor is
// off, and "perfmode" while the mode is 0, so switching it on passes false.
constexpr Check CHECKS[] = {
    {"fullscreen", device::full_screen, device::set_full_screen},
    {"widescreen", device::wide_screen, device::set_wide_screen},
    {"cursor", [] { return !device::system_cursor(); }, [](bool on) { device::set_system_cursor(!on); }},
    {"perfmode", [] { return device::performance_mode() == 0; }, [](bool on) { device::set_performance_mode(!on); }},
};

struct State {
  std::vector<Slider> sliders = {};
  bool sampling = false;      // a slider is dragged, and heard
  std::string changing = {};  // the check that is being switched
};
PerLevel<State> state;

// A click as it is touched, and a sample for as long as it is dragged.
Slider volume(const std::string& name, sound::Channel channel) {
  // For "sfx" this is assets/levels/common/ad_temp_sfx, while the click is the same for every
  // channel. Both are played on the slider's own channel, so they are heard as loud as that
  // channel is set.
  const std::string sample = "assets/levels/common/ad_temp_" + name;
  return {.name = "options_" + name,
          .length = 170,
          .get = [=] { return sound::volume(channel); },
          .set = [=](double share) { sound::set_volume(channel, share); },
          .press = [=] { sound::play(channel, "assets/levels/common/ad_temp_clk"); },
          .drag =
              [=] {
                // Drag is called again and again, but only the first call starts the sample. When
                // the sample ends by itself the flag falls, and the next movement starts it anew.
                if (std::exchange(state->sampling, true)) return;
                sound::play(channel, sample, {.end = [] { state->sampling = false; }});
              },
          .drop =
              [=] {
                // Cleared here as well, so that the next drag is heard even if this one was
                // dropped before the sample ended.
                state->sampling = false;
                sound::stop(sample);
              }};
}

// What tells the story below waits, and so does whoever speaks there.
void hold_story(bool on) {
  // Called with true by open and with false by close, so each step has to work in both directions.
  // Voices and flights are paused in any case; the video and the remaining sounds only while a
  // dialogue video is active.
  for (const auto& path : common_impl::GetAudio("voc")) sound::pause("assets/audio/" + path, on);
  scene::pause_flights(on);
  if (int_dialog_video::GetDialogVideoActive().empty()) return;
  scene::set("int_dialog_video", {.active = !on});
  sound::pause_all(on);
}

void show_check(const Check& check) { CheckLight("options_" + std::string(check.name), check.get()); }

// Decides both the label of the left button and where leave_chapter goes, so that the two agree.
bool leaves_to_extras() { return prg::current == "secret" || prg::current == "scr"; }

// The opening "game" means that a chapter lies below: the game is held, and the first and third
// buttons are offered. Any other opening shows just the second.
void open(const std::string& opening) {
  common::LogTrace(common::LOG_INFO, "the options open: " + opening);
  const bool in_game = opening == "game";
  OptionsRefresh();
  hold_story(true);
  ButtonsSet(WINDOW_NAME, {in_game, !in_game, in_game});
  scene::set("txt_dialog_options_button_left",
             {.text = leaves_to_extras() ? "str_dialog_options_left_extra" : "str_dialog_options_left"});
  // Sliders and checks are read from the device at each opening, so changes made elsewhere
  // meanwhile are shown.
  for (const Slider& slider : state->sliders) SliderShow(slider);
  for (const Check& check : CHECKS) show_check(check);
  if (in_game) HoldGame(true);
  port::Scale(false);
  // The credits button appears only in rm_credits, and not while something is being told there.
  // Input follows sight, so the hidden button can't be pressed.
  const bool credits = common::IsScreen("rm_credits") && !overlay::IsTelling();
  scene::set("dialog_options_button_credits", {.visible = credits, .input = credits});
}

// The log is sent first, while the secret room's level is still there to be called.
void leave_chapter() {
  if (prg::current == "secret") modules::Call("secretroom", "sendLog");
  common::LevelSwitch("menu", leaves_to_extras() ? "extra" : "game");
}

// Everything is saved before the ways part. With "left" the function returns early, so the hold on
// the game isn't released here while the level is being switched. Any other button, and the back
// key, which comes in as "right", lets the game go on.
void close(const std::string& button) {
  common::LogTrace(common::LOG_INFO, "the options close");
  hold_story(false);
  common::SaveProfiles();
  store::save_settings();
  common::UpdatePerformanceMode();
  common::DialogWindowHide(WINDOW_NAME);
  if (button == "left") return leave_chapter();
  HoldGame(false);
  port::Scale(true);
}

void switch_check(const std::string& name) {
  const auto check = std::find_if(std::begin(CHECKS), std::end(CHECKS), [&](const Check& c) { return c.name == name; });
  // A name that isn't in the table changes nothing.
  if (check == std::end(CHECKS)) return;
  // Set only for the length of the call below, so that code run by the switch can ask IsChanging
  // whether the player's press caused it.
  state->changing = name;
  check->set(!check->get());
  state->changing = "";
  // The light is read back from the device, so it shows what came of the switch and not what was
  // asked for.
  show_check(*check);
}

// A check leaves the window open, and the game mode opens its own window over it. All other
// buttons go through close, which saves the settings.
void press(const std::string& button, const std::string& parameter) {
  if (button == "check") return switch_check(parameter);
  if (button == "gamemode") return common::DialogWindowShow("gamemode", "options");
  close(button);
  if (button == "credits") common::MenuCredits();  // which has the last word on what the level may do
}

}  // namespace

void OptionsRefresh() {
  const std::string game = device::project_version(), machine = device::platform_version();
  // With game version 1.2 and platform version 3.4 this reads "1.2 3.4" on devices and "3.4/1.2"
  // elsewhere. It is set as raw because it is no key of a text.
  scene::set("txt_dialog_options_info", {.raw = port::InDevices() ? game + " " + machine : machine + "/" + game});
  const std::string mode = cmn::gamemode_types[game_data.gamemode];
  scene::set("txt_dialog_options_button_gamemode_mode", {.text = "str_dialog_" + mode});
}

void DisplayModeShow() {
  for (const Check& check : CHECKS) show_check(check);
}

// Between switches the stored name is empty, so no check of the table matches.
bool IsChanging(const std::string& check) { return state->changing == check; }

common::Dialog Options() {
  // Built anew for each level, and before the binding below, which goes through the list. Gamma
  // runs from 0.5 to 1.5 while a slider's share runs from 0 to 1, hence the shift by 0.5: a gamma
  // of 1 is a share of 0.5, which puts the handle at 105 of 210.
  state = {.sliders = {volume("sfx", sound::Channel::EFFECTS),
                       volume("env", sound::Channel::AMBIENCE),
                       volume("mus", sound::Channel::MUSIC),
                       volume("voc", sound::Channel::VOICE),
                       {.name = "options_gamma",
                        .length = 210,
                        .get = [] { return device::gamma() - 0.5; },
                        .set = [](double share) { device::set_gamma(share + 0.5); }}}};
  for (const Slider& slider : state->sliders) SliderBind(slider);
  return {.Open = [](const std::string& opening, scene::Point) { open(opening); },
          .ButtonMouseDown = press,
          .Close = [] { close("right"); }};
}

}  // namespace dialog
