// Presses, the objects under the pointer, and what it carries.
#include "host/input/pointer.h"

#include <cmath>
#include <utility>

#include "host/devices.h"
#include "host/scene/clock.h"
#include "host/scene/course.h"
#include "platform/developer.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/keys.h"
#include "platform/messages.h"

namespace host {

using scene::Point;

namespace {

constexpr double STILL = 4;  // a hand that presses a button moves the mouse as much

struct Carried {
  Object* object = nullptr;
  bool given = false;        // by the game, to go on with
  bool held = false;         // by a button: its release ends it; else the next press does
  bool placed = false;       // the game has put the object somewhere meanwhile
  Point from;                // of the pointer, when it began
  Object* parent = nullptr;  // of the object, when it began
  Point home;                // where it stood there
  Point grip;                // from the pointer to the object
};

struct Cursor {
  std::string picture;
  input::SystemCursor system_cursor;
};

struct Hand {
  Point at;
  bool button = false;
  bool pressing = false;  // while a press is answered
  Object *over = nullptr, *pressed = nullptr;
  Carried carried, dropped;  // the latter while its handler runs
  std::vector<Cursor> cursors;
  size_t cursor = 0;  // the one that is shown
  bool game_drags = true;
  bool out_of_view = false;  // while a developer's tool reaches for what no player can
} hand;

bool below(const Object* o, const Object& top) {
  while (o && o != &top) o = o->parent;
  return o;
}

// The topmost of an object and all below it that takes a press at a point, given in the terms of the object's parent.
// Those that hand the press on are noted on the way.
Object* topmost(Object& o, Point p, std::vector<std::string>& passed) {
  if (!o.visible || !o.active || !o.input || &o == hand.dropped.object) return nullptr;
  const Transform place = local_transform(o);
  if (place.a * place.d == place.b * place.c) return nullptr;
  p = place.inverse()(p);
  if (given(o.clip_rect) && !contains(o.clip_rect, p)) return nullptr;
  const auto children = drawing_order(o);
  auto next = children.rbegin();
  for (; next != children.rend() && (*next)->depth >= 0; ++next)
    if (Object* found = topmost(**next, p, passed)) return found;
  if ((o.hit || given(o.hit_rect)) && hits(o, p)) {
    if (!o.hands_on) return &o;
    passed.push_back(o.name);
  }
  for (; next != children.rend(); ++next)
    if (Object* found = topmost(**next, p, passed)) return found;
  return nullptr;
}

// What is seen in a place where nothing else takes a press may be part of something that does.
Object* whole(Point p, Object& place) {
  for (const std::string& thing : scene::seen_at(p, place.name))
    for (const Object* part = find(thing); part != &place; part = part->parent)
      for (const std::string& name : part->part_of)
        if (Object* o = find(name); o && takes_input(*o)) return o;
  return nullptr;
}

// The one under the pointer gets its enter, after the last one has got its leave.
void look() {
  Object* top = on_top(hand.at);
  if (top == hand.over) return;
  Object* left = std::exchange(hand.over, top);
  if (left) call(left->leave);
  if (top && hand.over == top) call(top->enter);  // unless the leave has removed it
}

void carry(Object& o) {
  if (below(&o, *find(FLIGHTS))) return;  // its flight keeps it at the pointer
  const Point p = {hand.at.x + hand.carried.grip.x, hand.at.y + hand.carried.grip.y};
  const Point place = o.parent ? scene_transform(*o.parent).inverse()(p) : p;
  o.x = place.x;
  o.y = place.y;
}

void drop() {
  hand.dropped = std::exchange(hand.carried, {});
  call(hand.dropped.object->drop);
  const Carried dropped = std::exchange(hand.dropped, {});
  if (!dropped.object || dropped.placed || dropped.object->parent != dropped.parent) return;
  dropped.object->x = dropped.home.x;
  dropped.object->y = dropped.home.y;
}

void pick_up(Object& o, bool given) {
  const Point place = scene_transform(o)({});
  const bool touched = hits(o, scene_transform(o).inverse()(hand.at));
  hand.carried = {&o,      given,    hand.button, false,
                  hand.at, o.parent, {o.x, o.y},  touched ? Point{place.x - hand.at.x, place.y - hand.at.y} : Point{}};
  call(o.drag_start);  // before it moves
  if (hand.carried.object) carry(*hand.carried.object);
}

void press() {
  if (hand.carried.object) return drop();  // that was all that this press is for
  hand.button = true;
  hand.pressed = hand.over;
  if (!hand.pressed) return;
  hand.pressing = true;
  call(hand.pressed->press);
  hand.pressing = false;
  Object* o = hand.pressed;  // gone if its handler has removed it
  if (o && hand.button && !hand.carried.object && o->draggable && takes_input(*o)) pick_up(*o, false);
}

std::string& typed(Object& field) {
  if (std::exchange(field.suggested, false)) field.text.clear();
  return field.text;
}

Object* field_on_view(Object& o) {
  if (!o.visible || !o.active || !o.input) return nullptr;
  const auto children = drawing_order(o);
  for (auto child = children.rbegin(); child != children.rend(); ++child)
    if (Object* field = field_on_view(**child)) return field;
  return o.kind == scene::Kind::FIELD ? &o : nullptr;
}

}  // namespace

bool on_view(Point p) {
  if (hand.out_of_view) return true;
  const double margin = (device::app_width() - 1024) / 2;
  return p.x >= -margin && p.x < 1024 + margin && p.y >= 0 && p.y < 768;
}

Object* on_top(Point p) {
  std::vector<std::string> passed;
  Object* top = on_view(p) ? topmost(*find(ROOT), p, passed) : nullptr;
  Object* more = top ? whole(p, *top) : nullptr;
  return more ? more : top;
}

std::vector<std::string> passed_by(Point p) {
  std::vector<std::string> passed;
  if (on_view(p)) topmost(*find(ROOT), p, passed);
  return passed;
}

bool takes_input(const Object& o) {
  const Object* top = &o;
  for (const Object* above = &o; above; above = above->parent) {
    if (!above->visible || !above->active || !above->input) return false;
    top = above;
  }
  return top->name == ROOT;
}

bool button_held() { return hand.button; }
Object* dragged() { return hand.carried.object; }

void pointer_move(Point p) {
  const bool moved = !(p == hand.at);
  hand.at = p;
  for (Object* o : find(FLIGHTS)->children)
    for (const auto& course : o->courses) course->refresh();
  if (Object* o = hand.carried.object; o && moved) {
    carry(*o);
    call(o->drag);
  }
  look();
}

void pointer_down(Point p) {
  pointer_move(p);
  const auto passed = passed_by(p);
  press();
  for (const std::string& name : passed)  // afterwards, since the press may have given them something new to show
    if (const Object* o = find(name); o && takes_input(*o)) call(o->press);
}

void pointer_up(Point p) {
  pointer_move(p);
  hand.button = false;
  Object* pressed = std::exchange(hand.pressed, nullptr);
  if (pressed && pressed == hand.over) call(pressed->release);
  Carried& carried = hand.carried;
  if (!carried.object || !carried.held) return;
  // A click picks up what comes along with the pointer by itself, or what the game has put into the hand. What is led
  // on a rail or turned is let go with the button.
  const bool clicked = std::hypot(p.x - carried.from.x, p.y - carried.from.y) <= STILL;
  if (clicked && (carried.given || !carried.object->drag))
    carried.held = false;
  else
    drop();
}

void key_down(int code, bool alt) {
  if (alt) {
    if (code == keys::F(1) && device::developer_build()) call([] { messages::send(messages::PANEL_OPEN_KEY); });
    return;
  }
  Object* field = field_on_view(*find(ROOT));
  if (field && code == keys::ENTER) return call(field->submit);
  if (field && code == keys::BACKSPACE) {
    std::string& text = typed(*field);
    while (!text.empty() && (text.back() & 0xC0) == 0x80) text.pop_back();
    if (!text.empty()) text.pop_back();
    return;
  }
  if (field && code >= keys::SPACE && (code < keys::F(1) || code > keys::F(12))) return;  // comes as text
  if (code == keys::ESCAPE && device::platform() == "android") call([] { messages::send(messages::BACK_KEY); });
  developer::key(code);
}

void type_text(const std::string& utf8) {
  if (Object* field = field_on_view(*find(ROOT))) typed(*field) += utf8;
}

void placed(Object& o) {
  if (hand.carried.object == &o) hand.carried.placed = true;
  if (hand.dropped.object == &o) hand.dropped.placed = true;
}

void let_go(const Object& o) {
  if (below(hand.carried.object, o)) hand.carried = {};
  if (below(hand.dropped.object, o)) hand.dropped = {};
}

void forget(const Object& o) {
  if (hand.over == &o) hand.over = nullptr;
  if (hand.pressed == &o) hand.pressed = nullptr;
  if (hand.carried.object == &o) hand.carried = {};
  if (hand.dropped.object == &o) hand.dropped = {};
}

void reach_out_of_view(bool on) { hand.out_of_view = on; }

void leave_view(scene::Point p) {
  hand.at = p;
  if (Object* left = std::exchange(hand.over, nullptr)) call(left->leave);
}

bool drag_is_held() { return hand.carried.object && hand.carried.held; }
void allow_game_drags(bool on) { hand.game_drags = on; }

void show_cursor() {
  if (hand.cursor >= hand.cursors.size()) return;
  const Cursor& cursor = hand.cursors[hand.cursor];
  devices->show_cursor(device::system_cursor() ? "" : cursor.picture, cursor.system_cursor);
}

void forget_all() {
  hand.over = hand.pressed = nullptr;
  hand.carried = hand.dropped = {};
  hand.cursors.clear();
  hand.game_drags = true;
}

}  // namespace host

namespace input {

using host::hand;

scene::Point pointer() { return hand.at; }

scene::Name pointed_at() {
  const host::Object* o = host::on_top(hand.at);
  return o ? o->name : "";
}

void start_drag(const scene::Name& name) {
  const host::Object* o = host::find(name);
  if (!o || o == hand.carried.object || !hand.game_drags) return;
  if (hand.carried.object) host::drop();  // a full hand lets go first, which may change anything
  if (host::Object* still = host::find(name); still && !hand.carried.object) host::pick_up(*still, !hand.pressing);
}

void empty_hand() {
  if (hand.carried.object) host::drop();
}

int register_cursor(const std::string& picture, SystemCursor system_cursor) {
  hand.cursors.push_back({picture, system_cursor});
  return int(hand.cursors.size()) - 1;
}

void set_cursor(int number) {
  hand.cursor = size_t(number);
  host::show_cursor();
}

}  // namespace input
