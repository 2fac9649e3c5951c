#include "content/puzzle.h"

#include <algorithm>

#include "content/site.h"
#include "levels/common/sparkles.h"
#include "levels/common/under_way.h"
#include "platform/input.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr double FADE = .3;

PerLevel<bool> was_played;  // when the player left for a look elsewhere. He finds it as it was

string win(const Puzzle& p) { return string("win_") + p.name; }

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

void draw(const Puzzle& p) {
  scene::expect_all(true);  // it sets all that it has
  p.draw();
  scene::expect_all(false);
}

// A puzzle in its place.
struct Running {
  const Puzzle& p;
  const Element& won;
  At at;

  bool on_view() const {
    if (at->way.where == Hint::CLOSE_UP) return subroom::IsOpened(at->way.zz);
    return room::GetCurrent() == at->screen && (!room::IsSwitching() || common::IsComingBack());
  }

  void init() const {
    p.rules.start();
    p.bind();
    Hint& h = common_impl::hint[won.name] = at->way;
    h.type = *p.group ? Hint::CLICK : Hint::WIN;
    h.use_place = *p.group ? p.group : at->way.zz_gate;
  }

  // It stays as it was left: its location may show it, too.
  void rebuild() const {
    const ElementRecord* record = common_impl::FindRecord(won.name);
    const bool begun = record && record->extra.as<Value::Map>();
    if (!begun && !cmn::IsEventDone(won.name)) return;
    load(p);
    draw(p);
  }

  // He is back from a look elsewhere. What came up only meanwhile is new to him.
  bool stands() const { return common::IsComingBack() && common_impl::IsEventStart(won.name); }

  void prepare() const {
    if (!due(won) || stands()) return;
    load(p);
    draw(p);
    scene::set(p.group, {.opacity = 1, .visible = true, .active = true, .input = true});
  }

  void enter() const {
    const bool stood = stands();
    if (!due(won) || (stood && !*was_played)) return;
    modules::Call(at->module, win(p) + "_beg");
    if (stood) return;
    if (p.rules.solved())
      modules::Call(at->module, won.name);
    else if (p.begin)
      p.begin();
  }

  void bring() const {
    prepare();
    if (!*p.group) return enter();
    scene::set(p.group, {.opacity = 0});
    const auto there = [*this] {
      if (on_view() && !is_played(p)) enter();  // else at its next opening, or it was there first
    };
    motion::Fade(p.group, 1, FADE, under_way::Begin(there, [*this] { return on_view(); }));
  }

  void leave() const {
    if (!due(won)) return;
    was_played = is_played(p);
    cmn::MiniGameHide(p.name);
    if (!replay()) common_impl::PassingMgStop(p.name);
  }

  void reset() const {
    p.rules.restart();
    moved(p);
    if (p.begin) p.begin();
  }

  void finish() const {
    if (cmn::IsEventDone(won.name)) return;
    cmn::MiniGameHide(p.name);  // while the element isn't done, or the buttons would stay
    common_impl::PassingMgStop(p.name);
    common_impl::PlayAudio("sfx", "aud_win_mg");
    accomplish(at, won, [*this] {
      cmn::CallEventHandler(won.name);
      if (replay()) return end_replay();
      if (!*p.earned_with) common_impl::PassingMgWin(p.name);
      modules::Call(at->module, win(p) + "_then");
    });
  }

  void end_replay() const {
    common_impl::Record(won.name) = {};
    p.rules.start();
    save(p);
    common::LevelSwitch("menu", "extra");
  }
};

}  // namespace

void save(const Puzzle& p) {
  for (const Field& f : p.rules.fields()) {
    Value& saved = common_impl::Record(win(p)).extra[f.name];
    if (f.numbers.size() == 1 && !f.list)
      saved = f.numbers[0];
    else
      saved = Value::List(f.numbers.begin(), f.numbers.end());
  }
}

