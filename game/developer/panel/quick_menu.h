#pragma once  // The alternative kit's commands, which drop from the panel's button, and its notes on what has happened.
#include <string>
#include <vector>

#include "shared/per_level.h"

namespace cheater {

inline PerLevel<std::vector<std::string>> InGameDoneOrder;  // elements; for whoever asks in which order they came

void InitQuickMenu();
void InterfaceSetVisible();            // hides it, or brings it back
void BbtPrg(const std::string& text);  // shows it in the block "UsePlace"

}  // namespace cheater
