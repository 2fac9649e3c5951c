#pragma once  // Another order of the story: only what the next location needs, and each thing as late as can be.
#include <string>
#include <vector>

#include "shared/chapter.h"

namespace botcontroller {

std::vector<std::string> BotGetAlternateProgressNames(const std::vector<game::ProgressRow>&);
bool IsMiniHoWin(const std::string& element);  // win_boxho, win_box2ho

}  // namespace botcontroller
