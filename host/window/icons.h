#pragma once  // Letters and emoji as pictures.
#include <string>

#include "host/scene/text.h"
#include "host/window/image.h"

namespace host {

// Finds the fonts; "" or what is missing. Until `close_fonts` nothing else here may be called without it.
std::string open_fonts();
void close_fonts();

// Its emoji and words, one by one.
std::vector<std::string> glyphs_in(const std::string& icon);

// Lays the icon's glyphs into a place of the picture, as large as fits, side by side; letters in this ink.
void lay_icon(Image& onto, const std::string& icon, scene::Rect place, Ink letters);
// A hundred of the icon's glyphs, turned, one over another, as a heap around the free middle.
void lay_heap(Image& onto, const std::string& icon, scene::Rect place, int seed);

const std::string& font_file(const std::string& name);  // a style's own, or the usual one; on the game's thread only
// A text as `set_text` lays it, with a margin around it in which its shadow has room.
Image paint_text(const Paragraph&, const TextStyle&, const std::string& font_file, double margin, double across,
                 double down);

}  // namespace host
