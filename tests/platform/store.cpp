// Profiles survive whatever happens to the program and to their files.
#include "platform/store.h"

#include <gtest/gtest.h>

#include <fstream>

#include "host/files.h"
#include "host/reset.h"
#include "host/store/json.h"
#include "platform/device.h"
#include "platform/sound.h"

namespace fs = std::filesystem;

namespace {

// Drives the profile store on a real folder and checks what is left after failed writes, damaged
// files and removals. The store, the device, the options and the disk hook are shared by the whole
// process, so start() resets them and leaves the files alone, as between two runs of the program.
// A test mostly saves something, harms the files or has host::disk_works refuse some steps, then
// starts again and compares what load() returns with table(n). Files are changed before start(),
// so that the new run meets them.
struct Store : testing::Test {
  const fs::path folder = fs::path(testing::TempDir()) / ("store-" + std::to_string(::getpid()));

  void SetUp() override { start_afresh(); }
  void TearDown() override {
    // The sweep over failing saves ends with a hook that still refers to its local counter, so the
    // hook has to go before anything asks the disk again.
    host::disk_works = {};
    fs::remove_all(folder);
  }

  // The program, started with what lies in the folder.
  void start() const {
    host::disk_works = {};
    host::reset_device({{"profiles", folder}});
    host::reset_options();
    host::reset_store();
  }
  void start_afresh() const {
    fs::remove_all(folder);
    start();
  }

  // False can mean that the name was refused, and then the selection stays as it was, or that the
  // save failed, and then the profile is there and selected all the same.
  bool play_as(const std::string& name, const Value& table) const {
    if (!store::add(name)) return false;
    store::select(name);
    return store::save(table);
  }

  // A stream makes no folders and keeps quiet when it can't open its file, so the folder must
  // exist before this is called.
  void put(const std::string& file, const std::string& content) const {
    std::ofstream(folder / file, std::ios::binary) << content;
  }
  std::string content(const std::string& file) const { return host::read_file(folder / file).value_or("no file"); }

