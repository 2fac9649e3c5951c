#pragma once  // How texts are set: the same lines and sizes with a window and without one.
//
// A text may colour some of its words: <colour r="1" g="0.9" b="0.5">these words</colour>. A placeholder may stand for
// the colour's values. "\n" or a line break begins a new line. What a player types, or the game gives as raw, is shown
// as it is.
#include <string>
#include <vector>

#include "host/scene/tree.h"

namespace host {

struct Part {  // x from the line's beginning
  std::string text;
  double x = 0, width = 0;
  scene::Colour colour;
};
struct Line {
  std::vector<Part> parts;
  double width = 0;
};
struct Paragraph {
  std::vector<Line> lines;
  double line_height = 0;
  scene::Rect bounds;  // lines lie in them as aligned
};

std::string shown_text(const Object&);  // looked up, its placeholders filled in
// A text stands around its object's position. One that is too long for the object's cut shows its beginning there; in a
// field, its end.
Paragraph set_text(const Object&);
Paragraph set_text(const std::string&, const TextStyle&, bool plain = false);  // without colours and "\n"
double text_width(const std::string&, double size);
char32_t next_letter(const std::string& utf8, size_t& at);  // moves on to the one after it

}  // namespace host
