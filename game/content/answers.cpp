// What answers the player where nothing happens: an item that is too early or belongs elsewhere, and a press on what
// can't be used now.
#include <algorithm>
#include <cmath>

#include "content/site.h"
#include "levels/common/remarks.h"
#include "platform/input.h"
#include "platform/texts.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr scene::Rect WIDEST_VIEW = {-171, 0, 1366, 768};
constexpr double HUD_TOP = 652;  // who drops an item there puts it back

struct State {
  std::vector<At> places;
  bool comes_back = true;  // no use has taken the item that was dropped last
};
PerLevel<State> state;

string view(const Site& at) { return at.way.zz.empty() ? at.screen : at.way.zz; }

bool lies_in(string object, const string& place) {
  while (!object.empty() && object != place) object = scene::parent(object);
  return !object.empty();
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

struct Speaker {
  string thing, word;
};

// The topmost of these things that has a word. What hangs in another belongs to that.
Speaker speaker(const Site& at, const std::vector<string>& things) {
  for (const string& thing : things)
    for (string part = thing; part != view(at); part = scene::parent(part))
      if (const string word = word_for(at, part); !word.empty()) return {part, word};
  return {};
}

// What can't be reached yet is seen all the same, unless it is hidden: its scene file has `off="input"` alone.
bool is_seen(const string& object) {
  const auto o = scene::get(object);
  return o && o->visible;
}

bool within_reach(const string& object) {
  const auto o = scene::get(object);
  return o && o->visible && o->active && o->input;
}

// What is seen where the pointer is, and what that is part of.
struct Sight {
  explicit Sight(const Site& at) : things(scene::seen_at(input::pointer(), view(at))) {
    for (const string& thing : things)
      for (string part = thing; part != view(at); part = scene::parent(part))
        std::ranges::copy(scene::get(part)->part_of, std::back_inserter(wholes));
  }
  bool holds(const string& place) const {
    return is_seen(place) && (scene::covers(place, input::pointer()) || std::ranges::count(wholes, place));
  }
  std::vector<string> things, wholes = {};
};

// The first use that still awaits its item in places like these.
template <class Test>
const Element* use_awaited(const Site& at, const Test& in_places) {
  for (const Element& e : at.place.elements)
    if (is(e.name, "use_") && !is_joint(e) && !cmn::IsEventDone(e.name) && in_places(spots(at, e))) return &e;
  return nullptr;
}
const Element* use_seen(const Site& at, const Sight& sight) {
  return use_awaited(at, [&](const auto& places) { return sight.holds(places.front()); });
}
const Element* use_nearby(const Site& at) {
  return use_awaited(at, [](const auto& places) {
    return is_seen(places.front()) && scene::would_take(places.front(), input::pointer());
  });
}
const Element* use_pointed_at(const Site& at) {
  return use_awaited(at, [](const auto& places) { return std::ranges::count(places, input::pointed_at()); });
}

bool is_shut_way(const Site& at, const Sight& sight) {
  return std::ranges::any_of(scene::children("obj_" + at.name + "_gates"),
                             [&](const string& gate) { return sight.holds(gate) && !within_reach(gate); });
}

using Remark = std::vector<string>;  // with its speaker

// The word of what one sees there, or that nothing happens. {}: there is only the ground, or a game to be played.
Remark remark_on(const Site& at) {
  const Element* won = win_of(at.place);
  const bool to_play = won && due(*won);
  if (to_play && at.place.game.search) return {};
  const Sight sight(at);
  if (const Element* use = use_seen(at, sight)) return lack(at, *use);
  if (const string word = speaker(at, sight.things).word; !word.empty())
    return texts::text(word) == "-" ? Remark() : Remark{word};
  if (to_play) return {};
  if (const string rest = "bbt_see_" + view(at); variants(rest)) return {rest};
  if (sight.things.back() == view(at)) return {};  // the ground, perhaps under steam or mist
  if (at.way.where == Hint::ROOM) return {is_shut_way(at, sight) ? "bbt_early_way" : "bbt_nothing"};
  if (const Element* use = use_nearby(at)) return lack(at, *use);
  return {"bbt_nothing"};
}

void answer_press(const Site& at) {
  if (const Remark remark = remark_on(at); !remark.empty() && remark.front() != "-") say(remark);
}

// ---- An item that is dropped too early, or where it is refused

bool refused(const Element& e) {
  const Step* answer = nullptr;
  each(e.steps, refuse, [&, place = input::pointed_at()](const Step& s) {
    if (!answer && std::ranges::count(words(s.what.names), place)) answer = &s;
  });
  if (answer) perform(answer->steps);
  return answer;
}

const Site* in_front() {
  for (const At& at : state->places)
    if (overlay::MayStart(view(*at))) return at.get();
  return nullptr;
}

// People are animations, and so are animals.
bool is_given_to_somebody(const Site& at) {
  if (input::pointed_at() != view(at)) return false;
  const auto o = scene::get(speaker(at, scene::seen_at(input::pointer(), view(at))).thing);
  return o && o->kind == scene::Kind::ANIMATION;
}

// Whether the item would be used there if it were due, or would open the way to its place. Both may still be out of
// reach. Whoever or whatever awaits an item under the pointer goes before what the picture only touches.
bool lies_there_early(const Site& at, const Element& e) {
  const string item = inventory_item(e.name), &gate = at.way.zz_gate;
  if (cmn::IsEventDone(e.name)) return false;
  if (lies_on_container(at, item)) return true;
  const Site* front = in_front();
  const Element* other = front ? use_pointed_at(*front) : nullptr;
  if (!front || (other && other != &e)) return false;
  const bool on_the_way =
      at.way.where == Hint::CLOSE_UP && view(*front) == at.screen && is_seen(gate) && way_in(gate) == gate;
  const string target = front == &at ? spots(at, e).front() : on_the_way ? gate : "";
  return (scene::overlaps(item, target) || Sight(*front).holds(target)) &&
         !(within_reach(target) && is_given_to_somebody(*front));
}

// What comes first, if the player can do that in the same place now.
std::vector<string> reason(const Site& at, const Element& e) {
  if (const Names own = find(e.steps, early, nullptr)) return words(own);
  const bool way_is_shut = at.way.where == Hint::CLOSE_UP && in_front() != &at && !within_reach(at.way.zz_gate);
  if (way_is_shut) return {"bbt_early_step"};
  const auto before = words(find(e.steps, needs));
  const auto first = std::ranges::find_if_not(before, cmn::IsEventDone);
  for (const Element& other : at.place.elements) {
    if (first == before.end() || *first != other.name) continue;
    if (!due(other)) return reason(at, other);
    if (!within_reach(spots(at, other).front())) break;
    if (is(other.name, "use_")) return lack(at, other);
    if (is(other.name, "get_")) return {"bbt_early_take"};
  }
  return {"bbt_early_step"};
}

// ---- An item that belongs elsewhere

// He says what a press there says of the missing item, or that this one doesn't help.
void answer_wrong_item(const Site& at) {
  const string pressed = input::pointed_at();
  if (!lies_in(pressed, view(at)) || (pressed == view(at) && remark_on(at).empty())) return;
  if (const Element* other = pressed == view(at) ? use_seen(at, Sight(at)) : use_pointed_at(at))
    if (const auto said = lack(at, *other); said.front() != "-") return say(said);
  common_impl::WrongApply();
}

void offer(const scene::Handler& uses) {
  const bool put_back = input::pointer().y > HUD_TOP;
  if (!put_back) interface::PopupHide();  // the name of the item has done its work
  state->comes_back = true;
  if (uses) uses();
  if (!state->comes_back || put_back) return;
  if (const Site* front = in_front()) answer_wrong_item(*front);
}

}  // namespace

bool lies_on(const Site& at, const string& item, const string& target) {
  if (at.way.where == Hint::ITEM && lies_in(target, at.way.zz))
    return interface::GetCurrentInv() == at.way.zz && (scene::overlaps(item, target) || input::pointed_at() == target);
  return cmn::ApplyObj(item, target);
}

string way_in(const string& gate) {
  const string pointed = input::pointed_at();
  return is(pointed, "gzz_") ? pointed : gate;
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
  }
  for (const auto& item : scene::children(inventory + "_hub"))
    scene::set(item, {.drop = [uses = scene::handler(item, &scene::Change::drop)] { offer(uses); }});
}

}  // namespace content
