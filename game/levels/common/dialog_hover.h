#pragma once  // How the dialog windows answer to the pointer. Their scene files name these operations.
#include "shared/modules.h"

namespace common_impl {

// Each as ...MouseEnter and ...MouseLeave. What they light up is called after what they are given.
//   DialogButton   int_button_menu: its spr_<..>_focus
//   DialogCheck    options_cursor: a check box or a row of the dialog, whose name comes first
//   DialogScroll   options mus: a slider
//   DialogProfile  2: a row of the players
void AddDialogHover(Module&);

}  // namespace common_impl
