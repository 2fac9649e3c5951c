#pragma once  // The secret room: four rooms of the hotel, a clock, and one way out.
#include <string>

namespace secretroom {
void Start(const std::string& parameter);
}
