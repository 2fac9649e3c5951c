#pragma once  // The secret room's search panel, at the left edge: what is sought, and how many have been found.
#include <string>

namespace int_morph_secret {

void Init();
void WideScreenUpdate();
void Show();  // for the present stage
void Hide();
void SetTaskCount(const std::string& task);
void UpdateTaskIcon(const std::string& task);  // it is grey where the room holds no more of them
void ShowCounter(bool);
std::string GetCounter();

}  // namespace int_morph_secret
