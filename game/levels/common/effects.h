#pragma once  // The sparkle of an object that has been found.
#include <functional>
#include <string>

namespace common_impl {

// Lifts a found object over the interface and lets it sparkle within its outline; gives the sparkle, to be removed with
// it.
std::string SparkleOnTop(const std::string& object);
void PlayEffectHO(const std::string& object, std::function<void()> end = {});  // the same, and it is gone

}  // namespace common_impl
