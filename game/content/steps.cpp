#include <algorithm>
#include <string_view>
#include <utility>

#include "content/script.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/touch/port.h"
#include "levels/common/tutorial.h"
#include "levels/common/under_way.h"
#include "platform/texts.h"
#include "shared/interface/hud.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/motion.h"

namespace content {

using std::string;
using Then = std::function<void()>;

namespace {

constexpr int LAST_FRAME = 500;  // past the end of any clip
constexpr double SOUND_FADE = .2;

bool is_condition(const Step& s) { return s.verb == when || s.verb == unless; }
bool holds(const Step& s) { return done(s.what.names) == (s.verb == when); }

void walk(const Steps& steps, const Visit& visit) {
  for (const Step& s : steps)
    if (!is_condition(s))
      visit(s);
    else if (holds(s))
      walk(s.steps, visit);
}

// ---- What stays

void reach(const string& name, bool on) {
  const string object = object_of(name);
  scene::set(object, {.visible = on, .active = on, .input = on});
  if (object.starts_with("spr_")) scene::set("gfx" + object.substr(3), {.active = on});
  if (object.starts_with("grm_")) (on ? port::GrmEventLightOn : port::GrmEventLightOff)(object + "_focus");
}

void bring(const Clip& c) {
  scene::set(c.object, {.opacity = 1, .visible = true, .active = true});
  if (!c.name.empty()) scene::set(c.object, {.clip = c.name});
}

void set_one(Verb verb, const string& name) {
  const Clip c(name);
  switch (verb) {
    case show:
    case appear: return bring(c);
    case hide:
    case fade: return scene::set(name, {.opacity = 0});
    case last:
    case meanwhile:
    case clip: bring(c); return scene::set(c.object, {.playing = false, .frame = LAST_FRAME});
    case loop: bring(c); return scene::set(c.object, {.playing = true});
    case open:
    case shut: return reach(name, verb == open);
    case gone:
      if (name.starts_with("grm_")) port::GrmEventLightOff(name + "_focus");
      return scene::remove(name);
    // clang-format off
    // `set` sees to a picture. The others leave nothing on view; the compiler asks for each new verb.
    case picture:
    case movie: case content::wait: case sound: case sound_loop: case sound_off: case remark: case goal: case tutorial:
    case camera: case take: case go: case next_chapter: case run: case when: case unless: case in:
    case give: case lose: case leave: case reopen:
    case needs: case spot: case flight: case keep: case refuse: case early:
    case feedback: case feedback_stays: case resting: case feedback_sound: case feedback_remark: return;
      // clang-format on
  }
}

void set(const Step& s) {
  const auto names = words(s.what.names);
  if (s.verb == picture && !names.empty()) return scene::set(names[0], {.picture = names.size() > 1 ? names[1] : ""});
  for (const auto& name : names) set_one(s.verb, name);
}

// ---- What passes

const char* sound_register(const string& path) {
  return path.find("/voc/") != path.npos ? "voc" : path.find("/env/") != path.npos ? "env" : "sfx";
}

void play_clips(const std::vector<string>& names, const Then& end, const std::vector<string>& appearing = {}) {
  for (const auto& name : names) {
    const Clip c(name);
    if (!std::count(appearing.begin(), appearing.end(), c.object)) bring(c);
    scene::play(c.object, &name == &names.back() ? end : Then(), c.name);
  }
}

void play_movie(const std::vector<string>& names, const Then& end) {
  const std::vector<string> sounds(names.begin() + 1, names.end());
  for (const auto& s : sounds) common_impl::PlayAudio(sound_register(s), s);
  cmn::Lock(false);  // or the skip button couldn't be pressed
  common_impl::PlayDialogVideo(names[0], [=](bool skipped) {
    if (skipped)
      for (const auto& s : sounds) common_impl::StopAudio(sound_register(s), s, SOUND_FADE);
    end();
  });
}

void move_camera(std::span<const Shot> shots) {
  std::vector<scene::Key> scale = {{0, 0, 1}}, position = {{0, 0, 0, 0}};
  for (const Shot& shot : shots) {
    scale.push_back({shot.time, 0, shot.scale});
    position.push_back({shot.time, 0, shot.x, shot.y});
  }
  scene::animate(room::GetCurrent(), scene::Channel::SCALE, scale);
  scene::animate(room::GetCurrent(), scene::Channel::POSITION, position);
}

// After a chapter's last film its screen must not be seen again.
void black_out() { scene::set(room::GetCurrent(), {.tint = scene::Colour{0, 0, 0}}); }

void go_to(const string& screen) {
  if (screen == "rm_credits") {
    black_out();
    hud::StepBack(hud::ENDING, true);
  }
  cmn::GotoRoom(screen);
}

void end_chapter(const string& next) {
  black_out();
  common_impl::SetCursor(CURSOR_DEFAULT);
  CommonRecord& saved = game_data.current().common;
  saved.chapter = next;
  saved.currentroom = "";  // it begins in its own first room
  common::LevelSwitch(next);
}

// ---- What takes its time

struct Manner {
  bool locks = false;
  std::function<void(const string&)> taken = {};
};

void play_one(const Step& s, const string& name, const Manner& manner) {
  switch (s.verb) {
    case fade: return motion::Fade(name, 0, s.what.seconds);
    case appear:
      if (const auto was = scene::get(name); was && !was->visible) scene::set(name, {.opacity = 0});
      scene::set(name, {.visible = true, .active = true});
      return motion::Fade(name, 1, s.what.seconds);
    case meanwhile: return play_clips({name}, {});
    case sound:
    case sound_loop: return common_impl::PlayAudio(sound_register(name), name, {.loop = s.verb == sound_loop});
    case sound_off: return common_impl::StopAudio(sound_register(name), name, SOUND_FADE);
    case goal: interface::KeyTaskDone(); return interface::KeyTaskAdd(name);
    case tutorial: return void(common_impl::TutorialShow(name));
    case take:
      if (cmn::IsEventDone(name)) return;
      return manner.taken ? manner.taken(name) : void(modules::CallAnywhere(name));
    default: return set_one(s.verb, name);
  }
}

void play(const Step* s, const Step* stop, const Manner& manner, const Then& end) {
  std::vector<string> appearing;  // what plays as it appears isn't there at once
  for (; s != stop; ++s) {
    const Then rest = [next = s + 1, stop, manner, end] { play(next, stop, manner, end); };
    // The lock is one switch. Held only while a step waits, it is never taken from what the last step has begun.
    const auto held = [&](std::function<bool()> goes_on = {}) {
      return manner.locks ? under_way::Begin(rest, std::move(goes_on)) : rest;
    };
    const auto names = words(s->what.names);
    switch (s->verb) {
      case clip: return play_clips(names, held([last = names.back()] { return will_end(last); }), appearing);
      case movie: return play_movie(names, held());
      case wait: return motion::Wait(s->what.seconds, held());
      case when:
      case unless:
        if (!holds(*s)) break;
        return play(s->steps.begin(), s->steps.end(), manner, rest);
      case picture: set(*s); break;
      case remark: say(names); break;
      case camera: move_camera(s->what.shots); break;
      case go: return go_to(names[0]);
      case next_chapter: return end_chapter(names[0]);
      case run: s->what.call(); break;
      case appear: appearing.insert(appearing.end(), names.begin(), names.end()); [[fallthrough]];
      default:
        for (const auto& name : names) play_one(*s, name, manner);
    }
  }
  if (end) end();
}

}  // namespace

// ---- Reading

std::vector<string> words(Names names) {
  std::vector<string> all;
  for (std::string_view rest = names; !rest.empty();) {
    const size_t length = std::min(rest.find(' '), rest.size());
    if (length) all.emplace_back(rest.substr(0, length));
    rest.remove_prefix(std::min(length + 1, rest.size()));
  }
  return all;
}

bool done(Names elements) {
  const auto all = words(elements);
  return std::all_of(all.begin(), all.end(),
                     [](const string& e) { return cmn::IsEventDone(e) || (replay() && !common_impl::FindRecord(e)); });
}

void each(const Steps& steps, Verb verb, const Visit& visit) {
  walk(steps, [&](const Step& s) {
    if (s.verb == verb) visit(s);
  });
}

void every(const Steps& steps, Verb verb, const Visit& visit) {
  for (const Step& s : steps)
    if (s.verb == verb)
      visit(s);
    else if (is_condition(s))
      every(s.steps, verb, visit);
}

Names find(const Steps& steps, Verb verb, Names otherwise) {
  for (const Step& s : steps) {
    if (s.verb == verb) return s.what.names;
    if (!is_condition(s) || !has(s.steps, verb) || !holds(s)) continue;
    if (const Names within = find(s.steps, verb, nullptr)) return within;
  }
  return otherwise;
}

bool has(const Steps& steps, Verb verb) {
  bool any = false;
  every(steps, verb, [&](const Step&) { any = true; });
  return any;
}

Clip::Clip(const string& word) : object(word.substr(0, word.find(':'))) {
  if (object.size() < word.size()) name = word.substr(object.size() + 1);
}

string object_of(const string& name) {
  const auto h = common_impl::hint->find(name);
  if (h == common_impl::hint->end()) return name;
  const string object = h->second.get_obj.empty() ? h->second.use_place : h->second.get_obj;
  return object.substr(0, object.rfind("_focus"));  // a hint points at what lights up there
}

bool will_end(const string& step) {
  const Clip c(step);
  for (string name = c.object; !name.empty(); name = scene::parent(name))
    if (const auto o = scene::get(name); !o || !o->active) return false;  // it stands still for now
  const auto now = scene::get(c.object);
  return now->playing && (c.name.empty() || now->clip == c.name);
}

int variants(const string& text) {
  if (texts::has(text)) return 1;
  int count = 0;
  while (texts::has(text + "_" + std::to_string(count + 1))) ++count;
  return count > 1 ? count : 0;  // a single one is a text by itself, whose name ends in a number
}

// ---- Running

void play(const Steps& steps, Then end) { play(steps.begin(), steps.end(), {}, end); }
void perform(const Steps& steps, Then end) { play(steps.begin(), steps.end(), {.locks = true}, end); }

void perform(std::vector<const Steps*> lists, Then end, std::function<void(const string&)> taken) {
  if (lists.empty()) return end();
  const Steps& first = *lists.front();
  lists.erase(lists.begin());
  play(first.begin(), first.end(), {true, taken}, [=] { perform(lists, end, taken); });
}

void settle(const Steps& steps) { walk(steps, set); }

void settle_in(const Steps& steps, const string& screen) {
  each(steps, in, [&](const Step& s) {
    if (screen == s.what.names) settle(s.steps);
  });
}

void settle_everywhere(const Steps& steps) {
  walk(steps, [](const Step& s) {
    for (const auto& name : words(s.what.names)) {
      if (s.verb == leave || s.verb == reopen) common_impl::LockMapRoom(name, s.verb == leave);
      if (s.verb == give && !interface::InventoryHas(name)) interface::InventoryItemAdd(name);
      if (s.verb != lose) continue;
      interface::InventoryItemRemove(name);
      if (interface::GetCurrentInv() == "deploy_" + name) common_impl::HideDeployInv();
    }
  });
}

void say(const std::vector<string>& remark) {
  common_impl::ShowBbt(remark[0], variants(remark[0]), remark.size() > 1 ? remark[1] : "");
}

}  // namespace content
