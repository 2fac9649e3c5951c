#pragma once  // Hidden-object scenes: what is to be found, and what must come first.
#include "content/search.h"

namespace content {

struct Reveal {  // spr_<scene>_<piece>, dragged onto obj_<scene>_use_<piece>, uncovers a task's object
  Names task, piece;
  Steps steps = {};
};

// Tasks that come within reach once all others are found, but for those of later stages. Until then they are marked.
struct Stage {
  Names tasks;
  Steps steps = {};  // what brings them, and what stays of it, also `in` the location
};

struct HoScene {  // ho_<name>, entered by gho_<location>_<name>
  Names level, location, name;
  Names reward;      // the item
  List<Task> tasks;  // as the panel lists them: spr_<scene>_<task>, or ..1, ..2 and so on
  List<Reveal> reveals = {};
  List<Stage> stages = {};
  Element opening = {""};  // a see_ element that plays at the first entry
  Steps opened = {};       // follows each entry, in the story
  Steps won = {};          // what the win changes in the location, besides the gate
  Names panel = "";        // stands in place of the list, with icons spr_<scene>_taskpanel_<task> that go when found
  bool strip = false;      // those of the tasks without a stage move up in a row; the first five are in reach
  bool no_exit = false;    // in the story it can only be won
  double pause = 0;        // after each find, in which nothing can be pressed
  Names drag_sound = "aud_take_inventory";
};

// Its operations: find_candy2 is the press on spr_<scene>_candy2; Begin is the first entry; Stage comes at each entry
// and as each stage begins.
Module module_of(const HoScene&);
int stages_reached(const HoScene&);

}  // namespace content
