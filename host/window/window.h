#pragma once  // The game's window: it shows the scene tree, plays the sounds and hands on what the player does.
//
// While it is open it stands in the devices' place (host/devices.h), also for a picture of what it shows.
#include <optional>
#include <string>

namespace host {

// Before the game. "", or in a line why there can be none.
std::string open_window();
std::string open_hidden_window();  // where there is no display: for pictures alone
void close_window();               // the program's end does it too
bool is_display_wide();            // the wide view fills it

// Writes what is on view to a PNG file. Without a window a hidden one does, which the game knows nothing of. "", or
// what went wrong.
std::string take_picture(const std::string& file);

// Lets the game run at its own pace until it quits or the player closes the window.
void play_in_window();
// One frame of that. Gives the seconds that it took, without the wait for the next; nothing when the game is over.
std::optional<double> play_frame();

// For a story: at its own pace lets so much game time pass at most, shows it, and says how much has. The story's hand
// is seen, the player's does nothing. Once the player has closed the window, the story goes on unseen.
double watch(double seconds);

}  // namespace host
