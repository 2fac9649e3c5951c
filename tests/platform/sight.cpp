// What is seen at a point of a place.
#include "tests/platform/scene_fixture.h"

namespace {

TEST_F(Scene, WhatIsSeenThereEndsWithTheFirstThingThatHidesTheRest) {
  using Names = std::vector<scene::Name>;
  struct Case {
    const char *what, *above;
    Names seen;
  };
  // The names run from front to back. Something solid ends the list, mist adds itself and lets the
  // thing behind be seen too. Light, sparkles, faint or hidden things and empty nodes are passed
  // over. A hit rectangle from 5 to 25 misses the point in the middle, and a clip counts by the
  // look it has now.
  for (const Case& c : {Case{"nothing", "", {"spr_thing"}},
                        {"another thing", "<spr_x size='50 50' icon='x'/>", {"spr_x"}},
                        {"mist", "<spr_x size='50 50' icon='x' opacity='0.5'/>", {"spr_x", "spr_thing"}},
                        {"what can hardly be seen", "<spr_x size='50 50' icon='x' opacity='0.05'/>", {"spr_thing"}},
                        {"what is hidden", "<obj_y off='visible'><spr_x icon='x'/></obj_y>", {"spr_thing"}},
                        {"light", "<spr_x size='50 50' look='halo:gold pulses'/>", {"spr_thing"}},
                        {"a place for an item", "<obj_x size='50 50'/>", {"spr_thing"}},
                        {"a sparkle", "<gfx_x size='50 50' picture='sparkle'/>", {"spr_thing"}},
                        {"what is as wide as the view", "<spr_x size='1024 50' icon='x'/>", {"spr_thing"}},
                        {"what fills another part", "<spr_x size='50 50' icon='x' hit='5 5 20 20'/>", {"spr_thing"}},
                        {"what its clip will bring",
                         "<anm_y clips='on 1' size='9 9' look='nothing'><spr_x icon='x' look='during'/></anm_y>",
                         {"spr_thing"}},
                        {"what its clip shows now",
                         "<anm_y clips='on 1' size='9 9' look='nothing'><spr_x icon='x' look='before'/></anm_y>",
                         {"spr_x"}}}) {
    SetUp();
    // The case's object comes after spr_thing under the same parent and so lies before it. The
    // first piece is made a string so that the others can be added to it.
    read(std::string("<rm_place parent='level'><spr_back at='512 384' size='1366 768' look='cellar'/>"
                     "<obj_there at='300 200'><spr_thing size='100 100' icon='t'/>") +
         c.above + "</obj_there></rm_place>");
    EXPECT_EQ(scene::seen_at({300, 200}, "rm_place"), c.seen) << c.what;
    // Beside the thing just the wide background is left. It isn't named itself, and the place is
    // given instead.
    EXPECT_EQ(scene::seen_at({600, 200}, "rm_place"), Names{"rm_place"}) << c.what;
  }
}

}  // namespace
