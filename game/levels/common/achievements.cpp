// What the player does over all games played under a name, and what it earns.
#include "levels/common/achievements.h"

#include "levels/common/mod_common_impl.h"
#include "levels/common/touch/port.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/interface/mod_interface.h"

namespace common_impl {

// Testing and marking are one step: std::exchange sets the medal done while reading its old value,
// so a second call with the same id does nothing. The medal has to be marked before
// IsAllProgressDone, which reads the medals.
void CheckGiveCustomAchiev(const std::string& id) {
  for (size_t i = 0; i < std::size(ACHIEVEMENTS); ++i) {
    if (id != ACHIEVEMENTS[i].id || std::exchange(game_data.achievements.medals[i].done, 1)) continue;
    device::analytics(analytics::ACHIEVEMENT_EARNED, {id});
    port::IsAllProgressDone();
    if (IsEventStart("see_tutorial")) TutorialShow("tutorial_page_18");
    interface::ShowAchievements(id);
  }
}

void CountAchiev(int AchievementCounts::*counter) {
  // Counts go up by one, so comparing with == meets a threshold once: 10 is earned on the step
  // from 9 to 10, not at 11.
  const int count = ++(game_data.achievements.count.*counter);
  for (const Achievement& a : ACHIEVEMENTS)
    if (a.counter == counter && a.threshold == count) CheckGiveCustomAchiev(a.id);
}

}  // namespace common_impl
