#pragma once  // Films.
#include <functional>
#include <string>

namespace common_impl {

struct Film {
  std::function<void(bool skipped)> skip_func = {};  // follows a skip in place of the end
  double skip_time = 3;                              // until it can be skipped
  bool block_input = true;                           // else the room takes presses meanwhile
};
void PlayDialogVideo(const std::string& video, std::function<void(bool skipped)> end, const Film& = {});

}  // namespace common_impl
