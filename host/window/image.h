#pragma once  // Pictures in memory, while they are being made: colours in floats, multiplied by their opacity.
#include <algorithm>
#include <cmath>
#include <functional>
#include <vector>

#include "host/scene/tree.h"

namespace host {

struct Ink {
  float r = 0, g = 0, b = 0, a = 0;
  Ink operator*(float f) const { return {r * f, g * f, b * f, a * f}; }
  Ink operator+(Ink o) const { return {r + o.r, g + o.g, b + o.b, a + o.a}; }
  Ink under(Ink top) const { return top + *this * (1 - top.a); }
  Ink lit(float f) const { return {r * f, g * f, b * f, a}; }  // brighter or darker, as opaque as before
  Ink lit(Ink light) const { return {r * light.r, g * light.g, b * light.b, a}; }
};
inline Ink rgb(double r, double g, double b) { return {float(r / 255), float(g / 255), float(b / 255), 1}; }

struct Image {
  int width = 0, height = 0;
  std::vector<Ink> pixels;
  Image() = default;
  Image(int w, int h) : width(std::max(1, w)), height(std::max(1, h)), pixels(size_t(width) * height) {}
  Ink& at(int x, int y) { return pixels[size_t(y) * width + x]; }
  const Ink& at(int x, int y) const { return pixels[size_t(y) * width + x]; }
};

// Shares the numbers from 0 on among the processor's cores; what they do must not disturb one another.
void in_parallel(int count, const std::function<void(int)>&);
// Every pixel through the function of its middle, in units of so many pixels. It must not change anything.
void paint(Image&, double across, double down, const std::function<Ink(double x, double y)>&);
// Lays a picture over another: `place` leads from the pixels of the one to those of the other.
void lay(Image& onto, const Image&, const Transform& place, float opacity = 1);
Image cropped(const Image&);                   // to what is not transparent
Image doubled(const Image&);                   // twice as large, its edges smooth and yet clear
Image shadow_of(const Image&, double radius);  // its soft black silhouette, of the same size

// ---- For painting by formula
inline double mix(double a, double b, double t) { return a + (b - a) * t; }
inline Ink mix(Ink a, Ink b, double t) { return a * float(1 - t) + b * float(t); }
inline double clamp01(double t) { return std::clamp(t, 0.0, 1.0); }
inline double smooth(double from, double to, double x) {  // 0 before `from`, 1 after `to`, soft between; also downwards
  const double t = clamp01((x - from) / (to - from));
  return t * t * (3 - 2 * t);
}
inline double repeat(double x, double period) { return x - std::floor(x / period) * period; }
inline double bell(double distance, double radius) { return std::exp(-distance * distance / (radius * radius)); }
double chance(int x, int y = 0, int seed = 0);    // 0 to 1, the same for the same numbers
double noise(double x, double y, int seed = 0);   // 0 to 1, soft, about one bump a unit
double clouds(double x, double y, int seed = 0);  // noise upon finer noise
double box(double x, double y, double half_width, double half_height,
           double corner);  // distance to its edge; inside: < 0
}  // namespace host
