#pragma once  // The three rings in which the kaleidoscope shows Hepin's photograph.
#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace rings {

constexpr int INNER = 2, MIDDLE = 3, OUTER = 4, PARTS = 3;
constexpr double FULL_TURN = 2 * std::numbers::pi;

// Where a ring comes to rest. Angles are compared exactly, so they are written out and never computed.
constexpr double NOTCHES[] = {0.0,   0.262, 0.524, 0.786, 1.048, 1.310, 1.572, 1.834, 2.096, 2.358, 2.62,  2.882, 3.144,
                              3.406, 3.668, 3.93,  4.192, 4.454, 4.716, 4.978, 5.24,  5.502, 5.764, 6.026, 6.28};

inline double snapped(double angle) {  // always upwards
  if (angle > FULL_TURN) angle = std::fmod(angle, FULL_TURN);
  if (angle < 0) angle = std::fmod(angle, FULL_TURN) + FULL_TURN;
  const double* notch = std::lower_bound(std::begin(NOTCHES), std::end(NOTCHES), angle);
  return notch == std::end(NOTCHES) ? angle : *notch;
}

struct State {
  std::array<double, OUTER> angles = {0, 0.524, 3.144, 5.24};  // no ring has the number 1

  double angle(int ring) const { return angles[ring - 1]; }
  void release(int ring, double at) { angles[ring - 1] = snapped(at); }

  // The first part lies across the middle ring's inner edge, the other two across its outer one.
  bool is_whole(int part) const { return angle(part == 1 ? INNER : OUTER) == angle(MIDDLE); }

  bool valid() const {
    return std::all_of(angles.begin(), angles.end(), [](double a) { return a == snapped(a); });
  }
};

}  // namespace rings
