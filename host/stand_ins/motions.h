#pragma once  // How a picture moves by itself: the words for it in a `look`. A new one is a line in the table.
#include <optional>
#include <string>

#include "host/scene/tree.h"

namespace host {

struct Moment {
  std::optional<double> time;  // seconds into its clip, or since the start; none while it rests
  double flicker;              // 0 to 1, as its light burns
  double share;                // of the clip to which it belongs
  scene::Rect area;            // that it fills
};
struct Pose {
  Transform place = {};
  double opacity = 1;
  std::optional<scene::Rect> seen = {};  // no more of it than this
};

using Motion = Pose (*)(const Moment&);
Motion motion_named(const std::string&);  // nullptr: there is none

}  // namespace host
