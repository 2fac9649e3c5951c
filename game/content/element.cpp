// What each kind of element does, and what its name gives it.
#include <algorithm>
#include <cmath>

#include "content/site.h"
#include "levels/common/under_way.h"
#include "platform/device.h"
#include "shared/overlay.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

constexpr char RARE[] = "get_collect_item_", PIECE[] = "get_collect2_item_";

// see stores the name here before the show, and scene_is_playing goes by it until that event is
// done.
PerLevel<string> playing;  // the scene that was started last

bool is_collectible(const string& name) { return is(name, RARE) || is(name, PIECE); }
bool is_item(const string& name) { return is(name, "get_") && !is_collectible(name); }
bool happened(const string& name) { return is_collectible(name) || cmn::IsEventDone(name); }  // not only begun

// ---- Names

// Two digits make a part: get_symbol24 is the second of the four parts of inv_symbol44.
size_t part(const string& name) {
  const size_t digit = name.find_last_of("0123456789");
  return digit != name.npos && digit > 0 && isdigit(name[digit - 1]) ? digit : 0;
}

// The screen's name is tried before the place's own, and only one of them is cut; a name that goes
// on with neither keeps all that follows its first four characters.
string scene_name(const Site& at, const string& element) {  // jessica_1 of dlg_lobby_jessica_1
  const string x = element.substr(4);
  for (const string& where : {common::GetObjectName(at.screen) + "_", at.name + "_"})
    if (x.starts_with(where)) return x.substr(where.size());
  return x;
}

string object(const Site& at, const Element& e) { return spots(at, e).front(); }

// An item without a picture of its own is the prize of the place's search.
string item_picture(const Site& at, const Element& e) {
  const string own = object(at, e);
  return at.place.game.search && !scene::exists(own) ? prize(at) : own;
}

string usual_remark(const Site& at, const Element& e) { return "bbt_" + at.name + "_" + e.name; }

void play_sound(const Site& at, const string& name) {
  // A dash means silence, as a default as well as in an element's own sound.
  if (name != "-") common_impl::PlayAudio("sfx", at.level + "/sfx/aud_" + name);
}
void play_sound(const Site& at, const Element& e, const string& usual) { play_sound(at, *e.sound ? e.sound : usual); }

// ---- Elements that join

bool joins(const Element& joint, const string& element) {
  const auto all = words(joint.name);
  return std::count(all.begin(), all.end(), element);
}

// An element's own steps or follow-ups, then those of each joint that waits for nothing else.
std::vector<const Steps*> lists(const Site& at, const Element& e, Steps Element::*which) {
  std::vector<const Steps*> all = {&(e.*which)};
  for (const Element* joint : at.joints) {
    const auto others = words(joint->name);
    // The element itself counts as done here, since accomplish sets its event only after the steps
    // have played. With the joint "use_a use_b" and use_a done, finishing use_b adds the joint's
    // steps, while finishing use_a first adds nothing. Once both are done the joint comes with
    // either of them, so settling the same steps twice must do no harm.
    const auto ready = [&](const string& other) { return other == e.name || cmn::IsEventDone(other); };
    if (joins(*joint, e.name) && std::all_of(others.begin(), others.end(), ready)) all.push_back(&(joint->*which));
  }
  return all;
}

// The element may belong to another place's module, so the call goes out by name alone, without a
// module.
void follow(const string& element) { modules::CallAnywhere(element + "_then"); }
void follow(const Site& at, const Element& e) { modules::Call(at.module, string(e.name) + "_then"); }

void take_along(const Element& e) {  // for steps that are there at once
  each(e.steps, take, [](const Step& s) {
    for (const auto& other : words(s.what.names))
      if (!cmn::IsEventDone(other)) modules::CallAnywhere(other);
  });
}

// The developers' panel has completed it. What it would have handed over can't be had in any other way.
void force_along(const Site& at, const Element& e) {
  for (const auto which : {&Element::steps, &Element::then})
    for (const Steps* steps : lists(at, e, which))
      each(*steps, take, [](const Step& s) {
        for (const auto& other : words(s.what.names)) {
          // An item that is already done is passed over, so it is not handed over twice.
          if (!is_item(other) || cmn::IsEventDone(other)) continue;
          cmn::SetEventDone(other);
          common::AddSubscribersToQueue(other);
        }
      });
}

