#pragma once  // Emoji and words that stand in for pictures.
#include <string>
#include <vector>

#include "host/window/image.h"

namespace host {

// Its emoji and words, one by one.
std::vector<std::string> glyphs_in(const std::string& icon);

// Lays the icon's glyphs into a place of the picture, as large as fits, side by side; letters in this ink.
void lay_icon(Image& onto, const std::string& icon, scene::Rect place, Ink letters);
// A hundred of the icon's glyphs, turned, one over another, as a heap around the free middle.
void lay_heap(Image& onto, const std::string& icon, scene::Rect place, int seed);

}  // namespace host
