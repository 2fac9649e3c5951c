// The frame that all widgets share.
#include "host/story/hand.h"
#include "levels/common/notes.h"
#include "levels/common/touch/port.h"
#include "shared/interface/mod_interface.h"
#include "shared/interface/widget.h"
#include "shared/this_game.h"
#include "tests/game/game_fixture.h"
#include "tests/platform/scene_fixture.h"

namespace {

TEST_F(Game, AWidgetThatIsRemovedListensNoMoreAndTheOthersGoOn) {
  const std::string overlay = "obj_int_pause_pause";
  // Hides the overlay, sends the message and tells whether a listener has brought the overlay
  // back. Hiding it first keeps an earlier show from counting.
  const auto pause_shows = [&] {
    scene::set(overlay, {.visible = false});
    messages::send(messages::PAUSE_SHOW);
    return scene::get(overlay).value().visible;
  };
  ASSERT_TRUE(interface::Has("int_popup"));
  interface::WidgetRemove("int_popup");
  EXPECT_FALSE(interface::Has("int_popup"));
  // Removing one widget must not cost another its listener.
  EXPECT_TRUE(pause_shows());

  interface::WidgetRemove("int_pause");
  ASSERT_FALSE(scene::exists(overlay));
  scene::create(scene::Kind::NODE, overlay);  // for a listener that is left over to act on
  EXPECT_FALSE(pause_shows());

  interface::WidgetRemove("int_inventory");  // with the strip, but not with the buttons that ride on it
  EXPECT_TRUE(scene::exists("obj_int_button_lock"));
  interface::WidgetRemove("rm_hall");  // no widget
  EXPECT_TRUE(scene::exists("rm_hall"));
}

// The way back comes 0.3 seconds into the fade. The end of that fade must not hide the widget
// afterwards, hence the full second before the check.
TEST_F(Game, AWidgetThatIsCalledBackAsItFadesStays) {
  interface::WidgetSetVisible("int_inventory", false, true);
  pass(0.3);
  interface::WidgetSetVisible("int_inventory", true);
  pass(1);
  EXPECT_TRUE(scene::get("int_inventory")->visible);
  EXPECT_EQ(scene::get("int_inventory")->opacity, 1);
}

// Each widget is removed right after it is shown, with no time in between. What its first show
// left behind must not keep the second one from ending with a button that can be pressed.
TEST_F(Game, AWidgetThatIsRemovedAsItComesUpWorksOnceItIsAddedAgain) {
  const struct {
    const char *widget, *button;
    void (*show)();
  } cases[] = {
      {"int_tutorial", "obj_int_tutorial_buttons_left", [] { interface::TutorialShow({"str_tutorial_page_1"}); }},
      {"int_panel_notification", "btn_int_panel_notification_coin_goto",
       [] { interface::PanelNotificationShow("coin", {}); }},
  };
  for (const auto& c : cases) {
    c.show();
    interface::WidgetRemove(c.widget);
    interface::WidgetAdd(c.widget, 30);
    c.show();
    pass(1);
    // An empty reason means that nothing stands between the player and the button.
    EXPECT_EQ(host::reach(c.button).why, "") << c.widget;
    // Clears the view, so that this widget does not cover the button of the next case.
    interface::WidgetRemove(c.widget);
  }
}

TEST_F(Game, TapsAreBlockedUntilTheyAreLetThrough) {
  // No point to press at means that the cupboard is out of reach.
  const auto blocked = [] { return !host::reach("gzz_hall_cupboard").at; };
  port::TapDownLocker(true);
  // The lock has no time limit, so it must still hold after five seconds.
  pass(5);
  EXPECT_TRUE(blocked());
  port::TapDownLocker(false);
  EXPECT_FALSE(blocked());
  bool followed = false;
  port::TapDown(1, [&] { followed = true; });
  EXPECT_TRUE(blocked());
  // Ending the block early lets taps through at once but does not call the follower early. That
  // one still waits for its full second, which is why 1.1 seconds pass below.
  port::TapDownEnd();
  EXPECT_FALSE(blocked() || followed);
  pass(1.1);
  EXPECT_TRUE(followed);
}

TEST_F(Game, TheCollectionsTabOpensAndClosesWithoutAPress) {
  for (const bool open : {true, false}) {
    (open ? interface::BtnAllCollectiblesOpen : interface::BtnAllCollectiblesClose)();
    pass(1);
    EXPECT_EQ(interface::BtnAllCollectiblesGetState().open, open);
    // The tab lies left of 1024 when open and at or beyond it when closed.
    EXPECT_EQ(scene::get("obj_int_button_collectibles")->x < 1024, open);
  }
  EXPECT_TRUE(interface::BtnAllCollectiblesGetState().show);
  interface::ShowCollectibles(game_data.collectibles2);  // a counter that comes alone sends it aside
  EXPECT_FALSE(interface::BtnAllCollectiblesGetState().show);
}

// The second number stretches the first: 0.25 * 2 gives 0.5.
TEST_F(Game, ASkipsRechargeCanBeStretched) {
  interface::ButtonSkipReload(0.25, 2);
  EXPECT_DOUBLE_EQ(interface::ButtonSkipGetTime(), 0.5);
}

TEST_F(Game, OnlyTheHintBringsTheWholeViewBack) {
  // The level is enlarged to 2 before each button. It must stay at 2 after the skip and go back to
  // 1 after the hint.
  for (const auto& [button, scale] : {std::pair("obj_int_button_skip_button", 2), {"obj_int_button_hint_button", 1}}) {
    scene::set(host::LEVEL, {.scale_x = 2, .scale_y = 2});
    // Calls the handler directly, so it does not matter here whether the button can be reached.
    scene::handler(button, &scene::Change::press)();
    EXPECT_EQ(scene::get(host::LEVEL)->scale_x, scale) << button;
  }
}

// After 0.1 seconds the note is still on its way up. Closing it then must end with the small card
// shown and the large one gone, not with both or neither.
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
  interface::ButtonInfoShow("stones");
  pass(1);
  host::press("obj_int_button_info", [this](double seconds) { pass(seconds); });
  // The name of the puzzle gets the prefix ifo_ to make the key of its text.
  EXPECT_EQ(interface::DialogGetText(), "ifo_stones");
}

// The shelf is scaled by 2, so obj_b lies at 110 + 2 * 10 = 130 and 100 + 2 * 20 = 140. From 100,
// 100 that is 30 across and 40 down, which gives 50. Without the scale it would be about 28.
TEST_F(Scene, ADistanceIsMeasuredInTheSceneWhateverTheObjectsHangOn) {
  read(R"(<obj_a parent="level" at="100 100"/>
          <obj_shelf parent="level" at="110 100" scale="2"><obj_b at="10 20"/></obj_shelf>)");
  EXPECT_DOUBLE_EQ(interface::GetGlobalVector("obj_a", "obj_b"), 50);
}

}  // namespace
