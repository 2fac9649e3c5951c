#include "host/story/hand.h"

#include "host/scene/pointer.h"
#include "host/scene/tree.h"
#include "platform/device.h"

namespace host {

namespace {

constexpr double MOMENT = 0.2;  // for a movement of the hand; longer than an item's flight to the pointer
constexpr double PAGING = 0.4;  // until the inventory stands still

bool on_view(scene::Point p) {
  const double margin = (device::app_width() - 1024) / 2;
  return p.x >= -margin && p.x < 1024 + margin && p.y >= 0 && p.y < 768;
}

// Why an object takes no presses at all; "" when it does.
std::string silence(const Object& object) {
  const Object* top = &object;
  for (const Object* o = &object; o; top = o, o = o->parent) {
    const char* state = !o->visible ? "hidden" : !o->active ? "inactive" : !o->input ? "without input" : nullptr;
    if (state) return (o == &object ? "it" : o->name) + " is " + state;
  }
  if (top->name != ROOT) return "it is not on view";
  return object.hit || given(object.hit_rect) ? "" : "it takes no presses";
}

// Where to let go over an object: it may lie under others, as a place that waits for an item often does.
scene::Point place(const std::string& name) {
  const Reach reached = reach(name);
  if (reached.at) return *reached.at;
  const Object* o = find(name);
  if (!o) throw Failure(reached.why);
  for (const Object* up = o; up; up = up->parent)
    if (!up->visible) throw Failure(name + ": " + reached.why);
  const scene::Rect area = hit_area(*o);
  const scene::Point middle = scene_transform(*o)({area.x + area.width / 2, area.y + area.height / 2});
  if (!on_view(middle)) throw Failure(name + ": " + reached.why);
  return middle;
}

void page_into_view(const std::string& item, const Run& run) {
  for (int presses = 0; presses < 100 && !reach(item).at; ++presses) {
    const Object* slot = find(item);
    while (slot && slot->parent && slot->parent->name != "obj_int_inventory") slot = slot->parent;
    if (!slot || !slot->parent) return;
    const std::string arrow = slot->x < 0 ? "obj_int_inventory_btn_left" : "obj_int_inventory_btn_right";
    if (!reach(arrow).at) return;
    press(arrow, run);
    run(PAGING);
  }
}

}  // namespace

Reach reach(const std::string& name) {
  const Object* o = find(name);
  if (!o) return {{}, "there is no " + name};
  if (const std::string why = silence(*o); !why.empty()) return {{}, why};
  const scene::Rect area = hit_area(*o);
  const Transform to_scene = scene_transform(*o);
  if (to_scene.a * to_scene.d == to_scene.b * to_scene.c) return {{}, "it is shrunk to nothing"};
  std::string why;
  for (const int parts : {1, 3, 9})  // its middle first, then an ever finer look
    for (int row = 0; row < parts; ++row)
      for (int column = 0; column < parts; ++column) {
        const scene::Point p =
            to_scene({area.x + area.width * (column + 0.5) / parts, area.y + area.height * (row + 0.5) / parts});
        if (!on_view(p)) continue;
        const Object* top = on_top(p);
        if (top == o) return {p, ""};
        if (why.empty()) why = top ? "it is covered by " + top->name : "it is cut off";
      }
  return {{}, why.empty() ? "it is out of view" : why};
}

void hover(const std::string& name, const Run& run) {
  const Reach reached = reach(name);
  if (!reached.at) throw Failure(reached.why);
  pointer_move(*reached.at);
  run(MOMENT);
}

void press(const std::string& name, const Run& run) {
  hover(name, run);
  const Reach reached = reach(name);  // the pointer may have called something up
  if (!reached.at) throw Failure("once the pointer is there, " + reached.why);
  pointer_move(*reached.at);
  pointer_down(*reached.at);
  pointer_up(*reached.at);
}

void drag(const std::string& name, const std::string& onto, const Run& run) {
  if (name.starts_with("inv_")) page_into_view(name, run);
  hover(name, run);
  const Reach from = reach(name);
  if (!from.at) throw Failure("once the pointer is there, " + from.why);
  const scene::Point to = place(onto);
  pointer_down(*from.at);
  pointer_move({(from.at->x + to.x) / 2, (from.at->y + to.y) / 2});
  run(MOMENT);
  pointer_move(to);
  run(MOMENT);
  pointer_up(to);
}

}  // namespace host
