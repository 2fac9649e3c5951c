#pragma once  // What lies over the game while it is paused. On a phone the game itself stands still under it.

namespace int_pause {

void Init();
void Show();
void Hide();

}  // namespace int_pause
