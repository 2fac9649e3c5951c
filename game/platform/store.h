#pragma once  // The players' profiles, each with its save table, and the settings that all of them share.
#include <optional>
#include <string>
#include <vector>

#include "platform/value.h"

namespace store {

enum class Status { GOOD, NO_PROFILES, DAMAGED_LIST };

Status status();                      // a damaged list is good again once a profile is selected
std::vector<std::string> profiles();  // names as typed, the newest last
std::string current();                // "" unless the status is good
void select(const std::string& profile);
bool add(const std::string& profile);  // false when refused; selects nothing
void remove(const std::string& profile);

// The current profile's table as it was last handed to `save`, or as its file has it. Nothing when there is none, or
// when the file can't be read; it is then set aside before the next `save`.
std::optional<Value> load();
bool is_new();  // the current profile has no file yet
void reject();  // what `load` gave is no save table: as if it couldn't be read
// Saves the current profile's table, the profile list, and whatever the disk has refused so far: other profiles'
// tables, the settings. False when any of it didn't reach the disk.
bool save(const Value& table);
bool save_settings();

}  // namespace store
