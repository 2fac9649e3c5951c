// What all places have in common, whatever screen or view they belong to.
#include <algorithm>

#include "content/puzzle.h"
#include "content/site.h"
#include "shared/overlay.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr double GROW_TIME = .3;

PerLevel<std::vector<At>> with_scenes;  // places that have scenes which start by themselves

bool in_story() { return !replay() && !expedition(); }
bool starts_itself(const Element& e) { return !is_joint(e) && is_scene(e.name) && has(e.steps, needs); }

// What was to be seen inside an item is seen once the player has put it away.
string stage(const Site& at) {
  if (at.way.where == Hint::ITEM) return common::GetCurrentRoom();
  return at.way.where == Hint::CLOSE_UP ? at.way.zz : at.screen;
}

void init(const At& at) {
  const Place& p = at->place;
  for (const Element& e : p.elements)
    if (!is_joint(e)) bind(at, e);
  for (const Look& look : p.looks)
    for (const auto& object : words(look.objects)) scene::set(object, {.press = [&look] { perform(look.steps); }});
  answer_in(at);
  if (std::none_of(p.elements.begin(), p.elements.end(), starts_itself)) return;
  if (with_scenes->empty()) overlay::OnView(next_scene);
  with_scenes->push_back(at);
}

void check(const Site& at) {
  const Place& p = at.place;
  for (const Element& e : p.elements) check(at, e);
  for (const Look& look : p.looks) {
    check_objects(at.module, look.objects);
    check_passing(look.steps, at.module);
  }
  for (const Steps* steps : {&p.opened, &p.closed}) check_passing(*steps, at.module);
  check_objects(at.module, at.way.zz);
  check_level(at.module, at.level);
  if ((p.game.puzzle || p.game.search) && !win_of(p)) slip(at.module, "no win_ element for the game of " + at.name);
}

void follow_moment(Operation& moment, const Steps& steps) {
  moment.then([&steps] {
    if (in_story() && !common::IsComingBack()) perform(steps);
  });
}

// Out of the middle of another object, to its own place and size.
void grow_from(const string& object, const string& small, scene::Handler end) {
  const auto to = scene::get(object);
  if (!to) return end();
  const scene::Point from = scene::position_in(small, scene::parent(object));
  using scene::Channel;
  scene::set(object, {.opacity = 1, .visible = true, .active = true});
  scene::animate(object, Channel::POSITION, {{0, 0, from.x, from.y}, {GROW_TIME, 3, to->x, to->y}},
                 {.end = std::move(end)});
  scene::animate(object, Channel::SCALE, {{0, 0, 0}, {GROW_TIME, 3, to->scale_x}});
}

}  // namespace

void furnish(Module& m, std::vector<Site> sites) {
  std::vector<const Element*> joints;
  for (const Site& site : sites)
    for (const Element& e : site.place.elements)
      if (is_joint(e)) joints.push_back(&e);
  std::vector<At> all;
  for (Site& site : sites) {
    site.joints = joints;
    const At at = all.emplace_back(std::make_shared<const Site>(std::move(site)));
    for (const Element& e : at->place.elements)
      if (!is_joint(e)) add(m, at, e);
    add_moments(m, at->prefix);
    follow_moment(m[at->prefix + "Open"], at->place.opened);
    follow_moment(m[at->prefix + "Close"], at->place.closed);
    m["Init"].then([at] { init(at); });
    m["Check"].then([at] { check(*at); });
  }
  for (const At& at : all) {  // a game may wait for elements of any of them
    const Element* won = win_of(at->place);
    if (won && at->place.game.puzzle) add_puzzle(m, at, *at->place.game.puzzle, *won);
    if (won && at->place.game.search) add_search(m, at, *at->place.game.search, *won);
  }
}

void add_moments(Module& m, const string& prefix) {
  for (const char* moment : {"PreOpen", "Open", "PreClose", "Close"}) m.operations.try_emplace(prefix + moment);
}

