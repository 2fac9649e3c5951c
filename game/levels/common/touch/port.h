#pragma once  // Touch: where the player may zoom, taps that come too early, and what a finger can't hover over.
#include <functional>
#include <string>
#include <vector>

#include "shared/this_game.h"

namespace port {

void Init();

// ---- The machine
bool CheckIphoneX();                            // it has a display with a notch
void FixGrmInput(const std::string& screen);    // there: its passages at the lower edge reach further up
void CheckGrmInput(const std::string& object);  // the same on any machine, for all below an object

// ---- Open passages blink, since a finger can't search for them. They go by their highlight, grm_<from>_<to>_focus.
void GrmLightOn(const std::string& screen);       // all that are open there
void GrmEventLightOn(const std::string& focus);   // the story has opened it
void GrmEventLightOff(const std::string& focus);  // or closed it for good

// ---- The tap blocker
void TapDown(double seconds = 0.7, std::function<void()> end = {});
void TapDownLocker(bool on);  // without a time of its own
void TapDownEnd();            // at once; what was to follow a block still comes at its time

// ---- Pop-ups that a press opens and time closes
struct InventoryInfo {
  std::string name;
  bool has_tap_action;
};
const std::vector<InventoryInfo>& GetInventoryInfo();
void InventoryPopupInit(const std::string& hub);  // its items show their names at a press instead of under the pointer

// Whether the player has finished all that there is: main_game, bonus_game, secret_game and the achievements. Reports
// it once. A part that is given has just been finished.
bool IsAllProgressDone(const std::string& part = "");

// ---- No chapter uses these

bool IsTablet();
void ShowPopUpHO(const std::string& text);
void InventoryPopupItem(const std::string& object);

}  // namespace port
