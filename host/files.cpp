/*
 * Finds the files of the game and of the player, reads them whole and replaces them in steps that
 * a crash can't leave half done. New content goes into a file beside the target, is synced, and
 * then takes the target's name; syncing the folder makes the new name last. A failed read gives
 * nothing, while a failed change gives false and a warning. If disk_works is set, it is asked
 * before the steps of a change and can make them fail.
 */
#include "host/files.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <fstream>
#include <sstream>

#include "host/desktop.h"
#include "platform/device.h"

namespace fs = std::filesystem;

namespace host {

std::function<bool()> disk_works;

namespace {

constexpr std::uintmax_t LONGEST = 64 << 20;  // no file of the game comes near it

bool works() {
  if (!disk_works || disk_works()) return true;
  // Without this, failed() would report whatever error an earlier call had left.
  errno = EIO;
  return false;
}

// Right after the call that has failed, while the system still knows why.
bool failed(const char* what, const fs::path& path) {
  // Copied before anything else, since building the message may change errno.
  const std::string cause = std::strerror(errno);
  device::warn(std::string("could not ") + what + " " + path.string() + ": " + cause);
  return false;
}

// An open file or folder.
struct Descriptor {
  // Negative when opening failed. A copy of this struct would close the same number twice, so it
  // must not be copied.
  const int number;
  ~Descriptor() {
    if (number >= 0) ::close(number);
  }
};

bool write_all(int file, const std::string& content) {
  for (size_t done = 0; done < content.size();) {
    // A write may take only a part: after 4 of 10 bytes, the next round offers the other 6. An
    // interrupted one is simply tried again.
    const ssize_t n = ::write(file, content.data() + done, content.size() - done);
    if (n < 0 && errno != EINTR) return false;
    if (n > 0) done += size_t(n);
  }
  return true;
}

// What happened to the names in a folder lasts only once the folder itself has reached the disk.
bool sync_folder(const fs::path& folder) {
  const Descriptor opened{::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)};
  return works() && opened.number >= 0 && ::fsync(opened.number) == 0;
}

// The nearest folder above the program that holds the assets, or else the working folder.
fs::path find_game_folder() {
  std::error_code error;
  fs::path folder = fs::read_symlink("/proc/self/exe", error);
  while (folder.has_relative_path())
    if (folder = folder.parent_path(); fs::exists(folder / "assets/levels", error))
      return fs::equivalent(folder, ".", error) ? "" : folder;  // short paths read better in a warning
  return "";
}

}  // namespace

std::vector<fs::path> asset_places(const std::string& path) {
  // Normalised before the check, so that "a/../../b" shows as "../b" and is refused, while
  // "a/../b" passes as "b".
  const fs::path inner = fs::path(path.starts_with("assets/") ? path.substr(7) : path).lexically_normal();
  if (inner.is_absolute() || inner.begin() == inner.end() || *inner.begin() == "..") return {};
  static const fs::path game_folder = find_game_folder();
  std::istringstream folders(device::setting("assets"));
  std::vector<fs::path> places;
  // The setting lists folders, parted by colons. Earlier ones come first, and asset() takes the
  // first place that exists.
  for (std::string folder; std::getline(folders, folder, ':');) places.push_back(game_folder / folder / inner);
  if (places.empty()) places.push_back(game_folder / "assets" / inner);
  return places;
}

fs::path asset(const std::string& path) {
  const std::vector<fs::path> places = asset_places(path);
  std::error_code error;
  for (const fs::path& place : places)
    if (fs::exists(place, error)) return place;
  return places.empty() ? fs::path() : places.back();
}

fs::path user_file(const std::string& name) {
  const std::string folder = device::setting("profiles");
  return (folder.empty() ? user_folder("XDG_DATA_HOME", ".local/share") + "/marrowgate" : folder) / fs::path(name);
}

bool keep_user_files() {
  const fs::path folder = user_file("");
  std::error_code error;
  fs::create_directories(folder, error);
  // Static, because closing the descriptor would release the lock: it is held until the program
  // ends, on the folder of the first call.
  static const Descriptor kept{::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)};
  // Only a lock held elsewhere gives false. A folder that can't be opened or locked for another
  // reason doesn't stop the game.
  return kept.number < 0 || ::flock(kept.number, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
}

std::optional<std::string> read_file(const fs::path& path) {
  std::error_code error;
  if (!fs::is_regular_file(path, error)) return {};
  const std::uintmax_t size = fs::file_size(path, error);
  if (error || size > LONGEST) return {};
  std::string content(size, '\0');
  std::ifstream file(path, std::ios::binary);
  if (!file.read(content.data(), std::streamsize(size))) return {};
  return content;
}

std::vector<fs::path> files_in(const fs::path& folder) {
  std::vector<fs::path> files;
  std::error_code error;
  for (fs::directory_iterator file(folder, error), end; !error && file != end; file.increment(error))
    files.push_back(*file);
  std::sort(files.begin(), files.end());
  return files;
}

bool write_file(const fs::path& path, const std::string& content) {
  const fs::path fresh = path.string() + ".new";
  std::error_code error;
  fs::create_directories(path.parent_path(), error);
  {
    const Descriptor file{works() ? ::open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644) : -1};
    const bool written =
        file.number >= 0 && works() && write_all(file.number, content) && works() && ::fsync(file.number) == 0;
    if (!written) {
      // Warns before unlink, which could change errno.
      failed("write", path);
      if (works()) ::unlink(fresh.c_str());  // half a file would take the room that is left for others
      return false;
    }
  }
  return rename_file(fresh, path);
}

bool rename_file(const fs::path& from, const fs::path& to) {
  // False may also mean that the renaming worked and only the folder's sync failed.
  return (works() && ::rename(from.c_str(), to.c_str()) == 0 && sync_folder(to.parent_path())) || failed("write", to);
}

bool remove_file(const fs::path& path) {
  return (works() && ::unlink(path.c_str()) == 0 && sync_folder(path.parent_path())) || failed("remove", path);
}

}  // namespace host
