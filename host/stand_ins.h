#pragma once  // assets/pictures.xml: what stands in for the pictures that the game puts on its objects by their path.
#include <string>
#include <vector>

namespace host {

struct StandIn {
  std::string path;  // in which one * stands for anything
  std::string icon, drawing, look;
  bool fits(const std::string& picture) const;
};

std::vector<StandIn> read_stand_ins();  // in the file's order: the first that fits counts
void check_stand_ins();                 // a drawing that can't be read is a warning

}  // namespace host