// ---- beg_, get_

void at_once(const Site& at, const Element& e) {
  // A second call does nothing. The event must be set before its handler is called, because end
  // does nothing for an element whose event is not done.
  if (cmn::IsEventDone(e.name)) return;
  take_along(e);
  cmn::SetEventDone(e.name);
  cmn::CallEventHandler(e.name);
  if (is_item(e.name)) cmn::GetItem();
  follow(at, e);
}

// Swaps the first three letters of the spot: the sparkle of spr_lobby_key is gfx_lobby_key.
void remove_sparkle(const Site& at, const Element& e) { scene::remove("gfx" + object(at, e).substr(3)); }

void get_inv(const Site& at, const Element& e) {
  const string name = e.name, item = inventory_item(name);
  bool whole = true;
  if (const size_t digit = part(name)) {
    int found = 0;
    const int parts = name[digit] - '0';
    // Puts each number in place of the first digit: for get_symbol24 it asks about get_symbol14 to
    // get_symbol44, and counts this one as found even before its event is set. With get_symbol14
    // done, found is 2 of 4, the frame is 2 and the text reads 2/4.
    for (int n = 1; n <= parts; ++n) {
      string other = name;
      other[digit - 1] = char('0' + n);
      found += other == name || cmn::IsEventDone(other);
    }
    whole = found == parts;
    scene::set("spr_" + name.substr(4), {.opacity = 1});
    const string bare = item.substr(4);
    scene::set("anm_" + bare, {.frame = found});
    scene::set("anm_" + bare + "_num", {.visible = !whole, .frame = found});
    scene::set("txt_" + bare + "_num", {.raw = std::to_string(found) + "/" + std::to_string(parts)});
  }
  add_item(item, item_picture(at, e), find(e.steps, flight));
  remove_sparkle(at, e);
  // Has to follow add_item, which makes the item draggable unless it opens; a part must not be
  // used before the rest is found.
  if (!whole) scene::set(item, {.draggable = false});
}

// ---- use_, clk_, see_

void act(const At& at, const Element& e, const string& ended) {
  // The handler and the follow-ups wait in here until accomplish has played the steps and set the
  // events.
  accomplish(at, e, [at, &e, ended] {
    cmn::CallEventHandler(ended);
    follow(*at, e);
  });
}

// Whatever it lay under is gone, and tells nobody that the pointer has left it.
void forget_hover() { common_impl::SetCursor(CURSOR_DEFAULT); }

// Runs one use in a fixed order: the _inv event takes the item away, _beg clears its spot, the
// steps play, and _end settles what stays. A drop that lacks what it needs, misses the spot or
// comes after the use is done goes to answered instead.
bool use(const At& at, const Element& e) {
  const string name = e.name, item = inventory_item(name), gate = at->way.zz_gate;
  if (!done(find(e.steps, needs))) return answered(*at, e);
  // What has been used here once, and will be elsewhere, still leads to the place.
  if ((at->way.where == Hint::CLOSE_UP && cmn::ApplyObj(item, gate)) || lies_on_container(*at, item))
    return scene::handler(gate, &scene::Change::press)(), true;
  if (cmn::IsEventDone(name) || !lies_on(*at, item, object(*at, e))) return answered(*at, e);
  cmn::CallEventHandler(name + "_inv");
  cmn::CallEventHandler(name + "_beg");
  forget_hover();
  play_sound(*at, e, "use_" + item.substr(4) + "_" + at->sounds);
  act(at, e, name + "_end");
  return true;
}

void use_inv(const Element& e) {  // an item used twice leaves with the second use
  // use_key and use_key_2 look for each other: the item leaves when the other one is not among the
  // hints or is done already. With both in the chapter, the first use leaves the item in place and
  // the second removes it, in whichever order they come.
  const string name = e.name, other = name.ends_with("_2") ? name.substr(0, name.size() - 2) : name + "_2";
  if (!has(e.steps, keep) && (!common_impl::hint->contains(other) || cmn::IsEventDone(other)))
    interface::InventoryItemRemove(inventory_item(name));
}

