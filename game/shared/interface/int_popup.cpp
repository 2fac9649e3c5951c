/*
 * Puts up a text label after a short delay and takes it away again. Show only starts a timer; when
 * that ends, come_up notes that the label is out, writes its text and starts the animation. Hide
 * stops the timer first, so a label still waiting never comes up, and plays the closing animation
 * only if one is out.
 */
#include "shared/interface/int_popup.h"

#include "platform/input.h"
#include "platform/widgets.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_popup {

namespace {

constexpr char TIMER[] = "tmr_int_popup_show", TEXT[] = "txt_int_popup";
constexpr double SHOW_TIME = 0.35;
constexpr scene::Point OVER_INVENTORY = {512, 645};  // where a finger doesn't hide it

struct State {
  bool shown = false;
};
PerLevel<State> state;

void come_up(const std::string& text, const std::vector<Value>& parameters) {
  state->shown = true;
  scene::set(TEXT, {.text = text, .parameters = parameters});
  // Either mark counts anywhere in the text, not just at its start.
  const bool tapped = text.find("inv_") != text.npos || text.find("pop_") != text.npos;
  int_popup_impl::ShowAnim(tapped ? OVER_INVENTORY : input::pointer());
  if (tapped) port::ShowPopUp();
}

}  // namespace

void Init() { scene::attach(TIMER, widgets::TOP); }

void Show(const std::string& text, const std::vector<Value>& parameters) {
  motion::After(TIMER, SHOW_TIME, [=] { come_up(text, parameters); });
}

void Hide() {
  scene::set(TIMER, {.playing = false});
  if (std::exchange(state->shown, false)) int_popup_impl::HideAnim();
}

}  // namespace int_popup
