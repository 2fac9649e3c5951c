#pragma once  // Where the game's own files lie, and reading and writing files whole.
#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace host {

// The file or folder of a resource path, "levels/menu" and "assets/levels/menu" alike. The setting `assets` names other
// folders for it, with colons between them; the first that has it counts. They are counted from the game's own folder,
// wherever it was started. An empty path, under which no file lies, when it would lead outside.
std::filesystem::path asset(const std::string& path);
std::vector<std::filesystem::path> asset_places(const std::string& path);  // in each of those folders

// A file that the game writes for its players, in the folder of the setting `profiles`.
std::filesystem::path user_file(const std::string& name);
// Keeps that folder for this program alone, until it ends in whatever way. False: another one has it. A folder that
// can't be kept is played in all the same.
bool keep_user_files();

std::optional<std::string> read_file(const std::filesystem::path&);                // nothing when it can't be read
std::vector<std::filesystem::path> files_in(const std::filesystem::path& folder);  // in the order of their names

// These three leave the old state or the new one, at whatever moment the machine stops. When they fail they warn,
// with the file and the cause, and say false.
bool write_file(const std::filesystem::path&, const std::string& content);
bool rename_file(const std::filesystem::path& from, const std::filesystem::path& to);
bool remove_file(const std::filesystem::path&);

// Asked before each single operation that changes the disk; a test answers false to let it fail.
extern std::function<bool()> disk_works;

}  // namespace host
