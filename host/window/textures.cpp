#include "host/window/textures.h"

#include "host/window/surface.h"

namespace host {

namespace {

constexpr size_t ENOUGH = 256 << 20;  // bytes, before what was long unseen is dropped
constexpr int LARGEST = 4096;         // pixels either way

}  // namespace

void Textures::draw(const Sight& sight, const Maker& picture) {
  // A place that turns and stretches; what else a transform can do is left out.
  const Transform& t = sight.place;
  const double across = std::hypot(t.a, t.b), turned = t.a * t.d - t.b * t.c,
               down = across > 0 ? std::abs(turned) / across : 0;
  const int width = int(std::lround(sight.area.width * across)), height = int(std::lround(sight.area.height * down));
  if (width < 1 || height < 1 || width > 4 * LARGEST || height > 4 * LARGEST) return;
  const bool mirrored = turned < 0;
  double angle = std::atan2(t.b, t.a);
  if (std::abs(angle) < 0.002) angle = 0;
  const scene::Point middle = t({sight.area.x + sight.area.width / 2, sight.area.y + sight.area.height / 2});

  bool rests_now = false;
  if (sight.whose) {
    Rest& rest = rests[sight.whose];
    if (rest.width != width || rest.height != height || std::abs(rest.angle - angle) > 1e-4 || rest.seen < frame - 1)
      rest = {width, height, angle, frame, frame};
    rest.seen = frame;
    rests_now = !mirrored && width <= LARGEST && height <= LARGEST && (frame - rest.since >= 3 || frame < 3);
  }

  Texture* use = nullptr;
  std::vector<Texture>& made = textures[sight.key];
  for (Texture& one : made) {
    if (one.width == width && one.height == height && std::abs(one.angle - angle) < 1e-4) {
      use = &one;
      break;
    }
    // While it moves, the nearest upright one that is large enough will do.
    if (!rests_now && one.angle == 0 && one.width >= 0.7 * width && one.height >= 0.7 * height &&
        (!use || one.width < use->width))
      use = &one;
  }
  if (!use && rests_now && angle != 0) {
    const Image upright = picture(across * 1.5, down * 1.5);  // finer than needed, since turning softens it
    const double c = std::cos(angle), s = std::sin(angle);
    const int w = int(std::ceil(std::abs(width * c) + std::abs(height * s))) + 2;
    const int h = int(std::ceil(std::abs(width * s) + std::abs(height * c))) + 2;
    Image image(w, h);
    lay(image, upright,
        Transform{c, s, -s, c, w / 2.0, h / 2.0} * Transform{1 / 1.5, 0, 0, 1 / 1.5, 0, 0} *
            Transform{1, 0, 0, 1, -upright.width / 2.0, -upright.height / 2.0});
    use = &make(sight.key, image, width, height, angle);
  } else if (!use && rests_now) {
    use = &make(sight.key, picture(across, down), width, height, 0);
  } else if (!use) {
    const double x = std::min(std::max(across, natural), LARGEST / sight.area.width);
    const double y = std::min(std::max(down, natural), LARGEST / sight.area.height);
    use = &make(sight.key, picture(x, y), int(std::lround(sight.area.width * x)),
                int(std::lround(sight.area.height * y)), 0);
  }
  use->used = frame;
  if (!use->texture) return;

  const auto byte = [](double v) { return Uint8(std::lround(clamp01(v) * 255)); };
  const bool plain = use->solid && sight.opacity >= 1 && !sight.light;
  SDL_SetTextureBlendMode(use->texture, sight.light ? SDL_BLENDMODE_ADD
                                        : plain     ? SDL_BLENDMODE_NONE
                                                    : SDL_BLENDMODE_BLEND);
  SDL_SetTextureColorMod(use->texture, byte(sight.tint.r), byte(sight.tint.g), byte(sight.tint.b));
  SDL_SetTextureAlphaMod(use->texture, byte(sight.opacity));
  const bool exact = use->width == width && use->height == height && use->angle == angle;
  int w = width, h = height;
  if (exact) SDL_QueryTexture(use->texture, nullptr, nullptr, &w, &h);
  const SDL_Rect onto{int(std::lround(middle.x - w / 2.0)), int(std::lround(middle.y - h / 2.0)), w, h};
  if ((exact || angle == 0) && !mirrored)
    SDL_RenderCopy(renderer, use->texture, nullptr, &onto);
  else
    SDL_RenderCopyEx(renderer, use->texture, nullptr, &onto, angle * 180 / M_PI, nullptr,
                     mirrored ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE);
}

Textures::Texture& Textures::make(const std::string& key, const Image& image, int width, int height, double angle) {
  SDL_Surface* surface = surface_of(image);
  SDL_Texture* texture = surface ? SDL_CreateTextureFromSurface(renderer, surface) : nullptr;
  SDL_FreeSurface(surface);
  const bool solid =
      std::all_of(image.pixels.begin(), image.pixels.end(), [](const Ink& ink) { return ink.a > 0.998f; });
  bytes += image.pixels.size() * 4;
  return textures[key].emplace_back(Texture{texture, width, height, angle, solid, frame});
}

void Textures::next_frame(double pixels_a_unit) {
  natural = pixels_a_unit;
  ++frame;
  if (bytes > ENOUGH && frame % 60 == 0) forget_old();
  if (frame % 600 == 0) std::erase_if(rests, [&](const auto& rest) { return rest.second.seen < frame - 60; });
}

void Textures::forget_old() {
  for (auto& [key, made] : textures)
    std::erase_if(made, [&](const Texture& one) {
      if (one.used > frame - 300) return false;
      int w = 0, h = 0;
      SDL_QueryTexture(one.texture, nullptr, nullptr, &w, &h);
      bytes -= size_t(w) * h * 4;
      SDL_DestroyTexture(one.texture);
      return true;
    });
  std::erase_if(textures, [](const auto& entry) { return entry.second.empty(); });
}

void Textures::clear() {
  for (auto& [key, made] : textures)
    for (Texture& one : made) SDL_DestroyTexture(one.texture);
  textures.clear();
  rests.clear();
  bytes = 0;
}

}  // namespace host
