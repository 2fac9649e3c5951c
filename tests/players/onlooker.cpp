/*
 * Checks that things which take a press can be pressed where they are seen. look_on() stops at the
 * rests of a chapter's story and joins what look_at() says of the location and its close-ups with
 * what look_at_items() says of the items' views. Two walks over the object tree do the checking:
 * add_covered() asks what a press in the middle of a thing would hit, and add_outside() compares a
 * picture with the gate of the close-up it belongs to. Both add their lines to a string that the
 * caller passes down. Views are opened one at a time and closed again before the next.
 */
#include "tests/players/onlooker.h"

#include <algorithm>
#include <map>

#include "game.h"
#include "host/files.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/story/hand.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"
#include "tests/players/apart.h"
#include "tests/players/player.h"
#include "tests/players/rests.h"
#include "tests/players/rows.h"
#include "tests/players/sight.h"

namespace players {

namespace {

using host::Object;
using std::string;

void open(const Object& gate) {
  // The gate's own function is called instead of a press at a point, so a gate that is covered
  // still opens and its close-up gets looked at.
  host::call(gate.press);
  settle();
  read_tips();
}

// Of a picture the middle counts, and of a place for an item, where the hint points; of a mere area any spot.
bool has_middle(const Object& o) { return o.kind != scene::Kind::NODE || o.name.find("_use_") != o.name.npos; }

void add_covered(const Object& o, string& said) {
  // The children are left out as well: under a parent that is hidden, inactive or closed to input
  // nothing is expected to take a press.
  if (!o.visible || !o.active || !o.input) return;
  if ((o.press || o.release) && !is_ground(o) && (o.hit || host::given(o.hit_rect))) {
    const string in_the_middle = pressed_at(middle(seen(o)));
    // Being out of reach altogether is told first, so a thing gets one line at most, though its
    // middle would be covered, too.
    if (const host::Reach reached = host::reach(o.name); !reached.at)
      said += o.name + " can't be pressed: " + reached.why + "\n";
    else if (has_middle(o) && in_the_middle != o.name)
      said += o.name + " is covered in its middle by " + in_the_middle + "\n";
  }
  for (const Object* child : o.children) add_covered(*child, said);
}

// Of pictures that aren't named after their close-up.
const std::map<string, string> CLOSE_UPS = {{"atticwindowext1", "atticwindowext"},
                                            {"atticwindowext2", "atticwindowext"},
                                            {"invisibledoor", "invisibledoorext"},
                                            {"lamp", "lamp2"},
                                            {"oldfurmiture", "oldfurniture"},
                                            {"sacredcircle1", "oldfurniture"},
                                            {"sacredcircle2", "oldfurniture"},
                                            {"sacredcircle3", "oldfurniture"},
                                            {"sofa", "sofaext"},
                                            {"stones", "stonesext"},
                                            {"strangerroom", "strangeroomdoor"}};

// spr_lobby_zz_wall_key is seen in the lobby, and lies behind gzz_lobby_wall. Nothing if that is shut or gone.
const Object* gate_to(const string& thing, const string& location) {
  // With spr_lobby_zz_wall_key and lobby, the sign is _lobby_zz_, what follows it is wall_key, and
  // the cut at the next underscore leaves wall, hence gzz_lobby_wall.
  const string sign = "_" + location + "_zz_";
  const size_t at = thing.find(sign);
  if (at == thing.npos) return nullptr;
  string close_up = thing.substr(at + sign.size());
  // Without a further underscore find() gives npos, and the minimum keeps the name whole.
  close_up.resize(std::min(close_up.find('_'), close_up.size()));
  if (const auto known = CLOSE_UPS.find(close_up); known != CLOSE_UPS.end()) close_up = known->second;
  const Object* gate = host::find("gzz_" + location + "_" + close_up);
  return gate && gate->press && host::takes_input(*gate) ? gate : nullptr;
}

bool draws(const Object& o) { return !o.picture.empty() || !o.drawing.empty() || !o.icon.empty() || !o.shows.empty(); }

void add_outside(const Object& o, const string& location, string& said) {
  if (!o.visible || !o.active || o.opacity == 0) return;
  // The children come before the checks of the parent, which return early where it has no gate.
  for (const Object* child : o.children) add_outside(*child, location, said);
  const Object* gate = draws(o) ? gate_to(o.name, location) : nullptr;
  if (!gate) return;
  const scene::Rect all = seen(o), within = touched(*gate);
  // All four edges must lie within the gate. If the gate spans x 100 to 150 and a picture starts
  // at 130 with a width of 30, it ends at 160 and is reported. A picture that fits must also have
  // the gate on top at its middle, or else a press on it goes elsewhere.
  if (all.x < within.x || all.y < within.y || all.x + all.width > within.x + within.width ||
      all.y + all.height > within.y + within.height)
    said += o.name + " reaches out of " + gate->name + "\n";
  else if (const string other = pressed_at(middle(all)); other != gate->name)
    said += o.name + " lies behind " + other + "\n";
}

string look_at_items() {
  string said;
  for (const string& item : held_items()) {
    // Asked anew for each item, since closing the view before may have set something going. Items
    // without a deploy_ object have no view to look at.
    if (!scene::exists("deploy_" + item) || !at_rest()) continue;
    open(*host::find(item));
    if (const Object* view = host::find(interface::GetCurrentInv())) add_covered(*view, said);
    // The view has to be gone before the next item is opened, or the two would be mixed up.
    host::call(interface::DeployInvHide);
    settle();
  }
  return said;
}

}  // namespace

string look_at(const string& location) {
  string said;
  // The gates' parent is named after the short form of the location, while host::find() above
  // takes the full one.
  const string name = common::GetObjectName(location);
  add_covered(*host::find(location), said);
  add_outside(*host::find(location), name, said);
  for (const string& gate : scene::children("obj_" + name + "_gates")) {
    const Object* o = host::find(gate);
    // The state is checked again at each gate, because opening an earlier close-up may have
    // started a scene or brought up an overlay. Such gates are passed over without a line.
    if (!gate.starts_with("gzz_") || !o || !o->press || !host::takes_input(*o) || !game::IsFree() ||
        !overlay::IsClear())
      continue;
    open(*o);
    if (const Object* close_up = host::find(common::GetCurrentSubRoom())) add_covered(*close_up, said);
    host::call(common::CloseSubRoomAll);
    settle();
  }
  return said;
}

string look_on(const Chapter& chapter) {
  return ask_at_rests(chapter, [] {
    settle();
    read_tips();
    // Where the game doesn't come to rest, nothing is reported, not even the heading.
    if (!at_rest()) return string();
    host::disk_works = [] { return false; };
    string said = heading();
    said += look_at(game::Screen());
    return said += look_at_items();  // last: what has waited for an item to be put away begins then
  });
}

}  // namespace players
