#include "content/search.h"

#include <algorithm>
#include <cmath>

#include "content/finds.h"
#include "content/site.h"
#include "platform/input.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr double FADE = .3, SLIDE = .6, PAUSE = .4, FOLLOW_EVERY = .03;
constexpr const char* MARKS[] = {"_add", "_light"};

// A search in its close-up. Its module's operations keep it alive.
class Running {
 public:
  Running(const Search& s, const Element& e, At site)
      : search(s), won(e), at(std::move(site)), finds(e.name, listed() ? Finds::AS_LIST : Finds::BY_TASK) {
    const string stem = "spr_" + at->name + "_";
    for (const Task& t : search.tasks)
      if (listed())
        for (const auto& object : objects_of(t)) finds.expect(t.name, stem + object);
      else
        for (int n = 1; n <= t.count; ++n) finds.expect(t.name, stem + "ho_" + t.name + "_" + std::to_string(n));
  }

  void init() {
    for (const FoundEntry& entry : finds.all()) scene::set(entry.object, {.press = [this, &entry] { press(entry); }});
    for (const auto& element : prizes())  // they are taken with the dialog that shows them
      if (const string shown = object_of(element); scene::exists(shown))
        scene::set(shown, {.press = scene::Handler(), .enter = scene::Handler(), .leave = scene::Handler()});
    if (hinted() == won.name) {
      Hint& h = common_impl::hint[won.name] = at->way;
      h.type = listed() ? Hint::WIN : Hint::GET;
      h.ask_panel = listed();
      if (!listed()) h.get_obj = finds.all().front().object;
    }
    usual_target = common_impl::hint[hinted()].get_obj;
    if (*search.reward)
      cmn::AddSubscriber(won.name, [this] {
        if (cmn::IsEventDone(won.name)) add_item(string("inv_") + search.reward, prize(*at));
      });
  }

  void check() const {
    const string& screen = at->module;
    for (const FoundEntry& entry : finds.all()) check_objects(screen, entry.object);
    for (Names objects : {search.panel, search.group, search.follower, search.enlarged}) check_objects(screen, objects);
    for (const Task& t : search.tasks) {
      check_passing(t.steps, screen);
      if (listed()) check_text(screen, interface::TaskPanelGetTaskId(at->name, t.name));
      if (!listed()) check_picture(screen, string(search.pictures) + t.name);
    }
    const auto all = finds.all();
    for (const auto& ending : words(search.twins)) {
      const auto has_twin = [&](const FoundEntry& entry) { return scene::exists(entry.object + ending); };
      if (ending != Search().twins && std::none_of(all.begin(), all.end(), has_twin))
        slip(screen, "no twins " + ending);
    }
    if (!listed()) check_objects(screen, panel() + "_picture " + counter());
    if (*search.follower) check_objects(screen, timer());
    if (*search.reward) check_objects(screen, string("inv_") + search.reward);
    if (has_prize()) check_objects(screen, prize(*at));
  }

  void load() const {
    for (const FoundEntry& entry : finds.found()) clear(entry.object);  // the room shows it before the close-up does
    if (!cmn::IsEventDone(won.name)) return;
    for (const auto& element : prizes()) {  // a jump or a damaged save may have the win without them
      if (cmn::IsEventDone(element)) continue;
      cmn::SetEventDone(element);
      common::AddSubscribersToQueue(element);
    }
  }

  // ---- The close-up's moments

  void prepare() {
    if (!due(won)) return;
    on_view = true;
    if (listed() && !cmn::IsEventStart(won.name)) cmn::InitHo(at->name);
    finds.mend();
    scene::set(search.group, {.opacity = 1, .visible = true, .active = true, .input = true});
    for (const FoundEntry& entry : finds.found()) clear(entry.object);
    for (const Task& t : search.tasks)
      if (finds.has_task(t.name)) settle(t.steps);
    if (!listed()) draw_panel();
    if (*search.follower) follow_pointer();
    modules::Call(at->module, string(won.name) + "_beg");
  }

