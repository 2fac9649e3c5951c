/*
 * Works out where an object lies on the screen and what a press there would meet. Rectangles in an
 * object's own coordinates go through its scene transform, and `seen` then cuts the result down to
 * the view and to the frames around it.
 */
#include "tests/players/sight.h"

#include <algorithm>

#include "host/input/pointer.h"

namespace players {

using host::Object;
using scene::Point;
using scene::Rect;

namespace {

constexpr Rect NARROW_VIEW = {0, 0, 1024, 768};  // in which all is pressed

// It takes all four corners, as the object may be turned: a strip of 100 by 20 gives a box of 20
// by 100 after a quarter turn.
Rect on_screen(const Object& o, const Rect& r) {
  const host::Transform place = host::scene_transform(o);
  const Point corners[] = {place({r.x, r.y}), place({r.x + r.width, r.y}), place({r.x, r.y + r.height}),
                           place({r.x + r.width, r.y + r.height})};
  const auto [left, right] = std::ranges::minmax(corners, {}, &Point::x);
  const auto [top, bottom] = std::ranges::minmax(corners, {}, &Point::y);
  return {left.x, top.y, right.x - left.x, bottom.y - top.y};
}

// Without an overlap the size is held at 0 and doesn't go negative: 0 to 10 and 20 to 25 give a
// width of 0 at 20.
Rect common(const Rect& a, const Rect& b) {
  const double left = std::max(a.x, b.x), top = std::max(a.y, b.y);
  const double right = std::min(a.x + a.width, b.x + b.width), bottom = std::min(a.y + a.height, b.y + b.height);
  return {left, top, std::max(right - left, 0.0), std::max(bottom - top, 0.0)};
}

}  // namespace

Rect seen(const Object& o) {
  Rect all = common(on_screen(o, host::bounds(o)), NARROW_VIEW);
  // The walk starts with the object itself, which may have a clip of its own.
  for (const Object* frame = &o; frame; frame = frame->parent)
    if (host::given(frame->clip_rect)) all = common(all, on_screen(*frame, frame->clip_rect));
  return all;
}

Rect touched(const Object& o) { return on_screen(o, host::hit_area(o)); }

Point middle(const Rect& r) { return {r.x + r.width / 2, r.y + r.height / 2}; }

bool is_ground(const Object& o) {
  return o.name.starts_with("rm_") || o.name.starts_with("zz_") || o.name.starts_with("deploy_inv_");
}

std::string pressed_at(Point p) {
  const Object* top = host::on_top(p);
  return top ? top->name : "";
}

}  // namespace players
