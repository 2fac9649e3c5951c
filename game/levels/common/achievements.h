#pragma once  // What the player earns besides the story.
#include <string>

#include "shared/save.h"

namespace common_impl {

void CheckGiveCustomAchiev(const std::string& id);  // gives it, once
void CountAchiev(int AchievementCounts::*counter);  // one more; whoever has enough of them earns something

}  // namespace common_impl
