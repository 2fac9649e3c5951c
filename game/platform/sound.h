#pragma once  // Sounds, by path without extension, on four channels.
#include <functional>
#include <string>

namespace sound {

enum class Channel { EFFECTS, AMBIENCE, MUSIC, VOICE };
struct Playback {
  bool loop = false;
  double fade_in = 0;
  std::function<void()> end = {};
};

void play(Channel, const std::string& path, const Playback& = {});
void stop(const std::string& path, double fade_out = 0);  // all that play it; no end is reported
void pause(const std::string& path, bool);
void pause_all(bool);
double volume(Channel);  // 0 to 1
void set_volume(Channel, double);
bool has_device();

}  // namespace sound
