// Whether the player has finished all that the game offers.
#include <algorithm>

#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/save.h"

namespace port {

namespace {

constexpr const char* PARTS[] = {"main_game", "bonus_game", "secret_game"};

}

// An empty part records nothing and only asks again, as CheckGiveCustomAchiev does after each
// medal.
bool IsAllProgressDone(const std::string& part) {
  if (!part.empty()) game_data.complete_all_progress[part] = true;
  bool all = true;
  for (const char* wanted : PARTS) {
    const auto found = game_data.complete_all_progress.find(wanted);
    // Looks up with find, as operator[] would add an entry for a part that was never played.
    if (found != game_data.complete_all_progress.end() && found->second) continue;
    device::trace("not prg type complete ");
    all = false;
  }
  const auto& medals = game_data.achievements.medals;
  all = all && std::all_of(medals.begin(), medals.end(), [](const Medal& medal) { return medal.done; });
  // The flag is touched only when everything is finished, because && stops before the exchange
  // otherwise. The event therefore goes out at the first complete check and not at later ones.
  if (all && !std::exchange(game_data.complete_all_progress_send_event, true))
    device::analytics(analytics::ALL_FINISHED);
  return all;
}

}  // namespace port
