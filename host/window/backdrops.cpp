/*
 * Paints places as functions of a point: backdrop and close_look read the words of a look and hand
 * back a Brush, which works out one point's colour at a time. A room's point goes through look_at,
 * which finds the surface it shows, then wall_of or floor_of for the pattern, and paint_room adds
 * the lamp's light. Places outside are painted in layers from far to near, so the order of steps
 * decides what hides what. Colours may grow beyond 1 on the way; finish brings those of a place
 * back into range.
 */
#include "host/window/backdrops.h"

#include <map>

namespace host {

bool has(const Terms& words, const std::string& word) {
  return std::find(words.begin(), words.end(), word) != words.end();
}

// read_look takes a colour as known by this table too, so a name added here becomes valid in
// looks. What isn't found gives nothing, and the callers here then keep a colour of their own.
std::optional<Ink> colour_named(const std::string& name) {
  static const std::map<std::string, Ink> COLOURS = {
      {"plum", rgb(126, 66, 82)},   {"wine", rgb(128, 40, 44)},   {"rose", rgb(176, 112, 112)},
      {"oak", rgb(128, 82, 52)},    {"sand", rgb(168, 140, 100)}, {"gold", rgb(190, 146, 62)},
      {"moss", rgb(92, 106, 62)},   {"teal", rgb(52, 104, 104)},  {"blue", rgb(66, 86, 134)},
      {"slate", rgb(92, 98, 112)},  {"ink", rgb(42, 44, 62)},     {"purple", rgb(96, 56, 128)},
      {"bone", rgb(206, 194, 168)}, {"black", rgb(14, 11, 14)},   {"stone", rgb(122, 118, 112)},
      {"green", rgb(60, 118, 70)},  {"red", rgb(168, 48, 40)},    {"iron", rgb(84, 84, 92)}};
  const auto colour = COLOURS.find(name);
  return colour == COLOURS.end() ? std::nullopt : std::optional(colour->second);
}

namespace {

// ---- Rooms: a box that one looks into. The back wall stands where the scene's art expects it.
constexpr double EYE_X = 512, EYE_Y = 260, HALF_WIDTH = 311.5, UP = 169, DOWN = 170, DEPTH = 620;

enum class Side { BACK, LEFT, RIGHT, FLOOR, CEILING };
enum class Roof { FLAT, SLOPED, ROUND, OPEN };

struct Spot {
  Side side;
  double x, y, z;  // in the room: from its middle, below the eye, from the viewer
  double fine;                                             // as much of it as one unit of the picture shows
  // z grows from left to right on the left wall and shrinks on the right one, so both patterns run
  // the same way across the picture. The 1000 gives the left wall other boards and stones than the
  // right.
  double along() const { return side == Side::BACK ? x : side == Side::LEFT ? z + 1000 : -z; }    // a wall
};

// How much nearer than the back wall's arch a round ceiling is in this direction; 0 where the walls are still upright.
double arch(double dx, double dy) {
  constexpr double SPRING = 62, RISE = UP - SPRING;
  // The ceiling is an ellipse around a point SPRING above the eye, and q, the root of a*q*q +
  // 2*b*q + c = 0, is how far the direction can be followed until it meets it. c is negative, so
  // there is always a root. Straight up at dy = -169 q comes out as 1: there the arch meets the
  // back wall.
  const double a = dx * dx / (HALF_WIDTH * HALF_WIDTH) + dy * dy / (RISE * RISE), b = SPRING * dy / (RISE * RISE);
  const double c = SPRING * SPRING / (RISE * RISE) - 1,
               q = (-b + std::sqrt(std::max(0.0, b * b - a * c))) / std::max(a, 1e-9);
  return -dy * q > SPRING ? 1 / q : 0;
}

Spot look_at(double px, double py, Roof roof) {
  const double dx = px - EYE_X, dy = py - EYE_Y, across = std::abs(dx) / HALF_WIDTH;
  // The sloped roof meets the back wall 59 above the eye at its sides, 0.35 * 169, and 211 above
  // it in the middle, 1.25 * 169.
  const double above = roof == Roof::SLOPED  ? (-dy / UP + across * 0.9) / 1.25
                       : roof == Roof::ROUND ? arch(dx, dy)
                                             : -dy / UP;
  Spot spot{Side::BACK, 0, 0, 0, 1};
  double near = 1;                                         // how much nearer than the back wall
  // Each t says how many times nearer than the back wall that surface would be met; the largest
  // above 1 is the one seen. At 623 to the right of the eye across is 2: the right wall, at x =
  // 311.5 and z = 310, with fine 0.5.
  for (auto [side, t] :
       {std::pair(dx < 0 ? Side::LEFT : Side::RIGHT, across), {Side::FLOOR, dy / DOWN}, {Side::CEILING, above}})
    if (t > near) near = t, spot.side = side;
  spot.x = dx / near, spot.y = dy / near, spot.z = DEPTH / near, spot.fine = 1 / near;
  return spot;
}

// A dark line at every multiple of `period`, as wide as given but never finer than the picture can show.
double line(double x, double period, double width, double fine) {
  // from is the distance to the nearest multiple. A line finer than the picture can show is
  // widened and paled instead: 1.5 wide with fine at 3, it's drawn 3 wide at half strength.
  const double from = std::abs(repeat(x + period / 2, period) - period / 2), w = std::max(width, fine);
  return smooth(w, w * 0.3, from) * std::min(1.0, width / fine);
}

Ink boards(double x, double z, Ink colour, double fine, double width = 52) {
  const int board = int(std::floor(x / width));
  const double start = chance(board, 3) * 190, length = 190;
  const int piece = int(std::floor((z + start) / length));
  const double grain =
      clouds(x / 3.2, z / 70, board) * smooth(3, 0.6, fine) * 0.35 + clouds(x / 16, z / 130, board + 9) * 0.3;
  const double joint = line(z + start, length, 1.6, fine) * 0.6, gap = line(x, width, 1.5, fine);
  return colour.lit(float((0.62 + 0.26 * chance(board, piece) + grain) * (1 - 0.75 * std::max(gap, joint))));
}

Ink chequers(double x, double z, Ink colour, double fine) {
  const double size = 62;
  // The half puts the middle of a tile at x = 0. Odd sums are dark, and & 1 also works for
  // negative numbers, where % 2 would give -1.
  const bool dark = (int(std::floor(x / size + 0.5)) + int(std::floor(z / size))) & 1;
  // The power leaves thin veins where the clouds are near 0.5: there it gives 0.5, while at 0.6
  // it's 0.8 to the 12th, halved, about 0.03.
  const double vein = std::pow(1 - std::abs(2 * clouds(x / 60, z / 60, dark ? 5 : 7) - 1), 12.0) * 0.5;
  const double gap = std::max(line(x + size / 2, size, 1.2, fine), line(z, size, 1.2, fine));
  return mix(dark ? colour.lit(0.4f) : colour.lit(1.25f), rgb(220, 205, 185), dark ? vein * 0.4 : 0).lit(
      float((0.9 + 0.2 * clouds(x / 90, z / 90, 2) - (dark ? 0 : vein * 0.4)) * (1 - 0.7 * gap)));
}

Ink blocks(double x, double y, Ink colour, double fine, double width = 84, double height = 38) {
  const int row = int(std::floor(y / height));
  // Odd rows move by half a stone, and each row by some more of its own, so that joints don't run
  // on from row to row.
  const double shift = x + (row & 1) * width * 0.5 + chance(row, 8) * 14;
  const int stone = int(std::floor(shift / width));
  const double lx = repeat(shift, width) - width / 2, ly = repeat(y, height) - height / 2;
  const double rough = (clouds(x / 11, y / 11, 4) - 0.5) * 5;
  const double edge = -box(lx, ly, width / 2 - 1.2, height / 2 - 1.2, 7) + rough;      // from the joint inwards
  const double face = 0.72 + 0.34 * chance(stone, row, 1) + 0.5 * (clouds(x / 26, y / 20, 6) - 0.5) +
                      0.3 * (noise(x / 3, y / 3, 2) - 0.5) * smooth(2.5, 0.6, fine);
  const double rim = smooth(0, 5, edge) - 0.16 * smooth(6, 2, edge) * (ly > 0 ? 1 : -1);
  return colour.lit(float(face * mix(0.3, 1, rim)));
}

Ink wallpaper(double x, double y, Ink colour, double fine) {
  const double stripe = smooth(-0.25, 0.25, std::sin(x * M_PI / 18)) * 0.09;
  // Between the stripes a small flower in every other field.
  const double fx = repeat(x + 18, 72) - 36, fy = repeat(y + (repeat(x + 18, 144) < 72 ? 0 : 31), 62) - 31;
  // The radius of the flower goes from 16 along the axes to 6 halfway between them, which makes
  // four petals.
  const double angle = std::atan2(fy, fx), petals = 9 + 5 * std::cos(4 * angle) + 2 * std::cos(8 * angle);
  const double flower =
      smooth(1.5, -1.5, std::hypot(fx, fy * 0.8) - petals) - smooth(1.2, -1.2, std::hypot(fx, fy) - 3.5);
  return colour.lit(float(0.88 + stripe + 0.1 * flower * smooth(3, 1, fine) + 0.1 * clouds(x / 40, y / 60, 3)));
}

Ink panelling(double x, double y, Ink colour, double fine) {           // y from its upper edge, 69 high
  const double grain = 0.8 + 0.4 * clouds(x / 30, y / 3, 11);
  if (y < 5) return colour.lit(float(1.35 * grain * smooth(-1, 2, y)));
  if (y < 7.5) return colour.lit(0.35f);
  if (y > 60) return colour.lit(float((y < 62 ? 1.15 : 0.72) * grain));
  const double px = repeat(x + 26, 52) - 26, py = y - 33.5, edge = box(px, py, 20, 20, 1);
  // Left and upper edges are darkened, right and lower ones brightened, so that the field looks
  // sunk into the wood.
  const double bevel = smooth(3 + fine, 0, std::abs(edge + 1.5)) *
                       (std::abs(px) > std::abs(py) ? (px < 0 ? -0.35 : 0.2) : (py < 0 ? -0.4 : 0.25));
  return colour.lit(float((edge < 0 ? 0.86 : 0.98) * grain * (1 + bevel) * (1 - 0.55 * line(x, 52, 1.2, fine))));
}

struct Room {
  Ink wall, floor, wood, light;
  Roof roof = Roof::FLAT;
  enum { PAPER, STONE, BOARDS, STAGE, CHAPEL, FACADE } walls = PAPER;
  enum { PLANKS, TILES, SLABS, COBBLES } ground = PLANKS;
  // ambient is the light that falls everywhere. lamp_y is a height in the picture, not in the
  // room, so paint_room takes EYE_Y off it.
  double ambient = 0.17, lamp_y = 130, power = 1.5;
  // Whether the lamp itself is seen; its light falls in either case.
  bool lantern = true;
};

// A window of coloured glass that ends in a point.
Ink window_light(double x, double y, double half_width, double top, double bottom, Ink wall) {
  const double arch = y < top + half_width * 1.4 ? (top + half_width * 1.4 - y) / 1.4 : 0;
  // Each side of the point is part of a circle around a centre beyond the middle, 0.9 half widths
  // over, with a radius of 1.9. Where arch reaches 0 this is half_width - |x| as well, so the
  // curve meets the straight side without a step.
  const double reach =
      arch > 0 ? half_width * 1.9 - std::hypot(std::abs(x) + half_width * 0.9, arch * 1.15) : half_width - std::abs(x);
  const double inside = std::min(reach, bottom - y);
  if (inside < -7) return wall;
  if (inside < 0) return wall.lit(float(0.5 + 0.09 * -inside));
  const int pane = int(std::floor(x / 11 + 100)) * 7 + int(std::floor((y + x * 0.4) / 17));
  constexpr Ink GLASS[] = {{0.25f, 0.4f, 0.85f, 1},
                           {0.8f, 0.25f, 0.25f, 1},
                           {0.9f, 0.7f, 0.25f, 1},
                           {0.3f, 0.65f, 0.45f, 1},
                           {0.55f, 0.3f, 0.75f, 1}};
  const double lead = std::max(line(x, 11, 1, 1), line(y + x * 0.4, 17, 1, 1));
  return GLASS[int(chance(pane, 1) * 5)].lit(float((1.5 + 0.7 * chance(pane, 2)) * (1 - 0.85 * lead)));
}

Ink facade(double x, double y, Ink colour, double fine) {              // the hotel or a house by night
  Ink wall = blocks(x, y, colour, fine, 34, 14);
  const double wx = repeat(x + 39, 78) - 39, wy = repeat(y + 190, 92) - 46;
  // One number for the whole window, so that its points agree on whether it's lit.
  const int window = int(std::floor((x + 39) / 78)) * 31 + int(std::floor((y + 190) / 92));
  const double edge = box(wx, wy, 15, 25, 2);
  if (edge < 0 && y < 100) {
    const bool lit = chance(window, 5) < 0.45;
    const double bars = std::max(smooth(1.6, 0.6, std::abs(wx)), smooth(1.6, 0.6, std::abs(wy + 5)));
    const Ink glass =
        lit ? rgb(255, 196, 104).lit(float(1.5 + 0.9 * bell(wy - 8, 26) - 0.5 * smooth(8, 15, std::abs(wx))))
            : rgb(38, 46, 70);
    return glass.lit(float(1 - 0.8 * bars));
  }
  if (edge < 5 && y < 100) return colour.lit(float(edge < 1 ? 0.4 : 1.35));
  return y > 104 && y < 110 ? wall.lit(1.4f) : wall;
}

Ink curtain(double x, double y) {
  const double fold = std::sin(x / 7.5 + 0.8 * std::sin(x / 23)) * 0.5 + 0.5;
  const double hem = y > 92 ? smooth(1.4, 0.4, std::abs(y - 97)) : 0;
  return mix(rgb(150, 24, 34).lit(float(0.35 + 0.9 * fold)), rgb(216, 164, 72), hem * 0.8);
}

Ink wall_of(const Room& room, const Spot& s) {
  const double x = s.along();
  switch (room.walls) {
    case Room::STONE: return blocks(x, s.y, room.wall, s.fine);
    // Height goes in as x and the way along the wall as z, so that the boards run sideways.
    case Room::BOARDS: return boards(s.y + 400, x, room.wall, s.fine, 30);
    case Room::FACADE: return facade(x, s.y, room.wall, s.fine);
    case Room::CHAPEL: {
      const Ink wall = blocks(x, s.y, room.wall, s.fine);
      // Within 62 of the middle stands the large window. Beyond, |x| - 165 folds both sides onto
      // one, so -170 and 170 both lie 5 from the middle of a small one.
      return s.side == Side::BACK ? window_light(std::abs(x) < 62 ? x : std::abs(x) - 165, s.y,
                                                 std::abs(x) < 62 ? 44 : 34, std::abs(x) < 62 ? -138 : -96, 62, wall)
                                  : window_light(repeat(x, 190) - 95, s.y, 34, -96, 62, wall);
    }
    case Room::STAGE:
      if (s.side == Side::BACK) {
        // From front to back: the boards of the stage, the scalloped top, which ends between -118
        // and -96, the side curtains beyond 215, and the dim cloth behind them. The first that
        // fits hides the rest.
        if (s.y > 112) return boards(s.x, s.y, room.floor.lit(s.y < 117 ? 1.7f : 0.9f), s.fine, 40);
        if (s.y < -118 + 22 * std::abs(std::cos(s.x / 40))) return curtain(s.x * 0.8, s.y).lit(1.1f);
        if (std::abs(s.x) > 215) return curtain(s.x, s.y);
        return curtain(s.x * 1.4, s.y).lit(0.45f);
      }
      [[fallthrough]];
    case Room::PAPER:
      if (s.y > 101) return panelling(x, s.y - 101, room.wood, s.fine);
      if (s.y < -UP + 14) return room.wood.lit(float(0.8 + 0.5 * std::sin((s.y + UP) / 2.4)));
      return wallpaper(x, s.y, room.wall, s.fine);
  }
  return room.wall;
}

Ink floor_of(const Room& room, const Spot& s) {
  switch (room.ground) {
    case Room::TILES: return chequers(s.x, s.z, room.floor, s.fine);
    case Room::SLABS: return blocks(s.x, s.z, room.floor, s.fine, 110, 74);
    case Room::COBBLES: return blocks(s.x, s.z, room.floor, s.fine, 30, 22);
    case Room::PLANKS: return boards(s.x, s.z, room.floor, s.fine);
  }
  return room.floor;
}

double stars(double x, double y) {
  const int cx = int(std::floor(x / 13)), cy = int(std::floor(y / 13));
  if (chance(cx, cy, 3) < 0.8) return 0;
  // The star keeps to the middle of its cell, from 0.2 to 0.8, since a point looks only into its
  // own cell and would cut off a star at the edge.
  const double sx = (cx + 0.2 + 0.6 * chance(cx, cy, 1)) * 13, sy = (cy + 0.2 + 0.6 * chance(cx, cy, 2)) * 13;
  return bell(std::hypot(x - sx, y - sy), 0.7 + chance(cx, cy, 4)) * chance(cx, cy, 5);
}

Ink night_sky(double x, double y, scene::Point moon_at = {760, 112}, double radius = 38) {
  const Ink sky = mix(rgb(14, 16, 40), rgb(66, 54, 96), clamp01(y / 430));
  const double cloud = smooth(0.45, 0.85, clouds(x / 210, y / 70, 21)) * 0.35;
  const double moon = std::hypot(x - moon_at.x, y - moon_at.y);
  const double sea = 0.82 + 0.3 * clouds(x / 16, y / 16, 31);
  Ink out = mix(sky, rgb(120, 110, 150), cloud) + Ink{1, 0.97f, 0.9f, 0} * float(stars(x, y) * (1 - 2 * cloud));
  out = out + Ink{0.42f, 0.42f, 0.52f, 0} * float(0.8 * bell(moon, 112 + radius) + 0.5 * bell(moon, 22 + radius));
  return mix(out, rgb(245, 238, 214).lit(float(sea)), smooth(radius + 0.5, radius - 1, moon));
}

// What stands between a painted place and the eye: soft highlights, darker corners, and a little grain against banding.
Ink finish(Ink c, double x, double y, double dark = 1) {
  const double corner = std::hypot((x - 512) / 760, (y - 400) / 560);
  const double shade = 1 - dark * 0.92 * smooth(0.35, 1.12, corner),
               grain = (chance(int(x * 2), int(y * 2), 77) - 0.5) * 0.012;
  // Bends bright values instead of just cutting them: before shade and grain 1 becomes 0.8, and 4
  // gives 1.11, which is cut to 1.
  const auto tone = [&](float v) { return float(clamp01((1 - std::exp(-1.25 * v)) * 1.12 * shade + grain)); };
  return {tone(c.r), tone(c.g), tone(c.b), 1};
}

Ink paint_room(const Room& room, double px, double py) {
  const Spot s = look_at(px, py, room.roof);
  Ink colour;
  // An open sky isn't lit by the lamp and is painted by its place in the picture, so it skips all
  // that follows.
  if (s.side == Side::CEILING && room.roof == Roof::OPEN) return finish(night_sky(px, py), px, py);
  if (s.side == Side::FLOOR) colour = floor_of(room, s);
  else if (s.side != Side::CEILING) colour = wall_of(room, s);
  else if (room.walls == Room::STONE || room.walls == Room::CHAPEL) {
    const double rib = smooth(26, 20, std::abs(repeat(s.z, 170) - 85));
    // The angle around the eye times 200 unrolls the vault, so that the stones follow its curve.
    // Ribs come every 170 in depth.
    colour = blocks(std::atan2(s.x, -s.y) * 200, s.z, room.wall, s.fine).lit(float(0.8 + 0.5 * rib));
  } else if (room.roof == Roof::SLOPED) colour = boards(std::abs(s.x) + s.y, s.z, room.wall, s.fine, 34);
  else colour = room.wall.lit(float(0.55 + 0.2 * smooth(20, 16, std::abs(repeat(s.z, 150) - 75))));

  // The lamp hangs a little before the back wall.
  const double lx = 0 - s.x, ly = room.lamp_y - EYE_Y - s.y, lz = DEPTH - 95 - s.z,
               far = std::sqrt(lx * lx + ly * ly + lz * lz);
  // How far the lamp is from the surface, straight out from it; divided by far, it's the cosine
  // that dims light falling at a slant. For the back wall it's 95. The ceiling gets at least 20,
  // so that a lamp close to it still lights it a little.
  const double facing = s.side == Side::BACK      ? -lz
                        : s.side == Side::FLOOR   ? -ly
                        : s.side == Side::CEILING ? std::max(ly, 20.0)
                                                  : std::abs(lx);
  // With power 1.5, a point straight opposite the lamp gets 3.3 at a distance of 95 and 0.75 at
  // 300. The 0.28 keeps the light from growing without end close by.
  const double reached = room.power * std::max(0.0, facing / far) / (0.28 + far * far / 52000);
  // Darkens the edges where surfaces meet. A surface lies at distance 0 from itself, so the 60
  // keeps it from darkening all over.
  const double nook =
      std::min({smooth(-8, 60, HALF_WIDTH - std::abs(s.x) + (s.side == Side::LEFT || s.side == Side::RIGHT ? 60 : 0)),
                smooth(-20, 40, DOWN - s.y + (s.side == Side::FLOOR ? 60 : 0)),
                smooth(-20, 60, DEPTH - s.z + (s.side == Side::BACK ? 60 : 0))});
  Ink out = colour.lit(float(room.ambient * (0.6 + 0.4 * nook))) +
            colour.lit(room.light).lit(float(reached * (0.55 + 0.45 * nook)));

  if (room.lantern) {
    const double from = std::hypot(px - EYE_X, py - room.lamp_y);
    out = out + room.light * float(0.55 * bell(from, 62) + 0.85 * bell(from, 24) + 0.1 * bell(from, 190));
    const double cord = py < room.lamp_y - 16 ? smooth(1.6, 0.8, std::abs(px - EYE_X)) : 0;
    const double cap = box(px - EYE_X, py - room.lamp_y + 17, 11 - 0.25 * std::abs(py - room.lamp_y + 23), 5, 2);
    out = mix(out, rgb(38, 26, 18), std::max(cord * 0.85, smooth(0.7, -0.7, cap) * 0.92));
    out = mix(out, rgb(1100, 960, 640), smooth(1, -1, std::hypot(px - EYE_X, (py - room.lamp_y) * 0.85) - 11) * 0.9);
  }
  return finish(out, px, py);
}

// ---- Outside
Ink ground(double x, double y, double horizon, Ink near, Ink far, int seed) {          // grass or moss
  // Turns the picture's point into one on a level plane: 440 below the horizon t is 2.6 and z =
  // 620 / 2.6, about 238. The 0.03 keeps t above 0 at the horizon and over it.
  const double depth = (y - horizon) / 440, t = std::max(0.03, depth * 2.6), u = (x - 512) / t, z = DEPTH / t,
               fine = 1 / t;
  const double tufts = clouds(u / 26, z / 26, seed) * smooth(9, 2, fine),
               blades = noise(u / 2.2, z / 9, seed + 4) * smooth(3, 0.7, fine);
  const double patches = clouds(u / 170, z / 170, seed + 1), lit = 0.4 + 0.55 * patches + 0.35 * tufts + 0.3 * blades;
  return mix(far, near, smooth(0, 0.9, depth)).lit(float(lit + 0.3 * smooth(3, 9, fine)));
}

Ink trees(Ink behind, double x, double y, double foot, double height, Ink colour, int seed) {    // a row of round tops
  const double top = foot - height * (0.55 + 0.45 * noise(x / (height * 0.7), 0.5, seed) +
                                      0.16 * noise(x / (height * 0.13), 0.5, seed + 1) +
                                      0.07 * noise(x / (height * 0.04), y / 9, seed + 2));
  const double leaf = 0.75 + 0.5 * clouds(x / (height * 0.12), y / (height * 0.1), seed + 3) +
                      0.25 * smooth(top + height * 0.4, top, y);
  // Everything from the top downwards is filled, also below foot, so the ground has to be painted
  // after the trees.
  return mix(behind, colour.lit(float(leaf)), smooth(top - 1, top + 1.5, y));
}

Ink garden(double x, double y) {
  constexpr double HORIZON = 372;
  Ink out = mix(rgb(40, 44, 92), rgb(196, 124, 116), smooth(40, HORIZON + 10, y));
  const double cloud = smooth(0.5, 0.8, clouds(x / 260, y / 50, 12));
  out = mix(out, mix(rgb(90, 74, 118), rgb(244, 176, 132), smooth(120, 340, y)), cloud * 0.6);
  out = out + rgb(255, 186, 120) * float(0.55 * bell(std::hypot(x - 300, (y - 350) * 1.5), 240));
  out = trees(out, x, y, HORIZON + 6, 120, rgb(84, 76, 104), 1);
  out = trees(out, x, y, HORIZON + 12, 92, rgb(52, 62, 72), 5);
  if (y > HORIZON) {
    // Halfway down, at depth 0.5, the middle of the path is 512 + 70 * sin(1.6) * 0.5 = 547 and
    // its half width 129. At 768, where depth is 1, the bend has gone.
    const double depth = (y - HORIZON) / 396, middle = 512 + 70 * std::sin(depth * 3.2) * (1 - depth);
    const double path = 24 + 210 * depth, from = std::abs(x - middle) - path;
    Ink lawn = ground(x, y, HORIZON, rgb(58, 88, 44), rgb(84, 100, 66), 3);
    const double stones = noise(x / (1 + 5 * depth), y / (1 + 3 * depth), 8);
    const Ink gravel = rgb(172, 146, 118).lit(float(0.6 + 0.5 * stones + 0.2 * clouds(x / 50, y / 20, 9)));
    const double ragged = (clouds(x / (3 + 22 * depth), y / (2 + 12 * depth), 6) - 0.5) * (6 + 40 * depth);
    lawn = mix(lawn, gravel, smooth(2 + 4 * depth, -2 - 4 * depth, from + ragged));
    out = mix(out, lawn.lit(rgb(255, 218, 206)), smooth(0, 5, y - HORIZON));
  }
  // A clipped hedge on both sides, which comes nearer with the path.
  const double side = (std::abs(x - 512) - 150) / 360, top = 346 - 190 * side, foot = 392 + 250 * std::max(0.0, side);
  // side is 0 at 150 from the middle and grows outwards; at x = 842 it's 0.5, with the hedge from
  // 251 to 517. Nothing is painted between the two hedges.
  if (side > 0 && y < foot) {
    const double leaf = 0.55 + 0.8 * clouds(x / (5 + 9 * side), y / (5 + 9 * side), 17);
    const Ink hedge = rgb(46, 72, 44).lit(float(leaf * mix(1.25, 0.5, (y - top) / (foot - top))));
    out = mix(out, hedge, smooth(-2, 2, y - top + 5 * (clouds(x / 7, y / 7, 18) - 0.5)) * smooth(0, 0.06, side));
  }
  return finish(out.lit(1.15f), x, y, 0.85);
}

Ink forest(double x, double y) {
  const double glade = std::hypot((x - 540) / 420, (y - 250) / 300);
  Ink out = mix(rgb(176, 204, 168), rgb(44, 74, 72), smooth(0.05, 1.1, glade));
  for (int row = 0; row < 5; ++row) {                      // from far away to near
    const double near = row / 4.0, width = 60 + 150 * near * near,
                 foot = 372 + 130 * near * near + 6 * noise(x / 30, row, 2);
    const Ink colour = mix(rgb(112, 144, 126), rgb(24, 26, 24), std::pow(near, 0.7));
    // Each row lays its own ground over the feet of the row behind before its trunks go up.
    if (y > foot) {
      const Ink moss = ground(x, y, 366, rgb(40, 52, 28), rgb(112, 134, 92), 5);
      out = mix(out, moss, smooth(0, 14, y - foot));
    }
    const int tree = int(std::floor(x / width));
    // Trunks lean and flare beyond their strip, so the neighbours' are tried too.
    for (int t = tree - 1; t <= tree + 1; ++t) {
      // Keeps the trunks out of the glade: 60 to each side of 530 in the farthest row, 270 in the
      // nearest.
      const double at = (t + 0.15 + 0.7 * chance(t, row)) * width, clear = std::abs(at - 530) < 60 + 210 * near ? 0 : 1;
      const double bend = (6 + 22 * near) * (noise(y / 140, t, row) - 0.5),
                   flare = bell(y - foot, 26 + 40 * near) * 0.6;
      const double half = width * (0.075 + 0.08 * chance(t, row, 3)) * (1 + flare),
                   from = std::abs(x - at - bend) - half;
      const double bark = 0.7 + 0.6 * clouds((x - at) / (2 + 5 * near), y / (22 + 60 * near), t) +
                          0.5 * smooth(0, half, (530 - x) * (at > 530 ? 1 : -1) * 0.2);
      if (clear > 0 && y < foot + 10 + 20 * near)
        out = mix(out, colour.lit(float(bark)), smooth(1, -1, from) * smooth(foot + 12 + 20 * near, foot, y));
    }
    const double leaves = 70 + 60 * near * near + 120 * near * clouds(x / (46 + 90 * near), row, 7) +
                          34 * noise(x / (7 + 9 * near), y / 12, 8) + 80 * smooth(200, 620, std::abs(x - 530));
    out = mix(out, colour.lit(float(0.7 + 0.9 * clouds(x / (9 + 8 * near), y / (9 + 8 * near), row))),
              smooth(leaves, leaves - 12, y) * (0.5 + 0.5 * near));
    // Haze over all painted so far. The farther rows also get that of each nearer one, so they
    // turn paler; the nearest adds it just around its foot.
    out =
        mix(out, rgb(150, 186, 160), 0.13 * (1 - near) + 0.16 * bell(y - foot, 40) * clouds(x / 170, y / 40, row + 3));
  }
  const double ray = std::pow(noise((x - 0.55 * y) / 46, 0.5, 9), 3.0) * smooth(620, 100, y) * smooth(0.9, 0.2, glade);
  return finish(out + rgb(220, 230, 160) * float(0.3 * ray), x, y, 0.95);
}

Ink roof(double x, double y) {
  Ink out = night_sky(x, y);
  for (int row = 0; row < 3; ++row) {                      // the town: houses with a few lit windows
    const double width = 46 + 30 * row;
    const int house = int(std::floor((x + 17 * row) / width));
    const double lx = repeat(x + 17 * row, width),
                 gable = chance(house, row) > 0.5 ? std::abs(lx - width / 2) * 0.7 : 0;
    const double top = 292 + 32 * row + 54 * chance(house, row, 2) - (3 - row) * 10 + gable;
    if (y < top) continue;
    const double wx = repeat(lx, 12), wy = repeat(y - top, 16);
    const int pane = int(lx / 12) * 13 + int((y - top) / 16) * 7;
    const bool lit = wx > 4 && wx < 9 && wy > 6 && wy < 13 && y > top + 12 && chance(house, pane, row) > 0.78;
    out = lit ? rgb(255, 190, 100)
              : mix(rgb(54, 48, 84), rgb(22, 20, 38), row / 2.0).lit(float(0.9 + 0.2 * smooth(top + 40, top, y)));
  }
  constexpr double EDGE = 424;
  if (y > EDGE) {
    // t is 0.9 at the edge and 2.9 at 768, so the slates grow towards the viewer. z is negative,
    // which floor and & 1 handle as they do positive numbers.
    const double depth = (y - EDGE) / 344, t = 0.9 + 2 * depth, u = (x - 512) / t / 34, z = -DEPTH / t / 17;   // slates
    const int row = int(std::floor(z)), slate = int(std::floor(u + (row & 1) * 0.5));
    // In the middle of a slate lip turns positive at 0.86 of its length, but at its sides already
    // at 0.86 - 1.1 * 0.25 = 0.585, which rounds the lower end.
    const double lx = u + (row & 1) * 0.5 - slate - 0.5, lz = z - row, lip = lz - 0.86 + 1.1 * lx * lx;
    const double face = 0.6 + 0.55 * chance(slate, row) + 0.5 * (clouds(x / 9, y / 7, 4) - 0.5) + 0.25 * lz;
    const double gap = (1 - 0.7 * smooth(0, 0.1, lip)) * (1 - 0.6 * smooth(0.45, 0.5, std::abs(lx)));
    out = rgb(74, 80, 110).lit(float(face * gap));
    out = out + rgb(130, 140, 190) * float(0.12 * bell(x - 760, 240) * smooth(0.7, 0, depth));
  }
  const double wall = y - (EDGE - 34);                     // the parapet, with posts
  const bool post = std::abs(repeat(x - 512 + 128, 256) - 128) < 21;
  if (wall > (post ? -22 : 0) && y < EDGE + 10) {
    const double ledge = wall - (post ? -22 : 0);
    out = blocks(x, y, rgb(86, 84, 110), 1, 60, 20).lit(ledge < 7 ? 1.6f : post ? 0.95f : 0.75f);
  }
  return finish(out.lit(1.2f), x, y, 0.9);
}

// ---- The hotel on its hill, as one sees it from the gate
struct Wing {
  // eaves needs a larger y than ridge, as hotel divides by their difference.
  double x, half, eaves, ridge, top;                       // top: half of its roof's width there, 0 for a spire
  bool pointed() const { return top == 0; }
};
constexpr Wing HOTEL[] = {                                 // from the back
    {318, 118, 384, 326, 76}, {716, 118, 384, 326, 76}, {512, 150, 352, 280, 96}, {640, 40, 306, 212, 0}, {372, 33, 344, 262, 0}, {512, 40, 330, 262, 0}};
constexpr double HOTEL_FOOT = 520, WINDOW_WIDTH = 42, STOREY = 62;

Ink hotel_wall(const Wing& wing, double dx, double y) {
  const double siding = 0.86 + 0.14 * smooth(0, 2.5, repeat(y, 8)), worn = 0.8 + 0.4 * clouds(dx / 30 + wing.x, y / 18, 5);
  Ink wall = rgb(92, 86, 116).lit(float(siding * worn * (0.62 + 0.3 * dx / wing.half)));
  if (wing.half - std::abs(dx) < 5) wall = rgb(134, 126, 156).lit(dx < 0 ? 0.55f : 0.95f);
  const double below = y - wing.eaves, storey = std::floor((below - 8) / STOREY);
  if (repeat(below - 4, STOREY) < 4) wall = rgb(140, 132, 160).lit(0.8f);
  // A wing with half 118 has floor(226 / 42) = 5 columns, and left runs from 0 to 210 over them,
  // which centres them. A narrow tower still gets one.
  const double columns = std::max(1.0, std::floor((2 * wing.half - 10) / WINDOW_WIDTH)), left = dx + columns * WINDOW_WIDTH / 2;
  Ink shine = {0, 0, 0, 0};
  // The glow of a lit window reaches past its own field, so the fields around are looked at as
  // well.
  for (double c = std::floor(left / WINDOW_WIDTH) - 1; c <= std::floor(left / WINDOW_WIDTH) + 1; ++c)
    for (double s = storey - 1; s <= storey + 1; ++s) {
      const double wx = left - (c + 0.5) * WINDOW_WIDTH, wy = below - 8 - (s + 0.52) * STOREY;
      // Leaves out windows that would run into the ground: with eaves at 352 a third storey would
      // end at 546, past 532, so there are two.
      if (c < 0 || c >= columns || s < 0 || wing.eaves + 8 + (s + 1) * STOREY > HOTEL_FOOT + 12) continue;
      const bool lit = chance(int(c), int(s), int(wing.x)) < 0.56;
      const double arch = wy < -10 ? std::hypot(wx, (wy + 10) * 0.8) - 10 : std::max(std::abs(wx) - 10, wy - 19);
      if (lit) shine = shine + rgb(255, 168, 84) * float(0.42 * bell(std::hypot(wx, wy * 0.7), 17));
      if (arch > 3) continue;
      if (arch > 0) { wall = rgb(150, 142, 168).lit(0.85f); continue; }
      const double bars = std::max(smooth(1.5, 0.6, std::abs(wx)), smooth(1.5, 0.6, std::abs(wy + 4))), veil = 0.75 + 0.4 * clouds(wx / 5 + 3 * c, wy / 16, int(s));
      wall = (lit ? rgb(255, 196, 104).lit(float((1.15 + 0.8 * bell(wy - 6, 18)) * veil)) : rgb(26, 30, 56).lit(float(1 + 0.5 * (wx - wy) / 30))).lit(float(1 - 0.75 * bars));
      // Drops the glow gathered so far, so that the pane isn't lit twice; fields later in the loop
      // still add theirs.
      if (lit) shine = {0, 0, 0, 0};
    }
  return wall + shine;
}

Ink hotel_roof(const Wing& wing, double dx, double y, double width) {
  const int row = int(std::floor(y / 7));
  const double slate = chance(int(std::floor((dx + (row & 1) * 5) / 10)), row, int(wing.x)), lip = smooth(0, 1.6, repeat(y, 7));
  const double side = wing.pointed() ? 0.75 + 0.75 * dx / std::max(8.0, width) : 0.8 + 0.35 * dx / wing.half;
  return rgb(60, 62, 96).lit(float((0.7 + 0.4 * slate) * (0.6 + 0.4 * lip) * side)) + rgb(150, 150, 190) * float(0.5 * smooth(3, 0.5, width - dx));
}

// A bare tree: each branch ends in two thinner ones.
double branches(double x, double y, double from_x, double from_y, double angle, double length, int depth, int seed) {
  // 99 stands for nothing near. Turning back beyond five lengths spares distant points the full
  // tree, which at depth 9 has 511 branches.
  if (depth == 0 || std::hypot(x - from_x, y - from_y) > length * 5) return 99;
  const double to_x = from_x + std::cos(angle) * length, to_y = from_y - std::sin(angle) * length;
  // The nearest place on the branch, 0 at its foot and 1 at its end. The thickness there is then
  // taken off the distance, so that it's negative inside the wood.
  const double t = clamp01(((x - from_x) * (to_x - from_x) + (y - from_y) * (to_y - from_y)) / (length * length));
  double from = std::hypot(x - mix(from_x, to_x, t), y - mix(from_y, to_y, t)) - length * mix(0.085, 0.06, t);
  for (const double side : {-1.0, 1.0}) {
    const double turn = side * (0.22 + 0.42 * chance(seed, depth, int(side))), shorter = length * (0.66 + 0.16 * chance(seed, depth, 5 + int(side)));
    from = std::min(from, branches(x, y, to_x, to_y, angle + turn, shorter, depth - 1, seed * 2 + (side > 0)));
  }
  return from;
}

Ink hotel(double x, double y) {
  Ink out = night_sky(x, y, {760, 250}, 92);
  out = trees(out, x, y, 500, 110, rgb(44, 44, 78), 3);
  out = trees(out, x, y, 520, 84, rgb(30, 32, 58), 7);
  for (const Wing& wing : HOTEL) {
    const double dx = x - wing.x, up = clamp01((y - wing.ridge) / (wing.eaves - wing.ridge));
    // Halfway down, a spire has gone 0.39 of the way to its full width and a broad roof 0.62: the
    // one curves inwards, the other outwards. The 9 lets the roof hang over the wall.
    const double width = mix(wing.top, wing.half + 9, std::pow(up, wing.pointed() ? 1.35 : 0.7)), body = std::abs(dx) - wing.half;
    if (wing.pointed() && y > wing.ridge - 22 && y < wing.ridge + 4) out = mix(out, rgb(40, 40, 66), smooth(1.6, 0.6, std::abs(dx)));
    if (y > wing.ridge && y < wing.eaves + 3) out = mix(out, hotel_roof(wing, dx, y, width), smooth(0.7, -0.7, std::abs(dx) - width));
    if (y > wing.eaves + 3 && y < HOTEL_FOOT) out = mix(out, hotel_wall(wing, dx, y), smooth(0.7, -0.7, body));
  }
  const double door = y < 488 ? std::hypot(x - 512, y - 488) - 15 : std::max(std::abs(x - 512) - 15, y - HOTEL_FOOT);
  if (door < 4) out = door > 0 ? rgb(150, 142, 168) : rgb(255, 190, 100).lit(float(1.1 + 1.2 * bell(y - 500, 24) - 0.9 * smooth(1.4, 0.5, std::abs(x - 512))));
  // The ground falls from 514 in the middle to about 545 at x = 0. It's painted after the wings
  // and so covers their feet.
  const double hill = HOTEL_FOOT - 6 + 0.00012 * (x - 512) * (x - 512);
  if (y > hill) {
    const double depth = (y - hill) / 250, middle = 512 + 26 * std::sin(depth * 5) * (1 - depth), path = 20 + 190 * depth * depth + 60 * depth;
    const Ink lawn = ground(x, y, 430, rgb(40, 58, 66), rgb(52, 60, 92), 3);
    const Ink gravel = rgb(150, 136, 140).lit(float(0.5 + 0.45 * noise(x / (1 + 4 * depth), y / (1 + 2 * depth), 8) + 0.25 * clouds(x / 40, y / 14, 9)));
    const double ragged = (clouds(x / 60, y / 18, 6) - 0.5) * (6 + 50 * depth), soft = 3 + 9 * depth;
    out = mix(out, mix(lawn, gravel, smooth(soft, -soft, std::abs(x - middle) - path + ragged)), smooth(0, 4, y - hill));
    out = out + rgb(255, 170, 90) * float(0.4 * bell(std::hypot((x - 512) / 2.2, y - 524), 24));
  }
  const double mist = clouds(x / 150, y / 26, 12) * bell(y - 532, 34) + 0.6 * clouds(x / 210 + 5, y / 30, 14) * bell(y - 600, 60);
  out = mix(out, rgb(132, 138, 186), clamp01(0.75 * mist));
  // Each tree is worked out on its own side alone, since branches calls itself twice at each step;
  // elsewhere 99 means no wood.
  const double left = x < 330 ? branches(x, y, -66, 640, 1.5, 128, 9, 6) : 99, right = x > 720 ? branches(x, y, 1104, 640, 1.66, 136, 9, 4) : 99;
  out = mix(out, rgb(16, 14, 28), smooth(0.8, -0.8, std::min(left, right)));
  return finish(out.lit(1.15f), x, y, 0.75);
}

Ink other_world(double x, double y) {                      // a place between the worlds
  // The twist falls off with the distance, from 420 / 90 = 4.7 at the centre to 1 at far = 330,
  // which winds the arms into a spiral.
  const double dx = x - 512, dy = (y - 330) * 1.25, far = std::hypot(dx, dy),
               turn = std::atan2(dy, dx) + 420 / (far + 90);
  // Takes the cosine and sine of the turn, not the turn itself, so that there's no seam where
  // atan2 jumps from pi to -pi.
  const double arm = clouds(3 + 2.2 * std::cos(turn) + far / 260, 3 + 2.2 * std::sin(turn) - far / 330, 6);
  Ink out = mix(rgb(20, 14, 52), rgb(124, 62, 176), smooth(0.35, 0.75, arm));
  out = mix(out, rgb(74, 190, 208), smooth(0.62, 0.9, arm) * 0.7) +
        rgb(255, 222, 255) * float(0.8 * bell(far, 62) + 0.3 * bell(far, 190));
  out = out + Ink{1, 0.95f, 1, 0} * float(stars(x, y));
  const double island = 500 + 26 * std::pow(std::abs(dx) / 380, 3.0) + 10 * clouds(x / 30, 1, 4),
               under = 700 - 0.0009 * dx * dx * (1 + clouds(x / 40, 2, 5));
  if (y > island && y < under + 200)
    out = mix(out, blocks(dx / ((y - 380) / 160), 6000 / (y - 380) * 12, rgb(104, 92, 138), 1, 90, 50),
              smooth(0, 4, y - island));
  return finish(out, x, y, 0.9);
}

}

// The light multiplies a colour that finish has already bent, so it can only darken or tint; "cold
// dim" does both. The brush is copied into the new one, so nothing has to outlive this call.
static Brush in_light(const Terms& words, Brush outside) {
  Ink light = has(words, "cold") ? rgb(164, 190, 255) : rgb(255, 255, 255);
  if (has(words, "dim")) light = light.lit(0.5f);
  return [=](double x, double y) { return outside(x, y).lit(light); };
}

// Gives nothing for a first word that isn't a place; read_look counts on that to tell backdrops
// from pieces. Of the further words garden, forest and roof heed just cold and dim, and
// otherworld, hotel and night none.
std::optional<Brush> backdrop(const Terms& words) {
  Room room{.wall = rgb(126, 66, 82), .floor = rgb(92, 60, 40), .wood = rgb(104, 70, 44), .light = rgb(255, 196, 132)};
  const std::string& kind = words.empty() ? std::string() : words.front();
  if (kind == "garden") return in_light(words, garden);
  if (kind == "forest") return in_light(words, forest);
  if (kind == "roof") return in_light(words, roof);
  if (kind == "otherworld") return other_world;
  if (kind == "hotel") return hotel;
  if (kind == "night") return [](double x, double y) { return finish(night_sky(x, y), x, y, 0.8); };
  if (kind.starts_with("room:")) {
    const std::string colour = kind.substr(5);
    if (const auto wall = colour_named(colour)) room.wall = *wall;
    if (colour == "oak") room.walls = Room::BOARDS;
  } else if (kind == "cellar") {
    room.wall = rgb(112, 102, 94), room.floor = rgb(96, 88, 82), room.walls = Room::STONE, room.ground = Room::SLABS;
    room.ambient = 0.15, room.power = 1.4;
  } else if (kind == "vault") {
    room.wall = rgb(104, 106, 104), room.floor = rgb(84, 84, 84), room.walls = Room::STONE, room.ground = Room::SLABS;
    room.roof = Roof::ROUND, room.ambient = 0.16, room.power = 1.4;
  } else if (kind == "chapel") {
    room.wall = rgb(134, 128, 124), room.floor = rgb(124, 116, 110);
    room.walls = Room::CHAPEL, room.ground = Room::TILES;
    room.roof = Roof::ROUND, room.lantern = false, room.light = rgb(226, 200, 214), room.ambient = 0.16;
  } else if (kind == "attic") {
    room.wall = rgb(118, 84, 56), room.walls = Room::BOARDS, room.roof = Roof::SLOPED, room.lamp_y = 170;
  } else if (kind == "stage") {
    room.wall = rgb(120, 44, 46), room.walls = Room::STAGE, room.power = 1.9;
  } else if (kind == "street") {
    room.wall = rgb(108, 82, 84), room.floor = rgb(92, 88, 100), room.walls = Room::FACADE, room.ground = Room::COBBLES;
    room.roof = Roof::OPEN, room.ambient = 0.34, room.power = 0.7, room.lamp_y = 250;
  } else {
    return {};
  }
  // These come after the place's own values and change them, so their order counts: with both
  // tiles and stone the floor is stone. dim and dark multiply: 1.5 * 0.45 * 0.3 leaves a power of
  // about 0.2.
  if (has(words, "tiles")) room.floor = rgb(150, 130, 112), room.ground = Room::TILES;
  if (has(words, "stone")) room.floor = rgb(104, 98, 94), room.ground = Room::SLABS;
  if (has(words, "cold")) room.light = rgb(150, 186, 255), room.ambient *= 1.2;
  if (has(words, "dim")) room.power *= 0.45, room.ambient *= 0.8;
  if (has(words, "dark")) room.power *= 0.3, room.lantern = false;
  return [room](double x, double y) { return paint_room(room, x, y); };
}

std::optional<Brush> close_look(const Terms& words, scene::Size size) {
  const std::string& kind = words.empty() ? std::string() : words.front();
  if (!kind.starts_with("close:")) return {};
  const std::string of = kind.substr(6);
  // A colour without a branch of its own below becomes wallpaper, and an unknown one wallpaper in
  // brown.
  const Ink colour = colour_named(of).value_or(rgb(110, 76, 50));
  return [=](double x, double y) {
    Ink face;
    // The patterns are in the object's units, so a larger wall shows more boards, not larger ones.
    // The moss begins 100 below its horizon, which keeps it clear of the limit that ground sets
    // for t.
    if (of == "oak" || of == "sand") face = boards(x, y, colour, 0.5, 96);
    else if (of == "stone" || of == "slate") face = blocks(x, y, colour, 0.5, 150, 84);
    else if (of == "moss" || of == "green") face = ground(x, y + 200, 100, colour, colour, 3);
    else if (of == "iron" || of == "gold")
      face = colour.lit(float(0.75 + 0.3 * clouds(x / 3, y / 90, 2) + 0.3 * clouds(x / 60, y / 40, 3)));
    else if (of == "ink" || of == "black") face = colour.lit(float(0.7 + 0.5 * clouds(x / 80, y / 80, 1)));
    else face = wallpaper(x, y, colour, 0.5);
    // The light is measured in shares of the size, with its middle at 0.38 of the height, so it
    // fits a wall of any size.
    const double dx = (x / size.width - 0.5) * 2, dy = (y / size.height - 0.38) * 2, far = std::hypot(dx, dy);
    const Ink light = mix(rgb(255, 214, 158), rgb(70, 52, 62), smooth(0.1, 1.45, far));
    const Ink out = face.lit(light).lit(1.5f);
    return Ink{1 - std::exp(-1.3f * out.r), 1 - std::exp(-1.3f * out.g), 1 - std::exp(-1.3f * out.b), 1};
  };
}

}
