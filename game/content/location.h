#pragma once  // A location: its view, its close-ups, and all that can be done there.
#include "content/place.h"

namespace content {

struct Location {  // rm_<name of its view>
  Names level;
  Place view;
  List<Place> places = {};  // close-ups zz_<place>, opened by gzz_<location>_<place>
  Names intro = "";         // the see_ element with which the chapter opens: in the dark, without the HUD
  Names sounds = "";        // the end of its sounds' names, where that isn't its own name
  Names expedition = "";    // what the finished story leaves standing, but the expedition doesn't show
};
Module module_of(const Location&);  // a close-up's moments are operations, too: <place>_Open, <place>_Close

}  // namespace content
