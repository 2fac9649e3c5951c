// The map: the places that the player has found, where there is something to do, and the way there at a press.
#pragma once
#include <string>

#include "platform/scene.h"

namespace int_map {

struct Place {
  std::string name;                                      // of the location, bare
  int screen = 1;                                        // of the map, one for each chapter
  bool visited = false, locked = false, active = false;  // the story has closed it; there is something to do
};

void Init();
void Show();
void Close();
bool IsOpen();  // until it begins to close
// Unknown places are no matter: scenes, puzzles, rooms that no map shows. The map tells of them when it opens next.
void VisitMapRoom(const std::string& place);  // he knows it from now on
void LockMapRoom(const std::string& place, bool);
void ActiveTaskRoom(const std::string& place, bool);

}  // namespace int_map

namespace int_map_impl {

void Add(const int_map::Place&, scene::Handler press, scene::Handler release);
void Mark(const int_map::Place&);
void Light(const int_map::Place&, bool);
void ShowScreen(int screen);
void ShowPlayer(const int_map::Place&);
void ShowAnim(scene::Handler end);
void HideAnim(scene::Handler end);

}  // namespace int_map_impl
