#pragma once  // Where each step of the story is done. Content says it once; hints, plus signs and map marks follow it.
#include <map>
#include <string>

#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common_impl {

struct Hint {
  enum Type { GO, GET, USE, CLICK, WIN, GET_SECRET };  // GO: to be there is all
  Type type = GO;
  std::string get_obj = "";                     // GET, GET_SECRET: what is taken
  std::string inv_obj = "";                     // USE: the item. CLICK: an item to point at besides
  std::string use_place = "";                   // USE: where it is dropped. CLICK: what is pressed. WIN: a game's gate
  std::string use_place2 = "";                  // CLICK: a second place to point at
  std::string room = "";                        // the location; none for a step inside an item
  std::string zz = "";                          // the close-up, scene, game or deploy view that holds it all
  std::string zz_gate = "";                     // and what opens that: a gate, or the item
  std::string subzz = "", subzz_gate = "";      // a close-up inside `zz` that holds it in turn, and its gate
  enum Where { ROOM, CLOSE_UP, SCREEN, ITEM };  // SCREEN: a scene or mini-game
  Where where = ROOM;
  bool ask_panel = false;  // the task panel knows what to point at there
};

// By element. Screens and inventories write theirs as they are made; all are gone at the next start.
inline PerLevel<std::map<std::string, Hint>> hint;

// A light on an object, an item of the strip or a close-up's close button, for some seconds. There is one on each at
// most.
void HintShowAnim(const std::string& target, bool silent = false);
void DeleteHintFx();  // all lights go out at once
int CountHintFx();

}  // namespace common_impl
