// What the panels of hidden-object scenes have in common: the inventory makes room, and the last find wins the scene.
#include <algorithm>

#include "platform/input.h"
#include "shared/interface/hud.h"
#include "shared/interface/int_dialog_ho.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_itempanel.h"
#include "shared/interface/int_taskheader.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/this_game.h"

namespace interface {

namespace {

// An empty screen means the room that is current. The result is the part that names of records,
// tasks, items and modules are built from.
std::string scene_name(const std::string& screen = "") {
  return common::GetObjectName(screen.empty() ? room::GetCurrent() : screen);
}

void make_room(bool on) {
  // With a task header the strip stays in sight and only loses its input; without one it fades
  // away. The same test is made when showing and when hiding, so the reason that was added is the
  // one taken back.
  hud::StepBack(Has("int_taskheader") ? hud::PANEL_IN_FRONT : hud::SEARCH, on);
  input::set_pinch_zoom(on);
}

// The header and the inventory that goes with it change together. Scenes without a header skip
// both.
void lift_header(bool on) {
  if (!Has("int_taskheader")) return;
  (on ? int_taskheader::Show : int_taskheader::Hide)();
  (on ? int_inventory::ShowForTaskHeader : int_inventory::HideForTaskHeader)();
}

// The win is recorded first, then the scene's own module is told. That module is called "ho_" or,
// if none of that name is loaded, "zz_" and the scene.
void win(const std::string& scene) {
  common_impl::SetHoWon(scene);
  modules::Call((modules::IsLoaded("ho_" + scene) ? "ho_" : "zz_") + scene, "HoComplete");
}

}  // namespace

// ---- The task list

void TaskPanelShow(std::vector<HoTask> tasks, const std::string& screen) {
  common_impl::PlayAudio("sfx", "aud_opn_mg");
  make_room(true);
  DeployInvHide();
  const std::string scene = scene_name(screen);
  // May be null, as the checks below allow; then the tasks are shown with their full counts and
  // marks.
  ElementRecord* record = common_impl::FindRecord("win_" + scene);
  for (HoTask& task : tasks) {
    if (record) {
      const auto found = std::count_if(record->found.begin(), record->found.end(),
                                       [&](const FoundEntry& entry) { return entry.task == task.name; });
      // Finds from an earlier visit are taken off: a task of 5 with 2 entries in the record shows
      // 3. It stops at 0 if more were recorded than the task asks for.
      task.count = std::max(0, task.count - int(found));
      // A mark is only ever taken away here; a task that came without one stays without.
      task.marked = task.marked && !common_impl::IsUnmarkedTask(scene, task.name);
    }
    // Comes last, because the record and the check for marks use the short name, while the panel
    // knows the full id.
    task.name = TaskPanelGetTaskId(scene, task.name);
  }
  if (record) record->start = 1;
  lift_header(true);
  if (Has("int_taskpanel")) int_taskpanel::Show(tasks, Has("int_taskheader"));
}

// Takes back what TaskPanelShow did to the strip, the zoom and the header, and lets the scene's
// music end.
void TaskPanelHide() {
  common_impl::StopAudio("mus_env", "mus_env/aud_ho_mus_env", 2.5);
  make_room(false);
  lift_header(false);
  if (Has("int_taskpanel")) int_taskpanel::Hide(Has("int_taskheader"));
}

void TaskPanelTaskComplete(const std::string& screen, const std::string& task, const std::string& object, bool no_anim,
                           bool no_sound) {
  if (!Has("int_taskpanel")) return;
  const std::string scene = scene_name(screen);
  // The object is still counted at this point, so 1 left means that this find is the last. The
  // lock and the win come before the panel completes the task, so the win is already recorded when
  // its animation runs.
  if (int_taskpanel::ObjectsLeft() == 1) {
    common_impl::Lock(true, "win_ho");  // until the prize is shown
    win(scene);
  }
  int_taskpanel::CompleteTask(screen, TaskPanelGetTaskId(scene, task), object, no_anim, no_sound);
}

// Scene "kitchen" and task "cup" give tsk_kitchen_cup. All calls to the panel must use this form.
std::string TaskPanelGetTaskId(const std::string& scene, const std::string& task) {
  return "tsk_" + scene + "_" + task;
}

void TaskPanelTaskUnmark(const std::string& scene, const std::string& task) {
  if (Has("int_taskpanel")) int_taskpanel::SetTaskMark(TaskPanelGetTaskId(scene, task), false);
}
void TaskPanelTaskMark(const std::string& scene, const std::string& task) {
  if (Has("int_taskpanel")) int_taskpanel::SetTaskMark(TaskPanelGetTaskId(scene, task), true);
}
void TaskPanelHoHintShow() {
  if (Has("int_taskpanel")) int_taskpanel::ShowHoHint();
}

// ---- Items to be put in their places

void ItemPanelShow(const std::vector<std::string>& names) {
  const std::string scene = scene_name();
  const ElementRecord* record = common_impl::FindRecord("win_" + scene);
  // Only items not yet in the record's finds are shown, so a scene that is entered again goes on
  // where it was left. Without a record all of them are shown.
  std::vector<std::string> items;
  for (const auto& name : names) {
    const std::string item = "itm_" + scene + "_" + name;
    if (!record || std::none_of(record->found.begin(), record->found.end(),
                                [&](const FoundEntry& entry) { return entry.item == item; }))
      items.push_back(item);
  }
  make_room(true);
  if (Has("int_itempanel")) int_itempanel::Show(items);
}

void ItemPanelHide() {
  make_room(false);
  if (Has("int_itempanel")) int_itempanel::Hide();
}

void ItemPanelItemRemove(const std::string& item) {
  // An item that isn't in the panel ends here. Without this, a repeated call on an empty panel
  // would win the scene again.
  if (!Has("int_itempanel") || !int_itempanel::HasObject(item)) return;
  int_itempanel::DeleteObject(item);
  if (int_itempanel::IsEmpty()) win(scene_name());
}

// For a panel with nothing left to place, which ItemPanelShow can produce when every item is in
// the record: no further removal will come, so the prize has to be asked for here.
void ItemPanelTryToComplete() {
  if (Has("int_itempanel") && int_itempanel::IsEmpty()) messages::send("Event_DialogHo_Show");
}
void ItemPanelHoHintShow() {
  if (Has("int_itempanel")) int_itempanel::ShowHoHint();
}
void ItemShowObject(const std::string& item) {
  if (Has("int_itempanel")) int_itempanel::ShowObject(item);
}

// ---- Both

void HoHintShow(const std::vector<std::string>& objects, const std::string& item) {
  // The item of the panel goes first and carries the itempanel flag; the objects in the scene
  // follow. Positions are those in the scene at the moment of the call, so the effect doesn't look
  // the objects up itself.
  Value::List hint;
  const auto point_at = [&](const std::string& object, bool in_panel) {
    const scene::Point at = scene::scene_position(object);
    hint.push_back(Value::Map{{"obj_name", object}, {"pos_x", at.x}, {"pos_y", at.y}, {"itempanel", in_panel}});
  };
  if (!item.empty()) point_at(item, true);
  for (const auto& object : objects) point_at(object, false);
  messages::send("Command_Effect_ShowHoHint", Value::Map{{"hint", hint}});
}

void DialogHoShow(const std::string& picture, std::function<void()> taken) {
  if (Has("int_dialog_ho")) int_dialog_ho::Show(picture, std::move(taken));
}

}  // namespace interface
