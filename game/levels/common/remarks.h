#pragma once  // What the player remarks.
#include <string>

namespace common_impl {

void ShowBbt(const std::string& remark, int count = 1,
             const std::string& icon = "");  // its <remark>_1 and on take turns
void WrongApply();                           // that doesn't go there

}  // namespace common_impl
