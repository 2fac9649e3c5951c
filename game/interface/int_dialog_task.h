#pragma once  // The note that tells a goal of the story: a new one, one that has been reached, or the present one.
#include <functional>
#include <string>

namespace int_dialog_task {

void Init();
void Show(const std::string& goal, const std::string& state, std::function<void()> end);  // `end` follows its closing
void Hide();
void WideScreenUpdate();
bool IsShown();  // whole, or closing

}  // namespace int_dialog_task
