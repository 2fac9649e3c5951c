#pragma once  // How long a recorded sound lasts: the game waits for its end, whether it can be heard or not.
#include <string>

namespace host {

double recorded_seconds(const std::string& path);  // of the .ogg or .wav file there; 0: there is none

}
