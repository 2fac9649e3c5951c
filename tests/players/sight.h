#pragma once  // Where on the screen a thing is seen: there people press.
#include <string>

#include "host/scene/tree.h"

namespace players {

scene::Rect seen(const host::Object&);     // what it draws and no frame cuts off; a point, if it draws nothing
scene::Rect touched(const host::Object&);  // where it takes a press, if nothing lies over it
scene::Point middle(const scene::Rect&);
std::string pressed_at(scene::Point);  // the thing that lies on top; "" if there is none
bool is_ground(
    const host::Object&);  // a location or view itself: a press that reaches nothing else brings a word at most

}  // namespace players
