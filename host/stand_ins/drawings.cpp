/*
 * Loads an SVG file with pugixml, works out which part of its plane it shows, and either reports
 * that part's size or returns the text rewritten for a given pixel size. Both ways go through
 * Drawing, and `readable` must be asked before its view is used.
 */
#include "host/stand_ins/drawings.h"

#include <pugixml.hpp>
#include <sstream>
#include <unordered_map>

#include "host/files.h"
#include "platform/device.h"

namespace host {

namespace {

// `svg` is only a handle into `document`, so the two must live together.
struct Drawing {
  pugi::xml_document document;
  pugi::xml_node svg;
  scene::Rect view;  // the part of its plane that it shows

  explicit Drawing(const std::filesystem::path& file) {
    if (!document.load_file(file.c_str())) return;
    svg = document.child("svg");
    view = {0, 0, svg.attribute("width").as_double(), svg.attribute("height").as_double()};
    // A viewBox takes precedence over width and height. Its four numbers must be separated by
    // blanks; if one can't be read, the view is emptied.
    if (const pugi::xml_attribute box = svg.attribute("viewBox"))
      if (!(std::istringstream(box.value()) >> view.x >> view.y >> view.width >> view.height)) view = {};
  }
  bool readable() const { return view.width >= 1 && view.height >= 1 && view.width < 1e5 && view.height < 1e5; }
  void set(const char* key, const std::string& value) {
    // Removing first avoids a second attribute of the same name.
    svg.remove_attribute(key);
    svg.append_attribute(key) = value.c_str();
  }
};

}  // namespace

std::filesystem::path drawing_file(const std::string& name) { return asset("drawings/" + name + ".svg"); }

std::optional<scene::Size> drawing_size(const std::filesystem::path& file) {
  const Drawing drawing(file);
  if (!drawing.readable()) return {};
  return scene::Size{drawing.view.width, drawing.view.height};
}

std::optional<scene::Size> size_of_drawing(const std::string& name) {
  static std::unordered_map<std::string, std::optional<scene::Size>> known;
  // The assets folder is part of the key, so changing it doesn't bring up old sizes. Failures are
  // not remembered: the file is tried again next time.
  std::optional<scene::Size>& size = known[device::setting("assets") + ":" + name];
  if (!size) size = drawing_size(drawing_file(name));
  return size;
}

std::string drawing_stretched(const std::filesystem::path& file, int width, int height, scene::Rect share) {
  Drawing drawing(file);
  if (!drawing.readable()) return "";
  std::ostringstream box, text;
  const scene::Rect& all = drawing.view;
  // For a view of 0 0 200 100, the right half as share gives "100 0 100 100".
  box << all.x + share.x * all.width << ' ' << all.y + share.y * all.height << ' ' << share.width * all.width << ' '
      << share.height * all.height;
  drawing.set("viewBox", box.str());
  drawing.set("width", std::to_string(width));
  drawing.set("height", std::to_string(height));
  drawing.set("preserveAspectRatio", "none");
  drawing.svg.print(text, "", pugi::format_raw);
  return text.str();
}

}  // namespace host
