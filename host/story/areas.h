#pragma once  // The areas of the screen that the widgets keep for themselves: docs/areas.md.
#include "host/story/hand.h"

namespace host {

// Throws a Failure when the middle of a thing of a screen, a close-up or an item's own view lies in one of them,
// whether the widget is out at the moment or not. Else gives the place back. A point that a story spells out is its own
// affair.
Place clear_of_areas(const Place&);

}  // namespace host
