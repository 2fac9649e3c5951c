#pragma once  // The modal windows, one over another, and the backdrop that darkens all behind them.
#include <string>

#include "shared/interface/mod_interface.h"

namespace int_window {

void Init();
void Show(const std::string& window, const interface::WindowOptions&);
void Hide(const std::string& window);
std::string GetTop();                     // "" when none is open
bool GetIntShown();                       // closes what lies on top for the back key, if anything does
bool IsShown(const std::string& window);  // and its animation over

}  // namespace int_window
