#include "content/hidden.h"

#include "content/site.h"
#include "shared/chapter.h"

namespace content {

using std::string;

namespace {

void music(bool on) {
  if (on) common_impl::StopMusEnv();
  common_impl::StopAllMus();
  common_impl::PlayMusEnv(on ? common_impl::Track{.path = "mus_env/aud_ho_mus_env", .loop = true}
                             : common_impl::Track{});
}

std::vector<string> objects(const Task& t) {  // bare names
  if (t.count == 1) return {t.name};
  std::vector<string> all;
  for (int n = 1; n <= t.count; ++n) all.push_back((*t.objects ? t.objects : t.name) + std::to_string(n));
  return all;
}

string spr(const HoScene& s, const string& x) { return string("spr_") + s.name + "_" + x; }
string win(const HoScene& s) { return string("win_") + s.name; }
string place(const HoScene& s, const Reveal& r) { return string("obj_") + s.name + "_use_" + r.piece; }

bool found(const HoScene& s, const string& task) {
  const auto& all = common_impl::Record(win(s)).found;
  return std::any_of(all.begin(), all.end(), [&](const auto& f) { return f.task == task; });
}

// ---- Uncovering

void clear(const HoScene& s, const Reveal& r) {
  for (const auto& o : {spr(s, r.piece), spr(s, r.piece) + "_shadow", place(s, r)}) scene::remove(o);
}
void uncover(const HoScene& s, const Reveal& r) {
  settle(r.steps);
  if (!found(s, r.task)) scene::set(spr(s, r.task), {.opacity = 1, .visible = true, .input = true});
}
void drop(const HoScene& s, const Reveal& r, double depth) {
  const string piece = spr(s, r.piece);
  if (!scene::overlaps(piece, place(s, r))) {
    common_impl::WrongApply();
    scene::set(piece, {.depth = depth});
    return scene::set(piece + "_shadow", {.opacity = 1});
  }
  cmn::Lock(true);
  clear(s, r);
  cmn::UnmarkTask(s.name, r.task);
  play(r.steps, [&s, &r] {
    cmn::Lock(false);
    uncover(s, r);
  });
}

// ---- The task panel. A task to uncover also stands at the end with nothing to find, for its hint alone.

std::vector<interface::HoTask> panel(const HoScene& s) {
  std::vector<interface::HoTask> list, zero;
  for (const Task& t : s.tasks) {
    interface::HoTask line = {t.name, t.count, false, {}};
    for (const Reveal& r : s.reveals)
      if (r.task == string(t.name)) {
        line.marked = true;
        line.hint.push_back({place(s, r), spr(s, r.piece)});
        zero.push_back({string(t.name) + "0", 0, false, line.hint});
      }
    for (const auto& o : objects(t)) line.hint.push_back({spr(s, o)});
    list.push_back(line);
  }
  list.insert(list.end(), zero.begin(), zero.end());
  return list;
}

// ---- What stands in place of the list

void show_panel(const HoScene& s, bool on) {
  if (!*s.panel) return;
  scene::attach(s.panel, on ? "spr_int_taskpanel" : string("ho_") + s.name);
  for (const char* list : {"obj_int_taskpanel", "txt_int_taskpanel"}) scene::set(list, {.visible = !on});
}

// Of a strip of icons. An icon's slot follows from what is still to find before it.

string icon(const HoScene& s, const Task& t) { return spr(s, "taskpanel_") + t.name; }

void lay_strip(const HoScene& s, double seconds) {
  int slot = 0;
  for (const Task& t : s.tasks) {
    if (found(s, t.name)) {
      if (!seconds) scene::remove(icon(s, t));
      continue;
    }
    const auto reach = [&s, &t, in_reach = slot < 5] {
      if (!found(s, t.name)) scene::set(spr(s, t.name), {.input = in_reach});  // perhaps while its icon moved
    };
    const double x = -250 + 120 * slot++;
    if (seconds)
      motion::Move(icon(s, t), {x, 0}, seconds, reach);
    else
      scene::set(icon(s, t), {.x = x}), reach();
  }
}
void find_part(const HoScene& s, const Task& t) {
  cmn::HoTaskFind(spr(s, t.name), t.name);
  motion::Wait(.4, [&s, &t] {
    motion::Fade(icon(s, t), 0, .2, [&s, &t] {
      scene::remove(icon(s, t));
      lay_strip(s, .4);
    });
  });
}

}  // namespace

Module module_of(const HoScene& s) {
  const string ho = string("ho_") + s.name, room = string("rm_") + s.location, opn = string("opn_") + s.name,
               gate = string("gho_") + s.location + "_" + s.name;
  Module m = {ho};
  for (const Task& t : s.tasks)
    for (const auto& o : objects(t))
      m["find_" + o] = [&s, &t, o] { s.strip ? find_part(s, t) : cmn::HoTaskFind(spr(s, o), t.name); };
  m["Init"] = [&s, ho, room, gate] {
    game::chapter.relations[ho].exitroom = room;
    bind_exit(s.name, s.location);
    for (const Task& t : s.tasks)
      for (const auto& o : objects(t)) scene::set(spr(s, o), {.press = by_name(ho, "find_" + o)});
    for (const Reveal& r : s.reveals) {
      const auto depth = std::make_shared<double>(0);  // where the piece rests
      string remark_id = string("bbt_") + s.name + "_qz_use_" + r.piece;
      if (remark_id.ends_with("_2")) remark_id.resize(remark_id.size() - 2);
      scene::set(spr(s, r.piece), {.draggable = true,
                                   .drag_start =
                                       [&s, &r, depth] {
                                         common_impl::PlayAudio("sfx", s.drag_sound);
                                         *depth = scene::get(spr(s, r.piece))->depth;
                                         scene::set(spr(s, r.piece), {.depth = 50});
                                         scene::set(spr(s, r.piece) + "_shadow", {.opacity = 0});
                                       },
                                   .drop = [&s, &r, depth] { drop(s, r, *depth); }});
      scene::set(place(s, r), {.press = [remark_id] { common_impl::ShowBbt(remark_id); }});
    }
    common_impl::hint[win(s)] = {.type = common_impl::Hint::WIN, .room = room, .zz = ho, .zz_gate = gate};
    cmn::AddSubscriber(
        win(s),
        [&s] {
          if (cmn::IsEventDone(win(s))) add_item(string("inv_") + s.reward, spr(s, "win"));
        },
        "instant");
    cmn::AddSubscriber(
        win(s),
        [&s, gate] {
          if (!cmn::IsEventDone(win(s))) return;
          scene::remove(gate);
          settle(s.won);
        },
        room);
  };
  m["Begin"] = [&s, opn] {  // the first entry
    cmn::InitHo(s.name);
    cmn::SetEventDone(opn);
    for (const Reveal& r : s.reveals) cmn::SetMarkedTask(s.name, r.task);
  };
  m["PreOpen"] = [&s, ho, opn] {
    music(true);
    if (!cmn::IsEventDone(opn)) modules::Call(ho, "Begin");
    for (const auto& f : common_impl::Record(win(s)).found) scene::remove(f.object);
    for (const Reveal& r : s.reveals)
      if (cmn::IsUnmarkedTask(s.name, r.task)) {
        clear(s, r);
        uncover(s, r);
      }
    interface::TaskPanelShow(panel(s));
    show_panel(s, true);
    if (s.strip) lay_strip(s, 0);
  };
  m["Open"] = [&s] {
    if (replay()) return;
    common_impl::PassingHoStart();
    play(s.opened);
  };
  m["PreClose"] = [] { interface::TaskPanelHide(); };
  m["Close"] = [&s] {
    music(false);
    show_panel(s, false);
    if (!replay()) common_impl::PassingHoStop();
  };
  m["HoComplete"] = [&s, opn] {
    if (!replay()) return common_impl::PassingHoWin();
    for (const auto& element : {opn, win(s)}) common_impl::Record(element) = {};
  };
  return m;
}

}  // namespace content
