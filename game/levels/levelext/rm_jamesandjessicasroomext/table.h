#pragma once  // The puzzle on the table of James and Jessica's room.
#include "content/puzzle.h"

namespace jamesandjessicasroomext {

extern const content::Puzzle TABLE;
void skip_table();  // the tiles are seen to turn home before it is won

}  // namespace jamesandjessicasroomext
