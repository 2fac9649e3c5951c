#include "host/stand_ins/art.h"

#include <SDL2/SDL_image.h>

#include <iterator>
#include <unordered_map>

#include "host/files.h"
#include "host/stand_ins/drawings.h"
#include "host/stand_ins/icons.h"
#include "host/stand_ins/pieces.h"
#include "host/stand_ins/stand_ins.h"
#include "host/stand_ins/views.h"
#include "host/window/surface.h"
#include "platform/device.h"

namespace host {

namespace {

// The 1024 units of the usual view and 171 more on either side: the middle stays at -171 + 683 =
// 512.
constexpr scene::Rect WIDEST_VIEW = {-171, 0, 1366, 768};
constexpr double USUAL_SIZE = 80;
constexpr double FLOOR = 436;  // below it things stand, above it they hang

int pixels(double size, double scale) { return int(std::lround(size * scale)); }

bool is_gate(const std::string& name) {
  return name.starts_with("gzz_") || name.starts_with("grm_") || name.starts_with("gho_") || name.starts_with("gmg_");
}

// The order counts: a name that ends in _focus glows whatever its kind, unless it is a grid or a
// video, while the tests below it are for pictures only.
std::string look_by_name(const Object& o) {
  if (o.kind == scene::Kind::GRID) return "panel";
  if (o.kind == scene::Kind::VIDEO) return o.name.ends_with("_voc") ? "talks" : "movie";
  if (o.name.ends_with("_focus")) return "glow";
  if (o.kind != scene::Kind::PICTURE) return "";
  if (is_gate(o.name)) return "glow";
  if (o.name.starts_with("btn_")) return "button";
  if (!o.name.starts_with("zz_")) return "";
  constexpr const char* WALLS[] = {"close:oak", "close:plum", "close:stone", "close:teal", "close:sand", "close:moss"};
  // The name is the seed, so the choice doesn't depend on the order in which objects are met.
  // chance has to stay below 1, or the index would leave the six walls.
  return WALLS[int(chance(int(std::hash<std::string>()(o.name) & 0xffff)) * 6)];
}

struct Picture : StandIn {
  std::string file;  // which takes its place
};

// It has no lock: art_of fills it and give_up_unreadable_pictures changes it, so these two must
// not run at the same time. paint doesn't touch it.
std::unordered_map<std::string, Picture> pictures;  // by path

// The reference stays good while more paths are added, since an unordered_map doesn't move its
// elements. An empty path gets a blank entry, without a search.
const Picture& picture_at(const std::string& path) {
  const auto [entry, fresh] = pictures.try_emplace(path);
  Picture& picture = entry->second;
  if (!fresh || path.empty()) return picture;
  // Read once, at the first path that isn't empty; later changes to the table are not seen while
  // the program runs.
  static const std::vector<StandIn> stand_ins = read_stand_ins();
  picture = {stand_in_for(path, stand_ins), picture_file(path)};
  return picture;
}

// A name is looked up once, even if nothing is found for it.
const std::string& file_of_drawing(const std::string& name) {
  static std::unordered_map<std::string, std::string> known;
  const auto [entry, fresh] = known.try_emplace(name);
  if (fresh && !name.empty()) entry->second = drawing_file(name);
  return entry->second;
}

// What its path stands for goes before what the object says itself.
void take_stand_in(Art& art, const Object& o, const Picture& picture) {
  const bool in_guide = o.picture.find("/strategy_guide/") != o.picture.npos;  // which tells what is to be done there
  if (!picture.shows.empty()) art.view = view_of(picture.shows, in_guide ? Showing::FILED : Showing::STILL);
  // All or nothing: if the table gives only an icon, the object's own look and drawing are dropped
  // too, so that two descriptions never mix.
  const bool named = art.view || !picture.icon.empty() || !picture.drawing.empty() || !picture.look.empty();
  art.look = named ? picture.look : o.look;
  art.icon = named ? picture.icon : o.icon;
  art.drawing = file_of_drawing(named ? picture.drawing : o.drawing);
  if (!named && !o.shows.empty()) art.view = view_of(o.shows, Showing::SCENERY);
}

// What the player can take has a sparkle of its own name; what he has to search for has none.
bool can_be_taken(const Object& o) {
  // For spr_key to count, there has to be an object gfx_key.
  return o.press && o.input && o.name.starts_with("spr_") && find("gfx_" + o.name.substr(4));
}

// The corners keep their size, the rest stretches.
Image nine_slices(const Image& image, const std::array<double, 4>& cuts, scene::Size size, double across, double down) {
  Image out(int(std::lround(size.width * across)), int(std::lround(size.height * down)));
  // A picture too small for two corners is halved: with a cut at 40 and a width of 60 the corner
  // takes 30, and the middle part has no width left.
  const double corner_x = std::min(cuts[0], image.width / 2.0), corner_y = std::min(cuts[2], image.height / 2.0);
  const double from_x[] = {0, corner_x, image.width - corner_x, double(image.width)};
  const double from_y[] = {0, corner_y, image.height - corner_y, double(image.height)};
  const double to_x[] = {0, cuts[0], cuts[1], size.width}, to_y[] = {0, cuts[2], cuts[3], size.height};
  // Finds the part that a place lies in and carries it over in proportion. With a picture 100
  // wide, cuts at 20 and 180 and a size of 200, the place 100 becomes 20 + 80 / 160 * 60 = 50. The
  // tiny minimum prevents a division by zero where a part is empty.
  const auto original = [](const double* from, const double* to, double at) {
    const int part = at < to[1] ? 0 : at < to[2] ? 1 : 2;
    return from[part] + (at - to[part]) / std::max(1e-6, to[part + 1] - to[part]) * (from[part + 1] - from[part]);
  };
  paint(out, across, down, [&](double x, double y) {
    // The far edge leads to the width itself, one beyond the last pixel, hence the clamp.
    return image.at(std::clamp(int(original(from_x, to_x, x)), 0, image.width - 1),
                    std::clamp(int(original(from_y, to_y, y)), 0, image.height - 1));
  });
  return out;
}

// Its numbers are those of a view 1024 by 768 with its middle at 512, 384; paint_part converts to
// these.
Ink movie(double x, double y) {
  const double far = std::hypot((x - 512) / 700, (y - 384) / 460), haze = clouds(x / 240, y / 150, 5);
  const Ink ink = mix(rgb(96, 80, 116), rgb(10, 8, 20), smooth(0, 1.1, far)).lit(float(0.5 + haze));
  const double band = smooth(694, 700, y) + smooth(74, 68, y);  // the black bars of a film
  return mix(ink, rgb(0, 0, 0), clamp01(band));
}

// Where the icon lies on a piece of the interface: in its middle, or at the left of a wide button that has a word too.
scene::Rect icon_place(const std::string& look, scene::Size size) {
  // A button of 200 by 60 is wide enough, as 200 > 102: its icon is a square of 40.8, 9.6 from the
  // left and the top. Others keep an edge of 15% of the shorter side.
  if (look.starts_with("button") && size.width > size.height * 1.7)
    return {size.height * 0.16, size.height * 0.16, size.height * 0.68, size.height * 0.68};
  const double edge = std::min(size.width, size.height) * 0.15;
  return {edge, edge, size.width - 2 * edge, size.height - 2 * edge};
}

Image painted_drawing(const std::string& file, double width, double height, scene::Rect share = {0, 0, 1, 1}) {
  const std::string svg = drawing_stretched(file, int(std::lround(width)), int(std::lround(height)), share);
  // SDL reads from the string itself and copies nothing, so svg has to outlive the stream. The SVG
  // loader leaves the stream open, which is why it is closed by hand below.
  SDL_RWops* text = svg.empty() ? nullptr : SDL_RWFromConstMem(svg.data(), int(svg.size()));
  Image image = taken_from(text ? IMG_LoadSVG_RW(text) : nullptr);
  if (text) SDL_RWclose(text);
  return image;
}

// Stretched over a place of the picture, or as large as fits into it.
void lay_drawing(Image& onto, const std::string& file, scene::Rect place, bool stretched) {
  // A drawing of 200 by 100 in a place of 80 by 80 is scaled by 0.4 to 80 by 40 and moved down by
  // 20. If its size can't be read, it keeps the whole place.
  if (const std::optional<scene::Size> own = stretched ? std::nullopt : drawing_size(file)) {
    const double scale = std::min(place.width / own->width, place.height / own->height);
    place = {place.x + (place.width - own->width * scale) / 2, place.y + (place.height - own->height * scale) / 2,
             own->width * scale, own->height * scale};
  }
  lay(onto, painted_drawing(file, place.width, place.height), {1, 0, 0, 1, std::round(place.x), std::round(place.y)});
}

// Emoji are made for white pages: among painted things they are a little greyer and darker.
void mute(Image& emoji) {
  for (Ink& ink : emoji.pixels) {
    const float grey = 0.3f * ink.r + 0.6f * ink.g + 0.1f * ink.b;
    // About a quarter of the way to a grey that is warm, since it has less green and still less
    // blue.
    ink = mix(ink, {grey, grey * 0.94f, grey * 0.84f, ink.a}, 0.24).lit(0.9f);
  }
}

// Its drawing and its icon, over what its look has painted.
void lay_things(Image& image, const Art& art, const Look& look, double across, double down) {
  const auto in_pixels = [&](scene::Rect r) {
    return scene::Rect{r.x * across, r.y * down, r.width * across, r.height * down};
  };
  const scene::Rect all = in_pixels({0, 0, art.area.width, art.area.height}),
                    inner = in_pixels(icon_place(art.look, {art.area.width, art.area.height}));
  // Where there is no frame to keep clear of, the drawing is stretched over everything; on a
  // button or panel it keeps its proportions and stays within the edge.
  const bool alone = look.kind == Look::ICON, fills = alone || look.kind == Look::BACKDROP || look.kind == Look::WALL;
  if (!art.drawing.empty()) lay_drawing(image, art.drawing, fills ? all : inner, fills);
  if (art.icon.empty()) return;

  // Read only after the drawing is laid, so that the icon's colour stands out from what really is
  // beneath it.
  const Ink middle = image.at(image.width / 2, image.height / 2);
  const bool bright = 0.3f * middle.r + 0.6f * middle.g + 0.1f * middle.b > 0.42f;
  // On an image of its own, so that the muting and the shadow concern the icon alone.
  Image icon(image.width, image.height);
  lay_icon(icon, art.icon, alone && art.drawing.empty() ? all : inner, bright ? rgb(48, 26, 16) : rgb(246, 232, 204));
  if (art.lit) mute(icon);
  if (!alone)
    lay(image, shadow_of(icon, 4 * across), {1, 0, 0, 1, std::round(1.5 * across), std::round(3 * down)}, 0.55f);
  lay(image, icon, {});
}

Image with_shadow(Image image, const Art& art, double across, double down) {
  const double margin = art.margin(), width = art.area.width, height = art.area.height;
  Image whole(pixels(width + 2 * margin, across), pixels(height + 2 * margin, down));
  lay(whole, image, {1, 0, 0, 1, std::round(margin * across), std::round(margin * down)});
  // Gives its memory back before the next images of this size are made.
  image = {};
  const bool thrown = art.shadow == Shadow::THROWN;
  // A standing thing starts from an empty image, because its shadow is painted, not derived from
  // its outline.
  Image out = thrown ? shadow_of(whole, margin * 0.5 * across) : Image(whole.width, whole.height);
  if (art.shadow == Shadow::STANDING) {  // a pool of darkness around the foot
    // The depth is held to three quarters of the margin, so that the pool ends within the image.
    // For 100 by 100 the margin is 19, and the depth min(16.2, 14.25) = 14.25.
    const double foot = margin + height + 1, half = width * 0.56, deep = std::min(5 + half * 0.2, margin * 0.75);
    paint(out, across, down, [&](double x, double y) {
      if (y < foot - 3 * deep) return Ink{};
      return Ink{0, 0, 0, float(0.8 * bell(std::hypot((x - margin - width / 2) / half, (y - foot) / deep), 0.8))};
    });
  } else if (thrown) {  // it falls down and to the right; moved where it lies, since the picture may be large
    // With a margin of 19 at one pixel a unit it moves 3 to the right and 7 down.
    const int right = pixels(margin * 0.16, across), lower = pixels(margin * 0.36, down);
    // From the last pixel back to the first: each takes its value from further left and up, where
    // nothing has been overwritten yet. The other way round, the shadow would be smeared.
    for (int y = out.height - 1; y >= 0; --y)
      for (int x = out.width - 1; x >= 0; --x)
        out.at(x, y) = x < right || y < lower ? Ink{} : out.at(x - right, y - lower) * 0.6f;
  }
  if (art.stands_out) {  // a warm edge of light
    Image edge = shadow_of(whole, 4 * across);
    for (Ink& ink : edge.pixels) ink = rgb(255, 222, 160) * std::min(0.5f, ink.a * 1.1f);
    // Over the shadow but beneath the thing itself, which is laid last and so leaves only the rim
    // to be seen.
    lay(out, edge, {});
  }
  lay(out, whole, {});
  return out;
}

}  // namespace

// A name with none of these beginnings says nothing, and the object counts as being where its
// parent is.
Surroundings surroundings_below(const Object& o, Surroundings above) {
  for (const char* start : {"zz_", "mg_", "deploy_"})
    if (o.name.starts_with(start)) return Surroundings::SCENE;
  for (const char* start : {"int_", "wnd_", "dlg_", "originhub", "flights"})
    if (o.name.starts_with(start)) return Surroundings::FRONT;
  return o.name.starts_with("rm_") || o.name.starts_with("ho_") ? Surroundings::ROOM : above;
}

// 100 by 50 gives 5 + 7 = 12; from a shorter side of about 136 on, it stays at 24. paint enlarges
// its image by this much, so whoever places the image has to use with_margin.
double Art::margin() const {
  return shadow == Shadow::NONE && !stands_out ? 0 : std::min(24.0, 5 + 0.14 * std::min(area.width, area.height));
}

scene::Rect Art::with_margin() const {
  const double more = margin();
  return {area.x - more, area.y - more, area.width + 2 * more, area.height + 2 * more};
}

std::string Art::key() const {
  // Of a thing's own look, all that is painted is in the shadow and the light.
  const bool plain = read_look(look).kind == Look::ICON;
  std::string all = file + (plain ? "" : look) + '|' + drawing + '|' + icon + (view ? view->key : "");
  // In tenths of a unit, so that tiny differences don't ask for a new image. The position is left
  // out, as it doesn't change the pixels; the scale isn't in the key either, so images of
  // different scales must be told apart by other means.
  for (const double number : {area.width, area.height, cuts[0], cuts[1], cuts[2], cuts[3]})
    all += ' ' + std::to_string(std::lround(number * 10));
  // One letter for each combination: the step of 3 has room for three kinds of shadow. With a
  // fourth, different arts would share a key.
  return all + char('a' + int(shadow) + 3 * lit + 6 * stands_out);
}

std::optional<Art> art_of(const Object& o, Surroundings around, const Transform& to_scene) {
  using scene::Kind;
  if (o.kind == Kind::TEXT || o.kind == Kind::FIELD || o.kind == Kind::TIMER || o.kind == Kind::PARTICLES) return {};
  const Picture& picture = picture_at(o.picture);
  Art art{.file = picture.file, .area = bounds(o)};
  // Only without a file do the table, the object's words and its name matter; with one, look, icon
  // and drawing stay empty.
  if (art.file.empty()) {
    take_stand_in(art, o, picture);
    const bool bare = art.icon.empty() && art.drawing.empty() && !art.view;
    // A video has its look guessed even if it has an icon, a drawing or a view, as long as no look
    // was given.
    if (art.look.empty() && (bare || o.kind == Kind::VIDEO)) {
      art.look = look_by_name(o);
      // The game itself lights a close-up's gate that has a picture.
      art.under_pointer =
          is_gate(o.name) && !o.name.ends_with("_focus") && (o.picture.empty() || !o.name.starts_with("gzz_"));
      art.sparkles = art.under_pointer && !o.picture.empty();
    }
    // bare was settled before the guess: if the look found since paints nothing of its own either,
    // nothing is left to show.
    if (art.look == "nothing" || (bare && read_look(art.look).kind == Look::ICON)) return {};
  } else if (o.kind == Kind::GRID) {
    // The grid has four vertices in each row: 5 is the first inner corner, 6 the next one to its
    // right, 10 the one below that. Columns at 0, 20, 180 and 200 give the cuts 20 and 180.
    art.cuts = {o.vertices[5].x - o.vertices[0].x, o.vertices[6].x - o.vertices[0].x, o.vertices[5].y - o.vertices[0].y,
                o.vertices[10].y - o.vertices[0].y};
  }
  const Look& look = read_look(art.look);
  art.motion = look.motion;
  art.stages = look.stages;
  // Added to what the gate's name has already decided, not put in its place.
  art.under_pointer |= look.touched;
  art.light = look.kind == Look::LIGHT;

  // The offset becomes the middle: with an offset of 10, 0 the square reaches from -30, -40 to 50,
  // 40. A backdrop or a view gets the widest view instead.
  if (art.area.width <= 0 || art.area.height <= 0) {  // a node without a size
    const double half = USUAL_SIZE / 2;
    art.area = look.kind == Look::BACKDROP || art.view
                   ? WIDEST_VIEW
                   : scene::Rect{o.offset_x - half, o.offset_y - half, USUAL_SIZE, USUAL_SIZE};
  }
  if (!art.file.empty() || art.view) return art;

  // Whatever is as wide as the usual view counts as a wall too: a shadow around it would make no
  // sense.
  const bool wall = o.name.starts_with("zz_") || o.name.starts_with("deploy_") || art.area.width >= 1024;
  if (look.kind == Look::ICON && !wall) {
    // It is the lower edge that counts, in the scene's terms, where y grows downwards. A thing
    // that is turned has no level foot, so it throws its shadow like a hanging one.
    const bool stands = around == Surroundings::ROOM && to_scene({art.area.x, art.area.y + art.area.height}).y > FLOOR;
    art.shadow = stands && o.angle == 0 ? Shadow::STANDING : Shadow::THROWN;
    constexpr const char* SHINING[] = {"🕯", "🔥", "💡", "🏮", "✨", "⭐", "🌟", "🪔", "🔮", "🌕", "🎇"};
    // Only the beginning is compared, since an emoji may be followed by a sign that selects its
    // variant.
    art.shines = around != Surroundings::FRONT && std::any_of(std::begin(SHINING), std::end(SHINING),
                                                              [&](const char* s) { return art.icon.starts_with(s); });
    // What gives light itself is not dimmed by the light of its place.
    art.lit = around != Surroundings::FRONT && !art.shines && !look.bright;
    art.stands_out = around != Surroundings::FRONT && can_be_taken(o);
  } else if (look.kind == Look::PIECE) {
    art.shadow = Shadow::THROWN;
  }
  // A look that names its shadow overrules all that was decided above, even for walls.
  art.shadow = look.shadow.value_or(art.shadow);
  return art;
}

// For a candle of 40 by 100 at 0, 0 the halo is 260 wide and starts at -110, -95; its middle is at
// 20, 35, above that of the candle.
Art halo_of(const Art& art) {
  const scene::Rect& a = art.area;
  const double size = 2.6 * std::max(a.width, a.height);
  return {.look = "halo",
          .area = {a.x + (a.width - size) / 2, a.y + a.height * 0.35 - size / 2, size, size},
          .light = true};
}

std::optional<Ink> light_of(const Art& art) {
  if (art.area.width < 400) return {};  // a picture on a wall
  const Look& look = read_look(art.look);
  if (look.kind == Look::BACKDROP || look.kind == Look::WALL) return light_in(look.words);
  return art.view ? std::optional(art.view->light) : std::nullopt;
}

scene::Colour light_on(const Art& art, Ink place, Surroundings around, const Transform& to_scene) {
  if (!art.lit) return {};
  if (around == Surroundings::ROOM) {  // darker towards the corners, as the backdrop is
    const scene::Point at = to_scene({art.area.x + art.area.width / 2, art.area.y + art.area.height / 2});
    // Nothing is taken away near 512, 400, and at most 42% far from it.
    place = place.lit(float(1 - 0.42 * smooth(0.3, 1.05, std::hypot((at.x - 512) / 680, (at.y - 400) / 560))));
  }
  // Drawings are made in the colours of these places already, and what can be taken catches the light.
  const double share = (art.drawing.empty() ? 1 : 0.7) * (art.stands_out ? 0.45 : 1);
  // A drawing that can be taken gets only 0.7 * 0.45 = 0.315 of the place's light, the rest being
  // daylight.
  const Ink light = mix(DAYLIGHT, place, share);
  return {light.r, light.g, light.b};
}

// An Art made earlier still holds the name of the broken file, so after true the caller has to ask
// art_of again.
bool give_up_unreadable_pictures() {
  const std::map<std::string, std::string> unreadable = unreadable_pictures();
  for (const auto& [file, cause] : unreadable) {
    device::warn("the picture " + file + " can't be shown: " + cause);
    // Several paths may have led to the same file, so the search goes on after the first.
    for (auto& [path, picture] : pictures)
      if (picture.file == file) picture.file.clear();
  }
  if (!unreadable.empty()) forget_views();
  return !unreadable.empty();
}

// Only what consists of a single layer: a backdrop without a drawing, or a drawing without a
// painted look. paint_part paints just that one, so anything more would be lost.
bool can_be_cut(const Art& art) {
  if (!art.icon.empty() || !art.file.empty() || art.view || art.look.find("heap") != art.look.npos) return false;
  return art.drawing.empty() ? is_backdrop(art.look) : read_look(art.look).kind == Look::ICON;
}

Image paint_part(const Art& art, scene::Rect part, double across, double down) {
  const double width = art.area.width, height = art.area.height;
  // An empty part still gives an image of one pixel, so that callers needn't deal with one of no
  // size.
  if (part.width <= 0 || part.height <= 0) return Image(1, 1);
  if (!is_backdrop(art.look))
    return painted_drawing(art.drawing, part.width * across, part.height * down,
                           {part.x / width, part.y / height, part.width / width, part.height / height});
  Image image(pixels(part.width, across), pixels(part.height, down));
  // A backdrop whose words have no brush of their own looks like a film.
  const Brush brush = backdrop(read_look(art.look).words).value_or(movie);
  // Measured from the middle of the top edge: an area of 683 by 384 has the scale 2, and its left
  // edge is at 512 - 341.5 * 2 = -171, as in one of 1366 by 768.
  const double scale = 768 / height;  // however large, it shows the same view
  paint(image, across, down,
        [&](double x, double y) { return brush(512 + (part.x + x - width / 2) * scale, (part.y + y) * scale); });
  return image;
}

Image paint(const Art& art, double across, double down) {
  const double width = art.area.width, height = art.area.height;
  const Look& look = read_look(art.look);
  const bool painted_backdrop = look.kind == Look::BACKDROP && !art.view;
  Image image = painted_backdrop ? paint_part(art, {0, 0, width, height}, across, down)
                                 : Image(pixels(width, across), pixels(height, down));
  if (!art.file.empty()) {
    const Image original = taken_from(load_picture(art.file));
    // Only art_of's branch for grids sets the cuts; any other picture is stretched evenly.
    if (art.cuts[0] > 0)
      image = nine_slices(original, art.cuts, {width, height}, across, down);
    else
      lay(image, original, {double(image.width) / original.width, 0, 0, double(image.height) / original.height, 0, 0});
  } else if (art.view) {
    paint(image, *art.view);
  } else if (look.kind != Look::ICON && !painted_backdrop) {
    // The last argument of piece is the size of a pixel in units, the larger one if the two scales
    // differ: 0.5 at two pixels a unit.
    const auto brush = look.kind == Look::WALL ? close_look(look.words, {width, height})
                                               : piece(look.words, {width, height}, 1 / std::min(across, down));
    paint(image, across, down, *brush);
  }

  for (const std::string& word : look.words)
    if (word.starts_with("heap")) {
      // The heap keeps to the 4:3 middle of the picture: at 1366 by 768 it is 1024 wide and starts
      // at 171. The number is read after five characters, as in "heap:12"; a bare "heap" gives 0.
      const double view = height * 1024 / 768;
      lay_heap(image, art.icon, {(width - view) / 2 * across, 0, view * across, height * down},
               std::atoi(word.c_str() + std::min<size_t>(5, word.size())));
      // The icon has gone into the heap, so it isn't laid again in the middle, and there is no
      // shadow.
      return image;
    }
  lay_things(image, art, look, across, down);
  return art.margin() == 0 ? std::move(image) : with_shadow(std::move(image), art, across, down);
}

}  // namespace host
