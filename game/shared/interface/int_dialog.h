// A few words on a board over the view: why something can't be done now, or how a puzzle goes. A press closes it.
#pragma once
#include <string>

#include "platform/scene.h"

namespace int_dialog {

void Init();
void Show(const std::string& text, scene::Point at);
void Hide();
std::string GetText();  // "" as soon as it closes

}  // namespace int_dialog
