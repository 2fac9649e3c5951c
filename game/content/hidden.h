#pragma once  // Hidden-object scenes: what is to be found, and what must be uncovered first.
#include "content/search.h"

namespace content {

struct Reveal {  // spr_<scene>_<piece>, dragged onto obj_<scene>_use_<piece>, uncovers a task's object
  Names task, piece;
  Steps steps = {};
};

struct HoScene {  // ho_<name>, entered by gho_<location>_<name>
  Names level, location, name;
  Names reward;      // the item
  List<Task> tasks;  // as the panel lists them: spr_<scene>_<task>, or ..1, ..2 and so on
  List<Reveal> reveals = {};
  Steps opened = {};   // follows each entry, in the story
  Steps won = {};      // what the win changes in the location, besides the gate
  Names panel = "";    // what stands in place of the list of tasks
  bool strip = false;  // and holds an icon of each, spr_<scene>_taskpanel_<task>; the first five are in reach
  Names drag_sound = "aud_take_inventory";
};
Module module_of(const HoScene&);  // a find is an operation: find_candy2 is the press on spr_<scene>_candy2

}  // namespace content
