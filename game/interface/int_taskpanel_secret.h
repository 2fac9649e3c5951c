#pragma once  // The secret room's panel at the bottom: the stages that are done, and the four medals.

namespace int_taskpanel_secret {

void Init();
void UpdateProgressPanel();
void UpdateAchievpanel();  // each is earned, in reach, or lost for this run

}  // namespace int_taskpanel_secret
