// Where objects stand, how large they are, and whether they touch.
#include <algorithm>
#include <cmath>

#include "host/input/pointer.h"
#include "host/scene/text.h"
#include "host/scene/tree.h"
#include "platform/input.h"

namespace host {

using scene::Point;
using scene::Rect;

namespace {

using Corners = std::array<Point, 4>;

Rect taking_area(const Object& o) { return given(o.takes) ? o.takes : hit_area(o); }

// They go round the rectangle, so neighbours in the list are the ends of one side; apart relies on
// that.
Corners corners(const Object& o) {
  const Rect r = taking_area(o);
  const Transform t = scene_transform(o);
  return {t({r.x, r.y}), t({r.x + r.width, r.y}), t({r.x + r.width, r.y + r.height}), t({r.x, r.y + r.height})};
}

// Whether a line parallel to one of the first shape's sides keeps the two apart.
bool apart(const Corners& a, const Corners& b) {
  for (int side = 0; side < 2; ++side) {
    // At right angles to the side: from (0, 0) to (4, 0) it gives (0, -4). Its length doesn't
    // matter, as both shapes are measured along the same one.
    const Point normal = {a[side + 1].y - a[side].y, a[side].x - a[side + 1].x};
    const auto reach = [&](const Corners& shape) {
      double low = INFINITY, high = -INFINITY;
      for (const Point& p : shape) {
        const double along = p.x * normal.x + p.y * normal.y;
        low = std::min(low, along);
        high = std::max(high, along);
      }
      return std::pair(low, high);
    };
    const auto [low, high] = reach(a);
    const auto [other_low, other_high] = reach(b);
    // Shapes that only share an edge count as apart. So does one without width or height: the
    // normal of a side of no length is 0, and everything reaches from 0 to 0.
    if (high <= other_low || other_high <= low) return true;
  }
  return false;
}

}  // namespace

Point Transform::operator()(Point p) const { return {a * p.x + c * p.y + e, b * p.x + d * p.y + f}; }

Transform Transform::operator*(const Transform& inner) const {
  const Point origin = (*this)({inner.e, inner.f});
  return {a * inner.a + c * inner.b,
          b * inner.a + d * inner.b,
          a * inner.c + c * inner.d,
          b * inner.c + d * inner.d,
          origin.x,
          origin.y};
}

Transform Transform::inverse() const {
  const double area = a * d - b * c;
  if (area == 0) return {0, 0, 0, 0, 0, 0};  // shrunk to nothing: all places are one
  // Undoes the turn and the scale; the shift has to go through them too. Twice the size and 10 to
  // the right becomes half the size and 5 to the left.
  const Transform turned = {d / area, -b / area, -c / area, a / area};
  const Point back = turned({e, f});
  return {turned.a, turned.b, turned.c, turned.d, -back.x, -back.y};
}

Transform moved(double x, double y) { return {1, 0, 0, 1, x, y}; }
Transform scaled(double x, double y) { return {x, 0, 0, y, 0, 0}; }
Transform turned(double angle) { return {std::cos(angle), std::sin(angle), -std::sin(angle), std::cos(angle), 0, 0}; }

Transform local_transform(const Object& o) {
  if (o.angle == 0) return {o.scale_x, 0, 0, o.scale_y, o.x, o.y};
  const double cosine = std::cos(o.angle), sine = std::sin(o.angle);
  // A positive angle turns against the clock on a screen where y grows downwards: a quarter turn
  // takes (1, 0) to (0, -1). For the same angle, turned goes the other way.
  return {cosine * o.scale_x, -sine * o.scale_x, sine * o.scale_y, cosine * o.scale_y, o.x, o.y};
}

Transform scene_transform(const Object& o) {
  Transform t = local_transform(o);
  for (const Object* above = o.parent; above; above = above->parent) t = local_transform(*above) * t;
  return t;
}

bool given(const Rect& r) { return r.width > 0 || r.height > 0; }

// In the object's own coordinates, with the origin in the middle: 100 by 40 starts at (-50, -20).
// The offset shifts this area but isn't part of local_transform, so children stay where they are.
Rect bounds(const Object& o) {
  Rect r = {-o.size.width / 2, -o.size.height / 2, o.size.width, o.size.height};
  if (o.kind == scene::Kind::TEXT) {
    r = set_text(o).bounds;
  } else if (o.kind == scene::Kind::GRID) {
    const auto [left, right] =
        std::minmax_element(o.vertices.begin(), o.vertices.end(), [](Point a, Point b) { return a.x < b.x; });
    const auto [top, bottom] =
        std::minmax_element(o.vertices.begin(), o.vertices.end(), [](Point a, Point b) { return a.y < b.y; });
    r = {left->x, top->y, right->x - left->x, bottom->y - top->y};
  }
  r.x += o.offset_x;
  r.y += o.offset_y;
  return r;
}

Rect hit_area(const Object& o) { return given(o.hit_rect) ? o.hit_rect : bounds(o); }

// The right and lower edges are left out, so of two rectangles side by side only one holds a point
// on their border.
bool contains(const Rect& r, Point p) {
  return p.x >= r.x && p.x < r.x + r.width && p.y >= r.y && p.y < r.y + r.height;
}

bool hits(const Object& o, Point p) {
  const Rect r = hit_area(o);
  // The test of the rectangle goes first: it fails for an empty one, so the divisions never have a
  // 0 below. They shrink the rectangle to a unit square, in which the ellipse is a circle of
  // radius 0.5.
  return contains(r, p) && (!o.round || std::hypot((p.x - r.x) / r.width - 0.5, (p.y - r.y) / r.height - 0.5) <= 0.5);
}

void resize(Object& o, scene::Size size) {
  o.size = size;
  if (o.kind != scene::Kind::GRID) return;
  // The outer bands get this width on all sides: 200 by 80 gives 20, with columns at -100, -80,
  // 80, 100 and rows at -40, -20, 20, 40.
  const double edge = std::min(size.width, size.height) / 4;
  const double x[] = {-size.width / 2, edge - size.width / 2, size.width / 2 - edge, size.width / 2};
  const double y[] = {-size.height / 2, edge - size.height / 2, size.height / 2 - edge, size.height / 2};
  for (int i = 0; i < 16; ++i) o.vertices[i] = {x[i % 4], y[i / 4]};
}

std::vector<Object*> drawing_order(const Object& o) {
  std::vector<Object*> order = o.children;
  const auto deeper = [](const Object* a, const Object* b) { return a->depth < b->depth; };
  // Stable, so that children of equal depth keep the order in which they hang.
  if (!std::is_sorted(order.begin(), order.end(), deeper)) std::stable_sort(order.begin(), order.end(), deeper);
  return order;
}

}  // namespace host

