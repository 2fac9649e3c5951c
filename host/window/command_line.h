#pragma once  // What the program does with its arguments: it plays the game in its window, or a story.
#include "host/session.h"

namespace host {

int run(int count, char** arguments, const Settings&);  // the arguments go before the settings; the exit status

}  // namespace host
