/*
 * Brings pictures from files to floats and from floats to the screen's 32-bit pixels. A surface,
 * such as load_picture returns, goes into taken_from, which weights its colours by alpha;
 * bitmap_of undoes that, and surface_of builds on it. Failures gather in one map, shared by the
 * threads under a mutex, until unreadable_pictures empties it.
 */
#include "host/window/surface.h"

#include <SDL2/SDL_image.h>

#include <mutex>
#include <utility>

#include "host/files.h"
#include "host/window/picture_check.h"

namespace host {

namespace {
std::mutex one_at_a_time;  // at the next
std::map<std::string, std::string> unreadable;
}  // namespace

SDL_Surface* load_picture(const std::string& file) {
  const std::optional<std::string> content = read_file(file);
  const std::string trouble = content ? trouble_with_picture(*content) : "It can't be opened, or is over 64 MB long.";
  SDL_Surface* surface = trouble.empty() ? IMG_Load(file.c_str()) : nullptr;
  if (surface) return surface;
  const std::lock_guard lock(one_at_a_time);
  unreadable[file] = trouble.empty() ? IMG_GetError() : trouble;
  return nullptr;
}

std::map<std::string, std::string> unreadable_pictures() {
  const std::lock_guard lock(one_at_a_time);
  return std::exchange(unreadable, {});
}

Image taken_from(SDL_Surface* surface) {
  SDL_Surface* plain = surface ? SDL_ConvertSurfaceFormat(surface, SDL_PIXELFORMAT_ARGB8888, 0) : nullptr;
  SDL_FreeSurface(surface);
  if (!plain) return Image(1, 1);
  Image image(plain->w, plain->h);
  for (int y = 0; y < image.height; ++y) {
    const auto* row =
        reinterpret_cast<const Uint32*>(static_cast<const char*>(plain->pixels) + size_t(y) * plain->pitch);
    for (int x = 0; x < image.width; ++x) {
      // Colours are stored already multiplied by alpha: a red of 255 at alpha 128 becomes 255 *
      // 0.502 / 255 = 0.502.
      const float a = (row[x] >> 24) / 255.f, f = a / 255;
      image.at(x, y) = {(row[x] >> 16 & 255) * f, (row[x] >> 8 & 255) * f, (row[x] & 255) * f, a};
    }
  }
  SDL_FreeSurface(plain);
  return image;
}

Bitmap bitmap_of(const Image& image) {
  Bitmap bitmap{image.width, image.height, {}};
  bitmap.pixels.reserve(image.pixels.size());
  const auto byte = [](float v) { return Uint32(std::clamp(v, 0.f, 1.f) * 255 + 0.5f); };
  for (const Ink& ink : image.pixels) {
    // Undoes the weighting: red 0.25 at alpha 0.5 gives 0.5, so byte 128. Where alpha is 0, the
    // factor 0 avoids a division by zero.
    const float f = ink.a > 0 ? 1 / ink.a : 0;
    bitmap.pixels.push_back(byte(ink.a) << 24 | byte(ink.r * f) << 16 | byte(ink.g * f) << 8 | byte(ink.b * f));
    // One pixel is enough to clear it: alpha 254 of 255 is 0.996 and already counts as
    // see-through.
    bitmap.solid &= ink.a > 0.998f;
  }
  return bitmap;
}

SDL_Surface* surface_of(const Image& image) {
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, image.width, image.height, 32, SDL_PIXELFORMAT_ARGB8888);
  if (surface)
    SDL_ConvertPixels(image.width, image.height, SDL_PIXELFORMAT_ARGB8888, bitmap_of(image).pixels.data(),
                      4 * image.width, SDL_PIXELFORMAT_ARGB8888, surface->pixels, surface->pitch);
  return surface;
}

}  // namespace host
