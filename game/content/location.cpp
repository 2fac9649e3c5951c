#include "content/location.h"

#include "content/site.h"
#include "platform/device.h"
#include "shared/overlay.h"

namespace content {

using std::string;

namespace {

bool is(const Element& e, const char* kind) { return string(e.name).starts_with(kind); }
string room(const Location& l) { return string("rm_") + l.view.name; }

// Scenes and dialogues start by themselves, one after another, as soon as nothing lies over the room.
struct Story {
  struct State {
    string playing;
  };
  const Location& location;
  std::shared_ptr<State> state = std::make_shared<State>();

  void next() const {
    if (!overlay::MayStart(room(location))) return;
    if (!state->playing.empty() && !cmn::IsEventDone(state->playing)) return;
    if (start(location.view)) return;
    for (const Place& p : location.places)
      if (start(p)) return;
  }
  bool start(const Place& p) const {
    for (const Element& e : p.elements) {
      const Names first = find(e.steps, needs);
      if (!(is(e, "see_") || is(e, "dlg_")) || !*first || !done(first) || cmn::IsEventDone(e.name)) continue;
      state->playing = e.name;
      return modules::Call(room(location), e.name);
    }
    return false;
  }
};

std::vector<string> events(const Place& p) {  // what its gate waits for, besides a puzzle piece
  std::vector<string> all;
  for (const Element& e : p.elements)
    if (!is(e, "opn_") && !is(e, "see_") && !is(e, "dlg_") && !is(e, "get_collect")) all.push_back(e.name);
  return all;
}

At site(const Story& story, const Place& p) {
  const Location& l = story.location;
  const string place = p.name, zz = "zz_" + place;
  string piece;
  for (const Element& e : p.elements)
    if (is(e, "get_collect2_item_")) piece = e.name;
  const bool view = &p == &l.view;
  const string gate = view ? "" : string("gzz_") + l.view.name + "_" + place;
  return std::make_shared<const Site>(Site{.module = room(l),
                                           .screen = room(l),
                                           .place = place,
                                           .sounds = l.view.name,
                                           .level = l.level,
                                           .way = {.room = room(l), .zz = view ? "" : zz, .zz_gate = gate},
                                           .gate = gate,
                                           .dropped = cmn::ApplyObj,
                                           .changed = [&l, zz, piece] { cmn::CheckZz(room(l), zz, piece); },
                                           .next = [story] { story.next(); }});
}

void refresh_sparkles(const Location& l) {
  std::vector<string> parents = {room(l)};
  for (const Place& p : l.places) parents.push_back(string("zz_") + p.name);
  const string area = common_impl::Sparkle(&CustomMode::sparkle_area);
  const string ho = common_impl::Sparkle(&CustomMode::sparkle_ho);
  common_impl::TurnChildGfx(parents, room(l), area);
  for (const auto& gate : scene::children(string("obj_") + l.view.name + "_gates"))
    if (!gate.starts_with("grm_")) scene::set(gate, {.picture = gate.starts_with("gho_") ? ho : area});
}

void enter(const Story& story) {
  const string name = story.location.view.name, element = "opn_" + name;
  const bool first = !cmn::IsEventDone(element);
  if (first) cmn::SetEventDone(element);
  for (const auto& event : {element, "update_game_mode_" + name, "update_performance_mode_" + name})
    cmn::CallEventHandler(event);
  if (first) modules::Call(room(story.location), element + "_then");
}

void init(const Story& story) {
  const Location& l = story.location;
  const string name = l.view.name;
  for (const Place& p : l.places) {
    const string place = p.name;
    scene::attach("zz_" + place, "room_hub");
    Module close_up = {"zz_" + place};
    for (const char* moment : {"PreOpen", "Open", "PreClose", "Close", "Skip", "Reset", "HoComplete"})
      if (modules::Has(room(l), place + "_" + moment)) close_up[moment] = by_name(room(l), place + "_" + moment);

    modules::Load(close_up);
  }
  cmn::AddSubscriber(
      "update_game_mode_" + name, [&l] { refresh_sparkles(l); }, room(l));
  cmn::AddSubscriber(
      "update_performance_mode_" + name,
      [name] { scene::set("obj_" + name + "_anim", {.active = device::performance_mode() == 0}); }, room(l));
  cmn::AddSubscriber(
      "opn_" + name, [name] { common_impl::VisitMapRoom(name); }, "instant");
}

}  // namespace

Module module_of(const Location& l) {
  Module m = {room(l)};
  const Story story = {l};
  m["Init"] = [story] {
    init(story);
    overlay::OnView([story] {
      if (prg::current != "exp") story.next();
    });
  };
  m["PreOpen"] = [&l, story] {
    const string name = l.view.name;
    story.state->playing.clear();
    common_impl::EnvPlay({string(l.level) + "/env/aud_" + name + "_env"}, .5);
    if (scene::exists("obj_" + name + "_collect")) common_impl::CollectItemMorphing();
  };
  m["Open"] = [story] {
    if (prg::current != "exp") enter(story);  // the expedition looks at what the story has left
  };

  const auto furnish = [&](const Place& p, const string& prefix) {
    const At at = site(story, p);
    for (const Element& e : p.elements) add(m, at, e);
    add_game(m, at, p, prefix);
    m["Init"].then([at, &l, &p] {
      if (!p.stays) common_impl::SetRoomEvents(room(l), string("zz_") + p.name, events(p));
      for (const Element& e : p.elements) bind(*at, e);
    });
    m["Check"].then([&p] {
      for (const Element& e : p.elements) {
        check(e.steps);
        if (is(e, "clk_")) check({{open, e.name}});  // what is pressed for it
      }
    });
  };
  furnish(l.view, "");
  for (const Place& p : l.places) furnish(p, string(p.name) + "_");
  return m;
}

}  // namespace content
