/*
 * Runs a hidden-object scene from its HoScene description, as a module of operations. Init binds
 * presses, pieces, hint and subscribers; PreOpen rebuilds the scene from what was saved, and Open
 * lets play begin. A press on an object goes to find_object, which may complete a task, move the
 * strip up and bring on a new stage. Stages and strip slots aren't stored: they are worked out
 * from the finds whenever needed. The handlers hold references to the description, so it must
 * outlive the module.
 */
#include "content/hidden.h"

#include <algorithm>

#include "content/finds.h"
#include "content/site.h"
#include "levels/common/under_way.h"
#include "shared/overlay.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr int SLOTS_IN_REACH = 5;
constexpr double FIRST_SLOT = -250, SLOT_WIDTH = 120, SLIDE = .4, CARRIED_DEPTH = 50;

string ho(const HoScene& s) { return string("ho_") + s.name; }
string room(const HoScene& s) { return string("rm_") + s.location; }
string gate(const HoScene& s) { return string("gho_") + s.location + "_" + s.name; }
string opn(const HoScene& s) { return string("opn_") + s.name; }
string win(const HoScene& s) { return string("win_") + s.name; }
string staged(const HoScene& s) { return win(s) + "_stage"; }  // the event of each change
string spr(const HoScene& s, const string& x) { return string("spr_") + s.name + "_" + x; }
string icon(const HoScene& s, const Task& t) { return spr(s, "taskpanel_") + t.name; }
string place(const HoScene& s, const Reveal& r) { return string("obj_") + s.name + "_use_" + r.piece; }

// Built anew at each call, from the record of the win. Entries carry full object names, so they
// can be passed to scene calls as they are.
Finds finds(const HoScene& s) {
  Finds all(win(s), Finds::AS_LIST);
  for (const Task& t : s.tasks)
    for (const auto& object : objects_of(t)) all.expect(t.name, spr(s, object));
  return all;
}

void music(bool on) {
  if (on) common_impl::StopMusEnv();
  common_impl::StopAllMus();
  common_impl::PlayMusEnv(on ? common_impl::Track{.path = "mus_env/aud_ho_mus_env", .loop = true}
                             : common_impl::Track{});
}

// ---- Uncovering

string remark_of(const HoScene& s, const Reveal& r) {
  const string text = string("bbt_") + s.name + "_qz_use_" + r.piece;
  // A second piece shares the remark of the first: lamp_2 uses the text of lamp.
  return text.ends_with("_2") ? text.substr(0, text.size() - 2) : text;
}

void clear(const HoScene& s, const Reveal& r) {
  for (const auto& o : {spr(s, r.piece), spr(s, r.piece) + "_shadow", place(s, r)}) scene::remove(o);
}

// Both a drop whose steps have played and the rebuilding in prepare end here, so the scene looks
// the same either way.
void uncover(const HoScene& s, const Reveal& r) {
  settle(r.steps);
  scene::set(spr(s, r.task), {.opacity = 1, .visible = true, .input = true});
}

void drop(const HoScene& s, const Reveal& r, double depth, double shade) {
  const string piece = spr(s, r.piece);
  // On a miss the piece gets back the depth and shadow it had before it was lifted.
  if (!scene::overlaps(piece, place(s, r))) {
    common_impl::WrongApply();
    scene::set(piece, {.depth = depth});
    return scene::set(piece + "_shadow", {.opacity = shade});
  }
  clear(s, r);
  // The task is unmarked before the steps play. prepare takes an unmarked task for an uncovered
  // one, so steps that were cut short are settled at the next full opening.
  cmn::UnmarkTask(s.name, r.task);
  perform(r.steps, [&s, &r] { uncover(s, r); });
}

void bind(const HoScene& s, const Reveal& r) {
  const string piece = spr(s, r.piece);
  // Read while binding, before lift has changed them; read at the drop, they would be
  // CARRIED_DEPTH and 0.
  const double depth = motion::Now(piece, scene::Channel::DEPTH);
  const double shade = motion::Now(piece + "_shadow", scene::Channel::OPACITY);
  const auto lift = [&s, piece] {
    common_impl::PlayAudio("sfx", s.drag_sound);
    scene::set(piece, {.depth = CARRIED_DEPTH});
    scene::set(piece + "_shadow", {.opacity = 0});
  };
  scene::set(piece, {.draggable = true, .drag_start = lift, .drop = [=, &s, &r] { drop(s, r, depth, shade); }});
  scene::set(place(s, r), {.press = [&s, &r] { say({remark_of(s, r)}); }});
}

