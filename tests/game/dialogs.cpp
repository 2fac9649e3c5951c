// One thing told after another, and what lights up under the pointer in the dialog windows.
#include "host/story/hand.h"
#include "interface/int_lock.h"
#include "levels/common/cmn.h"
#include "levels/common/dialog_hover.h"
#include "levels/common/dialogue.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Plays character talks, films and story windows on a bare scene and checks which handlers run, in
// what order and how often. SetUp builds the scene first, then the common part, the interface and
// its story widgets, and TearDown takes the interface down again. Handlers made by note() write a
// word to log, wait() lets the scene's time run, and the tests compare the log or the state of the
// objects. Presses go either through the pointer, with press(), or straight to the click
// functions.
struct Dialogs : Scene {
  void SetUp() override {
    Scene::SetUp();
    common_impl::Init();
    interface::Init();
    interface::WidgetsAdd(&interface::WidgetRow::story);
  }
  void TearDown() override { interface::Destroy(); }
  void press(const std::string& name) {
    host::press(name, [this](double seconds) { wait(seconds); });
    // Gives the next line or window time to come before the test presses again or looks.
    wait(1.5);
  }
};

TEST_F(Dialogs, AConversationFollowsAnother) {
  const auto start = [this](const std::string& name, const scene::Handler& end) {
    common_impl::DialogCharacterStart({.name = name,
                                       .lines = 2,
                                       .on_line = [=, this](int line) { note(name + std::to_string(line))(); },
                                       .end = end});
  };
  // The second talk starts from within the end of the first, so the first must already count as
  // over by then, or b would be refused like c.
  start("a", [&] { start("b", note("end")); });
  start("c", note("refused while one runs"));
  wait(1.5);
  for (int i = 0; i < 4; ++i) press("obj_int_dialog_character_input");
  EXPECT_EQ(log, "a1 a2 b1 b2 end ");
  EXPECT_EQ(common_impl::GetCurrentDialogue(), "");
}

TEST_F(Dialogs, CanBeDrivenWithoutThePointerAndCountNothingThen) {
  const auto click_all = [this] {
    // Called whether or not the window in question is open, and the talk's skip even twice. A
    // click on a closed window must do nothing, and afterwards no lock and no input area may be
    // left behind.
    for (const auto click :
         {int_dialog_character::ContinueClick, int_dialog_story::ContinueClick, int_dialog_character::SkipClick,
          int_dialog_character::SkipClick, int_dialog_video::SkipClick, int_dialog_story::SkipClick})
      click();
    wait(1.5);
    EXPECT_FALSE(int_lock::IsLocked());
    for (const char* area :
         {"obj_int_dialog_character_input", "obj_int_dialog_video_input", "obj_int_dialog_story_continue"})
      EXPECT_FALSE(scene::get(area)->input) << area;
    // Hands over the log and empties it, so each part of the test sees its own words only.
    return std::exchange(log, "");
  };
  game_data.achievements = {};
  read("<vid_a size='100 100' length='9'/><spr_a/>");
  EXPECT_EQ(click_all(), "");

  common_impl::DialogCharacterStart(
      {.name = "a", .lines = 3, .end = note("end"), .on_click = note("click"), .on_skip = note("skip")});
  wait(1.5);
  EXPECT_EQ(click_all(), "click skip end ");

  common_impl::PlayDialogVideo("vid_a", [this](bool) { note("end")(); },
                               {.skip_func = [this](bool) { note("skip")(); }, .skip_time = 0});
  wait(1);
  EXPECT_TRUE(host::reach("obj_int_dialog_video_skip").at);
  // A skipped film calls skip_func in place of its end, so "end" is missing here, while the talk
  // above reports both.
  EXPECT_EQ(click_all(), "skip ");

  interface::DialogStoryShow("spr_a", "", note("on"), interface::DialogStoryHide);
  wait(1);
  EXPECT_EQ(click_all(), "on ");
  EXPECT_EQ(game_data.achievements.custom.no_skip_dialog + game_data.achievements.custom.no_skip_vid, 0);
}

