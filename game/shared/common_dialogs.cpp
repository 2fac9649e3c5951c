// The dialog windows, the checks when the game starts that may open one, and the main menu's buttons.
#include "platform/device.h"
#include "platform/input.h"
#include "platform/sound.h"
#include "platform/store.h"
#include "shared/chapter.h"
#include "shared/common_state.h"
#include "shared/interface/mod_interface.h"
#include "shared/this_game.h"

namespace common {

// A dialog added under a name already in use replaces the earlier one.
void AddDialog(const std::string& name, Dialog dialog) { state->dialogs[name] = std::move(dialog); }

// The pointer leads into the table itself and is null for an unknown name, so callers test it
// before use.
const Dialog* FindDialog(const std::string& name) {
  const auto found = state->dialogs.find(name);
  return found == state->dialogs.end() ? nullptr : &found->second;
}

void DialogWindowShow(const std::string& dialog, const std::string& parameter, bool from_pointer) {
  // Read now and copied into the callback, so later movement of the pointer doesn't shift the
  // start. Without the pointer it is the middle of the 1024 x 768 view.
  const scene::Point start = from_pointer ? input::pointer() : scene::Point{512, 384};
  interface::WindowShow("wnd_dialog_" + dialog, {.shown = [=] {
                          // Looked up by name only when the callback runs, so a dialog replaced in
                          // the meantime opens in its new form. One without `Open` is passed over.
                          if (const Dialog* d = FindDialog(dialog); d && d->Open) d->Open(parameter, start);
                        }});
}

void DialogWindowHide(const std::string& dialog) { interface::WindowHide("wnd_dialog_" + dialog); }

void DialogButtonDown(const std::string& dialog, const std::string& button, const std::string& parameter) {
  LogTrace(LOG_INFO, "dialog " + dialog + ", button " + button);
  common_impl::PlayAudio("sfx", "aud_menu_click");
  if (const Dialog* d = FindDialog(dialog); d && d->ButtonMouseDown) {
    const auto act = d->ButtonMouseDown;  // it may replace the dialog
    act(button, parameter);
  }
}

// ---- Start checks, at the first opening of the main menu after the application's start

void StartChecks(std::function<void()> then) {
  // Reading and clearing the flag in one step lets the checks run once; later calls go straight on
  // to `then`.
  if (!std::exchange(state->cold_start, false)) return then();
  LogTrace(LOG_UNKNOWN, "checking whether full screen was forced");
  // Stored before any check begins, because the checks can stop at a window and SoundDeviceCheck
  // takes no continuation of its own.
  state->after_checks = std::move(then);
  state->is_enabled_show_window = true;
  if (device::full_screen_forced_at_start())
    DialogWindowShow("togglescreen");
  else
    SoundDeviceCheck();
}

void SoundDeviceCheck() {
  // A second call does nothing at all, so it doesn't set the profile again either.
  if (std::exchange(state->is_sounddevicechecked, true)) return;
  LogTrace(LOG_UNKNOWN, sound::has_device() ? "there is a sound device" : "there is no sound device");
  if (sound::has_device()) return ProfileSet(store::current());
  state->is_enabled_show_window = false;
  DialogWindowShow("common", "noaudio");  // its button sets the profile
}

void EnableShowWindow(bool on) { state->is_enabled_show_window = on; }
bool IsEnabledShowWindow() { return state->is_enabled_show_window; }

// ---- The main menu's buttons

void MenuPlay() {
  // Looks at "std" whichever story was played last. StartChapter sets `gamestart`, so a story
  // begun or won leads to "playchoice", and one with neither flag to the choice of mode.
  const CommonRecord& story = game_data.progress["std"].common;
  if (story.gamestart || story.gamewin)
    DialogWindowShow("playchoice", "", true);
  else
    DialogWindowShow("gamemode", "std", true);
}

void MenuOptions() { DialogWindowShow("options", "menu", true); }
// KeepProgress runs before the window opens, as its result picks the message: "quitunsaved" when
// it returns false.
void MenuQuit() { DialogWindowShow("common", KeepProgress() ? "quit" : "quitunsaved", true); }
void MenuProfile() { DialogWindowShow("profile", "", true); }
void MenuExtra() { GotoRoom("rm_extra"); }
void MenuAchievements() { GotoRoom("rm_achievements"); }
void MenuSneakPeak() { GotoRoom("rm_sequel"); }

void MenuCredits() {
  // Without a current room the credits are entered like any other room; otherwise they are entered
  // without the interface.
  if (GetCurrentRoom().empty()) return GotoRoom("rm_credits");
  common_impl::EnterRmWithoutInterface("rm_credits");
}

}  // namespace common
