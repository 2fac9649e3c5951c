#pragma once  // Letters and emoji as pictures.
#include <string>

#include "host/scene/text.h"
#include "host/window/image.h"

namespace host {

// Finds the fonts; "" or what is missing. Until `close_fonts` nothing else here may be called without it.
std::string open_fonts();
void close_fonts();

bool is_emoji(char32_t);
Image paint_emoji(const std::string&);              // in the one size that there is
Image paint_word(const std::string&, double size);  // white

const std::string& font_file(const std::string& name);  // a style's own, or the usual one; on the game's thread only
// A text as `set_text` lays it, with a margin around it in which its shadow has room.
Image paint_text(const Paragraph&, const TextStyle&, const std::string& font_file, double margin, double across,
                 double down);

}  // namespace host