TEST_F(Dialogs, ListenersFallIntoShadeOnlyWhenThatIsAskedFor) {
  // The names are built from the current room, because the dialog looks for its figures under that
  // name.
  const std::string talk = common::GetObjectName(room::GetCurrent()) + "_a", ann = "obj_" + talk + "_ann",
                    bob = "obj_" + talk + "_bob";
  read("<dlg_" + talk + "><" + ann + "><vid_" + talk + "_1_voc/></" + ann + "><" + bob + "><vid_" + talk +
       "_2_voc/></" + bob + "></dlg_" + talk + ">");
  const auto look = [this](const std::string& figure) {
    wait(1);
    return std::pair(scene::get(figure)->tint.r, scene::get(figure)->scale_x);
  };
  common_impl::DialogCharacterStart({.name = "a", .lines = 2});
  EXPECT_EQ(look(ann), look(bob));
  common_impl::DialogCharacterChangeCharacters("a", "", "ann");
  // The first name falls into shade and the second lights up: ann goes down to 0.4 at normal size,
  // bob grows to 1.05. Before these calls both look alike.
  common_impl::DialogCharacterChangeCharacters("a", "ann", "bob");
  EXPECT_EQ(look(ann), std::pair(0.4, 1.0));
  EXPECT_EQ(look(bob), std::pair(1.0, 1.05));
}

TEST_F(Dialogs, TheLipsStopWithTheVoiceAndAPictureOfItsNameComesAlong) {
  const std::string talk = common::GetObjectName(room::GetCurrent()) + "_a", lips = "vid_" + talk + "_1_voc";
  read("<a/><dlg_" + talk + "><obj_ann><" + lips + " length='9'/></obj_ann></dlg_" + talk + ">");
  for (const auto end : {int_dialog_character::SkipClick, int_dialog_character::ContinueClick}) {
    common_impl::DialogCharacterStart({.name = "a", .lines = 1});
    wait(1);
    EXPECT_TRUE(scene::get(lips)->playing);
    EXPECT_EQ(scene::parent("a"), "int_dialog_character");
    end();
    // Checked without waiting, since the lips must stop in the same moment. The picture goes back
    // only a little later, and it has to, for the second round uses it again.
    EXPECT_FALSE(scene::get(lips)->playing);
    wait(1);
    EXPECT_EQ(scene::parent("a"), "");
  }
}

TEST_F(Dialogs, TheSkipButtonTakesPressesOnAllOfALongLabel) {
  read("<vid_a size='100 100' length='9'/>");
  const auto area = [] { return scene::get("obj_int_dialog_video_skip")->hit_rect; };
  const scene::Rect drawn = area();
  scene::set("txt_int_dialog_video_skip", {.raw = "Diesen ganzen langen Film jetzt auslassen"});
  const double width = scene::drawn_size("txt_int_dialog_video_skip").width;
  // Without a label wider than the old area the checks below would prove nothing.
  ASSERT_GT(width, drawn.width);
  common_impl::PlayDialogVideo("vid_a", {});
  EXPECT_LT(area().x, -width);
  // The area grows to the left only; its right edge stays where it was.
  EXPECT_DOUBLE_EQ(area().x + area().width, drawn.x + drawn.width);
}

TEST_F(Dialogs, TheirTimerCanBeHeld) {
  read("<tmr_talk parent='level'/>");
  motion::After("tmr_talk", 2, note("talk"));
  wait(1);
  // One of the two seconds has passed, and the hold keeps the other. After 5 seconds of standstill
  // it fires between 0.9 and 1.1 seconds, neither at once nor after a full 2.
  common_impl::StopDialogTimer("tmr_talk");
  wait(5);
  common_impl::PlayDialogTimer("tmr_talk");
  wait(0.9);
  EXPECT_EQ(log, "");
  wait(0.2);
  EXPECT_EQ(log, "talk ");
}

