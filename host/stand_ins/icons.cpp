/*
 * Draws icons given as text: emoji, words or a mixture. `glyphs_in` splits the text into pieces,
 * `glyph` gets a picture for each from a shared store, and `lay_icon` arranges them in a grid.
 * `lay_heap` instead scatters many of them as a pile of things with shadows, preparing them in
 * parallel and laying them one after another.
 */
#include "host/stand_ins/icons.h"

#include <map>
#include <memory>
#include <mutex>

#include "host/scene/text.h"
#include "host/window/fonts.h"

namespace host {

namespace {

bool is_flag_letter(char32_t c) { return c >= 0x1F1E6 && c <= 0x1F1FF; }
bool changes_the_last(char32_t c) {  // colour form, skin, keycap, tags
  return c == 0xFE0F || (c >= 0x1F3FB && c <= 0x1F3FF) || c == 0x20E3 || (c >= 0xE0020 && c <= 0xE007F);
}

using Glyph = std::shared_ptr<const Image>;
std::mutex one_at_a_time;  // at the glyphs that are kept

// The lock is released while the picture is made, so slow painting doesn't hold up other threads.
// Two threads may then make the same one, which costs only time. Shared pointers keep pictures in
// use alive when the store is cleared. One above 300,000 pixels is handed out but not stored.
Glyph kept(const std::string& key, const std::function<Image()>& make) {
  static std::map<std::string, Glyph> known;
  static size_t pixels = 0;
  std::unique_lock lock(one_at_a_time);
  if (const auto entry = known.find(key); entry != known.end()) return entry->second;
  lock.unlock();
  const Glyph fresh = std::make_shared<Image>(make());
  lock.lock();
  if ((pixels += fresh->pixels.size()) > 500'000) known.clear(), pixels = 0;  // what is made of them is kept elsewhere
  return fresh->pixels.size() > 300'000 ? fresh : known[key] = fresh;
}

// An emoji, or a word in serif letters of this ink, without any edge around it. In a place larger than the font's own
// pictures it comes doubled, once or twice.
Glyph glyph(const std::string& text, Ink letters, scene::Size place) {
  std::string key = text + (letters.r > 0.5f ? "|" : "|dark");
  Glyph image = kept(key, [&] {
    size_t at = 0;
    // The first letter decides for the whole text. Only words take the ink; emoji keep their own
    // colours.
    const bool emoji = is_emoji(next_letter(text, at));
    Image fresh = cropped(emoji ? paint_emoji(text) : paint_word(text, 96));
    for (Ink& ink : fresh.pixels)
      if (!emoji) ink = ink.lit(letters);
    return fresh;
  });
  // A picture 136 wide and high in a place of 300 has a ratio of 2.2 and is doubled; at 272 the
  // ratio is 1.1 and it stops. Each doubling adds a '+' to the key and so is stored by itself. An
  // empty place never doubles.
  for (int times = 0; times < 2 && std::min(place.width / image->width, place.height / image->height) > 1.2; ++times)
    image = kept(key += '+', [&] { return doubled(*image); });
  return image;
}

Transform fitted(const Image& image, scene::Rect place) {
  const double scale = std::min(place.width / image.width, place.height / image.height);
  const double x = place.x + (place.width - image.width * scale) / 2;
  const double y = place.y + (place.height - image.height * scale) / 2;
  return {scale, 0, 0, scale, x, y};
}

}  // namespace

// Spaces separate and are dropped. Plain letters in a row stay together as a word, while each
// emoji begins a new piece unless it is joined to the one before.
std::vector<std::string> glyphs_in(const std::string& icon) {
  std::vector<std::string> glyphs;
  char32_t last = ' ';
  bool last_emoji = false, half_flag = false;
  for (size_t at = 0; at < icon.size();) {
    const size_t from = at;
    const char32_t c = next_letter(icon, at);
    const bool emoji = is_emoji(c),
               joined = changes_the_last(c) || c == 0x200D || last == 0x200D || (half_flag && is_flag_letter(c));
    // Two flag letters make one flag. After the second this is false again, so a third begins the
    // next flag.
    half_flag = is_flag_letter(c) && !joined;
    if (c != ' ') {
      if (glyphs.empty() || last == ' ' || (!joined && (emoji || last_emoji))) glyphs.emplace_back();
      glyphs.back() += icon.substr(from, at - from);
    }
    // Modifiers are passed over here, so that a letter after an emoji with a colour form still
    // begins a new piece.
    if (!changes_the_last(c)) last_emoji = emoji;
    last = c;
  }
  return glyphs;
}

void lay_icon(Image& onto, const std::string& icon, scene::Rect place, Ink letters) {
  const std::vector<std::string> glyphs = glyphs_in(icon);
  const int count = int(glyphs.size());
  int columns = 1;  // as many as make the cells largest
  // Three glyphs in a place of 300 by 100 give cells of 33, 50 and 100 for one, two and three
  // columns, so three win.
  const auto cell = [&](int c) { return std::min(place.width / c, place.height / ((count + c - 1) / c)); };
  for (int c = 2; c <= count; ++c)
    if (cell(c) > cell(columns)) columns = c;
  const int rows = (count + columns - 1) / columns;
  for (int i = 0; i < count; ++i) {
    // The last row may be short and is centred: with three glyphs in two columns, the third moves
    // right by half a cell.
    const int row = i / columns, in_row = row == rows - 1 ? count - row * columns : columns;
    const double width = place.width / columns, height = place.height / rows,
                 left = place.x + (columns - in_row) * width / 2;
    const auto image = glyph(glyphs[i], letters, {width, height});
    lay(onto, *image, fitted(*image, {left + (i % columns) * width, place.y + row * height, width, height}));
  }
}

void lay_heap(Image& onto, const std::string& icon, scene::Rect place, int seed) {
  // clang-format off
  static constexpr char COMMON[] =
      "🧸🎩🕰️🎺🎻🪕🥁🪗🎷🔔🛎️🧲🧭⚓🗝️🔑💍💎👑🏆🎭🃏🎲♟️🧩🪆🪀🪁🎈🎎🏺⚱️"
      "🫖☕🍷🍾🍶🥄🍴🔪🧂🍎🍐🍋🍇🍄🥐🧀🌶️🥕🧺🧹🪣🪠🧽🧵🧶🪡✂️📏📐🖋️✏️📜"
      "📕📗📘✉️📯📷🎥📻☎️🔭🔬⚗️🧪🌡️⚖️⛓️🪝🔨🪓⛏️🔧🪛🧰🪜🏹🛡️🗡️🧤🧣👒👞👢"
      "🧦👓🌂🐚🦋🐌🐞🦉🐈‍⬛🐀🦇🕷️🐸🪶🍁🌹🌻🌵🪴🪵🪨🥚🪞🖼️🪑🕯️";
  // clang-format on
  const std::vector<std::string> glyphs = glyphs_in(icon.empty() ? COMMON : icon);
  struct Thing {
    double x, y, size, angle;
    Image image, shadow;
  };
  std::vector<Thing> things;
  const double unit = place.height / 768;
  // Places are tried until 120 are accepted, at most 2000 times. Each choice depends on `i`, its
  // number and the seed, so a new choice needs a number of its own.
  for (int i = 0; things.size() < 120 && i < 2000; ++i) {
    const auto pick = [&](int what) { return chance(i, what, seed); };
    const double x = pick(1), y = 0.38 + 0.6 * std::pow(pick(2), 0.8),
                 middle = std::hypot((x - 0.5) / 0.19, (y - 0.6) / 0.14);
    // Keeps an oval around the middle free, and accepts fewer places at the back than in front.
    if (middle < 1 || noise(x * 7, y * 5, seed + 9) < mix(0.62, 0.3, smooth(0.38, 0.6, y)))
      continue;  // here more, there less
    things.push_back({x,
                      y,
                      mix(44, 104, y) * mix(0.8, 1.25, pick(3)) * unit,
                      (pick(4) - 0.5) * 2.4,
                      *glyph(glyphs[int(pick(5) * double(glyphs.size()))], {1, 1, 1, 1}, {}),
                      {}});
  }
  // Each task changes only its own Thing; `onto` is left for the loop at the end.
  in_parallel(int(things.size()), [&](int i) {
    Thing& thing = things[i];
    // Half the canvas is 0.8 of the size, more than the 0.71 that a square's corner reaches when
    // turned, so nothing is cut off.
    const double room = thing.size * 0.8, scale = thing.size / std::max(thing.image.width, thing.image.height);
    const double c = std::cos(thing.angle) * scale, s = std::sin(thing.angle) * scale;
    Image turned(int(room * 2), int(room * 2));
    lay(turned, thing.image,
        Transform{c, -s, s, c, room, room} *
            Transform{1, 0, 0, 1, -thing.image.width / 2.0, -thing.image.height / 2.0});
    thing.shadow = shadow_of(turned, thing.size * 0.07);
    // Darker at the back and at the sides, where the lamp hardly reaches.
    const float light = float(mix(0.5, 0.95, thing.y) * mix(1, 0.55, smooth(0.28, 0.5, std::abs(thing.x - 0.5))));
    for (Ink& ink : turned.pixels) ink = ink.lit({light, light * 0.96f, light * 0.9f, 1});
    thing.image = std::move(turned);
  });
  // Things further down are nearer and must be laid later, to cover those behind.
  std::stable_sort(things.begin(), things.end(), [](const Thing& a, const Thing& b) { return a.y < b.y; });
  for (const Thing& thing : things) {
    // Whole pixels keep the finished pictures from being blurred by a shift of a fraction.
    const double x = std::round(place.x + thing.x * place.width - thing.size * 0.8);
    const double y = std::round(place.y + thing.y * place.height - thing.size * 0.8);
    lay(onto, thing.shadow, {1, 0, 0, 1, std::round(x + thing.size * 0.04), std::round(y + thing.size * 0.07)}, 0.7f);
    lay(onto, thing.image, {1, 0, 0, 1, x, y});
  }
}

}  // namespace host
