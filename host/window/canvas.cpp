#include "host/window/canvas.h"

#include <cstring>
#include <utility>

namespace host {

namespace {

bool same(const Stroke& a, const Stroke& b) {
  return a.texture == b.texture && SDL_RectEquals(&a.onto, &b.onto) && SDL_RectEquals(&a.clip, &b.clip) &&
         a.angle == b.angle && a.mirrored == b.mirrored && a.light == b.light &&
         std::memcmp(&a.colour, &b.colour, sizeof a.colour) == 0;
}

bool stretched(const Stroke& s) { return s.onto.w != s.texture->width || s.onto.h != s.texture->height; }
bool opaque(const Stroke& s) { return s.texture->solid && s.colour.a == 255 && !s.light && s.angle == 0; }

SDL_Rect reach_of(const Stroke& s) {
  SDL_Rect r = s.onto;
  if (s.angle != 0 || s.mirrored) {
    const double c = std::abs(std::cos(s.angle)), n = std::abs(std::sin(s.angle));
    const int w = int(r.w * c + r.h * n) + 8, h = int(r.w * n + r.h * c) + 8;
    r = {r.x + (r.w - w) / 2, r.y + (r.h - h) / 2, w, h};
  }
  return SDL_IntersectRect(&r, &s.clip, &r) ? r : SDL_Rect{};
}

bool holds(const SDL_Rect& outer, const SDL_Rect& r) {
  return r.x >= outer.x && r.y >= outer.y && r.x + r.w <= outer.x + outer.w && r.y + r.h <= outer.y + outer.h;
}

// The parts never overlap: those that would, become one.
void add(std::vector<SDL_Rect>& parts, SDL_Rect r) {
  if (SDL_RectEmpty(&r)) return;
  for (size_t i = 0; i < parts.size();)
    if (SDL_HasIntersection(&parts[i], &r))
      SDL_UnionRect(&parts[i], &r, &r), parts.erase(parts.begin() + long(i)), i = 0;
    else
      ++i;
  parts.push_back(r);
}

}  // namespace

Texture::Texture(SDL_Renderer* renderer, const Bitmap& bitmap)
    : pixels(
          SDL_CreateTexture(renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, bitmap.width, bitmap.height)),
      width(bitmap.width),
      height(bitmap.height),
      solid(bitmap.solid) {
  if (pixels) SDL_UpdateTexture(pixels, nullptr, bitmap.pixels.data(), 4 * width);
}

Texture::~Texture() {
  if (pixels) SDL_DestroyTexture(pixels);
}

bool draws_without_card(SDL_Renderer* renderer) {
  SDL_RendererInfo info{};
  return SDL_GetRendererInfo(renderer, &info) == 0 && info.flags & SDL_RENDERER_SOFTWARE;
}

Canvas::Canvas(SDL_Renderer* r) : renderer(r), keeps_its_pixels(draws_without_card(r)) {}

std::vector<SDL_Rect> Canvas::changes(const std::vector<Stroke>& strokes) const {
  std::vector<SDL_Rect> parts;
  auto old = shown.begin();
  for (const Stroke& stroke : strokes) {
    const auto again = std::find_if(old, shown.end(), [&](const Stroke& one) { return same(one, stroke); });
    if (again == shown.end()) {
      add(parts, reach_of(stroke));
      continue;
    }
    for (; old != again; ++old) add(parts, reach_of(*old));
    ++old;
  }
  for (; old != shown.end(); ++old) add(parts, reach_of(*old));

  // A piece of a stretched picture doesn't join the rest without a seam.
  for (bool grown = true; std::exchange(grown, false);)
    for (const Stroke& stroke : strokes) {
      const SDL_Rect reach = stretched(stroke) ? reach_of(stroke) : SDL_Rect{};
      const auto cuts = [&](const SDL_Rect& part) { return SDL_HasIntersection(&part, &reach) && !holds(part, reach); };
      if (std::any_of(parts.begin(), parts.end(), cuts)) add(parts, reach), grown = true;
    }
  return parts;
}

void Canvas::draw_part(const SDL_Rect& part) {
  const auto covers = [&](const Stroke& s) { return opaque(s) && !s.mirrored && holds(reach_of(s), part); };
  const auto cover = std::find_if(shown.rbegin(), shown.rend(), covers);
  if (cover == shown.rend()) {
    SDL_RenderSetClipRect(renderer, nullptr);
    SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
    SDL_RenderFillRect(renderer, &part);
  }
  for (auto s = cover == shown.rend() ? shown.begin() : cover.base() - 1; s != shown.end(); ++s) {
    const SDL_Rect reach = reach_of(*s);
    SDL_Texture* texture = s->texture->pixels;
    SDL_Rect clip;
    if (!texture || !SDL_IntersectRect(&reach, &part, &clip)) continue;
    SDL_RenderSetClipRect(renderer, &clip);
    SDL_SetTextureBlendMode(texture, s->light     ? SDL_BLENDMODE_ADD
                                     : opaque(*s) ? SDL_BLENDMODE_NONE
                                                  : SDL_BLENDMODE_BLEND);
    SDL_SetTextureColorMod(texture, s->colour.r, s->colour.g, s->colour.b);
    SDL_SetTextureAlphaMod(texture, s->colour.a);
    if (s->angle == 0 && !s->mirrored)
      SDL_RenderCopy(renderer, texture, nullptr, &s->onto);
    else
      SDL_RenderCopyEx(renderer, texture, nullptr, &s->onto, s->angle * 180 / M_PI, nullptr,
                       s->mirrored ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE);
  }
  SDL_RenderSetClipRect(renderer, nullptr);
  if (gamma == 1) return;
  // Darker: what is there times the grey. Brighter: the grey's share of it once more.
  SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_MUL);
  const auto grey = Uint8(std::lround(255 * (gamma < 1 ? gamma : std::min(1.0, gamma - 1))));
  SDL_SetRenderDrawColor(renderer, grey, grey, grey, gamma < 1 ? 255 : 0);
  SDL_RenderFillRect(renderer, &part);
}

std::vector<SDL_Rect> Canvas::draw(std::vector<Stroke> strokes, double wanted_gamma) {
  SDL_Rect now{};
  SDL_GetRendererOutputSize(renderer, &now.w, &now.h);
  const bool anew = spoilt || !keeps_its_pixels || gamma != wanted_gamma || !SDL_RectEquals(&now, &whole);
  whole = now, gamma = wanted_gamma, spoilt = false;
  const std::vector<SDL_Rect> parts = anew ? std::vector{whole} : changes(strokes);
  shown = std::move(strokes);
  for (const SDL_Rect& part : parts) draw_part(part);
  return parts;
}

}  // namespace host
