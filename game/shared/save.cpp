/*
 * Turns the save table into a `Value` and back by walking the fields that each record names in
 * `Fields`. `Put` and `Take` are sets of overloads that call one another down to plain values, so
 * a new type of field needs one of each. Reading starts from defaults and overwrites what fits;
 * `ToSaveTable` then repairs what no field can check alone: the progress types, the goal and the
 * run through the secret room.
 */
#include "shared/save.h"

#include <algorithm>
#include <cmath>
#include <type_traits>

#include "shared/mod_common.h"

namespace {

// Matches a type by its static `Fields`. `ProgressTable` has none and gets overloads of its own.
template <class T>
concept Record = requires(T t) {
  T::Fields(t, [](auto&&...) {});
};

// ---- Writing

Value Put(const Value& v) { return v; }
Value Put(bool b) { return b; }
Value Put(int n) { return n; }
Value Put(double n) { return n; }
Value Put(const std::string& text) { return text; }
// Declared ahead of the record template, whose call for a container of standard types would
// otherwise not find them: lookup by argument searches only std there.
template <class T>
Value Put(const std::vector<T>&);
template <class T, size_t N>
Value Put(const std::array<T, N>&);
template <class T>
Value Put(const std::map<std::string, T>&);
// Most steps of the story have nothing to tell but `done` and `start`, and there are hundreds of them in each save.
template <class Field>
bool IsBlank(const Field& field) {
  // An int is never blank, so `done` and `start` are written even as 0. Empty texts, lists and
  // maps, false and unset optionals are left out, and reading gives them their defaults again.
  if constexpr (requires { field.empty(); })
    return field.empty();
  else
    return !std::is_same_v<Field, int> && field == Field{};
}
template <Record T>
Value Put(const T& record) {
  Value::Map map;
  T::Fields(record, [&]<class Field>(const char* name, const Field& field, auto...) {
    if constexpr (std::is_same_v<T, ElementRecord>)
      if (IsBlank(field)) return;
    if constexpr (requires { field.has_value(); }) {
      // An unset optional writes no key, which keeps it apart from one that holds 0 or "".
      if (field) map.emplace(name, Put(*field));
    } else {
      map.emplace(name, Put(field));
    }
  });
  return map;
}
Value Put(const ProgressTable& table) {  // the common record stands among the elements
  Value all = Put(table.elements);
  all["common"] = Put(table.common);
  return all;
}
template <class List>
Value PutAll(const List& entries) {
  Value::List list;
  for (const auto& entry : entries) list.push_back(Put(entry));
  return list;
}
template <class T>
Value Put(const std::vector<T>& entries) {
  return PutAll(entries);
}
template <class T, size_t N>
Value Put(const std::array<T, N>& entries) {
  return PutAll(entries);
}
template <class T>
Value Put(const std::map<std::string, T>& entries) {
  Value::Map map;
  for (const auto& [key, entry] : entries) map.emplace_hint(map.end(), key, Put(entry));
  return map;
}

// ---- Reading: a field keeps its default when the value doesn't fit

void Take(const Value& v, Value& field) { field = v; }
void Take(const Value& v, bool& field) { field = v.truth(field); }
void Take(const Value& v, int& field) { field = v.integer(field); }
void Take(const Value& v, double& field) {
  // An infinity or NaN must not get into the table, where it would spoil later sums.
  if (const double n = v.number(field); std::isfinite(n)) field = n;
}
void Take(const Value& v, std::string& field) { field = v.text(field); }
template <class T>
void Take(const Value&, std::vector<T>&);
template <class T, size_t N>
void Take(const Value&, std::array<T, N>&);
template <class T>
void Take(const Value&, std::map<std::string, T>&);
template <Record T>
void Take(const Value& v, T& record) {
  T::Fields(record, [&]<class Field>(const char* name, Field& field, auto... range) {
    const Value& from = v[name];
    if (from.absent()) return;
    if constexpr (requires { field.has_value(); }) {
      typename Field::value_type read{};
      Take(from, read);
      field = read;
    } else if constexpr (sizeof...(range) == 2) {
      // A value out of range is dropped, not clamped, and both bounds are allowed: `hint_value`
      // takes 15 to 90, so a saved 100 leaves it at 60.
      Field read = field;
      Take(from, read);
      const auto [least, most] = std::array{Field(range)...};
      if (read >= least && read <= most) field = read;
    } else {
      Take(from, field);
    }
  });
}
void Take(const Value& v, ProgressTable& table) {
  Take(v, table.elements);
  // The map of elements has just read the common record as if it were a step, so that entry has to
  // go.
  table.elements.erase("common");
  Take(v["common"], table.common);
}
template <class T>
void Take(const Value& v, std::vector<T>& entries) {
  entries.clear();
  for (const Value& entry : v.list()) {
    T read{};
    Take(entry, read);
    entries.push_back(std::move(read));
  }
}
template <class T, size_t N>
void Take(const Value& v, std::array<T, N>& entries) {
  const Value::List& list = v.list();
  // The length is fixed: surplus entries are ignored, and those that the save lacks keep their
  // defaults.
  for (size_t i = 0; i < std::min(N, list.size()); ++i) Take(list[i], entries[i]);
}
template <class T>
void Take(const Value& v, std::map<std::string, T>& entries) {
  entries.clear();
  if (const Value::Map* map = v.as<Value::Map>())
    for (const auto& [key, entry] : *map) Take(entry, entries[key]);
}

// A run through the secret room goes on only if all of it has been read as it stood, and fits the stages that are done.
bool CanRunGoOn(const Value& saved, SaveTable& table) {
  // Writing the record out again shows what reading refused: such a field no longer equals the
  // saved one.
  const Value read = Put(table.secret);
  for (const char* field : {"curr_time", "curren_task", "achiev_temp", "location"})
    if (!saved.absent() && saved[field] != read[field]) return false;
  const auto& elements = table.progress["secret"].elements;
  size_t done = 0;
  for (size_t i = 0; i < std::size(secret::TASKS); ++i) {
    const auto stage = elements.find(secret::Stage(secret::TASKS[i].name));
    // Stages must be done in order without a gap. With stages 0, 1 and 3 done, `done` is 2 when
    // `i` is 3, so the run is refused.
    if (stage != elements.end() && stage->second.done && done++ != i) return false;
  }
  return table.secret.valid(done);
}

void StartRunAnew(SaveTable& table) {
  ProgressTable& progress = table.progress["secret"];
  // A win outlasts the run; the steps and the rest of the common record don't.
  const bool won = progress.common.gamewin;
  progress = {common::FreshCommonRecord("secret"), {}};
  progress.common.gamewin = won;
  table.secret.restart();
}

}  // namespace

