/*
 * Describes what is visible as lines of text, so that two looks at the game can be compared. `add`
 * walks down the tree and writes a line for each object that it doesn't pass over; `look_around`
 * starts it on the screen and then on each close-up that it can open. A view is a set, so equal
 * lines merge and the order of the tree is lost.
 */
#include "tests/players/view.h"

#include <cmath>
#include <sstream>

#include "game.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "shared/mod_common.h"
#include "tests/players/rests.h"

namespace players {

namespace {

using host::Object;

// What only answers to the pointer, what comes and goes by itself, and the interface's own.
bool is_passing(const Object& o) {
  return o.kind == scene::Kind::TIMER || o.name.find("_focus") != o.name.npos ||
         o.name.find("_mg_glow_") != o.name.npos || o.name.ends_with("_collect") || o.name.starts_with("obj_hint_") ||
         o.name.find("_int_") != o.name.npos || o.name.starts_with("int_");
}

// Where it stands in its parent, and how.
std::string lies(const Object& o) {
  std::string line;
  // Rounding hides tiny differences, and whole turns drop out: an angle of 7.0 leaves 0.7168,
  // times 57 is 41, so nearly degrees.
  for (const double number :
       {o.x, o.y, std::remainder(o.angle, 6.2832) * 57, o.scale_x * 100, o.scale_y * 100, o.opacity * 10, o.depth})
    line += " " + std::to_string(std::lround(number));
  return line;
}

void add(const Object& parent, bool input, View& view) {
  for (const Object* o : parent.children) {
    // Input is handed down: below a parent that is asleep or takes no input, nothing counts as
    // pressed.
    const bool reachable = input && o->input && o->active, pressed = reachable && o->press;
    // What is skipped here takes its children with it. An object too faint to see stays if it can
    // be pressed.
    if (!o->visible || (o->opacity < 0.01 && !pressed) || is_passing(*o)) continue;
    std::string line = o->name;
    if (pressed) line += " to be pressed";
    if (!o->active) line += " asleep";
    const bool moves = o->kind == scene::Kind::ANIMATION || o->kind == scene::Kind::VIDEO;
    const bool feedback = o->name.find("qz") != o->name.npos;  // stands where the last press has left it
    if (moves && !feedback && !o->playing && scene::get(o->name)->frame > 0) line += " played";
    if (!o->picture.empty()) line += " as " + o->picture;
    if (o->kind == scene::Kind::TEXT)
      line += " saying " + o->text + o->style.raw + Value(o->style.parameters).written();
    if (o->courses.empty() && !o->name.starts_with("gzz_")) line += lies(*o);  // the pointer lights up a gate
    view.insert(line);
    add(*o, reachable, view);
  }
}

}  // namespace

void add_seen(const std::string& place, View& view) {
  if (const Object* o = host::find(place)) add(*o, true, view);
}

View look_around() {
  const std::string screen = game::Screen();
  View view;
  add_seen(screen, view);
  for (const auto& gate : scene::children("obj_" + common::GetObjectName(screen) + "_gates")) {
    const Object* o = host::find(gate);
    if (!gate.starts_with("gzz_") || !o || !o->press || !host::takes_input(*o) || !at_rest()) continue;
    host::call(o->press);
    // The close-up has to be open before it is read, and gone before the next gate, which is
    // passed over unless the game is at rest.
    settle();
    add_seen(common::GetCurrentSubRoom(), view);
    host::call([] { common::CloseSubRoomAll(); });
    settle();
  }
  return view;
}

std::string written(const View& view) {
  std::string lines;
  for (const auto& line : view) lines += line + "\n";
  return lines;
}

std::string lines_missing(const std::string& some, const std::string& others, const std::string& label) {
  std::istringstream in(some);
  // The line breaks on both sides let only whole lines match: "a b" isn't found in "a bc". So
  // `others` must end with a line break, as `written` leaves it.
  const std::string all = "\n" + others;
  std::string missing;
  for (std::string line; std::getline(in, line);)
    if (all.find("\n" + line + "\n") == all.npos) missing += label + line + "\n";
  return missing;
}

}  // namespace players
