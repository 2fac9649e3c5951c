#pragma once  // How everybody else drives the widgets. An operation whose widget the chapter doesn't have does nothing.
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "platform/scene.h"
#include "shared/interface/widget.h"
#include "shared/save.h"

namespace interface {

void Init();     // at every start
void Destroy();  // as the level ends

// ---- Close-ups and windows
void ConstructFrameSubroom(double width, double height, const std::optional<scene::Point>& button);
void ShowFrameSubroom(const std::string& zz, const std::string& frame);
void HideFrameSubroom();

struct WindowOptions {
  std::function<void()> shown = {};  // fills in the texts and buttons
  scene::Point from = {512, 384}, to = {512, 384};
};
void WindowShow(const std::string& window, const WindowOptions& = {});
void WindowHide(const std::string& window);

// ---- Remarks, and the pages of the tutorial
void BBTShow(const std::string& text, const std::string& icon = "");  // icon: who says it
struct TutorialArrow {
  scene::Point at;
  double angle = 0;         // radians; 0 points up
  std::string target = "";  // the object on which it hangs; "": the bubble
};
struct TutorialPage {
  std::string text;
  bool block_input = false;  // nothing but its buttons can be pressed
  scene::Point at = {512, 384};
  std::vector<TutorialArrow> arrows = {};
  bool can_skip_all = true;  // one of its answers
};
void TutorialShow(const TutorialPage&);  // answers come as Event_Tutorial_Click
void TutorialHide();

// ---- The way to another place, where the story goes on
void DialogHintShow(const std::string& place);  // rm_...
void DialogHintHide();

// ---- The label of what lies under the pointer, or has been pressed
void PopupShow(const std::string& text, const std::vector<Value>& parameters = {});
void PopupHide();

// ---- Buttons around the view. Hint and skip recharge; what is left of it goes from 1 to 0, which is ready.
void ButtonHintShow();
void ButtonHintHide();
void ButtonHintUse();  // a hint has been given: a whole recharge follows
void ButtonHintReload(double share);
double ButtonHintGetTime();
void ButtonSkipShow();
void ButtonSkipHide();
void ButtonSkipUse();
void ButtonSkipReload(double share, double multiplier = 1);
double ButtonSkipGetTime();
void ButtonInfoShow(const std::string& game = "");  // whose rules it tells while no puzzle is played
void ButtonInfoHide();
void ButtonResetShow();
void ButtonResetHide();

// ---- What the player has earned and collected
void ShowAchievements(const std::string& id);
void ShowCollectibles(const Collection&);  // for a moment, how many have been found

// ---- What the player carries. An item is an object inv_...; what is picked up flies in and turns into it, or into
// `picture`.
void InventoryItemAdd(const std::string& item, const std::string& object = "", const std::string& picture = "",
                      std::function<void()> end = {});
void InventoryItemRemove(const std::string& item);
bool InventoryHas(const std::string& item);
void InventoryShowObject(const std::string& item);
void InventoryOpen();
void InventoryClose();
void InventoryAutoHideSet(bool on, bool force = false);
bool InventoryAutoHideGet();
void InventoryArrangeAsLeft();  // after a load
void InventoryAutoHideLoad();   // as the player has left it

// ---- The inside of an item
void DeployInvShow(const std::string& item);
void DeployInvHide();
std::string GetCurrentInv();  // deploy_inv_...; "" when none is on view
void DeployPreviousLoc(const std::string& game, const std::string& location);
std::string DeployCheckPreviousLoc(const std::string& game);

// ---- The story's goal
void KeyTaskAdd(const std::string& goal, std::function<void()> end = {});
void KeyTaskDone(bool announce = false);
void KeyUpdate();  // the button, as the profile has it
void DialogTaskShow(const std::string& goal, const std::string& state, std::function<void()> end = {});
void DialogTaskHide();

// ---- Hidden-object scenes. `screen` is the scene, or the close-up that holds one; "": the screen on view.

struct HoTask {
  std::string name;                                 // bare; its text is tsk_<scene>_<name>
  int count = 1;                                    // objects to find
  bool marked = false;                              // something else must be done first
  std::vector<std::vector<std::string>> hint = {};  // the first group with an object in reach is pointed at
};
void TaskPanelShow(std::vector<HoTask>, const std::string& screen = "");
void TaskPanelHide();
void TaskPanelTaskComplete(const std::string& screen, const std::string& task, const std::string& object,
                           bool no_anim = false, bool no_sound = false);
std::string TaskPanelGetTaskId(const std::string& scene, const std::string& task);
void TaskPanelTaskUnmark(const std::string& scene, const std::string& task);
void TaskPanelHoHintShow();

void ItemPanelHide();  // of loose things
void ItemPanelHoHintShow();
void ItemShowObject(const std::string& item);  // pages to it

void HoHintShow(const std::vector<std::string>& objects, const std::string& item = "");  // also an item of the panel
void DialogHoShow(const std::string& picture, std::function<void()> taken);              // what has been won

// ---- Words and films over the view. While the story is told, nothing can be taken from the strip.

void DialogShow(const std::string& text, scene::Point at = {512, 384});  // a few words, until they are pressed
void DialogHide();
std::string DialogGetText();
struct CharacterLine {
  std::string text, icon;   // icon: who says it; "" for none
  bool question = false;    // the player will have to choose an answer
  std::string figure = "";  // that says it, if one does
  bool portrait = true;     // false: the name alone
};
struct CharacterOptions {  // those of a dialogue's first line count
  bool can_skip = true;
  scene::Handler click = {}, skip = {};  // before it goes on, and before it is skipped
};
void DialogCharacterShow(const std::string& dialogue, const CharacterLine&, const CharacterOptions& = {});
void DialogCharacterHide();
void DialogVideoShow(const std::string& video, bool block_input = false, std::function<void()> skip = {},
                     double skip_after = 0);
void DialogVideoHide();

// ---- Over everything
void MapShow();
void StrategyGuideShow(std::optional<int> page = {});  // without one where it was left, the first time its contents

// ---- The input lock
void LockShow(const std::string& name = "");
void LockHide(const std::string& name = "");

// ---- The developers' panel, where one is loaded
void CheaterUpdateRoom(const std::string& room);
void CheaterUpdateSubroom(const std::string& zz);  // "": none
void CheaterStep();                                // completes the next element

// ---- No chapter uses these

// A small search inside a close-up, which can be left and taken up again.
struct MiniHo {
  std::string task;                  // the element that it wins
  std::string place;                 // bare name of the close-up; spr_<place>_win is the prize
  std::vector<std::string> objects;  // that are to be found; the hint points at them in turn
  std::string picture;               // an object that looks like them
  std::string copies = "";           // of them in the location: <copies>_3 for the one whose name ends in 3
  bool no_dialog = false;            // there is no prize
  double height = -60;               // of the panel, from the lower edge
};
void MiniHoShow(const MiniHo&);
void MiniHoHide();
void MiniHoUpdateLocation(const std::string& task, const std::string& copies);  // without those that have been found

// Loose things of a hidden-object scene, each to be dragged to its place.
void ItemPanelShow(const std::vector<std::string>& names);  // itm_<scene>_<name>, to be dragged to obj_<scene>_<name>
void ItemPanelItemRemove(const std::string& item);          // it is in its place; the last one wins the scene
void ItemPanelTryToComplete();                              // shows the prize when none is left

// Notices of a type that the panel has a picture for: achievement, coin.
void PanelNotificationShow(const std::string& type, const scene::Change& text);
void PanelNotificationHide();

// The tab with all counters of what has been collected.
struct CollectiblesTab {
  bool show = false, open = false;  // it is on view; its counters are out
};
void BtnAllCollectiblesOpen();  // it closes by itself a little later
void BtnAllCollectiblesClose();
CollectiblesTab BtnAllCollectiblesGetState();

// A picture of the story, with words.
void DialogStoryShow(const std::string& picture, const std::string& text, scene::Handler go_on,
                     scene::Handler skip = {}, double skip_after = 0);
void DialogStoryHide();

void TaskPanelTaskMark(const std::string& scene, const std::string& task);
void BlockSubroomClose(bool);

}  // namespace interface
