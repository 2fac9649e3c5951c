/*
 * Finds spots where objects of the scene can be reached, and turns a player's gestures into
 * pointer and finger events there. `reach` does the looking; `on_top_at` makes its refusal a
 * Failure, while `spot_of` also accepts a target that lies under others. Presses, holds and drags
 * go through `approach`, which hovers and looks again before the button goes down. No state is
 * kept here: the button, the pointer and the held item are asked of the pointer code, and time
 * passes through `run`.
 */
#include "host/story/hand.h"

#include <algorithm>
#include <cmath>

#include "host/input/fingers.h"
#include "host/input/pointer.h"
#include "host/scene/tree.h"
#include "platform/input.h"
#include "platform/widgets.h"

namespace host {

namespace {

constexpr double MOMENT = 0.2;  // for a movement of the hand; longer than an item's flight to the pointer
constexpr double PAGING = 0.4;  // until the inventory stands still
constexpr double BETWEEN_CLICKS = 0.1, LONGEST_FLIGHT = 5;
constexpr double FINGERS_APART = 120;

// Why an object takes no presses at all; "" when it does.
std::string silence(const Object& object) {
  // `top` trails one step behind `o`, so after the loop it is the outermost ancestor. The object
  // itself is asked first, so the nearest cause is the one reported.
  const Object* top = &object;
  for (const Object* o = &object; o; top = o, o = o->parent) {
    const char* state = !o->visible ? "hidden" : !o->active ? "inactive" : !o->input ? "without input" : nullptr;
    if (state) return (o == &object ? "it" : o->name) + " is " + state;
  }
  if (top->name != ROOT) return "it is not on view";
  return object.hit || given(object.hit_rect) ? "" : "it takes no presses";
}

// Needs `place.point` to be set, and doesn't ask what lies on top there. A name only shifts the
// point by that object's position.
scene::Point point_of(const Place& place) {
  if (!place.name.empty() && !find(place.name)) throw Failure("there is no " + place.name);
  const scene::Point from = scene::scene_position(place.name);
  const scene::Point p = {from.x + place.point->x, from.y + place.point->y};
  if (!on_view(p)) throw Failure("it is out of view");
  return p;
}

scene::Point on_top_at(const Place& place) {
  if (place.point) return point_of(place);
  const Reach reached = reach(place.name);
  if (!reached.at) throw Failure(reached.why);
  return *reached.at;
}

// The strip pages to what comes in, so no item has its place until then.
bool something_flies_in() {
  const auto is_carrier = [](const std::string& name) { return name.starts_with(widgets::FLYING_ITEM); };
  return std::ranges::any_of(scene::children(widgets::TOP), is_carrier) ||
         std::ranges::any_of(scene::children(FLIGHTS), is_carrier);
}

// Gives up quietly after LONGEST_FLIGHT, about 25 looks; whether the item can be reached is then
// for `hover` to say.
void await_arrivals(const Run& run) {
  for (double waited = 0; waited < LONGEST_FLIGHT && something_flies_in(); waited += MOMENT) run(MOMENT);
}

void page_into_view(const std::string& item, const Run& run) {
  for (int presses = 0; presses < 100 && !reach(item).at; ++presses) {
    // Looked up anew for each page, then followed up to the strip's direct child, whose x tells on
    // which side it is.
    const Object* slot = find(item);
    while (slot && slot->parent && slot->parent->name != widgets::STRIP) slot = slot->parent;
    // An item outside the strip ends the paging without a Failure, as does an arrow that can't be
    // reached; `hover` then gives the reason.
    if (!slot || !slot->parent) return;
    const std::string arrow = slot->x < 0 ? widgets::STRIP_LEFT : widgets::STRIP_RIGHT;
    if (!reach(arrow).at) return;
    press(arrow, run);
    run(PAGING);
  }
}

// Brings the pointer there and looks again: it may have called something up.
scene::Point approach(const Place& place, const Run& run) {
  if (place.name.starts_with("inv_")) {
    await_arrivals(run);
    page_into_view(place.name, run);
  }
  hover(place, run);
  try {
    return on_top_at(place);
  } catch (const Failure& f) {
    throw Failure(std::string("once the pointer is there, ") + f.what());
  }
}

void click(scene::Point p) {
  pointer_down(p);
  pointer_up(p);
}

// Where to let go over an object: it may lie under others, as a place that waits for an item often does.
scene::Point spot_of(const Place& place) {
  if (place.point) return point_of(place);
  const std::string& name = place.name;
  const Reach reached = reach(name);
  if (reached.at) return *reached.at;
  // From here on the object and its ancestors need only be visible and its middle on view, so a
  // covered or inactive target passes.
  const Object* o = find(name);
  if (!o) throw Failure(reached.why);
  for (const Object* up = o; up; up = up->parent)
    if (!up->visible) throw Failure(name + ": " + reached.why);
  const scene::Rect area = hit_area(*o);
  const scene::Point middle = scene_transform(*o)({area.x + area.width / 2, area.y + area.height / 2});
  if (!on_view(middle)) throw Failure(name + ": " + reached.why);
  return middle;
}

// Two fingers come down on either side of one point, and lift on either side of another.
void stroke(scene::Point from, double apart, scene::Point to, double apart_then, const Run& run) {
  // `part` runs from 0 to 1. Going from 120 to 240 apart, part 0.5 gives 180, so the fingers are
  // 90 to either side of the point.
  const auto both = [&](void (*tell)(FingerId, scene::Point), double part) {
    const double x = std::lerp(from.x, to.x, part), half = std::lerp(apart, apart_then, part) / 2;
    for (const int side : {-1, 1}) tell(side, {x + side * half, std::lerp(from.y, to.y, part)});
  };
  constexpr int STAGES = 20;
  both(finger_down, 0);
  for (int stage = 1; stage <= STAGES; ++stage) {
    both(finger_move, double(stage) / STAGES);
    run(2 * MOMENT / STAGES);
  }
  both(finger_up, 1);
}

}  // namespace

// Tries the middle, then grids of 3 by 3 and 9 by 9, at most 91 points, and returns the first that
// works. A gap that falls between these points isn't found.
Reach reach(const std::string& name) {
  const Object* o = find(name);
  if (!o) return {{}, "there is no " + name};
  if (const std::string why = silence(*o); !why.empty()) return {{}, why};
  const scene::Rect area = hit_area(*o);
  const Transform to_scene = scene_transform(*o);
  // With a zero determinant the area has collapsed to a line or a point.
  if (to_scene.a * to_scene.d == to_scene.b * to_scene.c) return {{}, "it is shrunk to nothing"};
  std::string why;
  for (const int parts : {1, 3, 9})  // its middle first, then an ever finer look
    for (int row = 0; row < parts; ++row)
      for (int column = 0; column < parts; ++column) {
        const scene::Point p =
            to_scene({area.x + area.width * (column + 0.5) / parts, area.y + area.height * (row + 0.5) / parts});
        if (!on_view(p)) continue;
        const Object* top = on_top(p);
        if (top == o || (o->hands_on && std::ranges::count(passed_by(p), name))) return {p, ""};
        // The first obstacle is kept, so what covers the middle is named before anything nearer
        // the edges.
        if (why.empty()) why = top ? "it is covered by " + top->name : "it is cut off";
      }
  return {{}, why.empty() ? "it is out of view" : why};
}

void hover(const Place& place, const Run& run) {
  pointer_move(on_top_at(place));
  run(MOMENT);
}

void hold(const Place& place, const Run& run) {
  if (button_held()) throw Failure("the button is down already");
  pointer_down(approach(place, run));
}

void release() {
  if (!button_held()) throw Failure("the button isn't down");
  pointer_up(input::pointer());
}

void press(const Place& place, const Run& run) {
  if (button_held()) throw Failure("the button is down already");
  click(approach(place, run));
}

void double_click(const Place& place, const Run& run) {
  press(place, run);
  run(BETWEEN_CLICKS);
  click(input::pointer());
}

void move(const Place& place, const Run& run) {
  constexpr int STAGES = 5;
  const scene::Point from = input::pointer(), to = spot_of(place);
  for (int stage = STAGES - 1; stage >= 0; --stage) {
    // The stages count down to 0, so the last step lands exactly on `to`. From x 0 to x 100 the
    // pointer goes to 20, 40, 60, 80 and 100.
    pointer_move({to.x + (from.x - to.x) * stage / STAGES, to.y + (from.y - to.y) * stage / STAGES});
    run(MOMENT / STAGES);
  }
}

void drop(const Place& onto, const Run& run) {
  if (!dragged()) throw Failure("the hand holds nothing");
  move(onto, run);
  // After `hold` the button is still down, and letting go drops the item. Otherwise it is carried
  // with the button up, and a click puts it down.
  if (button_held()) return release();
  click(input::pointer());
}

void drag(const std::string& name, const Place& onto, const Run& run) {
  // The target is worked out after `approach`, which may have paged the strip and so moved it.
  const scene::Point from = approach(name, run), to = spot_of(onto);
  pointer_down(from);
  pointer_move({(from.x + to.x) / 2, (from.y + to.y) / 2});
  run(MOMENT);
  pointer_move(to);
  run(MOMENT);
  pointer_up(to);
}

void tap(const Place& place, const Run& run) {
  const scene::Point p = on_top_at(place);
  finger_down(0, p);
  run(BETWEEN_CLICKS);
  finger_up(0, p);
}

void pinch(const Place& around, double times, const Run& run) {
  if (times <= 0) throw Failure("fingers can't come closer than together");
  const scene::Point middle = spot_of(around);
  // The smaller distance is always FINGERS_APART: 0.5 times goes from 240 to 120, and 2 times from
  // 120 to 240. The test above also keeps the division from meeting zero.
  const double apart = FINGERS_APART / std::min(1.0, times);
  stroke(middle, apart, middle, apart * times, run);
}

void pan(scene::Point by, const Run& run) {
  // The stroke is centred on 512, 384: a pan by 100 in x goes from 462 to 562.
  stroke({512 - by.x / 2, 384 - by.y / 2}, FINGERS_APART, {512 + by.x / 2, 384 + by.y / 2}, FINGERS_APART, run);
}

}  // namespace host
