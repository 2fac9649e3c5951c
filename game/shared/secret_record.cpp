/*
 * Counts what has been found in the hunt, and judges whether a record can belong to a run that was
 * really played. The counts add up one task over all rooms and look it up with at(), which throws
 * for an unknown name. So valid() first compares the emptied map with a fresh one, and counts only
 * after that.
 */
#include "shared/secret_record.h"

#include <algorithm>

namespace secret {

Record::Finds Record::NothingFound() {
  Finds finds;
  for (const char* room : ROOMS)
    for (const Task& task : TASKS) finds[room][task.name].resize(task.count);
  return finds;
}

int Record::total(const std::string& task) const {
  int count = 0;
  for (const auto& [room, tasks] : location) count += int(tasks.at(task).size());
  return count;
}

int Record::found(const std::string& task) const {
  int count = 0;
  for (const auto& [room, tasks] : location)
    for (const bool is_found : tasks.at(task)) count += is_found;
  return count;
}

int Record::first_left(const std::string& room, const std::string& task) const {
  const std::vector<bool>& finds = location.at(room).at(task);
  const auto left = std::find(finds.begin(), finds.end(), false);
  return left == finds.end() ? 0 : int(left - finds.begin()) + 1;
}

bool Record::valid(size_t stages_done) const {
  Finds shape = location;
  for (auto& [room, tasks] : shape)
    for (auto& [task, finds] : tasks) finds.assign(finds.size(), false);
  if (shape != NothingFound() || all_location != Record().all_location || !achiev_temp.win_secret) return false;
  // At exactly 720 seconds less_12minutes must already be lost, as 720 < 720 is false.
  for (const Medal& medal : MEDALS)
    if (medal.seconds > 0 && achiev_temp.*medal.won != (curr_time < medal.seconds)) return false;

  bool known = curren_task.empty();
  for (size_t i = 0; i < std::size(TASKS); ++i) {
    const std::string task = TASKS[i].name;
    const int have = found(task), left = total(task) - have;
    // With two stages done, the first two tasks must be complete, the third incomplete and the
    // later ones untouched.
    if ((left == 0) != (i < stages_done) || (i > stages_done && have > 0)) return false;
    if (task == LAST_TASK && have > 0 && left > 1) return false;
    known |= task == curren_task;
  }
  return known;
}

std::string Time(double seconds, bool zeros) {
  // Fractions are cut off: 754.9 becomes 0:12:34.
  const int whole = int(seconds);
  const auto part = [zeros](int n) { return (zeros && n < 10 ? "0" : "") + std::to_string(n); };
  return part(whole / 3600) + ":" + part(whole / 60 % 60) + ":" + part(whole % 60);
}

}  // namespace secret