void CommonRecord::move_to(const std::string& screen) {
  currentroom = screen;
  if (screen.empty()) return;
  // Each screen stands in the list once, at its latest visit: A, B, C and then A again gives B, C,
  // A.
  std::erase(entered, screen);
  entered.push_back(screen);
}

Value ToValue(const SaveTable& table) { return Put(table); }

std::optional<SaveTable> ToSaveTable(const Value& value) {
  if (!value["progress"].as<Value::Map>()) return {};
  SaveTable table;
  Take(value, table);
  // Unknown types go and absent ones get a fresh common record, so the steps below find an entry
  // for each type.
  std::erase_if(table.progress, [](const auto& entry) { return !common::IsProgressType(entry.first); });
  for (const char* type : common::PROGRESS_TYPES)
    if (!table.progress.contains(type)) table.progress[type].common = common::FreshCommonRecord(type);
  // Has to come before `current()`, which would add an entry for an unknown name.
  if (!common::IsProgressType(table.currentprogress)) table.currentprogress = "std";
  // An earlier version had one goal for all stories: that of the one that was played.
  const auto has_goal = [](const auto& entry) { return entry.second.common.goal.has_value(); };
  if (std::none_of(table.progress.begin(), table.progress.end(), has_goal))
    table.current().common.goal = table.task_current;
  // Needs the progress tables completed above, since it compares the stages done there with the
  // secret record.
  if (!CanRunGoOn(value["secret"], table)) StartRunAnew(table);
  return table;
}
