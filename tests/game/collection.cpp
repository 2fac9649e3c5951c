// What is earned and collected, and at which point exactly.
#include "host/record.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/tutorial.h"
#include "shared/interface/mod_interface.h"
#include "tests/game/game_fixture.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Drives the reward and story calls of common_impl and interface directly and checks what they
// leave behind. Where medals are counted, the tests first set the counters in
// game_data.achievements just short of a goal, so that one more call decides. This function joins
// the ids of the medals that are done, going through ACHIEVEMENTS and medals by the same index, so
// an expected string follows the order of that table and not the order of earning.
std::string earned() {
  std::string ids;
  for (size_t i = 0; i < std::size(ACHIEVEMENTS); ++i)
    if (game_data.achievements.medals[i].done) ids += std::string(ACHIEVEMENTS[i].id) + " ";
  return ids;
}

struct Rewards : Game {};

TEST_F(Rewards, ComeOnTheSecond) {
  const struct {
    double seconds;
    bool hint;
    int streak;
    std::string earned;
  } cases[] = {
      {59, false, 3, "not_skip_ho_1 ho_three_1 ho_one_min "},
      {60, false, 3, "not_skip_ho_1 ho_three_1 "},
      {180, true, 3, "ho_three_1 "},
      {180.5, true, 0, ""},
      {600, false, 0, "not_skip_ho_1 "},
      {600.5, true, 0, "ho_ten_min "},
      {-1, false, 2, "not_skip_ho_1 "},  // never entered
  };
  for (const auto& c : cases) {
    game_data.achievements = {};
    // Both counters begin at 2, so one win in time brings the streak to 3 and with it ho_three_1.
    // 180 seconds still count, 180.5 set the streak back to 0. ho_one_min needs less than 60 and
    // ho_ten_min more than 600, and a used hint withholds not_skip_ho_1.
    game_data.achievements.count.win_ho = game_data.achievements.count.ho_3 = 2;
    ElementRecord& scene = *common_impl::FindRecord("win_attic");
    scene.time_passing = c.seconds;
    scene.hint_clk = c.hint;
    // A win with no start before it neither lengthens nor breaks the streak, which stays at 2.
    if (c.seconds >= 0) common_impl::PassingHoStart("ho_attic");
    common_impl::PassingHoWin("ho_attic");
    EXPECT_EQ(earned(), c.earned) << c.seconds;
    EXPECT_EQ(game_data.achievements.count.ho_3, c.streak) << c.seconds;
  }
}

TEST_F(Rewards, ForACollectionWhenTheLastOneIsFound) {
  // From 11, item 4 makes 12. Neither its repeat nor the unknown number 99 may count, or the medal
  // would come before item 13.
  game_data.achievements.count.get_collect = 11;
  game_data.achievements.count.get_collect2 = 19;
  common_impl::GetCollectItem(4);
  common_impl::GetCollectItem(4);
  common_impl::GetCollectItem(99);
  EXPECT_EQ(earned(), "");
  common_impl::GetCollectItem(13);
  EXPECT_EQ(earned(), "get_all_collect ");
  common_impl::GetCollect2Done("get_collect2_item_20");
  EXPECT_EQ(earned(), "get_all_collect get_all_collect2 ");
}

TEST_F(Rewards, AreExplainedToWhoHasBegunTheTutorial) {
  common_impl::tutorial_pages["tutorial_page_20"] = {};
  ElementRecord& tutorial = game_data.current().elements["see_tutorial"];
  // Item 1 is collected in both rounds, so it is the begun tutorial that decides and not a new
  // find.
  for (const bool begun : {false, true}) {
    tutorial.start = begun;
    common_impl::GetCollectItem(1);
    EXPECT_EQ(scene::get("txt_int_tutorial")->text == "str_tutorial_page_20", begun);
    EXPECT_EQ(game_data.current().common.tutorial_shown["tutorial_page_19"], begun) << "which asks to look for one";
  }
}

