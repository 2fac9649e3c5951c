#pragma once  // The settings that all players share. The game changes them through device.h and sound.h.
#include <array>

namespace host {

struct Options {
  std::array<double, 4> volumes = {1, 1, 1, 1};  // by sound::Channel
  double gamma = 1;
  bool full_screen = false, wide_screen = false, system_cursor = false;
  int performance_mode = 0, consent = 0;
  bool waiting = false;  // the disk has refused them
};
Options& options();

}  // namespace host
