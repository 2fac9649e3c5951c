// What all elements have in common: how their steps are played, what stays of them, and what a load rebuilds.
#include <algorithm>

#include "content/elements/kind.h"
#include "platform/device.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

// kind_of takes the first entry that fits, so where one start begins with another, the longer one
// must stand first. is_item and has_row compare addresses, so they rely on these very objects.
constexpr const Kind* KINDS[] = {&COLLECTING, &BEGINNING, &TAKING, &USING, &PRESSING, &SEEING, &TALKING};
constexpr Kind NONE = {"", usual_spot, nullptr};

// A name that fits none gets NONE: the usual spot and no handler of its own, which check reports
// unless the name begins with opn_ or win_.
const Kind& kind_of(const string& element) {
  const auto kind = std::ranges::find_if(KINDS, [&](const Kind* k) { return is(element, k->start); });
  return kind == std::end(KINDS) ? NONE : **kind;
}

bool is_item(const string& element) { return &kind_of(element) == &TAKING; }
bool has_row(const string& element) { return &kind_of(element) != &COLLECTING; }
// Collectibles have no row to ask about, so they always count as happened and their end is not
// held back.
bool happened(const string& element) { return !has_row(element) || cmn::IsEventDone(element); }  // not only begun

// ---- Joints: lines with several names, which are played with the last of these elements

bool joins(const Element& joint, const string& element) {
  const auto all = words(joint.name);
  return std::count(all.begin(), all.end(), element);
}

// An element's own steps or follow-ups, then those of each joint that waits for nothing else.
std::vector<const Steps*> lists(const Site& at, const Element& e, Steps Element::*which) {
  std::vector<const Steps*> all = {&(e.*which)};
  for (const Element* joint : at.joints) {
    const auto others = words(joint->name);
    // The element counts itself as done, since accomplish asks before its event is set. A joint of
    // use_a and use_b thus plays with whichever comes last.
    const auto ready = [&](const string& other) { return other == e.name || cmn::IsEventDone(other); };
    if (joins(*joint, e.name) && std::all_of(others.begin(), others.end(), ready)) all.push_back(&(joint->*which));
  }
  return all;
}

// The developers' panel has completed it. What it would have handed over can't be had in any other way.
void force_along(const Site& at, const Element& e) {
  for (const auto which : {&Element::steps, &Element::then})
    for (const Steps* steps : lists(at, e, which))
      each(*steps, take, [](const Step& s) {
        for (const auto& other : words(s.what.names)) {
          if (!is_item(other) || cmn::IsEventDone(other)) continue;
          // Set first, since the item's end leaves at once while its event is not done.
          cmn::SetEventDone(other);
          common::AddSubscribersToQueue(other);
        }
      });
}

void end(const Site& at, const Element& e) {
  if (!happened(e.name)) return;  // a puzzle that was only begun comes here, too, and leaves nothing yet
  // The kind clears its own objects first, then the steps settle, and only then is the place told,
  // so changed finds the finished state.
  if (const auto clear = kind_of(e.name).clear) clear(at, e);
  settle(at, e);
  at.changed();
}

}  // namespace

// ---- In play

void accomplish(const At& at, const Element& e, std::function<void()> end) {
  const auto taken = std::make_shared<std::vector<string>>();
  const auto fly = [taken](const string& other) {
    // Every taken name is kept for over, but only an item goes to the inventory and counts at
    // once.
    taken->push_back(other);
    if (!is_item(other)) return;
    modules::CallAnywhere(other + "_inv");
    cmn::GetItem();
  };
  const auto over = [&e, taken, end = std::move(end)] {
    if (cmn::IsEventDone(e.name)) return;  // a close-up closed in mid-show has begun it again; the first end counts
    // The events of the whole group are set before the first handler runs, so joints and ends find
    // them done. The follow-ups come last: this element's within end, then those of the taken
    // ones.
    cmn::SetEventDone(e.name);
    for (const auto& other : *taken) cmn::SetEventDone(other);
    for (const auto& other : *taken) cmn::CallEventHandler(is_item(other) ? other + "_end" : other);
    end();
    for (const auto& other : *taken) modules::CallAnywhere(other + "_then");
  };
  perform(lists(*at, e, &Element::steps), over, fly);
}

void act(const At& at, const Element& e, const string& ended) {
  accomplish(at, e, [at, &e, ended] {
    cmn::CallEventHandler(ended);
    follow(*at, e);
  });
}

void at_once(const Site& at, const Element& e) {
  if (cmn::IsEventDone(e.name)) return;
  take_along(e);
  cmn::SetEventDone(e.name);
  // Runs the subscribers of the bare name, among them _end, which would do nothing if the event
  // were not set yet.
  cmn::CallEventHandler(e.name);
  if (is_item(e.name)) cmn::GetItem();
  follow(at, e);
}

void take_along(const Element& e) {
  each(e.steps, take, [](const Step& s) {
    for (const auto& other : words(s.what.names))
      if (!cmn::IsEventDone(other)) modules::CallAnywhere(other);
  });
}

void settle(const Site& at, const Element& e) {
  for (const Steps* steps : lists(at, e, &Element::steps)) settle(*steps);
}

void follow(const Site& at, const Element& e) { modules::Call(at.module, string(e.name) + "_then"); }

void play_sound(const Site& at, const string& name) {
  if (name != "-") common_impl::PlayAudio("sfx", at.level + "/sfx/aud_" + name);
}
void play_sound(const Site& at, const Element& e, const string& usual) { play_sound(at, *e.sound ? e.sound : usual); }

// ---- What a load calls again, and play calls for an element that takes no time

