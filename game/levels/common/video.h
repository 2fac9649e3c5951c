#pragma once  // Films.
#include <functional>
#include <string>

namespace common_impl {

void PlayDialogVideo(const std::string& video, std::function<void(bool skipped)> end);

}  // namespace common_impl
