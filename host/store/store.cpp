// The players' profiles. Each has a file of its own, called by a number, with the name as the player typed it inside;
// one more file lists them, and one holds whose turn it is.
#include "platform/store.h"

#include <algorithm>
#include <charconv>
#include <utility>

#include "host/files.h"
#include "host/reset.h"
#include "host/store/json.h"
#include "host/store/options.h"
#include "host/store/store.h"

namespace fs = std::filesystem;

namespace {

constexpr int FORMAT = 1;  // a file with another one is from a newer game
constexpr char LIST[] = "profiles.json", SELECTED[] = "selected.json", PROFILE[] = "profile-";

enum class File { UNREAD, SOUND, DAMAGED };

struct Profile {
  int number = 0;
  std::string name;
  std::optional<Value> table = {};  // as last loaded or saved, even when the disk refused it
  File file = File::UNREAD;         // a damaged one must not be written over
  bool waiting = false;             // that table hasn't reached it yet
};

std::vector<Profile> known;
int selected = 0;                                      // a profile's number
bool damaged = false;                                  // the list couldn't be read, and nobody has chosen since
bool list_written = false, selection_written = false;  // as they are now

fs::path file_of(int number) { return host::user_file(PROFILE + std::to_string(number) + ".json"); }

bool lies_there(const fs::path& path) {
  std::error_code error;  // what can't be looked at can't be written either
  return fs::exists(path, error);
}

std::optional<Value> read(const fs::path& path) {
  const std::optional<std::string> text = host::read_file(path);
  std::optional<Value> file = text ? host::read_json(*text) : std::nullopt;
  if (file && std::as_const(*file)["format"].integer() != FORMAT) file.reset();
  return file;
}

bool write(const fs::path& path, Value& file) {
  file["format"] = FORMAT;
  return host::write_file(path, host::write_json(file));
}

// Gives a file that can't be read another name, so that nothing is written over it.
bool keep_unreadable(const fs::path& path) {
  if (!lies_there(path)) return true;
  fs::path aside;
  for (int n = 1; aside.empty() || lies_there(aside); ++n) aside = path.string() + ".damaged-" + std::to_string(n);
  return host::rename_file(path, aside);
}

void read_table(Profile& profile) {
  std::optional<Value> file = read(file_of(profile.number));
  const bool sound = file && (*file)["table"].as<Value::Map>();
  profile.file = sound ? File::SOUND : File::DAMAGED;
  if (sound) profile.table = std::move((*file)["table"]);
}

bool write_table(Profile& profile) {
  if (!profile.waiting) return true;
  const fs::path file = file_of(profile.number);
  if (profile.file == File::DAMAGED && !keep_unreadable(file)) return false;
  profile.file = File::SOUND;
  Value content = Value::Map{{"name", profile.name}};
  std::swap(content["table"], *profile.table);  // lent, for a copy takes as long as the writing
  profile.waiting = !write(file, content);
  std::swap(content["table"], *profile.table);
  return !profile.waiting;
}

std::optional<std::vector<Profile>> read_list() {
  const std::optional<Value> file = read(host::user_file(LIST));
  if (!file || !std::as_const(*file)["profiles"].as<Value::List>()) return {};
  std::vector<Profile> list;
  for (const Value& entry : std::as_const(*file)["profiles"].list()) {
    list.push_back({entry["number"].integer(), entry["name"].text()});
    if (list.back().number <= 0 || list.back().name.empty()) return {};
  }
  return list;
}

// The number in a profile's file name, also in that of one set aside; 0 for other files.
int number_in(const std::string& file) {
  int number = 0;
  if (file.starts_with(PROFILE))
    std::from_chars(file.data() + std::size(PROFILE) - 1, file.data() + file.size(), number);
  return number > 0 && number < 2'000'000'000 ? number : 0;
}

std::vector<int> numbers_in_use() {
  std::vector<int> numbers;
  for (const fs::path& file : host::files_in(host::user_file("")))
    if (const int number = number_in(file.filename())) numbers.push_back(number);
  for (const Profile& profile : known) numbers.push_back(profile.number);
  std::sort(numbers.begin(), numbers.end());
  numbers.erase(std::unique(numbers.begin(), numbers.end()), numbers.end());
  return numbers;
}

// What the files themselves tell, when the list doesn't.
std::vector<Profile> found_profiles() {
  std::vector<Profile> found;
  for (const int number : numbers_in_use())
    if (const std::optional<Value> file = read(file_of(number)))
      if (const std::string name = std::as_const(*file)["name"].text(); !name.empty()) found.push_back({number, name});
  return found;
}

Profile* find(const std::string& name) {
  const auto profile = std::find_if(known.begin(), known.end(), [&](const Profile& p) { return p.name == name; });
  return profile == known.end() ? nullptr : &*profile;
}

Profile* current_profile() {
  if (store::status() != store::Status::GOOD) return nullptr;
  for (Profile& profile : known)
    if (profile.number == selected) return &profile;
  return &known.front();
}

bool write_list() {
  if (!list_written) {
    Value file;
    Value::List& entries = file["profiles"].list();
    for (const Profile& p : known) entries.push_back(Value::Map{{"number", p.number}, {"name", p.name}});
    if (!read_list() && !keep_unreadable(host::user_file(LIST))) return false;
    list_written = write(host::user_file(LIST), file);
  }
  Value selection = Value::Map{{"number", selected}};
  if (!selection_written) selection_written = write(host::user_file(SELECTED), selection);
  return list_written && selection_written;
}

}  // namespace