void use_beg(const Site& at, const Element& e) {
  for (const auto& place : spots(at, e)) scene::remove(place);
  if (!has(e.steps, feedback)) return;
  // Both the clips that the feedback shows and the objects it hides go with the spot.
  for (const Verb verb : {feedback, resting})
    every(e.steps, verb, [](const Step& s) {
      for (const auto& name : words(s.what.names)) scene::remove(Clip(name).object);
    });
}

void feedback_use(const Site& at, const Element& e) {
  string heard = string("qz_") + e.name;
  // Drops only the underscore: qz_use_key_2 becomes qz_use_key2.
  if (heard.ends_with("_2")) heard.erase(heard.size() - 2, 1);
  if (const auto said = lack(at, e); said.front() != "-") say(said);
  play_sound(at, find(e.steps, feedback_sound, heard.c_str()));

  const auto clips = words(find(e.steps, feedback, find(e.steps, feedback_stays)));
  if (clips.empty()) return;
  std::vector<std::pair<string, double>> were;
  const auto set_opacity = [&](const string& name, double opacity) {
    // The opacity is noted before it is changed, so that put_back can restore it; put_back copies
    // the list and must be made after both loops have filled it.
    were.emplace_back(name, motion::Now(name, scene::Channel::OPACITY));
    scene::set(name, {.opacity = opacity});
  };
  for (const auto& name : words(find(e.steps, resting))) set_opacity(name, 0);
  for (const auto& name : clips) set_opacity(Clip(name).object, 1);
  const auto put_back = [were, clips] {
    for (const auto& name : clips) scene::stop(Clip(name).object);
    for (const auto& [name, opacity] : were) scene::set(name, {.opacity = opacity, .frame = 0});
  };
  const scene::Handler over = under_way::Begin(put_back, [last = clips.back()] { return will_end(last); });
  // All clips are started together, but only the last in the list ends the feedback.
  for (const auto& name : clips)
    scene::play(Clip(name).object, &name == &clips.back() ? over : nullptr, Clip(name).name);
}

void click(const At& at, const Element& e) {
  const string name = e.name;
  cmn::CallEventHandler(name + "_beg");
  play_sound(*at, e, at->way.where == Hint::ITEM ? name : name + "_" + at->sounds);
  act(at, e, name + "_end");
}

void see(const At& at, const Element& e) {
  playing = e.name;
  const bool moves = has(e.steps, clip) || has(e.steps, meanwhile);  // a movie brings its own sounds
  play_sound(*at, e, moves ? e.name : "-");
  // The closing event is the bare name, not name_end as for use_ and clk_, since bind subscribes
  // the end of a scene to the bare name only.
  act(at, e, e.name);
}

// ---- dlg_

void talk(const At& at, const Element& e) {
  const int lines = common_impl::DialogLines(e.name + 4);
  const auto on_line = [&e, lines](int line) {
    if (line == lines) perform(e.talk.gesture);
  };
  const auto end = [at, &e] {
    cmn::CallEventHandler(e.name);
    take_along(e);
    follow(*at, e);
  };
  common_impl::DialogCharacterStart({.name = scene_name(*at, e.name),
                                     .lines = lines,
                                     .away = words(e.talk.away),
                                     .icons = words(e.talk.speakers),
                                     .on_line = on_line,
                                     .end = end,
                                     .videos = e.talk.videos,
                                     .portraits = e.talk.portraits});
}

// ---- What stays, of every element

void end(const Site& at, const Element& e) {
  const string name = e.name;
  if (!happened(name)) return;  // a puzzle that was only begun is rebuilt, too
  if (is(name, RARE)) scene::remove("obj_" + at.name + "_collect");
  if (is(name, PIECE)) scene::remove(object(at, e));
  if (is(name, "get_")) remove_sparkle(at, e);
  if (is(name, "clk_") || is_scene(name))
    for (const auto& pressed : spots(at, e))
      for (const char* twin : {"", "_focus"}) scene::remove(pressed + twin);
  for (const Steps* steps : lists(at, e, &Element::steps)) settle(*steps);
  if (!is(name, RARE)) at.changed();  // which would close what the player opens while it flies
}

