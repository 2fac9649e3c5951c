#pragma once  // Touch: where the player may zoom, taps that come too early, and what a finger can't hover over.
#include <functional>
#include <string>
#include <vector>

namespace port {

void Init();

// ---- The machine
bool InDevices();                             // a phone or tablet
void Unload(const std::string& object);       // there: what it is drawn with, until it is shown again
std::string IosLang();                        // the player's language, where there are texts in it
bool CheckIphoneX();                          // it has a display with a notch; elsewhere these do nothing:
void FixWidget(const std::string& widget);    // keeps it clear of the notch
void FixUI();                                 // fills what that leaves free at the bottom
void FixGrmInput(const std::string& screen);  // its passages at the lower edge reach further up

// ---- What a change of place does here
void RoomChanges(const std::string& screen);
void SubRoomOpens();
void SubRoomCloses();
void Scale(bool allowed, const std::string& screen = "");  // pinch zoom, which only hidden-object scenes have

// ---- Videos that play larger than in their scene file
void VideoResizeInRoom(const std::string& place);  // a screen, or a chapter's inventory

// ---- Open passages blink, since a finger can't search for them. They go by their highlight, grm_<from>_<to>_focus.
void GrmLightOn(const std::string& screen);       // all that are open there
void GrmEventLightOn(const std::string& focus);   // the story has opened it
void GrmEventLightOff(const std::string& focus);  // or closed it for good

// ---- The tap blocker
void TapDown(double seconds = 0.7, std::function<void()> end = {});

// ---- Pop-ups that a press opens and time closes
void ShowPopUp();
void ShowPopUpHO(const std::string& text);
struct InventoryInfo {
  std::string name;
  bool has_tap_action;
};
const std::vector<InventoryInfo>& GetInventoryInfo();
void InventoryPopupInit(const std::string& hub);  // its items show their names at a press instead of under the pointer
void InventoryPopupItem(const std::string& object);

// Whether the player has finished all that there is: main_game, bonus_game, secret_game and the achievements. Reports
// it once. A part that is given has just been finished.
bool IsAllProgressDone(const std::string& part = "");

}  // namespace port
