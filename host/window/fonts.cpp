/*
 * Turns text into pictures with SDL_ttf, going through one cache of opened fonts. `open_fonts` has
 * to run first, as it sets the two file names that the painters look fonts up by. The painters
 * hold one mutex while they use a font, so they may run on several threads. `paint_text` renders
 * white letters, colours them, and puts shadow and outline beneath them.
 */
#include "host/window/fonts.h"

#include <SDL2/SDL_ttf.h>

#include <filesystem>
#include <map>
#include <memory>
#include <mutex>

#include "host/files.h"
#include "host/window/surface.h"

namespace host {

namespace {

using Font = std::unique_ptr<TTF_Font, void (*)(TTF_Font*)>;

constexpr int EMOJI_SIZE = 109;  // the one size in which the emoji font has its pictures
std::mutex one_at_a_time;        // at the fonts
std::string emoji_file, serif_file;
std::map<std::pair<std::string, int>, Font> fonts;  // by eighths of a pixel

// The pointer holds only until a later call empties the cache, so use it under the same lock and
// don't store it. A file that fails to open is kept as null and isn't tried again until then.
TTF_Font* font(const std::string& file, double size) {
  if (fonts.size() > 40) fonts.clear();  // a text that grows needs a font for each of its sizes
  const int eighths = std::max(8, int(std::lround(size * 8)));
  auto entry = fonts.find({file, eighths});
  if (entry == fonts.end()) {
    // A point is 1/72 inch, so at 9 dots per inch a size in eighths comes out in pixels: 162
    // eighths give 162 * 9 / 72 = 20.25 pixels.
    TTF_Font* opened =
        file == emoji_file ? TTF_OpenFont(file.c_str(), EMOJI_SIZE) : TTF_OpenFontDPI(file.c_str(), eighths, 9, 9);
    entry = fonts.emplace(std::pair(file, eighths), Font(opened, TTF_CloseFont)).first;
    if (opened && file != emoji_file) TTF_SetFontHinting(opened, TTF_HINTING_LIGHT_SUBPIXEL);
  }
  return entry->second.get();
}

Image rendered(TTF_Font* with, const std::string& text) {
  return taken_from(with ? TTF_RenderUTF8_Blended(with, text.c_str(), {255, 255, 255, 255}) : nullptr);
}

std::string find_font(const std::string& file) {
  // A folder that doesn't exist sets the error at once, and the search goes on with the next one.
  for (const char* folder : {"/usr/share/fonts", "/usr/local/share/fonts"}) {
    std::error_code error;
    for (std::filesystem::recursive_directory_iterator at(folder, error), end; !error && at != end; at.increment(error))
      if (at->path().filename() == file) return at->path();
  }
  return "";
}

}  // namespace

std::string open_fonts() {
  if (TTF_Init() != 0) return TTF_GetError();
  emoji_file = find_font("NotoColorEmoji.ttf");
  serif_file = find_font("DejaVuSerif.ttf");
  if (serif_file.empty()) return "the font DejaVuSerif.ttf is missing";
  if (!font(emoji_file, EMOJI_SIZE)) return "the font NotoColorEmoji.ttf is missing";
  return "";
}

void close_fonts() {
  // The fonts have to be closed while the library still runs.
  fonts.clear();
  TTF_Quit();
}

bool is_emoji(char32_t c) {
  const std::lock_guard lock(one_at_a_time);
  // Digits and other signs below 0x2190 count as text, even where the emoji font has them.
  return c >= 0x2190 && TTF_GlyphIsProvided32(font(emoji_file, EMOJI_SIZE), c);
}

Image paint_emoji(const std::string& text) {
  const std::lock_guard lock(one_at_a_time);
  return rendered(font(emoji_file, EMOJI_SIZE), text);
}

Image paint_word(const std::string& text, double size) {
  const std::lock_guard lock(one_at_a_time);
  return rendered(font(serif_file, size), text);
}

const std::string& font_file(const std::string& name) {
  // The answer for a name is kept for good, so `open_fonts` must have set the usual font before
  // the first call. References into a map stay valid as it grows.
  static std::map<std::string, std::string> known;
  const auto [entry, fresh] = known.try_emplace(name, serif_file);
  if (fresh && !name.empty() && std::filesystem::exists(asset(name + ".ttf"))) entry->second = asset(name + ".ttf");
  return entry->second;
}

Image paint_text(const Paragraph& text, const TextStyle& style, const std::string& file, double margin, double across,
                 double down) {
  // With across 2 and down 1 the letters are drawn at scale 1, and only the finished picture is
  // stretched to double width.
  const double scale = std::min(across, down);  // letters keep their proportions
  const auto pixels = [](double size, double by) { return int(std::lround(size * by)); };
  Image letters(pixels(text.bounds.width + 2 * margin, scale), pixels(text.bounds.height + 2 * margin, scale));
  std::unique_lock lock(one_at_a_time);
  TTF_Font* with = font(file, style.size * scale);
  for (size_t i = 0; with && i < text.lines.size(); ++i) {
    const Line& line = text.lines[i];
    const double free = text.bounds.width - line.width;
    const double left = style.align == "left" ? 0 : style.align == "right" ? free : free / 2;
    // Centres the font's height in its line: with margin 10, line height 24, scale 1 and a font 28
    // high, the second line starts at 10 + 36 - 14 = 32.
    const double top = (margin + (double(i) + 0.5) * text.line_height) * scale - TTF_FontHeight(with) / 2.0;
    for (const Part& part : line.parts) {
      Image image = rendered(with, part.text);
      // White letters are warm ones.
      const Ink colour{float(part.colour.r), float(part.colour.g) * 0.96f, float(part.colour.b) * 0.87f, 1};
      for (Ink& ink : image.pixels) ink = ink.lit(colour);
      lay(letters, image, {1, 0, 0, 1, std::round((margin + left + part.x) * scale), std::round(top)});
    }
  }
  // From here on no font is needed, so other threads can render during the slow blur.
  lock.unlock();
  const scene::Colour& c = style.colour;
  Image image(letters.width, letters.height);
  if (c.r + c.g + c.b > 1.2) {  // light letters stand out from whatever they lie on
    const Image shadow = shadow_of(letters, style.size * 0.14 * scale);
    const double away = std::round(style.size * 0.05 * scale);
    for (int i = 0; i < 2; ++i) lay(image, shadow, {1, 0, 0, 1, 0, i * away}, 0.9f);
  }
  if (style.outline > 0) {
    Image dark = letters;
    for (Ink& ink : dark.pixels) ink = ink.lit({0, 0, 0, 1});
    // At least one pixel, so that a thin outline doesn't vanish at a small scale.
    const double edge = std::max(1.0, std::round(style.outline * scale));
    for (const double x : {-edge, 0.0, edge})
      for (const double y : {-edge, 0.0, edge}) lay(image, dark, {1, 0, 0, 1, x, y});
  }
  lay(image, letters, {});
  if (across == down) return image;
  Image stretched(pixels(text.bounds.width + 2 * margin, across), pixels(text.bounds.height + 2 * margin, down));
  lay(stretched, image, {double(stretched.width) / image.width, 0, 0, double(stretched.height) / image.height, 0, 0});
  return stretched;
}

}  // namespace host
