// The game as a player gets it.
#include "host/window/command_line.h"

int main(int count, char** arguments) { return host::run(count, arguments, {{"assets", "assets"}}); }
