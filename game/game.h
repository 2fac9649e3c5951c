#pragma once  // What a platform calls: the game's way in, and what can be asked of it from outside.
#include <optional>
#include <string>

#include "platform/value.h"

namespace game {

// Starts a level: the application's first start without a level, each later one as `session::switch_level` was told.
void Start(const std::string& level = "", const std::string& parameter = "");

// Runs a handler that scene data names: "common_impl.GotoZz wall". False when there is no such operation, or when a
// drop handler did not take the drop.
bool Call(const std::string& handler);

std::string Screen();                                    // the room, scene or mini-game on view; "" during a transition
bool IsOpen(const std::string& name);                    // a close-up, deploy view or window, its animation over
bool IsFree();                                           // the player can act: no input lock, no transition
bool HasItem(const std::string& item);                   // the inventory holds inv_<...>
std::optional<bool> IsDone(const std::string& element);  // nothing when the story has no such step
Value Saved();                                           // the save table in memory

}  // namespace game
