#pragma once  // Notices that slide in from the left edge, one after another.
#include <string>

#include "platform/scene.h"

namespace int_panel_notification {

void Init();
void Show(const std::string& type, const scene::Change& text);  // type: achievement or coin; waits for those before it
void Hide();

}  // namespace int_panel_notification
