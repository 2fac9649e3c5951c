// The back key of a phone: it closes what lies on top, then the close-ups, and then leaves the screen.
#include "levels/common/touch/back_key.h"

#include <algorithm>

#include "interface/int_lock.h"
#include "levels/common/under_way.h"
#include "platform/messages.h"
#include "platform/store.h"
#include "shared/chapter.h"
#include "shared/interface/int_window.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

struct State {
  bool enabled = true;
};
PerLevel<State> state;

// What must come to its end first. The unnamed lock doesn't count: an action that hangs must not lock the player in.
bool is_busy() { return overlay::IsChanging() || int_lock::IsLockedByName(); }

std::string open_view() {
  const std::string item = interface::GetCurrentInv();
  return !item.empty() ? item : common::IsInSubRoom() ? common::GetCurrentSubRoom() : "";
}

// In a closed view a use would stand still half done, with its item gone. So the key is answered when that is over.
bool waits_for_view() {
  const std::string view = open_view();
  if (view.empty() || !under_way::IsAny()) return false;
  under_way::Afterwards([view] {
    if (overlay::MayStart(view)) AndroidBackPressed();
  });
  return true;
}

void leave_collection() { modules::Call(room::GetCurrent(), "Hide"); }
void leave_credits() { modules::Call("rm_credits", "Exit"); }
void go_to_menu() { common::GotoRoom("rm_menu"); }
void leave_menu() {
  if (!modules::Call("rm_menu", "closeGearSubMenu")) common::MenuQuit();  // unless that was open
}

struct Way {
  const char* screen;
  void (*leave)();
};
constexpr Way WAYS[] = {
    {"rm_achievements", leave_collection},
    {"rm_collectibles", leave_collection},
    {"rm_collectibles2", leave_collection},
    {"rm_credits", leave_credits},
    {"rm_moregames", go_to_menu},
    {"rm_extra", go_to_menu},
    {"rm_sequel", go_to_menu},
    {"rm_menu", leave_menu},
};

void leave(const std::string& screen) {
  const auto way = std::find_if(std::begin(WAYS), std::end(WAYS), [&](const Way& w) { return screen == w.screen; });
  if (way != std::end(WAYS)) return way->leave();
  if (game::chapter.plays_in(screen)) messages::send("Event_ButtonMenu_Click");
}

}  // namespace

void EnableAndroidBackButton(bool on) { state->enabled = on; }

void AndroidBackPressed() {
  const std::string screen = room::GetCurrent();
  const store::Status players = store::status();
  if (players == store::Status::NO_PROFILES) return;
  if (players == store::Status::DAMAGED_LIST && screen == "rm_menu") return;
  if (!state->enabled) return;
  // A window may have stopped what is under way: that goes on afterwards, with its lock.
  if (!int_window::GetTop().empty()) return void(int_window::GetIntShown());
  if (is_busy() || waits_for_view()) return;
  Lock(false);
  if (int_window::GetIntShown() || PutAwayNote()) return;
  if (subroom::IsOpen()) return common::LeaveSubRoom();
  leave(screen);
}

}  // namespace common_impl
