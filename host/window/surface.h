#pragma once  // Between pictures while they are made and what the screen takes.
#include <SDL2/SDL.h>

#include "host/window/image.h"

namespace host {

struct Bitmap {
  int width = 0, height = 0;
  std::vector<Uint32> pixels;  // alpha first
  bool solid = true;
};

Bitmap bitmap_of(const Image&);
Image taken_from(SDL_Surface*);         // which is freed; 1 pixel where there is none
SDL_Surface* surface_of(const Image&);  // 32 bits, alpha first

}  // namespace host
