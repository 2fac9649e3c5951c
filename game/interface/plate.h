// Plates that slide in from the edge of the view with news, and leave by themselves. obj_<plate> is what moves.
#pragma once
#include <string>
#include <vector>

#include "platform/scene.h"

namespace plate {

inline constexpr double SLIDE_TIME = 0.6;

// Its time stands still as long as the pointer rests on it, and so does that of the others.
void Bind(const std::string& plate, std::function<void()> press, std::vector<std::string> others = {});
void Slide(const std::string& plate, double x, int curve, scene::Handler end = {}, double seconds = SLIDE_TIME);
void Stay(const std::string& plate, scene::Handler leave);  // some seconds

}  // namespace plate
