#pragma once  // Touch: where the player may zoom, taps that come too early, and what a finger can't hover over.
#include <functional>
#include <string>
#include <vector>

namespace port {

void Init();
bool InDevices();                                        // a phone or tablet

// ---- What a change of place does here
void RoomChanges(const std::string& screen);
void SubRoomOpens();
void SubRoomCloses();
void Scale(bool allowed, const std::string& screen = "");    // pinch zoom, which only hidden-object scenes have

// ---- The tap blocker
void TapDown(double seconds = 0.7, std::function<void()> end = {});

// ---- Pop-ups that a press opens and time closes
void ShowPopUp();
void ShowPopUpHO(const std::string& text);
struct InventoryInfo { std::string name; bool has_tap_action; };
const std::vector<InventoryInfo>& GetInventoryInfo();
void InventoryPopupInit(const std::string& hub);         // its items show their names at a press instead of under the pointer
void InventoryPopupItem(const std::string& object);

}
