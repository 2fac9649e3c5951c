/*
 * Keeps count of what has been found, in the record of the winning element. A Finds object holds
 * only the list of what can be found, so expect must have filled it before a question is asked.
 * Each question reads the record afresh and checks it against that list; add reads, appends and
 * writes back in the same layout. The free functions name a task's objects and handle pictures on
 * the task panel.
 */
#include "content/finds.h"

#include <algorithm>
#include <set>

namespace content {

using std::string;

std::vector<FoundEntry> Finds::found() const {
  const ElementRecord* record = common_impl::FindRecord(win);
  if (!record) return {};
  if (kept == AS_LIST) return common_impl::CheckedFinds(record->found, hidden);
  std::vector<FoundEntry> saved;
  // A task with three objects stands three times in hidden, so its list is read three times;
  // CheckedFinds leaves each find once.
  for (const FoundEntry& entry : hidden)
    for (const Value& object : record->extra["states"][entry.task].list())
      saved.push_back({entry.task, "", object.text()});
  return common_impl::CheckedFinds(saved, hidden);
}

std::vector<FoundEntry> Finds::missing() const {
  std::vector<FoundEntry> left = hidden;
  for (const FoundEntry& entry : found()) std::erase(left, entry);
  return left;
}

bool Finds::has(const string& object) const {
  const auto have = found();
  return std::any_of(have.begin(), have.end(), [&](const FoundEntry& entry) { return entry.object == object; });
}

bool Finds::has_task(const string& task) const {
  const auto left = missing();
  return std::none_of(left.begin(), left.end(), [&](const FoundEntry& entry) { return entry.task == task; });
}

void Finds::add(const FoundEntry& entry) const {
  auto have = found();
  have.push_back(entry);
  keep(have);
}

void Finds::keep(const std::vector<FoundEntry>& have) const {
  ElementRecord& record = common_impl::Record(win);
  if (kept == AS_LIST) return void(record.found = have);
  Value& states = record.extra["states"] = Value::Map{};
  for (const FoundEntry& entry : hidden) states[entry.task] = Value::List{};
  for (const FoundEntry& entry : have) states[entry.task].list().push_back(entry.object);
  std::set<string> complete;
  for (const FoundEntry& entry : have) complete.insert(entry.task);
  // missing() reads back the states written above, so they must be complete by now. With two tasks
  // fully found, cur_task becomes 3.
  for (const FoundEntry& entry : missing()) complete.erase(entry.task);
  record.extra["cur_task"] = int(complete.size()) + 1;
}

// A count of 1 gives the bare name; "cup" with 3 gives cup1, cup2, cup3.
std::vector<string> objects_of(const Task& t) {
  const string name = *t.objects ? t.objects : t.name;
  if (t.count == 1) return {name};
  std::vector<string> all;
  for (int n = 1; n <= t.count; ++n) all.push_back(name + std::to_string(n));
  return all;
}

void show_panel(Names pictures, const string& home, bool on) {
  if (!*pictures) return;
  scene::attach(pictures, on ? "spr_int_taskpanel" : home);
  scene::set(pictures, {.opacity = double(on)});
  for (const char* list : {"obj_int_taskpanel", "txt_int_taskpanel"}) scene::set(list, {.visible = !on});
}

// Without the icon nothing happens, and end isn't called either.
void fade_icon(const string& icon, std::function<void()> end) {
  if (!scene::exists(icon)) return;
  const auto over = [icon, end = std::move(end)] {
    scene::remove(icon);
    if (end) end();
  };
  scene::animate(icon, scene::Channel::OPACITY, {{0, 0, 1}, {.4, 0, 1}, {.6, 0, 0}}, {.end = over});
}

}  // namespace content
