// The zoom is the scale and the place of the level's layer. So what is seen and what is pressed can't differ, and the
// widgets stay as they are.
#include "host/input/fingers.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <utility>
#include <vector>

#include "host/input/pointer.h"
#include "host/scene/tree.h"
#include "platform/device.h"
#include "platform/input.h"

namespace host {

using scene::Point;

namespace {

constexpr double CLOSEST = 2.5;  // times the whole view
constexpr double STILL = 16;     // a finger that taps moves as much
constexpr double WIDTH = 1024, HEIGHT = 768;

struct Finger {
  FingerId id;
  Point at;
};

enum Doing {
  WAITING,   // where a second finger may follow, the first one presses only as it lifts or sets off
  POINTING,  // it has pressed
  PINCHING,  // until the last one has lifted
};

// What lay between two fingers as they came down stays between them. In the level's own terms.
struct Grip {
  Point middle;
  double apart;
};

struct Screen {
  std::vector<Finger> fingers;  // that count: two at most
  Doing doing = WAITING;
  std::optional<Grip> grip;
  bool multitouch = false, pinch = false;
} screen;

std::vector<Finger>::iterator finger(FingerId id) {
  return std::find_if(screen.fingers.begin(), screen.fingers.end(), [&](const Finger& f) { return f.id == id; });
}

double distance(Point a, Point b) { return std::hypot(b.x - a.x, b.y - a.y); }

// Nothing beyond the edges of the whole view comes into sight.
void place_level(double scale, Point at) {
  const double margin = (device::app_width() - WIDTH) / 2, more = scale - 1;
  Object& level = *find(LEVEL);
  level.scale_x = level.scale_y = scale;
  level.x = std::clamp(at.x, -(WIDTH + margin) * more, margin * more);
  level.y = std::clamp(at.y, -HEIGHT * more, 0.0);
}

Point between_fingers() {
  const Point a = screen.fingers[0].at, b = screen.fingers[1].at;
  return {(a.x + b.x) / 2, (a.y + b.y) / 2};
}

double fingers_apart() { return std::max(STILL, distance(screen.fingers[0].at, screen.fingers[1].at)); }

void take_hold() {
  const Object& level = *find(LEVEL);
  screen.grip = Grip{local_transform(level).inverse()(between_fingers()), fingers_apart() / level.scale_x};
}

void follow(const Grip& grip) {
  const double scale = std::clamp(fingers_apart() / grip.apart, 1.0, CLOSEST);
  const Point middle = between_fingers();
  place_level(scale, {middle.x - grip.middle.x * scale, middle.y - grip.middle.y * scale});
}

void press() {
  screen.doing = POINTING;
  pointer_down(screen.fingers.front().at);
}

}  // namespace

void finger_down(FingerId id, Point p) {
  if (screen.fingers.empty()) {
    screen.fingers = {{id, p}};
    screen.doing = WAITING;
    if (!zoomable()) press();
  } else if (screen.fingers.size() == 1 && zoomable() && !(screen.doing == POINTING && dragged())) {
    screen.fingers.push_back({id, p});
    take_hold();
    if (std::exchange(screen.doing, PINCHING) == POINTING) pointer_up(screen.fingers.front().at);
  }
}

void finger_move(FingerId id, Point p) {
  const auto moved = finger(id);
  if (moved == screen.fingers.end()) return;
  if (screen.doing == WAITING) {
    if (distance(moved->at, p) <= STILL) return;
    press();
  }
  moved->at = p;
  if (screen.doing == POINTING)
    pointer_move(p);
  else if (screen.grip)
    follow(*screen.grip);
}

void finger_up(FingerId id, Point p) {
  const auto lifted = finger(id);
  if (lifted == screen.fingers.end()) return;
  if (screen.doing == WAITING) press();
  screen.fingers.erase(lifted);
  screen.grip.reset();
  if (screen.doing == POINTING) pointer_up(p);
}

bool zoomable() { return screen.multitouch && screen.pinch; }

void forbid_pinch() {
  screen.multitouch = screen.pinch = false;
  screen.grip.reset();
}

}  // namespace host

namespace input {

void set_multitouch(bool on) {
  host::screen.multitouch = on;
  if (!on) reset_pinch_zoom();
}

void set_pinch_zoom(bool on) {
  host::screen.pinch = on;
  if (!on) reset_pinch_zoom();
}

void reset_pinch_zoom() {
  host::screen.grip.reset();  // fingers that are still down don't bring the zoom back
  scene::set(host::LEVEL, {.x = 0, .y = 0, .scale_x = 1, .scale_y = 1});
}

}  // namespace input
