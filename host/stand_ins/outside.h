#pragma once  // The world outside, painted in scene coordinates.
#include "host/window/image.h"

namespace host {

Ink night_sky(double x, double y, scene::Point moon = {760, 112}, double radius = 38);
Ink ground(double x, double y, double horizon, Ink near, Ink far, int seed);  // grass or moss
Ink sky(double x, double y, bool day);
Ink mountains(Ink behind, double x, double y, double foot, bool day);

Ink garden(double x, double y, bool day);  // else at dusk
Ink meadow(double x, double y, bool day);  // the same without its hedges
Ink lake(double x, double y, bool day);
Ink cave(double x, double y);
Ink mist(double x, double y);
Ink forest(double x, double y);
Ink roof(double x, double y, bool day);
Ink hotel(double x, double y);
Ink other_world(double x, double y);  // a place between the worlds

}  // namespace host
