/*
 * Paints the parts of a user interface and some effects, point by point, without any image files.
 * `piece` looks up the first word of a look, binds its painter to a Sheet with size and colour,
 * and returns a brush that shifts coordinates from the corner to the middle. Painters build their
 * shapes from signed distances, negative inside, and turn them into coverage with `Sheet::cover`.
 * They return ink already multiplied by its coverage, so that edges and translucent parts blend
 * with what lies beneath.
 */
#include "host/stand_ins/pieces.h"

#include <map>

namespace host {

namespace {

struct Sheet {  // the place to paint on, seen from its middle
  double width, height, pixel;
  Ink colour;
  // Softens an edge over one and a half pixels: with a pixel of 1, a distance of -0.75 is full, 0
  // is half and 0.75 is nothing.
  double cover(double distance) const { return smooth(pixel * 0.75, -pixel * 0.75, distance); }
  // Distance to the place's rounded border, or to one drawn further in. The corner shrinks by half
  // of that inset: 5 with an inset of 6 becomes 2, and it stops at 0.
  double edge(double x, double y, double corner, double inwards = 0) const {
    return box(x, y, width / 2 - inwards, height / 2 - inwards, std::max(0.0, corner - inwards / 2));
  }
};
using Piece = Ink (*)(const Sheet&, double x, double y);

// The noise is stretched along x, 46 against 3.4, and so looks like grain.
Ink wood(double x, double y, Ink colour) {
  return colour.lit(float(0.72 + 0.34 * clouds(x / 46, y / 3.4, 3) + 0.22 * clouds(x / 90, y / 14, 8)));
}

// Light from above on an edge that runs around: bright on top, dark below.
float bevel(const Sheet& s, double x, double y) {
  // The nearer side decides, which puts the mitre at 45 degrees in the corners.
  const double dx = s.width / 2 - std::abs(x), dy = s.height / 2 - std::abs(y);
  return dx < dy ? 0.92f : y < 0 ? 1.35f : 0.62f;
}

// The common body of panel and button. A raised face is bright on top and dark below; a sunken one
// runs the other way and darkens next to its rim, as if in shadow.
Ink board(const Sheet& s, double x, double y, Ink fill, Ink rim, double thick, bool raised) {
  const double out = s.edge(x, y, 5), in = s.edge(x, y, 5, thick);
  Ink face =
      wood(x, y, fill).lit(float(raised ? mix(1.35, 0.7, y / s.height + 0.5) : mix(0.8, 1.06, y / s.height + 0.5)));
  face = face.lit(float(raised ? 1 : mix(0.55, 1, smooth(0, 9, -in))));  // sunk below its rim
  const Ink frame = wood(x * 1.3, y * 1.3, rim).lit(bevel(s, x, y));
  const Ink seam = rgb(16, 9, 7);
  Ink ink = mix(frame, face, s.cover(in));
  // Two dark seams, one where face and frame meet and one along the outer border. They come after
  // the mix, or face and frame would cover them.
  ink = mix(ink, seam, 0.85 * s.cover(std::abs(in) - 0.9));
  ink = mix(ink, seam, 0.85 * s.cover(std::abs(out + 0.8) - 0.8));
  return ink * float(s.cover(out));
}

Ink panel(const Sheet& s, double x, double y) {
  return board(s, x, y, s.colour.lit(0.42f), s.colour.lit(0.9f), 6, false);
}
Ink button(const Sheet& s, double x, double y) {
  return board(s, x, y, s.colour.lit(0.62f), s.colour.lit(1.05f), 4, true);
}
Ink slot(const Sheet& s, double x, double y) {
  const double out = s.edge(x, y, 4), lit = smooth(0, 12, -out);
  const Ink face = mix(rgb(12, 8, 8), s.colour.lit(0.3f), lit).lit(float(0.85 + 0.3 * (y / s.height + 0.5)));
  // The rim is dark on top and light at the bottom, the reverse of a raised edge, so the slot
  // looks hollow.
  return mix(face, s.colour.lit(float(mix(0.16, 0.8, smooth(-0.3, 0.5, y / s.height)))),
             0.7 * s.cover(std::abs(out + 1) - 1)) *
         float(0.9 * s.cover(out));
}
Ink caption(const Sheet& s, double x, double y) {
  const double out = s.edge(x, y, 6);
  const Ink face = mix(rgb(30, 20, 28), rgb(18, 12, 20), y / s.height + 0.5);
  // The face is scaled by 0.86 before the rim goes on, so the scene shines through it a little but
  // not through the rim.
  return mix(face * 0.86f, rgb(112, 84, 62), 0.8 * s.cover(std::abs(out + 2.4) - 0.7)) * float(s.cover(out));
}

Ink brass(double x, double y, double light) {
  return rgb(196, 150, 72).lit(float((0.55 + 0.75 * light) * (0.92 + 0.16 * clouds(x / 40, y / 2, 5))));
}
Ink plaque(const Sheet& s, double x, double y) {
  const double out = s.edge(x, y, 7), shine = bell((x + y * 0.8) / s.width - 0.16 * std::sin(y / 9), 0.2);
  Ink ink = brass(x, y, 0.35 + 0.35 * shine - 0.3 * (y / s.height));
  ink = ink.lit(float(1 - 0.55 * s.cover(std::abs(out + 5) - 0.8)));
  // The absolute x gives both ends a screw, 12 units from the side.
  const double screw = std::hypot(std::abs(x) - s.width / 2 + 12, y);
  ink = mix(ink, brass(x, y, 1.1 - screw / 5).lit(std::abs(x + y) < s.width ? 0.75f : 1), s.cover(screw - 3.4));
  return mix(ink, rgb(52, 32, 14), 0.8 * s.cover(std::abs(out + 0.8) - 0.8)) * float(s.cover(out));
}

Ink parchment(const Sheet& s, double x, double y) {
  // Noise moves the border by up to 3.5 units either way, and the last 26 units towards it turn
  // brown.
  const double torn = (clouds(x / 13, y / 13, 4) - 0.5) * 7, out = s.edge(x, y, 5, 2) + torn;
  const double stain = clouds(x / 70, y / 60, 9), age = smooth(-26, 2, out);
  const Ink ink = mix(rgb(232, 212, 172), rgb(176, 136, 88), clamp01(0.75 * smooth(0.45, 0.85, stain) + 0.7 * age));
  return ink.lit(float(0.94 + 0.1 * noise(x / 1.6, y / 1.6, 2))) * float(s.cover(out));
}
Ink chart(const Sheet& s, double x, double y) {  // an old map: hills, a river, a grid, a rose
  Ink ink = parchment(s, x, y);
  // Contour lines: `land` runs from 0 to 9, and `hill` is 0 wherever it passes a half, such as
  // 2.5.
  const double land = clouds(x / 150 + 7, y / 150 + 3, 14) * 9, hill = std::abs(repeat(land, 1) - 0.5);
  const double river = std::abs(y - 60 * std::sin(x / 130) - 0.2 * x) - 5,
               rose = std::hypot(x - s.width / 2 + 70, y - s.height / 2 + 70);
  const double turn = std::atan2(y - s.height / 2 + 70, x - s.width / 2 + 70);
  // The colour is multiplied by the paper's alpha, so nothing is drawn beyond the torn edge.
  const auto draw = [&](Ink colour, double much) { ink = mix(ink, colour * ink.a, clamp01(much)); };
  draw(rgb(150, 112, 70), 0.35 * smooth(0.05, 0.02, hill));
  draw(rgb(126, 150, 150), 0.55 * s.cover(river));
  draw(rgb(140, 100, 60),
       0.3 * std::max(s.cover(std::abs(repeat(x, 96) - 48) - 0.5), s.cover(std::abs(repeat(y, 96) - 48) - 0.5)));
  // The high power of the cosine leaves four thin points, which reach 36 units from the centre
  // against 9 between them.
  draw(rgb(120, 60, 40), 0.75 * s.cover(rose - 9 - 27 * std::pow(std::abs(std::cos(2 * turn)), 9.0)));
  draw(rgb(120, 60, 40), 0.6 * s.cover(std::abs(rose - 24) - 0.8));
  return ink;
}
Ink book(const Sheet& s, double x, double y) {
  // One page mirrored by the absolute x. It spans from 6 units beside the fold to 12 before the
  // cover's edge: 6 to 188 on a book 400 wide.
  const double cover = s.edge(x, y, 9),
               page = box(std::abs(x) - s.width / 4 + 3, y, s.width / 4 - 9, s.height / 2 - 12, 4);
  const Ink leather =
      s.colour.lit(float((0.45 + 0.35 * clouds(x / 5, y / 5, 3)) * (0.8 + 0.4 * smooth(-4, -9, cover))));
  const double fold = std::abs(x) / (s.width / 2);
  // The paper is darkest in the fold, brightest at 0.22 of the way out, and dims again a little
  // towards the edge.
  const double bent = 0.62 + 0.4 * smooth(0, 0.22, fold) - 0.12 * smooth(0.7, 1, fold);
  const Ink paper = rgb(236, 220, 186).lit(float(bent * (0.95 + 0.07 * clouds(x / 40, y / 40, 6))));
  return mix(leather, paper, s.cover(page)) * float(s.cover(cover));
}

Ink frame(const Sheet& s, double x, double y) {  // what lies inside shows through
  // A fifth of the shorter side, but at most 26: a frame of 100 by 60 gets 12.
  const double thick = std::min(26.0, std::min(s.width, s.height) / 5), out = s.edge(x, y, 6),
               in = s.edge(x, y, 6, thick);
  // From 0 at the outer border to 1 at the inner one; the half sine makes the wood swell in
  // between.
  const double across = clamp01(-out / thick), swell = std::sin(across * M_PI);
  Ink ink = wood(x, y, s.colour).lit(bevel(s, x, y)).lit(float(0.35 + 0.75 * swell));
  ink = mix(ink, brass(x, y, 0.5 * bevel(s, x, y)),
            smooth(0.07, 0.03, std::abs(across - 0.86)) + smooth(0.05, 0.02, std::abs(across - 0.16)));
  const double corner = std::hypot(s.width / 2 - std::abs(x) - thick / 2, s.height / 2 - std::abs(y) - thick / 2);
  ink = mix(ink, brass(x, y, 1 - corner / thick * 1.5), s.cover(corner - thick * 0.42));
  // Inside, the ink is black with only this alpha. It reaches zero 16 units in, and from there on
  // the picture shows unchanged.
  const double shade = 0.6 * smooth(-16, 0, in) * s.cover(in);  // thrown on what lies inside
  return mix(ink, Ink{0, 0, 0, float(shade)}, s.cover(in)) * float(s.cover(out));
}

// The frame of a close-up, whose place is larger than the picture by more than a frame's width: it closes in on it.
Ink surround(const Sheet& s, double x, double y) {
  // Coordinates are counted from the middle, so a smaller sheet alone moves the frame in, by 16
  // units at the sides and 11 above and below.
  return frame({s.width - 32, s.height - 22, s.pixel, s.colour}, x, y);
}

// A corner of half the height rounds the ends into half circles.
Ink bar(const Sheet& s, double x, double y) {
  const double out = s.edge(x, y, s.height / 2);
  const Ink ink = mix(rgb(16, 10, 10), s.colour.lit(0.4f), y / s.height + 0.5);
  return mix(ink, s.colour.lit(0.9f), s.cover(std::abs(out + 1.2) - 1.2)) * float(s.cover(out));
}
// Lies 2 units further in than a bar of the same place, so the bar's rim stays visible around it.
Ink filling(const Sheet& s, double x, double y) {
  const double out = s.edge(x, y, s.height / 2, 2);
  return s.colour.lit(float(1.5 - 0.9 * (y / s.height + 0.5) + 0.5 * bell(y + s.height * 0.2, s.height * 0.12))) *
         float(s.cover(out));
}
Ink disc(const Sheet& s, double x, double y) {  // a knob, a token, a stone of a game
  // `dome` is the distance from a spot up and to the left of the middle, which is where the light
  // seems to fall.
  const double radius = std::min(s.width, s.height) / 2 - 1, far = std::hypot(x, y),
               dome = std::hypot(x + radius * 0.3, y + radius * 0.38) / radius;
  Ink ink = s.colour.lit(float(1.45 - 0.75 * dome)) + rgb(255, 244, 220) * float(0.35 * bell(dome, 0.3));
  // The glint added its own alpha as well; without this line the disc would be more than opaque.
  ink.a = 1;
  ink = ink.lit(float(1 - 0.4 * s.cover(std::abs(far - radius * 0.8) - std::max(0.8, radius * 0.025))));
  return mix(ink, s.colour.lit(0.2f), 0.9 * s.cover(std::abs(far - radius + 0.8) - 0.8)) * float(s.cover(far - radius));
}
Ink tile(const Sheet& s, double x, double y) {
  const double rim = std::min(7.0, std::min(s.width, s.height) / 9), out = s.edge(x, y, 4, 0.8),
               in = s.edge(x, y, 3, rim);
  const Ink face = s.colour.lit(
      float(0.85 + 0.3 * clouds(x / 22, y / 22, 6) + 0.12 * (noise(x / 2, y / 2, 4) - 0.5) - 0.2 * y / s.height));
  Ink ink = mix(face.lit(bevel(s, x, y)), face, s.cover(in));
  ink = mix(ink, s.colour.lit(0.18f), 0.8 * s.cover(std::abs(out + 0.6) - 0.8));
  return ink * float(s.cover(out));
}
Ink ring(const Sheet& s, double x, double y) {
  const double rx = s.width / 2, ry = s.height / 2, thick = std::clamp(std::min(rx, ry) * 0.16, 2.0, 12.0);
  // Distance from an ellipse, exact only for a circle. The shift inwards keeps the ring within its
  // place: with radii of 50 it is 8 thick and covers about 40.2 to 48.2.
  const double from = (std::hypot(x / rx, y / ry) - 1) * std::min(rx, ry) + thick * 0.6 + 1;
  return s.colour.lit(float(1.2 - 0.6 * y / ry + 0.5 * bell(from + thick * 0.15, thick * 0.2))) *
         float(s.cover(std::abs(from) - thick / 2));
}

Ink tick(const Sheet& s, double x, double y) {
  const double u = x / s.width, v = y / s.height;
  // Distance to a line with round ends, 0.075 thick on either side, in shares of the place.
  // Multiplying by the shorter side below turns it back into units.
  const auto stroke = [&](double ax, double ay, double bx, double by) {
    const double t =
        clamp01(((u - ax) * (bx - ax) + (v - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)));
    return std::hypot(u - mix(ax, bx, t), v - mix(ay, by, t)) - 0.075;
  };
  const double from =
      std::min(stroke(-0.33, 0.02, -0.1, 0.28), stroke(-0.1, 0.28, 0.36, -0.3)) * std::min(s.width, s.height);
  return s.colour.lit(1.35f) * float(s.cover(from));
}

// Pointing right; the others turn the place.
Ink arrow(const Sheet& s, double x, double y) {
  // Folding y makes the two halves alike, so one slanted line is enough for the head. `max`
  // intersects the half planes of a shape, and `min` joins head and shaft. The tip lies at about
  // 0.85 of the half size, the tail at -0.8.
  const double half = std::min(s.width, s.height) / 2, u = x / half, v = std::abs(y / half);
  const double head = std::max(u * 0.66 + v * 0.75 - 0.56, -u - 0.02 + 0.1 * v),
               shaft = std::max({v - 0.24, -u - 0.8, u - 0.2});
  const double from = std::min(head, shaft) * half;
  const Ink ink = s.colour.lit(float(1.25 - 0.75 * (y / half + 0.4)));
  return mix(ink, s.colour.lit(0.25f), 0.9 * s.cover(std::abs(from + 1.2) - 1)) * float(s.cover(from));
}
Ink arrow_left(const Sheet& s, double x, double y) { return arrow(s, -x, y); }
// Swaps the axes of place and point alike, so that the arrow's length follows y.
Ink arrow_down(const Sheet& s, double x, double y) { return arrow({s.height, s.width, s.pixel, s.colour}, y, x); }
Ink arrow_up(const Sheet& s, double x, double y) { return arrow({s.height, s.width, s.pixel, s.colour}, -y, x); }

Ink pointer(const Sheet& s, double x, double y) {  // of the mouse, to the upper left
  // Turns the axes by 45 degrees: `turn` runs along the pointer from a tip 3 units inside the
  // corner, `side` across it. The head and shaft are measured in units, not in shares of the
  // place, so a larger place doesn't enlarge them.
  const double u = x + s.width / 2 - 3, v = y + s.height / 2 - 3, turn = (u + v) * M_SQRT1_2,
               side = std::abs(u - v) * M_SQRT1_2;
  const double head = std::max(side * 0.9 - turn * 0.42, turn - 23 - side * 0.3),
               shaft = std::max({side - 3.2, 10 - turn, turn - 34});
  const double from = std::min(head, shaft);
  return mix(s.colour.lit(float(1.5 - turn / 40)), rgb(40, 22, 10), s.cover(std::abs(from + 0.8) - 1)) *
         float(s.cover(from));
}

Ink cloth(const Sheet& s, double x, double y) {
  const double fold = 0.5 + 0.5 * std::sin(x / 8 + 1.1 * std::sin(x / 27) + 0.5 * std::sin(y / 90));
  // Height above the scalloped lower edge. Only this edge is cut out; the other three end with the
  // place itself. The golden band lies 10 units above it.
  const double hem = s.height / 2 - y - 3 * std::abs(std::sin(x / 16));
  const Ink ink = mix(s.colour.lit(float(0.4 + 0.85 * fold)), rgb(214, 166, 80).lit(float(0.6 + 0.5 * fold)),
                      s.cover(std::abs(hem - 10) - 2));
  return ink * float(s.cover(-hem));
}
Ink rod(const Sheet& s, double x, double y) {  // a line, a wire, a ray: bright along its middle
  // Both ends fade over 8 units, or over a third of the width if the rod is shorter than 24.
  const double along = smooth(s.width / 2, s.width / 2 - std::min(8.0, s.width / 3), std::abs(x)),
               from = std::abs(y) / (s.height / 2);
  return s.colour.lit(float(1.7 - from)) * float(along * smooth(1, 0.35, from));
}
Ink glass(const Sheet& s, double x, double y) {
  const double out = s.edge(x, y, 3),
               shine = smooth(0.1, 0, std::abs(repeat((x + y) / s.width + 0.2, 0.55) - 0.2) - 0.06);
  const Ink pane = s.colour.lit(1.3f) * float(0.2 + 0.16 * shine);
  return mix(pane, s.colour.lit(0.5f), 0.8 * s.cover(std::abs(out + 1) - 1)) * float(s.cover(out));
}
Ink glow(const Sheet& s, double x, double y) {  // over the whole thing, fading towards its edge
  // The third power gives a form between an ellipse and a rectangle, so the light fills the
  // corners better but still ends at the sides.
  const double far =
      std::pow(std::pow(std::abs(2 * x / s.width), 3.0) + std::pow(std::abs(2 * y / s.height), 3.0), 1 / 3.0);
  return s.colour * float(0.42 * smooth(1, 0.25, far));
}
Ink halo(const Sheet& s, double x, double y) {  // around a flame
  return s.colour * float(0.8 * std::pow(clamp01(1 - std::hypot(x / s.width, y / s.height) * 2), 1.8));
}
Ink star(const Sheet& s, double x, double y) {  // four rays and a soft heart
  const double half = std::min(s.width, s.height) / 2, u = std::abs(x) / half, v = std::abs(y) / half,
               far = std::hypot(u, v);
  // The product u * v is tiny near both axes, which makes the rays: on an axis the quotient is
  // 1.43, at u = v = 0.5 only 0.02. The second factor ends them at the circle that fits the place.
  const double rays = 0.05 / (u * v * 9 + 0.035) * std::pow(clamp01(1 - far), 1.5);
  return mix(s.colour, rgb(255, 255, 250), clamp01(1.4 - 3 * far)) * float(clamp01(rays + 1.3 * bell(far, 0.2)));
}
Ink dust(const Sheet& s, double x, double y) {  // a heap, thin and ragged at its edge
  // The noise shifts the distance by up to 0.45 either way and so frays the outline.
  const double far = std::hypot(x / s.width, y / s.height) * 2 + 0.9 * (clouds(x / 17, y / 17, 7) - 0.5);
  return s.colour.lit(float(0.55 + 0.9 * clouds(x / 3, y / 2, 5))) * float(smooth(0.95, 0.7, far));
}
Ink black(const Sheet&, double, double) { return {0, 0, 0, 1}; }
Ink shade(const Sheet&, double, double) { return {0.02f, 0.01f, 0.03f, 0.62f}; }
Ink plain(const Sheet& s, double, double) { return s.colour; }

}  // namespace

// Returns nothing for an empty look or an unknown name, which lets `read_look` use it with a dummy
// size just to ask whether a piece exists.
std::optional<Brush> piece(const Terms& words, scene::Size size, double pixel) {
  struct Kind {
    Piece paint;
    const char* colour;
  };
  static const std::map<std::string, Kind> PIECES = {
      {"panel", {panel, "oak"}},       {"button", {button, "oak"}},    {"slot", {slot, "oak"}},
      {"caption", {caption, "ink"}},   {"plaque", {plaque, "gold"}},   {"paper", {parchment, "bone"}},
      {"map", {chart, "bone"}},        {"book", {book, "wine"}},       {"frame", {frame, "oak"}},
      {"surround", {surround, "oak"}}, {"bar", {bar, "oak"}},          {"filling", {filling, "gold"}},
      {"disc", {disc, "gold"}},        {"tile", {tile, "stone"}},      {"ring", {ring, "gold"}},
      {"tick", {tick, "gold"}},        {"cloth", {cloth, "wine"}},     {"rod", {rod, "gold"}},
      {"glass", {glass, "blue"}},      {"glow", {glow, "light"}},      {"halo", {halo, "light"}},
      {"star", {star, "light"}},       {"pointer", {pointer, "gold"}}, {"dust", {dust, "sand"}},
      {"black", {black, "black"}},     {"shade", {shade, "black"}},    {"plain", {plain, "bone"}},
      {"right", {arrow, "gold"}},      {"left", {arrow_left, "gold"}}, {"up", {arrow_up, "gold"}},
      {"down", {arrow_down, "gold"}}};
  if (words.empty()) return {};
  const std::string& word = words.front();
  const size_t colon = word.find(':');
  const auto kind = PIECES.find(word.substr(0, colon));
  if (kind == PIECES.end()) return {};
  // Without a colon the piece's own colour from the table applies. A colour that isn't known falls
  // back to a warm light tone here; it is `read_look` that reports it.
  const auto colour = colour_named(colon == word.npos ? kind->second.colour : word.substr(colon + 1));
  const Sheet sheet{size.width, size.height, pixel, colour.value_or(rgb(255, 206, 140))};
  // Sheet and painter are copied into the brush, so it doesn't depend on the words or on this
  // call.
  return [sheet, paint = kind->second.paint](double x, double y) {
    return paint(sheet, x - sheet.width / 2, y - sheet.height / 2);
  };
}

}  // namespace host
