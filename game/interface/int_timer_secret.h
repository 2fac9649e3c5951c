#pragma once  // The secret room's clock: five strips of digits that roll, once a second.

namespace int_timer_secret {

void Init();
void WideScreenUpdate();
void SetTimer();  // to the run's saved time
void StartTimer();
void PauseTimer();
double GetTime();

}  // namespace int_timer_secret