TEST_F(Rewards, AreAnnouncedWithSparksOnceTheirPlateIsThere) {
  const struct {
    const char* earns;
    double seconds;
    bool there, sparks;
    const char* why;
  } steps[] = {
      {"no_such_medal", 1, false, false, "nothing to tell"},
      {"ho_one_min", 0.05, false, false, "it has hardly come out"},
      {"ho_ten_min", 0.75, true, true, "a short way back takes a short time"},
      {"", 4, false, false, "it has left"},
  };
  for (const auto& step : steps) {
    if (*step.earns) interface::ShowAchievements(step.earns);
    pass(step.seconds);
    EXPECT_EQ(scene::get("obj_int_achievements")->x == 202, step.there) << step.why;
    EXPECT_EQ(scene::get("pfx_int_achievements_anim")->playing, step.sparks) << step.why;
  }
}

TEST_F(Rewards, OfTheThirdCollectionAreCountedInTheDebugOutput) {
  for (const int number : {1, 30, 30}) common_impl::GetMorphItem("get_collect_morph_item_" + std::to_string(number));
  std::string heard;
  // The listener holds a reference to heard, so it is taken off again before that string goes out
  // of scope.
  host::listen([&](const std::string& line) { heard += line; });
  EXPECT_EQ(common_impl::MorphGetDoneItems(), 2);
  host::listen({});
  EXPECT_EQ(heard, "morph items found: 2");
}

TEST_F(Game, AnInterfaceWithPortraitsAndASkullHearsOfEachChange) {
  const CommonRecord& story = game_data.current().common;
  std::string drawn;
  Module offers = {"interface"};
  offers["PortraitUpdate"] = [&] { drawn += std::to_string(story.currentagent) + (story.agent[2] ? "of3 " : " "); };
  // The flag in the story must change before the interface is called, since the interface draws
  // from the story. A call made sooner would write "too early".
  offers["ButtonSkullShow"] = [&] { drawn += story.skull ? "skull " : "too early "; };
  offers["ButtonSkullHide"] = [&] { drawn += story.skull ? "too early" : "none"; };
  modules::Load(offers);
  common_impl::SetPortrait({true, false, true});
  common_impl::SetCurrentPortrait(3);
  common_impl::SkullShow();
  common_impl::SkullHide();
  EXPECT_EQ(drawn, "1of3 3of3 skull none");
}

TEST_F(Rewards, OfASmallSearchAreHintedAtInTurn) {
  cmn::GotoRoom("rm_gallery");
  pass(2);
  cmn::GotoSubRoom("zz_house");
  pass(2);
  const auto target = [] { return common_impl::hint["win_house"].use_place; };
  const auto find = [this](const std::string& mouse) {
    scene::handler(mouse, &scene::Change::press)();
    pass(1);
  };
  EXPECT_EQ(target(), "spr_house_mouse_1");
  // Finding the second mouse leaves the hint on the first. Once that is found too, the hint passes
  // over the second and goes to the third.
  find("spr_house_mouse_2");
  EXPECT_EQ(target(), "spr_house_mouse_1");
  find("spr_house_mouse_1");
  EXPECT_EQ(target(), "spr_house_mouse_3");
}

TEST_F(Scene, ATextIsTypedLetterByLetter) {
  read(R"(<txt_note/>)");
  const std::string text = "Fünf Äpfel";  // one without a translation is shown as it is
  // The 5 is the time for the whole text: ten letters get half a second each, the first at once,
  // so 0.6 seconds show two and 4.3 show nine. Letters are counted and not bytes, or the ü would
  // be cut in half.
  common_impl::PrintText("txt_note", text, 5, note("typed"));
  const struct {
    double seconds;
    std::string raw, log;
  } steps[] = {{0, "F", ""}, {0.6, "Fü", ""}, {3.7, "Fünf Äpfe", ""}, {0.8, "", "typed "}};
  for (const auto& step : steps) {
    wait(step.seconds);
    EXPECT_EQ(host::find("txt_note")->style.raw, step.raw);
    EXPECT_EQ(log, step.log);
  }
  EXPECT_EQ(scene::get("txt_note")->text, text);
  common_impl::PrintText("txt_note", text, 5, note("again"));
  common_impl::ShowText("txt_note");
  wait(9);
  EXPECT_EQ(log, "typed again ");
  common_impl::PrintText("txt_note", std::string(700, 'x'), 3, note("long"));  // several letters in a step of time
  wait(2.9);
  EXPECT_EQ(log, "typed again ");
  wait(0.1);
  EXPECT_EQ(log, "typed again long ");
}

}  // namespace
