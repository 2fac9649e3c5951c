/*
 * Checks that the middle of a thing on a level or in an item's view lies outside the areas that
 * widgets reserve. The point is taken to view coordinates, then searched for down the interface's
 * tree; a hit throws a Failure, while an unknown name passes.
 */
#include "host/story/areas.h"

#include "host/scene/tree.h"
#include "host/story/hand.h"
#include "platform/widgets.h"

namespace host {

namespace {

bool lies_under_widgets(const Object* o) {
  while (o && o->name != LEVEL && o->name != widgets::ITEM_VIEW_BACK) o = o->parent;
  return o;
}

const Object* reserving(const Object& o, scene::Point at) {
  if (!o.visible) return nullptr;
  if (given(o.reserved)) {
    // Areas are in the object's own coordinates, so the point is brought there. A point right on
    // the edge is still free.
    const scene::Point p = scene_transform(o).inverse()(at);
    const scene::Rect& r = o.reserved;
    if (p.x > r.x && p.x < r.x + r.width && p.y > r.y && p.y < r.y + r.height) return &o;
  }
  if (!o.input) return nullptr;  // the HUD of a screen that has none
  for (const Object* child : o.children)
    if (const Object* found = reserving(*child, at)) return found;
  return nullptr;
}

}  // namespace

void keep_clear_of_areas(const std::string& name) {
  const Object* o = find(name);
  if (!lies_under_widgets(o)) return;
  const scene::Rect area = hit_area(*o);
  const scene::Point middle = scene_transform(*o)({area.x + area.width / 2, area.y + area.height / 2});
  if (const Object* widget = reserving(*find(INTERFACE), middle))
    throw Failure("the middle of " + name + ", at " + std::to_string(int(middle.x)) + " " +
                  std::to_string(int(middle.y)) + " of the view, lies in the area of " + widget->name);
}

}  // namespace host
