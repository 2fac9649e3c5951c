// The players' profiles: fresh tables, choosing one, and what to do about a damaged one.
#include <algorithm>

#include "platform/device.h"
#include "platform/store.h"
#include "shared/common_state.h"

namespace common {

bool IsProgressType(const std::string& type) {
  return std::find(std::begin(PROGRESS_TYPES), std::end(PROGRESS_TYPES), type) != std::end(PROGRESS_TYPES);
}

CommonRecord FreshCommonRecord(const std::string& type) {
  CommonRecord record;
  record.chapter = type == "std" ? "level1" : type == "secret" ? "secretroom" : "level" + type;
  return record;
}

void ProgressReset(const std::string& type, bool won) {
  ProgressTable& table = game_data.progress[type];
  table = {FreshCommonRecord(type), {}};
  table.common.gamewin = won;
  game_data.inventory_autohide = false;
  game_data.investigation = 1;
}

void ResetSecretroom() {
  scene::set("txt_dialog_common", {.parameters = std::vector<Value>()});  // the last run's times
  modules::Call("common_impl", "ResetSecretroom");
  ProgressReset("secret", game_data.progress["secret"].common.gamewin);
  SaveProfiles();
}

void ProfileInit() {
  LogTrace(LOG_UNKNOWN, "a fresh save table");
  game_data = {};
  game_data.project_name = device::text("window_title_ce");
  game_data.project_version = device::project_version();
  for (const char* type : PROGRESS_TYPES) ProgressReset(type);
}

bool LoadProfile() {
  const auto stored = store::load();
  auto table = stored ? ToSaveTable(*stored) : std::nullopt;
  if (table)
    game_data = std::move(*table);
  else
    store::reject();
  return table.has_value();
}

bool SaveProfiles() { return store::save(ToValue(game_data)); }

void ProfileSet(const std::string& profile, bool check) {
  LogTrace(LOG_UNKNOWN, "the profile is set");
  const bool chosen = !profile.empty();  // else there is none, or their list is damaged
  if (chosen) store::select(profile);
  ProfileInit();
  if (check) ProfileCheck();
  if (chosen) SaveProfiles();
}

void ProfileCheck() {
  if (store::status() == store::Status::NO_PROFILES) return DialogWindowShow("addprofile", "new");
  if (store::status() == store::Status::DAMAGED_LIST || !LoadProfile()) return DialogWindowShow("common", "corrupt");
  UpdateGameMode();
  UpdatePerformanceMode();
}

std::string ProfileNameTrim(const std::string& name) {
  const size_t first = name.find_first_not_of(' ');
  return first == name.npos ? "" : name.substr(first, name.find_last_not_of(' ') - first + 1);
}

}  // namespace common