// Lets what stays of it be set at this event: here, on other screens and everywhere.
void subscribe_end(const At& at, const Element& e, const string& event) {
  cmn::AddSubscriber(event, by_name(at->module, string(e.name) + "_end"), at->screen);
  std::vector<string> screens;
  // A screen is noted for each in step; the four verbs below reach beyond a single screen and go
  // to INSTANT. Joints are noted whether they are ready or not, because lists asks about that anew
  // when the event comes.
  const auto note_screens = [&](const Steps& steps) {
    every(steps, in, [&](const Step& s) { screens.push_back(s.what.names); });
    for (const Verb verb : {give, lose, leave, reopen})
      if (has(steps, verb)) screens.push_back(common::INSTANT);
  };
  note_screens(e.steps);
  for (const Element* joint : at->joints)
    if (joins(*joint, e.name)) note_screens(joint->steps);
  // Without this, a screen named by two steps would be subscribed twice and settled twice.
  std::sort(screens.begin(), screens.end());
  screens.erase(std::unique(screens.begin(), screens.end()), screens.end());
  for (const auto& screen : screens) {
    const auto settle_there = [at, &e, screen] {
      if (!happened(e.name)) return;
      for (const Steps* steps : lists(*at, e, &Element::steps))
        screen == common::INSTANT ? settle_everywhere(*steps) : settle_in(*steps, screen);
    };
    cmn::AddSubscriber(event, settle_there, screen);
  }
}

// ---- Presses and hints

Hint& add_hint(const Site& at, const Element& e, Hint::Type type) {
  // Starts from a copy of the way to the place; the caller fills in the target through the
  // returned reference.
  Hint& h = common_impl::hint[e.name] = at.way;
  h.type = type;
  return h;
}

void bind_spots(const Site& at, const Element& e, const string& operation, std::optional<Cursor> cursor) {
  // Collectibles are left out, since bind gives them no cursor to reset.
  const bool goes = is_item(e.name) || is(e.name, "clk_");
  const auto press = [call = by_name(at.module, operation), goes] {
    if (goes) forget_hover();
    call();
  };
  for (const auto& pressed : spots(at, e)) {
    if (!scene::exists(pressed)) continue;
    scene::set(pressed, {.press = press});
    if (cursor) on_hover(pressed, *cursor);
  }
}

void bind_scene(const Site& at, const Element& e) {
  const string pressed = object(at, e), light = pressed + "_focus";
  if (!scene::exists(pressed)) return;
  const Cursor cursor = is(e.name, "dlg_") ? CURSOR_DIALOG : CURSOR_HAND;
  bind_spots(at, e, e.name, cursor);
  // The hint points at the _focus twin where there is one. The twin then takes the same press, and
  // the spot's plain hover handlers from bind_spots give way to the gate's.
  add_hint(at, e, Hint::CLICK).use_place = scene::exists(light) ? light : pressed;
  if (!scene::exists(light)) return;
  scene::set(light, {.press = by_name(at.module, e.name)});
  scene::set(pressed, {.enter = [=] { common_impl::GateMouseEnter(cursor, "", pressed); },
                       .leave = [=] { common_impl::GateMouseLeave(pressed); }});
}

}  // namespace

// A spot step decides alone. Otherwise, in a place called lobby, get_key gives spr_lobby_key,
// use_key gives obj_lobby_use_key and a scene such as see_cat gives obj_lobby_clk_cat. RARE is
// asked about before get_ because it begins with get_ too. object takes the first entry, so the
// list must not be empty.
std::vector<string> spots(const Site& at, const Element& e) {
  const string name = e.name;
  if (has(e.steps, spot)) return words(find(e.steps, spot));
  if (is(name, RARE)) return {"spr_" + at.name + "_collect_item"};
  if (is(name, "get_")) return {"spr_" + at.name + "_" + name.substr(4)};
  return {"obj_" + at.name + "_" + (is_scene(name) ? "clk_" + scene_name(at, name) : name)};
}

// The suffix of a second use and the number of a part both disappear: use_key_2 gives inv_key, and
// get_symbol14 to get_symbol44 all give inv_symbol44, because the first digit is overwritten with
// the second.
string inventory_item(const string& element) {
  string x = element.substr(4);
  if (is(element, "use_") && x.ends_with("_2")) x.resize(x.size() - 2);
  if (const size_t digit = part(x)) x[digit - 1] = x[digit];
  return "inv_" + x;
}

