#pragma once  // A place as one still picture: small on the map, from near by in a close-up, behind the people of a
              // film.
#include <memory>
#include <vector>

#include "host/stand_ins/art.h"
#include "host/window/lettering.h"

namespace host {

struct View {
  struct Layer {
    Art art;
    Transform place;
    scene::Colour tint;
    double opacity;
    Lettering letters = {};  // of a text, in place of the art
  };
  std::vector<Layer> layers;  // from the back
  scene::Rect part;           // of the place; without a height it is as high as the picture's shape makes it
  Ink light = DAYLIGHT;
  float exposure = 1;
  std::string key;  // the same for what looks the same
};

enum class Showing {
  SCENERY,  // without its people and texts, its things to take and what belongs to its close-ups
  STILL,    // the same of a location, made small, and without what passes; of a scene or a game all
  FILED     // all, as its scene file has it
};
std::shared_ptr<const View> view_of(const std::string& shows, Showing);  // nullptr when there is no such place
void forget_views();                                                     // because their pictures have changed
void paint(Image&, const View&);                                         // over all of the picture

}  // namespace host
