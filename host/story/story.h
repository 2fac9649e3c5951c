#pragma once  // Stories: text files that play the game from outside, one step a line. docs/stories.md tells how they
              // look.
#include <functional>
#include <string>

#include "host/session.h"

namespace host {

struct Performance {
  std::string file = {};
  Settings settings = {};     // of every start; the story adds its own
  bool restarts = false;      // the program ends and starts anew after every change of room
  std::string log = {};       // a file for all that happens, alike in every run; "": none
  std::string pictures = {};  // a folder for what the window shows after each step; "": none
  std::string saves = {};     // a folder for the saves as they are at its end; "": they go
  // Each start of the game is a process of its own, which begins with this: opening a window, if one is wanted. "", or
  // what is wrong.
  std::function<std::string()> begin = {};
  std::function<double(double)> pass = {};  // lets so much game time pass at most, and says how much has
  std::function<std::string(const std::string& file)> take_picture = {};  // "", or what went wrong
};
int play_story(const Performance&);  // the program's exit status

}  // namespace host
