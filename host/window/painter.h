#pragma once  // Draws the scene tree.
#include "host/window/art.h"
#include "host/window/textures.h"

namespace host {

class Painter {
 public:
  explicit Painter(SDL_Renderer* r) : renderer(r), textures(r) {}
  // `view` leads from the scene to the window's pixels, of which only those in `visible` are drawn on.
  void draw(const Object& root, const Transform& view, SDL_Rect visible);
  void draw_hand(scene::Point);  // that plays a story
  void forget_pictures() { textures.clear(); }

 private:
  struct State {  // what an object has from those above it
    Transform to_scene;
    double opacity;
    scene::Colour tint;
    SDL_Rect clip;
    Setting setting;
    const Object* animation = nullptr;  // or video, that it is or hangs in
  };
  void draw(const Object&, State);
  void draw_family(const Object&, const State&);
  void draw_own(const Object&, const State&);
  void draw_art(const Object*, const Art&, const State&);
  void draw_text(const Object&, const State&);
  void draw_sparks(const Object& emitter, const State&);
  void draw_twinkle(const Object&, const State&);
  void draw_star(scene::Point, double size, double brightness, const State&);
  void set_clip(const SDL_Rect&);
  bool narrow(State&, const scene::Rect&) const;  // to a part of the object; false when nothing of it is seen

  SDL_Renderer* renderer;
  Textures textures;
  std::unordered_map<const Object*, double> warm;  // gates that the pointer is on, or has just left
  Transform view;
  SDL_Rect clip = {};
  Ink light = DAYLIGHT;  // of the backdrop that was drawn last
};

}  // namespace host
