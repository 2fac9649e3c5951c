/*
 * Breaks a text into lines of coloured parts and measures them from fixed tables of letter widths,
 * with no font asked. An object's text is first chosen and has its placeholders filled in, then is
 * read byte by byte: letters gather into parts, parts into a word, words into a line, lines into
 * the paragraph. Each step empties what it hands on, so a part has to be ended before its word,
 * and a word before its line. Last come the bounds, around the point where the object stands.
 */
#include "host/scene/text.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "platform/texts.h"

namespace host {

namespace {

// Thousandths of the size that the letters take, from the space on: DejaVu Serif, which a window draws with.
constexpr short LETTERS[] = {318,  402, 460, 838, 637, 951, 891, 275,  391, 391, 500, 838, 318, 338,  318, 337,
                             637,  637, 637, 637, 637, 637, 637, 637,  637, 637, 337, 337, 838, 838,  838, 537,
                             1000, 723, 735, 766, 802, 730, 694, 799,  873, 396, 401, 748, 665, 1024, 875, 820,
                             673,  820, 753, 686, 667, 843, 723, 1028, 712, 661, 695, 391, 337, 391,  838, 500,
                             500,  597, 641, 561, 641, 592, 371, 641,  645, 320, 311, 606, 320, 949,  645, 603,
                             641,  641, 479, 514, 402, 645, 565, 856,  564, 565, 527, 637, 337, 637,  838};
constexpr short ACCENTED[] = {  // from U+00A0 on
    318, 402, 637, 637, 637, 637, 337, 500, 500, 1000, 476, 612, 838, 338, 1000, 500, 500, 838, 401,  401,
    500, 650, 637, 318, 500, 401, 471, 612, 970, 970,  970, 537, 723, 723, 723,  723, 723, 723, 1001, 766,
    730, 730, 730, 730, 396, 396, 396, 396, 808, 875,  820, 820, 820, 820, 820,  838, 820, 843, 843,  843,
    843, 661, 676, 668, 597, 597, 597, 597, 597, 597,  940, 561, 592, 592, 592,  592, 320, 320, 320,  320,
    603, 645, 603, 603, 603, 603, 603, 838, 603, 645,  645, 645, 645, 565, 641,  565};

// In thousandths of the font size: an "a" is LETTERS[97 - 32] = 597, so 14.328 wide at size 24.
// What no table has gets a rough width, and control characters get none.
double letter_width(char32_t c) {
  if (c >= 32 && c < 32 + std::size(LETTERS)) return LETTERS[c - 32];
  if (c >= 0xA0 && c < 0xA0 + std::size(ACCENTED)) return ACCENTED[c - 0xA0];
  switch (c) {
    case U'–': return 500;
    case U'‘':
    case U'’': return 318;
    case U'“':
    case U'”': return 512;
    case U'•': return 590;
  }
  return c < 32 ? 0 : c < 0x2000 ? 680 : 1000;
}

// The search goes on behind each value put in, so a value that holds its own mark can't loop for
// ever. A mark in it with a higher number is still filled in on a later round.
std::string filled(std::string text, const std::vector<Value>& parameters) {
  for (size_t i = 0; i < parameters.size(); ++i) {
    const std::string mark = "{" + std::to_string(i) + "}", value = parameters[i].written();
    for (size_t at = 0; (at = text.find(mark, at)) != text.npos; at += value.size())
      text.replace(at, mark.size(), value);
  }
  return text;
}

scene::Colour colour_in(const std::string& tag, scene::Colour colour) {
  // Each key is four characters long, hence the + 4; atof stops at the closing quote. A value that
  // the tag leaves out stays as in the colour passed in.
  for (auto [key, part] : {std::pair(" r=\"", &colour.r), {" g=\"", &colour.g}, {" b=\"", &colour.b}})
    if (const size_t at = tag.find(key); at != tag.npos) *part = std::atof(tag.c_str() + at + 4);
  return colour;
}

using Word = std::vector<Part>;  // what no line break parts; its colours may differ

double width_of(const Word& word) {
  double width = 0;
  for (const Part& part : word) width += part.width;
  return width;
}

void append(Line& line, const Part& part) {
  if (!line.parts.empty() && line.parts.back().colour == part.colour) {
    line.parts.back().text += part.text;
    line.parts.back().width += part.width;
  } else if (!part.text.empty()) {
    line.parts.push_back(part);
    // The width so far is where the part begins, so it is read before line.width grows below.
    line.parts.back().x = line.width;
  }
  line.width += part.width;
}

}  // namespace

// Needs at < utf8.size(). It takes at least one byte even of broken UTF-8, so loops over a text
// come to an end. "é" is C3 A9: 3 << 6 | 0x29 = 0xE9.
char32_t next_letter(const std::string& utf8, size_t& at) {
  const unsigned char first = utf8[at++];
  if (first < 0x80) return first;
  char32_t letter = first >= 0xF0 ? first & 0x07 : first >= 0xE0 ? first & 0x0F : first & 0x1F;
  while (at < utf8.size() && (utf8[at] & 0xC0) == 0x80) letter = letter << 6 | (utf8[at++] & 0x3F);
  return letter;
}

double text_width(const std::string& text, double size) {
  double width = 0;
  for (size_t i = 0; i < text.size();) width += letter_width(next_letter(text, i));
  return width * size / 1000;
}

std::string shown_text(const Object& object) {
  if (object.kind == scene::Kind::FIELD) return object.text;
  if (!object.style.raw.empty()) return object.style.raw;
  return object.text.empty() ? "" : filled(texts::text(object.text), object.style.parameters);
}

Paragraph set_text(const Object& o) {
  const bool field = o.kind == scene::Kind::FIELD;
  Paragraph paragraph = set_text(shown_text(o), o.style, field || !o.style.raw.empty());
  const double caret = field ? o.style.size / 5 : 0, too_long = paragraph.bounds.width + caret - o.clip_rect.width;
  // With a cut 100 wide, a field's text of 150 at size 20 has a caret of 4 and is 54 too long: it
  // starts 54 left of the cut and ends 4 before its right edge, where the caret fits.
  if (given(o.clip_rect) && too_long > 0) paragraph.bounds.x = o.clip_rect.x - (field ? too_long : 0);
  return paragraph;
}

Paragraph set_text(const std::string& text, const TextStyle& style, bool plain) {
  Paragraph paragraph;
  paragraph.line_height = style.size * 1.165 * style.line_spacing;
  scene::Colour colour = style.colour;
  Word word;
  Line line;
  bool begun = false;  // the line has a word, which may be an empty one
  const Part space{" ", 0, text_width(" ", style.size), colour};

  const auto end_part = [&](std::string& part) {
    if (!part.empty()) word.push_back({part, 0, text_width(part, style.size), colour});
    part.clear();
  };
  const auto end_line = [&] {
    paragraph.bounds.width = std::max(paragraph.bounds.width, line.width);
    paragraph.lines.push_back(std::move(line));
    line = {};
    begun = false;
  };
  const auto end_word = [&] {
    if (begun && style.max_width > 0 && line.width + space.width + width_of(word) > style.max_width) end_line();
    // The space is added with the word after it, so one at a break vanishes, while double spaces
    // stay as empty words.
    if (begun) append(line, {" ", 0, space.width, line.parts.empty() ? colour : line.parts.back().colour});
    for (const Part& part : word) append(line, part);
    word.clear();
    begun = true;
  };

  std::string part;
  for (size_t i = 0; i < text.size(); ++i) {
    const size_t close = text[i] == '<' && !plain ? text.find('>', i) : text.npos;
    const bool opens = close != text.npos && text.compare(i, 7, "<colour") == 0;
    if (opens || (close != text.npos && text.compare(i, 9, "</colour>") == 0)) {
      // Before the colour changes, as end_part gives the letters the colour of that moment. The
      // word goes on, so a tag inside it allows no break.
      end_part(part);
      // Colours don't nest: each tag starts from the style's own, and the first closing tag
      // returns to it.
      colour = opens ? colour_in(text.substr(i, close - i), style.colour) : style.colour;
      i = close;
    } else if (text[i] == ' ') {
      end_part(part);
      end_word();
    } else if (text[i] == '\n' || (!plain && text.compare(i, 2, "\\n") == 0)) {
      end_part(part);
      end_word();
      end_line();
      if (text[i] == '\\') ++i;
    } else {
      part += text[i];
    }
  }
  end_part(part);
  // Even an empty text gets a line this way, and so one line's height.
  end_word();
  end_line();

  scene::Rect& bounds = paragraph.bounds;
  bounds.height = paragraph.line_height * double(paragraph.lines.size());
  bounds.x = style.align == "left" ? 0 : style.align == "right" ? -bounds.width : -bounds.width / 2;
  bounds.y = -bounds.height / 2;
  return paragraph;
}

}  // namespace host
