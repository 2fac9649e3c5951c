// What answers the player where nothing happens: an item that is too early or belongs elsewhere, and a press on what
// can't be used now.
#include <algorithm>
#include <cmath>

#include "content/site.h"
#include "levels/common/remarks.h"
#include "platform/input.h"
#include "platform/widgets.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr scene::Rect WIDEST_VIEW = {-171, 0, 1366, 768};
constexpr double VIEW_WIDTH = 1024;
constexpr double HUD_TOP = 652;  // who drops an item there puts it back
constexpr double SEEN = .1;

struct Trace {
  string view;
  scene::Rect area;
};
struct State {
  std::vector<At> places;
  std::vector<Trace> traces;  // of each use, and of what leads to a close-up
  bool comes_back = true;     // no use has taken the item that was dropped last
};
PerLevel<State> state;

string view(const Site& at) { return at.way.zz.empty() ? at.screen : at.way.zz; }
string gates(const Site& at) { return "obj_" + at.name + "_gates"; }

// Where the pointer is, as an object that can be held against others.
struct PointedAt {
  const string name = "obj_pointed_at";
  explicit PointedAt(const string& in) {
    const scene::Point p = input::pointer(), home = scene::scene_position(in);
    scene::create(scene::Kind::NODE, name,
                  {.x = p.x - home.x, .y = p.y - home.y, .hit_rect = scene::Rect{-1, -1, 2, 2}}, in);
  }
  ~PointedAt() { scene::remove(name); }
  PointedAt(const PointedAt&) = delete;
};

// ---- An item that is dropped too early, or where it is refused

bool refused(const Element& e) {
  const Step* answer = nullptr;
  each(e.steps, refuse, [&, place = input::pointed_at()](const Step& s) {
    if (!answer && std::ranges::count(words(s.what.names), place)) answer = &s;
  });
  if (answer) perform(answer->steps);
  return answer;
}

// Whether the item was dropped where it will go later: on the place, or on what will lead there. Both may still be out
// of reach, but have to be in front.
bool lies_there_early(const Site& at, const Element& e) {
  const auto lies_on_it = [&](const string& in_front, const string& target) {
    return overlay::MayStart(in_front) && scene::overlaps(PointedAt(in_front).name, target);
  };
  return !cmn::IsEventDone(e.name) &&
         ((at.way.where == Hint::CLOSE_UP && lies_on_it(at.screen, at.way.zz_gate)) ||
          lies_on_container(at, inventory_item(e.name)) || lies_on_it(view(at), spots(at, e).front()));
}

// What the use waits for. A use in the same place that comes first speaks for itself.
std::vector<string> reason(const Site& at, const Element& e) {
  if (const Names own = find(e.steps, early, nullptr)) return words(own);
  const auto before = words(find(e.steps, needs));
  const auto first = std::find_if_not(before.begin(), before.end(), cmn::IsEventDone);
  if (first == before.end()) return {"bbt_early_step"};
  for (const Element& other : at.place.elements)
    if (is(*first, "use_") && *first == other.name) return due(other) ? lack(at, other) : reason(at, other);
  return {is(*first, "get_") ? "bbt_early_take" : "bbt_early_step"};
}

// ---- A press on what can't be used

// Of spr_lobby_luggage_2 in the lobby: bbt_see_lobby_luggage, or bbt_see_luggage, which all luggage shares.
string word_for(const Site& at, const string& thing) {
  const string here = at.name + "_";
  string name = thing.substr(thing.find('_') + 1);
  if (name.starts_with(here)) name.erase(0, here.size());
  while (!name.empty()) {
    for (const string& word : {"bbt_see_" + here + name, "bbt_see_" + name})
      if (variants(word)) return word;
    const size_t last = isdigit(name.back()) ? name.size() - 1 : name.rfind('_');
    name.resize(last == name.npos ? 0 : last);
  }
  return "";
}

// Of all that is seen at a spot, the topmost first; "" is a thing that has none.
void add_words(const Site& at, const string& above, const string& spot, std::vector<string>& words) {
  const auto below = scene::children(above);
  for (auto name = below.rbegin(); name != below.rend(); ++name) {
    const auto o = scene::get(*name);
    if (!o || !o->visible || o->opacity <= SEEN) continue;
    add_words(at, *name, spot, words);
    const double width = scene::drawn_size(*name).width;
    // What is as wide as the view is the backdrop, or light or mist over everything; a frame only lies around things.
    const bool is_thing =
        width > 0 && width < VIEW_WIDTH && !name->starts_with(string("grd_") + widgets::CLOSE_UP_FRAME);
    if (is_thing && scene::overlaps(spot, *name)) words.push_back(word_for(at, *name));
  }
}

bool has_more_to_do(const Site& at, const string& spot) {
  const auto lies_there = [&](const string& object) { return scene::overlaps(spot, object); };
  for (const Element& e : at.place.elements)
    if (!is_joint(e) && !is(e.name, "get_collect") && !cmn::IsEventDone(e.name))
      if (std::ranges::any_of(spots(at, e), lies_there)) return true;
  return std::ranges::any_of(scene::children(gates(at)), lies_there);
}

