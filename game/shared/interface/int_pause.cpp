/*
 * Shows and hides the pause overlay on messages from the game and, on devices, from the app as
 * well. On devices a pause also holds the level, silences the sound and stops the dialogs that are
 * running. Hide undoes these and wakes only the dialogs that Show stopped.
 */
#include "shared/interface/int_pause.h"

#include <set>
#include <string>

#include "platform/device.h"
#include "platform/scene.h"
#include "platform/sound.h"
#include "shared/interface/hud.h"
#include "shared/interface/widget.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_pause {

namespace {

constexpr char OVERLAY[] = "obj_int_pause_pause";

// They go on while the level is frozen, unless they are stopped themselves.
constexpr const char* DIALOGS[] = {"int_dialog_character", "int_dialog_story", "int_dialog_video"};

struct State {
  std::set<std::string> stopped;
};
PerLevel<State> state;

void stop_dialogs() {
  for (const char* dialog : DIALOGS) {
    const auto object = scene::get(dialog);
    // Dialogs that aren't active are left out, or Hide would wake one that nobody had opened. A
    // second Show finds the stopped ones inactive and keeps them in the set.
    if (!object || !object->active) continue;
    scene::set(dialog, {.active = false});
    state->stopped.insert(dialog);
  }
}

}  // namespace

void Init() {
  interface::Listen(messages::PAUSE_SHOW, [](const Value&) { Show(); });
  interface::Listen(messages::PAUSE_HIDE, [](const Value&) { Hide(); });
  if (!port::InDevices()) return;
  interface::Listen(messages::APP_PAUSED, [](const Value&) { Show(); });
  interface::Listen(messages::APP_RESUMED, [](const Value&) { Hide(); });
}

void Show() {
  if (device::in_editor()) return;
  scene::stop(OVERLAY, scene::Channel::OPACITY);  // or the end of an earlier fade would hide it
  // Off devices the level isn't held, and the overlay takes the presses instead.
  scene::set(OVERLAY, {.opacity = 1, .visible = true, .active = true, .input = !port::InDevices()});
  if (!port::InDevices()) return;
  hud::HoldLevel(hud::PAUSE, true);
  sound::pause_all(true);
  stop_dialogs();
}

void Hide() {
  if (device::in_editor()) return;
  interface::PartHide(OVERLAY);
  if (!port::InDevices()) return;
  hud::HoldLevel(hud::PAUSE, false);
  sound::pause_all(false);
  // The set is emptied as it is read, so a second Hide wakes nothing.
  for (const auto& dialog : std::exchange(state->stopped, {})) scene::set(dialog, {.active = true});
}

}  // namespace int_pause
