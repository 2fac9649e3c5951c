#include "content/search.h"

#include "content/site.h"

namespace content {

using std::string;

namespace {

struct Running {  // a search in its place
  const Search& search;
  const Element& won;  // its win_ element
  At at;

  string object(const Task& t, int n) const { return "spr_" + at->place + "_ho_" + t.name + "_" + std::to_string(n); }
  string panel() const { return "spr_" + at->place + "_panel"; }
  Value::List& found(const Task& t) const { return common_impl::Record(won.name).extra["states"][t.name].list(); }
  bool is_found(const Task& t, int n) const {
    return std::any_of(found(t).begin(), found(t).end(), [&](const Value& v) { return v.text() == object(t, n); });
  }
  int missing(const Task& t) const {  // the first object still to find, or 0
    for (int n = 1; n <= t.count; ++n)
      if (!is_found(t, n)) return n;
    return 0;
  }
  const Task* task() const {  // the one on the panel, or null
    for (const Task& t : search.tasks)
      if (missing(t)) return &t;
    return nullptr;
  }
  bool due() const { return done(find(won.steps, needs)) && !cmn::IsEventDone(won.name); }

  // The hint for what the search brings leads to the next object meanwhile.
  string prize() const { return *find(won.then, take) ? find(won.then, take) : find(won.steps, open); }

  void draw() const {
    for (const Task& t : search.tasks)
      for (int n = 1; n <= t.count; ++n)
        for (const char* twin : {"", "_mini"}) {
          const bool there = !is_found(t, n);
          scene::set(object(t, n) + twin, {.opacity = double(there), .visible = there});
        }
    const Task* t = task();
    if (!t) return;
    scene::set(panel() + "_picture", {.picture = string(search.pictures) + t->name});
    const string count = std::to_string(found(*t).size()) + "/" + std::to_string(t->count);
    scene::set("txt" + panel().substr(3) + "_ho_count", {.raw = count});
    common_impl::hint[words(prize().c_str())[0]].get_obj = object(*t, missing(*t));
  }
  void slide(bool out) const { motion::Move(panel(), {out ? search.out : search.away, 0}, .6); }

  void press(const Task& t, int n) const {
    if (!due() || task() != &t || is_found(t, n)) return;
    cmn::Lock(true);
    common_impl::PlayEffectHO(object(t, n), [me = *this] {
      cmn::Lock(false);
      me.draw();
      me.check();
    });
    scene::set(object(t, n) + "_mini", {.opacity = 0, .visible = false});
    found(t).push_back(object(t, n));
    int place = 1;
    for (const Task& other : search.tasks) place += !missing(other);
    common_impl::Record(won.name).extra["cur_task"] = place;
  }

  void check() const {
    if (task() || !due()) return;
    common_impl::PlayAudio("sfx", "aud_win_miniho");
    slide(false);
    for (const auto& e : words(prize().c_str())) common_impl::hint[e].get_obj = "spr_" + at->place + "_" + e.substr(4);
    cmn::SetEventDone(won.name);
    const auto prizes = words(find(won.then, take));  // done with the win, so that no save falls between
    for (const auto& e : prizes) cmn::SetEventDone(e);
    play(won.steps, [me = *this, prizes] {
      cmn::CallEventHandler(me.won.name);
      const auto follow = by_name(me.at->module, string(me.won.name) + "_then");
      prizes.empty() ? follow() : interface::DialogHoShow("spr_" + me.at->place + "_win", follow);
    });
  }
};

}  // namespace

void add_search(Module& m, const At& at, const Search& search, const Element& won, const string& prefix) {
  const Running s = {search, won, at};
  m[prefix + "PreOpen"].then([s] {
    if (s.due()) s.draw();
  });
  m[prefix + "Open"].then([s] {
    if (s.due()) {
      s.slide(true);
      s.check();
    }
  });
  m[prefix + "PreClose"].then([s] {
    if (s.due()) s.slide(false);
  });
  for (const auto& first : words(find(won.steps, needs)))
    m[first + "_then"].then([s] {
      if (s.due()) {
        s.draw();
        s.slide(true);
      }
    });
  m["Init"].then([s] {
    for (const Task& t : s.search.tasks)
      for (int n = 1; n <= t.count; ++n) scene::set(s.object(t, n), {.press = [s, &t, n] { s.press(t, n); }});
  });
}

}  // namespace content
