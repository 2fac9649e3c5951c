// Flights of items between the scene, the inventory and the pointer. What flies hangs in a layer over all others.
#include <algorithm>
#include <cmath>

#include "host/scene/clock.h"
#include "host/scene/course.h"
#include "platform/input.h"

namespace scene {

using host::Course;
using host::find;
using host::FLIGHTS;
using host::Object;

namespace {

double seconds(Flight kind) {
  switch (kind) {
    case Flight::INVENTORY_TO_POINTER: return 0.1;
    case Flight::POINTER_TO_INVENTORY: return 0.2;
    default: return 0.5;
  }
}

// Into the layer of the flights, where it stands on the screen.
void take_off(Object& o) {
  // The parent is about to change, so the place relative to the layer is worked out first. Angle
  // and scales are then read back from the matrix as local_transform would build it: a is the
  // cosine times the scale, b minus the sine times it.
  const host::Transform t = scene_transform(*find(FLIGHTS)).inverse() * scene_transform(o);
  attach(o.name, FLIGHTS);
  set(o.name, {.x = t.e,
               .y = t.f,
               .angle = std::atan2(-t.b, t.a),
               .scale_x = std::hypot(t.a, t.b),
               .scale_y = std::hypot(t.c, t.d)});
}

void put(Object& o, Point p) {
  o.x = p.x;
  o.y = p.y;
}

void arrive(Object& o, Flight kind, const Name& target, const FlightOptions& options) {
  if (kind == Flight::INVENTORY_TO_POINTER) {
    // An endless course under the number of the flight that has just ended keeps the item at the
    // pointer until it is halted.
    host::start(o, Course::FLIGHT + int(kind), {.show = [&o](double) { put(o, input::pointer()); }});
  } else if (kind == Flight::POINTER_TO_INVENTORY) {
    attach(o.name, target);
    set(o.name, {.x = 0, .y = 0, .angle = 0, .scale_x = options.end_scale, .scale_y = options.end_scale});
  } else if (options.show) {
    set(target, {.scale_x = 1, .scale_y = 1});
  }
}

}  // namespace

void fly(Flight kind, const Name& name, const Name& target, const FlightOptions& options, Handler end) {
  Object* o = find(name);
  if (!o) return;
  // Each kind is a course of its own, so a new one wouldn't replace another that still moves the
  // item.
  for (int other = 0; other <= int(Flight::SCENE_TO_TASK_PANEL); ++other) stop_flight(Flight(other), name);
  take_off(*o);
  const double length = std::max(0.0, seconds(kind) - options.faster);
  // Read after take_off, when x and y already count in the layer.
  const Point from = {o->x, o->y};
  const double scale = o->scale_x, end_scale = kind == Flight::POINTER_TO_INVENTORY ? options.end_scale : scale;
  // The place in "to" is kept between calls: once the target is gone, the item keeps heading for
  // where it last stood.
  const auto show = [=, to = from](double passed) mutable {
    if (kind == Flight::INVENTORY_TO_POINTER)
      to = input::pointer();
    else if (find(target))
      to = position_in(target, FLIGHTS);  // which may move, as a strip that opens
    // Slow at both ends: after a quarter of the time 0.156 of the way is done, after half of it
    // 0.5. A length of 0 arrives at once.
    const double part = length > 0 ? std::min(1.0, passed / length) : 1, smooth = part * part * (3 - 2 * part);
    put(*o, {from.x + (to.x - from.x) * smooth, from.y + (to.y - from.y) * smooth});
    o->scale_x = o->scale_y = scale + (end_scale - scale) * smooth;
  };
  host::start(*o, Course::FLIGHT + int(kind),
              {length,
               [=] {
                 arrive(*o, kind, target, options);
                 host::call(end);
               },
               show});
}

void stop_flight(Flight kind, const Name& name) {
  if (Object* o = find(name)) host::halt(*o, Course::FLIGHT + int(kind));
}

void pause_flights(bool paused) { set(FLIGHTS, {.active = !paused}); }

}  // namespace scene
