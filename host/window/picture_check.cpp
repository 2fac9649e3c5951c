/*
 * Reads just enough of a PNG, WebP or JPEG header to find the size without decoding the picture,
 * and answers with a sentence for the user or with nothing. The first bytes choose the format, and
 * one it doesn't know passes without complaint.
 */
#include "host/window/picture_check.h"

#include <cstdint>

namespace host {

namespace {

constexpr size_t MOST = 16'000'000;  // pixels, twice as many as a large screen has

// Past the end it gives 0, so the readers below need no check of their own.
int byte(std::string_view file, size_t at) { return at < file.size() ? uint8_t(file[at]) : 0; }
size_t highest_first(std::string_view file, size_t at, size_t count) {
  size_t number = 0;
  for (size_t i = 0; i < count; ++i) number = number << 8 | size_t(byte(file, at + i));
  return number;
}
size_t lowest_first(std::string_view file, size_t at, size_t count) {
  size_t number = 0;
  for (size_t i = count; i-- > 0;) number = number << 8 | size_t(byte(file, at + i));
  return number;
}

std::string trouble_with_size(size_t width, size_t height) {
  // 4000 by 4000 is just allowed.
  return width * height > MOST ? "It has more than 16 million pixels." : "";
}

std::string trouble_with_png(std::string_view file) {
  return trouble_with_size(highest_first(file, 16, 4), highest_first(file, 20, 4));
}

std::string trouble_with_webp(std::string_view file) {
  constexpr size_t MOST_ACROSS = 1 << 14;
  if (file.substr(12, 4) == "VP8X")
    return trouble_with_size(lowest_first(file, 24, 3) + 1, lowest_first(file, 27, 3) + 1);
  if (file.substr(12, 4) == "VP8L") {
    // Width and height, each less one, share these bits, 14 apiece: 799 + 599 * 16384 means 800 by
    // 600.
    const size_t both = lowest_first(file, 21, 4);
    return trouble_with_size(both % MOST_ACROSS + 1, both / MOST_ACROSS % MOST_ACROSS + 1);
  }
  return trouble_with_size(lowest_first(file, 26, 2) % MOST_ACROSS, lowest_first(file, 28, 2) % MOST_ACROSS);
}

// Each part begins with FF and its kind, and most go on with their length. The picture itself, which doesn't, is full
// of marks that mean nothing.
std::string trouble_with_jpeg(std::string_view file) {
  // A last FF with nothing after it ends the search, as does finding none.
  for (size_t mark = 2; (mark = file.find('\xff', mark)) < file.size() - 1;) {
    const int kind = byte(file, mark + 1);
    // C0 to CF, without C4, C8 and CC.
    const bool tells_form = kind >= 0xc0 && kind < 0xd0 && (kind == 0xc0 || kind % 4 != 0);
    if (kind == 0xd9) return "";
    if (tells_form && byte(file, mark + 9) == 4) return "It is in CMYK, the colours of print.";
    if (tells_form)
      if (const auto trouble = trouble_with_size(highest_first(file, mark + 7, 2), highest_first(file, mark + 5, 2));
          !trouble.empty())
        return trouble;
    const bool means_nothing = kind == 0 || kind == 0xff || (kind >= 0xd0 && kind < 0xd8);
    // The length counts its own two bytes but not the mark's: 16 leads 18 further.
    mark += means_nothing ? 1 : 2 + highest_first(file, mark + 2, 2);
  }
  return "Its end is missing.";
}

}  // namespace

std::string trouble_with_picture(std::string_view file) {
  if (file.starts_with("\xff\xd8")) return trouble_with_jpeg(file);
  if (file.starts_with("\x89PNG")) return trouble_with_png(file);
  // The size is tested first because substr(12, 4) throws on a file shorter than 12 bytes.
  return file.starts_with("RIFF") && file.size() > 30 ? trouble_with_webp(file) : "";
}

}  // namespace host
