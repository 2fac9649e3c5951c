#pragma once  // The usual panel's bot. It leans on the hint button, and forces what it can't do.
#include <string>

namespace embedded_bot {

void BotInit();
void BotStartStop();
void SetHintTarget(const std::string& object);  // the hint has put its light there

}  // namespace embedded_bot
