// Messages between the platform, the widgets and the rules. A message has reached all before `send` returns.
#pragma once
#include <functional>
#include <string>

#include "platform/value.h"

namespace messages {

using Receiver = std::function<void(const Value& parameters)>;

int subscribe(const std::string& message, Receiver);  // lasts until `unsubscribe`, over level switches too
void unsubscribe(int subscription);
void send(const std::string& message, const Value& parameters = {});

// What the platform reports.
inline constexpr char LAYOUT_CHANGED[] = "Platform_LayoutChanged";
inline constexpr char DISPLAY_MODE[] = "Platform_DisplayMode";  // full_screen, wide_screen: false when refused
inline constexpr char APP_CLOSING[] = "Platform_AppClosing";    // the last moment to save
inline constexpr char APP_PAUSED[] = "Platform_AppPaused";
inline constexpr char APP_RESUMED[] = "Platform_AppResumed";
inline constexpr char PAUSE_SHOW[] = "Platform_PauseShow";
inline constexpr char PAUSE_HIDE[] = "Platform_PauseHide";
inline constexpr char BACK_KEY[] = "Platform_BackKey";
inline constexpr char SCRIPT_ERROR[] = "Platform_ScriptError";
inline constexpr char DEVELOPER_KEY[] = "Platform_DeveloperKey";   // key
inline constexpr char PANEL_KEY[] = "Platform_PanelKey";           // key: the same, just before
inline constexpr char PANEL_OPEN_KEY[] = "Platform_PanelOpenKey";  // Alt+F1
inline constexpr char SCREENSHOT_SAVED[] = "Platform_ScreenshotSaved";
inline constexpr char SUBTITLE[] = "Platform_Subtitle";  // show, text_id

}  // namespace messages
