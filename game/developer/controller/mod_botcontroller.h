#pragma once  // The alternative kit's bot. It finds its own way, by the hint records and the names of the gates.
#include <functional>
#include <string>

#include "shared/modules.h"

namespace botcontroller {

Module BotInit();  // at each level's load; gives the operations that are reached by name
void BotTryStartStop();

// How the bot passes what its own rules can't. A handler says whether it has acted, and then the bot waits.
using Handler = std::function<bool()>;
void AddForceHandler(const std::string& element, Handler);   // before anything else is tried
void AddActionHandler(const std::string& element, Handler);  // once the bot stands at its place
void AddLockHandler(const std::string& element, Handler);    // the game has been locked too long since that one

// ---- No tool uses this

void AddStackHandler(const std::string& element, Handler);  // before the bot gives up on it

}  // namespace botcontroller

namespace botcontroller_impl {

// Adds this game's handlers. A module of this name may also offer BotExceptionHandler and BotMakeScreenshot.
void Init();

}  // namespace botcontroller_impl
