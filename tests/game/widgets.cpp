// The frame that all widgets share.
#include "shared/interface/widget.h"
#include "tests/game/game_fixture.h"
#include "tests/platform/scene_fixture.h"

namespace {

TEST_F(Game, AWidgetThatIsRemovedListensNoMoreAndTheOthersGoOn) {
  const std::string overlay = "obj_int_pause_pause";
  const auto pause_shows = [&] {
    scene::set(overlay, {.visible = false});
    messages::send(messages::PAUSE_SHOW);
    return scene::get(overlay).value().visible;
  };
  ASSERT_TRUE(interface::Has("int_popup"));
  interface::WidgetRemove("int_popup");
  EXPECT_FALSE(interface::Has("int_popup"));
  EXPECT_TRUE(pause_shows());

  interface::WidgetRemove("int_pause");
  ASSERT_FALSE(scene::exists(overlay));
  scene::create(scene::Kind::NODE, overlay);  // for a listener that is left over to act on
  EXPECT_FALSE(pause_shows());

  interface::WidgetRemove("rm_hall");  // no widget
  EXPECT_TRUE(scene::exists("rm_hall"));
}

TEST_F(Scene, ADistanceIsMeasuredInTheSceneWhateverTheObjectsHangOn) {
  read(R"(<obj_a parent="level" at="100 100"/>
          <obj_shelf parent="level" at="110 100" scale="2"><obj_b at="10 20"/></obj_shelf>)");
  EXPECT_DOUBLE_EQ(interface::GetGlobalVector("obj_a", "obj_b"), 50);
}

}  // namespace
