#pragma once  // What a text looks like, on the screen and in a small picture.
#include <functional>
#include <string>

#include "host/scene/text.h"
#include "host/window/image.h"

namespace host {

struct Lettering {
  scene::Rect area = {};  // with the margin, in the object's own terms
  double margin = 0;
  std::string key = {};                                         // the same for what looks the same
  std::function<Image(double across, double down)> paint = {};  // on any thread; an empty text has none
};
Lettering lettering_of(const Object& text);

}  // namespace host