bool is_finished(const Site& at, const string& spot) {
  const scene::Point p = scene::position_in(spot, view(at));
  return std::ranges::any_of(state->traces, [&](const Trace& trace) {
    const scene::Rect& r = trace.area;
    return trace.view == view(at) && p.x >= r.x && p.y >= r.y && p.x < r.x + r.width && p.y < r.y + r.height;
  });
}

// What is on top speaks first, then the place, then what lies beneath. "": there is nothing but wall or floor.
string remark_on(const Site& at, const string& spot) {
  if (const Element* won = win_of(at.place); won && at.place.game.search && due(*won)) return "";  // he has to search
  std::vector<string> words;
  add_words(at, view(at), spot, words);
  const auto word = std::ranges::find_if(words, [](const string& w) { return !w.empty(); });
  if (word != words.end()) return *word;
  if (!words.empty() || at.way.where != Hint::ROOM) {
    if (has_more_to_do(at, spot)) return "bbt_later";
    if (is_finished(at, spot)) return "bbt_done";
  }
  const string rest = "bbt_see_" + view(at);
  return variants(rest) ? rest : "";
}

void answer_press(const Site& at) {
  const PointedAt spot(view(at));
  if (const string remark = remark_on(at, spot.name); !remark.empty()) say({remark});
}

// What is done is gone, so its place is remembered.
void remember(const Site& at, const string& object) {
  const auto o = scene::get(object);
  if (!o) return;
  const scene::Point p = scene::position_in(object, view(at));
  scene::Rect r = o->hit_rect;
  if (r.width == 0) {
    const auto [width, height] = scene::drawn_size(object);
    r = {-width / 2, -height / 2, width, height};
  }
  state->traces.push_back({view(at), {p.x + r.x, p.y + r.y, r.width, r.height}});
}

// ---- An item that belongs elsewhere

// He says what a press there says of the missing item, or that this one doesn't help.
void answer_wrong_item(const Site& at) {
  const string pressed = input::pointed_at();
  if (pressed == view(at) && remark_on(at, PointedAt(pressed).name).empty()) return;
  for (const Element& e : at.place.elements)
    if (is(e.name, "use_") && !is_joint(e) && std::ranges::count(spots(at, e), pressed))
      if (const auto said = lack(at, e); said.front() != "-") return say(said);
  common_impl::WrongApply();
}

void offer(const scene::Handler& uses) {
  const bool put_back = input::pointer().y > HUD_TOP;
  if (!put_back) interface::PopupHide();  // the name of the item has done its work
  state->comes_back = true;
  if (uses) uses();
  if (!state->comes_back || put_back) return;
  for (const At& at : state->places)
    if (overlay::MayStart(view(*at))) return answer_wrong_item(*at);
}

}  // namespace

bool lies_on(const Site& at, const string& item, const string& target) {
  if (at.way.where == Hint::ITEM)
    for (string above = target; !above.empty(); above = scene::parent(above))
      if (above == at.way.zz) return interface::GetCurrentInv() == above && scene::overlaps(item, target);
  return cmn::ApplyObj(item, target);
}

bool lies_on_container(const Site& at, const string& item) {
  constexpr double REACH = 40;
  const string& container = at.way.zz_gate;
  if (at.way.where != Hint::ITEM || !interface::InventoryHas(container) || !overlay::IsClear()) return false;
  const scene::Point a = scene::scene_position(item), b = scene::scene_position(container);
  return std::hypot(a.x - b.x, a.y - b.y) < REACH;
}

bool answered(const Site& at, const Element& e) {
  if (refused(e)) return true;
  if (!lies_there_early(at, e)) return false;
  say(reason(at, e));  // the player has had the right idea, so he hears why the item comes back
  return true;
}

bool take_drop(bool taken) {
  state->comes_back = !taken;
  return taken;
}

void answer_in(const At& at) { state->places.push_back(at); }

void answer_in_story(const string& inventory) {
  for (const At& at : state->places) {
    if (at->way.where == Hint::SCREEN) continue;
    scene::set(view(*at), {.press = [at] { answer_press(*at); }});
    if (at->way.where == Hint::ROOM) scene::set(view(*at), {.hit_rect = WIDEST_VIEW});
    for (const Element& e : at->place.elements)
      if (is(e.name, "use_") || is(e.name, "clk_"))
        for (const auto& pressed : spots(*at, e)) remember(*at, pressed);
    for (const auto& gate : scene::children(gates(*at)))
      if (gate.starts_with("gzz_")) remember(*at, gate);
  }
  for (const auto& item : scene::children(inventory + "_hub"))
    scene::set(item, {.drop = [uses = scene::handler(item, &scene::Change::drop)] { offer(uses); }});
}

}  // namespace content