std::vector<string> lack(const Site& at, const Element& e) {
  return words(find(e.steps, feedback_remark, usual_remark(at, e).c_str()));
}

bool scene_is_playing() { return !playing->empty() && !cmn::IsEventDone(*playing); }

void accomplish(const At& at, const Element& e, std::function<void()> end) {
  // Shared between the two handlers: fly fills it while the steps play, and over reads it at the
  // end.
  const auto taken = std::make_shared<std::vector<string>>();
  const auto fly = [taken](const string& other) {
    taken->push_back(other);
    if (!is_item(other)) return;
    modules::CallAnywhere(other + "_inv");
    cmn::GetItem();
  };
  const auto over = [&e, taken, end = std::move(end)] {
    if (cmn::IsEventDone(e.name)) return;  // a close-up closed in mid-show has begun it again; the first end counts
    // All events are set before the first handler runs, so a handler or joint that asks finds the
    // whole group done. When use_box takes get_ring, get_ring_inv has run during the steps; then
    // come get_ring_end, use_box_end, use_box_then and get_ring_then.
    cmn::SetEventDone(e.name);
    for (const auto& other : *taken) cmn::SetEventDone(other);
    // An item is closed with _end rather than its bare name, whose subscribers would run _inv and
    // add it a second time.
    for (const auto& other : *taken) cmn::CallEventHandler(is_item(other) ? other + "_end" : other);
    end();
    for (const auto& other : *taken) follow(other);
  };
  perform(lists(*at, e, &Element::steps), over, fly);
}

string prize(const Site& at) {
  const string node = "obj_" + at.name + "_win";
  return scene::exists(node) ? node : "spr_" + at.name + "_win";
}

void add_item(const string& item, const string& object, const string& turns_into) {
  interface::InventoryItemAdd(item, object, turns_into);
  scene::set(item, {.draggable = !scene::exists("deploy_" + item)});  // an item that opens is used from within
}

std::function<void()> by_name(const string& module, const string& operation) {
  // Keeps only copies of the two names, and looks the handler up when it is called.
  return [module, operation] { modules::Call(module, operation); };
}

void on_hover(const string& object, Cursor cursor) {
  scene::set(object, {.enter = [cursor] { common_impl::SetCursor(cursor); }, .leave = forget_hover});
}

void add(Module& m, const At& at, const Element& e) {
  const string name = e.name;
  m[name + "_end"] = [at, &e] { end(*at, e); };
  m[name + "_then"] = [at, &e] { perform(lists(*at, e, &Element::then), next_scene); };
  // The two collectible kinds come before get_, with which their names begin as well.
  if (is(name, RARE)) {
    // sizeof counts the closing null as well, so one less is the length of the prefix:
    // get_collect_item_7 gives 7.
    m[name] = [number = atoi(e.name + sizeof RARE - 1)] { common_impl::GetCollectItem(number); };
  } else if (is(name, PIECE)) {
    m[name] = [piece = object(*at, e), name] {
      common_impl::PlayEffectHO(piece, [name] { cmn::CallEventHandler(name); });
      common_impl::GetCollect2Done(name);
    };
  } else if (is(name, "get_")) {
    m[name] = [at, &e] { at_once(*at, e); };
    m[name + "_inv"] = [at, &e] { get_inv(*at, e); };
  } else if (is(name, "beg_")) {
    m[name] = [at, &e] { at_once(*at, e); };
  } else if (is(name, "use_")) {
    m[name] = [at, &e] { return take_drop(use(at, e)); };
    m[name + "_inv"] = [&e] { use_inv(e); };
    m[name + "_beg"] = [at, &e] { use_beg(*at, e); };
    m["feedback_" + name] = [at, &e] { feedback_use(*at, e); };
  } else if (is(name, "clk_")) {
    m[name] = [at, &e] { click(at, e); };
    m[name + "_beg"] = [pressed = object(*at, e)] { scene::remove(pressed); };
  } else if (is(name, "see_")) {
    m[name] = [at, &e] { see(at, e); };
  } else if (is(name, "dlg_")) {
    m[name] = [at, &e] { talk(at, e); };
  }
}

