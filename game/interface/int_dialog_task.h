#pragma once  // The note that tells a goal of the story: a new one, one that has been reached, or the present one.

#include "shared/this_game.h"

namespace int_dialog_task {

void Init();
void WideScreenUpdate();

}  // namespace int_dialog_task
