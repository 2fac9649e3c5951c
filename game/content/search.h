#pragma once  // A search in a close-up: one object after another, each shown on a panel that slides in.
#include "content/place.h"

namespace content {

struct Task {  // of a search or a hidden-object scene
  Names name;
  int count = 1;
  Names objects = "";  // their name before the number, where it isn't the task's
};

struct Search {
  List<Task> tasks;  // in the order in which they must be found: spr_<place>_ho_<task>_<n>
  Names pictures;    // of the panel, before the task's name
  double away, out;  // where the panel stands: hidden, shown
};

}  // namespace content
