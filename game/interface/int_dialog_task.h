#pragma once  // The note that tells a goal of the story: a new one, one that has been reached, or the present one.

#include "shared/this_game.h"

namespace int_dialog_task {

void Init();
void WideScreenUpdate();
void StopTypeAnim();  // the whole goal stands there at once; a press closes the note again

// ---- No chapter uses this

void TypeAnim();  // writes the goal on view anew, letter by letter; a press then stops that

}  // namespace int_dialog_task
