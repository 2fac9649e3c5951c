// How long the player spends in hidden-object scenes and puzzles over all visits, and how fast finds follow each other.
// A replay from the extras starts no stopwatch, and so earns nothing.
#include "levels/common/stopwatches.h"

#include "levels/common/achievements.h"
#include "levels/common/mini_games.h"
#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

struct State {
  std::map<std::string, std::vector<double>> finds;  // by scene: when its stopwatch saw each one
};
PerLevel<State> state;

std::string on_view_or(const std::string& screen) { return screen.empty() ? room::GetCurrent() : screen; }
std::string timer_of(const std::string& name) { return "tmr_achiev_" + name; }

std::optional<double> passed(const std::string& name) {
  const auto timer = scene::get(timer_of(name));
  return timer ? std::optional(timer->time) : std::nullopt;
}

// False: it goes on. It hangs in no screen, since a room stands still while a close-up is open over it.
bool start(const std::string& name) {
  const std::string timer = timer_of(name);
  const bool fresh = !scene::exists(timer);
  if (fresh) {
    const ElementRecord* record = FindRecord("win_" + name);
    const double time = record ? record->time_passing.value_or(0) : 0;
    scene::create(scene::Kind::TIMER, timer, {.time = time, .endless = true}, "cmn_timers");
  }
  scene::set(timer, {.playing = true});
  return fresh;
}

void stop(const std::string& name) {
  const auto time = passed(name);
  ElementRecord* record = FindRecord("win_" + name);
  if (time && record) record->time_passing = time;
  scene::set(timer_of(name), {.playing = false});
}

}  // namespace

// ---- Hidden-object scenes

void PassingHoStart(const std::string& screen) {
  const std::string name = common::GetObjectName(on_view_or(screen));
  if (start(name)) state->finds[name].clear();
}

void PassingHoStop(const std::string& screen) { stop(common::GetObjectName(on_view_or(screen))); }

void PassingHoCheck(const std::string& screen) {
  const std::string name = common::GetObjectName(on_view_or(screen));
  const auto now = passed(name);
  if (!now) return;
  auto& finds = state->finds[name];
  finds.push_back(*now);
  constexpr std::pair<int, const char*> FEATS[] = {
      {3, "ho_three_obj_three"}, {5, "ho_five_obj_five"}, {10, "ho_ten_obj_ten"}};
  for (const auto& [count, id] : FEATS) {          // so many within as many seconds
    const int before = int(finds.size()) - count;  // the first ones count from the scene's beginning
    if (before >= 0 && *now - (before ? finds[size_t(before)] : 0) <= count) CheckGiveCustomAchiev(id);
  }
}

void PassingHoWin(const std::string& screen) {
  const std::string name = common::GetObjectName(on_view_or(screen));
  const ElementRecord* record = FindRecord("win_" + name);
  if (record && !record->hint_clk) CountAchiev(&AchievementCounts::win_ho);
  const auto time = passed(name);
  if (!time) return;
  if (*time <= 180)
    CountAchiev(&AchievementCounts::ho_3);
  else
    game_data.achievements.count.ho_3 = 0;  // they have to follow each other
  if (*time > 600) CheckGiveCustomAchiev("ho_ten_min");
  if (*time < 60) CheckGiveCustomAchiev("ho_one_min");
  scene::remove(timer_of(name));
}

// ---- Puzzles

void PassingMgStart(const std::string& game) { start(game.empty() ? common::GetObjectName(room::GetCurrent()) : game); }

void PassingMgStop(const std::string& game) { stop(game.empty() ? common::GetObjectName(room::GetCurrent()) : game); }

void PassingMgWin(const std::string& game) {
  const std::string name = game.empty() ? common::GetObjectName(room::GetCurrent()) : game;
  if (port::InDevices()) device::analytics(analytics::PUZZLE_WON, {name, TakeSkipPress() ? "yes" : "no"});
  stop(name);
  const ElementRecord* record = FindRecord("win_" + name);
  if (record && !record->skip_clk) {
    CountAchiev(&AchievementCounts::win_mg);
    if (const auto time = record->time_passing; time && *time <= 60) CheckGiveCustomAchiev("mg_one_min");
  }
  scene::remove(timer_of(name));
}

}  // namespace common_impl
