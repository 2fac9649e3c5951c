/*
 * Makes pictures of places and objects out of the game's scene files. view_of finds the place, and
 * a Collector walks its tree of objects and flattens it into a list of layers from back to front,
 * each with its position, tint and opacity. paint then scales those layers into an image of any
 * size. Views are kept for each text and way of showing until forget_views drops them.
 */
#include "host/stand_ins/views.h"

#include <algorithm>
#include <map>

#include "host/scene/scene_file.h"
#include "host/stand_ins/stand_ins.h"

namespace host {

namespace {

constexpr scene::Rect NARROW_VIEW = {0, 0, 1024, 768};

class Collector {
 public:
  // So a still of a lone object keeps the pictures in it that can be pressed, and its texts, which
  // a still of a room leaves out.
  Collector(Showing what, const Object& place)  // a scene or a game is made of the things in it
      : showing(what == Showing::STILL && !place.name.starts_with("rm_") ? Showing::FILED : what) {}

  std::shared_ptr<const View> view(const Object& place, const Shown& shown) {
    const bool screen = place.size.width <= 0;
    // A cut of an object is given in the coordinates of its parent, so its own transform has to be
    // applied; shown whole, it is drawn in its own coordinates, like its bounds.
    const Transform whole = screen || shown.width == 0 ? Transform() : local_transform(place);
    made.part = screen ? NARROW_VIEW : bounds(place);
    // "rm_lobby 390 330 300" gives x = 240, y = 330 and width 300. The height of 0 tells paint to
    // scale by the width alone and to centre on y.
    if (shown.width > 0) made.part = {shown.middle.x - shown.width / 2, shown.middle.y, shown.width, 0};
    collect(place, {{}, whole, {}, 1}, surroundings_below(place, Surroundings::ROOM));
    if (screen && showing != Showing::SCENERY) made.exposure = 1.55f;  // made small, a dark place would be a black spot
    describe(made.part.x, made.part.y, made.part.width * made.exposure);
    made.key = std::to_string(std::hash<std::string>()(made.key));
    // The view is moved out, so a Collector serves for one view only.
    return std::make_shared<View>(std::move(made));
  }

 private:
  bool left_out(const Object& o) const {
    if (!o.visible || o.opacity < 0.01 || o.name.starts_with("gfx_") || o.name.starts_with("int_")) return true;
    if (o.name.ends_with("_taskpanel")) return true;  // what the interface takes from there
    // The rules above hold for each way of showing, those below only for places without what is
    // pressed or passes by.
    if (showing == Showing::FILED) return false;
    const bool pressed = o.kind == scene::Kind::PICTURE && o.hit && !is_backdrop(o.look);
    const bool passing = showing == Showing::STILL && read_look(o.look).passing;
    return pressed || passing || o.drawing.starts_with("people/") || o.name.find("_zz_") != o.name.npos;
  }

  // Children with a depth below 0 come first, then the object itself, then the others, since later
  // layers cover earlier ones. Only children are asked whether they are left out, so the place
  // itself is shown even if it is invisible. An animation or a video sets the stage for everything
  // below it.
  void collect(const Object& o, const View::Layer& own, Surroundings around, Stage stage = BEFORE) {
    if (o.kind == scene::Kind::ANIMATION || o.kind == scene::Kind::VIDEO) stage = stage_of(o);
    const auto children = [&](bool behind) {
      for (const Object* child : drawing_order(o))
        if ((child->depth < 0) == behind && !left_out(*child))
          collect(
              *child,
              {{}, own.place * local_transform(*child), tinted(own.tint, child->tint), own.opacity * child->opacity},
              around, stage);
    };
    children(true);
    if (o.kind == scene::Kind::TEXT && showing == Showing::FILED)
      if (const Lettering letters = lettering_of(o); letters.paint)
        add({{.area = letters.area}, own.place, own.tint, own.opacity, letters});
    const std::optional<Art> art = art_of(o, around, own.place);
    if (art && !art->under_pointer && (!art->stages || art->stages & stage)) {
      // A light found here also holds for all that is drawn later, not just for the children. The
      // halo goes in before its art and so lies beneath it.
      made.light = light_of(*art).value_or(made.light);
      if (art->shines) add({halo_of(*art), own.place, own.tint, own.opacity * 0.9});
      add({*art, own.place, tinted(own.tint, light_on(*art, made.light, around, own.place)), own.opacity});
    }
    children(false);
  }

  void add(View::Layer layer) {
    if (!layer.art.light)
      made.key += layer.art.key() + layer.letters.key, describe(layer.place.e, layer.place.f, layer.opacity * 4);
    made.layers.push_back(std::move(layer));
  }
  void describe(double a, double b, double c) {
    // Rounding lets a shift too small to see keep the same key. An opacity comes in times 4, so
    // 0.9 and 1 both count as 4.
    for (const double number : {a, b, c}) made.key += ' ' + std::to_string(std::lround(number));
  }

