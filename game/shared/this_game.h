#pragma once  // What the framework asks of this game. It is defined above, in levels/common/ and interface/.
//
// Besides this, each widget's core declares its own skin (int_popup_impl), and so do the room and the close-up.
#include <functional>
#include <span>
#include <string>
#include <vector>

#include "platform/scene.h"
#include "shared/interface/mod_interface.h"
#include "shared/save.h"

// Cursors, in the order in which they are registered.
enum Cursor {
  CURSOR_NULL,
  CURSOR_DEFAULT,
  CURSOR_LOUPE,
  CURSOR_GET,
  CURSOR_GET_W,
  CURSOR_HAND,
  CURSOR_HAND_W,
  CURSOR_USE,
  CURSOR_DOWN,
  CURSOR_UP,
  CURSOR_LEFT,
  CURSOR_RIGHT,
  CURSOR_FINGER,
  CURSOR_DIALOG,
  CURSOR_LOCK
};

namespace common_impl {

// ---- Levels and screens

void Init();                                              // at every start
void GotoRoom();                                          // called as the screen changes
void GotoSubRoom(const std::string& zz);                  // called as a close-up opens
void BindGates(const std::string& screen);                // those in obj_<screen>_gates lead where their names say
void BindItems(const std::string& hub);                   // a press shows their names, and opens those that can be
void CollectiblesLoad();                                  // what has been found happens again as its place is entered
void ResetSecretroom();                                   // a fresh run; the best time and the medals stay
void EnterRmWithoutInterface(const std::string& screen);  // the story stays where it is

// ---- Helps that the game mode gives or withholds

bool IsAllowed(bool CustomMode::*help);  // hardcore: none but the sparkles; custom: as chosen
void UpdateGameMode();
void UpdatePerformanceMode();

// ---- The story that is played

ElementRecord* FindRecord(const std::string& element);  // nothing for a name that the chapter doesn't have
std::string GetCurrentMgName();                         // "" when none is played
bool IsUnmarkedTask(const std::string& scene, const std::string& task);
void SetHoWon(const std::string& scene);        // the story goes on in the location that the scene belongs to
void DialogHo_Show(const std::string& screen);  // shows what has been won, which is the player's with a press

// ---- What the player does

void Lock(bool on, const std::string& name = "");  // without a name one switch: one release frees all
bool IsNoteOpen();                                 // on this screen; also one that is still on its way
bool PutAwayNote();                                // as a press on it does; false when none is open
void SetCursor(Cursor);                            // unless the game mode leaves the cursor alone
void PopupShow(const std::string& place);          // its name, pop_<place>
void PopupHide();
void ButtonHint_Click(bool ready);               // leads to the next step of the story, a stretch at each press
void ButtonInfo_Click(const std::string& game);  // ifo_<name>: the rules of the puzzle being played, else of that one
void ButtonLock_Click();                         // the strip closes by itself, or stays open
void ButtonMap_Click();
void ButtonReset_Click();
void ButtonSkip_Click(bool ready);
void Tutorial_Click(const std::string& answer);  // yes, no or skipall; "empty": a press beside the page
void DialogCharacterContinueClick();             // the next line, or the end
void DialogCharacterSkipClick();
void CheaterKeyPress(int key);  // each developer key
void AndroidBackPressed();      // the back key of a phone

// ---- Sounds, in registers: sfx, env, mus, mus_env, voc. Paths are relative to assets/audio/.

struct Sound {
  bool loop = false;
  std::function<void()> end = {};
  double fade = 0;
};
void PlayAudio(const std::string& type, const std::string& path, const Sound& = {});
void StopAudio(const std::string& type, const std::string& path, double fade = 0);
std::vector<std::string> GetAudio(const std::string& type);
struct Track {
  std::string path;
  bool loop = false;
  double time = 0;
  bool not_replay = false;
};
void PlayMusEnv(const Track& = {});  // without a path: another track in turn

}  // namespace common_impl

// ---- Phones and tablets

namespace port {

bool InDevices();                        // a phone or tablet
void Unload(const std::string& object);  // there: what it is drawn with, until it is shown again
std::string IosLang();                   // the player's language, where there are texts in it
void RoomChanges(const std::string& screen);
void SubRoomOpens();
void SubRoomCloses();
void Scale(bool allowed, const std::string& screen = "");  // pinch zoom, which only hidden-object scenes have
void VideoResizeInRoom(const std::string& place);          // a screen, or a chapter's inventory
void ShowPopUp();
// On a display with a notch:
void FixWidget(const std::string& widget);  // keeps it clear of the notch
void FixUI();                               // fills what that leaves free at the bottom

}  // namespace port

// ---- The widgets that only this game has

namespace interface {
std::span<const WidgetRow> WidgetSets();  // which of them each kind of chapter shows, and how high they lie
}  // namespace interface

namespace int_achievements {
void Show(const std::string& id);  // in place of the one that is there
}  // namespace int_achievements

namespace int_button_task {
void Update(bool on, const std::string& goal);  // off: there is none now
}  // namespace int_button_task

namespace int_buttons {
void SetInfo(const std::string& game);  // that its press names
void SetLock(bool autohide);
}  // namespace int_buttons

namespace int_collectibles {
void Show(const Collection&);  // its counter alone, for a moment
void Open();                   // the tab, with all counters
void Close();
}  // namespace int_collectibles

namespace int_deploy_inv {
void Show(const std::string& item);
void Hide();
std::string GetCurrentName();  // from the first moment of its opening to the last of its closing
// A view can't open over a mini-game: the player goes to its location first.
void PreviousLoc(const std::string& game, const std::string& location);
std::string CheckPreviousLoc(const std::string& game);  // "": none
}  // namespace int_deploy_inv

namespace int_dialog_hint {
void Show(const std::string& place);  // rm_...
void Hide();
bool IsShown();  // until it has faded out
}  // namespace int_dialog_hint

namespace int_dialog_task {
void Show(const std::string& goal, const std::string& state, std::function<void()> end);  // `end` follows its closing
void Hide();
bool IsShown();  // whole, or closing
}  // namespace int_dialog_task

namespace int_lock {
void Show(const std::string& name);  // "": one switch for all; a name: a lock of its own
void Hide(const std::string& name);
}  // namespace int_lock

// ---- No chapter uses these

namespace int_button_mini_ho {
void Show(const interface::MiniHo&);
void Hide();
void UpdateLocation(const std::string& task, const std::string& copies);
}  // namespace int_button_mini_ho

namespace int_panel_notification {
void Show(const std::string& type, const scene::Change& text);  // type: achievement or coin; waits for those before it
void Hide();
}  // namespace int_panel_notification

namespace int_collectibles {
bool IsShown();
bool IsOpen();
}  // namespace int_collectibles
