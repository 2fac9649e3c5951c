#pragma once  // The game's window: it shows the scene tree, plays the sounds and hands on what the player does.
//
// While it is open it stands in the devices' place (host/devices.h), also for a picture of what it shows.
#include <string>

namespace host {

std::string open_window();                                 // before the game; "", or in a line why there can be none
void close_window();

// Shows the scene as it is now, and returns when it is time for the next frame. Only with `play` do the pointer and the
// keys reach the game. False: the player has closed the window.
bool show_frame(bool play);

// Lets the game run at its own pace until it quits or the player closes the window.
void play_in_window();

}
