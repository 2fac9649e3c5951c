#pragma once  // The inside of an inventory item, as a close-up over the room. One is open at a time.
#include <string>

namespace int_deploy_inv {

// The item inv_bag has its view deploy_inv_bag, which waits below <level>_inv_deploy, and may have a module "bag" with
// the operations PreOpen, Open, PreClose and Close.
void Init();
void Show(const std::string& item);
void Hide();
std::string GetCurrentName();  // from the first moment of its opening to the last of its closing
bool IsOpened();               // nothing of it moves

// A view can't open over a mini-game: the player goes to its location first.
void PreviousLoc(const std::string& game, const std::string& location);
std::string CheckPreviousLoc(const std::string& game);  // "": none

}  // namespace int_deploy_inv
