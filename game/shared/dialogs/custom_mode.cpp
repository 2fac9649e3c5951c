// The game mode that the player makes himself: which helps there are, and how fast the buttons recharge.
#include "shared/dialogs/dialogs.h"

namespace dialog {

namespace {

// clang-format off
constexpr std::pair<const char*, bool CustomMode::*> SWITCHES[] = {
  {"skip", &CustomMode::skip},         {"hint", &CustomMode::hint},         {"cursor", &CustomMode::cursor},
  {"plus_inv", &CustomMode::plus_inv}, {"tutorial", &CustomMode::tutorial}, {"sparkle_area", &CustomMode::sparkle_area},
  {"tasks", &CustomMode::tasks},       {"text", &CustomMode::text},         {"sparkle_ho", &CustomMode::sparkle_ho}};
// clang-format on

constexpr double SHORTEST = 15, LONGEST = 90;  // seconds

// Turns seconds into a share of the slider's way and back: 15 gives 0, 30 gives 15 / 75 = 0.2, and
// a share of 0.5 gives 52.5. The record is looked up at each call, so a slider made once also
// serves a profile loaded later.
Slider recharge(const char* name, double CustomMode::*seconds) {
  return {.name = std::string("gamemode_custom_") + name,
          .length = 218,
          .get = [=] { return (game_data.gamemode_custom.*seconds - SHORTEST) / (LONGEST - SHORTEST); },
          .set = [=](double share) { game_data.gamemode_custom.*seconds = SHORTEST + share * (LONGEST - SHORTEST); }};
}
const Slider SLIDERS[] = {recharge("hint", &CustomMode::hint_value), recharge("skip", &CustomMode::skip_value)};

void show() {
  for (const auto& [name, help] : SWITCHES)
    CheckLight(std::string("gamemode_custom_") + name, game_data.gamemode_custom.*help);
  for (const Slider& slider : SLIDERS) SliderShow(slider);
}

// The switches and sliders have already written to game_data, so there is nothing to call off
// here; closing only puts the changes into effect.
void close() {
  common::DialogWindowHide("gamemode_custom");
  common::UpdateGameMode();
}

void press(const std::string& button, const std::string& parameter) {
  if (button != "check") return close();
  for (const auto& [name, help] : SWITCHES)
    if (name == parameter) game_data.gamemode_custom.*help ^= true;
  show();
}

}  // namespace

common::Dialog CustomMode() {
  // The handles are bound once, but their places are set at every opening, as the record may have
  // changed since.
  for (const Slider& slider : SLIDERS) SliderBind(slider);
  return {.Open = [](const std::string&, scene::Point) { show(); }, .ButtonMouseDown = press, .Close = close};
}

}  // namespace dialog