void before(Operation& operation, std::function<void()> first) {
  operation = [first = std::move(first), rest = operation] {
    first();
    return rest();
  };
}

void play_ambience(const string& level, const string& place) {
  common_impl::EnvPlay({level + "/env/aud_" + place + "_env"}, .5);
}

void begin_chapter(const string& module, const Place& view) {
  if (!in_story()) return;
  for (const Element& e : view.elements)
    if (is(e.name, "beg_") && !cmn::IsEventDone(e.name)) modules::Call(module, e.name);
}

void next_scene() {
  if (!in_story() || scene_is_playing()) return;
  for (const At& at : *with_scenes) {
    if (!overlay::MayStart(stage(*at))) continue;
    for (const Element& e : at->place.elements)
      if (starts_itself(e) && due(e)) return void(modules::Call(at->module, e.name));
  }
}

void bind_exit(const string& screen, const string& location) {
  const string gate = "grm_" + screen + "_" + location;
  scene::set(gate, {.press = [=] { replay() ? common::LevelSwitch("menu", "extra") : cmn::GotoRoom("rm_" + location); },
                    .enter = [=] { common_impl::GateMouseEnter(CURSOR_DOWN, replay() ? "extra" : location, gate); },
                    .leave = [=] { common_impl::GateMouseLeave(gate); }});
}

void shut_exit(const string& screen) {
  if (!replay()) scene::set("obj_" + screen + "_gates", {.visible = false, .active = false, .input = false});
}

void refresh_sparkles(const std::vector<string>& parents, const string& key) {
  common_impl::TurnChildGfx(parents, key, common_impl::Sparkle(&CustomMode::sparkle_area));
}

// ---- Games

const Element* win_of(const Place& p) {
  const string name = string("win_") + (p.game.puzzle ? p.game.puzzle->name : p.name);
  for (const Element& e : p.elements)
    if (name == e.name) return &e;
  return nullptr;
}

void once_due(Module& m, const Element& won, std::function<void()> bring) {
  for (const auto& first : words(find(won.steps, needs)))
    if (m.operations.contains(first + "_then"))
      m[first + "_then"].then([&won, bring] {
        if (due(won)) bring();
      });
}

// ---- Departures that several places share

void note(Module& m, Names click, Names small, Names big, Names closing) {
  const string name = click, from = small, to = big;
  const auto turn = [=] { common_impl::NoteScale(from, to); };
  const auto read = [=] {
    if (name.empty() || cmn::IsEventDone(name)) return;
    cmn::SetEventDone(name);
    cmn::CallEventHandler(name);
  };
  if (*click)
    m[name] = [=] {
      read();
      turn();
    };
  m["Init"].then([=, module = m.name] {
    scene::set(from, {.press = turn});
    scene::set(to, {.press = name.empty() ? turn : by_name(module, name)});
    if (!name.empty()) common_impl::hint[name].use_place = from;
  });
  m["Check"].then([=, module = m.name] { check_objects(module, from + " " + to); });
  m[closing].then([=] {
    if (!common_impl::IsNoteOpen(to)) return;  // a place may have several
    common_impl::NoteScaleClose(from, to);
    read();
  });
}

void enlarge(Module& m, Names get, Names small, Names large, Names heard, Names said) {
  const string element = get, from = small, to = large;
  const auto grow = [=] {
    cmn::Lock(true);
    common_impl::PlayAudio("sfx", heard);
    common_impl::hint[element].get_obj = to;
    scene::set(from, {.input = false});
    scene::set(to, {.input = true});
    motion::Fade(from, 0, GROW_TIME);
    grow_from(to, from, [=] {
      cmn::Lock(false);
      if (*said) say({said});
    });
  };
  m["Init"].then([=] {
    common_impl::hint[element].get_obj = from;
    scene::set(from, {.press = grow});
    on_hover(from, CURSOR_GET);
  });
  m["Check"].then([=, module = m.name] {
    check_elements(module, get);
    check_objects(module, from + " " + to);
    if (*said) check_remark(module, said);
  });
}

}  // namespace content