  void enter() {
    if (!due(won)) return;
    if (finds.missing().empty()) return win_unseen();
    if (!listed()) return slide(true);
    std::vector<interface::HoTask> tasks;
    for (const Task& t : search.tasks) tasks.push_back({.name = t.name, .count = t.count, .hint = targets(t)});
    common_impl::PassingHoStart(at->way.zz);
    interface::TaskPanelShow(tasks, at->way.zz);
    show_panel(search.panel, at->way.zz, true);
  }

  void bring() {
    const auto& opened = common::GetListSubRoom();
    if (!std::count(opened.begin(), opened.end(), at->way.zz)) return;  // then at its next opening
    prepare();
    if (*search.group) scene::animate(search.group, scene::Channel::OPACITY, {{0, 0, 0}, {FADE, 0, 1}});
    enter();
  }

  void leave() const {
    if (!due(won)) return;
    if (!listed()) return slide(false);
    common_impl::PassingHoStop(at->way.zz);
    interface::TaskPanelHide();
  }

  void left() {
    if (std::exchange(on_view, false)) show_panel(search.panel, at->way.zz, false);
  }

  // ---- The win. The prize is the player's from the same moment, so that no save falls between.

  void win() const {
    cmn::SetEventDone(won.name);
    for (const auto& element : prizes()) cmn::SetEventDone(element);
    if (*search.follower) motion::Fade(search.follower, 0, FADE);
    if (listed()) {  // the task panel says when the last find has flown
      common_impl::PassingHoWin(at->way.zz);
      return perform(won.steps);
    }
    common_impl::PlayAudio("sfx", "aud_win_miniho");
    slide(false);
    common_impl::hint[hinted()].get_obj = usual_target;
    perform(won.steps, [this] { show_prize(); });
  }

  void show_prize() const {
    if (has_prize()) return interface::DialogHoShow(prize(*at), [this] { hand_over(); });
    cmn::Lock(false, "win_ho");
    hand_over();
  }

  void stay_won() const {
    if (!cmn::IsEventDone(won.name)) return;
    for (const FoundEntry& entry : finds.all()) clear(entry.object);
    if (*search.follower) scene::remove(search.follower);
  }

 private:
  bool listed() const { return !*search.pictures; }
  string panel() const { return "spr_" + at->name + "_panel"; }
  string timer() const { return "tmr_" + common::GetObjectName(search.follower); }
  string counter() const { return "txt_" + at->name + "_panel_ho_count"; }
  std::vector<string> prizes() const { return words(find(won.then, take)); }
  bool has_prize() const { return *search.reward || !prizes().empty(); }

  // Whose hint leads to the objects: on a panel of its own that of the first thing that the search brings.
  string hinted() const {
    if (!listed())
      for (const auto& name : words(find(won.then, take, find(won.steps, open))))
        if (is(name, "get_")) return name;
    return won.name;
  }

  std::vector<string> twins(const string& object) const {
    std::vector<string> all;
    for (const auto& ending : words(search.twins)) all.push_back(object + ending);
    return all;
  }

  std::vector<std::vector<string>> targets(const Task& t) const {
    std::vector<std::vector<string>> groups;
    for (const FoundEntry& entry : finds.all())
      if (entry.task == t.name) groups.insert(groups.end(), {std::vector{entry.object}, twins(entry.object)});
    return groups;
  }

  void clear(const string& object) const {
    for (const auto& twin : twins(object)) scene::remove(twin);
    for (const auto& picture : {object, object + "_taskpanel"}) scene::remove(picture);
    for (const char* mark : MARKS) scene::set(object + mark, {.opacity = 1});
  }

  const Task& task_of(const FoundEntry& entry) const {
    return *std::find_if(search.tasks.begin(), search.tasks.end(), [&](const Task& t) { return entry.task == t.name; });
  }

