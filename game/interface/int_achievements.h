#pragma once  // Tells at the left edge what the player has just earned. A press shows all that there is to earn.
#include <string>

namespace int_achievements {

void Init();
void Show(const std::string& id);  // in place of the one that is there

}  // namespace int_achievements
