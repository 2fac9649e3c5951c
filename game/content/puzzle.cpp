#include "content/puzzle.h"

#include <algorithm>
#include <cmath>

#include "content/search.h"
#include "content/site.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

string win(const Puzzle& p) { return string("win_") + p.name; }

void save(const Puzzle& p) {
  for (const Field& f : p.rules.fields()) {
    Value& saved = common_impl::Record(win(p)).extra[f.name];
    if (f.numbers.size() == 1 && !f.list)
      saved = f.numbers[0];
    else
      saved = Value::List(f.numbers.begin(), f.numbers.end());
  }
}

// A saved position is outside input: what doesn't fit, or can't come from play, starts anew.
bool read(const Field& f, const Value& saved) {
  constexpr size_t LONGEST = 1000;
  const Value::List list = saved.as<double>() ? Value::List{saved} : saved.list();
  if (f.list ? !saved.as<Value::List>() || list.size() > LONGEST : list.size() != f.numbers.size()) return false;
  if (f.list) f.list->resize(list.size());
  const std::span<int> numbers = f.list ? *f.list : f.numbers;
  for (size_t i = 0; i < list.size(); ++i) {
    if (!list[i].as<double>()) return false;
    numbers[i] = list[i].integer();
  }
  return true;
}

void load(const Puzzle& p) {
  const auto fields = p.rules.fields();
  const Value& saved = common_impl::Record(win(p)).extra;
  const bool whole = std::all_of(fields.begin(), fields.end(), [&](const Field& f) { return read(f, saved[f.name]); });
  if (whole && p.rules.valid()) return;
  p.rules.start();
  save(p);
}

}  // namespace

void moved(const Puzzle& p) {
  save(p);
  p.draw();
  if (p.rules.solved()) modules::CallAnywhere(win(p));
}

void on_press(const string& piece, std::function<void()> press) {
  scene::set(piece, {.press = std::move(press),
                     .enter = [] { common_impl::SetCursor(CURSOR_HAND); },
                     .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});
}

void add_game(Module& m, const At& at, const Place& place, const string& prefix) {
  const Element* e = std::find_if(place.elements.begin(), place.elements.end(),
                                  [](const Element& x) { return string(x.name).starts_with("win_"); });
  if (e == place.elements.end()) return;
  if (place.game.search) return add_search(m, at, *place.game.search, *e, prefix);
  if (!place.game.puzzle) return;
  const Puzzle& p = *place.game.puzzle;
  const bool screen = at->screen.starts_with("mg_");
  const auto due = [e] { return done(find(e->steps, needs)) && !cmn::IsEventDone(e->name); };

  const auto prepare = [&p, due] {
    if (!due()) return;
    load(p);
    p.draw();
    scene::set(p.group, {.opacity = 1, .visible = true, .active = true, .input = true});
  };
  m[win(p) + "_beg"] = [&p] {
    cmn::MiniGameShow(p.name);
    if (!replay()) common_impl::PassingMgStart(p.name);
  };
  m[win(p) + "_earn"] = [&p] { common_impl::PassingMgWin(p.name); };
  const auto enter = [at, &p, due] {
    if (!due()) return;
    modules::Call(at->module, win(p) + "_beg");
    if (p.rules.solved()) modules::Call(at->module, win(p));
  };
  const auto leave = [&p, due] {
    if (!due()) return;
    cmn::MiniGameHide(p.name);
    if (!replay()) common_impl::PassingMgStop(p.name);
  };
  m[prefix + "PreOpen"].then(prepare);
  m[prefix + (prefix.empty() ? "PreOpen" : "Open")].then(enter);  // a close-up opens first
  m[prefix + (prefix.empty() ? "PreClose" : "Close")].then(leave);
  m[prefix + "Reset"] = [&p] {
    p.rules.restart();
    moved(p);
  };
  m[prefix + "Skip"] = [&p] {
    p.rules.solve();
    moved(p);
  };

  const auto on_view = [at, close_up = !prefix.empty()] {
    return close_up ? subroom::IsOpened(at->way.zz) : room::GetCurrent() == at->screen && !room::IsSwitching();
  };
  // The use that the puzzle was waiting for brings it in.
  for (const auto& first : words(find(e->steps, needs)))
    m[first + "_then"].then([&p, due, prepare, enter, on_view] {
      if (!due()) return;
      prepare();
      scene::set(p.group, {.opacity = 0});
      cmn::Lock(true);
      motion::Fade(p.group, 1, .3, [enter, on_view] {
        cmn::Lock(false);
        if (on_view()) enter();  // else at its next opening
      });
    });

  m[win(p)] = [at, &p, e, screen] {
    if (cmn::IsEventDone(e->name)) return;
    cmn::MiniGameHide(p.name);  // while the element isn't done, or the buttons would stay
    if (!screen) common_impl::PassingMgStop(p.name);
    common_impl::PlayAudio("sfx", "aud_win_mg");
    cmn::Lock(true);
    play(e->steps, [at, &p, e] {
      if (cmn::IsEventDone(e->name)) return;  // a close-up closed in mid-show has won again; the first end counts
      cmn::SetEventDone(e->name);
      cmn::Lock(false);
      cmn::CallEventHandler(e->name);
      if (!replay()) {
        modules::Call(at->module, win(p) + "_earn");
        return void(modules::Call(at->module, win(p) + "_then"));
      }
      common_impl::Record(e->name) = {};
      p.rules.start();
      save(p);
      common::LevelSwitch("menu", "extra");
    });
  };
  m["Init"].then([at, &p] {
    p.rules.start();
    p.bind();
    auto& h = common_impl::hint[win(p)] = at->way;
    h.type = *p.group ? Hint::CLICK : Hint::WIN;
    h.use_place = *p.group ? p.group : at->way.zz_gate;
  });
}

Module module_of(const MiniGame& g) {
  const string name = g.view.name, screen = "mg_" + name, room = string("rm_") + g.location;
  const At at = std::make_shared<const Site>(
      Site{.module = screen,
           .screen = screen,
           .place = name,
           .sounds = screen,
           .level = g.level,
           .way = {.room = room, .zz = screen, .zz_gate = string("gmg_") + g.location + "_" + name},
           .gate = "",
           .dropped = {},
           .changed = [] {},
           .next = [] {}});
  Module m = {screen};
  for (const Element& e : g.view.elements) add(m, at, e);
  m["Init"] = [&g, at, screen, room] {
    interface::DeployPreviousLoc(screen, room);
    bind_exit(at->place, g.location);
    cmn::AddSubscriber(
        "update_game_mode_" + at->place,
        [screen] { common_impl::TurnChildGfx({screen}, screen, common_impl::Sparkle(&CustomMode::sparkle_area)); },
        screen);
    for (const Element& e : g.view.elements) bind(*at, e);
  };
  m["PreOpen"] = [&g, name] { common_impl::EnvPlay({string(g.level) + "/env/aud_" + name + "_env"}, .5); };
  add_game(m, at, g.view, "");
  return m;
}

}  // namespace content
