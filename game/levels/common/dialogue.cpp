#include "levels/common/dialogue.h"

#include <map>

#include "platform/device.h"
#include "shared/cmn.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/motion.h"

namespace common_impl {

void InitDialogue();

namespace {

constexpr char VOICES[] = "aud_voices_mus_env";          // a murmur, over the sounds of the place
constexpr double FADE = 0.3, VOICES_FADE = 2.5, SILENT_LIGHT = 0.4;

constexpr const char* HUD[] = {
  "int_inventory", "int_button_hint", "int_button_map", "int_button_menu", "int_button_guide", "int_achievements",
  "int_button_collectibles", "int_button_collectibles2", "int_button_all_collectibles", "int_button_portrait"};

struct State {
  Dialogue dialogue;
  std::string name;                                      // lobby_jessica_1; "": nobody talks
  int line = 0;
};
State state;

std::string video(int line) { return "vid_" + state.name + "_" + std::to_string(line) + "_voc"; }

// Each figure is seen as in its next line. Only the one who speaks moves, and comes forward.
void move_figures() {
  std::map<std::string, int> seen;                       // by figure
  for (int n = 1; n <= state.dialogue.lines; ++n)
    if (scene::exists(video(n)))
      if (int& line = seen[scene::parent(video(n))]; line < state.line) line = n;
  for (int n = 1; n <= state.dialogue.lines; ++n) {
    scene::stop(video(n));
    if (scene::exists(video(n))) scene::set(video(n), {.opacity = double(seen[scene::parent(video(n))] == n)});
  }
  if (!scene::exists(video(state.line))) return;
  scene::play(video(state.line));
  for (const auto& [figure, line] : seen) {
    const bool speaks = line == state.line;
    const double light = speaks ? 1 : SILENT_LIGHT;
    scene::set(figure, {.depth = speaks ? 10.0 : 1.0, .tint = scene::Colour{light, light, light}});
    motion::To(figure, scene::Channel::SCALE, speaks ? 1.05 : 1, FADE);
  }
}

void show_line() {
  const std::string line = state.name + "_" + std::to_string(state.line);
  const auto& icons = state.dialogue.icons;
  const size_t i = size_t(state.line) - 1;
  StopAllVoc();
  PlayAudio("voc", game_data.current().common.chapter + "/voc/aud_" + line + "_voc");
  move_figures();
  interface::DialogCharacterShow(state.dialogue.name, {"str_" + line, i < icons.size() ? icons[i] : ""}, !state.dialogue.no_skip);
  if (const auto tell = state.dialogue.on_line) tell(state.line);
}

void fade_away(double opacity) {
  for (const auto& object : state.dialogue.away) motion::Fade(object, opacity, FADE);
}

// The end may start another dialogue.
void finish() {
  const auto [dialogue, name, line] = std::exchange(state, {});
  InterfaceSetVisible(true);
  PlayMusEnv();
  StopAudio("env", VOICES, VOICES_FADE);
  scene::detach("dlg_" + name);
  Lock(false);
  SetEventDone("dlg_" + name);
  cmn::CallEventHandler("dlg_" + name + "_end");
  if (dialogue.end) dialogue.end();
}

void close() {
  StopAllVoc();
  interface::DialogCharacterHide();
  Lock(true);
  fade_away(1);
  motion::Fade(int_dialog_character::STAGE, 0, FADE, finish);
}

}

void InitDialogue() { state = {}; }

void DialogCharacterStart(const Dialogue& dialogue) {
  if (!state.name.empty() || !interface::Has("int_dialog_character")) return;
  state = {dialogue, common::GetObjectName(room::GetCurrent()) + "_" + dialogue.name};
  const std::string figures = "dlg_" + state.name;
  InterfaceSetVisible(false);
  Lock(true);
  StopMusEnv();
  PlayAudio("env", VOICES, {.loop = true, .fade = VOICES_FADE});
  scene::attach(figures, int_dialog_character::STAGE);
  scene::set(figures, {.opacity = 1, .visible = true, .active = true});
  scene::set(int_dialog_character::STAGE, {.opacity = 0});
  motion::Fade(int_dialog_character::STAGE, 1, FADE, [] { Lock(false); });
  fade_away(0);
  DialogCharacterContinueClick();
}

void DialogCharacterContinueClick() {
  if (state.line++ < state.dialogue.lines) show_line();
  else close();
}

void DialogCharacterSkipClick() { close(); }

int DialogLines(const std::string& dialogue) {
  int lines = 0;
  while (device::has_text("str_" + dialogue + "_" + std::to_string(lines + 1))) ++lines;
  return lines;
}

std::string GetCurrentDialogue() { return state.name.empty() ? "" : "dlg_" + state.name; }

void InterfaceSetVisible(bool on) {
  for (const char* widget : HUD) {
    if (!interface::Has(widget)) continue;
    scene::set(widget, {.visible = true, .input = on});
    motion::Fade(widget, on, on ? 0 : FADE);
  }
}

}
