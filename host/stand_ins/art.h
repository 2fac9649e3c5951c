#pragma once  // Stand-in art: what an object looks like while no picture file lies under its path.
//
// Its `look`, the place that it `shows`, its `drawing` and its `icon` lie one over the other and fill its `size`;
// docs/scenes.md is about them. A picture file (png, jpg, webp) at the path `picture` takes the place of all four.
#include <memory>
#include <optional>
#include <string>

#include "host/stand_ins/looks.h"

namespace host {

// Where an object is: in the interface, a location or hidden-object scene, a close-up or game.
enum class Surroundings { FRONT, ROOM, SCENE };
Surroundings surroundings_below(const Object&, Surroundings above);

struct View;

// All that it takes to paint it, on any thread.
struct Art {
  std::string look = {}, icon = {};
  std::string drawing = {}, file = {};  // where they lie; a picture's file has none of the others
  std::shared_ptr<const View> view = {};
  scene::Rect area = {};  // what it fills, in the object's own terms
  Shadow shadow = Shadow::NONE;
  bool lit = false;            // by the light of its place
  bool stands_out = false;     // it can be taken
  bool light = false;          // is added to what lies below
  bool shines = false;         // a candle, a lamp, a star
  bool under_pointer = false;  // is only seen while it, or what it hangs in, is touched
  bool sparkles = false;       // meanwhile and at rest
  Motion motion = nullptr;
  int stages = 0;                   // of the clip, in which it is seen; 0: always
  std::array<double, 4> cuts = {};  // of a grid's picture file: its inner columns and rows
  double margin() const;            // around the area, for the shadow
  scene::Rect with_margin() const;
  std::string key() const;  // the same for what looks the same
};

// Nothing: there is nothing to see.
std::optional<Art> art_of(const Object&, Surroundings, const Transform& to_scene);
Art halo_of(const Art& that_shines);
// Warns of the picture files that painting has found broken; from then on their stand-ins are seen. False: all is well.
bool give_up_unreadable_pictures();

// ---- Light: a backdrop has it, and what is drawn after it stands in it
std::optional<Ink> light_of(const Art&);
scene::Colour light_on(const Art&, Ink of_its_place, Surroundings, const Transform& to_scene);
inline scene::Colour tinted(scene::Colour a, scene::Colour b) { return {a.r * b.r, a.g * b.g, a.b * b.b}; }

// ---- Painting, in so many pixels for each unit
Image paint(const Art&, double across, double down);  // with its margin
bool can_be_cut(const Art&);
Image paint_part(const Art&, scene::Rect from_its_corner, double across, double down);  // of what can; no shadow

}  // namespace host
