#pragma once  // The hint in a hidden-object scene: a pulsing pointer on each object that the hint is about.
#include <string>

#include "platform/scene.h"

namespace int_effects {

void Init();

}

namespace int_effects_impl {

void HoHintShowAnim(const std::string& object, scene::Point at, bool in_item_panel);

}