// ---- Stages, counted from 1. Which one it is follows from the finds alone.

int stage_of(const HoScene& s, const string& task) {
  int number = 0;
  for (const Stage& stage : s.stages) {
    ++number;
    const auto tasks = words(stage.tasks);
    if (std::count(tasks.begin(), tasks.end(), task)) return number;
  }
  return 0;
}

// Sorts out only objects that belong to a stage. With stage 1 reached, missing objects of stage 1
// show and take presses, while those of stage 2 take none. Objects without a stage are left alone,
// as lay_strip sees to them.
void reach_stages(const HoScene& s) {
  const int reached = stages_reached(s);
  for (const FoundEntry& entry : finds(s).missing()) {
    const int stage = stage_of(s, entry.task);
    if (stage > reached) scene::set(entry.object, {.input = false});
    if (stage && stage <= reached) scene::set(entry.object, {.visible = true, .input = true});
  }
}

void for_reached(const HoScene& s, const std::function<void(const Stage&)>& f) {
  std::for_each_n(s.stages.begin(), stages_reached(s), f);
}

void unmark(const HoScene& s, const Stage& stage) {
  // prepare comes here again for stages reached earlier, so tasks already unmarked are skipped.
  for (const auto& task : words(stage.tasks))
    if (!cmn::IsUnmarkedTask(s.name, task)) cmn::UnmarkTask(s.name, task);
}

// The tasks are unmarked before content and the location hear of the change. The new objects take
// presses only when the stage's steps are over.
void change_stage(const HoScene& s, const Stage& stage) {
  unmark(s, stage);
  modules::Call(ho(s), "Stage");
  cmn::CallEventHandler(staged(s));
  perform(stage.steps, [&s] { reach_stages(s); });
}

// ---- The task panel. A task to uncover also stands at the end with nothing to find, for its hint alone.

std::vector<interface::HoTask> panel(const HoScene& s) {
  std::vector<interface::HoTask> list, zero;
  for (const Task& t : s.tasks) {
    interface::HoTask line = {t.name, t.count, stage_of(s, t.name) > 0, {}};
    for (const Reveal& r : s.reveals)
      if (r.task == string(t.name)) {
        line.marked = true;
        line.hint.push_back({place(s, r), spr(s, r.piece)});
        // The hints are copied before the objects join them below. So for a task "key", key0
        // points to the piece and its place alone, while key itself goes on to the object.
        zero.push_back({string(t.name) + "0", 0, false, line.hint});
      }
    for (const auto& o : objects_of(t)) line.hint.push_back({spr(s, o)});
    list.push_back(line);
  }
  list.insert(list.end(), zero.begin(), zero.end());
  return list;
}

// An icon's slot follows from what is still to find before it.
void lay_strip(const HoScene& s, double seconds) {
  if (!s.strip) return;
  int slot = 0;
  for (const FoundEntry& entry : finds(s).missing()) {
    const string shown = spr(s, "taskpanel_") + entry.task;
    // Tasks of a stage take no slot, and neither does one whose icon is gone.
    if (stage_of(s, entry.task) || !scene::exists(shown)) continue;
    // in_reach is fixed here, before slot goes up below. Slots 0 to 4 are in reach; an object
    // whose icon lies in slot 5 takes no press until the strip moves up.
    const auto reach = [&s, object = entry.object, in_reach = slot < SLOTS_IN_REACH] {
      if (!finds(s).has(object)) scene::set(object, {.input = in_reach});  // perhaps while its icon moved
    };
    // Slot 0 lies at -250, slot 1 at -130 and slot 5 at 350.
    const double x = FIRST_SLOT + SLOT_WIDTH * slot++;
    if (seconds)
      motion::To(shown, scene::Channel::X, x, seconds, reach, 3);
    else
      scene::set(shown, {.x = x}), reach();
  }
}

// ---- The scene's moments

