#include "content/steps.h"

#include <sstream>

#include "interface/int_lock.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/touch/port.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"

namespace content {

using Then = std::function<void()>;

std::vector<std::string> words(Names names) {
  std::vector<std::string> all;
  std::istringstream text(names);
  for (std::string word; text >> word;) all.push_back(word);
  return all;
}

bool done(Names elements) {
  for (const auto& e : words(elements))
    if (!cmn::IsEventDone(e)) return false;
  return true;
}

Names find(const Steps& steps, Verb verb) {
  for (const Step& s : steps)
    if (s.verb == verb) return s.what.names;
  return "";
}

namespace {

// An element stands for the object that the player presses for it.
std::string object_of(const std::string& name) {
  const auto h = common_impl::hint->find(name);
  if (h == common_impl::hint->end()) return name;
  const std::string object = h->second.get_obj.empty() ? h->second.use_place : h->second.get_obj;
  return object.substr(0, object.rfind("_focus"));  // a hint points at what lights up there
}

void reach(const std::string& name, bool on) {
  const std::string object = object_of(name);
  scene::set(object, {.visible = on, .active = on, .input = on});
  if (object.starts_with("spr_")) scene::set("gfx" + object.substr(3), {.active = on});
  if (object.starts_with("grm_")) (on ? port::GrmEventLightOn : port::GrmEventLightOff)(object + "_focus");
}

const char* sound_register(const std::string& path) { return path.find("/voc/") == path.npos ? "sfx" : "voc"; }

void play_movie(const std::vector<std::string>& names, const Then& end) {
  const std::vector<std::string> sounds(names.begin() + 1, names.end());
  for (const auto& s : sounds) common_impl::PlayAudio(sound_register(s), s);
  const bool locked = int_lock::IsLocked();
  cmn::Lock(false);  // or the skip button couldn't be pressed
  common_impl::PlayDialogVideo(names[0], [=](bool skipped) {
    if (skipped)
      for (const auto& s : sounds) common_impl::StopAudio(sound_register(s), s, .2);
    cmn::Lock(locked);
    end();
  });
}

// What stays is set alike in play and in the replay.
void set(Verb verb, const What& what) {
  const auto names = words(what.names);
  if (verb == picture) return scene::set(names[0], {.picture = names[1]});
  for (const auto& n : names) switch (verb) {
      case show: scene::set(n, {.opacity = 1, .visible = true, .active = true}); break;
      case hide: scene::set(n, {.opacity = 0}); break;
      case last: scene::set(n, {.opacity = 1, .visible = true, .active = true, .frame = 500}); break;
      case open:
      case shut: reach(n, verb == open); break;
      case gone:
        if (n.starts_with("grm_")) port::GrmEventLightOff(n + "_focus");
        scene::remove(n);
        break;
      default: break;
    }
}

void play(const Step* s, const Step* stop, const Then& end) {
  for (; s != stop; ++s) {
    const Then rest = [next = s + 1, stop, end] { play(next, stop, end); };
    const auto names = words(s->what.names);
    switch (s->verb) {
      case clip:
        for (const auto& n : names) {
          scene::set(n, {.opacity = 1, .visible = true, .active = true});
          scene::play(n, &n == &names.back() ? rest : Then());
        }
        return;
      case movie: return play_movie(names, rest);
      case wait: return motion::Wait(s->seconds, rest);
      case when:
      case unless:
        if (done(s->what.names) != (s->verb == when)) break;
        return play(s->steps.begin(), s->steps.end(), rest);
      case fade:
        for (const auto& n : names) motion::Fade(n, 0, s->seconds);
        break;
      case sound:
        for (const auto& n : names) common_impl::PlayAudio(sound_register(n), n);
        break;
      case remark: common_impl::ShowBbt(names[0]); break;
      case goal:
        interface::KeyTaskDone();
        interface::KeyTaskAdd(names[0]);
        break;
      case tutorial: common_impl::TutorialShow(names[0]); break;
      case take:
        for (const auto& n : names) modules::CallAnywhere(n);
        break;
      case go: return cmn::GotoRoom(names[0]);
      case run: s->what.call(); break;
      default: set(s->verb, s->what);
    }
  }
  if (end) end();
}

}  // namespace

void play(const Steps& steps, Then end) { play(steps.begin(), steps.end(), end); }

void settle(const Steps& steps) {
  for (const Step& s : steps) switch (s.verb) {
      case clip: set(last, s.what); break;
      case fade: set(hide, s.what); break;
      case when:
      case unless:
        if (done(s.what.names) == (s.verb == when)) settle(s.steps);
        break;
      default: set(s.verb, s.what);
    }
}

void check(const Steps& steps) {
  for (const Step& s : steps) {
    check(s.steps);
    if (s.verb > clip && s.verb != feedback && s.verb != feedback_stays) continue;
    for (const auto& n : words(s.what.names))
      if (n.find('/') == n.npos && !scene::exists(object_of(n))) device::warn("content names no object: " + n);
  }
}

}  // namespace content
