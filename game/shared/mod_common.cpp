/*
 * Starts the menu or a level: loads the texts and the scene that levels have in common, sets the
 * shared modules up afresh and hands over to the function that was registered for the chapter with
 * AddChapter. The first start also subscribes to the events and, when a level is named, sees to
 * its profile. On Android the start stops before the modules are set up if the pictures aren't
 * there yet. Beside this stand small helpers for object names, for copying an object's settings
 * and for the developers' log.
 */
#include "shared/mod_common.h"

#include "platform/device.h"
#include "platform/input.h"
#include "platform/sound.h"
#include "platform/texts.h"
#include "shared/chapter.h"
#include "shared/common_state.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common {

namespace {

constexpr char LOADING[] = "spr_common_loading";
constexpr char LEVEL_SCENE[] = "levels/common/level";  // what every level's scene holds

// By level name; a second AddChapter under the same name replaces the first.
std::map<std::string, void (*)(const std::string&)> chapters;

void show_loading(bool on) { scene::set(LOADING, {.opacity = double(on), .visible = on, .active = on, .input = on}); }

// Android keeps the pictures in a file of its own, which may still be on its way. The platform starts anew once it is
// there.
bool data_is_there() {
  if (device::platform() != "android") return true;
  const std::string answer = device::expansion_state();
  device::trace("expansion data: " + answer);
  if (answer == "ready") show_loading(false);
  // Only these two answers hold the start back; with any other it goes on.
  if (answer != "download" && answer != "error") return true;
  scene::attach(LOADING, "level");
  show_loading(true);
  if (answer == "download") {
    input::set_multitouch(false);
    input::set_pinch_zoom(false);
  }
  return false;
}

// Must run before the chapter's own start: interface::Init ends the old subscriptions and makes
// the root that widgets are attached to.
void init() {
  ++levels_started;
  subroom::Init();
  interface::Init();
  common_impl::Init();
  dialog::Init();
  scene::create(scene::Kind::NODE, "cmn_timers", {}, "level");
}

}  // namespace

void AddChapter(const std::string& level, void (*start)(const std::string&)) { chapters[level] = start; }
bool IsChapter(const std::string& level) { return chapters.contains(level); }

void Start(const std::string& level, const std::string& parameter) {
  texts::load("assets/strings");
  texts::load("assets/strings_ce");
  scene::load(LEVEL_SCENE);
  // Comes before SubscribeEvents, so a start that is held back here doesn't use up the first one.
  if (!data_is_there()) return;
  const bool first = SubscribeEvents();
  if (first) dialog::ForgetNews();
  init();
  // An empty name stands for the menu and skips this.
  if (first && !level.empty()) ProfileForLevel();
  const auto chapter = chapters.find(level.empty() ? "menu" : level);
  if (chapter != chapters.end()) return chapter->second(parameter);
  device::warn("no chapter " + level);
  // Runs the whole start again, now for the menu, which must have been added as a chapter.
  Start("menu", "game");
}

void PlaySoundTrack(const std::string& path, bool loop, double fade) {
  sound::play(sound::Channel::EFFECTS, path, {.loop = loop, .fade_in = fade});
}

// obj_play_big gives obj here and play_big in GetObjectName: only the first underscore counts.
std::string GetObjectPrefix(const std::string& name) {
  const size_t underscore = name.find('_');
  return underscore == name.npos ? "" : name.substr(0, underscore);
}

std::string GetObjectName(const std::string& name) {
  const size_t underscore = name.find('_');
  return underscore == name.npos ? "" : name.substr(underscore + 1);
}

// Copied field by field, so a new field of scene::Change has to be added here too, or the copy
// goes without it.
std::optional<scene::Change> GetObjParamsForSet(const std::string& object) {
  const auto o = scene::get(object);
  if (!o) return {};
  scene::Change all = {.x = o->x,
                       .y = o->y,
                       .depth = o->depth,
                       .angle = o->angle,
                       .scale_x = o->scale_x,
                       .scale_y = o->scale_y,
                       .opacity = o->opacity,
                       .visible = o->visible,
                       .active = o->active,
                       .input = o->input,
                       .tint = o->tint,
                       .offset_x = o->offset_x,
                       .offset_y = o->offset_y,
                       .additive = o->additive,
                       .draggable = o->draggable,
                       .hit_rect = o->hit_rect,
                       .clip_rect = o->clip_rect,
                       .picture = o->picture,
                       .clip = o->clip,
                       .playing = o->playing,
                       .frame = o->frame,
                       .time = o->time,
                       .endless = o->endless,
                       .text = o->text};
  const auto [raw, font] = scene::lettering(object);
  if (!raw.empty()) all.raw = raw;  // else it would take the place of the text
  all.font = font;
  return all;
}

void LogTrace(LogLevel level, const std::string& text) {
  // In the order of LogLevel, which starts at 1: LOG_WARNING is 4 and takes entry 3. All are
  // padded to 15 characters, so that the texts line up.
  constexpr const char* PREFIXES[] = {"[ cmn.UNKNOWN ]", "[ cmn.INFO ]   ", "[ cmn.MESSAGE ]", "[ cmn.WARNING ]",
                                      "[ cmn.ERROR ]  "};
  // LOG_INFO is dropped even in a developer build inside the editor.
  if (level == LOG_INFO || !device::developer_build() || !device::in_editor()) return;
  device::trace(PREFIXES[level - 1] + std::string(" || ") + text);
}

}  // namespace common
