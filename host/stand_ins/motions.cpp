/*
 * Turns a moment of a picture into a pose: where it is drawn, how opaque it is and how much of it
 * is seen. Endless motions are functions of the time in seconds, wrapped by `always`; the others
 * follow the share of the clip that has passed. A look's word reaches them through the table, by
 * `motion_named`.
 */
#include "host/stand_ins/motions.h"

#include <algorithm>
#include <cmath>

#include "host/window/image.h"

namespace host {

namespace {

// ---- Without end

Transform around(scene::Point p, const Transform& change) { return moved(p.x, p.y) * change * moved(-p.x, -p.y); }
scene::Point middle(const scene::Rect& r) { return {r.x + r.width / 2, r.y + r.height / 2}; }
scene::Point foot(const scene::Rect& r) { return {r.x + r.width / 2, r.y + r.height}; }

// A whole figure's head moves no further than a small thing's.
double calm(const scene::Rect& r) { return std::min(1.0, 80 / r.height); }

// At rest there is no time, and the picture keeps its plain place.
template <Transform (*at)(double time, const scene::Rect&)>
Pose always(const Moment& m) {
  return {m.time ? at(*m.time, m.area) : Transform{}};
}

// A figure 400 high has a calm of 0.2 and so leans by 0.01 radians at most, a thing of 80 or less
// by 0.05.
Transform sways(double t, const scene::Rect& r) { return around(foot(r), turned(0.05 * calm(r) * std::sin(1.7 * t))); }
Transform floats(double t, const scene::Rect&) { return moved(0, 6 * std::sin(1.4 * t)); }
// The absolute sine makes hops that start and end on the ground; up is negative y.
Transform bounces(double t, const scene::Rect& r) { return moved(0, -0.12 * r.height * std::abs(std::sin(4 * t))); }
Transform shakes(double t, const scene::Rect& r) {
  return around(middle(r), turned(0.035 * std::sin(38 * t)) * moved(1.5 * std::sin(47 * t), 0));
}
Transform spins(double t, const scene::Rect& r) { return around(middle(r), turned(2 * t)); }
Transform pulses(double t, const scene::Rect& r) {
  const double size = 1 + 0.05 * std::sin(4 * t);
  return around(middle(r), scaled(size, size));
}
// The clipped sine shuts the mouth for half of each wave, and the noise makes the words uneven.
Transform talks(double t, const scene::Rect& r) {
  const double word = calm(r) * std::max(0.0, std::sin(9 * t)) * noise(t * 2.2, 3);
  return around(foot(r), turned(0.02 * calm(r) * std::sin(1.9 * t)) * scaled(1 - 0.025 * word, 1 + 0.06 * word));
}
Pose flickers(const Moment& m) { return {{}, 0.6 + 0.4 * m.flicker}; }

// ---- Once, as its clip goes on

Pose appears(const Moment& m) { return {{}, m.share}; }
// Uncovered from the bottom: with y 100, height 200 and share 0.25, the strip is 50 high and
// starts at 250.
Pose fills(const Moment& m) {
  const double height = m.area.height * m.share;
  return {{}, 1, scene::Rect{m.area.x, m.area.y + m.area.height - height, m.area.width, height}};
}
Pose nears(const Moment& m) { return {scaled(1 + 0.25 * m.share, 1 + 0.25 * m.share)}; }
Pose arrives(const Moment& m) { return {moved(m.area.width * (1 - m.share), 0), smooth(0, 0.3, m.share)}; }
Pose leaves(const Moment& m) { return {moved(-1.5 * m.area.width * m.share, 0), 1 - m.share}; }

struct Row {
  const char* name;
  Motion motion;
};
constexpr Row MOTIONS[] = {
    {"sways", always<sways>},   {"floats", always<floats>}, {"bounces", always<bounces>},
    {"shakes", always<shakes>}, {"spins", always<spins>},   {"pulses", always<pulses>},
    {"talks", always<talks>},   {"flickers", flickers},     {"appears", appears},
    {"fills", fills},           {"nears", nears},           {"arrives", arrives},
    {"leaves", leaves},
};

}  // namespace

// Compares the text, not the pointers, as `name` is a std::string.
Motion motion_named(const std::string& name) {
  const auto row = std::ranges::find(MOTIONS, name, &Row::name);
  return row == std::end(MOTIONS) ? nullptr : row->motion;
}

}  // namespace host
