#include "developer/progress.h"

#include <algorithm>

#include "interface/int_lock.h"
#include "levels/common/cmn.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace cheater {

namespace {

constexpr double LOOK_AGAIN = 0.1, PATIENCE = 20;

struct State {
  bool executing = false, completed_any = false;
};
PerLevel<State> state;

bool is_calm() { return overlay::IsSettled() && !overlay::IsOver(overlay::PRIZE) && !int_lock::IsLocked(); }

void hurry() {
  int_dialog_video::SkipClick();
  int_dialog_story::SkipClick();
  int_dialog_character::SkipClick();
  if (overlay::IsOpen(overlay::PRIZE) && !int_lock::IsLocked())
    scene::handler("obj_int_dialog_ho_button", &scene::Change::press)();
}

// A scene that is overtaken in mid-show would never give back the view and the input. So it is seen to its end first,
// as quickly as can be, unless the game is stuck. That end may be all that was wanted.
void once_calm(const std::function<void()>& act, const std::function<bool()>& wanted, double waited = 0) {
  if (is_calm() || waited > PATIENCE) return act();
  if (!wanted()) return;
  hurry();
  motion::Wait(LOOK_AGAIN, [=] { once_calm(act, wanted, waited + LOOK_AGAIN); });
}

// Leaving a game that is won does nothing, so its buttons or its task list would stay.
void put_away_game(const std::string& element) {
  if (!element.starts_with("win_")) return;
  const std::string game = common::GetObjectName(element);
  if (common_impl::GetCurrentMgName() == game) cmn::MiniGameHide(game);
  if (room::GetCurrent() == "ho_" + game || common::GetCurrentSubRoom() == "zz_" + game) interface::TaskPanelHide();
}

void complete(const std::vector<std::string>& elements, Marking marking) {
  state->executing = state->completed_any = true;
  for (const auto& element : elements) {
    if (!IsUndone(element)) continue;
    put_away_game(element);
    if (marking == Marking::AS_IN_PLAY) cmn::SetEventDone(element);
    game_data.current().elements[element].done = 1;
    if (!common_impl::IsSubscribersIncluded()) continue;
    for (const char* event : {"", "_forced"}) common::AddSubscribersToQueue(element + event);
  }
  common::CallRoomEventHandlers(room::GetCurrent());
  state->executing = false;
  overlay::ViewChanged();  // a scene may have waited for them
}

}  // namespace

const std::vector<std::string>& GetProgressNames() { return game::chapter.progress_names; }

bool IsUndone(const std::string& element) {
  const auto& records = game_data.current().elements;
  const auto record = records.find(element);
  return record != records.end() && !record->second.done;
}

size_t ProgressFind() {
  const auto& names = GetProgressNames();
  return size_t(std::find_if(names.begin(), names.end(), IsUndone) - names.begin());
}

void ProgressExecute(size_t first, size_t last, Marking marking) {
  std::vector<std::string> elements;
  for (size_t i = first; i <= last && i < GetProgressNames().size(); ++i) elements.push_back(GetProgressNames()[i]);
  once_calm([=] { complete(elements, marking); },
            [=] { return std::any_of(elements.begin(), elements.end(), IsUndone); });
}

void ProgressStep(Marking marking) { ProgressExecute(ProgressFind(), ProgressFind(), marking); }

bool is_progress_executing_now() { return state->executing; }
bool has_completed_any() { return state->completed_any; }

void Travel(const std::string& screen) {
  once_calm([=] { cmn::GotoRoom(screen); }, [] { return true; });
}

}  // namespace cheater