void find_object(const HoScene& s, const Task& t, const string& object) {
  const Finds all = finds(s);
  // A second press on the same object, or one after the win, changes nothing.
  if (all.has(object) || cmn::IsEventDone(win(s))) return;
  // Both values must be taken before HoTaskFind: the stage to compare with afterwards, and whether
  // this was the last object.
  const int stage = stages_reached(s);
  const bool wins = all.missing().size() == 1;  // upon which the replay forgets all finds
  cmn::HoTaskFind(object, t.name);
  // wins is asked first, because after a won replay the finds are gone and has_task would say no.
  if (wins || all.has_task(t.name)) {
    play(t.steps);
    // The strip closes the gap only when the icon has faded. After the win it stays as it is.
    fade_icon(icon(s, t), [&s, wins] { wins ? void() : lay_strip(s, SLIDE); });
  }
  if (wins) return;
  // The stage reached is read now, even if a pause delays the change. Going from 1 to 2 picks the
  // description at index 1.
  const auto go_on = [&s, stage, now = stages_reached(s)] {
    if (now > stage) change_stage(s, s.stages.begin()[now - 1]);
  };
  if (!s.pause) return go_on();
  motion::Wait(s.pause, under_way::Begin(go_on));
}

void change_location(const HoScene& s) {
  // The opening is settled only until the win. Reached stages are settled in either case, in their
  // order, and what the win leaves comes last, so that it has the final word.
  const bool won = cmn::IsEventDone(win(s));
  if (*s.opening.name && cmn::IsEventDone(s.opening.name) && !won) settle_in(s.opening.steps, room(s));
  for_reached(s, [&](const Stage& stage) { settle_in(stage.steps, room(s)); });
  if (!won) return;
  scene::remove(gate(s));
  settle(s.won);
}

void init(const HoScene& s) {
  game::chapter.relations[ho(s)].exitroom = room(s);
  bind_exit(s.name, s.location);
  for (const Task& t : s.tasks)
    for (const auto& o : objects_of(t)) scene::set(spr(s, o), {.press = by_name(ho(s), "find_" + o)});
  for (const Reveal& r : s.reveals) bind(s, r);
  common_impl::hint[win(s)] = {
      .type = Hint::WIN, .room = room(s), .zz = ho(s), .zz_gate = gate(s), .where = Hint::SCREEN, .ask_panel = true};
  cmn::AddSubscriber(win(s), [&s] {
    // The reward is added only once the win is marked as done.
    if (cmn::IsEventDone(win(s))) add_item(string("inv_") + s.reward, spr(s, "win"));
  });
  // One handler serves the three events, since change_location works out the look of the room from
  // what is done, not from the event that called it. A scene without an opening has an empty name
  // here.
  for (const string& event : {win(s), staged(s), string(s.opening.name)})
    if (!event.empty())
      cmn::AddSubscriber(
          event, [&s] { change_location(s); }, room(s));
}

void play_opening(const HoScene& s) {
  const Element& e = s.opening;
  if (!*e.name) return;
  if (cmn::IsEventDone(e.name)) return settle(e.steps);
  perform(e.steps, [&e] {
    if (has(e.steps, movie)) music(true);  // a film is followed by that of the locations
    // The record must be set before the event is called: change_location, which subscribes to it,
    // settles the opening only if it is done.
    common_impl::Record(e.name).done = 1;  // the replay may have no record of it
    cmn::CallEventHandler(e.name);
    perform(e.then);
  });
}

void surround(const HoScene& s) {
  interface::TaskPanelShow(panel(s));
  show_panel(s.panel, ho(s), true);
}

void prepare(const HoScene& s) {
  music(true);
  if (!replay()) play_ambience(s.level, s.location);
  if (common::IsComingBack()) return surround(s);  // the scene itself stands as he has left it
  if (s.no_exit) shut_exit(s.name);
  // Done only until the win's event has started. Marking again at a later opening would cover up
  // tasks that the player has already uncovered.
  if (!cmn::IsEventStart(win(s))) {
    cmn::InitHo(s.name);
    for (const auto& task : panel(s))
      if (task.marked) cmn::SetMarkedTask(s.name, task.name);
  }
  if (!cmn::IsEventDone(opn(s))) modules::Call(ho(s), "Begin");
  play_opening(s);

  const Finds all = finds(s);
  all.mend();
  for (const FoundEntry& entry : all.found()) scene::remove(entry.object);
  for (const Task& t : s.tasks) {
    if (!all.has_task(t.name)) continue;
    scene::remove(icon(s, t));
    settle(t.steps);
  }
  // This comes before the strip and the stages, because uncover turns input on. lay_strip and
  // reach_stages may then take it away again from objects that are out of reach or belong to a
  // later stage.
  for (const Reveal& r : s.reveals) {
    if (!cmn::IsUnmarkedTask(s.name, r.task)) continue;
    clear(s, r);
    uncover(s, r);
  }
  surround(s);
  // With 0 seconds the icons are put in place at once, and so is the input of their objects.
  lay_strip(s, 0);
  for_reached(s, [&](const Stage& stage) {
    unmark(s, stage);
    settle(stage.steps);
  });
  reach_stages(s);
  modules::Call(ho(s), "Stage");
}

