#pragma once  // Whether a sound has a file can't be known, but where it has to lie.
#include <string>

namespace common_impl {

// level2/voc/aud_x_voc in that chapter, or one of those that all share. Outside the story any path will do.
bool IsSoundPath(const std::string& path);

}  // namespace common_impl
