// see_: a scene of the story, which begins by itself or at a press.
#include "content/elements/kind.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

PerLevel<string> playing;  // the scene that was started last

void see(const At& at, const Element& e) {
  playing = e.name;
  const bool has_clip = has(e.steps, clip) || has(e.steps, meanwhile);  // a film brings its own sounds
  // Only a scene with a clip or meanwhile step has its own name as usual sound; for others "-"
  // leaves it silent unless the element says more.
  play_sound(*at, e, has_clip ? e.name : "-");
  act(at, e, e.name);
}

void add_operations(Module& m, const At& at, const Element& e) {
  m[e.name] = [at, &e] { see(at, e); };
}

void bind_presses(const At& at, const Element& e) { bind_scene(at, e, CURSOR_HAND); }

}  // namespace

const Kind SEEING = {"see_", scene_spot, add_operations, bind_presses, remove_spots};

// True from the start of the latest scene until its event is done; before a first one the name is
// empty and the answer is false.
bool scene_is_playing() { return !playing->empty() && !cmn::IsEventDone(*playing); }

string scene_name(const Site& at, const string& element) {
  // The kind's four characters go first, then at most one prefix, the screen's before the place's:
  // see_hall_cat gives cat where either is hall, and a name with neither keeps the rest whole.
  const string x = element.substr(4);
  for (const string& where : {common::GetObjectName(at.screen) + "_", at.name + "_"})
    if (x.starts_with(where)) return x.substr(where.size());
  return x;
}

string scene_spot(const Site& at, const string& name) { return "obj_" + at.name + "_clk_" + scene_name(at, name); }

void bind_scene(const At& at, const Element& e, Cursor cursor) {
  const string pressed = object(*at, e), light = pressed + "_focus";
  // Without such an object the scene gets neither press nor hint here.
  if (!scene::exists(pressed)) return;
  const auto begin = by_name(at->module, e.name);
  bind_spots(*at, e, begin, cursor);
  add_hint(*at, e, Hint::CLICK).use_place = scene::exists(light) ? light : pressed;
  if (!scene::exists(light)) return;
  scene::set(light, {.press = begin});
  scene::set(pressed, {.enter = [=] { common_impl::GateMouseEnter(cursor, "", pressed); },
                       .leave = [=] { common_impl::GateMouseLeave(pressed); }});
}

}  // namespace content
