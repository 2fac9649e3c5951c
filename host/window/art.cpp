#include "host/window/art.h"

#include <SDL2/SDL_image.h>

#include <iterator>
#include <map>
#include <pugixml.hpp>
#include <sstream>
#include <unordered_map>

#include "host/drawings.h"
#include "host/files.h"
#include "host/stand_ins.h"
#include "host/window/icons.h"
#include "host/window/pieces.h"
#include "host/window/surface.h"

namespace host {

namespace {

constexpr scene::Rect WIDEST_VIEW = {-171, 0, 1366, 768};
constexpr double USUAL_SIZE = 80;
constexpr double FLOOR = 436;  // below it things stand, above it they hang

bool is_gate(const std::string& name) {
  return name.starts_with("gzz_") || name.starts_with("grm_") || name.starts_with("gho_") || name.starts_with("gmg_");
}

// The order decides: a video never gets as far as the _focus test, and that test comes before the
// one for pictures, so it holds for other kinds too. "" means that the name tells nothing.
std::string look_by_name(const Object& o) {
  if (o.kind == scene::Kind::GRID) return "panel";
  if (o.kind == scene::Kind::VIDEO) return o.name.ends_with("_voc") ? "talks" : "movie";
  if (o.name.ends_with("_focus")) return "glow";
  if (o.kind != scene::Kind::PICTURE) return "";
  if (is_gate(o.name)) return "glow";
  if (o.name.starts_with("btn_")) return "button";
  if (!o.name.starts_with("zz_")) return "";
  constexpr const char* WALLS[] = {"close:oak", "close:plum", "close:stone", "close:teal", "close:sand", "close:moss"};
  // The same name keeps its wall during a run. chance has to stay below 1 here: 0.5 gives index 3,
  // and 1 would be past the end.
  return WALLS[int(chance(int(std::hash<std::string>()(o.name) & 0xffff)) * 6)];
}

// What the words of a look say, read once.
struct Look {
  Terms words;
  enum { ICON, PIECE, FLAT_PIECE, LIGHT, WALL, BACKDROP } kind = ICON;
  std::optional<Shadow> shadow;
  std::string motion;
  int stages = 0;
  bool touched = false;
  bool known = true;  // each of its words
};

// Parses each text once. The reference stays good, as an unordered_map doesn't move its entries
// when it grows.
const Look& read_look(const std::string& text) {
  static std::unordered_map<std::string, Look> known;
  const auto [entry, fresh] = known.try_emplace(text);
  Look& look = entry->second;
  if (!fresh) return look;
  std::istringstream in(text);
  look.words.assign(std::istream_iterator<std::string>(in), {});
  if (look.words.empty()) return look;
  const std::string& first = look.words[0];
  // "button:purple" gives button and purple. A word without a colon is all kind, and min keeps
  // substr from starting past its end.
  const std::string kind = first.substr(0, first.find(':')),
                    colour = first.substr(std::min(first.size(), kind.size() + 1));
  if (has({"glow", "halo", "star"}, kind))
    look.kind = Look::LIGHT;
  else if (kind == "close")
    look.kind = Look::WALL;
  else if (kind == "movie" || backdrop(look.words))
    look.kind = Look::BACKDROP;
  else if (has({"black", "shade", "plain", "glass", "rod", "filling", "tick"}, kind))
    look.kind = Look::FLAT_PIECE;
  else if (piece(look.words, {1, 1}, 1))
    look.kind = Look::PIECE;
  look.known = colour.empty() || colour_named(colour);
  // The first word goes through this too, so that "sways" alone is a motion for a bare icon.
  // Stages add up, "before during" to 3, while of two motions or two shadows the last counts.
  // known can only turn false here.
  for (const std::string& word : look.words) {
    if (word == "flat")
      look.shadow = Shadow::NONE;
    else if (word == "hangs")
      look.shadow = Shadow::THROWN;
    else if (word == "stands")
      look.shadow = Shadow::STANDING;
    else if (word == "touched")
      look.touched = true;
    else if (word == "before")
      look.stages |= BEFORE;
    else if (word == "during")
      look.stages |= DURING;
    else if (word == "after")
      look.stages |= AFTER;
    else if (has({"sways", "floats", "bounces", "shakes", "spins", "pulses", "flickers", "talks", "fills", "leaves",
                  "nears"},
                 word))
      look.motion = word;
    else if (look.kind == Look::BACKDROP &&
             (has({"tiles", "stone", "cold", "dim", "dark"}, word) || word.starts_with("heap:")))
      continue;
    else if (&word != &first || (look.kind == Look::ICON && word != "nothing"))
      look.known = false;
  }
  return look;
}

struct Picture : StandIn {
  std::string file;  // which takes its place
};

// Of a place that isn't there, its picture assets/levels/level1/rm_lobby/miniback shows at least the backdrop.
std::string backdrop_at(const std::string& miniback) {
  pugi::xml_document place;
  // A place that can't be loaded leaves an empty document; the search then ends at a null node,
  // whose attribute reads as "".
  place.load_file((asset(std::filesystem::path(miniback).parent_path()).string() + ".xml").c_str());
  const auto is_backdrop = [](const pugi::xml_node& n) {
    return read_look(n.attribute("look").value()).kind == Look::BACKDROP;
  };
  return place.find_node(is_backdrop).attribute("look").value();
}

const Picture& picture_at(const std::string& path) {
  static std::unordered_map<std::string, Picture> known;
  const auto [entry, fresh] = known.try_emplace(path);
  Picture& picture = entry->second;
  if (!fresh || path.empty()) return picture;
  static const std::vector<StandIn> stand_ins = read_stand_ins();
  // The first entry that fits wins, and it also goes before the backdrop of a place.
  const auto stand_in = std::find_if(stand_ins.begin(), stand_ins.end(), [&](const auto& s) { return s.fits(path); });
  if (stand_in != stand_ins.end())
    picture = {*stand_in, ""};
  else if (path.find("/miniback") != path.npos)
    picture.look = backdrop_at(path);
  for (const char* ending : {".png", ".jpg", ".webp"})
    if (const auto file = asset(path + ending); picture.file.empty() && !file.empty() && std::filesystem::exists(file))
      picture.file = file;
  return picture;
}

// The corners keep their size, the rest stretches.
Image nine_slices(const Image& image, const std::array<double, 4>& cuts, scene::Size size, double across, double down) {
  Image out(int(std::lround(size.width * across)), int(std::lround(size.height * down)));
  const double corner_x = std::min(cuts[0], image.width / 2.0), corner_y = std::min(cuts[2], image.height / 2.0);
  const double from_x[] = {0, corner_x, image.width - corner_x, double(image.width)};
  const double from_y[] = {0, corner_y, image.height - corner_y, double(image.height)};
  const double to_x[] = {0, cuts[0], cuts[1], size.width}, to_y[] = {0, cuts[2], cuts[3], size.height};
  const auto original = [](const double* from, const double* to, double at) {
    const int part = at < to[1] ? 0 : at < to[2] ? 1 : 2;
    // With columns at 0, 20, 40, 60 in the file and 0, 20, 180, 200 in the object, 100 falls in
    // the middle part: 20 + 80 / 160 * 20 = 30. The tiny divisor is for a part without width.
    return from[part] + (at - to[part]) / std::max(1e-6, to[part + 1] - to[part]) * (from[part + 1] - from[part]);
  };
  paint(out, across, down, [&](double x, double y) {
    return image.at(std::clamp(int(original(from_x, to_x, x)), 0, image.width - 1),
                    std::clamp(int(original(from_y, to_y, y)), 0, image.height - 1));
  });
  return out;
}

Ink movie(double x, double y) {
  const double far = std::hypot((x - 512) / 700, (y - 384) / 460), haze = clouds(x / 240, y / 150, 5);
  const Ink ink = mix(rgb(96, 80, 116), rgb(10, 8, 20), smooth(0, 1.1, far)).lit(float(0.5 + haze));
  const double band = smooth(694, 700, y) + smooth(74, 68, y);  // the black bars of a film
  return mix(ink, rgb(0, 0, 0), clamp01(band));
}

// Where the icon lies on a piece of the interface: in its middle, or at the left of a wide button that has a word too.
scene::Rect icon_place(const std::string& look, scene::Size size) {
  // A button of 100 by 40 is wide enough: its icon gets a square of 27.2, set in by 6.4.
  if (look.starts_with("button") && size.width > size.height * 1.7)
    return {size.height * 0.16, size.height * 0.16, size.height * 0.68, size.height * 0.68};
  const double edge = std::min(size.width, size.height) * 0.15;
  return {edge, edge, size.width - 2 * edge, size.height - 2 * edge};
}

// Stretched over a place of the picture, or as large as fits into it.
void lay_drawing(Image& onto, const std::string& name, scene::Rect place, bool stretched) {
  // A drawing of 100 by 50 in a place of 60 by 60 gets the scale 0.6: it's 60 by 30 and lies 15
  // down. One without a size of its own is stretched after all.
  if (const std::optional<scene::Size> own = stretched ? std::nullopt : drawing_size(name)) {
    const double scale = std::min(place.width / own->width, place.height / own->height);
    place = {place.x + (place.width - own->width * scale) / 2, place.y + (place.height - own->height * scale) / 2,
             own->width * scale, own->height * scale};
  }
  const std::string svg = drawing_stretched(name, int(std::lround(place.width)), int(std::lround(place.height)));
  // SDL reads svg in place without a copy, so the string has to live until the close below.
  SDL_RWops* text = svg.empty() ? nullptr : SDL_RWFromConstMem(svg.data(), int(svg.size()));
  if (!text) return;
  lay(onto, taken_from(IMG_LoadSVG_RW(text)), {1, 0, 0, 1, std::round(place.x), std::round(place.y)});
  SDL_RWclose(text);
}

}  // namespace

bool known_look(const std::string& look) { return read_look(look).known; }

double Art::margin() const {
  // 80 by 80 gives 5 + 11.2 = 16.2; from about 136 units on the shorter side the limit of 24
  // holds.
  return shadow == Shadow::NONE ? 0 : std::min(24.0, 5 + 0.14 * std::min(area.width, area.height));
}

// Holds what paint reads apart from the scale, so images at different scales need more than this
// key to tell them apart. The position of the area is left out, as paint doesn't use it. A new
// field that paint looks at belongs in here.
std::string Art::key() const {
  char numbers[160];
  std::snprintf(numbers, sizeof numbers, "|%.1f %.1f %d%d %.0f %.0f %.0f %.0f|", area.width, area.height, int(shadow),
                dark, cuts[0], cuts[1], cuts[2], cuts[3]);
  return file + look + numbers + drawing + '|' + icon;
}

std::optional<Art> art_of(const Object& o, Setting setting, const Transform& to_scene) {
  using scene::Kind;
  if (o.kind == Kind::TEXT || o.kind == Kind::FIELD || o.kind == Kind::TIMER || o.kind == Kind::PARTICLES) return {};
  const Picture& picture = picture_at(o.picture);
  Art art{.file = picture.file, .area = bounds(o)};
  if (art.file.empty()) {
    const bool named = !picture.icon.empty() || !picture.drawing.empty() || !picture.look.empty();
    art.look = named ? picture.look : o.look;
    art.icon = named ? picture.icon : o.icon;
    art.drawing = named ? picture.drawing : o.drawing;
    const bool bare = art.icon.empty() && art.drawing.empty();
    if (art.look.empty() && (bare || o.kind == Kind::VIDEO)) {
      art.look = look_by_name(o);
      art.under_pointer =
          is_gate(o.name) && !o.name.ends_with("_focus") && o.picture.empty();  // one with a picture is lit by the game
    }
    if (art.look == "nothing" || (bare && read_look(art.look).kind == Look::ICON)) return {};
  } else if (o.kind == Kind::GRID) {
    // Four vertices make a row, so 5 and 6 lie on the two inner columns, and 5 and 10 on the two
    // inner rows. The distances are from the first corner.
    art.cuts = {o.vertices[5].x - o.vertices[0].x, o.vertices[6].x - o.vertices[0].x, o.vertices[5].y - o.vertices[0].y,
                o.vertices[10].y - o.vertices[0].y};
  }
  // With a picture file the look is empty, which reads as no motion, no stages and no light.
  const Look& look = read_look(art.look);
  art.motion = look.motion;
  art.stages = look.stages;
  art.under_pointer |= look.touched;
  art.light = look.kind == Look::LIGHT;

  if (art.area.width <= 0 || art.area.height <= 0) {  // a node without a size
    const double half = USUAL_SIZE / 2;
    art.area = look.kind == Look::BACKDROP ? WIDEST_VIEW
                                           : scene::Rect{o.offset_x - half, o.offset_y - half, USUAL_SIZE, USUAL_SIZE};
  }
  if (!art.file.empty()) return art;

  if (look.kind == Look::ICON) {
    art.shadow = Shadow::THROWN;
    const scene::Point foot = to_scene({art.area.x + art.area.width / 2, art.area.y + art.area.height});
    if (setting == Setting::ROOM) {
      if (foot.y > FLOOR) art.shadow = Shadow::STANDING;
      // A foot at (512, 400) gets 4 * 0.55 = 2.2, so 2; at the same height beyond x = 1072 the sum
      // 1.15 is cut to 1, which makes 4.
      art.dark = int(
          std::lround(4 * clamp01(0.55 * smooth(660, 400, foot.y) + 0.6 * smooth(280, 560, std::abs(foot.x - 512)))));
    }
    constexpr const char* SHINING[] = {"🕯", "🔥", "💡", "🏮", "✨", "⭐", "🌟", "🪔", "🔮", "🌕", "🎇"};
    art.shines = setting != Setting::FRONT && std::any_of(std::begin(SHINING), std::end(SHINING),
                                                          [&](const char* s) { return art.icon.starts_with(s); });
    if (art.shines) art.dark = 0;
  } else if (look.kind == Look::PIECE) {
    art.shadow = Shadow::THROWN;
  }
  art.shadow = look.shadow.value_or(art.shadow);
  return art;
}

Image paint(const Art& art, double across, double down) {
  const double margin = art.margin(), width = art.area.width, height = art.area.height;
  const auto pixels = [](double size, double scale) { return int(std::lround(size * scale)); };
  Image image(pixels(width, across), pixels(height, down));
  const Look& look = read_look(art.look);
  if (!art.file.empty()) {
    const Image original = taken_from(IMG_Load(art.file.c_str()));
    if (art.cuts[0] > 0)
      image = nine_slices(original, art.cuts, {width, height}, across, down);
    else
      lay(image, original, {double(image.width) / original.width, 0, 0, double(image.height) / original.height, 0, 0});
  } else if (look.kind == Look::BACKDROP) {
    const Brush brush = backdrop(look.words).value_or(movie);
    const double scale = 768 / height;  // however large, it shows the same view
    // In an area of 683 by 384 the scale is 2, and x = 0 shows 512 - 341.5 * 2 = -171 of the view.
    paint(image, across, down, [&](double x, double y) { return brush(512 + (x - width / 2) * scale, y * scale); });
  } else if (look.kind != Look::ICON) {
    const auto brush = look.kind == Look::WALL ? close_look(look.words, {width, height})
                                               : piece(look.words, {width, height}, 1 / std::min(across, down));
    paint(image, across, down, *brush);
  }

  for (const std::string& word : look.words)
    if (word.starts_with("heap")) {
      // The heap keeps to the middle part of 4 to 3: in 1366 by 768 it begins at 171. "heap"
      // without a number counts as 0.
      const double view = height * 1024 / 768;
      lay_heap(image, art.icon, {(width - view) / 2 * across, 0, view * across, height * down},
               std::atoi(word.c_str() + std::min<size_t>(5, word.size())));
      return image;
    }
  if (!art.icon.empty() || !art.drawing.empty()) {
    const Ink middle = image.at(image.width / 2, image.height / 2);
    const bool bright = 0.3f * middle.r + 0.6f * middle.g + 0.1f * middle.b > 0.42f;
    const bool fills = look.kind == Look::ICON || look.kind == Look::BACKDROP || look.kind == Look::WALL;
    const scene::Rect all{0, 0, width, height}, middle_part = icon_place(art.look, {width, height});
    const auto in_pixels = [&](scene::Rect r) {
      return scene::Rect{r.x * across, r.y * down, r.width * across, r.height * down};
    };
    // The icon gets an image of its own, so that it can be darkened and throw its shadow without
    // the ground.
    Image icon(image.width, image.height);
    if (!art.drawing.empty()) lay_drawing(icon, art.drawing, in_pixels(fills ? all : middle_part), fills);
    if (!art.icon.empty())
      lay_icon(icon, art.icon, in_pixels(look.kind == Look::ICON && art.drawing.empty() ? all : middle_part),
               bright ? rgb(48, 26, 16) : rgb(246, 232, 204));
    // At dark 4 red falls to 0.6, green to 0.57 and blue to 0.53, so what stands far from the
    // light also turns browner.
    const float lit = 1 - 0.1f * float(art.dark);
    if (look.kind != Look::ICON)
      lay(image, shadow_of(icon, 4 * across), {1, 0, 0, 1, std::round(1.5 * across), std::round(3 * down)}, 0.55f);
    for (Ink& ink : icon.pixels)
      ink = ink.lit({lit, lit * (1 - 0.012f * float(art.dark)), lit * (1 - 0.03f * float(art.dark)), 1});
    lay(image, icon, {});
  }
  // Without a shadow the image is just as large as the area. Otherwise it's larger by margin() on
  // each side, which whoever places it has to take off.
  if (margin == 0) return image;

  Image whole(pixels(width + 2 * margin, across), pixels(height + 2 * margin, down));
  const Transform inside{1, 0, 0, 1, std::round(margin * across), std::round(margin * down)};
  lay(whole, image, inside);
  Image shadow = shadow_of(whole, margin * 0.5 * across);
  if (art.shadow == Shadow::STANDING) {  // a pool of darkness around the foot
    // For a thing 100 wide the pool is a flat ellipse, measured by 56 across and 16.2 down.
    const double foot = margin + height + 1, half = width * 0.56;
    paint(shadow, across, down, [&](double x, double y) {
      return Ink{0, 0, 0,
                 float(0.8 * bell(std::hypot((x - margin - width / 2) / half, (y - foot) / (5 + half * 0.2)), 0.8))};
    });
  }
  Image out(whole.width, whole.height);
  const bool thrown = art.shadow == Shadow::THROWN;
  // With a margin of 16.2 a thrown shadow moves 2.6 to the right and 5.8 down, before rounding to
  // pixels. The pool already lies where it belongs.
  lay(out, shadow,
      {1, 0, 0, 1, thrown ? std::round(margin * 0.16 * across) : 0, thrown ? std::round(margin * 0.36 * down) : 0},
      thrown ? 0.6f : 1);
  lay(out, whole, {});
  return out;
}

}  // namespace host
