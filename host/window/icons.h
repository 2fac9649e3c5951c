#pragma once  // Letters and emoji as pictures.
#include <string>

#include "host/window/image.h"

namespace host {

// Finds the fonts; "" or what is missing. Until `close_fonts` nothing else here may be called without it.
std::string open_fonts();
void close_fonts();

// An emoji, or a word in serif letters, without any edge around it.
Image glyph(const std::string&);
std::vector<std::string> glyphs_in(const std::string& icon);           // one by one

// Lays the icon's glyphs into a place of the picture, as large as fits: one, or several side by side.
void lay_icon(Image& onto, const std::string& icon, scene::Rect place);
// A hundred of the icon's glyphs, turned, one over another, as a heap in front and shelves behind, around the free middle.
void lay_heap(Image& onto, const std::string& icon, scene::Rect place, int seed);

// A text as `set_text` lays it, its bounds' corner at the picture's corner plus the margin.
struct Paragraph;
void lay_text(Image& onto, const Paragraph&, const TextStyle&, double scale, double margin);

}