// The prize waits over the scene while the player visits the credits, and he comes back to that alone.
bool has_ended() { return overlay::IsOpen(overlay::PRIZE); }

void enter(const HoScene& s) {
  if (!replay()) common_impl::PassingHoStart();
  if (finds(s).missing().empty()) {  // only a damaged save leads here
    modules::Call(ho(s), "HoComplete");
    return common_impl::DialogHo_Show(ho(s));
  }
  if (!replay()) perform(s.opened);
}

void check(const HoScene& s) {
  const string screen = ho(s);
  const auto check_task = [&](const string& name) {
    if (std::none_of(s.tasks.begin(), s.tasks.end(), [&](const Task& t) { return name == t.name; }))
      slip(screen, "no task " + name);
  };
  check_level(screen, s.level);
  check_screen(screen, room(s));
  check_elements(screen, (opn(s) + " " + win(s) + " " + s.opening.name).c_str());
  check_objects(screen, spr(s, "win") + " inv_" + s.reward + " " + s.panel);
  for (const Task& t : s.tasks) {
    for (const auto& o : objects_of(t)) check_objects(screen, spr(s, o));
    check_text(screen, interface::TaskPanelGetTaskId(s.name, t.name));
    // An icon is required only where lay_strip would give it a slot.
    if (s.strip && !stage_of(s, t.name)) check_objects(screen, icon(s, t));
    check_passing(t.steps, screen);
  }
  for (const Reveal& r : s.reveals) {
    check_task(r.task);
    check_objects(screen, spr(s, r.piece) + " " + place(s, r));
    check_remark(screen, remark_of(s, r));
    check_passing(r.steps, screen);
  }
  for (const Stage& stage : s.stages) {
    for (const auto& task : words(stage.tasks)) check_task(task);
    check(stage.steps, screen);
  }
  check(s.opening.steps, screen);
  for (const Steps* steps : {&s.opening.then, &s.opened, &s.won}) check_passing(*steps, screen);
}

}  // namespace

// A stage is reached when nothing of the earlier ones, or of the tasks without a stage, is
// missing. Of two stages, missing tasks of stages 0 and 2 give 0, of 1 and 2 give 1, and of 2
// alone give 2; with nothing missing it is the last stage.
int stages_reached(const HoScene& s) {
  int reached = int(s.stages.size());
  if (!reached) return 0;
  for (const FoundEntry& entry : finds(s).missing()) reached = std::min(reached, stage_of(s, entry.task));
  return reached;
}

Module module_of(const HoScene& s) {
  Module m = {ho(s)};
  for (const Task& t : s.tasks)
    for (const auto& o : objects_of(t)) m["find_" + o] = [&s, &t, o] { find_object(s, t, spr(s, o)); };
  m["Init"] = [&s] { init(s); };
  m["Check"] = [&s] { check(s); };
  m["Begin"] = [&s] { cmn::SetEventDone(opn(s)); };
  // Empty by itself, for content to follow: it is called at the end of a full opening and at each
  // change of stage.
  m["Stage"] = {};
  m["PreOpen"] = [&s] { has_ended() ? void() : prepare(s); };
  m["Open"] = [&s] { has_ended() ? void() : enter(s); };
  m["PreClose"] = interface::TaskPanelHide;
  m["Close"] = [&s] {
    music(false);
    show_panel(s.panel, ho(s), false);
    if (!replay()) common_impl::PassingHoStop();
  };
  m["HoComplete"] = [&s] {
    if (!replay()) return common_impl::PassingHoWin();
    // A replay empties both records. The finds lie in that of the win, so they go too, and the
    // next opening calls Begin again.
    for (const auto& element : {opn(s), win(s)}) common_impl::Record(element) = {};
  };
  m.sealed = true;
  return m;
}

}  // namespace content
