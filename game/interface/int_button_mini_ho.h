#pragma once  // A small search inside a close-up. A panel at its left edge shows what is wanted, and how many have been
              // found.
#include "shared/interface/mod_interface.h"

namespace int_button_mini_ho {

void Init();
void Show(const interface::MiniHo&);
void Hide();
void UpdateLocation(const std::string& task, const std::string& copies);

}  // namespace int_button_mini_ho
