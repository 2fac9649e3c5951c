/*
 * Opens and closes the dialogs that tell the story, each with its skip button, and reports
 * beginning and end on devices. Init binds a dialog's button. Close leaves its remaining work in
 * the shared state, to be run when the dialog has faded out, or by the next Open of that dialog if
 * it comes sooner.
 */
#include "shared/interface/telling.h"

#include <algorithm>
#include <map>

#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/interface/mod_interface.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace telling {

namespace {

constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.6};
constexpr double MARGIN = 10;  // around a label

struct State {
  bool skipped = false;                           // what is told now
  std::map<std::string, scene::Handler> closing;  // by dialog: what its closing has still to do
};
PerLevel<State> state;

std::string skip_button(const std::string& dialog) { return "obj_" + dialog + "_skip"; }
std::string skip_timer(const std::string& dialog) { return "tmr_" + dialog + "_skip"; }

// The label ends at the button's origin. In another language it may be longer than the button that is drawn.
void fit_skip_button(const std::string& dialog) {
  const auto button = scene::get(skip_button(dialog));
  if (!button) return;
  const scene::Size label = scene::drawn_size("txt_" + dialog + "_skip");
  const scene::Rect drawn = button->hit_rect;
  // Only the left edge gives way. Drawn from -100 and 110 wide, with a label of 150, left becomes
  // -160 and the width 170, so the right edge stays at 10.
  const double left = std::min(drawn.x, -label.width - MARGIN), height = std::max(drawn.height, label.height + MARGIN);
  scene::set(skip_button(dialog), {.hit_rect = scene::Rect{left, -height / 2, drawn.x + drawn.width - left, height}});
}

void closed(const std::string& dialog) {
  // Taken out of the map before it runs, so it runs once and may itself store new work for the
  // dialog.
  const auto rest = state->closing.extract(dialog);
  if (rest && rest.mapped()) rest.mapped()();
}

void report_end(const std::string& what) {
  // One flag serves all dialogs, so it is cleared here, or a skip would count for the next telling
  // too.
  const bool skipped = std::exchange(state->skipped, false);
  if (!port::InDevices()) return;
  device::analytics(analytics::TELLING_ENDED, {what, skipped ? "yes" : "no"});
  port::Unload(what);
}

}  // namespace

void Init(const std::string& dialog, std::function<void()> skip) {
  state->skipped = false;
  state->closing.erase(dialog);
  interface::BindButton(skip_button(dialog), std::move(skip), "txt_" + dialog + "_skip_focus");
}

void NoteSkip() { state->skipped = true; }

void Open(const std::string& dialog, const std::string& what, double skip_after, scene::Handler end) {
  // Has to come first: the old end is then reported before the new beginning, and the next Close
  // can't overwrite work still waiting.
  closed(dialog);          // the last one may still be fading out
  interface::PopupHide();  // the name of the item that has brought it on would lie over the words
  interface::DialogHide();
  if (port::InDevices()) device::analytics(analytics::TELLING_BEGUN, {what});
  const std::string skip = skip_button(dialog);
  // With 0 the button is seen at once but takes presses only after the fade; with 3 it comes that
  // long after the fade; a negative value never brings it.
  scene::set(skip, {.opacity = 1, .visible = skip_after == 0, .input = false});
  fit_skip_button(dialog);
  scene::set(dialog, {.input = true});
  interface::PartShow(dialog, FADE, [=] {
    if (skip_after == 0) scene::set(skip, {.input = true});
    if (skip_after > 0) motion::After(skip_timer(dialog), skip_after, [=] { interface::PartShow(skip); });
    if (end) end();
  });
}

void Close(const std::string& dialog, overlay::Kind kind, const std::string& what, scene::Handler end) {
  scene::set(skip_button(dialog), {.input = false});
  scene::set(skip_timer(dialog), {.playing = false});
  // Stored before the fade starts, so that Open can run it early; the fade's end then finds
  // nothing left to do.
  state->closing[dialog] = [=] {
    report_end(what);
    if (end) end();
  };
  interface::PartHide(dialog, FADE, overlay::Leave(kind, [=] { closed(dialog); }));
}

void BringForward(const std::string& dialog, const std::string& picture) {
  scene::attach(picture, dialog);
  scene::set(picture, {.depth = -1000, .opacity = 1, .visible = true, .active = true});
}

// `x` is meant for a width of 1024: at 1366, 900 becomes 1071.
void KeepRight(const std::string& button, double x) { scene::set(button, {.x = x + (device::app_width() - 1024) / 2}); }

}  // namespace telling
