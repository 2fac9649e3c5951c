/*
 * Computes the colour of one point of an outdoor scene from its coordinates, so that points can be
 * painted in whatever order. A scene begins with its backdrop and lays trees, ground, buildings or
 * haze over it from back to front; a later mix hides what came before, so the order of the lines
 * is the depth of the picture. Many shapes are signed distances, negative inside, which `smooth`
 * turns into soft edges. y grows downwards. The state kept between points is the pair of bare
 * trees in `hotel`, built on first use.
 */
#include "host/stand_ins/outside.h"

#include "host/stand_ins/backdrops.h"

namespace host {

namespace {

constexpr double DEPTH = 620;  // of the scene, as in the rooms

double stars(double x, double y) {
  const int cx = int(std::floor(x / 13)), cy = int(std::floor(y / 13));
  if (chance(cx, cy, 3) < 0.8) return 0;
  const double sx = (cx + 0.2 + 0.6 * chance(cx, cy, 1)) * 13, sy = (cy + 0.2 + 0.6 * chance(cx, cy, 2)) * 13;
  return bell(std::hypot(x - sx, y - sy), 0.7 + chance(cx, cy, 4)) * chance(cx, cy, 5);
}

// Three noises, coarse to fine, shape the tops: with a foot of 500 and a height of 100 they lie
// between 445 and 377. Everything below the tops is filled, even beneath the foot, so callers have
// to paint the ground afterwards.
Ink trees(Ink behind, double x, double y, double foot, double height, Ink colour, int seed) {  // a row of round tops
  const double top = foot - height * (0.55 + 0.45 * noise(x / (height * 0.7), 0.5, seed) +
                                      0.16 * noise(x / (height * 0.13), 0.5, seed + 1) +
                                      0.07 * noise(x / (height * 0.04), y / 9, seed + 2));
  const double leaf = 0.75 + 0.5 * clouds(x / (height * 0.12), y / (height * 0.1), seed + 3) +
                      0.25 * smooth(top + height * 0.4, top, y);
  return mix(behind, colour.lit(float(leaf)), smooth(top - 1, top + 1.5, y));
}

}  // namespace

// Clouds dim the stars, to 0.3 of their light where they are thickest. The stars and the moon's
// glow are added with zero alpha, so only the colour rises, and the disc comes last to cover the
// stars behind it.
Ink night_sky(double x, double y, scene::Point moon_at, double radius) {
  const Ink sky = mix(rgb(14, 16, 40), rgb(66, 54, 96), clamp01(y / 430));
  const double cloud = smooth(0.45, 0.85, clouds(x / 210, y / 70, 21)) * 0.35;
  const double moon = std::hypot(x - moon_at.x, y - moon_at.y);
  const double sea = 0.82 + 0.3 * clouds(x / 16, y / 16, 31);
  Ink out = mix(sky, rgb(120, 110, 150), cloud) + Ink{1, 0.97f, 0.9f, 0} * float(stars(x, y) * (1 - 2 * cloud));
  out = out + Ink{0.42f, 0.42f, 0.52f, 0} * float(0.8 * bell(moon, 112 + radius) + 0.5 * bell(moon, 22 + radius));
  return mix(out, rgb(245, 238, 214).lit(float(sea)), smooth(radius + 0.5, radius - 1, moon));
}

// Casts the point onto a flat plane: u runs sideways, z away from the viewer. At 440 below the
// horizon t is 2.6, so x = 772 gives u = 100 and z = 238; at half that depth t is 1.3 and both
// double. The floor of 0.03 keeps the divisions finite at the horizon and above it.
Ink ground(double x, double y, double horizon, Ink near, Ink far, int seed) {
  const double depth = (y - horizon) / 440, t = std::max(0.03, depth * 2.6), u = (x - 512) / t, z = DEPTH / t,
               fine = 1 / t;
  // `fine` grows with the distance, as one step on the picture spans more ground. Detail too small
  // to be drawn there would turn into grain, so blades fade out by 3 and tufts by 9; the last term
  // of the light makes up for the brightness lost with them.
  const double tufts = clouds(u / 26, z / 26, seed) * smooth(9, 2, fine),
               blades = noise(u / 2.2, z / 9, seed + 4) * smooth(3, 0.7, fine);
  const double patches = clouds(u / 170, z / 170, seed + 1), lit = 0.4 + 0.55 * patches + 0.35 * tufts + 0.3 * blades;
  return mix(far, near, smooth(0, 0.9, depth)).lit(float(lit + 0.3 * smooth(3, 9, fine)));
}

// What garden and meadow share, before `finish`, so that the garden can still set its hedge on it.
static Ink lawn_and_path(double x, double y, bool day) {
  constexpr double HORIZON = 372;
  Ink out = mix(rgb(40, 44, 92), rgb(196, 124, 116), smooth(40, HORIZON + 10, y));
  const double cloud = smooth(0.5, 0.8, clouds(x / 260, y / 50, 12));
  out = mix(out, mix(rgb(90, 74, 118), rgb(244, 176, 132), smooth(120, 340, y)), cloud * 0.6);
  out = out + rgb(255, 186, 120) * float(0.55 * bell(std::hypot(x - 300, (y - 350) * 1.5), 240));
  // By day this replaces all that was painted so far; the dusk above counts only when `day` is
  // false.
  if (day) out = mountains(sky(x, y, true), x, y, HORIZON, true);
  out = trees(out, x, y, HORIZON + 6, 120, day ? rgb(104, 146, 120) : rgb(84, 76, 104), 1);
  out = trees(out, x, y, HORIZON + 12, 92, day ? rgb(70, 118, 66) : rgb(52, 62, 72), 5);
  if (y > HORIZON) {
    // depth is 0 at the horizon and 1 at y = 768. The path's half width grows from 24 to 234, and
    // its bend dies out towards the viewer. At depth 0.5 the middle lies at about 547 and the half
    // width is 129.
    const double depth = (y - HORIZON) / 396, middle = 512 + 70 * std::sin(depth * 3.2) * (1 - depth);
    const double path = 24 + 210 * depth, from = std::abs(x - middle) - path;
    Ink lawn = ground(x, y, HORIZON, rgb(58, 88, 44), rgb(84, 100, 66), 3);
    // The divisors grow with depth, so that near stones are larger than far ones.
    const double stones = noise(x / (1 + 5 * depth), y / (1 + 3 * depth), 8);
    const Ink gravel = rgb(172, 146, 118).lit(float(0.6 + 0.5 * stones + 0.2 * clouds(x / 50, y / 20, 9)));
    // Shifts the path's edge by up to 3 units far away and 23 close by, so that grass and gravel
    // interlock.
    const double ragged = (clouds(x / (3 + 22 * depth), y / (2 + 12 * depth), 6) - 0.5) * (6 + 40 * depth);
    lawn = mix(lawn, gravel, smooth(2 + 4 * depth, -2 - 4 * depth, from + ragged));
    // The rgb here is light, not paint: components above 255 brighten the lawn.
    out = mix(out, lawn.lit(day ? rgb(400, 410, 320) : rgb(255, 218, 206)), smooth(0, 5, y - HORIZON));
  }
  return out;
}

Ink meadow(double x, double y, bool day) { return finish(lawn_and_path(x, y, day).lit(1.15f), x, y, day ? 0.6 : 0.85); }

Ink garden(double x, double y, bool day) {
  Ink out = lawn_and_path(x, y, day);
  // A clipped hedge on both sides, which comes nearer with the path.
  const double side = (std::abs(x - 512) - 150) / 360, top = 346 - 190 * side, foot = 392 + 250 * std::max(0.0, side);
  // `side` is 0 at 150 units from the middle and about 1 at the picture's left and right ends,
  // where the hedge reaches from about 156 down to 642. Its foot stays at least 46 below its top,
  // so the division in the shading is sound.
  if (side > 0 && y < foot) {
    const double leaf = 0.55 + 0.8 * clouds(x / (5 + 9 * side), y / (5 + 9 * side), 17);
    const Ink hedge =
        (day ? rgb(70, 122, 56) : rgb(46, 72, 44)).lit(float(leaf * mix(1.25, 0.5, (y - top) / (foot - top))));
    // The noise roughens the clipped top, and the last factor fades in the end that faces the
    // path.
    out = mix(out, hedge, smooth(-2, 2, y - top + 5 * (clouds(x / 7, y / 7, 18) - 0.5)) * smooth(0, 0.06, side));
  }
  return finish(out.lit(1.15f), x, y, day ? 0.6 : 0.85);
}

// Paints five rows of trees, each with its moss, trunks, leaves and haze, over a bright glade.
Ink forest(double x, double y) {
  const double glade = std::hypot((x - 540) / 420, (y - 250) / 300);
  Ink out = mix(rgb(176, 204, 168), rgb(44, 74, 72), smooth(0.05, 1.1, glade));
  for (int row = 0; row < 5; ++row) {  // from far away to near
    // `near` goes from 0 to 1 in quarters; squared, it spreads the near rows further apart. Strips
    // for the trunks widen from 60 to 210 units and the feet sink from about 372 to 502.
    const double near = row / 4.0, width = 60 + 150 * near * near,
                 foot = 372 + 130 * near * near + 6 * noise(x / 30, row, 2);
    const Ink colour = mix(rgb(112, 144, 126), rgb(24, 26, 24), std::pow(near, 0.7));
    if (y > foot) {
      const Ink moss = ground(x, y, 366, rgb(40, 52, 28), rgb(112, 134, 92), 5);
      out = mix(out, moss, smooth(0, 14, y - foot));
    }
    const int tree = int(std::floor(x / width));
    // The neighbouring strips count too, since a trunk may stand close to its strip's border and
    // bend or bulge across it.
    for (int t = tree - 1; t <= tree + 1; ++t) {
      // Drops the trunks near x = 530 to keep the glade open, within 60 units in the farthest row
      // and 270 in the nearest. The chance depends on tree and row alone, so every point agrees on
      // where a trunk stands.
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
    // The lower edge of the leaves, which hang up to 80 units deeper towards the sides, so that
    // the glade opens like a window.
    const double leaves = 70 + 60 * near * near + 120 * near * clouds(x / (46 + 90 * near), row, 7) +
                          34 * noise(x / (7 + 9 * near), y / 12, 8) + 80 * smooth(200, 620, std::abs(x - 530));
    out = mix(out, colour.lit(float(0.7 + 0.9 * clouds(x / (9 + 8 * near), y / (9 + 8 * near), row))),
              smooth(leaves, leaves - 12, y) * (0.5 + 0.5 * near));
    // Haze is laid on after each row and tints whatever is already there. A far row gathers the
    // haze of the nearer ones as well, which pushes it back.
    out =
        mix(out, rgb(150, 186, 160), 0.13 * (1 - near) + 0.16 * bell(y - foot, 40) * clouds(x / 170, y / 40, row + 3));
  }
  // The noise is constant along x - 0.55 * y, which slants the rays to the right on their way
  // down. The cube leaves only the strong ones: 0.5 becomes 0.125.
  const double ray = std::pow(noise((x - 0.55 * y) / 46, 0.5, 9), 3.0) * smooth(620, 100, y) * smooth(0.9, 0.2, glade);
  return finish(out + rgb(220, 230, 160) * float(0.3 * ray), x, y, 0.95);
}

Ink roof(double x, double y, bool day) {
  // Below 440 the slates cover everything, so the sky isn't computed there.
  Ink out = y < 440 ? mountains(sky(x, y, day), x, y, 420, day) : Ink{};
  const Ink sun = day ? rgb(420, 390, 310) : DAYLIGHT;
  constexpr double EDGE = 424;
  if (y > EDGE) {
    // z is negative so that the rows count up towards the viewer, from about -40.5 at the edge to
    // -12.6 at y = 768.
    const double depth = (y - EDGE) / 344, t = 0.9 + 2 * depth, u = (x - 512) / t / 34, z = -DEPTH / t / 17;  // slates
    // Odd rows are shifted by half a slate. The test of the lowest bit holds for negative rows
    // too, where a remainder would give -1.
    const int row = int(std::floor(z)), slate = int(std::floor(u + (row & 1) * 0.5));
    // `lip` is positive past the slate's rounded lower end: from 0.86 of its length in the middle,
    // but already from 0.585 at its sides.
    const double lx = u + (row & 1) * 0.5 - slate - 0.5, lz = z - row, lip = lz - 0.86 + 1.1 * lx * lx;
    const double face = 0.6 + 0.55 * chance(slate, row) + 0.5 * (clouds(x / 9, y / 7, 4) - 0.5) + 0.25 * lz;
    const double gap = (1 - 0.7 * smooth(0, 0.1, lip)) * (1 - 0.6 * smooth(0.45, 0.5, std::abs(lx)));
    out = rgb(74, 80, 110).lit(sun).lit(float(face * gap));
    out = out + rgb(130, 140, 190) * float(0.12 * bell(x - 760, 240) * smooth(0.7, 0, depth));
  }
  const double wall = y - (EDGE - 34);  // the parapet, with posts
  // Posts stand at 512 and at each 256 units from there, 42 wide and 22 higher than the wall
  // between them.
  const bool post = std::abs(repeat(x - 512 + 128, 256) - 128) < 21;
  if (wall > (post ? -22 : 0) && y < EDGE + 10) {
    const double ledge = wall - (post ? -22 : 0);
    out = blocks(x, y, rgb(86, 84, 110).lit(sun), 1, 60, 20).lit(ledge < 7 ? 1.6f : post ? 0.95f : 0.75f);
  }
  return finish(out.lit(1.2f), x, y, 0.9);
}

// ---- The hotel on its hill, as one sees it from the gate

namespace {

struct Wing {
  double x, half, eaves, ridge, top;  // top: half of its roof's width there, 0 for a spire
  bool pointed() const { return top == 0; }
};
// The order matters: each wing is painted over those before it.
constexpr Wing HOTEL[] = {  // from the back
    {318, 118, 384, 326, 76}, {716, 118, 384, 326, 76}, {512, 150, 352, 280, 96},
    {640, 40, 306, 212, 0},   {372, 33, 344, 262, 0},   {512, 40, 330, 262, 0}};
constexpr double HOTEL_FOOT = 520, WINDOW_WIDTH = 42, STOREY = 62;

// dx is measured from the wing's middle. The wall is painted first, then windows replace it, and
// their glow is added at the end so that it falls on siding and frames alike.
Ink hotel_wall(const Wing& wing, double dx, double y) {
  const double siding = 0.86 + 0.14 * smooth(0, 2.5, repeat(y, 8)),
               worn = 0.8 + 0.4 * clouds(dx / 30 + wing.x, y / 18, 5);
  Ink wall = rgb(92, 86, 116).lit(float(siding * worn * (0.62 + 0.3 * dx / wing.half)));
  if (wing.half - std::abs(dx) < 5) wall = rgb(134, 126, 156).lit(dx < 0 ? 0.55f : 0.95f);
  const double below = y - wing.eaves, storey = std::floor((below - 8) / STOREY);
  if (repeat(below - 4, STOREY) < 4) wall = rgb(140, 132, 160).lit(0.8f);
  // Whole columns only, centred on the wing: with a half width of 150, floor(290 / 42) gives 6,
  // and `left` is then dx + 126. A narrow tower still gets one.
  const double columns = std::max(1.0, std::floor((2 * wing.half - 10) / WINDOW_WIDTH)),
               left = dx + columns * WINDOW_WIDTH / 2;
  Ink shine = {0, 0, 0, 0};
  // The cells around the point's own are visited as well, because a lit window's glow reaches into
  // them.
  for (double c = std::floor(left / WINDOW_WIDTH) - 1; c <= std::floor(left / WINDOW_WIDTH) + 1; ++c)
    for (double s = storey - 1; s <= storey + 1; ++s) {
      const double wx = left - (c + 0.5) * WINDOW_WIDTH, wy = below - 8 - (s + 0.52) * STOREY;
      // No window outside the columns, above the first storey or in a storey that would end below
      // the foot. With eaves at 352 there is room for two storeys.
      if (c < 0 || c >= columns || s < 0 || wing.eaves + 8 + (s + 1) * STOREY > HOTEL_FOOT + 12) continue;
      const bool lit = chance(int(c), int(s), int(wing.x)) < 0.56;
      // Distance from the pane: a round arch above wy = -10, a box 20 wide below it that ends at
      // 19. Up to 3 units outside is the frame.
      const double arch = wy < -10 ? std::hypot(wx, (wy + 10) * 0.8) - 10 : std::max(std::abs(wx) - 10, wy - 19);
      if (lit) shine = shine + rgb(255, 168, 84) * float(0.42 * bell(std::hypot(wx, wy * 0.7), 17));
      if (arch > 3) continue;
      if (arch > 0) {
        wall = rgb(150, 142, 168).lit(0.85f);
        continue;
      }
      const double bars = std::max(smooth(1.5, 0.6, std::abs(wx)), smooth(1.5, 0.6, std::abs(wy + 4))),
                   veil = 0.75 + 0.4 * clouds(wx / 5 + 3 * c, wy / 16, int(s));
      wall = (lit ? rgb(255, 196, 104).lit(float((1.15 + 0.8 * bell(wy - 6, 18)) * veil))
                  : rgb(26, 30, 56).lit(float(1 + 0.5 * (wx - wy) / 30)))
                 .lit(float(1 - 0.75 * bars));
      // The pane is bright already, so the glow gathered up to here, its own included, is dropped.
      if (lit) shine = {0, 0, 0, 0};
    }
  return wall + shine;
}

// A spire is shaded across its width at this height, held at 8 or more to keep the division finite
// at the tip; a broad roof is shaded across the whole wing.
Ink hotel_roof(const Wing& wing, double dx, double y, double width) {
  const int row = int(std::floor(y / 7));
  const double slate = chance(int(std::floor((dx + (row & 1) * 5) / 10)), row, int(wing.x)),
               lip = smooth(0, 1.6, repeat(y, 7));
  const double side = wing.pointed() ? 0.75 + 0.75 * dx / std::max(8.0, width) : 0.8 + 0.35 * dx / wing.half;
  return rgb(60, 62, 96).lit(float((0.7 + 0.4 * slate) * (0.6 + 0.4 * lip) * side)) +
         rgb(150, 150, 190) * float(0.5 * smooth(3, 0.5, width - dx));
}

// A bare tree: each branch ends in two thinner ones, which follow it in the list.
struct Branch {
  scene::Point from, to;
  double reach;  // of all that grows on it, from where it begins
  size_t next;   // the first that doesn't grow on it
};
using Tree = std::vector<Branch>;

// Appends a branch and then all that grows on it, so a branch and its offshoots fill one unbroken
// stretch of the list. Depth 9 makes 511 branches.
void grow(Tree& tree, scene::Point from, double angle, double length, int depth, int seed) {
  if (depth == 0) return;
  // An index, since push_back in the calls below may move the list and leave a reference dangling.
  const size_t own = tree.size();
  const scene::Point to = {from.x + std::cos(angle) * length, from.y - std::sin(angle) * length};
  tree.push_back({from, to, length, 0});
  for (const int side : {-1, 1}) {
    const double turn = side * (0.22 + 0.42 * chance(seed, depth, side)),
                 share = 0.66 + 0.16 * chance(seed, depth, 5 + side);
    // Doubling the seed, plus one for the second side, gives both children different ones: 6 leads
    // to 12 and 13.
    grow(tree, to, angle + turn, length * share, depth - 1, seed * 2 + (side > 0));
  }
  tree[own].next = tree.size();
  // Branches are straight, so the farthest point from the start is always an end.
  for (size_t i = own + 1; i < tree.size(); ++i)
    tree[own].reach = std::max(tree[own].reach, std::hypot(tree[i].to.x - from.x, tree[i].to.y - from.y));
}

// Distance to the nearest bark, negative inside the wood, or 99 if no branch is near. When the
// point lies outside a branch's reach, `next` jumps over all its offshoots, which spares most
// points the walk through the list.
double distance(const Tree& tree, double x, double y) {
  double least = 99;
  for (size_t i = 0; i < tree.size();) {
    const auto& [from, to, reach, next] = tree[i];
    const double dx = x - from.x, dy = y - from.y, along_x = to.x - from.x, along_y = to.y - from.y;
    // The 12 allows for the wood's thickness, at most 136 * 0.085 = 11.6 for the trunks in
    // `hotel`. Thicker trees need a larger margin.
    const bool near = dx * dx + dy * dy < (reach + 12) * (reach + 12);
    i = near ? i + 1 : next;
    if (!near) continue;
    const double length = std::hypot(along_x, along_y), t = clamp01((dx * along_x + dy * along_y) / (length * length));
    // The thickness tapers from 0.085 to 0.06 of the length; a child 0.7 times as long begins
    // about as thick as its parent ends.
    least = std::min(least, std::hypot(dx - along_x * t, dy - along_y * t) - length * mix(0.085, 0.06, t));
  }
  return least;
}

Tree tree_at(scene::Point foot, double angle, double length, int seed) {
  Tree tree;
  grow(tree, foot, angle, length, 9, seed);
  return tree;
}

// The trunk spreads into its roots, which end at the ground.
double distance_with_roots(const Tree& tree, double x, double y) {
  const double up = tree[0].from.y - y, beside = std::abs(x - tree[0].from.x) / 30;
  // The roots are 26 units wide to each side at the ground and about 10 at a height of 11.
  const double roots = up > -10 && up < 60 ? 30 * beside - 26 * std::exp(-std::max(0.0, up) / 11) : 99;
  // The outer max cuts everything off below the ground, which dips 5 units under the trunk's
  // middle.
  return std::max(std::min(distance(tree, x, y), roots), -up - 5 * (1 - beside * beside));
}

}  // namespace

Ink hotel(double x, double y) {
  Ink out = night_sky(x, y, {760, 250}, 92);
  out = trees(out, x, y, 500, 110, rgb(44, 44, 78), 3);
  out = trees(out, x, y, 520, 84, rgb(30, 32, 58), 7);
  for (const Wing& wing : HOTEL) {
    const double dx = x - wing.x, up = clamp01((y - wing.ridge) / (wing.eaves - wing.ridge));
    // The power bends the roof's outline: halfway down, a spire has 0.39 of its spread, hollow
    // like a tent, and a broad roof 0.62, bulging.
    const double width = mix(wing.top, wing.half + 9, std::pow(up, wing.pointed() ? 1.35 : 0.7)),
                 body = std::abs(dx) - wing.half;
    if (wing.pointed() && y > wing.ridge - 22 && y < wing.ridge + 4)
      out = mix(out, rgb(40, 40, 66), smooth(1.6, 0.6, std::abs(dx)));
    if (y > wing.ridge && y < wing.eaves + 3)
      out = mix(out, hotel_roof(wing, dx, y, width), smooth(0.7, -0.7, std::abs(dx) - width));
    if (y > wing.eaves + 3 && y < HOTEL_FOOT) out = mix(out, hotel_wall(wing, dx, y), smooth(0.7, -0.7, body));
  }
  const double door = y < 488 ? std::hypot(x - 512, y - 488) - 15 : std::max(std::abs(x - 512) - 15, y - HOTEL_FOOT);
  if (door < 4)
    out =
        door > 0
            ? rgb(150, 142, 168)
            : rgb(255, 190, 100).lit(float(1.1 + 1.2 * bell(y - 500, 24) - 0.9 * smooth(1.4, 0.5, std::abs(x - 512))));
  // A flat parabola: the ground is at 514 in the middle and about 545 at x = 0.
  const double hill = HOTEL_FOOT - 6 + 0.00012 * (x - 512) * (x - 512);
  if (y > hill) {
    const double depth = (y - hill) / 250, middle = 512 + 26 * std::sin(depth * 5) * (1 - depth),
                 path = 20 + 190 * depth * depth + 60 * depth;
    const Ink lawn = ground(x, y, 430, rgb(40, 58, 66), rgb(52, 60, 92), 3);
    const Ink gravel = rgb(150, 136, 140)
                           .lit(float(0.5 + 0.45 * noise(x / (1 + 4 * depth), y / (1 + 2 * depth), 8) +
                                      0.25 * clouds(x / 40, y / 14, 9)));
    const double ragged = (clouds(x / 60, y / 18, 6) - 0.5) * (6 + 50 * depth), soft = 3 + 9 * depth;
    out =
        mix(out, mix(lawn, gravel, smooth(soft, -soft, std::abs(x - middle) - path + ragged)), smooth(0, 4, y - hill));
    out = out + rgb(255, 170, 90) * float(0.4 * bell(std::hypot((x - 512) / 2.2, y - 524), 24));
  }
  const double mist =
      clouds(x / 150, y / 26, 12) * bell(y - 532, 34) + 0.6 * clouds(x / 210 + 5, y / 30, 14) * bell(y - 600, 60);
  out = mix(out, rgb(132, 138, 186), clamp01(0.75 * mist));
  // Built on the first call and only read afterwards; the language makes this safe with several
  // threads. Growing them for each point would be far too slow.
  static const Tree left = tree_at({-66, 640}, 1.5, 128, 6), right = tree_at({1104, 640}, 1.66, 136, 4);
  // Each half of the picture measures only its own tree, so a branch that grew past x = 512 would
  // end there abruptly.
  out = mix(out, rgb(16, 14, 28), smooth(0.8, -0.8, distance_with_roots(x < 512 ? left : right, x, y)));
  return finish(out.lit(1.15f), x, y, 0.75);
}

Ink other_world(double x, double y) {  // a place between the worlds
  // The angle is twisted more the closer it is to the centre, by 4.7 radians there and by 1 at a
  // distance of 330, which winds the clouds into a spiral.
  const double dx = x - 512, dy = (y - 330) * 1.25, far = std::hypot(dx, dy),
               turn = std::atan2(dy, dx) + 420 / (far + 90);
  // Cosine and sine close the circle; the bare angle would show a seam where atan2 jumps.
  const double arm = clouds(3 + 2.2 * std::cos(turn) + far / 260, 3 + 2.2 * std::sin(turn) - far / 330, 6);
  Ink out = mix(rgb(20, 14, 52), rgb(124, 62, 176), smooth(0.35, 0.75, arm));
  out = mix(out, rgb(74, 190, 208), smooth(0.62, 0.9, arm) * 0.7) +
        rgb(255, 222, 255) * float(0.8 * bell(far, 62) + 0.3 * bell(far, 190));
  out = out + Ink{1, 0.95f, 1, 0} * float(stars(x, y));
  const double island = 500 + 26 * std::pow(std::abs(dx) / 380, 3.0) + 10 * clouds(x / 30, 1, 4),
               under = 700 - 0.0009 * dx * dx * (1 + clouds(x / 40, 2, 5));
  // The island begins at 500, so y - 380 is at least 120 and the perspective of its paving never
  // divides by zero.
  if (y > island && y < under + 200)
    out = mix(out, blocks(dx / ((y - 380) / 160), 6000 / (y - 380) * 12, rgb(104, 92, 138), 1, 90, 50),
              smooth(0, 4, y - island));
  return finish(out, x, y, 0.9);
}

}  // namespace host
