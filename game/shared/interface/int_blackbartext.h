#pragma once  // Remarks: one line at a time on a black bar, with the picture of who says it.
#include <string>

#include "platform/scene.h"

namespace int_blackbartext {

void Init();
void Show(const std::string& text, const std::string& icon);  // after the one on view has faded out
void Hide();

}  // namespace int_blackbartext

namespace int_blackbartext_impl {

void Init();
void SetCaption(const std::string& text, const std::string& icon);
void FadeAnim(double to, scene::Handler end);  // from where it stands

}  // namespace int_blackbartext_impl
