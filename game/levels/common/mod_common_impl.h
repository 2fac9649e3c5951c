#pragma once  // The rules of this game, which content calls (mostly through cmn).
#include <array>
#include <functional>
#include <string>
#include <vector>

#include "platform/scene.h"
#include "shared/modules.h"
#include "shared/save.h"

// Cursors, in the order in which they are registered.
// clang-format off
enum Cursor {
  CURSOR_NULL, CURSOR_DEFAULT, CURSOR_LOUPE, CURSOR_GET, CURSOR_GET_W, CURSOR_HAND, CURSOR_HAND_W, CURSOR_USE, CURSOR_DOWN,
  CURSOR_UP, CURSOR_LEFT, CURSOR_RIGHT, CURSOR_FINGER, CURSOR_DIALOG, CURSOR_LOCK
};
// clang-format on

namespace common_impl {

void Init();                              // at every start
void GotoRoom();                          // called as the screen changes
void GotoSubRoom(const std::string& zz);  // called as a close-up opens

// ---- Steps of the story, in the progress that is played

ElementRecord* FindRecord(const std::string& element);  // nothing for a name that the chapter doesn't have
ElementRecord& Record(const std::string& element);      // made where there is none
void SetEventDone(const std::string& element);
bool IsEventDone(const std::string& element);
void SetEventStart(const std::string& element);
bool IsEventStart(const std::string& element);

// ---- Helps that the game mode gives or withholds

bool IsAllowed(bool CustomMode::*help);  // hardcore: none but the sparkles; custom: as chosen
void UpdateGameMode();
void UpdatePerformanceMode();
std::string Sparkle(bool CustomMode::*help);  // its picture, "" where the mode does without

// ---- Puzzles, by the bare name of their win_ element; "": that of the screen on view

void MiniGameShow(const std::string& name = "");  // it can be skipped, reset and explained now
void MiniGameHide(const std::string& name = "");  // it is left, or about to be won
std::string GetCurrentMgName();                   // "" when none is played
void ButtonInfo_Click();                          // its rules, ifo_<name>
void ButtonReset_Click();
void ButtonSkip_Click(bool ready);
bool TakeSkipPress();  // whether the player has pressed skip since this was last asked

// ---- Items. One that can be opened has a view deploy_inv_...

void BindItems(const std::string& hub);       // a press shows their names, and opens those that can be
void ShowDeployInv(const std::string& item);  // closes the one that is open, whichever it is
void HideDeployInv();
void ArrInvPlus();        // once the chapter is loaded
void CheckInvPlus();      // lights the plus sign where something can be done inside
void ShowInvPlus();       // or doesn't, as the game mode has it
void ButtonLock_Click();  // the strip closes by itself, or stays open

// ---- What the player does

void Lock(bool on, const std::string& name = "");  // without a name one switch: one release frees all
void GetItem();                                    // the sound of a pick-up
bool ApplyObj(const std::string& dragged, const std::string& target);     // dropped there, and nothing lies over it
void ItemFly(const std::string& object, std::function<void()> end = {});  // pops in at its place
// Lifts a found object over the interface and lets it sparkle within its outline; gives the sparkle, to be removed with
// it.
std::string SparkleOnTop(const std::string& object);
void PlayEffectHO(const std::string& object, std::function<void()> end = {});  // the same, and it is gone
void PrintText(const std::string& object, const std::string& text, double seconds = 3, std::function<void()> end = {});
void ShowText(const std::string& object);  // the rest of it at once
void ShowBbt(const std::string& remark, int count = 1,
             const std::string& icon = "");              // its <remark>_1 and on take turns
void WrongApply();                                       // that doesn't go there
int Another(int last, int count);                        // a random one from 1 on, never the same twice in a row
void AndroidBackPressed();                               // the back key of a phone
void EnableAndroidBackButton(bool);                      // until the next start
void SetCursor(Cursor);                                  // unless the game mode leaves the cursor alone
void SetPortrait(const std::array<bool, 3>& available);  // whom the player can be; the third wears gloves
void SetCurrentPortrait(int number);                     // from 1 on
void SkullShow();
void SkullHide();

// ---- Films and notes

void PlayDialogVideo(const std::string& video, std::function<void(bool skipped)> end);
struct NoteOptions {
  bool notlock = false, notbbt = false;
};  // presses go on; no remark
// Opens the note that lies there small, or closes it: `big`, usually spr_<small>_big, hangs in the same place. Both
// pictures' presses are to call this. While one is open, nothing can be applied in the room.
void NoteScale(const std::string& small, const std::string& big = "", const NoteOptions& = {});
void NoteScaleClose(const std::string& small, const std::string& big = "");  // at once
std::string GetOpenNote();                                                   // its big picture; "" when none is read
bool IsNoteOpen();

// ---- Hidden-object scenes, by their bare names. What a close-up holds counts as one, too.

void InitHo(const std::string& scene);                                  // at the first visit: nothing found yet
void SetMarkedTask(const std::string& scene, const std::string& task);  // its object must be uncovered first
void UnmarkTask(const std::string& scene, const std::string& task);
bool IsUnmarkedTask(const std::string& scene, const std::string& task);
// `screen` is the scene, or the close-up that holds one; "": the screen on view.
void HoTaskFind(const std::string& object, const std::string& task, const std::string& screen = "",
                bool no_anim = false, bool no_sound = false);
bool HoItemFind(const std::string& item);       // a drop of itm_<scene>_<name>: is it on obj_<scene>_<name>?
void SetHoWon(const std::string& scene);        // the story goes on in the location that the scene belongs to
void DialogHo_Show(const std::string& screen);  // shows what has been won, which is the player's with a press
void DialogHo_Hide(const std::string& scene);

// ---- What is found besides the story. Its events are called as its fields in the save table: get_collect2_item_7.

void CollectItemMorphing();       // the location's rare thing changes its shape as long as it is there
void GetCollectItem(int number);  // and is taken
void MorphItemMorphing();         // the same for those of the third collection
void GetMorphItem(const std::string& event);
void GetCollect2Done(const std::string& event);  // a piece has been taken
bool IsGetCollectibles(const std::string& event);
bool IsGetCollect2(const std::string& event);  // "": nothing that would be missed
bool IsGetMorph(const std::string& event);
int GetDoneItems(const Collection&);
void CollectiblesLoad();  // what has been found happens again as its place is entered

// ---- Achievements

void CheckGiveCustomAchiev(const std::string& id);  // gives it, once
void CountAchiev(int AchievementCounts::*counter);  // one more; whoever has enough of them earns something

// ---- Stopwatches for the achievements. A scene or puzzle reports that it is entered, left and won; "": the one on
// view.

void PassingHoStart(const std::string& screen = "");
void PassingHoStop(const std::string& screen = "");
void PassingHoCheck(const std::string& screen = "");  // something has been found
void PassingHoWin(const std::string& screen = "");
void PassingMgStart(const std::string& game = "");  // by their bare names
void PassingMgStop(const std::string& game = "");
void PassingMgWin(const std::string& game = "");

// ---- Passages, by the bare name of where they lead

void GotoRm(const std::string& location);
void GotoHo(const std::string& scene);
void GotoMg(const std::string& game);
void GotoZz(const std::string& place, const std::string& frame = "over_frame");
void GateMouseEnter(Cursor, const std::string& place, const std::string& gate);
void GateMouseLeave(const std::string& gate);
void PopupShow(const std::string& place);  // its name, pop_<place>
void PopupHide();
void BindGates(const std::string& screen);  // those in obj_<screen>_gates lead where their names say
// Once all these elements are done, nothing leads into a location's close-up any more. Without a list it stays open.
void SetRoomEvents(const std::string& location, const std::string& zz, const std::vector<std::string>& elements);
void CheckZz(const std::string& location, const std::string& zz,
             const std::string& piece = "");  // the puzzle piece there

// ---- The map. Of places that it doesn't show, nothing need be said.

void VisitMapRoom(const std::string& place);          // the player is there now
void LockMapRoom(const std::string& place, bool on);  // the story has closed it; false: opened it again
void ButtonMap_Click();

// ---- Sounds, in registers: sfx, env, mus, mus_env, voc. Paths are relative to assets/audio/.

struct Sound {
  bool loop = false;
  std::function<void()> end = {};
  double fade = 0;
};
void PlayAudio(const std::string& type, const std::string& path, const Sound& = {});
void StopAudio(const std::string& type, const std::string& path, double fade = 0);
std::vector<std::string> GetAudio(const std::string& type);
void EnvPlay(const std::vector<std::string>& paths, double fade = 0);  // these and no others
void StopAllEnv(const std::string& spare = "");
void StopAllMus(const std::string& spare = "");
void StopAllVoc(const std::string& spare = "");
struct Track {
  std::string path;
  bool loop = false;
  double time = 0;
  bool not_replay = false;
};
void PlayMusEnv(const Track& = {});  // without a path: another track in turn
void StopMusEnv(bool continuation = false);
void PlayMusDanger();
void PlayMusMystery();

// ---- Screens

// Sets the picture of all gfx_ objects below the parents; what they are is found out once for each key.
void TurnChildGfx(const std::vector<std::string>& parents, const std::string& key, const std::string& picture);
void ShowHud(bool);                                       // all that lies around the view, and the item strip
void EnterRmWithoutInterface(const std::string& screen);  // the story stays where it is
void ExitRmWithoutInterface();
void AnimateAmbientLight(const std::string& object);  // it flickers without end

}  // namespace common_impl
