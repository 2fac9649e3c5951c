#pragma once  // Notes that lie in a room and grow large to be read.
#include <string>

namespace common_impl {

struct NoteOptions {
  bool notlock = false, notbbt = false;  // presses go on; no remark
};
// Opens the note that lies there small, or closes it: `big`, usually spr_<small>_big, hangs in the same place. Both
// pictures' presses are to call this. While one is open, nothing can be applied in the room.
void NoteScale(const std::string& small, const std::string& big = "", const NoteOptions& = {});
void NoteScaleClose(const std::string& small, const std::string& big = "");  // at once
std::string GetOpenNote();                                                   // its big picture; "" when none is read
bool IsNoteOpen(const std::string& big);  // this one, on whichever screen, or on its way

}  // namespace common_impl