void moved(const Puzzle& p) {
  save(p);
  draw(p);
  if (p.rules.solved()) modules::CallAnywhere(win(p));
}

scene::Handler begin_show(const Puzzle& p, std::function<void()> end) {
  return under_way::Begin(std::move(end), [&p] { return is_played(p); });
}

scene::Handler begin_move(const Puzzle& p, std::function<void()> change) {
  save(p);
  return begin_show(p, [&p, change = std::move(change)] {
    if (change) change();
    moved(p);
  });
}

void break_off_show() { cmn::Lock(false); }

bool is_played(const Puzzle& p) { return common_impl::GetCurrentMgName() == p.name; }

void on_press(const Puzzle& p, const string& piece, std::function<void()> press, const string& glow) {
  on_press(p, piece, std::move(press), [glow](bool on) {
    if (!glow.empty()) motion::FadeRest(glow, on, FADE);
  });
}

void on_press(const Puzzle& p, const string& piece, std::function<void()> press, std::function<void(bool)> light) {
  const auto guarded = [&p, press = std::move(press)] {
    if (is_played(p)) press();
  };
  const auto hover = [light = std::move(light)](bool on) {
    input::set_cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);  // no help that a game mode would withhold
    light(on);
  };
  scene::set(piece,
             {.press = guarded, .enter = [&p, hover] { hover(is_played(p)); }, .leave = [hover] { hover(false); }});
}

void add_puzzle(Module& m, const At& at, const Puzzle& p, const Element& won) {
  const Running r = {p, won, at};
  const string& prefix = at->prefix;
  m["Init"].then([r] { r.init(); });
  m["Check"].then([at, &p] {
    check_text(at->module, string("ifo_") + p.name);
    check_elements(at->module, p.earned_with);
  });
  m["Load"].then([r] { r.rebuild(); });
  m[prefix + "PreOpen"].then([r] { r.prepare(); });
  m[prefix + (prefix.empty() ? "PreOpen" : "Open")].then([r] { r.enter(); });  // a close-up opens first
  m[prefix + (prefix.empty() ? "PreClose" : "Close")].then([r] { r.leave(); });
  m[prefix + "Reset"] = [r] { r.reset(); };
  m[prefix + "Skip"] = [&p] {
    p.rules.solve();
    moved(p);
  };
  m[win(p)] = [r] { r.finish(); };
  m[win(p) + "_beg"] = [&p] {
    cmn::MiniGameShow(p.name);
    if (!replay()) common_impl::PassingMgStart(p.name);
  };
  if (*p.earned_with) before(m[string(p.earned_with) + "_then"], [&p] { common_impl::PassingMgWin(p.name); });
  once_due(m, won, [r] { r.bring(); });
}

Module module_of(const MiniGame& g) {
  const string name = g.view.name, screen = "mg_" + name, room = string("rm_") + g.location;
  const string gate = string("gmg_") + g.location + "_" + name;
  Module m = {screen};
  m["Init"] = [&g, name, screen, room] {
    interface::DeployPreviousLoc(screen, room);
    bind_exit(name, g.location);
    common_impl::KeepSparkles(screen, &CustomMode::sparkle_area);
  };
  m["Check"] = [&g, name, screen, room, gate] {
    check_screen(screen, room);
    check_sounds_of(screen, g.ambience);
    if (scene::exists(gate)) check_text(screen, "pop_" + name);
  };
  m["PreOpen"] = [&g, name, screen] {
    if (g.no_exit) shut_exit(name);
    play_ambience(g.level, *g.ambience ? g.ambience : name);
    begin_chapter(screen, g.view);
  };
  furnish(m, {{.place = g.view,
               .module = screen,
               .screen = screen,
               .prefix = "",
               .name = name,
               .sounds = screen,
               .level = g.level,
               .way = {.room = room, .zz = screen, .zz_gate = gate, .where = Hint::SCREEN}}});
  m.sealed = true;
  return m;
}

}  // namespace content