  Showing showing;
  View made;
};

// Of what is far larger than the picture only the part that is seen is painted.
bool paint_cut(Image& onto, const View::Layer& layer, const Transform& t, Image& image, Transform& place) {
  const scene::Rect& a = layer.art.area;
  if (t.b != 0 || t.c != 0 || t.a <= 0 || t.d <= 0 || !can_be_cut(layer.art)) return false;
  // The cut ends at the area and loses the margin around it, so art with a margin is cut only when
  // it is large: in a picture of 100 by 100 it needs 7000 pixels, which 90 by 90 has and 80 by 80
  // hasn't.
  if (layer.art.margin() > 0 && a.width * t.a * a.height * t.d < 0.7 * double(onto.pixels.size())) return false;
  const scene::Point from = t({a.x, a.y}), to = t({a.x + a.width, a.y + a.height});
  const double left = std::max(0.0, std::round(from.x)), right = std::min<double>(onto.width, std::round(to.x));
  const double top = std::max(0.0, std::round(from.y)), bottom = std::min<double>(onto.height, std::round(to.y));
  // The visible pixels are turned back into units of the art. At scale 2, with from.x at -100 and
  // to.x at 700 in a picture 400 wide, that is 200 units from 50 on, painted as 400 pixels.
  image = paint_part(
      layer.art, {(left - from.x) / t.a, (top - from.y) / t.d, (right - left) / t.a, (bottom - top) / t.d}, t.a, t.d);
  place = {1, 0, 0, 1, left, top};
  return true;
}

void paint_layer(Image& onto, const View::Layer& layer, const Transform& t) {
  const scene::Rect a = layer.art.with_margin();
  const double across = std::hypot(t.a, t.b), down = std::hypot(t.c, t.d);
  const scene::Point middle = t({a.x + a.width / 2, a.y + a.height / 2});
  // Half the diagonal, so a circle of this radius holds the layer however it is turned. When even
  // the circle misses the picture, nothing needs painting.
  const double reach = std::hypot(a.width * across, a.height * down) / 2;
  if (reach < 1 || std::abs(middle.x - onto.width / 2.0) > reach + onto.width / 2.0 ||
      std::abs(middle.y - onto.height / 2.0) > reach + onto.height / 2.0)
    return;
  Image image;
  Transform place;
  if (layer.letters.paint || !paint_cut(onto, layer, t, image, place)) {
    // It limits the painted size, not the shown one: with a reach of 2000 the share is 0.25, and
    // the place below stretches the smaller image by 4.
    const double share = std::min(1.0, (layer.art.light ? 100 : 500) / reach);  // light is soft anyway
    image = layer.letters.paint ? layer.letters.paint(across * share, down * share)
                                : paint(layer.art, across * share, down * share);
    place = t * Transform{a.width / image.width, 0, 0, a.height / image.height, a.x, a.y};
    if (share == 1 && t.b == 0 && t.c == 0 && t.a > 0 && t.d > 0 && reach > 30)
      place = {1, 0, 0, 1, std::round(place.e), std::round(place.f)};  // pixel for pixel, it stays sharp
  }
  const Ink tint{float(layer.tint.r), float(layer.tint.g), float(layer.tint.b), 1};
  for (Ink& ink : image.pixels) {
    ink = ink.lit(tint);
    if (layer.art.light) ink.a *= 0.001f;  // it adds its colour and hides nothing
  }
  lay(onto, image, place, float(clamp01(layer.opacity)));
}

struct Known {
  std::optional<Shown> shown;
  std::shared_ptr<const View> view;
  bool collecting = false;  // a place may hold a picture of itself
};
// A map keeps its entries where they are, so the reference in view_of stays valid while a nested
// call adds others.
std::map<std::pair<std::string, Showing>, Known> views;

}  // namespace

std::shared_ptr<const View> view_of(const std::string& shows, Showing showing) {
  const auto [entry, fresh] = views.try_emplace({shows, showing});
  Known& known = entry->second;
  if (fresh) known.shown = find_shown(shows);
  // A text that led nowhere is remembered as well and not searched for again. A nested call for
  // the view being collected gets nothing, which ends the circle.
  if (!known.shown || known.collecting) return nullptr;

  known.collecting = true;
  if (!known.view)
    if (const auto objects = read_apart(known.shown->file, known.shown->object); !objects.empty())
      known.view = Collector(showing, *objects.front()).view(*objects.front(), *known.shown);
  known.collecting = false;
  return known.view;
}

void forget_views() {
  // Where each text leads is kept, so only the objects are read again. Whoever still holds a view
  // keeps it alive.
  for (auto& [shows, known] : views) known.view = nullptr;
}

void paint(Image& image, const View& view) {
  const scene::Rect& part = view.part;
  // A whole screen has more at its sides, and may show it; anything else is cut so that it fills the picture.
  const double by_width = image.width / (part.width == NARROW_VIEW.width && part.height > 0 ? 1366 : part.width);
  // The larger scale fills the picture and cuts the rest: 100 by 50 in a picture of 80 by 80 takes
  // 1.6 and loses 40 pixels at either side. A whole screen in 683 by 384 takes 0.5, which shows
  // 171 units beyond each side of its 1024.
  const double scale = part.height > 0 ? std::max(by_width, image.height / part.height) : by_width;
  const Transform onto{scale,
                       0,
                       0,
                       scale,
                       image.width / 2.0 - (part.x + part.width / 2) * scale,
                       image.height / 2.0 - (part.y + part.height / 2) * scale};
  std::fill(image.pixels.begin(), image.pixels.end(), rgb(10, 8, 12));
  for (const View::Layer& layer : view.layers) paint_layer(image, layer, onto * layer.place);
  for (Ink& ink : image.pixels) {  // what is bright already gains nothing, or it would turn white
    // With an exposure of 1.55, a brightness of 0.1 is multiplied by about 1.47, 0.5 by about 1.22
    // and 1 by exactly 1. The brightest channel decides for all three, so the hue stays.
    const float brightness = std::min(1.f, std::max({ink.r, ink.g, ink.b}));
    ink = ink.lit(view.exposure / (1 + (view.exposure - 1) * brightness));
  }
}

}  // namespace host
