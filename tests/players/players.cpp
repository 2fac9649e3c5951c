// Each chapter as those play it who don't know it. docs/stories.md tells how to let them play longer.
#include <gtest/gtest.h>

#include <algorithm>
#include <cstdlib>
#include <deque>
#include <iostream>

#include "host/story/scratch.h"
#include "shared/chapter.h"
#include "tests/players/apart.h"
#include "tests/players/curious.h"
#include "tests/players/developers.h"
#include "tests/players/doubter.h"
#include "tests/players/follower.h"
#include "tests/players/hasty.h"
#include "tests/players/onlooker.h"
#include "tests/players/random_player.h"

namespace fs = std::filesystem;

namespace players {

namespace {

// So many lines of a failed story are shown in the test's output.
constexpr size_t LAST_MOVES = 25;

// An unset or empty variable gives the default. Text that isn't a number gives 0, as std::atof
// does.
double asked(const char* variable, double otherwise) {
  const char* value = std::getenv(variable);
  return value && *value ? std::atof(value) : otherwise;
}

std::string last_moves(const fs::path& story) {
  std::ifstream in(story);
  std::deque<std::string> lines;
  for (std::string line; std::getline(in, line);) {
    lines.push_back(line);
    // Dropping the oldest line at once keeps memory small for long stories: of 100 lines, 76 to
    // 100 are left.
    if (lines.size() > LAST_MOVES) lines.pop_front();
  }
  std::string moves;
  for (const auto& line : lines) moves += "  " + line + "\n";
  return moves;
}

struct Play {
  Chapter chapter;
  GameMode mode;
};
// googletest prints a play with this, and PrintToStringParamName makes it part of the test's name,
// so it may hold only letters, digits and underscores.
std::ostream& operator<<(std::ostream& out, const Play& play) {
  return out << play.chapter << '_' << cmn::gamemode_types[play.mode];
}

// A mode of the extras is played in the game mode that its profile has.
std::vector<Play> plays(bool also_without_story) {
  std::vector<Play> all;
  // A chapter with a story gives two plays, casual and hardcore. One without gives a single play,
  // and only if asked for.
  for (const Chapter& chapter : CHAPTERS) {
    if (*chapter.story || also_without_story) all.push_back({chapter, CASUAL});
    if (*chapter.story) all.push_back({chapter, HARDCORE});
  }
  return all;
}

std::vector<Play> casual_plays() {
  std::vector<Play> all = plays(false);
  std::erase_if(all, [](const Play& play) { return play.mode != CASUAL; });
  return all;
}

// Gives the seconds that were played, or nothing after a failure.
std::optional<double> let_play(double (*player)(const Visit&), const Play& play, unsigned seed) {
  const host::Scratch scratch;
  const Visit visit = {play.chapter, play.mode, seed, scratch.path / "profiles", scratch.path / "story"};
  // The player runs in a copy of the game, from which only a string comes back. The plus sign
  // marks a success: "+12.500000" is read as 12.5 seconds, sign included. Anything else is taken
  // for the text of a failure, so a Finding must not begin with a plus.
  const std::string said = apart([&]() -> std::string {
                             try {
                               return "+" + std::to_string(player(visit));
                             } catch (const Finding& finding) {
                               return finding.what();
                             }
                           }).value_or("the game has crashed or hung");
  if (said[0] == '+') return std::stod(said);
  // The name of a parameterized test has its parameter after a slash, which would be a folder in
  // the path. It is cut off, and the play and the seed are added, so that failures of different
  // plays or seeds don't overwrite each other's story.
  std::string name = testing::UnitTest::GetInstance()->current_test_info()->name();
  name = name.substr(0, name.find('/')) + "-" + testing::PrintToString(play) + "-" + std::to_string(seed);
  const fs::path kept = fs::path(testing::TempDir()) / (name + ".story");
  // The story is taken out of the scratch folder to where it can be found after the test. A later
  // run with the same name replaces it.
  fs::copy_file(visit.story, kept, fs::copy_options::overwrite_existing);
  // This doesn't end the test, so callers with several seeds go on to the next one.
  ADD_FAILURE() << "seed " << seed << ": " << said << "\n./play --story " << kept.string()
                << " plays it again. It ends with\n"
                << last_moves(kept);
  return {};
}

double follow_hints(const Visit& visit) {
  Player player(visit);
  Follower(player).finish();
  return player.time_played();
}

// Tests that need another set of parameters have a fixture of their own, since a suite is
// instantiated as a whole.
struct Chapters : testing::TestWithParam<Play> {};
struct ChaptersAndModes : Chapters {};
struct Hasty : Chapters {};
struct Onlooker : testing::TestWithParam<std::string> {};
struct Developers : Chapters {};

// The result can be dropped here, because let_play() has already recorded a failure.
TEST_P(Chapters, TheHintFollowerWalksToTheEnd) { let_play(follow_hints, GetParam(), 1); }

TEST_P(Chapters, TheDoubterLoadsWhatPlayHasLeft) {
  const std::string differences = doubt(GetParam().chapter, GetParam().mode);
  EXPECT_TRUE(differences.empty()) << differences;
}

TEST_P(Onlooker, TheOnlookerCanPressWhatHeSees) {
  const std::string story = "tests/stories/" + GetParam() + ".story";
  // Only the story matters to the onlooker, so the other fields stay empty. The chapter holds a
  // bare pointer into the string, which has to outlive the call.
  EXPECT_EQ(look_on({"", "", story.c_str()}), "");
}

TEST_P(Hasty, TheHastyOneIsToldThatHeIsTooEarlyOrWrong) { EXPECT_EQ(haste(GetParam().chapter), ""); }

TEST_P(Hasty, TheCuriousOneIsAnswered) { EXPECT_EQ(ask_about_all(GetParam().chapter), ""); }

TEST_P(ChaptersAndModes, TheRandomPlayerFindsNothing) {
  const double hours = asked("PLAYERS_HOURS", 0);
  // If hours are asked for, one seed is the least, otherwise two.
  const auto first = unsigned(asked("PLAYERS_FIRST_SEED", 1)),
             seeds = unsigned(asked("PLAYERS_SEEDS", hours > 0 ? 1 : 2));
  double played = 0;
  unsigned count = 0;
  // The given number of seeds is played in any case, failures or not. After that the hours decide,
  // and a failure ends the loop: failed seeds add no time, so it might otherwise never reach the
  // hours. With the defaults, seeds 1 and 2 are played.
  for (; count < seeds || (played < hours && !HasFailure()); ++count)
    played += let_play(play_at_random, GetParam(), first + count).value_or(0) / 3600;
  std::cout << count << " seeds, " << played << " hours of game time\n";
}

TEST_P(Developers, TheEmbeddedBotReachesTheEnd) { let_play(let_embedded_bot_play, GetParam(), 1); }

TEST_P(Developers, TheBotControllerForcesNothing) {
  // The lambda captures nothing, which lets it turn into the plain function pointer that
  // let_play() takes.
  let_play([](const Visit& v) { return let_controller_play(v, "bot.all_objs_touch=0 wide=yes"); }, GetParam(), 1);
}

TEST_P(Developers, TheBotControllerTouchesAllAndQuitsAfterEachStep) {
  let_play([](const Visit& v) { return let_controller_play(v, "bot.force_quit=1"); }, GetParam(), 1);
}

TEST_P(Developers, EachCompletedElementLeadsToTheNext) { let_play(complete_one_by_one, GetParam(), 1); }

// The default for most is the largest unsigned number, which means no limit.
void with_each_seed(double (*player)(const Visit&), const Play& play, unsigned most = ~0u) {
  const auto first = unsigned(asked("PLAYERS_FIRST_SEED", 1));
  const auto seeds = std::min(unsigned(asked("PLAYERS_SEEDS", 1)), most);
  // With a first seed of 5 and three seeds, 5, 6 and 7 are played. A failed one doesn't stop the
  // rest.
  for (unsigned seed = first; seed < first + seeds; ++seed) let_play(player, play, seed);
}

// However many seeds are asked for, no more than LEAP are played.
TEST_P(Developers, WhatIsCompletedAtOnceCanBePlayedToTheEnd) { with_each_seed(complete_at_once, GetParam(), LEAP); }

TEST_P(Developers, CheatsInTheMiddleOfPlayLeaveAWayOn) { with_each_seed(cheat_while_playing, GetParam()); }

// The developers' tests run once for each chapter with a story, in casual mode.
INSTANTIATE_TEST_SUITE_P(Players, Developers, testing::ValuesIn(casual_plays()), testing::PrintToStringParamName());
// Each value serves twice, as the name of the story file and as that of the test, so it must suit
// both.
INSTANTIATE_TEST_SUITE_P(Players, Onlooker,
                         testing::Values("chapter1", "chapter1_otherwise", "chapter2", "chapter2_otherwise", "chapter3",
                                         "chapter3_otherwise", "bonus_chapter", "bonus_chapter_otherwise"),
                         [](const auto& story) { return story.param; });
INSTANTIATE_TEST_SUITE_P(Players, Hasty, testing::ValuesIn(casual_plays()), testing::PrintToStringParamName());
INSTANTIATE_TEST_SUITE_P(Players, Chapters, testing::ValuesIn(plays(false)), testing::PrintToStringParamName());
// Unlike the suite above, this one also takes in the modes without a story, which the random
// player can play but nobody can win.
INSTANTIATE_TEST_SUITE_P(Players, ChaptersAndModes, testing::ValuesIn(plays(true)), testing::PrintToStringParamName());

}  // namespace

}  // namespace players
