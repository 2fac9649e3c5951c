#include "content/location.h"

#include "content/site.h"
#include "levels/common/expedition.h"
#include "platform/device.h"
#include "shared/interface/hud.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

string room(const Location& l) { return string("rm_") + l.view.name; }
string intro_timer(const Location& l) { return string("tmr_") + l.view.name + "_intro"; }
string zz(const Place& p) { return string("zz_") + p.name; }

// What a close-up's gate waits for, besides a puzzle piece. Its scenes could not be seen without it.
std::vector<string> events(const Location& l, const Place& p) {
  std::vector<string> all;
  for (const Element& e : p.elements) {
    if (is_joint(e) || is(e.name, "opn_") || is(e.name, "beg_") || is(e.name, "get_collect")) continue;
    if (&p != &l.view || !is_scene(e.name)) all.push_back(e.name);
  }
  return all;
}

Site site(const Location& l, const Place& p) {
  string piece;
  for (const Element& e : p.elements)
    if (is(e.name, "get_collect2_item_")) piece = e.name;
  const bool view = &p == &l.view;
  const Hint close_up = {
      .room = room(l), .zz = zz(p), .zz_gate = string("gzz_") + l.view.name + "_" + p.name, .where = Hint::CLOSE_UP};
  return {.place = p,
          .module = room(l),
          .screen = room(l),
          .prefix = view ? "" : string(p.name) + "_",
          .name = p.name,
          .sounds = *l.sounds ? l.sounds : l.view.name,
          .level = l.level,
          .way = view ? Hint{.room = room(l)} : close_up,
          .changed = [&l, &p, piece] { cmn::CheckZz(room(l), zz(p), piece); }};
}

void refresh_all_sparkles(const Location& l) {
  std::vector<string> parents = {room(l)};
  for (const Place& p : l.places) parents.push_back(zz(p));
  refresh_sparkles(parents, room(l));
  for (const auto& gate : scene::children(string("obj_") + l.view.name + "_gates")) {
    const auto help = gate.starts_with("gho_") ? &CustomMode::sparkle_ho : &CustomMode::sparkle_area;
    if (!gate.starts_with("grm_")) scene::set(gate, {.picture = common_impl::Sparkle(help)});
  }
}

void init(const Location& l) {
  const string name = l.view.name;
  common_impl::SetRoomEvents(room(l), zz(l.view), events(l, l.view));
  for (const Place& p : l.places) {
    scene::attach(zz(p), "room_hub");
    if (!p.stays) common_impl::SetRoomEvents(room(l), zz(p), events(l, p));
    Module close_up = {zz(p)};
    for (const char* moment :
         {"PreOpen", "Open", "PreClose", "Close", "Skip", "Reset", "HoComplete", "HoCompleteFunction"})
      if (const string own = string(p.name) + "_" + moment; modules::Has(room(l), own))
        close_up[moment] = by_name(room(l), own);
    modules::Load(close_up);
  }
  cmn::AddSubscriber(
      "update_game_mode_" + name, [&l] { refresh_all_sparkles(l); }, room(l));
  cmn::AddSubscriber(
      "update_performance_mode_" + name,
      [name] { scene::set("obj_" + name + "_anim", {.active = device::performance_mode() == 0}); }, room(l));
  cmn::AddSubscriber("opn_" + name, [name] { common_impl::VisitMapRoom(name); });
}

void lower_curtain(const Location& l, bool down) {
  hud::StepBack(hud::OPENING, down);
  scene::set(room(l), {.tint = down ? scene::Colour{0, 0, 0} : scene::Colour{}});
}

void prepare(const Location& l) {
  const string name = l.view.name;
  play_ambience(l.level, name);
  if (scene::exists("obj_" + name + "_collect")) common_impl::CollectItemMorphing();
  if (expedition()) {
    modules::Drop(room(l), "Open");  // with all that the location has added to it
    common_impl::ExpeditionLoadRoom();
    return void(modules::Call(room(l), "ExpeditionExpansion"));
  }
  begin_chapter(room(l), l.view);
  if (done(l.intro)) return;
  lower_curtain(l, true);
  motion::After(intro_timer(l), .001, by_name(room(l), l.intro));
}

void enter(const Location& l) {
  const string name = l.view.name, element = "opn_" + name;
  const bool first = !cmn::IsEventDone(element);
  if (first) cmn::SetEventDone(element);
  for (const auto& event : {element, "update_game_mode_" + name, "update_performance_mode_" + name})
    cmn::CallEventHandler(event);
  if (first) modules::Call(room(l), element + "_then");
}

}  // namespace

Module module_of(const Location& l) {
  Module m = {room(l)};
  m["Init"] = [&l] { init(l); };
  m["PreOpen"] = [&l] { prepare(l); };
  m["Open"] = [&l] { enter(l); };
  m["ExpeditionExpansion"] = [&l] {
    for (const auto& object : words(l.expedition)) scene::remove(object);
  };
  m["Check"] = [&l] {
    check_objects(room(l), l.expedition);
    check_sounds_of(room(l), l.sounds);
    if (*l.intro) check_objects(room(l), intro_timer(l));
    for (const Place& p : l.places) {
      check_objects(room(l), string("gzz_") + l.view.name + "_" + p.name);
      check_text(room(l), string("pop_") + p.name);
    }
  };
  std::vector<Site> sites = {site(l, l.view)};
  for (const Place& p : l.places) sites.push_back(site(l, p));
  furnish(m, std::move(sites));
  m.sealed = true;
  if (*l.intro) before(m[string(l.intro) + "_then"], [&l] { lower_curtain(l, false); });
  return m;
}

}  // namespace content
