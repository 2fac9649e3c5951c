#pragma once  // The inside of an inventory item, as a close-up over the room. One is open at a time.

#include "shared/this_game.h"

namespace int_deploy_inv {

// The item inv_bag has its view deploy_inv_bag, which waits below <level>_inv_deploy, and may have a module "bag" with
// the operations PreOpen, Open, PreClose and Close.
void Init();
bool IsOpened();  // nothing of it moves

}  // namespace int_deploy_inv
