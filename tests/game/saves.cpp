// A save that is sound as a file may still name what the game can't go on from.
#include "game.h"
#include "host/files.h"
#include "host/record.h"
#include "host/store/store.h"
#include "host/story/hand.h"
#include "shared/interface/mod_interface.h"
#include "tests/game/game_fixture.h"

namespace {

// Writes story records by hand or makes the disk fail, then goes on playing and checks where the
// player lands, what is stored and what is told. Records are changed from the menu, before a
// chapter is started from them. Failures are switched through one host hook, which the tests set
// back when the disk is to work again. The stored copy is read apart from the one in memory, so
// the two can be compared.
struct Saves : Game {
  CommonRecord& story() { return game_data.progress["std"].common; }
  void go_to_menu() {
    common::LevelSwitch("menu", "game");
    pass(2);
  }
  void go_on() {
    common::StartChapter("std");
    pass(2);
  }
};

TEST_F(Saves, GoOnInAPlaceOfTheStory) {
  // The first four fields go into the record or its elements, and screen is where the player must
  // end up. rm_cellar is kept when no entered rooms are listed, but gives way to rm_hall when the
  // list doesn't name it. rm_credits holds only once see_outro_3 is done, and ho_attic only while
  // win_attic isn't.
  const struct {
    const char *chapter, *room, *done, *screen;
    std::vector<std::string> entered = {};
  } CASES[] = {{"test", "rm_cellar", "", "rm_cellar"},
               {"test", "rm_cellar", "", "rm_hall", {"rm_hall", "rm_parlour"}},
               {"test", "rm_nowhere", "", "rm_hall"},
               {"test", "rm_collectibles", "", "rm_hall"},
               {"test", "rm_credits", "", "rm_hall"},
               {"test", "rm_credits", "see_outro_3", "rm_credits"},
               {"test", "ho_attic", "", "ho_attic"},
               {"test", "ho_attic", "win_attic", "rm_hall"},
               {"menu", "", "", "rm_hotelgrounds"},
               {"secretroom", "", "", "rm_hotelgrounds"},
               {"../x", "", "", "rm_hotelgrounds"},
               // A puzzle that is won holds nobody who has nothing left to take there.
               {"level2", "mg_valentine", "win_valentine", "rm_chapel"},
               {"level2", "mg_stones", "win_stones", "mg_stones"},
               // From a chapter that is over the next one goes on, where it was left.
               {"level1", "rm_lobby", "see_outro_1", "mg_valentine"},
               {"../x", "", "see_outro_1", "mg_valentine"},
               {"level1", "rm_lobby", "see_outro_1", "rm_catacombs", {"rm_chapel", "rm_catacombs", "rm_lobby"}}};
  for (const auto& c : CASES) {
    // The chapter of the case before is left first, so nothing done on leaving can touch the
    // fields set below.
    go_to_menu();
    common::ProgressReset("std");
    story().chapter = c.chapter;
    story().currentroom = c.room;
    story().entered = c.entered;
    // An empty name means that no element is done.
    if (*c.done) game_data.progress["std"].elements[c.done].done = 1;
    go_on();
    EXPECT_EQ(game::Screen(), c.screen) << c.chapter << " " << c.room << " " << c.done;
  }
}

TEST_F(Saves, KeepTheirChapter) {
  for (const std::string chapter : {"level2", "level3"}) {
    go_to_menu();
    // Replaces the whole record, so fields not named here fall back to their defaults. No room is
    // given, and the chapter alone must decide.
    story() = {.gamestart = true, .chapter = chapter, .currentroom = "", .transitions = {}};
    common::SaveProfiles();
    go_on();
    // Reads what was written by the save, not what is in memory.
    EXPECT_EQ(host::stored()["progress"]["std"]["common"]["chapter"].text(), chapter);
  }
}

// An earlier version knew one goal, that of the story that was played.
TEST_F(Saves, OfAnEarlierVersionGiveEachStoryItsGoal) {
  // The goal is saved while played is the current story, then loaded is the one gone on with. In
  // the last case the goal of "ext" must not carry over, and "std" gets lvl1_task_3 from what is
  // done in it. In the second the saved goal is out of date, as beg_lvl2 is done, and becomes
  // "none".
  const struct {
    const char *played, *goal, *loaded;
    std::vector<const char*> done;
    const char* expected;
  } CASES[] = {{"std", "lvl1_task_6", "std", {"opn_hotelgrounds", "opn_lobby"}, "lvl1_task_6"},
               {"std", "lvl1_task_10", "std", {"opn_hotelgrounds", "see_outro_1", "beg_lvl2"}, "none"},
               {"std", "lvl1_task_6", "ext", {"see_intro_4", "see_betweenworldsext_ghost"}, "lvlext_task_1"},
               {"ext", "lvlext_task_1", "std", {"opn_hotelgrounds", "opn_lobby"}, "lvl1_task_3"}};
  for (const auto& c : CASES) {
    go_to_menu();
    for (const char* type : {"std", "ext"}) common::ProgressReset(type);
    for (const char* element : c.done) game_data.progress[c.loaded].elements[element].done = 1;
    game_data.currentprogress = c.played;
    game_data.task_current = c.goal;
    common::SaveProfiles();
    // Loading what was just saved sends the old goal through the same path as a real start.
    common::LoadProfile();
    common::StartChapter(c.loaded);
    pass(0.4);
    EXPECT_EQ(game_data.task_current, c.expected) << c.played << " " << c.loaded;
  }
}

TEST_F(Saves, OfAGameBegunAnewHaveAReadyHint) {
  // Leaves the hint partly reloaded, so that the 0 below can only come from starting anew.
  interface::ButtonHintReload(0.9);
  common::ProgressReset("std");
  go_to_menu();
  EXPECT_EQ(story().hinttimer, 0);
}

TEST_F(Saves, ThatFailAreToldOfAndTriedAgain) {
  host::disk_works = [] { return false; };
  common::GotoRoom("rm_cellar");
  pass(2);
  // Puts away the message about the failed save, which would otherwise stand in the way.
  host::press("dialog_common_button_center", [this](double seconds) { pass(seconds); });
  host::disk_works = {};
  // Stops the test here if there is no warning, as the next line looks at the first.
  ASSERT_EQ(host::record().warnings.size(), 1);
  EXPECT_TRUE(host::record().warnings.begin()->ends_with("profile-1.json: Input/output error"));
  // Changing rooms saves again, and this time the disk works, so the stored copy catches up with
  // memory.
  common::GotoRoom("rm_hall");
  pass(2);
  EXPECT_EQ(host::stored(), game::Saved());
}

// The player hears of it once, when nobody else is speaking, and again only after a save that has worked.
TEST_F(Saves, ThatFailAreNewsOnlyOnce) {
  // Says whether the message came up within two seconds. If so it also checks the text, closes it
  // and makes sure the game is free again, ready for the next step.
  const auto is_told = [&] {
    pass(2);
    if (!game::IsOpen("wnd_dialog_common")) return false;
    EXPECT_EQ(scene::get("txt_dialog_common")->text, "str_dialog_common_notsaved");
    host::press("dialog_common_button_center", [this](double seconds) { pass(seconds); });
    pass(1);
    EXPECT_TRUE(game::IsFree());
    return true;
  };
  // The first failure is told and the second in a row isn't. After the save in the fourth step has
  // worked, the failure in the fifth is news again.
  const struct {
    const char* room;
    bool works, told;
  } STEPS[] = {{"rm_salon", true, false},  {"rm_cellar", false, true}, {"rm_salon", false, false},
               {"rm_cellar", true, false}, {"rm_salon", false, true},  {"rm_cellar", true, false}};
  for (const auto& [room, works, told] : STEPS) {
    // The hook stays in place after the round is over, so it keeps its own copy of the value.
    host::disk_works = [works = works] { return works; };
    common::GotoRoom(room);
    EXPECT_EQ(is_told(), told) << room;
  }
  interface::DialogVideoShow("vid_salon_film", true);
  host::disk_works = [] { return false; };
  // The last step worked, so this failure is news. It must wait for the end of the film and not be
  // lost.
  common::SaveProfiles();
  EXPECT_FALSE(is_told()) << "during a film";
  interface::DialogVideoHide();
  EXPECT_TRUE(is_told());
  host::disk_works = {};
}

TEST_F(Saves, ThatFailAreToldOfInTheQuestionToWhoeverLeaves) {
  // A second passes first, so that the window is there to be pressed.
  const auto press = [this](const std::string& button) {
    pass(1);
    host::press("dialog_common_button_" + button, [this](double seconds) { pass(seconds); });
  };
  host::disk_works = [] { return false; };
  go_to_menu();
  press("center");
  // With the disk failing the question mentions what isn't saved. The disk works again after the
  // first answer, and the second question must be the plain one.
  for (const std::string question : {"quitunsaved", "quit"}) {
    common::MenuQuit();
    EXPECT_EQ(scene::get("txt_dialog_common")->text, "str_dialog_common_" + question);
    press("right");
    host::disk_works = {};
  }
  EXPECT_EQ(host::stored(), game::Saved());
}

}  // namespace
