#pragma once  // The moves that everything here makes.
#include "platform/scene.h"

namespace motion {

// From where it stands; without a time at once, with the end at the next tick. For the channels of one number.
void To(const scene::Name&, scene::Channel, double to, double seconds, scene::Handler end = {}, int curve = 0);
double Now(const scene::Name&, scene::Channel);
void Fade(const scene::Name&, double to, double seconds, scene::Handler end = {}, int curve = 0);
// The same, but a fade that begins half-way takes half the time.
void FadeRest(const scene::Name&, double to, double seconds, scene::Handler end = {}, int curve = 0);
void Move(const scene::Name&, scene::Point to, double seconds, scene::Handler end = {}, int curve = 0);
void After(const scene::Name& timer, double seconds, scene::Handler end);  // starts it anew
void Wait(double seconds, scene::Handler end);                             // while the level runs

}  // namespace motion
