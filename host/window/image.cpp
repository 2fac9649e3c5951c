#include "host/window/image.h"

#include <atomic>
#include <cstdint>
#include <thread>

namespace host {

void in_parallel(int count, const std::function<void(int)>& work) {
  std::atomic<int> next = 0;
  const auto some = [&] {
    for (int i; (i = next++) < count;) work(i);
  };
  std::vector<std::thread> others;
  for (unsigned n = std::min(8u, std::thread::hardware_concurrency()); n > 1; --n) others.emplace_back(some);
  some();
  for (std::thread& t : others) t.join();
}

void paint(Image& image, double across, double down, const std::function<Ink(double, double)>& colour) {
  const auto row = [&](int y) {
    for (int x = 0; x < image.width; ++x) image.at(x, y) = colour((x + 0.5) / across, (y + 0.5) / down);
  };
  if (image.pixels.size() > 40'000) in_parallel(image.height, row);
  else for (int y = 0; y < image.height; ++y) row(y);
}

namespace {

Ink between(const Image& image, double x, double y) {      // of the four nearest pixels
  x -= 0.5, y -= 0.5;
  const int left = int(std::floor(x)), top = int(std::floor(y));
  const float fx = float(x - left), fy = float(y - top);
  const auto get = [&](int px, int py) {
    return px < 0 || py < 0 || px >= image.width || py >= image.height ? Ink{} : image.at(px, py);
  };
  return (get(left, top) * (1 - fx) + get(left + 1, top) * fx) * (1 - fy) +
         (get(left, top + 1) * (1 - fx) + get(left + 1, top + 1) * fx) * fy;
}

}

void lay(Image& onto, const Image& image, const Transform& place, float opacity) {
  const Transform back = place.inverse();
  double left = 1e9, right = -1e9, top = 1e9, bottom = -1e9;
  for (const scene::Point corner : {scene::Point{0, 0}, {double(image.width), 0}, {0, double(image.height)},
                                    {double(image.width), double(image.height)}}) {
    const scene::Point p = place(corner);
    left = std::min(left, p.x), right = std::max(right, p.x), top = std::min(top, p.y), bottom = std::max(bottom, p.y);
  }
  // A pixel takes the mean of as many places as it covers of the original's pixels, so that small pictures stay smooth.
  const double across = std::max(std::hypot(back.a, back.b), std::hypot(back.c, back.d));
  const int n = std::clamp(int(std::ceil(across)), 1, 6);
  for (int y = std::max(0, int(top) - 1); y < std::min(onto.height, int(bottom) + 2); ++y)
    for (int x = std::max(0, int(left) - 1); x < std::min(onto.width, int(right) + 2); ++x) {
      Ink sum;
      for (int i = 0; i < n * n; ++i) {
        const scene::Point p = back({x + (i % n + 0.5) / n, y + (i / n + 0.5) / n});
        if (p.x > -1 && p.y > -1 && p.x < image.width + 1 && p.y < image.height + 1) sum = sum + between(image, p.x, p.y);
      }
      if (sum.a > 0) onto.at(x, y) = onto.at(x, y).under(sum * (opacity / float(n * n)));
    }
}

Image cropped(const Image& image) {
  int left = image.width, right = -1, top = image.height, bottom = -1;
  for (int y = 0; y < image.height; ++y)
    for (int x = 0; x < image.width; ++x)
      if (image.at(x, y).a > 0.02f)
        left = std::min(left, x), right = std::max(right, x), top = std::min(top, y), bottom = std::max(bottom, y);
  if (right < left) return Image(1, 1);
  Image part(right - left + 1, bottom - top + 1);
  for (int y = 0; y < part.height; ++y)
    for (int x = 0; x < part.width; ++x) part.at(x, y) = image.at(left + x, top + y);
  return part;
}

Image shadow_of(const Image& image, double radius) {
  std::vector<float> line;
  Image shadow(image.width, image.height);
  for (size_t i = 0; i < image.pixels.size(); ++i) shadow.pixels[i].a = image.pixels[i].a;
  const int r = std::max(1, int(radius / 1.7));
  const auto blur = [&](int first, int step, int count) {  // three means in a row come close to a bell
    for (int pass = 0; pass < 3; ++pass) {
      line.assign(count, 0);
      for (int i = 0; i < count; ++i) line[i] = shadow.pixels[first + i * step].a;
      float sum = 0;
      for (int i = -r; i < count; ++i) {
        if (i + r < count) sum += line[i + r];
        if (i - r - 1 >= 0) sum -= line[i - r - 1];
        if (i >= 0) shadow.pixels[first + i * step].a = std::max(0.f, sum / float(2 * r + 1));
      }
    }
  };
  for (int y = 0; y < image.height; ++y) blur(y * image.width, 1, image.width);
  for (int x = 0; x < image.width; ++x) blur(x, image.width, image.height);
  return shadow;
}

double chance(int x, int y, int seed) {
  uint32_t n = uint32_t(x) * 374761393u + uint32_t(y) * 668265263u + uint32_t(seed) * 2246822519u;
  n = (n ^ (n >> 13)) * 1274126177u;
  n = (n ^ (n >> 15)) * 2246822519u;
  return (n ^ (n >> 16)) / 4294967296.0;
}

double noise(double x, double y, int seed) {
  const double left = std::floor(x), top = std::floor(y);
  const int ix = int(left), iy = int(top);
  const double fx = smooth(0, 1, x - left), fy = smooth(0, 1, y - top);
  return mix(mix(chance(ix, iy, seed), chance(ix + 1, iy, seed), fx),
             mix(chance(ix, iy + 1, seed), chance(ix + 1, iy + 1, seed), fx), fy);
}

double clouds(double x, double y, int seed) {
  return 0.5 * noise(x, y, seed) + 0.28 * noise(2.1 * x, 2.1 * y, seed + 1) + 0.15 * noise(4.3 * x, 4.3 * y, seed + 2) +
         0.07 * noise(8.7 * x, 8.7 * y, seed + 3);
}

double box(double x, double y, double half_width, double half_height, double corner) {
  const double dx = std::abs(x) - half_width + corner, dy = std::abs(y) - half_height + corner;
  return std::hypot(std::max(dx, 0.0), std::max(dy, 0.0)) + std::min(std::max(dx, dy), 0.0) - corner;
}

}
