#pragma once  // The label that names what the pointer rests on, or what has been pressed.
#include <string>
#include <vector>

#include "platform/scene.h"

namespace int_popup {

void Init();
void Show(const std::string& text, const std::vector<Value>& parameters);
void Hide();

}  // namespace int_popup

namespace int_popup_impl {

void ShowAnim(scene::Point from);  // sized to the text, on the screen whole
void HideAnim();

}  // namespace int_popup_impl
