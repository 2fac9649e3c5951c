/*
 * Keeps a stack of open windows over one shared backdrop. Show puts a window on top and shades the
 * one below, and Hide takes it out and lights the one below again if it was the top one. The first
 * window brings up the backdrop and enters the overlay, and the last to go ends both. The list
 * changes at once while the animations run on, so a window counts as closed from the moment Hide
 * is called. Input is given back only at the end of an animation.
 */
#include "shared/interface/int_window.h"

#include <algorithm>
#include <map>
#include <vector>

#include "platform/device.h"
#include "platform/input.h"
#include "platform/scene.h"
#include "shared/interface/int_tutorial.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_window {

using scene::Channel;

namespace {

constexpr char WIDGET[] = "int_window", HUB[] = "int_window_hub", BACK[] = "spr_int_window_blackback";
constexpr double SHOW_ANIM_TIME = 0.3, BLACKBACK_ALPHA = 0.6, SHADE_RGB = 0.5;

struct State {
  std::vector<std::string> windows;          // from the bottom
  std::map<std::string, scene::Point> from;  // where each came from, and goes back to
};
PerLevel<State> state;

void tint(const std::string& window, double from, double to, scene::Handler end = {}) {
  scene::animate(window, Channel::TINT, {{0, 0, from, from, from}, {SHOW_ANIM_TIME, 0, to, to, to}},
                 {.end = std::move(end)});
}

// It takes input only once nothing of it moves any more.
void move(const std::string& window, scene::Point from, scene::Point to, bool grow, scene::Handler end) {
  // These are the values at the start and at the end: 0 and 1 for a window that grows, 1 and 0 for
  // one that goes.
  const double hidden = !grow, shown = grow;
  const int curve = grow ? 2 : 1;
  scene::animate(window, Channel::POSITION, {{0, 0, from.x, from.y}, {SHOW_ANIM_TIME, 0, to.x, to.y}},
                 {.end = std::move(end)});
  scene::animate(window, Channel::SCALE, {{0, 0, hidden}, {SHOW_ANIM_TIME, 0, shown}});
  // The middle value is 0 both ways. A growing window stays unseen for the first 0.15 seconds and
  // fades in over the rest; one that goes has faded out by then and shrinks unseen.
  scene::animate(window, Channel::OPACITY,
                 {{0, curve, hidden}, {SHOW_ANIM_TIME / 2, curve, 0}, {SHOW_ANIM_TIME, curve, shown}});
}

void close_top() {
  // Skips the 11 characters of the prefix; sizeof also counts the closing null, hence the -1. The
  // limit keeps substr from throwing when no window is open or the name is shorter.
  const std::string window = GetTop(), dialog = window.substr(std::min(window.size(), sizeof "wnd_dialog_" - 1));
  const common::Dialog* known = common::FindDialog(dialog);
  if (const auto close = known ? known->Close : nullptr)
    close();
  else
    Hide(window);
}

}  // namespace

void Init() {
  scene::create(scene::Kind::NODE, HUB, {.depth = motion::Now(WIDGET, Channel::DEPTH)}, scene::parent(WIDGET));
}

void Show(const std::string& window, const interface::WindowOptions& options) {
  if (!scene::exists(window)) return device::warn("no window " + window);
  if (!IsShown(window)) {
    scene::set(window, {.visible = true, .active = true, .input = false, .tint = scene::Colour{}});
    if (state->windows.empty()) {
      overlay::Come(overlay::WINDOW, {close_top});
      input::empty_hand();  // what it holds would hang before the window
      scene::set(BACK, {.visible = true, .active = true, .input = true});
      scene::attach(BACK, HUB);
      scene::animate(BACK, Channel::OPACITY, {{0, 0, 0}, {SHOW_ANIM_TIME, 0, BLACKBACK_ALPHA}});
    } else {
      // The window below loses its input at once, not when its shading is done.
      scene::set(state->windows.back(), {.input = false});
      tint(state->windows.back(), 1, SHADE_RGB);
    }
    scene::attach(window, HUB);
    state->windows.push_back(window);
    state->from[window] = options.from;
    move(window, options.from, options.to, true, [window] { scene::set(window, {.input = true}); });
  }
  // This is called at once, while the window may still be growing, and also for a window that was
  // already open.
  if (options.shown) options.shown();
}

void Hide(const std::string& window) {
  const auto found = std::find(state->windows.begin(), state->windows.end(), window);
  if (found == state->windows.end()) return;
  // Asked before the window is erased, since afterwards the last in the list is another one. A
  // window closed from the middle changes neither the one on top nor the backdrop.
  const bool top = window == state->windows.back();
  state->windows.erase(found);
  scene::set(window, {.input = false});
  if (state->windows.empty()) {
    scene::animate(BACK, Channel::OPACITY, {{0, 0, BLACKBACK_ALPHA}, {SHOW_ANIM_TIME, 0, 0}},
                   {.end = overlay::Leave(overlay::WINDOW, [] {
                      // Until its fade is over the backdrop stays in the scene and goes on taking
                      // input.
                      scene::set(BACK, {.visible = false, .active = false, .input = false});
                      scene::detach(BACK);
                    })});
  } else if (top) {
    const std::string below = state->windows.back();
    tint(below, SHADE_RGB, 1, [below] { scene::set(below, {.input = true}); });
  }
  const auto object = scene::get(window);
  if (!object) return;
  // Starts from where the window stands now, so one closed while still on its way doesn't jump to
  // its end place first.
  move(window, {object->x, object->y}, state->from[window], false, [window] { scene::detach(window); });
}

bool GetIntShown() {
  // The overlay comes before the tutorial. A tutorial page that waits for an answer takes the key
  // as a yes; one still fading counts as nothing to close.
  if (overlay::CloseTop()) return true;
  if (!interface::Has("int_tutorial") || !int_tutorial::GetTutorialActive()) return false;
  int_tutorial::MouseDown("yes");
  return true;
}

std::string GetTop() { return state->windows.empty() ? "" : state->windows.back(); }

// True from the moment Show adds the window, while it still grows, and false as soon as Hide is
// called.
bool IsShown(const std::string& window) {
  return std::find(state->windows.begin(), state->windows.end(), window) != state->windows.end();
}

}  // namespace int_window