TEST_F(Dialogs, QuestionsComeInTheirTimeAndOnlyAChoiceGoesOn) {
  constexpr char CHOICE[] = "spr_int_dialog_character_choise_1";
  common_impl::DialogCharacterStart({.name = "a",
                                     .lines = 1,
                                     .questions = {{1}, {2}},
                                     .questions_at = 1,
                                     .questions_time = 5,
                                     .on_click = note("click")});
  // 4.4 seconds are short of questions_time and 5.1 are past it.
  wait(4.4);
  EXPECT_FALSE(host::reach(CHOICE).at);
  wait(0.7);
  press(CHOICE);
  EXPECT_EQ(log, "click ");
  // Brings the questions forward but is no click on the talk, so the log stays as it was.
  int_dialog_character::ContinueClick();  // the impatient get them at once
  wait(0.6);
  EXPECT_TRUE(host::reach(CHOICE).at);
  EXPECT_EQ(log, "click ");
}

TEST_F(Dialogs, AFilmMayLeaveTheRoomInReach) {
  for (const bool blocks : {true, false}) {
    read("<vid_a size='100 100' length='3'/><spr_door parent='level' at='200 300' size='80 80'/>");
    common_impl::PlayDialogVideo("vid_a", {}, {.block_input = blocks});
    wait(1);
    EXPECT_EQ(host::reach("spr_door").at.has_value(), !blocks) << host::reach("spr_door").why;
    wait(4);
    // The next round reads objects of the same names, so these have to go first.
    for (const char* object : {"vid_a", "spr_door"}) scene::remove(object);
  }
}

TEST_F(Dialogs, AFilmFollowsAnother) {
  read("<vid_a size='100 100' length='5'/><vid_b size='100 100' length='9'/>");
  common_impl::PlayDialogVideo("vid_a", [this](bool) {
    common_impl::PlayDialogVideo("vid_b", [this](bool skipped) { note(skipped ? "skipped" : "seen")(); });
  });
  wait(5.1);
  EXPECT_EQ(scene::parent("vid_a"), "");
  EXPECT_EQ(scene::parent("vid_b"), "int_dialog_video");
  wait(4);
  press("obj_int_dialog_video_skip");
  // Long enough for the film's own end to pass as well: its handler may run once, with true, and
  // must not report "seen" afterwards.
  wait(9);
  EXPECT_EQ(log, "skipped ");
  EXPECT_EQ(scene::parent("vid_b"), "");
  EXPECT_FALSE(scene::get("int_dialog_video")->visible);
}

TEST_F(Dialogs, TextsReturnToTheirOwnColour) {
  Module hover;
  common_impl::AddDialogHover(hover);
  const scene::Colour white, lit{0.7019, 0.396, 0.16}, mode{0.3215, 0.7019, 0.6274};
  struct Case {
    const char* row;
    scene::Colour under, after;
  };
  // Under the pointer the first three rows take the lit colour, and each returns to its own:
  // white, or the mode's colour for gamemode_casual. gamemode_custom stays white throughout.
  for (const Case& c : {Case{"options_cursor", lit, white}, Case{"gamemode_casual", lit, mode},
                        Case{"gamemode_custom_hint", lit, white}, Case{"gamemode_custom", white, white}}) {
    const std::string row = c.row, text = "txt_dialog_" + row, focus = "spr_dialog_" + row + "_check_focus";
    read("<" + text + " parent='level'/><" + focus + " parent='level' opacity='0'/>");
    const auto colour = [&] { return host::find(text)->style.colour; };
    hover["DialogCheckMouseEnter"]({row});
    EXPECT_EQ(colour(), c.under) << row;
    wait(0.15);
    // Half the opacity after 0.15 seconds means that the whole fade takes 0.3.
    EXPECT_NEAR(scene::get(focus)->opacity, 0.5, 0.02);
    hover["DialogCheckMouseLeave"]({row});
    EXPECT_EQ(colour(), c.after) << row;
    wait(0.16);  // half-way takes half the time
    EXPECT_EQ(scene::get(focus)->opacity, 0);
  }
}

}  // namespace
