#pragma once  // Where a scene takes place: rooms in perspective, the world outside, and what a close look shows.
#include <optional>
#include <string>
#include <vector>

#include "host/window/image.h"

namespace host {

using Brush = std::function<Ink(double x, double y)>;

using Terms = std::vector<std::string>;  // of a look
bool has(const Terms&, const std::string& word);
std::optional<Ink> colour_named(const std::string&);  // plum, oak, moss ...

// Painted in scene coordinates, as wide as the view in wide-screen mode. Nothing when the words name none.
std::optional<Brush> backdrop(const Terms&);
// The light in which things stand before a backdrop or such a surface.
constexpr Ink DAYLIGHT = {1, 1, 1, 1};
Ink light_in(const Terms&);
// A surface from near by, of the given size, with light from above: "close:oak", "close:stone" ...
std::optional<Brush> close_look(const Terms&, scene::Size);

// What they are made of. `fine`: how much of it one unit of the picture shows.
Ink blocks(double x, double y, Ink colour, double fine, double width = 84, double height = 38);  // of stone
// What stands between a painted place and the eye: soft highlights, darker corners, and a little grain against banding.
Ink finish(Ink, double x, double y, double dark = 1);

}  // namespace host
