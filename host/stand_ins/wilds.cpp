// Far from the hotel's lamps: mountains, a lake, a meadow, a cave, and the mist between the worlds.
#include "host/stand_ins/backdrops.h"
#include "host/stand_ins/outside.h"

namespace host {

namespace {

// The fold at a noise of one half gives each crest its sharp edge. The four weights add up to 1,
// so the sum stays within 0 and 1 as long as noise() does; mountains() needs that to keep its
// peaks within a row's height.
double ridges(double x, double y, int seed) {  // noise with sharp crests
  const auto crest = [&](double scale, int n) { return 1 - std::abs(2 * noise(x * scale, y * scale, seed + n) - 1); };
  return 0.6 * crest(1, 0) + 0.26 * crest(2.3, 1) + 0.1 * crest(5.1, 2) + 0.04 * crest(12, 3);
}

Ink firs(Ink behind, double x, double y, double foot, double height, Ink colour, int seed) {
  if (y < foot - height) return behind;
  const double width = height * 0.26;
  // A closed band of 0.12 of the height runs along the foot. Above it a tree reaches at most 0.88
  // * 0.29 = 0.255 of the height to each side, less than the spacing of 0.26, so one neighbour on
  // either side is enough.
  double cover = smooth(-1, 1, y - foot + height * 0.12);
  for (int tree = int(std::floor(x / width)) - 1, last = tree + 2; tree <= last; ++tree) {
    const double down = y - foot + height * (0.5 + 0.5 * chance(tree, seed)),
                 half = down * (0.2 + 0.09 * repeat(down, height / 9) / (height / 9));
    cover = std::max(cover, smooth(0.7, -0.7, std::abs(x - (tree + chance(tree, seed, 1)) * width) - half));
  }
  return mix(behind, colour.lit(float(0.8 + 0.4 * noise(x / 5, y / 3, seed))), cover);
}

Ink far_shore(double x, double y, double foot, bool day) {
  const Ink land = mountains(sky(x, y, day), x, y, foot, day);
  return firs(land, x, y, foot, 30 + 70 * smooth(120, 640, std::abs(x - 512)), day ? rgb(44, 84, 62) : rgb(20, 32, 48),
              3);
}

// Boulders: `shade` is 0 in the cracks between them, and brightest where they face upwards.
double rock(double x, double y, int seed) {
  // The y shift is taken at the x already moved, so swapping the two changes every boulder.
  x += 0.5 * noise(x * 1.5, y * 1.5, seed), y += 0.4 * noise(x * 1.5, y * 1.5, seed + 1);
  double nearest = 9, second = 9, face = 0;
  for (int row = int(std::floor(y)) - 1; row <= int(std::floor(y)) + 1; ++row)
    for (int column = int(std::floor(x)) - 1; column <= int(std::floor(x)) + 1; ++column) {
      const double dx = x - column - chance(column, row, seed), dy = y - row - chance(column, row, seed + 1),
                   far = std::sqrt(dx * dx + dy * dy);
      // This has to come before `nearest` changes, for the old nearest becomes the second.
      // Distances of 0.5, 0.3 and 0.4 leave 0.3 as nearest and 0.4 as second.
      second = std::min(second, std::max(nearest, far));
      if (far < nearest) nearest = far, face = 0.62 + 0.3 * chance(column, row, 5) - 0.42 * dy;
    }
  // Where two points are equally far the difference is 0 and the face keeps 0.4 of its light; from
  // 0.16 on it has all of it.
  return (face + 0.5 * (clouds(x * 5, y * 7, seed) - 0.5)) * mix(0.4, 1, smooth(0, 0.16, second - nearest));
}

}  // namespace

Ink sky(double x, double y, bool day) {
  if (!day) return night_sky(x, y);
  const double cloud = smooth(0.48, 0.78, clouds(x / 240, y / 74, 21));
  const Ink blue = mix(rgb(84, 146, 250), rgb(290, 310, 330), clamp01(y / 420));
  // The sun's glow is centred on x 760, and lake() lays its glitter under the same x: move both
  // together.
  return mix(blue, rgb(430, 420, 400), cloud * 0.8) +
         Ink{1, 0.85f, 0.5f, 0} * float(0.7 * bell(std::hypot(x - 760, y - 90), 150));
}

Ink mountains(Ink out, double x, double y, double foot, bool day) {
  const Ink haze = day ? rgb(190, 214, 250) : rgb(70, 66, 108), stone = day ? rgb(92, 110, 140) : rgb(34, 36, 66),
            snow = day ? rgb(420, 420, 430) : rgb(164, 170, 214);
  for (int row = 0; row < 3; ++row) {  // from far away to near
    const double height = 270 - 80 * row, width = 300 - 30 * row;
    if (y < foot - height) continue;
    // With the second coordinate fixed the crest line depends on x alone. For a foot of 350 the
    // farthest row's tops lie between y 80 and 282.
    const double top = foot - height * (0.25 + 0.75 * ridges(x / width + 3 * row, 0.5, 40 + 7 * row));
    if (y < top - 1) continue;
    const double u = (x + 30 * noise(x / 60, y / 40, row)) / 90, v = y / 150, gully = ridges(u, v, row),
                 slope = std::clamp((gully - ridges(u + 0.07, v, row)) * 7, -0.5, 0.5);
    // The nearest row gets no snow. On the others it reaches further down in the gullies: at a
    // ridge value of 0.2 the snow line is 28 lower than at 0.6.
    const double white = row == 2 ? 0 : smooth(14, -14, y - (foot - 158 + 22 * row) - 70 * (0.6 - gully));
    const Ink face = mix(stone, snow, white).lit(float(0.86 + 0.5 * slope));
    // Farther rows are paler, at 0.3, 0.18 and 0.06 of haze, and each takes up to 0.5 more towards
    // its foot.
    out = mix(out, mix(face, haze, (0.3 - 0.12 * row) + 0.5 * smooth(foot - height * 0.6, foot + 20, y)),
              smooth(top - 1, top + 1, y));
  }
  return out;
}

Ink lake(double x, double y, bool day) {
  constexpr double FAR = 350;
  const double shore = 520 - 0.00016 * (x - 512) * (x - 512) + 26 * (clouds(x / 110, 3, 2) - 0.5);
  // Returning here also keeps `depth` below from going negative, which its square root couldn't
  // take.
  if (y < FAR) return finish(far_shore(x, y, FAR, day).lit(1.2f), x, y, 0.8);
  Ink out;
  if (y < shore + 4) {
    // The square root crowds the ripples together at the far side and spreads them towards the
    // viewer.
    const double depth = (y - FAR) / 170, wave = noise(x / (24 + 60 * depth), 60 * std::sqrt(depth), 4) - 0.5;
    // The reflection is the far shore drawn again upside down and squeezed: without a wave, y 450
    // shows what stands at y 199. The waves shift it more the nearer they are.
    out = far_shore(x + wave * (4 + 26 * depth), FAR - (y - FAR) * 1.5 + wave * 12 * depth - 1, FAR, day);
    out = mix(out, day ? rgb(50, 116, 140) : rgb(22, 44, 74), 0.35 + 0.2 * depth).lit(float(1 + 0.3 * wave));
    out = out + rgb(220, 220, 240) * float(0.7 * bell(x - 760, 24 + 50 * depth) * smooth(0.05, 0.4, wave));
  }
  // Water and bank are both worked out within 4 of the shore line, so that they can blend there.
  if (y > shore - 4) {
    const Ink pebbles = rgb(140, 130, 116).lit(float(rock(x / 15, y / 6, 3))),
              bank = mix(pebbles, ground(x, y, 330, rgb(70, 104, 52), rgb(92, 116, 70), 3),
                         smooth(14, 44, y - shore + 40 * (clouds(x / 40, y / 14, 6) - 0.5)));
    out = mix(out, bank.lit(day ? rgb(380, 370, 320) : rgb(170, 190, 250)), smooth(-4, 4, y - shore));
  }
  return finish(out.lit(1.2f), x, y, 0.8);
}

Ink cave(double x, double y) {
  const double dx = x - 512, foot = 430 + 0.0004 * dx * dx + 24 * (clouds(x / 70, 1, 3) - 0.5);
  // Dividing by this makes the stones up to 2.1 times as large towards the sides, as if the walls
  // came closer.
  const double near = 1 + 1.1 * smooth(100, 800, std::hypot(dx, (y - 300) * 1.5));
  Ink out = rgb(104, 112, 116).lit(float(rock(dx / near / 62, (y - 300) / near / 50, 11)));
  if (y > foot - 6) {
    // Perspective with its horizon at y 260. The floor starts well below that, so `t` stays above
    // 0 for the divisions.
    const double t = (y - 260) / 170;
    const Ink floor = rgb(112, 110, 104).lit(float(0.35 + 0.65 * rock(dx / t / 110, 9 / t, 17)));
    out = mix(out, floor, smooth(-6, 6, y - foot));
  }
  out = out.lit(float(1 - 0.5 * bell(y - foot, 30)));
  const int drip = int(std::floor(x / 58));  // stones that hang from the roof
  // Multiplying two chances makes long stones rare. `across` runs from -1 to 1, which keeps the
  // base of the power below from going negative.
  const double across = (repeat(x, 58) - 29) / 29, length = (30 + 130 * chance(drip, 2) * chance(drip, 3)) * near;
  const double tip = 24 + length * std::pow(1 - std::abs(across), 1.8) + 12 * noise(x / 9, y / 30, 5);
  out = mix(out, rgb(66, 72, 80).lit(float(0.6 + 0.5 * clouds(x / 5, y / 40, 2) - 0.3 * across)),
            smooth(1.5, -1.5, y - tip));
  // The shaft leans left and widens on its way down: its middle is at x 572 for y 0 and at x 492
  // for y 400. It is added after the dimming, which would otherwise swallow it.
  const double shaft = bell(dx - 60 + 0.2 * y, 90 + 0.22 * y) * (0.7 + 0.3 * noise((dx + 0.2 * y) / 22, 1, 4));
  out = out.lit(rgb(190, 226, 240)).lit(float(0.5 + 1.2 * bell(std::hypot(dx, (y - 400) * 1.3), 400)));
  return finish(out + rgb(120, 190, 210) * float(0.24 * shaft * smooth(640, 200, y)), x, y, 0.9);
}

Ink mist(double x, double y) {
  const double dx = x - 512, glow = bell(std::hypot(dx, (y - 300) * 1.4), 380);
  Ink out = mix(rgb(34, 38, 72), rgb(214, 220, 262), glow).lit(float(0.75 + 0.5 * clouds(x / 260, y / 130, 3)));
  if (y > 400) {
    const double t = (y - 260) / 170;
    out = mix(out, blocks(dx / t, 620 / t, rgb(96, 100, 134), 1 / t, 110, 74), smooth(420, 680, y) * 0.8);
  }
  for (int row = 0; row < 4; ++row) {  // banks of it, one before the other
    // Each bank starts about 85 below the last and fades out some 130 below its own top, so
    // neighbours overlap; the puffs make its edge uneven.
    const double puff = clouds(x / (110 + 50 * row) + 9 * row, y / (44 + 16 * row), 8 + row),
                 down = y - 330 - 85 * row + 130 * (puff - 0.5);
    out = mix(out, mix(rgb(110, 116, 166), rgb(236, 236, 270), glow * 0.7 + 0.3 * puff),
              smooth(-16, 20, down) * smooth(130, 10, down) * (0.62 - 0.1 * row));
  }
  return finish(out, x, y, 0.85);
}

}  // namespace host