namespace scene {

using host::find;
using host::Object;

Point position_in(const Name& name, const Name& space) {
  const Object* in = find(space);
  const Point p = scene_position(name);
  return in ? scene_transform(*in).inverse()(p) : p;
}

Point scene_position(const Name& name) {
  const Object* o = find(name);
  return o ? scene_transform(*o)({}) : Point();
}

double scene_angle(const Name& name) {
  double angle = 0;
  for (const Object* o = find(name); o; o = o->parent) angle += o->angle;
  return angle;
}

double scene_scale(const Name& name) {
  const Object* o = find(name);
  const host::Transform t = o ? scene_transform(*o) : host::Transform();
  return std::hypot(t.a, t.b);
}

Size drawn_size(const Name& name) {
  const Object* o = find(name);
  if (!o) return {};
  const Rect r = host::bounds(*o);
  return {r.width, r.height};
}

void set_vertices(const Name& grid, const std::vector<std::pair<int, Point>>& vertices) {
  Object* o = find(grid);
  if (!o) return;
  for (const auto& [number, p] : vertices)
    if (number >= 0 && number < 16) o->vertices[number] = p;
  // Four of them are the corners of a plain band: top left, top right, bottom left, bottom right.
  const bool plain = vertices.size() == 4 &&
                     std::all_of(vertices.begin(), vertices.end(), [](const auto& vertex) { return vertex.first < 4; });
  if (!plain) return;
  // Copied, because the loop overwrites the first four as it goes.
  const Point corner[] = {o->vertices[0], o->vertices[1], o->vertices[2], o->vertices[3]};
  for (int i = 0; i < 16; ++i) {
    // Column and row as thirds of the way: vertex 6 lies 2/3 to the right and 1/3 down.
    const double right = i % 4 / 3.0, down = i / 4 / 3.0;
    const auto between = [&](double Point::*axis) {
      const double above = corner[0].*axis + (corner[1].*axis - corner[0].*axis) * right;
      const double below = corner[2].*axis + (corner[3].*axis - corner[2].*axis) * right;
      return above + (below - above) * down;
    };
    o->vertices[i] = {between(&Point::x), between(&Point::y)};
  }
}

bool overlaps(const Name& first, const Name& second) {
  const Object *a = find(first), *b = find(second);
  if (!a || !b) return false;
  const host::Corners here = host::corners(*a), there = host::corners(*b);
  // Each shape has to offer its own sides: two that are turned against each other may be parted by
  // a line along a side of just one of them.
  return !host::apart(here, there) && !host::apart(there, here);
}

bool covers(const Name& name, Point p) {
  const Object* o = find(name);
  return o && host::hits(*o, scene_transform(*o).inverse()(p));
}

// Unlike covers, this goes by the plain rectangle even for a round object, and takes may stand in
// for the hit area.
bool would_take(const Name& name, Point p) {
  const Object* o = find(name);
  return o && host::contains(host::taking_area(*o), scene_transform(*o).inverse()(p));
}

bool dropped_on(const Name& name, const Name& target, const Name& screen) {
  const Object* o = find(target);
  if (!o || !takes_input(*o)) return false;
  while (o && o->name != screen) o = o->parent;
  // By now o is the screen, or null when the target doesn't hang in it.
  return o && (overlaps(name, target) || input::pointed_at() == target);  // perhaps on a part of it
}

}  // namespace scene
