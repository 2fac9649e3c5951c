// Which pages of the tutorial a player sees, by the answers so far.
#include "levels/common/tutorial.h"

#include <sstream>

#include "levels/common/cmn.h"
#include "shared/interface/int_tutorial.h"
#include "tests/game/game_fixture.h"

namespace {

struct Tutorial : Game {
  std::string seen, followed;

  void add(const std::string& page, bool noskip = false) {
    common_impl::tutorial_pages["tutorial_page_" + page] = {
        .noskip = noskip, .answered = [=, this](bool yes) { followed += page + (yes ? " yes " : " no "); }};
  }
  // Asks for pages and answers those that show: "1 yes 2 no".
  void play(const std::string& asked) {
    std::istringstream steps(asked);
    for (std::string page, answer; steps >> page >> answer;) {
      common_impl::TutorialShow("tutorial_page_" + page);
      pass(1);
      if (!int_tutorial::GetTutorialActive()) continue;
      seen += page + " ";
      common_impl::Tutorial_Click(answer);
      pass(1);
    }
  }
};

TEST_F(Tutorial, TellsWhatThePlayerWantsToHear) {
  const struct {
    int mode;
    bool wanted;
    const char *asked, *seen;
  } cases[] = {
      {CASUAL, true, "1 yes 2 empty 3 yes 1 yes 2 yes", "1 2 3 "},
      {CASUAL, true, "1 empty 1 yes", "1 1 "},  // the first one must be answered
      {CASUAL, true, "1 maybe 1 yes", "1 1 "},
      {CASUAL, true, "1 no 2 yes 9 yes 41 yes 41 yes", "1 41 "},
      {CASUAL, true, "1 skipall 2 yes 9 no 10 yes 41 yes", "1 9 41 "},
      {ADVANCED, true, "1 yes 41 yes", "41 "},
      {HARDCORE, true, "1 yes", ""},
      {CUSTOM, false, "1 yes", ""},
      {CUSTOM, true, "1 yes", "1 "},
  };
  for (const auto& c : cases) {
    SetUp();
    seen.clear();
    for (const char* page : {"2", "3", "41"}) add(page);
    for (const char* page : {"1", "9", "10"}) add(page, true);
    game_data.gamemode = c.mode;
    game_data.gamemode_custom.tutorial = c.wanted;
    play(c.asked);
    EXPECT_EQ(seen, c.seen) << c.asked << " in mode " << c.mode;
  }
}

// A page may stop a clock, for instance, that must go on whatever the answer, even if it is the first one of all.
TEST_F(Tutorial, GoesOnAfterAnyAnswer) {
  prg::current = game_data.currentprogress = "secret";
  for (const char* page : {"5_secret", "6_secret"}) add(page);
  play("5_secret yes 6_secret no");
  EXPECT_EQ(followed, "5_secret yes 6_secret no ");
  EXPECT_TRUE(cmn::IsEventStart("see_tutorial_secret"));
  EXPECT_FALSE(scene::get("obj_int_tutorial_buttons_mid")->visible);
}

// The end of the fade that was cut short must not take the next page away.
TEST_F(Tutorial, APageNeedNotWaitForItsFades) {
  interface::TutorialShow({});
  int_tutorial::ForceShowEnd();
  interface::TutorialHide();
  int_tutorial::ForceHideEnd();
  EXPECT_FALSE(int_tutorial::IsActive());
  interface::TutorialShow({});
  pass(1);
  EXPECT_TRUE(int_tutorial::GetTutorialActive());
  EXPECT_TRUE(scene::get("int_tutorial")->visible);
}

}  // namespace
