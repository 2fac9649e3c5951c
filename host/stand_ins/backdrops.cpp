/*
 * Turns a list of words into a Brush, a function that gives the colour at one point of the
 * picture. `backdrop` reads the first word as the place, fills a Room and lets the other words
 * adjust it; outdoor places go to painters of their own. For each point `paint_room` asks
 * `look_at` which surface the eye meets there, `wall_of` or `floor_of` for its material, adds the
 * lamp's light and ends in `finish`. Materials may be brighter than 1 on the way, because `finish`
 * bends them back into range. `light_in` and `close_look` read the same words, so a new place or
 * modifier may need an entry in several functions.
 */
#include "host/stand_ins/backdrops.h"

#include <map>

#include "host/stand_ins/outside.h"

namespace host {

bool has(const Terms& words, const std::string& word) {
  return std::find(words.begin(), words.end(), word) != words.end();
}

// Names outside the table give nothing, and each caller has its own fallback: `backdrop` keeps its
// plum wall, `close_look` takes a brown.
std::optional<Ink> colour_named(const std::string& name) {
  static const std::map<std::string, Ink> COLOURS = {
      {"plum", rgb(126, 66, 82)},   {"wine", rgb(128, 40, 44)},   {"rose", rgb(176, 112, 112)},
      {"oak", rgb(128, 82, 52)},    {"sand", rgb(168, 140, 100)}, {"gold", rgb(190, 146, 62)},
      {"moss", rgb(92, 106, 62)},   {"teal", rgb(52, 104, 104)},  {"blue", rgb(66, 86, 134)},
      {"slate", rgb(92, 98, 112)},  {"ink", rgb(42, 44, 62)},     {"purple", rgb(96, 56, 128)},
      {"bone", rgb(206, 194, 168)}, {"black", rgb(14, 11, 14)},   {"stone", rgb(122, 118, 112)},
      {"green", rgb(60, 118, 70)},  {"red", rgb(168, 48, 40)},    {"iron", rgb(84, 84, 92)},
      {"white", rgb(255, 255, 255)}};
  const auto colour = COLOURS.find(name);
  return colour == COLOURS.end() ? std::nullopt : std::optional(colour->second);
}

namespace {

// ---- Rooms: a box that one looks into. The back wall stands where the scene's art expects it.
constexpr double EYE_X = 512, EYE_Y = 260, HALF_WIDTH = 311.5, UP = 169, DOWN = 170, DEPTH = 620;

enum class Side { BACK, LEFT, RIGHT, FLOOR, CEILING };
enum class Roof { FLAT, SLOPED, ROUND, OPEN };

// The point where the line from the eye through a picture point meets the room.
struct Spot {
  Side side;
  double x, y, z;  // in the room: from its middle, below the eye, from the viewer
  double fine;     // as much of it as one unit of the picture shows
  // The coordinate rises from left to right in the picture on each of the three walls. On the
  // right wall z shrinks towards the picture's edge, hence the minus sign.
  double along() const { return side == Side::BACK ? x : side == Side::LEFT ? z + 1000 : -z; }  // a wall
};

// How much nearer than the back wall's arch a round ceiling is in this direction; 0 where the walls are still upright.
double arch(double dx, double dy) {
  // The ceiling is the upper half of an ellipse, HALF_WIDTH wide to each side and RISE high, whose
  // centre lies SPRING above the eye. Putting the ray (dx, dy) * q into its equation gives a * q²
  // + 2 * b * q + c = 0. As SPRING is less than RISE, c is negative and the root taken is the
  // positive one. For dx = 0 and dy = -169, q is 1: the crown touches the top of the back wall.
  constexpr double SPRING = 62, RISE = UP - SPRING;
  const double a = dx * dx / (HALF_WIDTH * HALF_WIDTH) + dy * dy / (RISE * RISE), b = SPRING * dy / (RISE * RISE);
  const double c = SPRING * SPRING / (RISE * RISE) - 1,
               q = (-b + std::sqrt(std::max(0.0, b * b - a * c))) / std::max(a, 1e-9);
  // Below the springing line the ellipse does not count. The 0 can't win in `look_at`, so the
  // upright wall is taken there.
  return -dy * q > SPRING ? 1 / q : 0;
}

// Each surface gets a ratio: how far the point lies out, measured by where that surface meets the
// back wall. The largest ratio above 1 is the surface hit first; if none exceeds 1, it is the back
// wall. For px = 1135 and py = 260, `across` is 623 / 311.5 = 2, so the spot is on the right wall
// at x = 311.5, z = 310, and `fine` is 0.5.
Spot look_at(double px, double py, Roof roof) {
  const double dx = px - EYE_X, dy = py - EYE_Y, across = std::abs(dx) / HALF_WIDTH;
  // The sloped roof has its ridge 1.25 * UP = 211 above the eye and falls to 0.35 * UP = 59 where
  // it meets the side walls.
  const double above = roof == Roof::SLOPED  ? (-dy / UP + across * 0.9) / 1.25
                       : roof == Roof::ROUND ? arch(dx, dy)
                                             : -dy / UP;
  Spot spot{Side::BACK, 0, 0, 0, 1};
  double near = 1;  // how much nearer than the back wall
  for (auto [side, t] :
       {std::pair(dx < 0 ? Side::LEFT : Side::RIGHT, across), {Side::FLOOR, dy / DOWN}, {Side::CEILING, above}})
    if (t > near) near = t, spot.side = side;
  spot.x = dx / near, spot.y = dy / near, spot.z = DEPTH / near, spot.fine = 1 / near;
  return spot;
}

// A dark line at every multiple of `period`, as wide as given but never finer than the picture can show.
double line(double x, double period, double width, double fine) {
  const double from = std::abs(repeat(x + period / 2, period) - period / 2), w = std::max(width, fine);
  // A line thinner than one picture unit is drawn wider but fainter, so its overall darkness stays
  // about the same: width 1 with `fine` 2 gives a line of 2 at half strength.
  return smooth(w, w * 0.3, from) * std::min(1.0, width / fine);
}

// x runs across the boards and z along them. Each board is cut into pieces 190 long from a start
// of its own, so that the joints of neighbours don't line up, and each piece gets its own
// brightness.
Ink boards(double x, double z, Ink colour, double fine, double width = 52) {
  const int board = int(std::floor(x / width));
  const double start = chance(board, 3) * 190, length = 190;
  const int piece = int(std::floor((z + start) / length));
  // The noise is stretched along z to look like wood fibre. Its finer part fades out as `fine`
  // grows from 0.6 to 3, where it would only flicker between points.
  const double grain =
      clouds(x / 3.2, z / 70, board) * smooth(3, 0.6, fine) * 0.35 + clouds(x / 16, z / 130, board + 9) * 0.3;
  const double joint = line(z + start, length, 1.6, fine) * 0.6, gap = line(x, width, 1.5, fine);
  return colour.lit(float((0.62 + 0.26 * chance(board, piece) + grain) * (1 - 0.75 * std::max(gap, joint))));
}

Ink chequers(double x, double z, Ink colour, double fine) {
  const double size = 62;
  // The half tile added to x puts a tile's middle at x = 0, and the joints below use the same
  // shift. The last bit of the sum is the chequer: x = 0, z = 0 gives 0, a light tile; x = 40
  // gives 1, a dark one. It holds for negative sums too.
  const bool dark = (int(std::floor(x / size + 0.5)) + int(std::floor(z / size))) & 1;
  // The term peaks where the noise passes through one half, and the 12th power leaves only a thin
  // thread of it. Veins brighten dark tiles and darken light ones.
  const double vein = std::pow(1 - std::abs(2 * clouds(x / 60, z / 60, dark ? 5 : 7) - 1), 12.0) * 0.5;
  const double gap = std::max(line(x + size / 2, size, 1.2, fine), line(z, size, 1.2, fine));
  return mix(dark ? colour.lit(0.4f) : colour.lit(1.25f), rgb(220, 205, 185), dark ? vein * 0.4 : 0)
      .lit(float((0.9 + 0.2 * clouds(x / 90, z / 90, 2) - (dark ? 0 : vein * 0.4)) * (1 - 0.7 * gap)));
}

}  // namespace

Ink blocks(double x, double y, Ink colour, double fine, double width, double height) {
  const int row = int(std::floor(y / height));
  // Odd rows move by half a stone, and each row by a little more of its own, so upright joints
  // don't run through. With the default sizes y = 50 is row 1 and moves by 42 plus that extra.
  const double shift = x + (row & 1) * width * 0.5 + chance(row, 8) * 14;
  const int stone = int(std::floor(shift / width));
  const double lx = repeat(shift, width) - width / 2, ly = repeat(y, height) - height / 2;
  const double rough = (clouds(x / 11, y / 11, 4) - 0.5) * 5;
  // `box` is negative inside, so `edge` counts upwards from the joint into the stone. The noise
  // added makes the outline uneven.
  const double edge = -box(lx, ly, width / 2 - 1.2, height / 2 - 1.2, 7) + rough;  // from the joint inwards
  const double face = 0.72 + 0.34 * chance(stone, row, 1) + 0.5 * (clouds(x / 26, y / 20, 6) - 0.5) +
                      0.3 * (noise(x / 3, y / 3, 2) - 0.5) * smooth(2.5, 0.6, fine);
  // Brightness climbs over the first 5 units from the joint. Near the edge the upper half gains
  // and the lower half loses 0.16, as if light fell from above.
  const double rim = smooth(0, 5, edge) - 0.16 * smooth(6, 2, edge) * (ly > 0 ? 1 : -1);
  return colour.lit(float(face * mix(0.3, 1, rim)));
}

namespace {

Ink wallpaper(double x, double y, Ink colour, double fine) {
  const double stripe = smooth(-0.25, 0.25, std::sin(x * M_PI / 18)) * 0.09;
  // Between the stripes a small flower in every other field.
  const double fx = repeat(x + 18, 72) - 36, fy = repeat(y + (repeat(x + 18, 144) < 72 ? 0 : 31), 62) - 31;
  // The petals' outline is a radius that depends on the angle: 9 + 5 + 2 = 16 along the axes and 9
  // - 5 + 2 = 6 on the diagonals, which makes four petals. A dot of radius 3.5 is then taken out
  // of the middle.
  const double angle = std::atan2(fy, fx), petals = 9 + 5 * std::cos(4 * angle) + 2 * std::cos(8 * angle);
  const double flower =
      smooth(1.5, -1.5, std::hypot(fx, fy * 0.8) - petals) - smooth(1.2, -1.2, std::hypot(fx, fy) - 3.5);
  return colour.lit(float(0.88 + stripe + 0.1 * flower * smooth(3, 1, fine) + 0.1 * clouds(x / 40, y / 60, 3)));
}

// The early returns cut the height into bands, so their order matters: a bright top rail, the
// shadow under it, the skirting from 60 down, and the panels in what remains.
Ink panelling(double x, double y, Ink colour, double fine) {  // y from its upper edge, 69 high
  const double grain = 0.8 + 0.4 * clouds(x / 30, y / 3, 11);
  if (y < 5) return colour.lit(float(1.35 * grain * smooth(-1, 2, y)));
  if (y < 7.5) return colour.lit(0.35f);
  if (y > 60) return colour.lit(float((y < 62 ? 1.15 : 0.72) * grain));
  const double px = repeat(x + 26, 52) - 26, py = y - 33.5, edge = box(px, py, 20, 20, 1);
  // The bevel is dark at the left and top and bright at the right and bottom, so that the panel
  // looks sunken under light from the upper left.
  const double bevel = smooth(3 + fine, 0, std::abs(edge + 1.5)) *
                       (std::abs(px) > std::abs(py) ? (px < 0 ? -0.35 : 0.2) : (py < 0 ? -0.4 : 0.25));
  return colour.lit(float((edge < 0 ? 0.86 : 0.98) * grain * (1 + bevel) * (1 - 0.55 * line(x, 52, 1.2, fine))));
}

// All that `paint_room` needs to know of a place. The defaults make an ordinary papered room with
// a lamp, and `backdrop` sets only what differs.
struct Room {
  Ink wall, floor, wood, light;
  Roof roof = Roof::FLAT;
  enum { PAPER, STONE, BOARDS, STAGE, CHAPEL, NICHES, FACADE } walls = PAPER;
  enum { PLANKS, TILES, SLABS, COBBLES } ground = PLANKS;
  // `lamp_y` is a height in the picture, not in the room. `paint_room` takes EYE_Y off it: 130 -
  // 260 puts the lamp 130 above the eye.
  double ambient = 0.17, lamp_y = 130, power = 1.5;
  bool lantern = true, day = false;
};

// A window of coloured glass that ends in a point.
Ink window_light(double x, double y, double half_width, double top, double bottom, Ink wall) {
  const double arch = y < top + half_width * 1.4 ? (top + half_width * 1.4 - y) / 1.4 : 0;
  // Each side of the point is an arc of radius 1.9 half widths around a centre 0.9 half widths
  // beyond the middle. At arch = 0 this is half_width - |x|, so it joins the upright part without
  // a step. The tip lies about 0.64 half widths above `top`: for 44 and -138 it is near -166, just
  // below the vault's crown.
  const double reach =
      arch > 0 ? half_width * 1.9 - std::hypot(std::abs(x) + half_width * 0.9, arch * 1.15) : half_width - std::abs(x);
  const double inside = std::min(reach, bottom - y);
  if (inside < -7) return wall;
  if (inside < 0) return wall.lit(float(0.5 + 0.09 * -inside));
  // Panes are columns 11 wide, cut by slanting rows 17 high. The lead lines below repeat these
  // same expressions; change both together, or the lead leaves the edges of the colours.
  const int pane = int(std::floor(x / 11 + 100)) * 7 + int(std::floor((y + x * 0.4) / 17));
  constexpr Ink GLASS[] = {{0.25f, 0.4f, 0.85f, 1},
                           {0.8f, 0.25f, 0.25f, 1},
                           {0.9f, 0.7f, 0.25f, 1},
                           {0.3f, 0.65f, 0.45f, 1},
                           {0.55f, 0.3f, 0.75f, 1}};
  const double lead = std::max(line(x, 11, 1, 1), line(y + x * 0.4, 17, 1, 1));
  // The index needs `chance` to stay below 1, since there are five glasses. The factor above 1
  // makes the glass glow after `finish`.
  return GLASS[int(chance(pane, 1) * 5)].lit(float((1.5 + 0.7 * chance(pane, 2)) * (1 - 0.85 * lead)));
}

Ink facade(double x, double y, Ink colour, double fine, bool day) {  // of the houses in a street
  Ink wall = blocks(x, y, colour, fine, 34, 14);
  const double wx = repeat(x + 39, 78) - 39, wy = repeat(y + 190, 92) - 46;
  // One number for each window decides whether it is lit, so all points of a window must agree on
  // it. It uses the same offsets and spacing as `wx` and `wy`.
  const int window = int(std::floor((x + 39) / 78)) * 31 + int(std::floor((y + 190) / 92));
  const double edge = box(wx, wy, 15, 25, 2);
  // Window middles lie at y = -144, -52 and 40. The next would be at 132, its frame starting at
  // 102, and y < 100 leaves that row out.
  if (edge < 0 && y < 100) {
    const bool lit = !day && chance(window, 5) < 0.45;
    const double bars = std::max(smooth(1.6, 0.6, std::abs(wx)), smooth(1.6, 0.6, std::abs(wy + 5)));
    const Ink glass =
        lit ? rgb(255, 196, 104).lit(float(1.5 + 0.9 * bell(wy - 8, 26) - 0.5 * smooth(8, 15, std::abs(wx))))
            : rgb(38, 46, 70);
    return glass.lit(float(1 - 0.8 * bars));
  }
  if (edge < 5 && y < 100) return colour.lit(float(edge < 1 ? 0.4 : 1.35));
  return y > 104 && y < 110 ? wall.lit(1.4f) : wall;
}

Ink niches(double x, double y, Ink colour, double fine) {  // two rows of graves in a wall
  const double nx = repeat(x + 78, 156) - 78, ny = repeat(y + 62, 104) - 62;
  // The opening is an arch above ny = -8 and a box down to 26 below it, both 54 wide to each side,
  // so they meet without a step.
  const double edge = ny < -8 ? std::hypot(nx, (ny + 8) * 1.7) - 54 : std::max(std::abs(nx) - 54, ny - 26);
  // The limits are two rows of 104, from -62 to 146. Beyond them the pattern would go on
  // repeating.
  if (y < -62 || y > 146 || edge > 8) return blocks(x, y, colour, fine, 52, 26);
  const double worn = 0.8 + 0.4 * clouds(x / 9, y / 9, 3);
  if (edge > 0) return colour.lit(float(worn * 1.2 * (1 - 0.6 * line(std::atan2(ny, nx) * 50, 16, 1.5, fine))));
  return colour.lit(float(worn * (ny > 19 ? 0.7 : 0.1 + 0.26 * smooth(-30, 22, ny) * smooth(0, -16, edge))));
}

Ink curtain(double x, double y) {
  // The inner sine shifts the outer one, so that the folds differ in width.
  const double fold = std::sin(x / 7.5 + 0.8 * std::sin(x / 23)) * 0.5 + 0.5;
  const double hem = y > 92 ? smooth(1.4, 0.4, std::abs(y - 97)) : 0;
  return mix(rgb(150, 24, 34).lit(float(0.35 + 0.9 * fold)), rgb(216, 164, 72), hem * 0.8);
}

Ink wall_of(const Room& room, const Spot& s) {
  const double x = s.along();
  switch (room.walls) {
    case Room::STONE: return blocks(x, s.y, room.wall, s.fine);
    case Room::NICHES: return niches(x, s.y, room.wall, s.fine);
    // The arguments are swapped, so the boards lie level and run along the wall.
    case Room::BOARDS: return boards(s.y + 400, x, room.wall, s.fine, 30);
    case Room::FACADE: return facade(x, s.y, room.wall, s.fine, room.day);
    case Room::CHAPEL: {
      const Ink wall = blocks(x, s.y, room.wall, s.fine);
      // The back wall has a tall window in the middle and a smaller one 165 to each side; taking
      // |x| mirrors one into the other. The side walls repeat the small window every 190.
      return s.side == Side::BACK ? window_light(std::abs(x) < 62 ? x : std::abs(x) - 165, s.y,
                                                 std::abs(x) < 62 ? 44 : 34, std::abs(x) < 62 ? -138 : -96, 62, wall)
                                  : window_light(repeat(x, 190) - 95, s.y, 34, -96, 62, wall);
    }
    case Room::STAGE:
      if (s.side == Side::BACK) {
        // Tested from front to back: the edge of the stage, the scalloped cloth above, the side
        // curtains, then the dim cloth behind. The first match covers the rest. The side walls
        // fall through to the papered room.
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

}  // namespace

Ink finish(Ink c, double x, double y, double dark) {
  const double corner = std::hypot((x - 512) / 760, (y - 400) / 560);
  const double shade = 1 - dark * 0.92 * smooth(0.35, 1.12, corner),
               grain = (chance(int(x * 2), int(y * 2), 77) - 0.5) * 0.012;
  // The exponential curve lets bright values fade towards white instead of cutting them off: 1
  // becomes about 0.8 before shade and grain, and only much higher values reach the clamp.
  const auto tone = [&](float v) { return float(clamp01((1 - std::exp(-1.25 * v)) * 1.12 * shade + grain)); };
  return {tone(c.r), tone(c.g), tone(c.b), 1};
}

namespace {

Ink paint_room(const Room& room, double px, double py) {
  const Spot s = look_at(px, py, room.roof);
  Ink colour;
  // The open sky returns before the lamp is applied, as no surface is there to be lit.
  if (s.side == Side::CEILING && room.roof == Roof::OPEN)
    return finish(sky(px, py, room.day), px, py, room.day ? 0.6 : 1);
  if (s.side == Side::FLOOR)
    colour = floor_of(room, s);
  else if (s.side != Side::CEILING)
    colour = wall_of(room, s);
  else if (room.walls == Room::STONE || room.roof == Roof::ROUND) {
    const double rib = smooth(26, 20, std::abs(repeat(s.z, 170) - 85));
    // The vault is unrolled by its angle from straight up, times 200, so that the stones follow
    // the curve instead of being squeezed towards the sides.
    colour = blocks(std::atan2(s.x, -s.y) * 200, s.z, room.wall, s.fine).lit(float(0.8 + 0.5 * rib));
  } else if (room.roof == Roof::SLOPED)
    colour = boards(std::abs(s.x) + s.y, s.z, room.wall, s.fine, 34);
  else
    colour = room.wall.lit(float(0.55 + 0.2 * smooth(20, 16, std::abs(repeat(s.z, 150) - 75))));

  // The lamp hangs a little before the back wall.
  const double lx = 0 - s.x, ly = room.lamp_y - EYE_Y - s.y, lz = DEPTH - 95 - s.z,
               far = std::sqrt(lx * lx + ly * ly + lz * lz);
  // This is the part of the way to the lamp that points straight out of the surface; divided by
  // `far` it is the cosine of the light's angle. Under the attic's slopes the ceiling comes lower
  // than the lamp and `ly` turns negative, so 20 keeps a glimmer there.
  const double facing = s.side == Side::BACK      ? -lz
                        : s.side == Side::FLOOR   ? -ly
                        : s.side == Side::CEILING ? std::max(ly, 20.0)
                                                  : std::abs(lx);
  // On the back wall right behind a lamp of power 1.5, `far` is 95 and the light is 1.5 / (0.28 +
  // 0.17), about 3.3. The 0.28 keeps it finite close to the lamp.
  const double reached = room.power * std::max(0.0, facing / far) / (0.28 + far * far / 52000);
  // Corners get less light, by the nearest of side wall, floor and back wall. A surface is at
  // distance 0 from itself, so 60 is added to its own term; without that each surface would be
  // dark all over.
  const double nook =
      std::min({smooth(-8, 60, HALF_WIDTH - std::abs(s.x) + (s.side == Side::LEFT || s.side == Side::RIGHT ? 60 : 0)),
                smooth(-20, 40, DOWN - s.y + (s.side == Side::FLOOR ? 60 : 0)),
                smooth(-20, 60, DEPTH - s.z + (s.side == Side::BACK ? 60 : 0))});
  Ink out = colour.lit(float(room.ambient * (0.6 + 0.4 * nook))) +
            colour.lit(room.light).lit(float(reached * (0.55 + 0.45 * nook)));

  // The lamp is painted over the lit room in picture coordinates: first the glow, then cord and
  // cap, the flame last. Without `lantern` only this is missing; the light on the walls remains.
  if (room.lantern) {
    const double from = std::hypot(px - EYE_X, py - room.lamp_y);
    out = out + room.light * float(0.55 * bell(from, 62) + 0.85 * bell(from, 24) + 0.1 * bell(from, 190));
    const double cord = py < room.lamp_y - 16 ? smooth(1.6, 0.8, std::abs(px - EYE_X)) : 0;
    const double cap = box(px - EYE_X, py - room.lamp_y + 17, 11 - 0.25 * std::abs(py - room.lamp_y + 23), 5, 2);
    out = mix(out, rgb(38, 26, 18), std::max(cord * 0.85, smooth(0.7, -0.7, cap) * 0.92));
    // Ink far above white, so that the flame still comes out nearly white after `finish`.
    out = mix(out, rgb(1100, 960, 640), smooth(1, -1, std::hypot(px - EYE_X, (py - room.lamp_y) * 0.85) - 11) * 0.9);
  }
  return finish(out, px, py, room.day ? 0.6 : 1);
}

}  // namespace

// The words are read once here, not at each point, and the brush keeps its own copy of the
// painter.
static Brush in_light(const Terms& words, Brush outside) {
  Ink light = has(words, "cold") ? rgb(164, 190, 255) : rgb(255, 255, 255);
  if (has(words, "dim")) light = light.lit(0.5f);
  return [=](double x, double y) { return outside(x, y).lit(light); };
}

std::optional<Brush> backdrop(const Terms& words) {
  Room room{.wall = rgb(126, 66, 82), .floor = rgb(92, 60, 40), .wood = rgb(104, 70, 44), .light = rgb(255, 196, 132)};
  // Both branches yield a temporary string, and binding it to the reference keeps it alive to the
  // end of the function. An empty list matches no place and gives nothing.
  const std::string& kind = words.empty() ? std::string() : words.front();
  const bool day = has(words, "day");
  // Fixes the hour, so that a painter with three parameters fits where a Brush takes two.
  const auto at_its_hour = [&](Ink (*place)(double, double, bool)) {
    return in_light(words, [=](double x, double y) { return place(x, y, day); });
  };
  if (kind == "garden") return at_its_hour(garden);
  if (kind == "meadow") return at_its_hour(meadow);
  if (kind == "lake") return at_its_hour(lake);
  if (kind == "cave") return in_light(words, cave);
  if (kind == "mist") return in_light(words, mist);
  if (kind == "forest") return in_light(words, forest);
  if (kind == "roof") return at_its_hour(roof);
  // This painter and the next two are returned without `in_light`, so "cold" and "dim" don't
  // change them.
  if (kind == "otherworld") return other_world;
  if (kind == "hotel") return hotel;
  if (kind == "night") return [](double x, double y) { return finish(night_sky(x, y), x, y, 0.8); };
  if (kind.starts_with("room:")) {
    const std::string colour = kind.substr(5);
    // An unknown colour still gives a room, with the default wall.
    if (const auto wall = colour_named(colour)) room.wall = *wall;
    if (colour == "oak") room.walls = Room::BOARDS;
  } else if (kind == "cellar") {
    room.wall = rgb(112, 102, 94), room.floor = rgb(96, 88, 82), room.walls = Room::STONE, room.ground = Room::SLABS;
    room.ambient = 0.15, room.power = 1.4;
  } else if (kind == "vault" || kind == "crypt") {
    room.wall = rgb(104, 106, 104), room.floor = rgb(84, 84, 84), room.walls = Room::STONE, room.ground = Room::SLABS;
    room.roof = Roof::ROUND, room.ambient = 0.16, room.power = 1.4;
    if (kind == "crypt") room.walls = Room::NICHES, room.lantern = false, room.light = rgb(190, 226, 200);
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
  // The modifiers follow the place because they overwrite or scale what it has set. Their order
  // counts too: "stone" beats "tiles", and "cold" replaces the daylight's colour. Scaling adds up:
  // "dim" and "dark" together leave 1.5 * 0.45 * 0.3, about 0.2, of the lamp's power.
  if (has(words, "tiles")) room.floor = rgb(150, 130, 112), room.ground = Room::TILES;
  if (has(words, "stone")) room.floor = rgb(104, 98, 94), room.ground = Room::SLABS;
  if (day)
    room.day = true, room.lantern = false, room.light = rgb(255, 240, 214), room.ambient += 0.5, room.power *= 0.6;
  if (has(words, "cold")) room.light = rgb(150, 186, 255), room.ambient *= 1.2;
  if (has(words, "dim")) room.power *= 0.45, room.ambient *= 0.8;
  if (has(words, "lampless")) room.lantern = false;
  if (has(words, "dark")) room.power *= 0.3, room.lantern = false;
  // The room is copied into the brush, which outlives this call.
  return [room](double x, double y) { return paint_room(room, x, y); };
}

Ink light_in(const Terms& words) {
  static const std::map<std::string, Ink> OUTSIDE = {
      {"garden", rgb(226, 204, 204)}, {"meadow", rgb(226, 204, 204)},    {"forest", rgb(200, 220, 196)},
      {"street", rgb(190, 182, 208)}, {"roof", rgb(168, 176, 222)},      {"hotel", rgb(164, 170, 216)},
      {"night", rgb(168, 176, 222)},  {"lake", rgb(168, 186, 222)},      {"cave", rgb(180, 208, 216)},
      {"mist", rgb(214, 218, 240)},   {"otherworld", rgb(214, 194, 244)}};
  // The list must not be empty here. Rooms are not in the table and get the warm light of a lamp.
  const auto outside = OUTSIDE.find(words.front());
  Ink light = outside == OUTSIDE.end() ? rgb(250, 234, 212) : outside->second;
  // Later words replace the colour, so "cold" wins over "day". For brightness "dark" wins over
  // "dim".
  if (has(words, "day")) light = rgb(255, 252, 244);
  if (has(words, "cold")) light = rgb(180, 198, 240);
  return light.lit(has(words, "dark") ? 0.62f : has(words, "dim") ? 0.78f : 1);
}

std::optional<Brush> close_look(const Terms& words, scene::Size size) {
  const std::string& kind = words.empty() ? std::string() : words.front();
  if (!kind.starts_with("close:")) return {};
  const std::string of = kind.substr(6);
  // A material without a branch below is painted as wallpaper, in its own colour if it has one and
  // otherwise in this brown.
  const Ink colour = colour_named(of).value_or(rgb(110, 76, 50));
  const Ink lamp = (has(words, "cold") ? rgb(160, 190, 255) : rgb(255, 214, 158)).lit(has(words, "dim") ? 0.6f : 1);
  return [=](double x, double y) {
    Ink face;
    if (of == "oak" || of == "sand")
      face = boards(x, y, colour, 0.5, 96);
    else if (of == "stone" || of == "slate")
      face = blocks(x, y, colour, 0.5, 150, 84);
    else if (of == "moss" || of == "green")
      face = ground(x, y + 200, 100, colour, colour, 3);
    else if (of == "iron" || of == "gold")
      face = colour.lit(float(0.75 + 0.3 * clouds(x / 3, y / 90, 2) + 0.3 * clouds(x / 60, y / 40, 3)));
    else if (of == "ink" || of == "black")
      face = colour.lit(float(0.7 + 0.5 * clouds(x / 80, y / 80, 1)));
    else
      face = wallpaper(x, y, colour, 0.5);
    // The light's middle is 38% down the surface. A lower corner is at hypot(1, 1.24) = 1.59,
    // beyond 1.45 and fully in the dark tint; an upper corner, at 1.26, is not quite.
    const double dx = (x / size.width - 0.5) * 2, dy = (y / size.height - 0.38) * 2, far = std::hypot(dx, dy);
    const Ink light = mix(lamp, rgb(70, 52, 62), smooth(0.1, 1.45, far));
    const Ink out = face.lit(light).lit(1.5f);
    return Ink{1 - std::exp(-1.3f * out.r), 1 - std::exp(-1.3f * out.g), 1 - std::exp(-1.3f * out.b), 1};
  };
}

}  // namespace host
