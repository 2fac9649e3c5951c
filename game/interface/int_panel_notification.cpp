/*
 * Shows notices one at a time from a queue. Show appends, and puts a notice up only if it is
 * alone; Hide, called by the timer or a press, slides the panel out, and take_away then drops the
 * front notice and puts up the next. The front one stays queued until the panel is out, so a Show
 * in the meantime starts no second slide.
 */
#include "interface/int_panel_notification.h"

#include <deque>

#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace int_panel_notification {

namespace {

constexpr char ROOT[] = "int_panel_notification_impl_root", TIMER[] = "tmr_int_panel_notification";
constexpr double DELAY_TIME = 4;
constexpr interface::Way FROM_LEFT_EDGE = {scene::Channel::X, -128, 128, 0.6, 2, 1};

struct Notice {
  std::string type;
  scene::Change text;
};
struct State {
  std::deque<Notice> notices;  // the first one is on the panel
  // True from the end of the slide in until Hide.
  bool standing = false;
};
PerLevel<State> state;

std::string layout(const std::string& type) { return "obj_int_panel_notification_" + type; }

void put_up() {
  const Notice& notice = state->notices.front();
  scene::set(layout(notice.type), {.visible = true, .active = true});
  scene::set("txt_int_panel_notification_" + notice.type, notice.text);
  interface::PartShow(ROOT, FROM_LEFT_EDGE, [] {
    state->standing = true;
    motion::After(TIMER, DELAY_TIME, Hide);
  });
}

void take_away() {
  scene::set(layout(state->notices.front().type), {.visible = false, .active = false});
  state->notices.pop_front();
  if (!state->notices.empty()) put_up();
}

}  // namespace

void Init() {
  state = State();
  for (const std::string type : {"achievement", "coin"})
    interface::BindButton("btn_int_panel_notification_" + type + "_goto", [=] {
      Hide();
      messages::send("Event_PanelNotification_Click", Value::Map{{"notification_type", type}});
    });
}

void Show(const std::string& type, const scene::Change& text) {
  state->notices.push_back({type, text});
  if (state->notices.size() == 1) put_up();
}

void Hide() {
  // The flag is cleared at once, so a second Hide during the slide out cannot drop two notices. A
  // Hide during the slide in does nothing.
  if (!std::exchange(state->standing, false)) return;
  // A press may come before the four seconds are over.
  scene::set(TIMER, {.playing = false});
  interface::PartHide(ROOT, FROM_LEFT_EDGE, take_away);
}

}  // namespace int_panel_notification
