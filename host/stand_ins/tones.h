#pragma once  // Stand-in sounds: what is heard while no file lies under a path. It follows from the words of the name.
#include <functional>
#include <string>

#include "platform/sound.h"

namespace host {

struct Tone {
  std::string kind;                  // "chime", "wind" ...; "" where nothing stands in: a voice
  double seconds = 0;                // when it is played once
  std::function<double(double)> at;  // -1 to 1, at so many seconds; any thread may ask
};

Tone tone_of(const std::string& path, sound::Channel, bool loop);

}  // namespace host
