#pragma once  // When and how a thing is seen, as the words of its look say it: "halo:gold pulses during".
#include <string>

#include "host/scene/tree.h"

namespace host {

enum Stage { BEFORE = 1, DURING = 2, AFTER = 4 };  // of a clip
Stage stage_of(const Object& animation);
int stage_named(const std::string& word);  // 0: none
bool is_light(const std::string& word);    // that only falls on things

}  // namespace host
