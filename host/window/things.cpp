// Things that no emoji shows, put together from rounded bars.
#include <map>

#include "host/window/pieces.h"

namespace host {

namespace {

// The two points must differ, since thing() divides by the distance between them; even a round
// knob needs a short stretch.
struct Bar {  // from one point to another, in hundredths of the thing's place
  double ax, ay, bx, by, thick;
  const char* colour;
  double corner = 4;
};

// The order of the bars counts, as each is laid over those before it: the toggle's broad bone
// plate comes first, or it would hide its switch.
const std::map<std::string, std::vector<Bar>> THINGS = {
    {"chisel", {{46, 46, 86, 86, 15, "steel", 1}, {8, 8, 42, 42, 22, "oak", 9}, {42, 42, 49, 49, 20, "gold", 2}}},
    {"pliers",
     {{46, 44, 32, 10, 11, "steel"},
      {54, 44, 68, 10, 11, "steel"},
      {58, 40, 22, 96, 13, "red", 6},
      {42, 40, 78, 96, 13, "red", 6},
      {45, 42, 55, 42, 16, "steel", 8}}},
    {"spring",
     {{20, 24, 80, 12, 6, "iron"},
      {20, 42, 80, 30, 6, "iron"},
      {20, 60, 80, 48, 6, "iron"},
      {20, 78, 80, 66, 6, "iron"},
      {20, 6, 80, 12, 10, "steel", 5},
      {20, 24, 80, 30, 10, "steel", 5},
      {20, 42, 80, 48, 10, "steel", 5},
      {20, 60, 80, 66, 10, "steel", 5},
      {20, 78, 80, 84, 10, "steel", 5},
      {80, 84, 88, 94, 9, "steel", 4}}},
    {"pipe", {{8, 50, 92, 50, 30, "steel", 1}, {12, 50, 24, 50, 46, "iron", 3}, {76, 50, 88, 50, 46, "iron", 3}}},
    {"lever",
     {{26, 8, 26, 92, 28, "gold", 10},
      {26, 78, 26, 80, 8, "black"},
      {22, 38, 92, 38, 15, "brass", 7},
      {18, 38, 34, 38, 22, "gold", 11}}},
    {"spinner",
     {{50, 50, 50, 10, 9, "steel"},
      {50, 50, 15, 70, 9, "steel"},
      {50, 50, 85, 70, 9, "steel"},
      {43, 50, 57, 50, 30, "iron", 15},
      {46, 10, 54, 10, 18, "brass", 9},
      {11, 72, 19, 72, 18, "brass", 9},
      {81, 72, 89, 72, 18, "brass", 9}}},
    {"ripper",
     {{50, 50, 80, 20, 6, "steel"},
      {80, 20, 96, 4, 5, "steel", 1},
      {78, 22, 90, 24, 5, "steel"},
      {88, 24, 92, 24, 9, "red"},
      {6, 94, 50, 50, 17, "red", 8}}},
    {"stick", {{12, 88, 88, 12, 10, "oak"}, {6, 94, 18, 82, 15, "wine", 3}, {80, 20, 92, 8, 13, "brass", 3}}},
    {"toggle", {{50, 6, 50, 94, 58, "bone", 6}, {50, 34, 50, 66, 20, "black", 4}, {50, 56, 50, 26, 13, "steel", 5}}},
    {"table",
     {{20, 34, 14, 94, 8, "oak", 2},
      {80, 34, 86, 94, 8, "oak", 2},
      {14, 36, 86, 36, 12, "oak", 2},
      {3, 25, 97, 25, 11, "sand", 3}}},
    {"clay", {{26, 16, 26, 84, 20, "red", 6}, {50, 16, 50, 84, 20, "gold", 6}, {74, 16, 74, 84, 20, "teal", 6}}},
    {"hairpin",
     {{34, 10, 34, 92, 9, "steel", 4},
      {62, 10, 62, 28, 9, "steel", 4},
      {62, 28, 72, 38, 9, "steel", 4},
      {72, 38, 62, 50, 9, "steel", 4},
      {62, 50, 72, 62, 9, "steel", 4},
      {72, 62, 70, 84, 9, "steel", 4},
      {36, 8, 60, 8, 10, "steel", 5}}},
    {"hexkey", {{24, 12, 24, 82, 15, "steel", 2}, {24, 82, 90, 82, 15, "steel", 2}}},
    {"tube", {{50, 28, 50, 92, 76, "bone", 8}, {14, 90, 86, 90, 10, "sand", 2}, {50, 6, 50, 24, 22, "red", 4}}},
};

// Steel and brass have fixed values here; other names are looked up and brightened by 1.25. An
// unknown name doesn't fail but starts from white.
Ink colour_of(const std::string& name) {
  if (name == "steel") return rgb(168, 176, 188);
  if (name == "brass") return rgb(226, 180, 92);
  return colour_named(name).value_or(rgb(255, 255, 255)).lit(1.25f);
}

}  // namespace

// Empty for an unknown name. The place is a centred square on the shorter side, so both sides must
// be above zero: 200 by 100 gives unit 1, left 50 and top 0. The brush refers to the bars inside
// THINGS, which must therefore stay unchanged as long as brushes are in use; the rest it copies.
std::optional<Brush> thing(const std::string& name, scene::Size size, double pixel) {
  const auto known = THINGS.find(name);
  if (known == THINGS.end()) return {};
  const double unit = std::min(size.width, size.height) / 100;
  const double left = (size.width - 100 * unit) / 2, top = (size.height - 100 * unit) / 2;
  return [=, &bars = known->second](double x, double y) {
    // The soft edge is turned from pixels into hundredths, so it looks equally wide at every size:
    // pixel 1 at unit 0.5 gives 1.5.
    const double u = (x - left) / unit, v = (y - top) / unit, soft = pixel / unit * 0.75;
    Ink ink;
    for (const Bar& bar : bars) {
      const double dx = bar.bx - bar.ax, dy = bar.by - bar.ay, length = std::hypot(dx, dy);
      const double mx = u - (bar.ax + bar.bx) / 2, my = v - (bar.ay + bar.by) / 2;
      const double along = (mx * dx + my * dy) / length, across = (my * dx - mx * dy) / length;
      // A bar reaches past both points by its corner: the toggle's plate runs from 6 to 94 with
      // corner 6 and so fills 0 to 100. The rounding itself is capped at half the thickness, 3 for
      // a bar of thickness 6.
      const double out =
          box(along, across, length / 2 + bar.corner, bar.thick / 2, std::min(bar.corner, bar.thick / 2));
      if (out > soft) continue;
      // Runs from about -0.5 at one long edge to 0.5 at the other. For a bar drawn downwards,
      // across grows to the left, so the sign is flipped to keep the left edge bright. Without the
      // bell's gleam, the light falls from 1.17 at -0.5 to 0.42 at 0.5.
      const double side = across / bar.thick * (std::abs(dx) > dy ? 1 : -1);  // lit from above and from the left
      Ink face =
          colour_of(bar.colour).lit(float(1.02 - 0.75 * side - 0.9 * side * side + 0.35 * bell(side + 0.2, 0.1)));
      // Darkens a rim about 1.6 hundredths wide, which sets bars of the same colour apart where
      // they cross.
      face = mix(face, face.lit(0.3f), 0.85 * smooth(-1.6 - soft, -1.6 + soft, out));
      ink = ink.under(face * float(smooth(soft, -soft, out)));
    }
    return ink;
  };
}

}  // namespace host
