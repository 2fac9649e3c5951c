#pragma once  // Brings a frame's pictures onto the window. Without a graphics card it draws only where something
              // changed.
#include <SDL2/SDL.h>

#include <functional>
#include <memory>
#include <vector>

#include "host/window/surface.h"

namespace host {

struct Texture {
  Texture(SDL_Renderer*, const Bitmap&);
  ~Texture();
  Texture(const Texture&) = delete;

  SDL_Texture* pixels;
  int width, height;
  bool solid;
};

// What fades as one: nothing of it shines through what lies before it.
struct Whole {
  size_t number = 0;  // 0: each stroke by itself
  Uint8 seen = 255;
  bool operator==(const Whole&) const = default;
};

struct Stroke {
  std::shared_ptr<Texture> texture;
  SDL_Rect onto, clip;
  double angle;
  bool mirrored;
  SDL_Color colour;
  bool light;  // added to what lies below
  Whole whole = {};
};

class Canvas {
 public:
  // `surface` gives what the renderer draws on where there is no graphics card.
  Canvas(SDL_Renderer*, std::function<SDL_Surface*()> surface);
  // Gives the parts of the window that it has drawn anew.
  std::vector<SDL_Rect> draw(std::vector<Stroke>, double gamma);
  void spoil() { spoilt = true; }  // nothing of the last frame is left

 private:
  std::vector<SDL_Rect> changes(const std::vector<Stroke>&) const;
  void draw_part(const SDL_Rect&);
  void lay(const Stroke&, const SDL_Rect& part, SDL_Surface* target);
  Stroke behind(const SDL_Rect&);

  SDL_Renderer* renderer;
  std::function<SDL_Surface*()> surface;
  std::vector<Stroke> shown;
  std::shared_ptr<Texture> kept;  // as large as the window: what lies behind a whole
  std::vector<Uint32> pixels;
  SDL_Rect whole = {};
  double gamma = 1;
  bool keeps_its_pixels, spoilt = true;
};

bool draws_without_card(SDL_Renderer*);

}  // namespace host
