#pragma once  // What the interface and the puzzles are made of: wood, brass, paper and light.
#include "host/stand_ins/backdrops.h"

namespace host {

// Painted from the corner of a thing of the given size; `pixel` is how much of it one pixel shows. Nothing when the
// first word names none.
std::optional<Brush> piece(const Terms&, scene::Size, double pixel);

}  // namespace host
