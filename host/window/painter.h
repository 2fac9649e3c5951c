#pragma once  // Draws the scene tree.
#include "host/stand_ins/art.h"
#include "host/window/textures.h"

namespace host {

class Painter {
 public:
  explicit Painter(SDL_Renderer* r) : textures(r) {}
  // `view` leads from the scene to the window's pixels, of which only those in `visible` are drawn on. With `hand`, the
  // one that plays a story is seen.
  std::vector<Stroke> frame(const Transform& view, SDL_Rect visible, Pace, bool hand = false);
  // The last frame was all but black, and what lies behind the black is still being painted.
  bool paints_behind_black() const { return black && !textures.complete(); }
  void forget_pictures() { textures.clear(); }
  void forget_unused_pictures() { textures.clear_unused(); }

 private:
  struct State {  // what an object has from those above it
    Transform to_scene;
    double opacity;
    scene::Colour tint;
    SDL_Rect clip;
    Surroundings around;
    size_t screen = 0;                  // on which it lies
    const Object* animation = nullptr;  // or video, that it is or hangs in
    Whole whole = {};                   // that it belongs to, and that fades
  };
  void draw(const Object&, State);
  static void fade_as_one(const Object&, State&);
  void draw_level(const Object&, const State&);
  void draw_family(const Object&, const State&);
  bool move_by_itself(const Object&, const Art&, State&) const;
  void draw_own(const Object&, const State&);
  void draw_art(const Object*, const Art&, const State&);
  void show(size_t whose, const Art&, const State&, bool additive = false);
  void draw_text(const Object&, const State&);
  void draw_sparks(const Object& emitter, const State&);
  void draw_twinkle(const Object&, const State&);
  void draw_star(scene::Point, double size, double brightness, const State&);
  void look_ahead(const State&);
  bool narrow(State&, const scene::Rect&) const;  // to a part of the object; false when nothing of it is seen

  Textures textures;
  std::unordered_map<std::string, double> warm;  // gates that the pointer is on, or has just left
  Transform view;
  Transform zoom;  // that is part of the view while the level is drawn
  std::vector<Sight> sights;
  std::vector<std::string> close_ups;  // that the gates in view lead to
  long frames = 0;
  bool black = false;
  Ink light = DAYLIGHT;  // of the backdrop that was drawn last
};

}  // namespace host
