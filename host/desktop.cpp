#include "host/desktop.h"

#include <cstdlib>
#include <random>

#include "host/files.h"

namespace host {

namespace {

std::string variable(const char* name) {
  const char* value = std::getenv(name);
  return value ? value : "";
}

// The system's list of folders has it by the name that it bears in the player's language, or where he has moved it to.
std::string documents() {
  const std::string list = read_file(user_folder("XDG_CONFIG_HOME", ".config") + "/user-dirs.dirs").value_or("");
  const std::string key = "XDG_DOCUMENTS_DIR=\"", home = "$HOME/";
  const size_t at = list.find(key), end = at == list.npos ? at : list.find('"', at + key.size());
  const std::string folder = end == list.npos ? "" : list.substr(at + key.size(), end - at - key.size());
  if (folder.starts_with("/")) return folder;
  return variable("HOME") + "/" + (folder.starts_with(home) ? folder.substr(home.size()) : "Documents");
}

}  // namespace

std::string user_folder(const char* name, const char* below_home) {
  const std::string folder = variable(name);
  return folder.starts_with("/") ? folder : variable("HOME") + "/" + below_home;
}

Settings own_machine() {
  const std::string language = variable("LANG");  // "de_DE.UTF-8"
  return {{"seed", std::to_string(std::random_device()())},
          {"language", language.size() > 2 && language[2] == '_' ? language.substr(0, 2) : "en"},
          {"documents", documents() + "/Marrowgate"}};
}

}  // namespace host