void bind(const At& at, const Element& e) {
  const string name = e.name;
  const auto subscribe = [&](const string& event, const char* operation, const string& room) {
    cmn::AddSubscriber(event, by_name(at->module, name + operation), room);
  };
  if (is_collectible(name)) {
    bind_spots(*at, e, name, {});  // no cursor gives them away
  } else if (is(name, "get_")) {
    bind_spots(*at, e, name, CURSOR_GET);
    if (at->way.where == Hint::SCREEN)
      add_hint(*at, e, Hint::CLICK).use_place = object(*at, e);
    else
      add_hint(*at, e, Hint::GET).get_obj = item_picture(*at, e);
    subscribe(name, "_inv", common::INSTANT);
    subscribe_end(at, e, name + "_end");
  } else if (is(name, "use_")) {
    bind_spots(*at, e, "feedback_" + name, CURSOR_USE);
    Hint& h = add_hint(*at, e, Hint::USE);
    h.inv_obj = inventory_item(name);
    h.use_place = object(*at, e);
    // The bare name does all three at once, while use sends _inv, _beg and _end one by one, so
    // that the steps can play between clearing the spot and settling.
    subscribe(name, "_beg", at->screen);
    subscribe(name, "_inv", common::INSTANT);
    subscribe(name + "_inv", "_inv", at->screen);
    subscribe(name + "_beg", "_beg", at->screen);
    subscribe_end(at, e, name + "_end");
  } else if (is(name, "clk_")) {
    bind_spots(*at, e, name, CURSOR_HAND);
    add_hint(*at, e, Hint::CLICK).use_place = object(*at, e);
    subscribe(name + "_beg", "_beg", at->screen);
    subscribe_end(at, e, name + "_end");
  } else if (is_scene(name)) {
    bind_scene(*at, e);
  }
  subscribe_end(at, e, name);
  if (device::developer_build()) cmn::AddSubscriber(name + "_forced", [at, &e] { force_along(*at, e); });
}

void check(const Site& at, const Element& e) {
  const string name = e.name, screen = at.module;
  check(e.steps, screen);
  check_passing(e.then, screen);
  // Leaving belongs in the follow-ups, which run after the event is set.
  if (has(e.steps, go) || has(e.steps, next_chapter)) slip(screen, name + " would leave before it is done");
  if (is_collectible(name)) return check_objects(screen, object(at, e));
  check_elements(screen, e.name);
  if (is_joint(e)) {
    for (const auto& member : words(e.name))
      if (!modules::Has(screen, member + "_end")) slip(screen, "no element " + member + " to join");
    return;
  }
  if (!modules::Has(screen, name) && !is(name, "opn_") && !is(name, "win_")) slip(screen, "no such kind: " + name);
  const auto& rows = game::chapter.progress_names;
  // Names without a row were reported by the check of the steps above. Here only the order counts:
  // the row of what is needed must come before this element's.
  for (const auto& first : words(find(e.steps, needs)))
    if (std::count(rows.begin(), rows.end(), first)) check_elements(screen, first.c_str(), name);
  if (is_item(name) || is(name, "use_")) check_objects(screen, inventory_item(name));
  if (is(name, "use_")) {
    if (!has(e.steps, feedback_remark)) check_remark(screen, usual_remark(at, e));
    if (!scene::handler(inventory_item(name), &scene::Change::drop)) slip(screen, "no drop leads to " + name);
  }
  if (is(name, "dlg_")) {
    check_objects(screen, name + " " + e.talk.away);
    check_text(screen, "str_" + name.substr(4) + "_1");
    for (const auto& speaker : words(e.talk.speakers)) check_text(screen, "str_character_" + speaker);
    if (*e.talk.speakers && std::ssize(words(e.talk.speakers)) != common_impl::DialogLines(e.name + 4))
      slip(screen, name + " hasn't one speaker for each line");
    // Without videos there is nothing to look for; otherwise one line with its vid_ object is
    // enough, and lines without one go unreported.
    bool filmed = !*e.talk.videos;
    for (int line = common_impl::DialogLines(e.name + 4); line > 0; --line)
      filmed |= scene::exists(string("vid_") + e.talk.videos + "_" + std::to_string(line) + "_voc");
    if (!filmed) slip(screen, string("no videos ") + e.talk.videos);
    check_passing(e.talk.gesture, screen);
  }
}

}  // namespace content
