/*
 * Decides what to show for a picture path that may have no file of its own. The tables in
 * pictures.xml are read into one list in which the first fitting line wins, so the order of
 * folders and lines is a priority. What a line shows is resolved to a scene file and an object in
 * it. is_picture keeps the list for each assets folder, while check_stand_ins reads it anew.
 */
#include "host/stand_ins/stand_ins.h"

#include <algorithm>
#include <map>
#include <pugixml.hpp>
#include <sstream>

#include "host/files.h"
#include "host/stand_ins/drawings.h"
#include "platform/device.h"

namespace host {

namespace {

// Just the last part of the path counts: rm_lobby is looked for as rm_lobby.xml in the chapter
// folders, and the first one found wins. A levels folder that can't be opened counts as empty.
std::filesystem::path scene_file_of(const std::filesystem::path& screen) {
  std::error_code error;
  for (const auto& levels : asset_places("levels"))
    for (const auto& chapter : std::filesystem::directory_iterator(levels, error))
      if (const auto file = chapter.path() / (screen.filename().string() + ".xml");
          std::filesystem::exists(file, error))
        return file;
  return {};
}

class PictureList {
 public:
  PictureList(std::string f, std::string t) : file(std::move(f)), text(std::move(t)) {}

  void read(std::vector<StandIn>& all) {
    pugi::xml_document list;
    const pugi::xml_parse_result whole = list.load_buffer(text.data(), text.size());
    if (whole) {
      for (const pugi::xml_node& one : list.document_element()) take(one, size_t(one.offset_debug()), all);
      return;
    }
    // A slip costs its own line alone. What can still be read of that one counts, so that nobody misses its path.
    bool found = false;
    for (size_t from = 0, to; from < text.size(); from = to + 1) {
      to = std::min(text.find('\n', from), text.size());
      const std::string line = text.substr(from, to - from);
      if (line.find("<picture ") == line.npos) continue;
      // Loading a line frees the nodes of the one before, which is why take copies their texts
      // into strings.
      const pugi::xml_parse_result result = list.load_buffer(line.data(), line.size());
      if (!result) warn(result.description(), from), found = true;
      if (const pugi::xml_node one = list.document_element()) take(one, from, all);
    }
    // No line was wrong by itself, as when the closing tag of the whole list is missing, so the
    // error of the first attempt is told.
    if (!found) warn(whole.description(), size_t(whole.offset));
  }

 private:
  void warn(const std::string& what, size_t place) {
    // An offset may lie on blanks before the text that it means; moving past them first gives the
    // line of that text.
    place = std::min(text.find_first_not_of(" \t\r\n", place), text.size());
    const auto line = 1 + std::count(text.begin(), text.begin() + std::ptrdiff_t(place), '\n');
    device::warn(file + ":" + std::to_string(line) + ": " + what);
  }

  void take(const pugi::xml_node& one, size_t place, std::vector<StandIn>& all) {
    if (one.name() != std::string("picture")) return warn("this is no <picture .../>", place);
    // An unknown attribute costs a warning but the picture still counts, unlike an element of
    // another name, which is dropped.
    for (const pugi::xml_attribute& attribute : one.attributes())
      if (const std::string name = attribute.name(); std::ranges::find(KEYS, name) == std::end(KEYS))
        warn("a picture has no " + name, place);
    const auto value = [&](const char* name) { return one.attribute(name).value(); };
    // The order must be that of the fields of StandIn. An attribute that isn't there gives an
    // empty string.
    all.push_back({value("path"), value("icon"), value("drawing"), value("shows"), value("look")});
  }

  static constexpr std::string_view KEYS[] = {"path", "icon", "drawing", "shows", "look"};
  const std::string file, text;
};

}  // namespace

std::vector<StandIn> read_stand_ins() {
  std::vector<StandIn> all;
  for (const auto& file : asset_places("pictures.xml"))
    if (const auto text = read_file(file)) PictureList(file, *text).read(all);
  return all;
}

std::filesystem::path picture_file(const std::string& picture) {
  std::error_code error;
  for (const char* ending : {".png", ".jpg", ".webp"})
    if (const auto file = asset(picture + ending); std::filesystem::exists(file, error)) return file;
  return {};
}

StandIn stand_in_for(const std::string& picture, const std::vector<StandIn>& table) {
  for (const StandIn& line : table) {
    if (line.path == picture) return line;
    const size_t star = line.path.find('*'), rest = line.path.size() - 1;
    if (star == line.path.npos || picture.size() < rest || !picture.starts_with(line.path.substr(0, star)) ||
        !picture.ends_with(line.path.substr(star + 1)))
      continue;
    StandIn found = line;
    if (found.shows == "*") found.shows = picture.substr(star, picture.size() - rest);
    return found;
  }
  return {};
}

void check_stand_ins() {
  for (const StandIn& one : read_stand_ins()) {
    if (!one.drawing.empty() && !size_of_drawing(one.drawing))
      device::warn("pictures.xml: the drawing " + one.drawing + " is missing or can't be read");
    // A lone * names nothing until a picture has been matched, so it can't be checked here.
    if (!one.shows.empty() && one.shows != "*" && !find_shown(one.shows))
      device::warn("pictures.xml: there is no " + one.shows + " to show");
  }
}

std::optional<Shown> find_shown(const std::string& shows) {
  Shown shown;
  std::istringstream words(shows);
  std::string name;
  words >> name;
  // The stream is already at its end when the name stands alone. Otherwise all three numbers must
  // follow, and a width below 1 is refused, because 0 means the whole place.
  if (!words.eof() && !(words >> shown.middle.x >> shown.middle.y >> shown.width && shown.width >= 1)) return {};
  const std::filesystem::path path = name;
  shown.object = path.filename();
  // A file of its own goes first: for "rm_lobby/zz_wall" that is zz_wall.xml, and only without it
  // must rm_lobby.xml hold an element of that name, at any depth.
  shown.file = scene_file_of(path);
  if (!shown.file.empty()) return shown;
  shown.file = scene_file_of(path.parent_path());
  pugi::xml_document file;
  file.load_file(shown.file.c_str());
  if (!file.find_node([&](const pugi::xml_node& element) { return element.name() == shown.object; })) return {};
  return shown;
}

bool is_picture(const std::string& path) {
  static std::map<std::string, std::vector<StandIn>> tables;  // by the folders that they were read from
  // The table is read once for each value of the setting, so later changes to pictures.xml go
  // unseen here.
  const auto [table, fresh] = tables.try_emplace(device::setting("assets"));
  if (fresh) table->second = read_stand_ins();
  return !stand_in_for(path, table->second).path.empty() || !picture_file(path).empty();
}

}  // namespace host
