// What is found in hidden-object scenes, and what their end brings. One that is left half-way is the same the next
// time.
#include "levels/common/hidden_objects.h"

#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"

namespace common_impl {

namespace {

std::string scene_name(const std::string& screen) {
  return common::GetObjectName(screen.empty() ? room::GetCurrent() : screen);
}

// Null where the scene has no win_ record; the callers here then keep nothing and carry on.
ElementRecord* win_record(const std::string& scene) { return FindRecord("win_" + scene); }

// Appends without looking for a repeat; CheckedFinds is what drops those.
void keep_find(const std::string& scene, const FoundEntry& found) {
  if (ElementRecord* record = win_record(scene)) {
    record->start = 1;
    record->found.push_back(found);
  }
}

// Empty if the chapter has no relations for the scene; callers then stay where they are.
std::string exit_room(const std::string& scene) {
  const auto relations = game::chapter.relations.find("ho_" + scene);
  return relations == game::chapter.relations.end() ? "" : relations->second.exitroom;
}

}  // namespace

void InitHo(const std::string& scene) {
  if (ElementRecord* record = win_record(scene)) {
    record->start = 1;
    record->found.clear();
    record->unmark.clear();
  }
}

// A 0 means still covered and UnmarkTask makes it 1, so calling this again later would cover the
// task once more.
void SetMarkedTask(const std::string& scene, const std::string& task) {
  if (ElementRecord* record = win_record(scene)) record->unmark[task] = 0;
}

void UnmarkTask(const std::string& scene, const std::string& task) {
  if (ElementRecord* record = win_record(scene)) {
    record->start = 1;
    record->unmark[task] = 1;
  }
  interface::TaskPanelTaskUnmark(scene, task);
}

// A task that was never marked also gives false. The contains test must come first, since at()
// throws on a missing key.
bool IsUnmarkedTask(const std::string& scene, const std::string& task) {
  const ElementRecord* record = win_record(scene);
  return record && record->unmark.contains(task) && record->unmark.at(task);
}

void HoTaskFind(const std::string& object, const std::string& task, const std::string& screen, bool no_anim,
                bool no_sound) {
  keep_find(scene_name(screen), {.task = task, .item = "", .object = object});
  PassingHoCheck(screen);  // before the last one ends the scene's stopwatch
  interface::TaskPanelTaskComplete(screen, task, object, no_anim, no_sound);
}

// Dropping itm_attic_key asks for obj_attic_key. On a miss nothing is recorded and the item stays
// in the panel; on a hit the place stops taking input, so it can't be pressed or used again.
bool HoItemFind(const std::string& item) {
  const std::string scene = scene_name(""), place = "obj_" + common::GetObjectName(item);
  if (!ApplyObj(item, place)) return false;
  keep_find(scene, {.task = "", .item = item, .object = place});
  scene::set(place, {.input = false});
  PassingHoCheck();
  interface::ItemPanelItemRemove(item);
  modules::Call("ho_" + scene, "ItemFound", {item});
  return true;
}

// Keeps the order of the save: saved A, B, A, X against hidden A, B, C gives A, B. X is unknown
// and the second A is a repeat.
std::vector<FoundEntry> CheckedFinds(const std::vector<FoundEntry>& saved, const std::vector<FoundEntry>& hidden) {
  std::vector<FoundEntry> found;
  for (const FoundEntry& entry : saved)
    if (std::count(hidden.begin(), hidden.end(), entry) && !std::count(found.begin(), found.end(), entry))
      found.push_back(entry);
  return found;
}

// Moves only the position in the game data to the exit, while the win dialog is still to come. The
// screen itself changes in DialogHo_Hide. Under "scr" no win event is set.
void SetHoWon(const std::string& scene) {
  if (prg::current != "scr" && !IsEventDone("win_" + scene)) SetEventDone("win_" + scene);
  if (const std::string exit = exit_room(scene); !exit.empty()) game_data.current().common.move_to(exit);
}

void DialogHo_Show(const std::string& screen) {
  interface::ItemPanelHide();
  interface::TaskPanelHide();
  const std::string scene = scene_name(screen);
  if (port::InDevices()) device::analytics(analytics::SEARCH_WON, {scene});
  SetHoWon(scene);
  // The scene's module may take over the ending by returning true; then no dialog opens here, and
  // DialogHo_Hide is left for the module to call if it wants the prize and the exit. It gets the
  // full screen name, not the bare one.
  if (modules::Call(screen.empty() ? room::GetCurrent() : screen, "HoCompleteFunction")) return;
  interface::DialogHoShow("spr_" + scene + "_win", [=] { DialogHo_Hide(scene); });
}

// Under "scr" the player goes back to the menu's extras, with no prize and no exit room.
void DialogHo_Hide(const std::string& scene) {
  if (prg::current == "scr") return common::LevelSwitch("menu", "extra");
  cmn::CallEventHandler("win_" + scene, scene);  // the prize flies out of the dialog
  if (const std::string exit = exit_room(scene); !exit.empty()) cmn::GotoRoom(exit);
}

}  // namespace common_impl
