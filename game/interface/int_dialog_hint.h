#pragma once  // Offers the way to the place where the story goes on, with a small picture of it.
#include <string>

namespace int_dialog_hint {

void Init();
void Show(const std::string& place);  // rm_...
void Hide();
bool IsShown();  // until it has faded out, or the player is on the way

}  // namespace int_dialog_hint
