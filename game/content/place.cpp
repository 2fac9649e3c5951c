#include "content/site.h"

namespace content {

using common_impl::Hint;
using std::string;

namespace {

bool is(const string& name, const char* kind) { return name.starts_with(kind); }
bool is_piece(const string& name) { return is(name, "get_collect2_item_"); }
bool is_rare(const string& name) { return is(name, "get_collect_item_"); }

// Two digits make a part: get_symbol24 is the second of the four parts of inv_symbol44.
size_t part(const string& name) {
  const size_t last = name.find_last_of("0123456789");
  return last != name.npos && last > 0 && isdigit(name[last - 1]) ? last : 0;
}

string inventory_item(const string& element) {
  string x = element.substr(4);
  if (is(element, "use_") && x.ends_with("_2")) x.resize(x.size() - 2);
  if (const size_t last = part(x)) x[last - 1] = x[last];
  return "inv_" + x;
}

string object(const Site& at, const string& element) {  // what the player presses
  if (is(element, "get_")) return "spr_" + at.place + "_" + element.substr(4);
  if (is(element, "see_") || is(element, "dlg_")) {
    const string x = element.substr(4), where = at.place + "_";
    return "obj_" + where + "clk_" + x.substr(x.starts_with(where) ? where.size() : 0);
  }
  return "obj_" + at.place + "_" + element;
}

void sound(const Site& at, const string& name) {
  if (name != "-") common_impl::PlayAudio("sfx", at.level + "/sfx/aud_" + name);
}

void follow(const Site& at, const Element& e) { modules::Call(at.module, string(e.name) + "_then"); }

// ---- get_

void get(const Site& at, const Element& e) {
  cmn::SetEventDone(e.name);
  cmn::CallEventHandler(e.name);
  cmn::GetItem();
  follow(at, e);
}

string prize(const Site& at) { return "spr_" + at.place + "_win"; }  // of a search; an item without a picture here

void get_inv(const Site& at, const Element& e) {
  const string name = e.name, x = name.substr(4), item = inventory_item(name);
  bool whole = true;
  if (const size_t last = part(name)) {
    int found = 0;
    const int parts = name[last] - '0';
    for (int n = 1; n <= parts; ++n) {
      string other = name;
      other[last - 1] = char('0' + n);
      found += cmn::IsEventDone(other);
    }
    whole = found == parts;
    scene::set("spr_" + x, {.opacity = 1});
    for (const char* counter : {"", "_num"}) scene::set("anm_" + item.substr(4) + counter, {.frame = found});
  }
  const string picture = object(at, name);
  add_item(item, scene::exists(picture) ? picture : prize(at), find(e.steps, flight));
  if (!whole) scene::set(item, {.draggable = false});
}

// ---- use_

bool use(const At& at, const Element& e) {
  const string name = e.name, item = inventory_item(name);
  if (!done(find(e.steps, needs))) return false;
  if (!at->gate.empty() && cmn::ApplyObj(item, at->gate))
    return scene::handler(at->gate, &scene::Change::press)(), true;
  if (!at->dropped(item, object(*at, name))) return false;
  cmn::CallEventHandler(name + "_inv");
  cmn::CallEventHandler(name + "_beg");
  cmn::Lock(true);
  sound(*at, *e.sound ? e.sound : "use_" + item.substr(4) + "_" + at->sounds);
  play(e.steps, [at, &e, name] {
    cmn::Lock(false);
    cmn::SetEventDone(name);
    cmn::CallEventHandler(name + "_end");
    follow(*at, e);
  });
  return true;
}

void use_inv(const string& name) {  // an item used twice leaves with the second use
  const string other = name.ends_with("_2") ? name.substr(0, name.size() - 2) : name + "_2";
  if (!common_impl::hint->contains(other) || cmn::IsEventDone(other))
    interface::InventoryItemRemove(inventory_item(name));
}

void feedback_use(const Site& at, const Element& e) {
  common_impl::ShowBbt("bbt_" + at.place + "_" + e.name);
  string heard = e.name;
  if (heard.ends_with("_2")) heard.erase(heard.size() - 2, 1);
  sound(at, "qz_" + heard);
  auto resting = words(*find(e.steps, feedback) ? find(e.steps, feedback) : find(e.steps, feedback_stays));
  if (resting.empty()) return;
  const string played = resting.back();
  resting.pop_back();
  for (const auto& r : resting) scene::set(r, {.opacity = 0});
  scene::set(played, {.opacity = 1});
  cmn::Lock(true);
  scene::play(played, [resting, played] {
    cmn::Lock(false);
    for (const auto& r : resting) scene::set(r, {.opacity = 1, .frame = 0});
    scene::set(played, {.opacity = double(resting.empty()), .frame = 0});
  });
}

// ---- clk_, see_, dlg_

void act(const At& at, const Element& e, const string& ended) {
  cmn::Lock(true);
  play(e.steps, [at, &e, ended] {
    cmn::Lock(false);
    cmn::SetEventDone(e.name);
    cmn::CallEventHandler(ended);
    follow(*at, e);
  });
}

void click(const At& at, const Element& e) {
  const string name = e.name;
  cmn::CallEventHandler(name + "_beg");
  sound(*at, *e.sound ? e.sound : at->screen == "instant" ? name : name + "_" + at->sounds);
  act(at, e, name + "_end");
}

void see(const At& at, const Element& e) {  // a movie brings its own sounds
  if (*find(e.steps, clip)) sound(*at, *e.sound ? e.sound : e.name);
  act(at, e, e.name);
}

void talk(const At& at, const Element& e) {
  const string name = string(e.name).substr(4);  // lobby_jessica_1
  const string who = name.substr(at->place.size() + 1);
  const int lines = common_impl::DialogLines(name);
  common_impl::DialogCharacterStart({who, lines, words(e.talk.away), words(e.talk.speakers),
                                     [&e, lines](int line) {
                                       if (line != lines || !e.talk.gesture.size()) return;
                                       cmn::Lock(true);
                                       play(e.talk.gesture, [] { cmn::Lock(false); });
                                     },
                                     [at, &e] {
                                       cmn::CallEventHandler(e.name);
                                       follow(*at, e);
                                     }});
}

// ---- What stays, of every element

void end(const Site& at, const Element& e) {
  const string name = e.name;
  if (is_rare(name))
    scene::remove("obj_" + at.place + "_collect");
  else if (is_piece(name))
    scene::remove(object(at, name));
  else if (!cmn::IsEventDone(name))
    return;  // a puzzle that was only begun is rebuilt, too
  if (is(name, "get_")) scene::remove("gfx" + object(at, name).substr(3));
  if (is(name, "clk_") || is(name, "see_") || is(name, "dlg_"))
    for (const char* twin : {"", "_focus"}) scene::remove(object(at, name) + twin);
  settle(e.steps);
  if (!is_rare(name)) at.changed();  // which would close what the player opens while it flies
}

}  // namespace

void add_item(const string& item, const string& picture, const string& turns_into) {
  interface::InventoryItemAdd(item, picture, turns_into);
  scene::set(item, {.draggable = !scene::exists("deploy_" + item)});  // an item that opens is used from within
}

std::function<void()> by_name(const string& module, const string& operation) {
  return [module, operation] { modules::Call(module, operation); };
}

void add(Module& m, const At& at, const Element& e) {
  const string name = e.name;
  m[name + "_end"] = [at, &e] { end(*at, e); };
  m[name + "_then"] = [at, &e] { play(e.then, at->next); };
  if (is_rare(name))
    m[name] = [n = atoi(name.c_str() + 17)] { common_impl::GetCollectItem(n); };
  else if (is_piece(name))
    m[name] = [picture = object(*at, name), name] {
      common_impl::PlayEffectHO(picture, [name] { cmn::CallEventHandler(name); });
      common_impl::GetCollect2Done(name);
    };
  else if (is(name, "get_")) {
    m[name] = [at, &e] { get(*at, e); };
    m[name + "_inv"] = [at, &e] { get_inv(*at, e); };
  } else if (is(name, "use_")) {
    m[name] = [at, &e] { return use(at, e); };
    m[name + "_inv"] = [name] { use_inv(name); };
    m[name + "_beg"] = [spot = object(*at, name), &e] {
      scene::remove(spot);
      for (const auto& n : words(find(e.steps, feedback))) scene::remove(n);
    };
    m["feedback_" + name] = [at, &e] { feedback_use(*at, e); };
  } else if (is(name, "clk_")) {
    m[name] = [at, &e] { click(at, e); };
    m[name + "_beg"] = [spot = object(*at, name)] { scene::remove(spot); };
  } else if (is(name, "see_"))
    m[name] = [at, &e] { see(at, e); };
  else if (is(name, "dlg_"))
    m[name] = [at, &e] { talk(at, e); };
}

void bind(const Site& at, const Element& e) {
  const string name = e.name, pressed = object(at, name);
  const auto subscribe = [&](const string& event, const char* part, const string& room) {
    cmn::AddSubscriber(event, by_name(at.module, name + part), room);
  };
  const auto lasting = [&](const string& event) {
    subscribe(event, "_end", at.screen);
    for (const Step& s : e.steps) {
      if (s.verb == in)
        cmn::AddSubscriber(
            event,
            [&s, name] {
              if (cmn::IsEventDone(name)) settle(s.steps);
            },
            s.what.names);
      if (s.verb == leave)
        cmn::AddSubscriber(
            event,
            [&s] {
              for (const auto& place : words(s.what.names)) common_impl::LockMapRoom(place, true);
            },
            "instant");
    }
  };
  const auto hint = [&](Hint::Type type) -> Hint& {
    auto& h = common_impl::hint[name] = at.way;
    h.type = type;
    return h;
  };

  if (is_rare(name))
    scene::set("spr_" + at.place + "_collect_item", {.press = by_name(at.module, name)});
  else if (scene::exists(pressed) || is(name, "use_") || (is(name, "get_") && !scene::exists(prize(at))))
    scene::set(pressed, {.press = by_name(at.module, (is(name, "use_") ? "feedback_" : "") + name)});

  if (is(name, "get_") && !is_rare(name) && !is_piece(name)) {
    if (at.screen.starts_with("mg_"))
      hint(Hint::CLICK).use_place = pressed;
    else
      hint(Hint::GET).get_obj = pressed;
    subscribe(name, "_inv", "instant");
  } else if (is(name, "use_")) {
    auto& h = hint(Hint::USE);
    h.inv_obj = inventory_item(name);
    h.use_place = pressed;
    subscribe(name, "_beg", at.screen);
    subscribe(name, "_inv", "instant");
    subscribe(name + "_inv", "_inv", at.screen);
    subscribe(name + "_beg", "_beg", at.screen);
    lasting(name + "_end");
  } else if (is(name, "clk_")) {
    hint(Hint::CLICK).use_place = pressed;
    subscribe(name + "_beg", "_beg", at.screen);
    lasting(name + "_end");
  } else if ((is(name, "see_") || is(name, "dlg_")) && scene::exists(pressed)) {
    scene::set(pressed + "_focus", {.press = by_name(at.module, name)});
    scene::set(pressed, {.enter = [pressed] { common_impl::GateMouseEnter(CURSOR_DIALOG, "", pressed); },
                         .leave = [pressed] { common_impl::GateMouseLeave(pressed); }});
    hint(Hint::CLICK).use_place = pressed + "_focus";
  }
  lasting(name);
}

// Out of the middle of another object, to its own place and size.
static void grow_from(const string& object, const string& small, double seconds, scene::Handler end) {
  const auto to = scene::get(object);
  if (!to) return end();
  const scene::Point from = scene::position_in(small, scene::parent(object));
  using scene::Channel;
  scene::set(object, {.opacity = 1, .visible = true, .active = true});
  scene::animate(object, Channel::POSITION, {{0, 0, from.x, from.y}, {seconds, 3, to->x, to->y}},
                 {.end = std::move(end)});
  scene::animate(object, Channel::SCALE, {{0, 0, 0}, {seconds, 3, to->scale_x}});
}

void stir(Names clip, Names sound) {
  cmn::Lock(true);
  common_impl::PlayAudio("sfx", sound);
  scene::play(clip, [] { cmn::Lock(false); });
}

void note(Module& m, Names click, Names small, Names big, Names closing) {
  const string name = click, from = small, to = big;
  m[name] = [=] {
    if (!cmn::IsEventDone(name)) {
      cmn::SetEventDone(name);
      cmn::CallEventHandler(name);
    }
    common_impl::NoteScale(from, to);
  };
  m["Init"].then([=, module = m.name] {
    scene::set(from, {.press = [=] { common_impl::NoteScale(from, to); }});
    scene::set(to, {.press = by_name(module, name)});
    common_impl::hint[name].use_place = from;
  });
  m[closing].then([=] {
    if (common_impl::IsNoteOpen()) common_impl::NoteScaleClose(from, to);
  });
}

void enlarge(Module& m, Names get, Names small, Names large, Names sound, Names said) {
  const string element = get, from = small, to = large, path = sound, remark = said;
  m["Init"].then([=] {
    common_impl::hint[element].get_obj = from;
    scene::set(from, {.press = [=] {
                 cmn::Lock(true);
                 common_impl::PlayAudio("sfx", path);
                 common_impl::hint[element].get_obj = to;
                 scene::set(from, {.input = false});
                 scene::set(to, {.input = true});
                 motion::Fade(from, 0, .3);
                 grow_from(to, from, .3, [=] {
                   cmn::Lock(false);
                   if (!remark.empty()) common_impl::ShowBbt(remark);
                 });
               }});
  });
}

void bind_exit(const string& screen, const string& location) {
  const string gate = "grm_" + screen + "_" + location;
  scene::set(gate, {.press = [=] { replay() ? common::LevelSwitch("menu", "extra") : cmn::GotoRoom("rm_" + location); },
                    .enter = [=] { common_impl::GateMouseEnter(CURSOR_DOWN, replay() ? "extra" : location, gate); },
                    .leave = [=] { common_impl::GateMouseLeave(gate); }});
}

}  // namespace content
