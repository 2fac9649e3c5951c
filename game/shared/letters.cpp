/*
 * Counts, shortens and lowers UTF-8 text by the bits of its bytes, without a locale: a byte that
 * isn't a continuation (10xxxxxx) begins a letter. Lowering covers ASCII and letters of two bytes;
 * longer ones pass unchanged.
 */
#include "shared/letters.h"

#include <algorithm>

namespace letters {

namespace {

bool begins(char byte) { return (byte & 0xC0) != 0x80; }

// Scripts with capitals, as far as their letters take two bytes.
int lower(int c) {
  const auto in = [c](int first, int last) { return c >= first && c <= last; };
  if (in(0xC0, 0xDE) && c != 0xD7) return c + 32;
  if (c == 0x178) return 0xFF;
  // Capitals are odd here: 0x139 becomes 0x13A, which itself stays. This must come before the next
  // line, whose first range overlaps it and takes capitals as even: 0x100 becomes 0x101.
  if (in(0x139, 0x148) || in(0x179, 0x17E)) return c + c % 2;
  if (in(0x100, 0x177) || in(0x460, 0x481) || in(0x48A, 0x4BF) || in(0x4D0, 0x52F)) return c | 1;
  if (c == 0x386) return 0x3AC;
  if (in(0x388, 0x38A)) return c + 37;
  if (c == 0x38C) return 0x3CC;
  if (c == 0x38E || c == 0x38F) return c + 63;
  if (in(0x391, 0x3AB) || in(0x410, 0x42F)) return c + 32;
  if (in(0x400, 0x40F)) return c + 80;
  return c;
}

}  // namespace

size_t Count(const std::string& text) { return std::count_if(text.begin(), text.end(), begins); }

// Takes off the continuation bytes, then the byte that began the letter; an empty text stays
// empty.
void RemoveLast(std::string& text) {
  while (!text.empty() && !begins(text.back())) text.pop_back();
  if (!text.empty()) text.pop_back();
}

std::string Lower(const std::string& text) {
  std::string out = text;
  for (size_t i = 0; i < out.size(); ++i) {
    if (out[i] >= 'A' && out[i] <= 'Z') out[i] += 'a' - 'A';
    // A lead byte at the very end has no partner and is left alone.
    if ((out[i] & 0xE0) != 0xC0 || i + 1 == out.size()) continue;
    // 0x420 comes as D0 A0 and becomes 0x440, D1 80, so both bytes are written anew. The length of
    // the text stays the same.
    const int c = lower((out[i] & 0x1F) << 6 | (out[i + 1] & 0x3F));
    out[i] = char(0xC0 | c >> 6);
    out[i + 1] = char(0x80 | (c & 0x3F));
  }
  return out;
}

}  // namespace letters