  void draw_panel() const {
    const auto missing = finds.missing();
    if (missing.empty()) return;
    const Task& t = task_of(missing.front());
    const auto left = std::count_if(missing.begin(), missing.end(), [&](auto& entry) { return entry.task == t.name; });
    scene::set(panel() + "_picture", {.picture = string(search.pictures) + t.name});
    scene::set(counter(), {.raw = std::to_string(t.count - left) + "/" + std::to_string(t.count)});
    common_impl::hint[hinted()].get_obj = missing.front().object;
  }

  void slide(bool out) const { motion::To(panel(), scene::Channel::X, out ? search.out : search.away, SLIDE, {}, 2); }

  // Under a lens lies the same picture as under the pointer, only larger.
  void follow_pointer() const {
    if (!on_view || !due(won)) return;
    const scene::Point pointer = input::pointer(), middle = scene::scene_position(at->way.zz);
    const double x = pointer.x - middle.x, y = pointer.y - middle.y;
    const scene::Size seen = scene::drawn_size(at->way.zz), large = scene::drawn_size(search.enlarged);
    const string follower = search.follower;
    if (std::abs(x) <= seen.width / 2 && std::abs(y) <= seen.height / 2) {
      scene::set(follower, {.x = x, .y = y});
      scene::set(follower + "_offset", {.x = -x * large.width / seen.width, .y = -y * large.height / seen.height});
    }
    motion::After(timer(), FOLLOW_EVERY, [this] { follow_pointer(); });
  }

  void press(const FoundEntry& entry) const {
    if (!due(won) || finds.has(entry.object)) return;
    if (!listed() && finds.missing().front().task != entry.task) return;
    for (const auto& twin : twins(entry.object)) scene::remove(twin);
    for (const char* mark : MARKS)
      if (scene::exists(entry.object + mark)) motion::Fade(entry.object + mark, 1, FADE, {}, 3);
    fade_icon(entry.object + "_taskpanel");
    const auto pause = [](bool on) { cmn::Lock(on, "find"); };
    pause(true);
    if (listed()) {
      cmn::HoTaskFind(entry.object, entry.task, at->way.zz);
      motion::Wait(PAUSE, [pause] { pause(false); });
    } else {
      finds.add(entry);
      common_impl::PlayEffectHO(entry.object, [this, pause] {
        pause(false);
        draw_panel();
        if (due(won) && finds.missing().empty()) win();
      });
    }
    if (finds.has_task(entry.task)) play(task_of(entry).steps);
  }

  void win_unseen() const {  // the game was closed upon the last find
    win();
    if (listed()) show_prize();
  }

  void hand_over() const {
    for (const auto& element : prizes()) cmn::CallEventHandler(element);
    cmn::CallEventHandler(won.name);
    modules::Call(at->module, string(won.name) + "_then");
    for (const auto& element : prizes()) modules::Call(at->module, element + "_then");
  }

  const Search& search;
  const Element& won;
  At at;
  Finds finds;
  string usual_target;  // of the hint that is borrowed
  bool on_view = false;
};

}  // namespace

void add_search(Module& m, const At& at, const Search& search, const Element& won) {
  const auto s = std::make_shared<Running>(search, won, at);
  const string name = won.name;
  m["Init"].then([s] { s->init(); });
  m["Load"].then([s] { s->load(); });
  m["Check"].then([s] { s->check(); });
  m[at->prefix + "PreOpen"].then([s] { s->prepare(); });
  m[at->prefix + "Open"].then([s] { s->enter(); });
  m[at->prefix + "PreClose"].then([s] { s->leave(); });
  m[at->prefix + "Close"].then([s] { s->left(); });
  m[at->prefix + "HoComplete"] = [s] { s->win(); };
  m[at->prefix + "HoCompleteFunction"] = [s] { s->show_prize(); };
  m[name + "_beg"] = {};
  m[name + "_end"].then([s] { s->stay_won(); });
  once_due(m, won, [s] { s->bring(); });
}

}  // namespace content
