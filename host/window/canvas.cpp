/*
 * Paints a list of strokes, textures with a place, clip and tint, through an SDL renderer, redoing
 * just the regions that changed when the renderer draws in software. draw() compares the new list
 * with the one last shown, gathers the differences into separate rectangles, and repaints each
 * from the topmost stroke that hides what is beneath it. Upright strokes are blended by the CPU
 * straight into the window's surface if that is usable; the rest go through the renderer. The list
 * shown, window size and gamma carry over between frames and decide how much the next one
 * repaints.
 */
#include "host/window/canvas.h"

#include <algorithm>
#include <cstring>
#include <optional>
#include <utility>

namespace host {

namespace {

// Textures are compared by identity, not content, so a picture altered in place counts as
// unchanged.
bool same(const Stroke& a, const Stroke& b) {
  return a.texture == b.texture && SDL_RectEquals(&a.onto, &b.onto) && SDL_RectEquals(&a.clip, &b.clip) &&
         a.angle == b.angle && a.mirrored == b.mirrored && a.light == b.light && a.whole == b.whole &&
         std::memcmp(&a.colour, &b.colour, sizeof a.colour) == 0;
}

bool stretched(const Stroke& s) { return s.onto.w != s.texture->width || s.onto.h != s.texture->height; }
// Light adds to what is beneath and a turned picture leaves corners bare, so neither can hide what
// lies below.
bool opaque(const Stroke& s) { return s.texture->solid && s.colour.a == 255 && !s.light && s.angle == 0; }

// The upright box around a stroke turned about its centre, with a few pixels to spare, cut to its
// clip. A 100x20 stroke at a quarter turn gives 28x108, moved by +36 and -44. A stroke clipped
// away entirely gives an empty rectangle, which add() drops.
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
  // Each merge makes r larger, so the search restarts: parts passed earlier may now be touched.
  // With {0,20,5,5} and {0,0,10,10}, a new {5,5,20,30} misses the first, merges with the second,
  // and then covers the first too.
  for (size_t i = 0; i < parts.size();)
    if (SDL_HasIntersection(&parts[i], &r))
      SDL_UnionRect(&parts[i], &r, &r), parts.erase(parts.begin() + long(i)), i = 0;
    else
      ++i;
  parts.push_back(r);
}

// Four pixels at a time.
using Pixels = Uint32 __attribute__((vector_size(16)));
using Bytes = Uint8 __attribute__((vector_size(16)));
using Channels = Uint16 __attribute__((vector_size(32)));

void blend_row(Uint32* to, const Uint32* from, int count, const Stroke& s) {
  const Uint32 colour = Uint32(s.colour.r << 16 | s.colour.g << 8 | s.colour.b);
  // Adding 1 turns 255 into 256, so that the later shift by 8 leaves an untinted channel exactly
  // as it was.
  const Channels tint = __builtin_convertvector(Bytes(Pixels{} + colour), Channels) + 1;
  // For light, hides is 0: what lies below keeps its full weight of 256 and the ink is added to
  // it.
  const Uint16 opacity = Uint16(s.colour.a + 1), hides = s.light ? 0 : 0xffff;
  const auto four = [&](int x, size_t bytes) __attribute__((always_inline)) {
    // Lanes beyond the given bytes stay zero, hence transparent, so a short tail is neither read
    // nor written past its end.
    Pixels top = {}, below = {};
    std::memcpy(&top, from + x, bytes);
    Pixels alpha = top >> 24;
    if ((alpha[0] | alpha[1] | alpha[2] | alpha[3]) == 0) return;
    std::memcpy(&below, to + x, bytes);
    alpha |= alpha << 8, alpha |= alpha << 16;
    Channels cover = __builtin_convertvector(Bytes(alpha), Channels) * opacity >> 8;
    // Stretches 0..255 to 0..256. Full alpha at full opacity gives 255, then 256, leaving a weight
    // of 0 for what is below.
    cover += cover >> 7;
    const Channels ink = __builtin_convertvector(Bytes(top), Channels) * tint >> 8;
    // Each product stays below 65536 and fits its 16 bits. The roundings 128 and 127 together stay
    // under 256, so plain blending can't pass 255; light can.
    Channels sum = ((ink * cover + 128) >> 8) +
                   ((__builtin_convertvector(Bytes(below), Channels) * (256 - (cover & hides)) + 127) >> 8);
    // A sum of 300 has 1 in its high byte; 0 - 1 sets all bits, and narrowing leaves 255.
    sum |= 0 - (sum >> 8);  // no brighter than white
    below = (Pixels(__builtin_convertvector(sum, Bytes)) & 0xffffff) | (below & 0xff000000);
    std::memcpy(to + x, &below, bytes);
  };
  int x = 0;
  for (; x + 4 <= count; x += 4) four(x, sizeof(Pixels));
  if (x < count) four(x, size_t(count - x) * 4);
}

// Where a pixel of the window lies between two of the picture's.
struct Between {
  int first, second;
  Uint32 share;  // of the second, in 256ths
};
// Compares pixel centres and clamps at the borders. For 2 picture pixels on 4 of the screen, pixel
// 1 lies at 0.25: first 0, second 1, share 64. Pixel 3 would lie at 1.25, is clamped to 1, and
// takes the last pixel twice.
Between between(int pixel, int on_screen, int in_picture) {
  const double at = std::clamp((pixel + 0.5) * in_picture / on_screen - 0.5, 0.0, in_picture - 1.0);
  return {int(at), std::min(int(at) + 1, in_picture - 1), Uint32((at - int(at)) * 256)};
}

// Of one pixel or of four; two channels at a time.
template <class P>
P mixed(P a, P b, Uint32 share) {
  // Masking every other channel leaves 16 bits for each product, at most 255 * 256, so nothing
  // carries into a neighbour. The second pair is shifted down beforehand and so lands in place
  // without a shift back.
  constexpr Uint32 TWO = 0xff00ff;
  return (((a & TWO) * (256 - share) + (b & TWO) * share) >> 8 & TWO) |
         (((a >> 8 & TWO) * (256 - share) + (b >> 8 & TWO) * share) & ~TWO);
}

// The rows of a stretched picture, as far as they lie in a part of the window.
class Stretcher {
 public:
  // The stroke and picture are referred to, not copied: both must outlive this object, and the
  // texture must stay locked meanwhile.
  Stretcher(const Stroke& s, const SDL_Rect& part, const Uint32* picture, int pitch)
      : stroke(s), pixels(picture), pixels_a_row(pitch) {
    for (int x = part.x; x < part.x + part.w; ++x) columns.push_back(between(x - s.onto.x, s.onto.w, s.texture->width));
    // Three spare entries let row() work in fours: 5 columns get 8 entries, and the last step
    // reads 4 to 7.
    for (auto* row : {&widened[0].pixels, &widened[1].pixels, &result}) row->resize(columns.size() + 3);
  }

