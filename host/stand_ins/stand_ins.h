#pragma once  // assets/pictures.xml: what stands in for the pictures that the game puts on its objects by their path.
#include <filesystem>
#include <optional>
#include <string>
#include <vector>

#include "platform/scene.h"

namespace host {

struct StandIn {
  std::string path;  // in which one * stands for anything, and for the same in `shows`
  std::string icon, drawing, shows, look;
};

std::filesystem::path picture_file(const std::string& picture);  // a real one; empty without
std::vector<StandIn> read_stand_ins();
StandIn stand_in_for(const std::string& picture, const std::vector<StandIn>&);  // the first that fits, or an empty one
bool is_picture(const std::string& path);  // there is a file, or something that stands in for it
void check_stand_ins();                    // a drawing or a place that isn't there is a warning

// What `shows` says: "rm_lobby", an object of its file as "rm_lobby/zz_wall", and a part as "rm_lobby 390 330 300".
struct Shown {
  std::filesystem::path file;
  std::string object;
  scene::Point middle;
  double width = 0;  // 0: all of it
};
std::optional<Shown> find_shown(const std::string& shows);  // nothing when no chapter has it

}  // namespace host
