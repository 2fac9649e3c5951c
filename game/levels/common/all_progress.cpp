// Whether the player has finished all that the game offers.
#include <algorithm>

#include "levels/common/port.h"
#include "platform/device.h"
#include "shared/save.h"

namespace port {

namespace {

constexpr const char* PARTS[] = {"main_game", "bonus_game", "secret_game"};
constexpr const char* ACHIEVEMENTS[] = {
  "not_skip_mg_0", "not_skip_mg_1", "not_skip_mg_2", "not_skip_mg_3", "not_skip_mg_4", "not_skip_ho_0", "not_skip_ho_1",
  "not_skip_ho_2", "not_skip_ho_3", "not_skip_ho_4", "ho_three_1", "ho_three_2", "ho_three_3", "ho_three_obj_three",
  "ho_five_obj_five", "ho_ten_obj_ten", "ho_ten_min", "ho_one_min", "mg_one_min", "get_all_collect", "get_all_collect2",
  "getsecretroom"};

}

bool IsAllProgressDone(const std::string& part) {
  if (!part.empty()) game_data.complete_all_progress[part] = true;
  bool all = true;
  for (const char* wanted : PARTS) {
    const auto found = game_data.complete_all_progress.find(wanted);
    if (found != game_data.complete_all_progress.end() && found->second) continue;
    device::trace("not prg type complete ");
    all = false;
  }
  all = all && std::all_of(std::begin(ACHIEVEMENTS), std::end(ACHIEVEMENTS), [](const char* id) {
    const auto found = game_data.achievements.find(id);
    return found != game_data.achievements.end() && found->second.done;
  });
  if (all && !std::exchange(game_data.complete_all_progress_send_event, true)) device::analytics(32);
  return all;
}

}
