// use_: using an item, from the drop to the save.
//
// The player lets an item go, whose `drop` in the scene file names the use. `use` asks whether it fits; if not,
// answers.cpp has a word for it. If it does, the item leaves the strip, the spots that waited for it go, and `act`
// (element.cpp) plays the steps and marks the use as done: that is what a save keeps. A press on the spot without the
// item tells what is missing.
#include "content/elements/kind.h"
#include "levels/common/under_way.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

string usual_remark(const Site& at, const Element& e) { return "bbt_" + at.name + "_" + e.name; }

bool use(const At& at, const Element& e) {
  const string name = e.name, item = inventory_item(name), gate = at->way.zz_gate;
  if (!done(find(e.steps, needs))) return answered(*at, e);
  // Dropped on the way into the place, the item opens it; also one that has been used there already.
  if ((at->way.where == Hint::CLOSE_UP && cmn::ApplyObj(item, gate)) || lies_on_container(*at, item))
    return scene::handler(way_in(gate), &scene::Change::press)(), true;
  if (cmn::IsEventDone(name) || !lies_on(*at, item, object(*at, e))) return answered(*at, e);
  modules::Call(at->module, name + "_inv");
  modules::Call(at->module, name + "_beg");
  forget_hover();
  play_sound(*at, e, "use_" + item.substr(4) + "_" + at->sounds);
  act(at, e, name + "_end");
  return true;
}

void lose_item(const Element& e) {  // one that is used twice leaves with the second use
  const string name = e.name, other = name.ends_with("_2") ? name.substr(0, name.size() - 2) : name + "_2";
  if (!has(e.steps, keep) && (!common_impl::hint->contains(other) || cmn::IsEventDone(other)))
    interface::InventoryItemRemove(inventory_item(name));
}

void remove_what_waited(const Site& at, const Element& e) {
  for (const auto& place : spots(at, e)) scene::remove(place);
  if (!has(e.steps, feedback)) return;
  for (const Verb verb : {feedback, resting})
    every(e.steps, verb, [](const Step& s) {
      for (const auto& name : words(s.what.names)) scene::remove(Clip(name).object);
    });
}

void answer_press(const Site& at, const Element& e) {
  string heard = string("qz_") + e.name;
  if (heard.ends_with("_2")) heard.erase(heard.size() - 2, 1);
  if (const auto said = lack(at, e); said.front() != "-") say(said);
  play_sound(at, find(e.steps, feedback_sound, heard.c_str()));

  const auto clips = words(find(e.steps, feedback, find(e.steps, feedback_stays)));
  if (clips.empty()) return;
  std::vector<std::pair<string, double>> were;
  const auto set_opacity = [&](const string& name, double opacity) {
    were.emplace_back(name, motion::Now(name, scene::Channel::OPACITY));
    scene::set(name, {.opacity = opacity});
  };
  for (const auto& name : words(find(e.steps, resting))) set_opacity(name, 0);
  for (const auto& name : clips) set_opacity(Clip(name).object, 1);
  const auto put_back = [were, clips] {
    for (const auto& name : clips) scene::stop(Clip(name).object);
    for (const auto& [name, opacity] : were) scene::set(name, {.opacity = opacity, .frame = 0});
  };
  const scene::Handler over = under_way::Begin(put_back, [last = clips.back()] { return will_end(last); });
  for (const auto& name : clips)
    scene::play(Clip(name).object, &name == &clips.back() ? over : nullptr, Clip(name).name);
}

void add_operations(Module& m, const At& at, const Element& e) {
  const string name = e.name;
  m[name] = [at, &e] { return take_drop(use(at, e)); };
  m[name + "_inv"] = [&e] { lose_item(e); };
  m[name + "_beg"] = [at, &e] { remove_what_waited(*at, e); };
  m["feedback_" + name] = [at, &e] { answer_press(*at, e); };
}

void bind_presses(const At& at, const Element& e) {
  bind_spots(*at, e, by_name(at->module, string("feedback_") + e.name), CURSOR_USE);
  Hint& h = add_hint(*at, e, Hint::USE);
  h.inv_obj = inventory_item(e.name);
  h.use_place = object(*at, e);
  subscribe(at, e, "_beg", at->screen);
  subscribe(at, e, "_inv", common::INSTANT);
  subscribe_end(at, e, e.name + string("_end"));
}

void check_names(const Site& at, const Element& e) {
  const string name = e.name, item = inventory_item(name);
  check_objects(at.module, item);
  if (!has(e.steps, feedback_remark)) check_remark(at.module, usual_remark(at, e));
  if (!scene::handler(item, &scene::Change::drop)) slip(at.module, "no drop leads to " + name);
}

}  // namespace

const Kind USING = {"use_", usual_spot, add_operations, bind_presses, nullptr, check_names};

std::vector<string> lack(const Site& at, const Element& e) {
  return words(find(e.steps, feedback_remark, usual_remark(at, e).c_str()));
}

}  // namespace content
