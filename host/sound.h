#pragma once  // What plays, for whoever listens in.
#include <functional>
#include <set>
#include <string>

namespace host {

// So long plays music without a recording: beyond any piece's turn, since the last of it fades away.
inline constexpr double MUSIC_SECONDS = 180;

bool playing(const std::string& path);                     // a sound that the player hears, or has paused
std::set<std::string> all_playing();                       // the paths of all these
extern std::function<void(const std::string& path)> hear;  // told of each sound as it begins

}  // namespace host
