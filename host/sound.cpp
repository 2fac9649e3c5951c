// Which sounds play, and when they end. A window lets them be heard.
#include "platform/sound.h"

#include <algorithm>
#include <map>

#include "host/devices.h"
#include "host/recording.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/course.h"
#include "host/sound.h"
#include "host/store/options.h"
#include "platform/device.h"

namespace sound {

namespace {

constexpr double FADE_OF_A_RUN = 0.5;  // when all that plays has to make way at once

struct Playing {
  std::string path;
  std::function<void()> end;
  bool loop = false;
  bool paused = false, all_paused = false;  // for reasons of their own
  double left = 0;                          // seconds, at the time of `since`
  double since = 0;
  int timer = 0;
};
std::map<int, Playing> sounds;  // by the number that the devices know them by
int last = 0;

// Without a file a sound lasts as long as one of its kind would, so that who waits for its end goes on in time.
double length(Channel channel, const std::string& path) {
  if (const double seconds = host::recorded_seconds(path); seconds > 0) return seconds;
  switch (channel) {
    case Channel::EFFECTS: return 1;
    case Channel::VOICE: return 3;
    case Channel::MUSIC: return host::MUSIC_SECONDS;
    default: return 90;
  }
}

void go_on(int number, Playing& sound) {
  if (sound.loop) return;
  sound.since = host::now();
  sound.timer = host::after(sound.left, [number] {
    const auto ended = sounds.extract(number);
    if (ended.mapped().end) ended.mapped().end();
  });
}

void pause(int number, Playing& sound, bool Playing::*reason, bool on) {
  const bool was = sound.paused || sound.all_paused;
  sound.*reason = on;
  if (was == (sound.paused || sound.all_paused)) return;
  host::devices->pause_sound(number, on);
  if (!on) return go_on(number, sound);
  host::cancel(sound.timer);
  sound.left -= host::now() - sound.since;
}

void silence(int number, const Playing& sound, double fade_out) {
  host::cancel(sound.timer);
  host::devices->stop_sound(number, fade_out);
}

}  // namespace

void play(Channel channel, const std::string& path, const Playback& how) {
  if (host::hear) host::hear(path);
  host::devices->play_sound(++last, channel, path, how.loop, how.fade_in);
  Playing& sound = sounds[last];
  sound = {path, how.end, how.loop};
  sound.left = length(channel, path);
  go_on(last, sound);
}

void stop(const std::string& path, double fade_out) {
  std::erase_if(sounds, [&](const auto& entry) {
    if (entry.second.path != path) return false;
    silence(entry.first, entry.second, fade_out);
    return true;
  });
}

void pause(const std::string& path, bool on) {
  for (auto& [number, sound] : sounds)
    if (sound.path == path) pause(number, sound, &Playing::paused, on);
}

void pause_all(bool on) {
  for (auto& [number, sound] : sounds) pause(number, sound, &Playing::all_paused, on);
}

double volume(Channel channel) { return host::options().volumes[size_t(channel)]; }

void set_volume(Channel channel, double volume) {
  double& kept = host::options().volumes[size_t(channel)];
  kept = std::clamp(volume, 0.0, 1.0);
  host::devices->set_volume(channel, kept);
}

bool has_device() { return device::setting("audio") != "no" && host::devices->has_sound(); }

}  // namespace sound

std::function<void(const std::string&)> host::hear;

void host::reset_sounds() {
  for (const auto& [number, sound] : sound::sounds) sound::silence(number, sound, sound::FADE_OF_A_RUN);
  sound::sounds.clear();
}

bool host::playing(const std::string& path) { return all_playing().contains(path); }

std::set<std::string> host::all_playing() {
  std::set<std::string> paths;
  for (const auto& [number, sound] : sound::sounds) paths.insert(sound.path);
  return paths;
}
