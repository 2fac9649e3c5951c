#pragma once  // The button on the inventory strip that tells the story's goal.
#include <string>

namespace int_button_task {

void Init();
void Update(bool on, const std::string& goal);  // off: there is none now

}  // namespace int_button_task