void subscribe(const At& at, const Element& e, const char* operation, const string& screen) {
  cmn::AddSubscriber(e.name, by_name(at->module, string(e.name) + operation), screen);
}

void subscribe_end(const At& at, const Element& e, const string& event) {
  cmn::AddSubscriber(event, by_name(at->module, string(e.name) + "_end"), at->screen);
  std::vector<string> screens;
  const auto note_screens = [&](const Steps& steps) {
    every(steps, in, [&](const Step& s) { screens.push_back(s.what.names); });
    // One subscription to INSTANT serves all four verbs; the sorting below drops the doubles.
    for (const Verb verb : {give, lose, leave, reopen})
      if (has(steps, verb)) screens.push_back(common::INSTANT);
  };
  note_screens(e.steps);
  for (const Element* joint : at->joints)
    if (joins(*joint, e.name)) note_screens(joint->steps);
  std::sort(screens.begin(), screens.end());
  screens.erase(std::unique(screens.begin(), screens.end()), screens.end());
  for (const auto& screen : screens) {
    const auto settle_there = [at, &e, screen] {
      if (!happened(e.name)) return;
      // The list is asked for anew at each event, as a joint noted above may still be waiting for
      // another element.
      for (const Steps* steps : lists(*at, e, &Element::steps))
        screen == common::INSTANT ? settle_everywhere(*steps) : settle_in(*steps, screen);
    };
    cmn::AddSubscriber(event, settle_there, screen);
  }
}

// ---- What is pressed

string usual_spot(const Site& at, const string& name) { return "obj_" + at.name + "_" + name; }

// A spot step replaces the kind's usual place and may name several objects. object, and through it
// remove_sparkle, uses only the first, while bind_spots and remove_spots go through them all.
std::vector<string> spots(const Site& at, const Element& e) {
  if (has(e.steps, spot)) return words(find(e.steps, spot));
  return {kind_of(e.name).spot_of(at, e.name)};
}

string object(const Site& at, const Element& e) { return spots(at, e).front(); }

void remove_spots(const Site& at, const Element& e) {
  for (const auto& pressed : spots(at, e))
    for (const char* twin : {"", "_focus"}) scene::remove(pressed + twin);
}

// Rests on a prefix of three letters: spr_lobby_key becomes gfx_lobby_key.
void remove_sparkle(const Site& at, const Element& e) { scene::remove("gfx" + object(at, e).substr(3)); }

void forget_hover() { common_impl::SetCursor(CURSOR_DEFAULT); }

void on_hover(const string& object, Cursor cursor) {
  scene::set(object, {.enter = [cursor] { common_impl::SetCursor(cursor); }, .leave = forget_hover});
}

std::function<void()> by_name(const string& module, const string& operation) {
  return [module, operation] { modules::Call(module, operation); };
}

// For objects that their own press removes: nothing reports that the pointer has left them, so the
// cursor is reset before the call.
std::function<void()> press_away(const Site& at, const Element& e) {
  return [call = by_name(at.module, e.name)] {
    forget_hover();
    call();
  };
}

void bind_spots(const Site& at, const Element& e, const std::function<void()>& press, std::optional<Cursor> cursor) {
  for (const auto& pressed : spots(at, e)) {
    if (!scene::exists(pressed)) continue;
    scene::set(pressed, {.press = press});
    if (cursor) on_hover(pressed, *cursor);
  }
}

Hint& add_hint(const Site& at, const Element& e, Hint::Type type) {
  Hint& h = common_impl::hint[e.name] = at.way;
  h.type = type;
  return h;
}

// ---- From a place's Init to its Check

void add(Module& m, const At& at, const Element& e) {
  const string name = e.name;
  m[name + "_end"] = [at, &e] { end(*at, e); };
  m[name + "_then"] = [at, &e] { perform(lists(*at, e, &Element::then), next_scene); };
  // Runs after the shared handlers are in, so a kind can replace them: COLLECTING puts in its own
  // _end for a rare item, and with it leaves out the call of changed.
  if (const auto more = kind_of(name).add) more(m, at, e);
}

void bind(const At& at, const Element& e) {
  if (const auto more = kind_of(e.name).bind) more(at, e);
  subscribe_end(at, e, e.name);
  // Goals stand in the follow-ups and are filed under the element's name; a second goal step
  // overwrites the first.
  every(e.then, goal, [&e](const Step& s) { game::chapter.goals[e.name] = s.what.names; });
  if (device::developer_build()) cmn::AddSubscriber(e.name + string("_forced"), [at, &e] { force_along(*at, e); });
}

void check(const Site& at, const Element& e) {
  const string name = e.name, screen = at.module;
  check(e.steps, screen);
  check_passing(e.then, screen);
  // Both verbs belong in then, which runs once the event is set.
  if (has(e.steps, go) || has(e.steps, next_chapter)) slip(screen, name + " would leave before it is done");
  if (has_row(name)) check_elements(screen, e.name);
  if (is_joint(e)) {
    for (const auto& member : words(e.name))
      if (!modules::Has(screen, member + "_end")) slip(screen, "no element " + member + " to join");
    return;
  }
  if (!modules::Has(screen, name) && !is(name, "opn_") && !is(name, "win_")) slip(screen, "no such kind: " + name);
  const auto& rows = game::chapter.progress_names;
  // Only the order is checked here, as the check of the steps has already reported names without a
  // row. With rows a, b and a needing b, the row of a is found before that of b and reported.
  for (const auto& first : words(find(e.steps, needs)))
    if (std::count(rows.begin(), rows.end(), first)) check_elements(screen, first.c_str(), name);
  // Joints have returned by now, so a kind's check gets single names only.
  if (const auto more = kind_of(name).check) more(at, e);
}

}  // namespace content
