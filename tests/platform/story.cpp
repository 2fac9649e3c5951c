// Stories that fail say where and why; the same story runs the same way each time.
#include "host/story/story.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <sstream>

#include "host/scene/clock.h"
#include "host/window/window.h"
#include "tests/chapter/chapter.h"

namespace {

namespace fs = std::filesystem;

// Plays short scripts through host::play_story and judges them by the status, by what goes to the
// standard error stream and by the log. A test writes its script into a folder of its own or names
// one from tests/stories, and play() runs it with the test assets and collects the outcome. The
// paths under tests/ are relative, so the tests have to run from the folder that holds it.
struct Story : testing::Test {
  const fs::path folder = fs::path(testing::TempDir()) / ("story-" + std::to_string(getpid()));

  // The folder has to be there before write() is called, since a file stream makes none and
  // wouldn't complain.
  Story() {
    add_test_chapter();
    fs::create_directories(folder);
  }
  ~Story() override { fs::remove_all(folder); }

  struct Outcome {
    int status;
    std::string said;
  };
  // Works on a copy, so a caller's performance stays as it was. Without a pass of its own a story
  // gets host::skip. The capture must be ended before the next one begins, for GoogleTest allows
  // one at a time.
  Outcome play(host::Performance p) {
    p.settings["assets"] = "assets:tests/assets";
    if (!p.pass) p.pass = host::skip;
    testing::internal::CaptureStderr();
    const int status = host::play_story(p);
    return {status, testing::internal::GetCapturedStderr()};
  }
  // The unnamed stream closes at the end of its statement, so the whole text is in the file before
  // its path is handed out.
  std::string write(const std::string& name, const std::string& text) {
    std::ofstream(folder / name) << text;
    return folder / name;
  }
};

std::string content(const fs::path& file) {
  std::ostringstream text;
  text << std::ifstream(file).rdbuf();
  return text.str();
}

TEST_F(Story, SaysWhereAndWhyItFails) {
  write("part.story", "\npress spr_hall_back  # only looks\n");
  // Place and reason are looked for as parts of the output, so ":3: press" will do for the third
  // line of a.story. The last story only draws a warning, yet it has to fail like the others.
  const struct {
    const char *steps, *place, *reason;
  } cases[] = {
      {"jump spr_key", "a.story:1: jump spr_key", "there is no step jump"},
      {"press", "a.story:1: press", "too few words"},
      {"start level=test\nuntil free\npress spr_dragon", "a.story:3: press spr_dragon", "there is no spr_dragon"},
      {"start level=test\nuntil free\npress grm_hall_cellar", ":3: press", "it is hidden"},
      {"start level=test\nuntil free\npress spr_cupboard_key", ":3: press", "not on view"},
      {"start level=test\nuntil free\npress gzz_hall_cupboard\nuntil free\npress gzz_hall_cupboard", ":5: press",
       "rm_hall is inactive"},
      {"start level=test\nuntil free\ninclude part.story", "part.story:2: press spr_hall_back", "no presses"},
      {"start level=test\nuntil free\nexpect gzz_hall_cupboard.x > 300", ":3: expect", "it is 300"},
      {"start level=test\nuntil free\nexpect screen rm_cellar", ":3: expect", "it is rm_hall"},
      {"start level=test\nuntil screen rm_cellar", ":2: until", "it doesn't come to that: it is rm_hall"},
      {"start level=test\nexpect saved progress.std != level1", ":2: expect", "several values"},
      {"start level=test\nexpect sunshine", ":2: expect", "no condition sunshine"},
      {"start level=test\nuntil free\nstart developer=maybe\nuntil free\nstart seed", ":5: start seed", "KEY=VALUE"},
      {"start level=test\nexpect not playing test/env/aud_hall_env", ":2: expect", "begins with assets/"},
      {"start level=test\nexpect not playing assets/audio/aud_hall.ogg", ":2: expect", "no ending"},
      {"start levle=test\nwait 1", ":1: start", "a setting levle"},
      {"start level=test\nwait soon", ":2: wait", "soon is no number"},
      {"start level=test\nwithin 500 screen rm_cellar", ":2: within", "after 500"},
      {"start level=test\nuntil free\nrelease", ":3: release", "isn't down"},
      {"start level=test\nuntil free\nhold 5 5\npress 5 5", ":4: press", "down already"},
      {"start level=test\nuntil free\ndrop gzz_hall_cupboard", ":3: drop", "holds nothing"},
      {"start level=test\nuntil free\nmove gzz_hall_cupboard 0 500", ":3: move", "out of view"},
      {"start level=test\nuntil free\npress spr_hall_cobweb", ":3: press", "in the area of int_dialog_task"},
      {"start level=nowhere", "warning", "no chapter nowhere"},
  };
  for (const auto& c : cases) {
    const Outcome outcome = play({.file = write("a.story", c.steps)});
    EXPECT_EQ(outcome.status, 1) << c.steps;
    EXPECT_NE(outcome.said.find(c.place), std::string::npos) << c.steps << "\nsaid: " << outcome.said;
    EXPECT_NE(outcome.said.find(c.reason), std::string::npos) << c.steps << "\nsaid: " << outcome.said;
  }
}

TEST_F(Story, RunsTheSameWayEachTime) {
  // The second log lies in a folder that doesn't exist yet, so playing has to make it.
  for (const char* log : {"1", "new/2"})
    EXPECT_EQ(play({.file = "tests/stories/rooms.story", .log = folder / log}).status, 0);
  // A missing log reads as empty, and two empty ones would be equal; this shows that there is
  // something to compare.
  EXPECT_NE(content(folder / "1").find("screen rm_cellar"), std::string::npos);
  EXPECT_EQ(content(folder / "1"), content(folder / "new/2"));
}

TEST_F(Story, TellsOfItsSoundsAlsoToWhoLooksOn) {
  const std::string story = write("a.story",
                                  "start level=test\nuntil free\npress gzz_hall_cupboard\nuntil open zz_cupboard\n"
                                  "press spr_cupboard_key\npress obj_int_frame_subroom_button_zz_cupboard\n"
                                  "until can press inv_key\ndrag inv_key obj_hall_use_key");
  // Having a pass of its own, this story is played with host::watch in a hidden window instead of
  // being skipped through, and its log must name the sounds all the same.
  const Outcome seen = play({.file = story,
                             .log = folder / "log",
                             .begin = host::open_hidden_window,
                             .pass = host::watch,
                             .take_picture = host::take_picture});
  EXPECT_EQ(seen.status, 0) << seen.said;
  EXPECT_NE(content(folder / "log").find(" sound assets/audio/"), std::string::npos);
}

TEST_F(Story, LeavesItsSavesForAnother) {
  const std::string first = write("a.story",
                                  "start level=test\nuntil free\npress gzz_hall_cupboard\nuntil open zz_cupboard\n"
                                  "press spr_cupboard_key\nuntil has inv_key"),
                    second = write("b.story", "start level=test profiles=new/saves\nuntil free\nexpect has inv_key");
  // The order matters: the second story never picks up the key, so it can have it only from what
  // the first one saved.
  for (const std::string& file : {first, second}) {
    const Outcome outcome = play({.file = file, .saves = folder / "new/saves"});
    EXPECT_EQ(outcome.status, 0) << outcome.said;
  }
}

TEST_F(Story, FailsWhereItsLogCantBeWritten) {
  const std::string story = write("a.story", "start level=test");
  // The script is a file and can't hold another, so this path fails whatever the user's rights
  // are.
  const Outcome outcome = play({.file = story, .log = story + "/log"});
  EXPECT_EQ(outcome.status, 1);
  EXPECT_NE(outcome.said.find(story + "/log"), std::string::npos) << outcome.said;
}

}  // namespace
