#pragma once  // Eight tiny things in the prompt box, found through a magnifier that follows the pointer.
#include "shared/modules.h"

namespace promptbox {

void start();       // the magnifier is there
void add(Module&);  // to the concert hall

}  // namespace promptbox
