#pragma once  // Recorded sounds: the .ogg and .wav files among the assets. They are decoded piece by piece, as they
              // play.
#include <sndfile.h>

#include <memory>
#include <string>
#include <vector>

namespace host {

struct Recording {
  std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> file;
  int rate, channels;
  double seconds;

  // The next few samples, of all channels by turns. None: it is over, and with `again` it never is.
  std::vector<float> next(bool again);
};

// Nothing: there is none under that path, or it can't be read. That is a warning.
std::unique_ptr<Recording> open_recording(const std::string& path);
// How long the game waits for its end, whether it can be heard or not. 0 where none can be opened.
double recorded_seconds(const std::string& path);

}  // namespace host
