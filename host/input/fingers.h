#pragma once  // Fingers on a touch screen. One is the pointer; two enlarge and move the level, while the game lets
              // them.
#include <cstdint>

#include "platform/scene.h"

namespace host {

using FingerId = std::int64_t;             // any number that tells it from the others on the screen
void finger_down(FingerId, scene::Point);  // scene coordinates, in all three
void finger_move(FingerId, scene::Point);
void finger_up(FingerId, scene::Point);

bool zoomable();      // two fingers may enlarge the view
void forbid_pinch();  // a new scene, until the game says otherwise

}  // namespace host
