#pragma once  // The note that tells a goal of the story: a new one, one that has been reached, or the present one.

#include "shared/this_game.h"

namespace int_dialog_task {

void Init();
void WideScreenUpdate();
void TypeAnim();      // writes the goal on view anew, letter by letter; a press then stops that
void StopTypeAnim();  // the rest of it at once; a press closes the note again

}  // namespace int_dialog_task
