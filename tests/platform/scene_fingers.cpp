// Fingers on a touch screen: which of them press, and where two of them bring the level.
#include <sstream>
#include <string>
#include <utility>

#include "host/input/fingers.h"
#include "platform/device.h"
#include "platform/input.h"
#include "tests/platform/scene_fixture.h"

namespace {

// "+a 10 20" comes down, "=a 30 20" moves, "-a 30 20" lifts.
void touch(const std::string& moves) {
  // Both characters are read singly, so "=b 300 100" moves finger b, known by its character code,
  // to 300 100. The loop ends with the text.
  std::istringstream in(moves);
  char what, finger;
  for (scene::Point p; in >> what >> finger >> p.x >> p.y;)
    (what == '+' ? host::finger_down : what == '-' ? host::finger_up : host::finger_move)(finger, p);
}

void allow(bool multitouch, bool zoom) {
  input::set_multitouch(multitouch);
  input::set_pinch_zoom(zoom);
}

TEST_F(Scene, OneFingerPressesAndTwoPinch) {
  // The fingers are 100 apart, then 200, hence the scale of 2. Once a has lifted, the rest of b's
  // way changes nothing.
  constexpr char SPREAD[] = "+a 100 100 +b 200 100 =b 300 100 -a 100 100 =b 400 100 -b 400 100";
  // The piece takes hits from 80 to 120. It hears nothing of a pinch, but a finger that has
  // already dragged it by 50 keeps it, and a second one then doesn't zoom. In the last case 32
  // apart makes 2, as if the fingers had begun 16 apart.
  const struct {
    bool multitouch, zoom;
    const char *moves, *heard;
    double scale;
  } cases[] = {
      {true, true, SPREAD, "", 2},
      {false, true, SPREAD, "press drop ", 1},
      {true, false, SPREAD, "press drop ", 1},
      {true, true, "+a 100 100 =a 105 100 -a 105 100", "press drop ", 1},             // a tap
      {true, true, "+a 100 100 =a 105 100 +b 200 100 -a 105 100 -b 200 100", "", 1},  // no finger is still
      {true, true, "+a 100 100 =a 150 100 +b 200 100 =b 400 100 -b 0 0 -a 150 100", "press drop ", 1},  // a full hand
      {true, true, "+a 500 100 =a 450 100 +b 550 100 =b 650 100 -b 0 0 -a 450 100", "", 2},             // an empty one
      {true, true, "+a 100 100 +b 200 100 +c 300 100 =c 900 100 -c 0 0 -b 0 0 -a 0 0", "", 1},
      {true, true, "+a 100 100 +b 100 100 =b 132 100 -b 0 0 -a 0 0", "", 2},  // from the very same spot
  };
  for (const auto& c : cases) {
    SetUp();
    read("<obj_piece parent='level' at='100 100' hit='-20 -20 40 40'/>");
    scene::set("obj_piece", {.draggable = true, .press = note("press"), .drag = [] {}, .drop = note("drop")});
    allow(c.multitouch, c.zoom);
    touch(c.moves);
    EXPECT_EQ(log, c.heard) << c.moves;
    EXPECT_DOUBLE_EQ(scene::get(host::LEVEL)->scale_x, c.scale) << c.moves;
  }
}

TEST_F(Scene, AZoomShowsNothingBeyondTheWholeView) {
  for (const double margin : {0, 171}) {
    device::set_wide_screen(margin > 0);
    host::new_scene();
    scene::create(scene::Kind::NODE, "first", {.x = -margin, .y = 0}, host::LEVEL);
    scene::create(scene::Kind::NODE, "last", {.x = 1024 + margin, .y = 768}, host::LEVEL);
    allow(true, true);
    // 20 apart becomes 400, twenty times as far, yet the scale must stop at 2.5.
    touch("+a 500 400 +b 520 400 =b 900 400 -a 0 0 -b 0 0");
    EXPECT_EQ(scene::get(host::LEVEL)->scale_x, 2.5);
    for (const auto& [corner, way] : {std::pair("first", 1), {"last", -1}}) {
      for (const int finger : {0, 1}) host::finger_down(finger, {300.0 + 400 * finger, 400});
      // Both fingers go the same way, so the level is only moved. The widest view, 1366, leaves
      // 1366 * 2.5 - 1366 = 2049 to move, less than the 2490 of this sweep, so the level must come
      // to rest with its corner in the view's.
      for (int far = 0; far < 2500; far += 10)
        for (const int finger : {0, 1})
          host::finger_move(finger, {300.0 + 400 * finger + far * way, 400.0 + far * way});
      for (const int finger : {0, 1}) host::finger_up(finger, {});
      EXPECT_DOUBLE_EQ(scene::get(host::LEVEL)->scale_x, 2.5);
      EXPECT_NEAR(scene::scene_position(corner).x, scene::get(corner)->x, 1e-6) << corner;
      EXPECT_NEAR(scene::scene_position(corner).y, scene::get(corner)->y, 1e-6) << corner;
    }
    touch("+a 500 400 +b 600 400");
    // Switched off with two fingers down: the level must return to its unscaled place and ignore
    // the rest of their way.
    input::set_pinch_zoom(false);
    touch("=b 700 400 -a 0 0 -b 0 0");
    EXPECT_EQ(scene::scene_position("first").x, -margin);
  }
}

}  // namespace
