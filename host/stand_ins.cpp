#include "host/stand_ins.h"

#include <pugixml.hpp>

#include "host/drawings.h"
#include "host/files.h"
#include "platform/device.h"

namespace host {

bool StandIn::fits(const std::string& picture) const {
  const size_t star = path.find('*');
  if (star == path.npos) return picture == path;
  // The length test keeps start and end from sharing letters: "ab*ba" needs at least 4, so "aba"
  // doesn't fit, though it starts and ends rightly.
  return picture.size() >= path.size() - 1 && picture.starts_with(path.substr(0, star)) &&
         picture.ends_with(path.substr(star + 1));
}

std::vector<StandIn> read_stand_ins() {
  std::vector<StandIn> all;
  pugi::xml_document table;
  // Without the file the document stays empty, and so does the list.
  table.load_file(asset("pictures.xml").c_str());
  for (const pugi::xml_node& line : table.child("pictures"))
    all.push_back({line.attribute("path").value(), line.attribute("icon").value(), line.attribute("drawing").value(),
                   line.attribute("look").value()});
  return all;
}

void check_stand_ins() {
  for (const StandIn& one : read_stand_ins())
    if (!one.drawing.empty() && !drawing_size(one.drawing))
      device::warn("pictures.xml: the drawing " + one.drawing + " is missing or can't be read");
}

}  // namespace host