  // Whether a file with this content is still there, under whatever name.
  bool kept(const std::string& wanted) const {
    for (const auto& entry : fs::directory_iterator(folder))
      if (host::read_file(entry.path()) == wanted) return true;
    return false;
  }
};

Value table(int step) {
  return Value::Map{{"chapter", "level1"}, {"step", step}, {"found", Value::List{"key", true, 0.5}}};
}

TEST_F(Store, KeepsTheLastTableOrTheOneBeforeWhereverASaveBreaksOff) {
  struct Case {
    const char* name;
    // Plain function pointers allow no captures, so the fixture is handed in and the result comes
    // back through the reference.
    void (*prepare)(const Store&), (*act)(bool& reported);
  };
  const Case cases[] = {
      {"a profile's next save", [](const Store& s) { s.play_as("Ann", table(1)); },
       [](bool& saved) { saved = store::save(table(2)); }},
      {"the first profile", [](const Store&) {},
       [](bool& saved) {
         store::add("Ann");
         store::select("Ann");
         saved = store::save(table(2));
       }},
      {"one more profile", [](const Store& s) { s.play_as("Ann", table(1)); },
       [](bool& saved) {
         store::add("Bob");
         store::select("Bob");
         saved = store::save(table(2));
       }},
      {"over a damaged file",
       [](const Store& s) {
         s.play_as("Ann", table(1));
         s.put("profile-1.json", "{");
       },
       [](bool& saved) {
         store::load();
         saved = store::save(table(2));
       }},
  };
  for (const Case& c : cases)
    for (const bool stops : {false, true})  // at the n-th step of the disk, or only that one fails
      for (int n = 1;; ++n) {
        SCOPED_TRACE(c.name + std::string(stops ? ", stopped" : ", failed") + " at step " + std::to_string(n));
        start_afresh();
        c.prepare(*this);
        start();
        const std::optional<Value> before = store::load();
        int step = 0;
        // Counts before it judges. For n = 2 the answers are yes, no, no when the disk stops, and
        // yes, no, yes when one step fails.
        host::disk_works = [&] { return ++step, stops ? step < n : step != n; };
        bool saved = false;
        c.act(saved);
        EXPECT_EQ(saved, step < n) << "a failure is reported";
        if (step < n) break;
        EXPECT_EQ(store::load(), table(2)) << "the run goes on with its own table";

        start();
        EXPECT_NE(store::status(), store::Status::DAMAGED_LIST);
        const std::optional<Value> after = store::load();
        // Without a table before, none at all is also right. With table 1 before, only 1 or 2
        // passes, so a loss or a mixture is caught.
        EXPECT_TRUE(after == before || after == table(2));
        EXPECT_TRUE(after || !before);

        store::add("Eve");  // and nothing stands in the way of the next save
        store::select("Eve");
        EXPECT_TRUE(store::save(table(3)));
        start();
        EXPECT_EQ(store::load(), table(3));
      }
}

TEST_F(Store, SetsADamagedProfileAsideBeforeItWrites) {
  play_as("Ann", table(1));
  const std::string whole = content("profile-1.json");
  // Goes from an empty file through sound JSON of the wrong shape to text cut in half. The 100,000
  // brackets would exhaust the stack of a reader that calls itself for each level, and 1e999 is
  // beyond the largest double, about 1.8e308.
  std::vector<std::string> damaged = {
      "",
      "null",
      "[]",
      "{\"format\":1}",
      "{\"format\":1,\"name\":\"Ann\",\"table\":[1]}",
      std::string(1000, '\0'),
      "{\"format\":2,\"name\":\"Ann\",\"table\":{}}",
      whole.substr(0, whole.size() / 2),
      "{\"format\":1,\"table\":{\"a\":" + std::string(100'000, '[') + std::string(100'000, ']') + "}}",
      std::string(100'000, '['),
      "{\"format\":1,\"table\":{\"a\":1e999}}"};
  for (const std::string& bytes : damaged) {
    SCOPED_TRACE(bytes.substr(0, 60));
    // In the second round the short circuit skips load(), so the save is the first to meet the
    // damaged file and must set it aside by itself.
    for (const bool looks_first : {true, false}) {
      put("profile-1.json", bytes);
      start();
      EXPECT_FALSE(looks_first && store::load());
      EXPECT_TRUE(store::save(table(2)));
      EXPECT_TRUE(kept(bytes));
      start();
      EXPECT_EQ(store::load(), table(2));
    }
  }
}

TEST_F(Store, SetsATableAsideThatTheGameRejects) {
  play_as("Ann", table(1));
  const std::string whole = content("profile-1.json");
  start();
  EXPECT_TRUE(store::load());
  store::reject();
  EXPECT_FALSE(store::load());
  EXPECT_TRUE(store::save(table(2)));
  EXPECT_TRUE(kept(whole));
  EXPECT_EQ(store::load(), table(2));
}

TEST_F(Store, BearsFlippedBits) {
  play_as("Ann", table(1));
  play_as("Bob", table(2));
  for (const std::string file : {"profile-2.json", "profiles.json", "selected.json", "settings.json"}) {
    // Has settings.json written; without the file, content() would give its substitute text to be
    // flipped.
    store::save_settings();
    const std::string whole = content(file);
    for (size_t i = 0; i < whole.size(); ++i) {
      std::string flipped = whole;
      // The remainder is taken before the shift: byte 0 has bit 0 flipped and byte 9 has bit 1, so
      // one bit changes in each round.
      flipped[i] = char(flipped[i] ^ (1 << i % 8));
      put(file, flipped);
      start();
      EXPECT_EQ(store::profiles().size(), 2u) << flipped;
      EXPECT_EQ(store::current().empty(), store::status() != store::Status::GOOD);
      const std::optional<Value> read = store::load();
      // A flipped bit may turn one digit into another and leave a readable file, so the table may
      // differ, but it has to be a map.
      EXPECT_TRUE(!read || read->as<Value::Map>()) << flipped;
    }
    put(file, whole);
    start();
  }
}

TEST_F(Store, FindsTheProfilesAgainWhenTheirListIsDamaged) {
  // Each name has three letters, so each profile holds table(3).
  for (const std::string name : {"Zoe", "Ann", "Bob"}) play_as(name, table(int(name.size())));
  const std::string bytes = "{\"format\":1,\"profiles\":[{\"number\":\"../../secret\",\"name\":\"Ann\"}]}";
  put("profiles.json", bytes);
  start();
  EXPECT_EQ(store::status(), store::Status::DAMAGED_LIST);
  EXPECT_EQ(store::current(), "");
  EXPECT_FALSE(store::save(table(9)));
  EXPECT_EQ(store::profiles(), (std::vector<std::string>{"Zoe", "Ann", "Bob"}));
  store::select("Ann");
  EXPECT_EQ(store::status(), store::Status::GOOD);
  EXPECT_EQ(store::load(), table(3));
  EXPECT_TRUE(store::save(table(4)));
  EXPECT_TRUE(kept(bytes));
  start();
  EXPECT_EQ(store::current(), "Ann");
  EXPECT_EQ(store::load(), table(4));
}

TEST_F(Store, TakesAnyNameAndKeepsItOutOfTheFileSystem) {
  const std::vector<std::string> names = {"../../Ann", "/etc/passwd", "Zoë \"Z\" O'Hara",
                                          "con",       "a\nb",        std::string(5000, 'x')};
  for (const std::string& name : names) EXPECT_TRUE(play_as(name, Value::Map{{"name", name}}));
  EXPECT_FALSE(store::add(names[2])) << "taken";
  EXPECT_FALSE(store::add(""));
  start();
  EXPECT_EQ(store::profiles(), names);
  for (const std::string& name : names) {
    store::select(name);
    EXPECT_EQ(store::load(), Value(Value::Map{{"name", name}}));
  }
  // A capital letter, a space or a quote would show that part of a profile's name had got into a
  // file name.
  for (const auto& entry : fs::directory_iterator(folder))
    EXPECT_EQ(entry.path().filename().string().find_first_not_of("abcdefghijklmnopqrstuvwxyz-0123456789."),
              std::string::npos);
}

TEST_F(Store, ForgetsARemovedProfileForGood) {
  for (const std::string name : {"Ann", "Bob", "Eve"}) play_as(name, table(1));
  store::remove("Eve");
  EXPECT_EQ(store::current(), "Ann");
  store::add("Dan");
  EXPECT_EQ(store::current(), "Ann") << "a new one is not selected by itself";
  start();
  EXPECT_EQ(store::profiles(), (std::vector<std::string>{"Ann", "Bob"}));
  for (const std::string name : {"Ann", "Bob"}) store::remove(name);
  // start() follows each round, so the first looks at the running store and the second at a
  // restarted one.
  for (int run = 0; run < 2; ++run, start()) {
    EXPECT_EQ(store::status(), store::Status::NO_PROFILES);
    EXPECT_FALSE(store::load());
    EXPECT_FALSE(store::save(table(1)));
  }
}

TEST_F(Store, EachProfileHasItsOwnTable) {
  play_as("Ann", table(1));
  play_as("Bob", table(2));
  host::disk_works = [] { return false; };
  EXPECT_FALSE(store::save(table(3)));
  store::select("Ann");
  EXPECT_EQ(store::load(), table(1));
  store::select("Bob");
  EXPECT_EQ(store::load(), table(3)) << "though the disk refused it";
}

TEST_F(Store, WritesWhatTheDiskHasRefusedWithTheNextSaveWhoeverPlaysThen) {
  play_as("Ann", table(1));
  host::disk_works = [] { return false; };
  EXPECT_FALSE(store::save(table(2)));
  EXPECT_FALSE(play_as("Eve", table(3)));
  EXPECT_FALSE(play_as("Bob", table(4)));
  sound::set_volume(sound::Channel::MUSIC, 0.25);
  EXPECT_FALSE(store::save_settings());
  host::disk_works = {};
  store::select("Ann");
  store::select("Bob");
  // Bob's save must also leave Ann's table 2, Eve's table 3 and the volume on the disk, which
  // refused them before.
  EXPECT_TRUE(store::save(table(5)));
  start();
  EXPECT_EQ(store::current(), "Bob");
  EXPECT_EQ(sound::volume(sound::Channel::MUSIC), 0.25);
  for (const auto& [name, step] : {std::pair("Ann", 2), {"Eve", 3}, {"Bob", 5}}) {
    store::select(name);
    EXPECT_EQ(store::load(), table(step)) << name;
  }
}

TEST_F(Store, TakesNoRoomOnAFullDisk) {
  for (const std::string name : {"Ann", "Bob"}) play_as(name, table(1));
  int step = 0;
  // The first step succeeds and the second fails, so the new file may already have been begun.
  host::disk_works = [&] { return ++step != 2; };
  EXPECT_FALSE(store::save(table(2)));
  EXPECT_FALSE(fs::exists(folder / "profile-2.json.new")) << "half of what was to be written";
  step = 0;
  // Allows two steps and refuses the rest, so the removal can delete the profile's file but not
  // finish the list.
  host::disk_works = [&] { return ++step <= 2; };
  store::remove("Ann");
  EXPECT_FALSE(fs::exists(folder / "profile-1.json")) << "though the list couldn't be written";
  host::disk_works = {};
  EXPECT_TRUE(store::save(table(3)));
  start();
  EXPECT_EQ(store::profiles(), std::vector<std::string>{"Bob"});
}

TEST_F(Store, SettingsStay) {
  sound::set_volume(sound::Channel::MUSIC, 0.25);
  // Out of range: 7 comes back as 1, and the gamma of 0.1 comes back as 0.5.
  sound::set_volume(sound::Channel::VOICE, 7);
  device::set_gamma(0.1);
  device::set_wide_screen(true);
  device::set_performance_mode(1);
  EXPECT_TRUE(store::save_settings());
  device::set_wide_screen(false);
  start();
  EXPECT_EQ(sound::volume(sound::Channel::MUSIC), 0.25);
  EXPECT_EQ(sound::volume(sound::Channel::VOICE), 1);
  EXPECT_EQ(device::gamma(), 0.5);
  EXPECT_EQ(device::app_width(), 1366);
  EXPECT_EQ(device::performance_mode(), 1);
  host::reset_device({{"profiles", folder}, {"wide_display", "yes"}});
  device::set_wide_screen(false);
  store::save_settings();
  // Only the options are read again, for start() would also reset the device and lose its
  // wide_display.
  host::reset_options();
  EXPECT_FALSE(device::wide_screen()) << "he has chosen";
  fs::remove(folder / "settings.json");
  host::reset_options();
  EXPECT_TRUE(device::wide_screen());
  device::set_consent(1);
  put("selected.json", "{}");
  start();
  EXPECT_EQ(device::consent(), 1) << "written at once";
}

}  // namespace
