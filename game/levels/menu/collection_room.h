#pragma once  // What the rooms share that show what has been earned and collected.
//
// The player comes there out of the extras or in the middle of a chapter, and goes back to where he was.
#include <string>

#include "platform/scene.h"
#include "shared/modules.h"

namespace collection_room {

void Leave();

struct Room {
  std::string name;  // rm_<name>
  void (*init)();
  void (*pre_open)();
  void (*close)() = [] {};
  void (*exit)() = Leave;       // what its exit button does
  std::string button = "exit";  // obj_<name>_btn_<button>
};
Module Make(const Room&);

// Shows for the first time what has been found since the last visit. Nothing can be pressed meanwhile.
void Reveal(const std::string& thing, double seconds, scene::Handler end);
// A picture grows out of its small copy's place, or shrinks back into it. Nothing can be pressed meanwhile.
void Grow(const std::string& picture, scene::Point from, scene::Point to, scene::Handler end);
void Shrink(const std::string& picture, scene::Point from, scene::Point to, scene::Handler end);

}  // namespace collection_room
