#pragma once  // The typewriter's three cubes. Each button turns two of them by a quarter; all have to stand upright.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace cubes {

// Cubes, buttons and faces count from 1.
constexpr int CUBES = 3, FACES = 4;
constexpr std::array<int, CUBES> WIN = {1, 1, 1};

constexpr std::array<int, 2> turned_by(int button) {
  constexpr int RELATIONS[CUBES] = {3, 1, 2};
  return {button, RELATIONS[button - 1]};
}

struct State {
  std::array<int, CUBES> faces = {2, 3, 4};

  bool is_upright(int cube) const { return faces[cube - 1] == WIN[cube - 1]; }
  void press(int button) {
    for (const int cube : turned_by(button)) faces[cube - 1] = faces[cube - 1] % FACES + 1;
  }

  bool solved() const { return faces == WIN; }
  void solve() { faces = WIN; }

  // Two cubes turn at a time, so an even sum would never become that of the win.
  bool valid() const {
    return std::all_of(faces.begin(), faces.end(), [](int face) { return face >= 1 && face <= FACES; }) &&
           (faces[0] + faces[1] + faces[2]) % 2 == 1;
  }

  void fields(auto&& f) { f("states", faces); }
};

}  // namespace cubes

extern const content::Puzzle TYPEWRITER;
