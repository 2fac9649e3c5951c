#pragma once  // Notices that slide in from the left edge, one after another. No chapter sends any.

#include "platform/scene.h"
#include "shared/this_game.h"

namespace int_panel_notification {

void Init();

}  // namespace int_panel_notification
