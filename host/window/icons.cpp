/*
 * Splits an icon's string into glyphs, renders each with the emoji or the serif font, and lays
 * them out as a grid or as a heap; paragraphs are set here too. `open_fonts` comes first, since it
 * finds the files that all rendering uses. The font cache is shared and has no lock, so the calls
 * must not overlap.
 */
#include "host/window/icons.h"

#include <SDL2/SDL_ttf.h>

#include <filesystem>
#include <map>
#include <memory>

#include "host/files.h"
#include "host/text.h"

namespace host {

namespace {

using Font = std::unique_ptr<TTF_Font, void (*)(TTF_Font*)>;

constexpr int EMOJI_SIZE = 109;                            // the one size in which the emoji font has its pictures
std::string emoji_file, serif_file;
std::map<std::pair<std::string, int>, Font> fonts;

// A later call may empty the cache and close the font, so the pointer is for use at once. A failed
// opening is remembered as null.
TTF_Font* font(const std::string& file, int size) {
  if (fonts.size() > 200) fonts.clear();                   // a text that grows needs a font for each of its sizes
  auto entry = fonts.find({file, size});
  if (entry == fonts.end()) {
    entry = fonts.emplace(std::pair(file, size), Font(TTF_OpenFont(file.c_str(), size), TTF_CloseFont)).first;
    if (entry->second && file != emoji_file) TTF_SetFontHinting(entry->second.get(), TTF_HINTING_LIGHT_SUBPIXEL);
  }
  return entry->second.get();
}

// Gives a picture of one pixel when there is no font or the rendering fails, so callers can divide
// by its size without a check. Both surfaces are freed here.
Image rendered(TTF_Font* with, const std::string& text) {
  SDL_Surface* drawn = with ? TTF_RenderUTF8_Blended(with, text.c_str(), {255, 255, 255, 255}) : nullptr;
  if (!drawn) return Image(1, 1);
  SDL_Surface* plain = SDL_ConvertSurfaceFormat(drawn, SDL_PIXELFORMAT_ARGB8888, 0);
  SDL_FreeSurface(drawn);
  if (!plain) return Image(1, 1);
  Image image(plain->w, plain->h);
  for (int y = 0; y < image.height; ++y) {
    // Rows are found by the pitch, in bytes, because a surface may pad them beyond its width.
    const auto* row = reinterpret_cast<const Uint32*>(static_cast<const char*>(plain->pixels) + size_t(y) * plain->pitch);
    for (int x = 0; x < image.width; ++x) {
      // Colours are multiplied by their opacity on the way: red 255 at alpha 128 becomes 128 /
      // 255, about 0.5.
      const float a = (row[x] >> 24) / 255.f, f = a / 255;
      image.at(x, y) = {(row[x] >> 16 & 255) * f, (row[x] >> 8 & 255) * f, (row[x] & 255) * f, a};
    }
  }
  SDL_FreeSurface(plain);
  return image;
}

std::string find_font(const std::string& file) {
  for (const char* folder : {"/usr/share/fonts", "/usr/local/share/fonts"}) {
    std::error_code error;
    for (std::filesystem::recursive_directory_iterator at(folder, error), end; !error && at != end; at.increment(error))
      if (at->path().filename() == file) return at->path();
  }
  return "";
}

bool is_emoji(char32_t c) { return c >= 0x2190 && TTF_GlyphIsProvided32(font(emoji_file, EMOJI_SIZE), c); }
bool is_flag_letter(char32_t c) { return c >= 0x1F1E6 && c <= 0x1F1FF; }
bool changes_the_last(char32_t c) {                        // colour form, skin, keycap, tags
  return c == 0xFE0F || (c >= 0x1F3FB && c <= 0x1F3FF) || c == 0x20E3 || (c >= 0xE0020 && c <= 0xE007F);
}

// The smaller ratio decides, and what is left over is shared by both sides: a picture of 100 by 50
// in a place of 200 by 200 gets scale 2 and starts 50 below the top.
Transform fitted(const Image& image, scene::Rect place) {
  const double scale = std::min(place.width / image.width, place.height / image.height);
  return {scale, 0, 0, scale, place.x + (place.width - image.width * scale) / 2, place.y + (place.height - image.height * scale) / 2};
}

}

std::string open_fonts() {
  if (TTF_Init() != 0) return TTF_GetError();
  emoji_file = find_font("NotoColorEmoji.ttf");
  serif_file = find_font("DejaVuSerif.ttf");
  if (serif_file.empty()) return "the font DejaVuSerif.ttf is missing";
  if (!font(emoji_file, EMOJI_SIZE)) return "the font NotoColorEmoji.ttf is missing";
  return "";
}

void close_fonts() {
  fonts.clear();
  TTF_Quit();
}

Image glyph(const std::string& text) {
  size_t at = 0;
  // The first letter chooses the font for the whole glyph. Cropping makes its size that of the
  // visible ink, without the font's own margins.
  return cropped(is_emoji(next_letter(text, at)) ? rendered(font(emoji_file, EMOJI_SIZE), text) : rendered(font(serif_file, 96), text));
}

// Letters run together into words, spaces part them, and an emoji stands alone: "ab", a space, a
// frog and "c" give three glyphs.
std::vector<std::string> glyphs_in(const std::string& icon) {
  std::vector<std::string> glyphs;
  char32_t last = ' ';
  bool last_emoji = false, half_flag = false;
  for (size_t at = 0; at < icon.size();) {
    const size_t from = at;
    const char32_t c = next_letter(icon, at);
    // A zero-width joiner ties both its neighbours, so it and the letter after it stay in the same
    // glyph.
    const bool emoji = is_emoji(c), joined = changes_the_last(c) || c == 0x200D || last == 0x200D || (half_flag && is_flag_letter(c));
    // Cleared by the second letter of a flag, so that four flag letters in a row become two flags
    // and not one.
    half_flag = is_flag_letter(c) && !joined;
    if (c != ' ') {
      if (glyphs.empty() || last == ' ' || (!joined && (emoji || last_emoji))) glyphs.emplace_back();
      glyphs.back() += icon.substr(from, at - from);
    }
    // A sign that changes the emoji before it leaves this as it was; otherwise a word right after
    // a coloured heart would be drawn into the heart's glyph.
    if (!changes_the_last(c)) last_emoji = emoji;
    last = c;
  }
  return glyphs;
}

void lay_icon(Image& onto, const std::string& icon, scene::Rect place) {
  const std::vector<std::string> glyphs = glyphs_in(icon);
  const int count = int(glyphs.size());
  int columns = 1;                                         // as many as make the cells largest
  // The side of the largest square in a cell, with the rows rounded up. Five glyphs in 300 by 200
  // give 66 for two columns, 100 for three and 75 for four, so three win.
  const auto cell = [&](int c) { return std::min(place.width / c, place.height / ((count + c - 1) / c)); };
  for (int c = 2; c <= count; ++c)
    if (cell(c) > cell(columns)) columns = c;
  const int rows = (count + columns - 1) / columns;
  for (int i = 0; i < count; ++i) {
    // The last row may be shorter and is centred: with five glyphs in three columns it holds two,
    // moved right by half a cell.
    const int row = i / columns, in_row = row == rows - 1 ? count - row * columns : columns;
    const double width = place.width / columns, height = place.height / rows, left = place.x + (columns - in_row) * width / 2;
    const Image image = glyph(glyphs[i]);
    lay(onto, image, fitted(image, {left + (i % columns) * width, place.y + row * height, width, height}));
  }
}

// Scatters things by `chance`, so the same seed gives the same heap. Positions are shares of the
// place, and 2000 tries bound the search when many spots are refused.
void lay_heap(Image& onto, const std::string& icon, scene::Rect place, int seed) {
  static constexpr char COMMON[] =
      "🧸🎩🕰️🎺🎻🪕🥁🪗🎷🔔🛎️🧲🧭⚓🗝️🔑💍💎👑🏆🎭🃏🎲♟️🧩🪆🪀🪁🎈🎎🏺⚱️🫖☕🍷🍾🍶🥄🍴🔪🧂🍎🍐🍋🍇🍄🥐🧀🌶️🥕🧺🧹🪣🪠🧽🧵🧶🪡✂️📏📐🖋️✏️📜📕📗📘"
      "✉️📯📷🎥📻☎️🔭🔬⚗️🧪🌡️⚖️⛓️🪝🔨🪓⛏️🔧🪛🧰🪜🏹🛡️🗡️🧤🧣👒👞👢🧦👓🌂🐚🦋🐌🐞🦉🐈‍⬛🐀🦇🕷️🐸🪶🍁🌹🌻🌵🪴🪵🪨🥚🪞🖼️🪑🕯️";
  const std::vector<std::string> glyphs = glyphs_in(icon.empty() ? COMMON : icon);
  struct Thing { double x, y, size, angle; int glyph; };
  std::vector<Thing> things;
  for (int i = 0; things.size() < 130 && i < 2000; ++i) {
    const auto pick = [&](int what) { return chance(i, what, seed); };
    // The power draws things downwards: a pick of 0.5 gives y = 0.66 instead of 0.59. `middle` is
    // below 1 inside the ellipse that stays free.
    const double x = pick(1), y = 0.2 + 0.78 * std::pow(pick(2), 0.75), middle = std::hypot((x - 0.5) / 0.2, (y - 0.62) / 0.13);
    const double pile = noise(x * 7, y * 5, seed + 9);     // here more, there less
    // The comparison counts as 0 or 1, so above y = 0.42 the noise must reach 0.66 instead of
    // 0.36, and the heap thins out there.
    if (middle < 1 || pile < 0.36 + 0.3 * (y < 0.42)) continue;
    // `chance` stays below 1, so the glyph's index stays below their number.
    things.push_back({x, y, mix(44, 104, y) * mix(0.8, 1.25, pick(3)), (pick(4) - 0.5) * 2.4, int(pick(5) * double(glyphs.size()))});
  }
  // Lower things are nearer, so they are laid last and cover those behind.
  std::stable_sort(things.begin(), things.end(), [](const Thing& a, const Thing& b) { return a.y < b.y; });
  // The sizes above are meant for a place 768 high.
  const double unit = place.height / 768;
  for (const Thing& thing : things) {
    const Image image = glyph(glyphs[thing.glyph]);
    // Half the side of the square in which the thing turns. Half the diagonal of a glyph is at
    // most 0.71 of its longer side, so 0.8 holds it at every angle.
    const double size = thing.size * unit, scale = size / std::max(image.width, image.height), room = size * 0.8;
    // Works from the right: the glyph's middle goes to the origin, is scaled and turned there,
    // then moves to the middle of the square.
    const Transform turned = Transform{1, 0, 0, 1, room, room} *
                             Transform{std::cos(thing.angle) * scale, -std::sin(thing.angle) * scale, std::sin(thing.angle) * scale,
                                       std::cos(thing.angle) * scale, 0, 0} * Transform{1, 0, 0, 1, -image.width / 2.0, -image.height / 2.0};
    Image upright(int(room * 2), int(room * 2));
    lay(upright, image, turned);
    // Darker at the back and at the sides, where the lamp hardly reaches.
    const double light = mix(0.5, 0.95, thing.y) * mix(1, 0.55, smooth(0.28, 0.5, std::abs(thing.x - 0.5)));
    for (Ink& ink : upright.pixels) ink = ink.lit({float(light), float(light * 0.96), float(light * 0.9), 1});
    const double x = place.x + thing.x * place.width - room, y = place.y + thing.y * place.height - room;
    // Laid just before its own thing, so the shadow falls on all that is already there.
    lay(onto, shadow_of(upright, size * 0.07), {1, 0, 0, 1, x + size * 0.04, y + size * 0.07}, 0.7f);
    lay(onto, upright, {1, 0, 0, 1, x, y});
  }
}

// `scale` applies to the text's measures but not to `margin`, which is in pixels of `onto`.
// Without a font nothing is laid.
void lay_text(Image& onto, const Paragraph& text, const TextStyle& style, double scale, double margin) {
  const std::string own = style.font.empty() ? "" : asset(style.font + ".ttf").string();
  const std::string& file = !own.empty() && std::filesystem::exists(own) ? own : serif_file;
  // The font's size is rounded to a whole number while positions keep the exact scale: 15 at scale
  // 1.5 is drawn at 23 but placed for 22.5.
  TTF_Font* letters = font(file, std::max(1, int(std::lround(style.size * scale))));
  if (!letters) return;
  for (size_t i = 0; i < text.lines.size(); ++i) {
    const Line& line = text.lines[i];
    const double free = text.bounds.width - line.width, left = style.align == "left" ? 0 : style.align == "right" ? free : free / 2;
    const double height = TTF_FontHeight(letters), top = (i + 0.5) * text.line_height * scale - height / 2;
    for (const Words& words : line.words) {
      Image image = rendered(letters, words.text);
      const Ink colour{float(words.colour.r), float(words.colour.g), float(words.colour.b), 1};
      for (Ink& ink : image.pixels) ink = ink.lit(colour);
      lay(onto, image, {1, 0, 0, 1, std::round(margin + (left + words.x) * scale), std::round(margin + top)});
    }
  }
}

}
