// clk_: pressing a spot, which goes with the press.
#include "content/elements/kind.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

void press(const At& at, const Element& e) {
  const string name = e.name;
  modules::Call(at->module, name + "_beg");
  // Where the way is Hint::ITEM the usual sound is the bare element name; otherwise the place's
  // sounds are added, so clk_door with "hall" asks for clk_door_hall.
  play_sound(*at, e, at->way.where == Hint::ITEM ? name : name + "_" + at->sounds);
  act(at, e, name + "_end");
}

void add_operations(Module& m, const At& at, const Element& e) {
  m[e.name] = [at, &e] { press(at, e); };
  // The name is worked out now and captured by value; only the first of the element's spots goes
  // here.
  m[e.name + string("_beg")] = [pressed = object(*at, e)] { scene::remove(pressed); };
}

void bind_presses(const At& at, const Element& e) {
  bind_spots(*at, e, press_away(*at, e), CURSOR_HAND);
  add_hint(*at, e, Hint::CLICK).use_place = object(*at, e);
  subscribe_end(at, e, e.name + string("_end"));
}

}  // namespace

const Kind PRESSING = {"clk_", usual_spot, add_operations, bind_presses, remove_spots};

}  // namespace content
