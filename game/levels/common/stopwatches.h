#pragma once  // Stopwatches for the achievements.
#include <string>

namespace common_impl {

// A scene or puzzle reports that it is entered, left and won; "": the one on view.
void PassingHoStart(const std::string& screen = "");
void PassingHoStop(const std::string& screen = "");
void PassingHoCheck(const std::string& screen = "");  // something has been found
void PassingHoWin(const std::string& screen = "");
void PassingMgStart(const std::string& game = "");  // by their bare names
void PassingMgStop(const std::string& game = "");
void PassingMgWin(const std::string& game = "");

}  // namespace common_impl
