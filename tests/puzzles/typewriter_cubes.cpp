// The typewriter's cubes: what the buttons do, and which saved positions can be played on.
#include <gtest/gtest.h>

#include <set>
#include <string>
#include <vector>

#include "levels/levelext/rm_jamesatticext/cubes.h"

using Faces = std::array<int, cubes::CUBES>;

// Rows of button presses are compared with the faces they must give, and then valid() is compared
// with a full search of what presses can reach.
TEST(TypewriterCubes, EachButtonTurnsItsTwoCubes) {
  // The cases fit a start at 2, 3, 4 with face 4 followed by 1: button 1 turns cubes 1 and 3,
  // button 2 cubes 1 and 2, button 3 cubes 2 and 3. So "12" gives 3, 3, 1 and then 4, 4, 1.
  const struct {
    std::string buttons;
    Faces faces;
    bool solved;
  } cases[] = {{"3", {2, 4, 1}, false},
               {"1", {3, 3, 1}, false},
               {"12", {4, 4, 1}, false},
               {"122", {1, 1, 1}, true},
               {"11133", {1, 1, 1}, true}};
  for (const auto& c : cases) {
    cubes::State state;
    for (const char button : c.buttons) state.press(button - '0');
    EXPECT_EQ(state.faces, c.faces) << c.buttons;
    EXPECT_EQ(state.solved(), c.solved) << c.buttons;
  }
}

TEST(TypewriterCubes, AreValidJustWherePlayLeads) {
  std::set<Faces> reached;
  for (std::vector<cubes::State> open(1); !open.empty();) {
    const cubes::State now = open.back();
    open.pop_back();
    // A position seen before is dropped here, which is what ends the search.
    if (!reached.insert(now.faces).second) continue;
    for (int button = 1; button <= cubes::CUBES; ++button) open.emplace_back(now).press(button);
  }
  // The range goes past the faces at both ends, so numbers that no cube shows are tried too.
  for (int a = -1; a <= 6; ++a)
    for (int b = -1; b <= 6; ++b)
      for (int c = -1; c <= 6; ++c) {
        const cubes::State state = {{a, b, c}};
        EXPECT_EQ(state.valid(), reached.contains(state.faces)) << a << ' ' << b << ' ' << c;
      }
}