  // The pointer returned holds until the next call, which overwrites the same buffer.
  const Uint32* row(int y) {
    const Between rows = between(y - stroke.onto.y, stroke.onto.h, stroke.texture->height);
    const Uint32 *upper = widen(rows.first), *lower = widen(rows.second);
    for (size_t x = 0; x < columns.size(); x += 4) {
      Pixels a, b;
      std::memcpy(&a, upper + x, sizeof a), std::memcpy(&b, lower + x, sizeof b);
      a = mixed(a, b, rows.share);
      std::memcpy(&result[x], &a, sizeof a);
    }
    return result.data();
  }

 private:
  // The two rows needed are neighbours, so one is even and one odd and they don't evict each
  // other. Going down the window, a row widened as the lower one is reused as the upper one.
  const Uint32* widen(int number) {
    Row& kept = widened[number % 2];
    if (std::exchange(kept.number, number) != number) {
      const Uint32* from = pixels + number * pixels_a_row;
      std::transform(columns.begin(), columns.end(), kept.pixels.begin(),
                     [=](const Between& x) { return mixed(from[x.first], from[x.second], x.share); });
    }
    return kept.pixels.data();
  }

  struct Row {
    // Matches no row of a picture, so the first request fills the buffer.
    int number = -1;
    std::vector<Uint32> pixels;
  };
  const Stroke& stroke;
  const Uint32* pixels;
  int pixels_a_row;
  std::vector<Between> columns;
  Row widened[2];  // the last even one, and the last odd one
  std::vector<Uint32> result;
};

// With full opacity and a white tint, blending would give back the picture's own colours, so its
// rows can be copied.
bool copied(const Stroke& s) { return opaque(s) && (s.colour.r & s.colour.g & s.colour.b) == 255; }

// The renderer takes several times as long for this as soon as a picture is tinted, fades or is stretched; and there
// the pieces of a stretched picture don't join without a seam.
void blend(SDL_Surface& onto, const Stroke& s, const SDL_Rect& part) {
  void* locked = nullptr;
  int pitch = 0;
  if (SDL_LockTexture(s.texture->pixels, nullptr, &locked, &pitch) != 0) return;
  const auto* pixels = static_cast<const Uint32*>(locked);
  std::optional<Stretcher> stretcher;
  if (stretched(s)) stretcher.emplace(s, part, pixels, pitch / 4);
  for (int y = part.y; y < part.y + part.h; ++y) {
    Uint32* to = static_cast<Uint32*>(onto.pixels) + y * (onto.pitch / 4) + part.x;
    const Uint32* from = stretcher ? stretcher->row(y) : pixels + (y - s.onto.y) * (pitch / 4) + (part.x - s.onto.x);
    if (copied(s))
      std::copy_n(from, part.w, to);
    else
      blend_row(to, from, part.w, s);
  }
  SDL_UnlockTexture(s.texture->pixels);
}

}  // namespace

