#include "levels/common/achievements.h"

#include "levels/common/port.h"
#include "platform/device.h"
#include "shared/save.h"

namespace common_impl {

void GiveAchiev(const std::string& id) {
  if (std::exchange(game_data.achievements[id].done, true)) return;
  device::analytics(26, {id});
  port::IsAllProgressDone();
}

void CountAchiev(const std::string& counter) {
  const int count = ++game_data.achievements_count[counter];
  for (const Achievement& a : ACHIEVEMENTS)
    if (a.counter == counter && a.threshold == count) GiveAchiev(a.id);
}

}
