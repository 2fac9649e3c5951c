/*
 * Works on pictures in memory: `paint` fills one from a function, `lay` puts one onto another
 * through a transform, and the rest crop, enlarge or blur into new pictures. `between` reads the
 * source wherever a place falls between pixels. Heavy work is shared out by rows through
 * `in_parallel`. The patterns at the end depend on nothing but their arguments, so a seed gives
 * the same result on each thread and in each run.
 */
#include "host/window/image.h"

#include <atomic>
#include <cstdint>
#include <thread>

namespace host {

// Threads draw the next index from a shared counter until none is left; the calling thread works
// too, and up to seven help. The order is open and calls overlap, so `work` may write only what
// belongs to its index. All have ended on return, so `work` may refer to the caller's locals.
void in_parallel(int count, const std::function<void(int)>& work) {
  std::atomic<int> next = 0;
  const auto some = [&] {
    for (int i; (i = next++) < count;) work(i);
  };
  std::vector<std::thread> others;
  // An unknown number of cores is reported as 0, which starts no helpers.
  for (unsigned n = std::min(8u, std::thread::hardware_concurrency()); n > 1; --n) others.emplace_back(some);
  some();
  for (std::thread& t : others) t.join();
}

void paint(Image& image, double across, double down, const std::function<Ink(double, double)>& colour) {
  const auto row = [&](int y) {
    // The function gets the pixel's middle in its own units: with `across` 2 the first pixel asks
    // for 0.25.
    for (int x = 0; x < image.width; ++x) image.at(x, y) = colour((x + 0.5) / across, (y + 0.5) / down);
  };
  // Starting threads costs more than it saves on small pictures. Above this size `colour` is
  // called from several threads at once.
  if (image.pixels.size() > 40'000)
    in_parallel(image.height, row);
  else
    for (int y = 0; y < image.height; ++y) row(y);
}

namespace {

// Of the four nearest pixels; none lie outside.
Ink between(const Image& image, double x, double y) {
  // A pixel's middle lies at a half, so after this whole numbers stand for middles.
  x -= 0.5, y -= 0.5;
  // A cast cuts towards zero; adding 1 first makes it round down as far as -1. So -0.3 gives -1
  // and not 0. Callers must not ask for less than -0.5.
  const int left = int(x + 1) - 1, top = int(y + 1) - 1;
  const float fx = float(x - left), fy = float(y - top);
  const auto get = [&](int px, int py) {
    return px < 0 || py < 0 || px >= image.width || py >= image.height ? Ink{} : image.at(px, py);
  };
  return (get(left, top) * (1 - fx) + get(left + 1, top) * fx) * (1 - fy) +
         (get(left, top + 1) * (1 - fx) + get(left + 1, top + 1) * fx) * fy;
}

}  // namespace

void lay(Image& onto, const Image& image, const Transform& place, float opacity) {
  const Transform back = place.inverse();
  const double w = image.width, h = image.height;
  // The four corners of the placed picture bound the pixels to visit, cut to what `onto` has.
  const auto [left, right] =
      std::minmax({place.e, place.e + place.a * w, place.e + place.c * h, place.e + place.a * w + place.c * h});
  const auto [top, bottom] =
      std::minmax({place.f, place.f + place.b * w, place.f + place.d * h, place.f + place.b * w + place.d * h});
  const int from_x = int(std::max(0.0, left)), to_x = int(std::min<double>(onto.width, std::ceil(right)));
  const int from_y = int(std::max(0.0, top)), to_y = int(std::min<double>(onto.height, std::ceil(bottom)));

  const bool as_it_is = place.a == 1 && place.b == 0 && place.c == 0 && place.d == 1 &&
                        place.e == std::round(place.e) && place.f == std::round(place.f);
  // A move by whole pixels copies without mixing neighbours, so text laid at rounded places stays
  // sharp.
  if (as_it_is) {
    for (int y = from_y; y < to_y; ++y)
      for (int x = from_x; x < to_x; ++x) {
        const Ink& ink = image.at(x - int(place.e), y - int(place.f));
        if (ink.a > 0) onto.at(x, y) = onto.at(x, y).under(ink * opacity);
      }
    return;
  }
  // A pixel takes the mean of as many places as it covers of the original's pixels, so that small pictures stay smooth.
  const double across = std::max(std::hypot(back.a, back.b), std::hypot(back.c, back.d));
  // A picture shrunk to a third steps 3 source pixels at a time and takes 3 by 3 samples; an
  // enlarged one takes a single sample. The limit of 6 bounds the cost at 36.
  const int n = std::clamp(int(std::ceil(across - 0.2)), 1, 6);
  const float share = opacity / float(n * n);
  for (int y = from_y; y < to_y; ++y)
    for (int x = from_x; x < to_x; ++x) {
      Ink sum;
      for (int i = 0; i < n * n; ++i) {
        const double at_x = x + (i % n + 0.5) / n, at_y = y + (i / n + 0.5) / n;
        const double px = back.a * at_x + back.c * at_y + back.e, py = back.b * at_x + back.d * at_y + back.f;
        // Samples beyond the edge add nothing but still count in `share`, which gives slanted
        // edges a soft border. The bounds also keep to what `between` can round.
        if (px > -0.5 && py > -0.5 && px < w + 0.5 && py < h + 0.5) sum = sum + between(image, px, py);
      }
      if (sum.a > 0) onto.at(x, y) = onto.at(x, y).under(sum * share);
    }
}

Image cropped(const Image& image) {
  int left = image.width, right = -1, top = image.height, bottom = -1;
  for (int y = 0; y < image.height; ++y)
    for (int x = 0; x < image.width; ++x)
      if (image.at(x, y).a > 0.02f)
        left = std::min(left, x), right = std::max(right, x), top = std::min(top, y), bottom = std::max(bottom, y);
  // Nothing visible leaves `right` at -1; one pixel is returned so that the picture has a size.
  if (right < left) return Image(1, 1);
  Image part(right - left + 1, bottom - top + 1);
  for (int y = 0; y < part.height; ++y)
    for (int x = 0; x < part.width; ++x) part.at(x, y) = image.at(left + x, top + y);
  return part;
}

Image doubled(const Image& image) {
  Image soft(image.width * 2, image.height * 2);
  const auto smoothed = [&](int y) {  // a bell over three by three pixels of the original
    for (int x = 0; x < soft.width; ++x) {
      Ink sum;
      for (int dy = -1; dy <= 1; ++dy)
        for (int dx = -1; dx <= 1; ++dx)
          sum = sum +
                between(image, (x + dx + 0.5) / 2, (y + dy + 0.5) / 2) * float((2 - dx * dx) * (2 - dy * dy) / 16.0);
      soft.at(x, y) = sum;
    }
  };
  in_parallel(soft.height, smoothed);
  // What lies between the darkest and the brightest around moves towards the nearer of the two: edges are clear again.
  Image clear(soft.width, soft.height);
  // Reads up to two rows away, so it needs the first pass finished and a picture of its own to
  // write to.
  in_parallel(soft.height, [&](int y) {
    for (int x = 0; x < soft.width; ++x) {
      Ink low = soft.at(x, y), high = low;
      for (int py = std::max(0, y - 2); py <= std::min(soft.height - 1, y + 2); ++py)
        for (int px = std::max(0, x - 2); px <= std::min(soft.width - 1, x + 2); ++px) {
          const Ink& ink = soft.at(px, py);
          low = {std::min(low.r, ink.r), std::min(low.g, ink.g), std::min(low.b, ink.b), std::min(low.a, ink.a)};
          high = {std::max(high.r, ink.r), std::max(high.g, ink.g), std::max(high.b, ink.b), std::max(high.a, ink.a)};
        }
      const auto nearer = [](float from, float to, float v) {
        // Between 0 and 1 a value of 0.3 becomes 0.1, 0.5 stays, and 0.75 becomes 1. The lower
        // limit avoids a division by zero where all around is equal.
        return from + (to - from) * std::clamp((v - from) / std::max(1e-4f, to - from) * 2 - 0.5f, 0.f, 1.f);
      };
      const Ink& ink = soft.at(x, y);
      clear.at(x, y) = {nearer(low.r, high.r, ink.r), nearer(low.g, high.g, ink.g), nearer(low.b, high.b, ink.b),
                        nearer(low.a, high.a, ink.a)};
    }
  });
  return clear;
}

// Blurs only the opacity. The result is as large as the original, so a shadow needs empty space
// around the shape or it is cut off.
Image shadow_of(const Image& image, double radius) {
  std::vector<float> line;
  Image shadow(image.width, image.height);
  for (size_t i = 0; i < image.pixels.size(); ++i) shadow.pixels[i].a = image.pixels[i].a;
  const int r = std::max(1, int(radius / 1.7));
  const auto blur = [&](int first, int step, int count) {  // three means in a row come close to a bell
    for (int pass = 0; pass < 3; ++pass) {
      line.assign(count, 0);
      // A copy, because the pixels are overwritten while their old values are still needed.
      for (int i = 0; i < count; ++i) line[i] = shadow.pixels[first + i * step].a;
      float sum = 0;
      // A sliding sum, so the cost doesn't grow with the radius. It starts `r` early to fill the
      // window before the first pixel is written; what lies outside counts as 0.
      for (int i = -r; i < count; ++i) {
        if (i + r < count) sum += line[i + r];
        if (i - r - 1 >= 0) sum -= line[i - r - 1];
        // Adding and subtracting floats can leave a sum just below 0.
        if (i >= 0) shadow.pixels[first + i * step].a = std::max(0.f, sum / float(2 * r + 1));
      }
    }
  };
  for (int y = 0; y < image.height; ++y) blur(y * image.width, 1, image.width);
  for (int x = 0; x < image.width; ++x) blur(x, image.width, image.height);
  return shadow;
}

// Mixes the three numbers into one from 0 to just below 1. The arithmetic is unsigned, so it may
// wrap around, and negative places work too.
double chance(int x, int y, int seed) {
  uint32_t n = uint32_t(x) * 374761393u + uint32_t(y) * 668265263u + uint32_t(seed) * 2246822519u;
  n = (n ^ (n >> 13)) * 1274126177u;
  n = (n ^ (n >> 15)) * 2246822519u;
  return (n ^ (n >> 16)) / 4294967296.0;
}

double noise(double x, double y, int seed) {
  // Rounding down rather than towards zero keeps the pattern unbroken across 0. Neighbouring cells
  // share their corners' values, so no seams show.
  const double left = std::floor(x), top = std::floor(y);
  const int ix = int(left), iy = int(top);
  const double fx = smooth(0, 1, x - left), fy = smooth(0, 1, y - top);
  return mix(mix(chance(ix, iy, seed), chance(ix + 1, iy, seed), fx),
             mix(chance(ix, iy + 1, seed), chance(ix + 1, iy + 1, seed), fx), fy);
}

double clouds(double x, double y, int seed) {
  // The shares add up to 1, so the sum keeps the range of `noise`. The layers use the seeds up to
  // `seed + 3`.
  return 0.5 * noise(x, y, seed) + 0.28 * noise(2.1 * x, 2.1 * y, seed + 1) + 0.15 * noise(4.3 * x, 4.3 * y, seed + 2) +
         0.07 * noise(8.7 * x, 8.7 * y, seed + 3);
}

// The distance to the edge of a rounded box around the origin, negative inside. With half sizes 10
// and 5 and corner 2, the point (13, 0) gives 5 + 0 - 2 = 3 and the middle gives 0 - 3 - 2 = -5.
double box(double x, double y, double half_width, double half_height, double corner) {
  const double dx = std::abs(x) - half_width + corner, dy = std::abs(y) - half_height + corner;
  return std::hypot(std::max(dx, 0.0), std::max(dy, 0.0)) + std::min(std::max(dx, dy), 0.0) - corner;
}

}  // namespace host
