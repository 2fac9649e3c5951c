// What a player has reached is there again, however the program ends.
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

#include "host/record.h"
#include "host/reset.h"
#include "platform/store.h"
#include "shared/mod_common.h"
#include "shared/save.h"

namespace {

// Starts the program's storage again and again over one folder on disk, so that only what was
// written there outlives a start. Setup saves a profile with a game mode of 2 and starts anew, and
// the tests then close early, damage the file or remove it. The folder's name holds the process
// number, which keeps runs side by side apart.
struct Profiles : testing::Test {
  const std::filesystem::path folder = testing::TempDir() + "profiles-" + std::to_string(::getpid());

  void SetUp() override {
    host::listen([](const std::string&) {});
    start();
    store::add("Ann");
    common::ProfileSet("Ann", false);
    game_data.gamemode = 2;
    common::SaveProfiles();
    start();
  }
  void TearDown() override {
    host::listen({});
    std::filesystem::remove_all(folder);
  }
  // Both resets are needed: one points the device at the folder, the other drops what the store
  // holds in memory.
  void start() {
    host::reset_device({{"profiles", folder}, {"audio", "no"}});
    host::reset_store();
  }
  void put(const std::string& content) { std::ofstream(folder / "profile-1.json") << content; }
};

TEST_F(Profiles, ClosingTheWindowOverTheStartChecksLosesNothing) {
  EXPECT_TRUE(common::LoadProfile());
  common::SoundDeviceCheck();  // tells that nothing can be heard, and waits
  common::ApplicationClose();
  start();
  EXPECT_TRUE(common::LoadProfile());
  EXPECT_EQ(game_data.gamemode, 2);
}

TEST_F(Profiles, ADamagedOneIsStillToldOfAtTheNextStart) {
  // The first isn't complete JSON. The second is, but has a number where the progress table
  // belongs.
  for (const char* content : {"{", "{\"format\":1,\"name\":\"Ann\",\"table\":{\"progress\":5}}"}) {
    put(content);
    start();
    EXPECT_FALSE(common::LoadProfile());
    // Closing after a failed load must not write over the damaged file, or the next start would
    // have nothing to tell.
    common::ApplicationClose();
    start();
    EXPECT_FALSE(common::LoadProfile());
    common::ProfileSet("Ann", true);
    EXPECT_TRUE(common::LoadProfile());
  }
}

TEST_F(Profiles, OneWhoseFirstSaveNeverReachedTheDiskBeginsAnew) {
  std::filesystem::remove(folder / "profile-1.json");
  start();
  // A value other than the default, to show that the check puts it back to 0.
  game_data.gamemode = 1;
  EXPECT_TRUE(common::ProfileCheck()) << "nothing was damaged";
  EXPECT_EQ(game_data.gamemode, 0);
}

}  // namespace
