// The players' profiles: fresh tables, choosing one, and what to do about a damaged one.
#include <algorithm>

#include "platform/device.h"
#include "platform/store.h"
#include "platform/texts.h"
#include "shared/chapter.h"
#include "shared/common_state.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/mod_interface.h"
#include "shared/this_game.h"

namespace common {

bool IsProgressType(const std::string& type) {
  return std::find(std::begin(PROGRESS_TYPES), std::end(PROGRESS_TYPES), type) != std::end(PROGRESS_TYPES);
}

// The first start point of the type wins, since the chapter is filled only while it is empty. A
// type without a start point keeps an empty chapter.
CommonRecord FreshCommonRecord(const std::string& type) {
  CommonRecord record;
  for (const StartPoint& point : START_POINTS)
    if (record.chapter.empty() && type == point.progress_type) record.chapter = point.level;
  return record;
}

// An end element that has no record yet counts as not done.
bool IsOver(const StartPoint& chapter) {
  const auto& elements = game_data.progress[chapter.progress_type].elements;
  const auto end = elements.find(chapter.end);
  return end != elements.end() && end->second.done;
}

std::string SavedChapter(const std::string& type) {
  const std::string& saved = game_data.progress[type].common.chapter;
  const auto find = [](const std::string& level) {
    return std::find_if(std::begin(START_POINTS), std::end(START_POINTS),
                        [&](const StartPoint& p) { return level == p.level; });
  };
  // A chapter that is no start point is returned as it was saved. An unknown name, or a start
  // point of another type, falls back to the first one of this type, so the type needs to have
  // one.
  auto chapter = find(saved);
  if (chapter == std::end(START_POINTS) && IsChapter(saved)) return saved;
  if (chapter == std::end(START_POINTS) || type != chapter->progress_type)
    chapter = find(FreshCommonRecord(type).chapter);
  while (IsOver(*chapter) && chapter + 1 != std::end(START_POINTS) && type == chapter[1].progress_type) ++chapter;
  return chapter->level;
}

void ProgressReset(const std::string& type, bool won) {
  ProgressTable& table = game_data.progress[type];
  table = {FreshCommonRecord(type), {}};
  // Set after the whole table has been replaced, or the win would be wiped with the rest.
  table.common.gamewin = won;
  if (type == prg::current) interface::ButtonHintReload(0);    // or leaving the level would write the old charge back
  if (type != "secret") game_data.inventory_autohide = false;  // where there is no strip
  game_data.investigation = 1;
}

void ResetSecretroom() {
  scene::set("txt_dialog_common", {.parameters = std::vector<Value>()});  // the last run's times
  common_impl::ResetSecretroom();
  // The old win is read as an argument, before the table is replaced, and so survives the reset.
  ProgressReset("secret", game_data.progress["secret"].common.gamewin);
  SaveProfiles();
}

void ProfileInit() {
  LogTrace(LOG_UNKNOWN, "a fresh save table");
  // Wipes everything, so the name, the version and the fresh progress tables have to come after
  // it.
  game_data = {};
  game_data.project_name = texts::text("window_title_ce");
  game_data.project_version = device::project_version();
  for (const char* type : PROGRESS_TYPES) ProgressReset(type);
}

bool LoadProfile() {
  const auto stored = store::load();
  // Nothing stored is fine for a new profile, which gets a fresh table. Otherwise a missing or
  // unreadable table is rejected, and game_data stays as it was.
  if (!stored && store::is_new()) return ProfileInit(), true;
  auto table = stored ? ToSaveTable(*stored) : std::nullopt;
  if (table)
    game_data = std::move(*table);
  else
    store::reject();
  return table.has_value();
}

// A full disk is told of once, until a save has reached it.
bool SaveProfiles() {
  static bool failing = false;
  const bool saved = store::save(ToValue(game_data)), nobody_plays = store::status() != store::Status::GOOD;
  // The flag takes its new value before it is read again, so the notice comes only on the change
  // from working to failing: of fail, fail, success, fail, the first and the last tell. A failure
  // while the store's status isn't GOOD doesn't count.
  if (!std::exchange(failing, !saved && !nobody_plays) && failing) dialog::Tell("notsaved");
  if (saved) dialog::Untell("notsaved");
  return saved;
}

void ProfileForLevel() {
  if (!store::current().empty()) return;
  if (store::status() == store::Status::DAMAGED_LIST) dialog::Tell("corrupt");
  if (!store::profiles().empty())
    store::select(store::profiles().front());
  else if (store::add("Player"))
    ProfileSet("Player", false);
}

// Writes only where a save exists already; with nothing stored it reports success and leaves the
// store alone.
bool KeepProgress() { return !store::load() || SaveProfiles(); }

// The profile is selected first, so that loading and saving concern the right one. The table is
// made fresh before the check, which means a failed load leaves fresh values to be saved, not
// those of the previous player.
void ProfileSet(const std::string& profile, bool check) {
  LogTrace(LOG_UNKNOWN, "the profile is set");
  const bool chosen = !profile.empty();  // else there is none, or their list is damaged
  if (chosen) store::select(profile);
  ProfileInit();
  const bool sound = !check || ProfileCheck();
  if (chosen) SaveProfiles();
  // Emptied before it is called, so it runs once and may set a new one itself. After a failed
  // check it goes on waiting for the next ProfileSet.
  if (sound && state->after_checks) std::exchange(state->after_checks, {})();
}

// False means that a dialog has been opened to settle the matter. The status is asked first,
// because without a sound list there is no current profile to load.
bool ProfileCheck() {
  LogTrace(LOG_UNKNOWN, "checking the profiles");
  const auto ask = [](const char* why, const char* dialog, const char* opening) {
    LogTrace(LOG_UNKNOWN, why);
    DialogWindowShow(dialog, opening);
    return false;
  };
  if (store::status() == store::Status::NO_PROFILES) return ask("there is no profile", "addprofile", "new");
  if (store::status() == store::Status::DAMAGED_LIST) return ask("the profile list is damaged", "common", "corrupt");
  LogTrace(LOG_UNKNOWN, "the current profile is " + store::current());
  LogTrace(LOG_UNKNOWN, "loading its save table");
  if (!LoadProfile()) return ask("its save table is damaged", "common", "corrupt");
  LogTrace(LOG_UNKNOWN, "its save table is loaded");
  UpdateGameMode();
  UpdatePerformanceMode();
  return true;
}

// Strips spaces at both ends only: "  Ann B " has its first letter at 2 and its last at 6, which
// leaves the 5 characters "Ann B". A name of nothing but spaces becomes empty.
std::string ProfileNameTrim(const std::string& name) {
  const size_t first = name.find_first_not_of(' ');
  return first == name.npos ? "" : name.substr(first, name.find_last_not_of(' ') - first + 1);
}

}  // namespace common