// SDL locks streaming textures only, and blend() needs the lock when drawing in software. If
// creation fails, pixels stays null and lay() skips the stroke.
Texture::Texture(SDL_Renderer* renderer, const Bitmap& bitmap)
    : pixels(SDL_CreateTexture(renderer, SDL_PIXELFORMAT_ARGB8888,
                               draws_without_card(renderer) ? SDL_TEXTUREACCESS_STREAMING : SDL_TEXTUREACCESS_STATIC,
                               bitmap.width, bitmap.height)),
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

Canvas::Canvas(SDL_Renderer* r, std::function<SDL_Surface*()> s)
    : renderer(r), surface(std::move(s)), keeps_its_pixels(draws_without_card(r)) {}

// Walks both lists in step, since order decides what covers what. From A B C to A C B, C is found
// by passing over B, whose reach is added; B is then not found after C and is added again. A
// stroke without a match leaves the old position alone, so later ones can still match.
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
  return parts;
}

void Canvas::lay(const Stroke& s, const SDL_Rect& part, SDL_Surface* target) {
  const SDL_Rect reach = reach_of(s);
  SDL_Texture* texture = s.texture->pixels;
  SDL_Rect clip;
  if (!texture || !SDL_IntersectRect(&reach, &part, &clip)) return;
  if (target && s.angle == 0 && !s.mirrored) {
    // The renderer queues its work; what was queued earlier must reach the surface before the CPU
    // writes over it.
    SDL_RenderFlush(renderer);
    if (SDL_IntersectRect(&clip, &whole, &clip)) blend(*target, s, clip);
    return;
  }
  SDL_RenderSetClipRect(renderer, &clip);
  SDL_SetTextureBlendMode(texture, s.light ? SDL_BLENDMODE_ADD : opaque(s) ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
  // A texture keeps its blend mode and tint between calls and may serve several strokes, so they
  // are set each time.
  SDL_SetTextureColorMod(texture, s.colour.r, s.colour.g, s.colour.b);
  SDL_SetTextureAlphaMod(texture, s.colour.a);
  if (s.angle == 0 && !s.mirrored)
    SDL_RenderCopy(renderer, texture, nullptr, &s.onto);
  else
    SDL_RenderCopyEx(renderer, texture, nullptr, &s.onto, s.angle * 180 / M_PI, nullptr,
                     s.mirrored ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE);
}

// What is drawn there, to be laid over what follows.
Stroke Canvas::behind(const SDL_Rect& part) {
  // As large as the window, so any part within it fits both the buffer and the texture.
  if (!kept || kept->width != whole.w || kept->height != whole.h) {
    pixels.resize(size_t(whole.w) * size_t(whole.h));
    kept = std::make_shared<Texture>(renderer, Bitmap{whole.w, whole.h, pixels});
  }
  SDL_RenderSetClipRect(renderer, nullptr);
  SDL_RenderReadPixels(renderer, &part, SDL_PIXELFORMAT_ARGB8888, pixels.data(), 4 * part.w);
  SDL_UpdateTexture(kept->pixels, &part, pixels.data(), 4 * part.w);
  // Just this part of the texture is fresh, and the clip hides the rest. The next call overwrites
  // it, so the stroke must be laid before then.
  return {kept, whole, part, 0, false, {255, 255, 255, 255}, false};
}

void Canvas::draw_part(const SDL_Rect& part) {
  SDL_Surface* target = keeps_its_pixels ? surface() : nullptr;
  // blend() writes 32-bit pixels directly and needs this layout and size; otherwise the renderer
  // draws everything.
  if (target && (target->format->format != SDL_PIXELFORMAT_RGB888 || target->w < whole.w || target->h < whole.h))
    target = nullptr;
  // Strokes of a numbered whole don't count as cover, because what lies behind them is blended
  // back in afterwards.
  const auto covers = [&](const Stroke& s) {
    return opaque(s) && !s.mirrored && !s.whole.number && holds(reach_of(s), part);
  };
  const auto cover = std::find_if(shown.rbegin(), shown.rend(), covers);
  if (cover == shown.rend()) {
    SDL_RenderSetClipRect(renderer, nullptr);
    SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
    SDL_RenderFillRect(renderer, &part);
  }
  // base() points one past the stroke found, hence the step back; anything below that stroke would
  // be hidden anyway.
  for (auto s = cover == shown.rend() ? shown.begin() : cover.base() - 1; s != shown.end();) {
    const Whole one = s->whole;
    const auto end = std::find_if(s, shown.end(), [&](const Stroke& other) { return !(other.whole == one); });
    if (!one.number) {
      for (; s != end; ++s) lay(*s, part, target);
      continue;
    }
    // All of it is drawn, and then what lies behind it once more.
    SDL_Rect reach = {};
    for (auto each = s; each != end; ++each) {
      const SDL_Rect own = reach_of(*each);
      SDL_UnionRect(&reach, &own, &reach);
    }
    SDL_Rect there;
    const bool seen = SDL_IntersectRect(&reach, &part, &there) && SDL_IntersectRect(&there, &whole, &there);
    if (!seen) {
      s = end;
      continue;
    }
    // Must be read before the group is laid. With seen at 64, the old background returns at 191 of
    // 255, leaving about a quarter of the group visible.
    Stroke before = behind(there);
    for (; s != end; ++s) lay(*s, there, target);
    before.colour.a = Uint8(255 - one.seen);
    lay(before, there, target);
  }
  SDL_RenderSetClipRect(renderer, nullptr);
  if (gamma == 1) return;
  // Darker: what is there times the grey. Brighter: the grey's share of it once more.
  SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_MUL);
  // A gamma of 0.5 gives grey 128 and alpha 255, about half of what is there. 1.5 gives the same
  // grey with alpha 0, so that half is added to the original. Above 2 nothing gets brighter still.
  const auto grey = Uint8(std::lround(255 * (gamma < 1 ? gamma : std::min(1.0, gamma - 1))));
  SDL_SetRenderDrawColor(renderer, grey, grey, grey, gamma < 1 ? 255 : 0);
  SDL_RenderFillRect(renderer, &part);
}

std::vector<SDL_Rect> Canvas::draw(std::vector<Stroke> strokes, double wanted_gamma) {
  SDL_Rect now{};
  SDL_GetRendererOutputSize(renderer, &now.w, &now.h);
  // Without kept pixels there is nothing to build on, and a new gamma or size affects every pixel.
  const bool anew = spoilt || !keeps_its_pixels || gamma != wanted_gamma || !SDL_RectEquals(&now, &whole);
  whole = now, gamma = wanted_gamma, spoilt = false;
  // The comparison needs the old list, so it comes before shown is replaced. As the parts don't
  // overlap, gamma is applied once to each pixel.
  const std::vector<SDL_Rect> parts = anew ? std::vector{whole} : changes(strokes);
  shown = std::move(strokes);
  for (const SDL_Rect& part : parts) draw_part(part);
  return parts;
}

}  // namespace host