void host::reset_store() {
  known.clear();
  std::optional<std::vector<Profile>> list = read_list();
  damaged = !list && lies_there(user_file(LIST));
  list_written = list.has_value();
  known = list ? *list : found_profiles();
  const std::optional<Value> selection = read(user_file(SELECTED));
  selected = selection ? std::as_const(*selection)["number"].integer() : 0;
  selection_written = selection.has_value();
}

Value host::stored() {
  const Profile* profile = current_profile();
  const std::optional<Value> file = profile ? read(file_of(profile->number)) : std::nullopt;
  return file ? std::as_const(*file)["table"] : Value();
}

namespace store {

Status status() { return damaged ? Status::DAMAGED_LIST : known.empty() ? Status::NO_PROFILES : Status::GOOD; }

std::vector<std::string> profiles() {
  std::vector<std::string> names;
  for (const Profile& profile : known) names.push_back(profile.name);
  return names;
}

std::string current() {
  const Profile* profile = current_profile();
  return profile ? profile->name : "";
}

void select(const std::string& name) {
  const Profile* profile = find(name);
  if (!profile) return;
  damaged = false;
  if (selected != profile->number) selection_written = false;
  selected = profile->number;
}

bool add(const std::string& name) {
  if (name.empty() || find(name)) return false;
  const std::vector<int> used = numbers_in_use();
  known.push_back({used.empty() ? 1 : used.back() + 1, name});
  list_written = false;
  return true;
}

void remove(const std::string& name) {
  const Profile* profile = find(name);
  if (!profile) return;
  const int number = profile->number;
  known.erase(known.begin() + (profile - known.data()));
  if (selected == number) selected = known.empty() ? 0 : known.front().number;
  list_written = selection_written = false;
  if (lies_there(file_of(number))) host::remove_file(file_of(number));  // which may make room for the list
  write_list();
}

std::optional<Value> load() {
  Profile* profile = current_profile();
  if (!profile) return {};
  if (profile->file == File::UNREAD) read_table(*profile);
  return profile->table;
}

bool is_new() {
  const Profile* profile = current_profile();
  return profile && !lies_there(file_of(profile->number));
}

void reject() {
  Profile* profile = current_profile();
  if (!profile) return;
  profile->table.reset();
  profile->file = File::DAMAGED;
  profile->waiting = false;
}

bool save(const Value& table) {
  Profile* profile = current_profile();
  if (!profile) return false;
  if (profile->file == File::UNREAD) read_table(*profile);
  profile->table = table;
  profile->waiting = true;
  bool saved = !host::options().waiting || save_settings();
  for (Profile& p : known) saved = write_table(p) && saved;
  return lies_there(file_of(profile->number)) && write_list() && saved;  // it's nobody's turn without a file
}

}  // namespace store
