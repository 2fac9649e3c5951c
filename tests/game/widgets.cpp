// The frame that all widgets share.
#include "levels/common/notes.h"
#include "shared/interface/mod_interface.h"
#include "shared/interface/widget.h"
#include "shared/this_game.h"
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

TEST_F(Game, ANoteThatIsPutAwayInItsFlightLiesThereAgain) {
  common::GotoRoom("rm_salon");
  pass(2);
  common_impl::NoteScale("spr_salon_card");
  pass(0.1);
  common_impl::NoteScaleClose("spr_salon_card");
  pass(1);
  EXPECT_EQ(scene::get("spr_salon_card")->opacity, 1);
  EXPECT_EQ(scene::get("spr_salon_card_big")->opacity, 0);
  EXPECT_FALSE(common_impl::IsNoteOpen());
}

TEST_F(Game, TheRulesOfAPuzzleCanBeAskedForByItsName) {
  messages::send("Event_ButtonInfo_Click", Value::Map{{"mg_name", "stones"}});
  EXPECT_EQ(interface::DialogGetText(), "ifo_stones");
}

TEST_F(Scene, ADistanceIsMeasuredInTheSceneWhateverTheObjectsHangOn) {
  read(R"(<obj_a parent="level" at="100 100"/>
          <obj_shelf parent="level" at="110 100" scale="2"><obj_b at="10 20"/></obj_shelf>)");
  EXPECT_DOUBLE_EQ(interface::GetGlobalVector("obj_a", "obj_b"), 50);
}

}  // namespace
