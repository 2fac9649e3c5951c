#pragma once  // The replay: one hidden-object scene or mini-game once more, apart from the story.
#include <string>
#include <vector>

namespace levelscr {

std::vector<std::string> Screens(const std::string& kind);  // ho or mg, in the order in which the extras list them
void InitAll();                                             // loads all scenes and mini-games
void Start(const std::string& parameter);

}  // namespace levelscr
