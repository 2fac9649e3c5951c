#pragma once  // The search at the lobby's window: turning the rings joins the parts that are to be found.
#include "content/search.h"

namespace lobbyext {

extern const content::Search WINDOW;
void add_rings(Module&);
void turn_rings_back();

}  // namespace lobbyext
