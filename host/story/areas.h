#pragma once  // The areas of the screen that the widgets keep for themselves: docs/areas.md.
#include <string>

namespace host {

// Throws a Failure when the middle of a thing of a screen, a close-up or an item's own view lies in one of them,
// whether the widget is out at the moment or not.
void keep_clear_of_areas(const std::string& name);

}  // namespace host
