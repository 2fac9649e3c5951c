#pragma once  // Hidden objects in a close-up.
#include "content/place.h"

namespace content {

struct Task {  // of a search or a hidden-object scene
  Names name;
  int count = 1;
  Names objects = "";  // their name before the number, where it isn't the task's
  Steps steps = {};    // what its find brings, and what stays of it; the player goes on meanwhile
};

// Its element is win_<place>. What that `take`s in its `then` is the prize, shown as spr_<place>_win or
// obj_<place>_win. The operation win_<place>_beg comes whenever the search is about to be seen.
//
// With `pictures` the tasks come one after another on spr_<place>_panel; their objects are spr_<place>_ho_<task>_<n>.
// Without, all stand on the task panel at once; their objects are spr_<place>_<task>, as in a hidden-object scene.
// An object's <object>_add and <object>_light are seen once it is found, its <object>_taskpanel until then.
struct Search {
  List<Task> tasks;
  Names pictures = "";       // of its own panel, before the task's name
  double away = 0, out = 0;  // where that stands: hidden, shown
  Names panel = "";          // what stands on the task panel in place of the list
  Names reward = "";         // a prize that has no element of its own: the item
  Names twins = "_mini";     // endings of what goes with an object
  Names group = "";          // fades in as the search begins
  Names follower = "";       // follows the pointer until the search is won: obj_x, by the timer tmr_x
  Names enlarged = "";       // makes it a lens: the larger picture, below <follower>_offset
};

}  // namespace content
