// The panel's frame: its buttons, and what it tells of the running game.
#include "developer/panel/panel.h"

#include <algorithm>
#include <cstdio>

#include "developer/panel/console.h"
#include "developer/panel/lists.h"
#include "developer/panel/review.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/sound.h"
#include "shared/chapter.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/widget.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace cheater {

namespace {

constexpr char ROOT[] = "cheater", FPS_TIMER[] = "tmr_cheater_fps", SUBROOM[] = "txt_cheater_current_subroom";
constexpr double SUBROOM_DELAY = 0.625, FPS_EVERY = 0.2, VOLUME = 0.7, LABEL_WIDTH = 156;

struct State {
  const Kit* kit = nullptr;
  bool onScreen = false;
  bool is_ipad = false;  // the buttons are tall enough for a finger
  bool sound_is_on = true;
};
PerLevel<State> state;

void HandleAltF1() {
  const bool on = state->onScreen = !state->onScreen;
  scene::set(ROOT, {.visible = on, .active = on, .input = on});
}

void UpdateRoom(const std::string& room) {
  SetLine("txt_cheater_current_room", room, LABEL_WIDTH);
  scene::set(SUBROOM, {.raw = ""});
}

void StartUpdateSubroom(const std::string& zz) {
  motion::After("tmr_cheater_subroom", SUBROOM_DELAY, [zz] { SetLine(SUBROOM, zz, LABEL_WIDTH); });
}

void ShowFPS(bool running) {
  char label[32];
  std::snprintf(label, sizeof label, "fps: %.1f", device::frame_rate());
  scene::set("txt_cheater_current_fps", {.raw = label});
  scene::set(FPS_TIMER, {.playing = running, .time = FPS_EVERY, .end = [running] { ShowFPS(running); }});
}

void ButDown() {
  const std::string project = device::project_version();
  scene::set("txt_cheater_current_version",
             {.raw = "ver: " + device::platform_version() + " / " + (project.empty() ? "unknown" : project)});
  ShowFPS(!scene::get(FPS_TIMER).value_or(scene::Properties()).playing);
  for (const char* group : {"cheater_progress", "cheater_room"}) Show(group, !cmn::is_inmenunow);
}

void HeightChange() {
  const double h = state->is_ipad ? 30 : 10;  // half a button's
  for (const std::string list : LISTS) {
    scene::set("spr_cheater_" + list + "_back", {.scale_y = h});
    scene::set("cheater_" + list + "_back", {.y = h});
    scene::set("cheater_" + list + "_list", {.y = h + 10});
  }
  for (const char* button :
       {"spr_cheater_progress_check_back", "spr_cheater_progress_step", "spr_cheater_console_clear",
        "spr_cheater_console_keyboard", "spr_cheater_mode_back", "spr_cheater_skip_back", "spr_cheater_sound_back"})
    scene::set(button, {.scale_y = h});
  for (const char* group : {"cheater_progress_check", "cheater_console_clear", "cheater_console_keyboard"})
    scene::set(group, {.y = -h - 10});
  scene::set("spr_cheater_but", {.y = h, .scale_y = h});
  scene::set("cheater_buttons", {.y = h - 10});
}

void ChangeMode() {
  state->is_ipad = !state->is_ipad;
  HeightChange();
}

void SoundOnOff() {
  using sound::Channel;
  state->sound_is_on = !state->sound_is_on;
  for (const Channel channel : {Channel::EFFECTS, Channel::AMBIENCE, Channel::MUSIC, Channel::VOICE})
    sound::set_volume(channel, state->sound_is_on ? VOLUME : 0);
}

// The look alone: mode, skip or sound.
void ControlButtons(const std::string& control, bool enabled) {
  const double light = enabled ? 1 : 0.5;
  scene::set("spr_cheater_" + control + "_back", {.tint = scene::Colour{light, light, light}});
}

// Without the rest of the panel, its button shows under the pointer only.
void ButMouseOver(bool on) {
  input::set_cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);
  if (!scene::get("cheater_content")->visible) scene::set("spr_cheater_but", {.opacity = double(on)});
}

void InitButtons() {
  scene::set("spr_cheater_but",
             {.press = ButDown, .enter = [] { ButMouseOver(true); }, .leave = [] { ButMouseOver(false); }});
  BindButton("spr_cheater_progress_step", [] { ProgressStep(GetKit().marking); });
  BindButton("spr_cheater_mode_back", ChangeMode, BACK_RED);
  BindButton("spr_cheater_skip_back", SkipVideo, BACK_RED);
  BindButton("spr_cheater_sound_back", SoundOnOff, BACK_RED);
}

}  // namespace

Module InitPanel(const Kit& kit) {
  state->kit = &kit;
  scene::load("shared/cheater/cheater");
  InitButtons();
  InitLists();
  InitKeyboard();
  InitReviewMode();
  HeightChange();
  ButDown();
  UpdateRoom(room::GetCurrent());
  interface::Listen(messages::PANEL_OPEN_KEY, [](const Value&) { HandleAltF1(); });
  interface::Listen(messages::PANEL_KEY, [](const Value& pressed) { GetKit().HotKey(pressed["key"].integer()); });

  Module m = {"cheater"};
  m["UpdateRoom"] = [](const Arguments& a) { UpdateRoom(a(0)); };
  m["StartUpdateSubroom"] = [](const Arguments& a) { StartUpdateSubroom(a(0)); };
  m["ControlButtons"] = [](const Arguments& a) { ControlButtons(a(0), a(1) == "1"); };
  m["is_progress_executing_now"] = is_progress_executing_now;
  m["has_completed_any"] = has_completed_any;
  return m;
}

const Kit& GetKit() { return *state->kit; }

void SkipVideo() { int_dialog_video::SkipClick(); }

void BindButton(const scene::Name& button, scene::Handler press, double red) {
  const auto hover = [=](bool on) {
    input::set_cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);
    SetRed(button, on ? 0 : red);
  };
  scene::set(button, {.press = std::move(press), .enter = [=] { hover(true); }, .leave = [=] { hover(false); }});
}

void SetRed(const scene::Name& name, double red) {
  if (const auto object = scene::get(name))
    scene::set(name, {.tint = scene::Colour{red, object->tint.g, object->tint.b}});
}

void SetLine(const scene::Name& text, const std::string& words, double width) {
  scene::set(text, {.raw = words});
  scene::set(text, {.scale_x = width / std::max(width, scene::drawn_size(text).width)});
}

void Show(const scene::Name& name, bool on) { scene::set(name, {.visible = on, .input = on}); }

}  // namespace cheater
