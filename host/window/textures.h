// Pictures on their way to the screen. Each is made once and kept; while it rests, in just the pixels it needs.
#pragma once
#include <SDL2/SDL.h>

#include <string>
#include <unordered_map>
#include <vector>

#include "host/window/image.h"

namespace host {

class Textures {
 public:
  explicit Textures(SDL_Renderer* r) : renderer(r) {}
  ~Textures() { clear(); }
  Textures(const Textures&) = delete;

  struct Sight {
    const void* whose;  // tells from frame to frame whether it rests; nullptr: it never does
    std::string key;    // the same for what looks the same
    scene::Rect area;   // what the picture covers ...
    Transform place;    // ... and how that reaches the window's pixels
    scene::Colour tint = {};
    double opacity = 1;
    bool light = false;  // added to what lies below
  };
  using Maker = std::function<Image(double across, double down)>;  // in so many pixels a unit
  void draw(const Sight&, const Maker&);
  void next_frame(double pixels_a_unit);  // as large are moving things made
  void clear();

 private:
  struct Texture {
    SDL_Texture* texture;
    int width, height;
    double angle;  // already turned by it
    bool solid;
    long used;
  };
  struct Rest {
    int width, height;
    double angle;
    long since, seen;
  };
  Texture& make(const std::string& key, const Image&, int width, int height, double angle);
  void forget_old();

  SDL_Renderer* renderer;
  std::unordered_map<std::string, std::vector<Texture>> textures;
  std::unordered_map<const void*, Rest> rests;
  double natural = 1;
  long frame = 0;
  size_t bytes = 0;
};

}  // namespace host
