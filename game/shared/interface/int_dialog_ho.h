#pragma once  // Shows what a hidden-object scene has brought. A press takes it.
#include <functional>
#include <string>

namespace int_dialog_ho {

void Init();
void Show(const std::string& picture, std::function<void()> taken);

}  // namespace int_dialog_ho

namespace int_dialog_ho_impl {

void Init(std::function<void()> press);
void ShowAnim(std::function<void()> end);
void HideAnim(std::function<void()> end);

}  // namespace int_dialog_ho_impl
