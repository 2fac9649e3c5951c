#pragma once  // Between pictures while they are made and what the screen takes.
#include <SDL2/SDL.h>

#include <map>
#include <string>

#include "host/window/image.h"

namespace host {

struct Bitmap {
  int width = 0, height = 0;
  std::vector<Uint32> pixels;  // alpha first
  bool solid = true;
};

// Nothing when it can't be read. Any thread may ask for it.
SDL_Surface* load_picture(const std::string& file);
std::map<std::string, std::string> unreadable_pictures();  // the files that failed since this was last asked, and why

Bitmap bitmap_of(const Image&);
Image taken_from(SDL_Surface*);         // which is freed; 1 pixel where there is none
SDL_Surface* surface_of(const Image&);  // 32 bits, alpha first

}  // namespace host
