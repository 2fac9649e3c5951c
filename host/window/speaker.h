#pragma once  // Lets the game's sounds be heard. Where no file lies under a path, a tone stands in: tones.h.
#include <SDL2/SDL_mixer.h>

#include <array>
#include <atomic>
#include <string>
#include <vector>

#include "platform/sound.h"

namespace host {

class Speaker {
 public:
  Speaker();
  ~Speaker();
  Speaker(const Speaker&) = delete;

  bool works() const { return open; }  // false: the machine has no sound, and nothing is heard
  void play(int number, sound::Channel, const std::string& path, bool loop, double fade_in);
  void stop(int number, double fade_out);
  void pause(int number, bool);
  void hold(bool);  // all of them, whether paused or not
  void set_volume(sound::Channel, double);

 private:
  int track_of(int number) const;  // of the mixer; -1: it plays no more

  bool open = false;
  std::array<std::atomic<double>, 4> volumes = {1, 1, 1, 1};
  struct Track {
    int number = 0;
    bool paused = false;
  };
  std::array<Track, 48> tracks;
  std::vector<Sint16> zeros;
  Mix_Chunk* silence = nullptr;  // made of them
};

}  // namespace host
