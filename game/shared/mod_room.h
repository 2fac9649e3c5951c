#pragma once  // Changes the screen: the old one closes as it turns black, the new one opens as the black fades.
#include <functional>
#include <string>

namespace room {

void Switch(const std::string& screen);
std::string GetCurrent();  // on view; changes while all is black
bool IsSwitching();
void AfterSwitch(std::function<void()>);  // once the running one has ended; the last request counts
void SetAutosave(bool);
void SetCurrentRoomActive(bool);
void SetCurrentRoomInput(bool);

}  // namespace room

namespace room_impl {  // how it looks

inline constexpr bool VIA_BLACK_SCREEN = true;  // else Show and Hide let the two screens fade into each other
void ShowBlack(std::function<void()> end);
void HideBlack(std::function<void()> end);
void Show(const std::string& screen, std::function<void()> end);
void Hide(const std::string& screen, std::function<void()> end);

}  // namespace room_impl
