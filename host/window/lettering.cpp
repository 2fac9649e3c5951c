/*
 * Measures a text and gives it an area with a margin around it, and a key and a paint function as
 * well unless it is empty. The letters are drawn only when that function is called.
 */
#include "host/window/lettering.h"

#include <cmath>
#include <cstdio>

#include "host/window/fonts.h"

namespace host {

Lettering lettering_of(const Object& o) {
  const std::string text = shown_text(o);
  const Paragraph lines = set_text(o);
  const double margin = std::ceil(o.style.size * 0.4);
  const scene::Rect& bounds = lines.bounds;
  const scene::Rect area = {bounds.x + o.offset_x - margin, bounds.y + o.offset_y - margin, bounds.width + 2 * margin,
                            bounds.height + 2 * margin};
  if (text.empty()) return {area, margin};
  const scene::Colour& c = o.style.colour;
  char key[160];
  std::snprintf(key, sizeof key, "text|%.1f %.0f %.2f %.2f %.2f %.2f %.1f|", o.style.size, o.style.max_width,
                o.style.line_spacing, c.r, c.g, c.b, o.style.outline);
  // The paragraph and its style are copied, since this may run later and on another thread; the
  // font's file is held by reference and must outlive it.
  const auto letters = [lines, style = o.style, &file = font_file(o.style.font), margin](double across, double down) {
    return paint_text(lines, style, file, margin, across, down);
  };
  return {area, margin, key + o.style.align + o.style.font + '|' + text, letters};
}

}  // namespace host
