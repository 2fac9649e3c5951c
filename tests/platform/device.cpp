// Texts, the guide, and what the game asks of the player's machine.
#include "platform/device.h"

#include <gtest/gtest.h>

#include <fstream>

#include "host/desktop.h"
#include "host/devices.h"
#include "host/files.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/store/options.h"
#include "platform/messages.h"
#include "platform/texts.h"

namespace fs = std::filesystem;

namespace {

// Gives each test a machine with its own folders. The process number in the name keeps runs at the
// same time out of each other's files.
struct Device : testing::Test {
  const fs::path folder = fs::path(testing::TempDir()) / ("device-" + std::to_string(::getpid()));
  std::vector<std::string> lines;

  void SetUp() override {
    host::reset_device(
        {{"assets", folder / "assets"}, {"profiles", folder / "profiles"}, {"documents", folder / "documents"}});
    host::reset_options();
    host::reset_texts();
    host::listen([this](const std::string& line) { lines.push_back(line); });
  }
  // The listener holds this object, and a test may have set the devices to a local one. Both are
  // taken back here, also after a failed check, so that no later test calls into something that is
  // gone.
  void TearDown() override {
    host::listen({});
    host::devices = &host::NO_DEVICES;
    fs::remove_all(folder);
  }
  // Makes the folders on the way and writes in binary, so that line ends and byte marks arrive
  // exactly as given.
  void put(const std::string& file, const std::string& content) const {
    fs::create_directories((folder / file).parent_path());
    std::ofstream(folder / file, std::ios::binary) << content;
  }
};

// An entry may begin with the home folder or be an absolute path. A relative one such as papers is
// not used, and the Documents folder in the home takes its place.
TEST_F(Device, FindsTheDocumentsWhereverTheSystemHasThem) {
  // A string cannot be made from a null pointer, so a missing variable becomes an empty one.
  const std::string home = std::getenv("HOME") ? std::getenv("HOME") : "";
  ::setenv("XDG_CONFIG_HOME", folder.c_str(), 1);
  for (const auto& [entry, documents] : {std::pair<std::string, std::string>{"$HOME/Dokumente", home + "/Dokumente"},
                                         {"/mnt/data/Papers", "/mnt/data/Papers"},
                                         {"papers", home + "/Documents"}}) {
    // The music line comes first to show that the entry is picked by its key and not by its place.
    put("user-dirs.dirs", "XDG_MUSIC_DIR=\"$HOME/Musik\"\nXDG_DOCUMENTS_DIR=\"" + entry + "\"\n");
    EXPECT_EQ(host::own_machine()["documents"], documents + "/Marrowgate");
  }
  ::unsetenv("XDG_CONFIG_HOME");
}

TEST_F(Device, ReadsTextsInTheOrderOfTheirNames) {
  // This file has a byte mark, a remark, Windows line ends and no end to its last line. A text is
  // split at its first equals sign, so str_sum keeps the second one, and str_none is empty but not
  // missing.
  put("assets/strings/b.txt",
      "\xEF\xBB\xBF# The hotel\r\n\r\nstr_door = Who's there?\\nNobody.\r\nstr_sum=1 + 1 = 2\nstr_none =");
  put("assets/strings/a.txt", "str_key = A key\nthis is no text\nstr_key = Another key\n");
  put("assets/strings_ce/a.txt", "str_sum = 3\n");
  texts::load("assets/strings");
  EXPECT_EQ(host::record().warnings.size(), 2u) << "no text, and one text twice";
  EXPECT_EQ(texts::text("str_sum"), "1 + 1 = 2");
  // A later load replaces texts of the same key, so str_sum becomes 3 while str_door stays. The
  // folder is found without assets in front, too.
  texts::load("strings_ce");
  EXPECT_EQ(texts::text("str_sum"), "3");
  EXPECT_EQ(texts::text("str_door"), "Who's there?\nNobody.");
  EXPECT_EQ(texts::text("str_none"), "");
  EXPECT_EQ(texts::text(""), "");

  lines.clear();
  // A missing text is shown as its own key. Three requests leave one line in the log, so a text
  // that is asked for again and again does not flood it.
  for (int i = 0; i < 3; ++i) EXPECT_EQ(texts::text("str_lost"), "str_lost");
  EXPECT_FALSE(texts::has("str_lost"));
  EXPECT_EQ(lines.size(), 1u);
}

TEST_F(Device, ReadsTheGuide) {
  // The line break inside an item must become a single space, items are joined by a mark for a new
  // line, and the empty page still counts, which makes two pages in the first chapter.
  put("assets/guide/guide_en.xml", R"(<guide header="Contents"><chapter header="1. The hotel">
      <page images="gate.png door.png"><item>Take the
        key.</item><item>Open the door.</item></page><page/></chapter><chapter header="2. The cellar"/></guide>)");
  const std::optional<Value> guide = texts::read_guide("assets/guide/guide_en");
  ASSERT_TRUE(guide);
  EXPECT_EQ((*guide)["toc"],
            Value(Value::Map{{"header", "Contents"}, {"chapters", Value::List{"1. The hotel", "2. The cellar"}}}));
  const Value::List& chapters = (*guide)["chapters"].list();
  ASSERT_EQ(chapters.size(), 2u);
  ASSERT_EQ(chapters[0]["pages"].list().size(), 2u);
  const Value& page = chapters[0]["pages"].list()[0];
  EXPECT_EQ(page["text"].text(), "Take the key.&nl&Open the door.");
  EXPECT_EQ(page["images"].list().at(1)["src"].text(), "door.png");

  EXPECT_FALSE(texts::read_guide("guide/guide_fr"));
  EXPECT_TRUE(host::record().warnings.empty()) << "another language is tried then";
  // A guide that is there but broken off gives nothing either, but this time with a warning.
  put("assets/guide/guide_fr.xml", "<guide><chapter>");
  EXPECT_FALSE(texts::read_guide("guide/guide_fr"));
  EXPECT_FALSE(host::record().warnings.empty());
}

// The copy is made from a path without its ending and lands under its bare file name. Paths that
// lead out of the assets, a folder, a missing picture and an empty path must all be refused, by
// both calls.
TEST_F(Device, HandsOutItsOwnFilesOnly) {
  put("assets/levels/menu/1_wallpaper.png", "picture");
  put("secret.png", "secret");
  fs::create_directories(folder / "assets/empty");
  EXPECT_TRUE(device::copy_to_documents("assets/levels/menu/1_wallpaper"));
  EXPECT_EQ(host::read_file(folder / "documents/1_wallpaper.png"), "picture");
  const std::string secret = folder / "secret.png";
  const std::vector<std::string> refused = {"../secret.png",
                                            "assets/../../secret",
                                            secret,
                                            "assets/" + secret,
                                            "assets/empty",
                                            "assets/levels/menu/2_wallpaper",
                                            ""};
  for (const std::string& path : refused) {
    EXPECT_FALSE(device::copy_to_documents(path)) << path;
    EXPECT_FALSE(device::install_screensaver(path)) << path;
  }
  // With a disk that fails, even a good path must give false. The hook is shared by all tests, so
  // it is cleared right after.
  host::disk_works = [] { return false; };
  EXPECT_FALSE(device::install_screensaver("levels/menu/1_wallpaper.png"));
  host::disk_works = {};
  // Only the first copy counts; neither the refusals nor the failed disk have left an entry.
  EXPECT_EQ(host::record().copied.size(), 1u);
}

TEST_F(Device, GivesTheFinishedPictureForAScreensaver) {
  // Reads the assets of the game itself, by a path relative to the working folder, and writes only
  // the documents into the folder of the test.
  host::reset_device({{"assets", "assets"}, {"documents", folder / "documents"}});
  for (const std::string n : {"1", "2", "3", "4"}) {
    const std::string place = "assets/levels/menu/rm_extra/screensaver" + n + "/", picture = n + "_screensaver.jpg";
    EXPECT_TRUE(device::install_screensaver(place + "marrowgate_lantern_oath_ce_" + n + ".scr"));
    // The word none stands in for a copy that is missing. Without it, two missing files would
    // compare as equal and the check would pass.
    EXPECT_EQ(host::read_file(folder / "documents" / picture).value_or("none"), host::read_file(place + picture));
  }
}

TEST_F(Device, OpensPagesOfTheWebOnly) {
  EXPECT_TRUE(device::open_page("https://marrowgate.example/?a=1&b=2"));
  // Kept to show at the end that a refused address does not replace the page opened before.
  const std::string page = host::record().page;
  for (const char* address : {"", "file:///etc/passwd", "--help", "https://a b", "https://a\n", "http://a\"$(x)\""})
    EXPECT_FALSE(device::open_page(address)) << address;
  EXPECT_EQ(host::record().page, page);
}

TEST_F(Device, TellsAboutTheDisplayModeBeforeTheSetterReturns) {
  struct Stubborn : host::Devices {
    bool set_full_screen(bool) override { return false; }
  } stubborn;
  std::vector<std::string> heard;
  const int layout = messages::subscribe(messages::LAYOUT_CHANGED, [&](const Value&) {
    heard.push_back("layout " + std::to_string(int(device::app_width())));
  });
  const int mode = messages::subscribe(messages::DISPLAY_MODE, [&](const Value& p) {
    // A field that is missing counts as true, so only a message that says false to both is a
    // refusal.
    const bool refused = !p["full_screen"].truth(true) && !p["wide_screen"].truth(true);
    heard.push_back(refused ? "refused" : "changed");
  });
  // The setters run with no wait in between, so whatever is heard was sent before they returned.
  host::devices = &stubborn;
  device::set_wide_screen(true);
  device::set_full_screen(true);
  // Both listeners write into a local list, so they must go before it does.
  messages::unsubscribe(layout);
  messages::unsubscribe(mode);
  // The wide screen is granted: first the new layout, already 1366 wide, then the news of the
  // mode. The full screen is refused, which sends a message but no new layout.
  EXPECT_EQ(heard, (std::vector<std::string>{"layout 1366", "changed", "refused"}));
  EXPECT_FALSE(device::full_screen());
}

TEST_F(Device, DrawsTheSameNumbersFromTheSameSeed) {
  const auto draw = [](const char* seed) {
    host::reset_device({{"seed", seed}});
    std::vector<double> numbers(1000);
    for (double& n : numbers) n = device::random();
    return numbers;
  };
  const std::vector<double> numbers = draw("7");
  EXPECT_EQ(numbers, draw("7"));
  EXPECT_NE(numbers, draw("8"));
  double sum = 0;
  for (const double n : numbers) {
    EXPECT_TRUE(n >= 0 && n < 1);
    sum += n;
  }
  // The mean of 1000 even draws strays by about 0.009, so 0.05 is more than five times that. The
  // seed is fixed, so the result is the same in every run.
  EXPECT_NEAR(sum / 1000, 0.5, 0.05);
}

}  // namespace
