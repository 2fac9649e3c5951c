#pragma once  // The world outside, painted in scene coordinates.
#include "host/window/image.h"

namespace host {

Ink night_sky(double x, double y, scene::Point moon = {760, 112}, double radius = 38);
Ink ground(double x, double y, double horizon, Ink near, Ink far, int seed);  // grass or moss
Ink garden(double x, double y);
Ink forest(double x, double y);
Ink roof(double x, double y);
Ink hotel(double x, double y);
Ink other_world(double x, double y);  // a place between the worlds

}  // namespace host
