/*
 * Hands calls from the rest of the game on to the widgets, often after asking Has whether the
 * chapter has the one concerned; a question about a missing widget gets a neutral answer. No state
 * is kept here: the goal, the inventory's setting and the guide's page are read from game_data.
 * Only the goal is written there, by set_goal, and KeyUpdate reads it back for the button. The
 * Show of a dialog that tells the story also makes the HUD step back and its Hide takes that back,
 * so the two must be called in pairs.
 */
#include "shared/interface/mod_interface.h"

#include "shared/interface/hud.h"
#include "shared/interface/int_blackbartext.h"
#include "shared/interface/int_dialog.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/int_frame_subroom.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_map.h"
#include "shared/interface/int_popup.h"
#include "shared/interface/int_recharge.h"
#include "shared/interface/int_strategy_guide.h"
#include "shared/interface/int_tutorial.h"
#include "shared/interface/int_window.h"
#include "shared/modules.h"
#include "shared/this_game.h"

namespace interface {

namespace {

// Showing and hiding the info and reset buttons share this path, so a change here alters both
// buttons in both directions.
constexpr Way FROM_LEFT_EDGE = {scene::Channel::X, -138, 0, 0.5, 2, 1};
// Stored as the goal once a task is done, and also used when the profile has none yet. No real
// goal may have this name, or the button would treat it as nothing to do.
constexpr char NO_GOAL[] = "none";

// Writes the goal to both places that hold it. KeyUpdate takes no argument and reads task_current,
// so it has to come after the assignment.
void set_goal(const std::string& goal) {
  game_data.task_current = game_data.current().common.goal = goal;
  KeyUpdate();
}

}  // namespace

void ConstructFrameSubroom(double width, double height, const std::optional<scene::Point>& button) {
  if (Has("int_frame_subroom")) int_frame_subroom::Construct(width, height, button);
}
void ShowFrameSubroom(const std::string& zz, const std::string& frame) {
  if (Has("int_frame_subroom")) int_frame_subroom::Show(zz, frame);
}
void HideFrameSubroom() {
  if (Has("int_frame_subroom")) int_frame_subroom::Hide();
}
void BlockSubroomClose(bool on) {
  if (Has("int_frame_subroom")) int_frame_subroom::BlockClose(on);
}

void WindowShow(const std::string& window, const WindowOptions& options) {
  if (Has("int_window")) int_window::Show(window, options);
}
void WindowHide(const std::string& window) {
  if (Has("int_window")) int_window::Hide(window);
}

void BBTShow(const std::string& text, const std::string& icon) {
  if (Has("int_blackbartext")) int_blackbartext::Show(text, icon);
}
void TutorialShow(const TutorialPage& page) {
  if (Has("int_tutorial")) int_tutorial::Show(page);
}
void TutorialHide() {
  if (Has("int_tutorial")) int_tutorial::Hide();
}

void DialogHintShow(const std::string& place) {
  if (Has("int_dialog_hint")) int_dialog_hint::Show(place);
}
void DialogHintHide() {
  if (Has("int_dialog_hint")) int_dialog_hint::Hide();
}

void PopupShow(const std::string& text, const std::vector<Value>& parameters) {
  if (Has("int_popup")) int_popup::Show(text, parameters);
}
void PopupHide() {
  if (Has("int_popup")) int_popup::Hide();
}

void ButtonHintShow() { PartShow("obj_int_button_hint_impl"); }
void ButtonHintHide() { PartHide("obj_int_button_hint_impl"); }
// Hint and skip share one recharge module, which tells them apart by the constant passed. These
// calls don't ask Has first.
void ButtonHintUse() { int_recharge::Use(int_recharge::HINT); }
void ButtonHintReload(double share) { int_recharge::Reload(int_recharge::HINT, share); }
double ButtonHintGetTime() { return int_recharge::GetTime(int_recharge::HINT); }
void ButtonSkipShow() { PartShow("obj_int_button_skip_impl"); }
void ButtonSkipHide() { PartHide("obj_int_button_skip_impl"); }
void ButtonSkipUse() { int_recharge::Use(int_recharge::SKIP); }
// The multiplier scales what is left to recharge: a share of 0.5 with a multiplier of 0.5 passes
// on 0.25, and the default of 1 leaves the share as it is.
void ButtonSkipReload(double share, double multiplier) { int_recharge::Reload(int_recharge::SKIP, share * multiplier); }
double ButtonSkipGetTime() { return int_recharge::GetTime(int_recharge::SKIP); }
void ButtonInfoShow(const std::string& game) {
  // Set before the button starts to come in, and also when the name is empty.
  int_buttons::SetInfo(game);
  PartShow("obj_int_button_info_impl_root", FROM_LEFT_EDGE);
}
void ButtonInfoHide() {
  PartHide("obj_int_button_info_impl_root", FROM_LEFT_EDGE);
  // Nothing checks here whether the words came from this button, so others put up through
  // DialogShow are told to go as well.
  DialogHide();  // which may tell the rules of that puzzle
}
void ButtonResetShow() { PartShow("obj_int_button_reset_impl_root", FROM_LEFT_EDGE); }
void ButtonResetHide() { PartHide("obj_int_button_reset_impl_root", FROM_LEFT_EDGE); }

void PanelNotificationShow(const std::string& type, const scene::Change& text) {
  if (Has("int_panel_notification")) int_panel_notification::Show(type, text);
}
void PanelNotificationHide() {
  if (Has("int_panel_notification")) int_panel_notification::Hide();
}

void ShowAchievements(const std::string& id) {
  if (Has("int_achievements")) int_achievements::Show(id);
}
// The counters belong to the widget int_button_all_collectibles, though the code that serves them
// is called int_collectibles; Has must be asked for the former.
void ShowCollectibles(const Collection& all) {
  if (Has("int_button_all_collectibles")) int_collectibles::Show(all);
}
void BtnAllCollectiblesOpen() {
  if (Has("int_button_all_collectibles")) int_collectibles::Open();
}
void BtnAllCollectiblesClose() {
  if (Has("int_button_all_collectibles")) int_collectibles::Close();
}
CollectiblesTab BtnAllCollectiblesGetState() {
  // Without the widget both flags are false: neither on view nor open.
  if (!Has("int_button_all_collectibles")) return {};
  return {int_collectibles::IsShown(), int_collectibles::IsOpen()};
}

// The object leaves the scene in every case. While the cheater is making progress it is removed
// before AddObject is called, and without an inventory removing it is all that happens. `end` is
// handed to AddObject alone, so it isn't called in a chapter that has no inventory.
void InventoryItemAdd(const std::string& item, const std::string& object, const std::string& picture,
                      std::function<void()> end) {
  if (modules::Call("cheater", "is_progress_executing_now")) scene::remove(object);  // so nothing flies
  if (!Has("int_inventory")) return scene::remove(object);                           // it is taken all the same
  int_inventory::AddObject(item, object, picture, std::move(end));
}
void InventoryItemRemove(const std::string& item) {
  if (Has("int_inventory")) int_inventory::DeleteObject(item);
}
bool InventoryHas(const std::string& item) { return Has("int_inventory") && int_inventory::HasObject(item); }
void InventoryShowObject(const std::string& item) {
  if (Has("int_inventory")) int_inventory::ShowObject(item);
}
void InventoryArrangeAsLeft() {
  if (Has("int_inventory")) int_inventory::ArrangeAsLeft();
}
void InventoryOpen() {
  if (Has("int_inventory")) int_inventory::Show(true);
}
void InventoryClose() {
  if (Has("int_inventory")) int_inventory::Hide(false);
}
// The strip and its lock button get the same value, so that they agree. The button is told even if
// there is no inventory.
void InventoryAutoHideSet(bool on, bool force) {
  if (Has("int_inventory")) int_inventory::SetAutohide(on, force);
  int_buttons::SetLock(on);
}
// Without an inventory the answer is true, as if the strip were hiding itself.
bool InventoryAutoHideGet() { return !Has("int_inventory") || int_inventory::GetAutohide(); }
// Goes through InventoryAutoHideSet, not straight to the widget, so that the lock button follows
// the saved setting too.
void InventoryAutoHideLoad() { InventoryAutoHideSet(game_data.inventory_autohide, true); }

void DeployInvShow(const std::string& item) {
  if (Has("int_deploy_inv")) int_deploy_inv::Show(item);
}
void DeployInvHide() {
  if (Has("int_deploy_inv")) int_deploy_inv::Hide();
}
std::string GetCurrentInv() { return Has("int_deploy_inv") ? int_deploy_inv::GetCurrentName() : ""; }
void DeployPreviousLoc(const std::string& game, const std::string& location) {
  if (Has("int_deploy_inv")) int_deploy_inv::PreviousLoc(game, location);
}
std::string DeployCheckPreviousLoc(const std::string& game) {
  return Has("int_deploy_inv") ? int_deploy_inv::CheckPreviousLoc(game) : "";
}

// The goal is stored before it is announced, so it holds even if DialogTaskShow puts nothing up.
// `end` runs only if the dialog takes it.
void KeyTaskAdd(const std::string& goal, std::function<void()> end) {
  set_goal(goal);
  DialogTaskShow(goal, "new_task", std::move(end));
}

void KeyTaskDone(bool announce) {
  // Must come before set_goal, which overwrites the goal that the dialog is to name. If it is
  // "find_key", the dialog gets "find_key" and "done_task", and only then does "none" take its
  // place.
  if (announce) DialogTaskShow(game_data.task_current.value_or(NO_GOAL), "done_task");
  set_goal(NO_GOAL);
}

// With no goal, or "none", the button gets false and "none"; with "find_key" it gets true and
// "find_key".
void KeyUpdate() {
  const std::string goal = game_data.task_current.value_or(NO_GOAL);
  if (Has("int_button_task")) int_button_task::Update(goal != NO_GOAL, goal);
}

void DialogTaskShow(const std::string& goal, const std::string& state, std::function<void()> end) {
  if (!Has("int_dialog_task")) return;
  // A call while the dialog is up closes it instead of replacing its words: no sound is played and
  // `end` is dropped. Pressing for it twice therefore opens and closes it.
  if (int_dialog_task::IsShown()) return int_dialog_task::Hide();  // the button tells the new one, too
  common_impl::PlayAudio("sfx", "aud_new_task");
  int_dialog_task::Show(goal, state, std::move(end));
}

void DialogTaskHide() {
  // Asks first whether it is shown, so this may be called at any time.
  if (Has("int_dialog_task") && int_dialog_task::IsShown()) int_dialog_task::Hide();
}

void DialogShow(const std::string& text, scene::Point at) {
  if (Has("int_dialog")) int_dialog::Show(text, at);
}
void DialogHide() {
  if (Has("int_dialog")) int_dialog::Hide();
}
std::string DialogGetText() { return Has("int_dialog") ? int_dialog::GetText() : ""; }

void DialogStoryShow(const std::string& picture, const std::string& text, scene::Handler go_on, scene::Handler skip,
                     double skip_after) {
  // Comes before the check for the widget, so the HUD steps back even in a chapter without this
  // dialog; DialogStoryHide undoes it just as unconditionally. The character and video dialogs do
  // the same with the same reason, TELLING.
  hud::StepBack(hud::TELLING, true);
  if (Has("int_dialog_story")) int_dialog_story::Show(picture, text, std::move(go_on), std::move(skip), skip_after);
}
void DialogStoryHide() {
  hud::StepBack(hud::TELLING, false);
  if (Has("int_dialog_story")) int_dialog_story::Hide();
}
void DialogCharacterShow(const std::string& dialogue, const CharacterLine& line, const CharacterOptions& options) {
  hud::StepBack(hud::TELLING, true);
  if (Has("int_dialog_character")) int_dialog_character::Show(dialogue, line, options);
}
void DialogCharacterHide() {
  hud::StepBack(hud::TELLING, false);
  if (Has("int_dialog_character")) int_dialog_character::Hide();
}
void DialogVideoShow(const std::string& video, bool block_input, std::function<void()> skip, double skip_after) {
  hud::StepBack(hud::TELLING, true);
  if (Has("int_dialog_video")) int_dialog_video::Show(video, block_input, std::move(skip), skip_after);
}
void DialogVideoHide() {
  hud::StepBack(hud::TELLING, false);
  if (Has("int_dialog_video")) int_dialog_video::Hide();
}

void MapShow() {
  if (Has("int_map")) int_map::Show();
}
void StrategyGuideShow(std::optional<int> page) {
  // A page asked for wins over the saved one, and that over the contents: with 3 saved, asking for
  // 5 shows 5 and asking for none shows 3.
  const int left_at = game_data.strategy_guide_page.value_or(int_strategy_guide::CONTENTS);
  if (Has("int_strategy_guide")) int_strategy_guide::Show(page.value_or(left_at));
}

void MiniHoShow(const MiniHo& search) {
  if (Has("int_button_mini_ho")) int_button_mini_ho::Show(search);
}
void MiniHoHide() {
  if (Has("int_button_mini_ho")) int_button_mini_ho::Hide();
}
// Passed on without asking Has, unlike the two above, as it concerns the copies in the location
// and not the panel.
void MiniHoUpdateLocation(const std::string& task, const std::string& copies) {
  int_button_mini_ho::UpdateLocation(task, copies);
}

void LockShow(const std::string& name) {
  int_lock::Show(name);
  // Told after the lock has been set, and without its name: the panel learns only "on" or "off".
  modules::Call("cheater", "UpdateLock", {"on"});
}
void LockHide(const std::string& name) {
  int_lock::Hide(name);
  modules::Call("cheater", "UpdateLock", {"off"});
}

// The panel's functions are found by these strings, which the compiler can't check, so a function
// renamed there must be renamed here too.
void CheaterUpdateRoom(const std::string& room) { modules::Call("cheater", "UpdateRoom", {room}); }
void CheaterUpdateSubroom(const std::string& zz) { modules::Call("cheater", "StartUpdateSubroom", {zz}); }
void CheaterStep() { modules::Call("cheater", "Step"); }

}  // namespace interface
