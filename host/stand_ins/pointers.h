#pragma once  // What stands in for the pictures of the pointer.
#include <optional>
#include <string>

#include "host/window/image.h"

namespace host {

struct PointerArt {
  Image image;
  int x, y;  // the spot of it that points
};
std::optional<PointerArt> pointer_art(const std::string& picture);  // by its path; "up" and "question" too

}  // namespace host
