// get_: taking an item. It is the player's at once, and flies to his strip meanwhile.
#include "content/elements/kind.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

// Two digits make a part: get_symbol24 is the second of the four parts of inv_symbol44.
size_t part(const string& name) {
  const size_t digit = name.find_last_of("0123456789");
  return digit != name.npos && digit > 0 && isdigit(name[digit - 1]) ? digit : 0;
}

string spot_of(const Site& at, const string& name) { return "spr_" + at.name + "_" + name.substr(4); }

// An item without a picture of its own is the prize of the place's search.
string item_picture(const Site& at, const Element& e) {
  const string own = object(at, e);
  return at.place.game.search && !scene::exists(own) ? prize(at) : own;
}

void bring_item(const Site& at, const Element& e) {
  const string name = e.name, item = inventory_item(name);
  bool whole = true;
  if (const size_t digit = part(name)) {
    int found = 0;
    const int parts = name[digit] - '0';
    for (int n = 1; n <= parts; ++n) {
      string other = name;
      other[digit - 1] = char('0' + n);
      found += other == name || cmn::IsEventDone(other);
    }
    whole = found == parts;
    scene::set("spr_" + name.substr(4), {.opacity = 1});
    const string bare = item.substr(4);
    scene::set("anm_" + bare, {.frame = found});
    scene::set("anm_" + bare + "_num", {.visible = !whole, .frame = found});
    scene::set("txt_" + bare + "_num", {.raw = std::to_string(found) + "/" + std::to_string(parts)});
  }
  add_item(item, item_picture(at, e), find(e.steps, flight));
  remove_sparkle(at, e);
  if (!whole) scene::set(item, {.draggable = false});
}

void add_operations(Module& m, const At& at, const Element& e) {
  const string name = e.name;
  m[name] = [at, &e] { at_once(*at, e); };
  m[name + "_inv"] = [at, &e] { bring_item(*at, e); };
}

void bind_presses(const At& at, const Element& e) {
  bind_spots(*at, e, press_away(*at, e), CURSOR_GET);
  if (at->way.where == Hint::SCREEN)
    add_hint(*at, e, Hint::CLICK).use_place = object(*at, e);
  else
    add_hint(*at, e, Hint::GET).get_obj = item_picture(*at, e);
  subscribe(at, e, "_inv", common::INSTANT);
  subscribe_end(at, e, e.name + string("_end"));
}

void check_names(const Site& at, const Element& e) { check_objects(at.module, inventory_item(e.name)); }

}  // namespace

const Kind TAKING = {"get_", spot_of, add_operations, bind_presses, remove_sparkle, check_names};

string inventory_item(const string& element) {
  string x = element.substr(4);
  if (is(element, "use_") && x.ends_with("_2")) x.resize(x.size() - 2);
  if (const size_t digit = part(x)) x[digit - 1] = x[digit];
  return "inv_" + x;
}

string prize(const Site& at) {
  const string node = "obj_" + at.name + "_win";
  return scene::exists(node) ? node : "spr_" + at.name + "_win";
}

void add_item(const string& item, const string& object, const string& turns_into) {
  interface::InventoryItemAdd(item, object, turns_into);
  scene::set(item, {.draggable = !scene::exists("deploy_" + item)});  // an item that opens is used from within
}

}  // namespace content
