#pragma once  // The test chapter as a new player finds it, for what takes a whole game but no story.
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "host/scene/clock.h"
#include "host/session.h"
#include "platform/session.h"
#include "platform/store.h"
#include "shared/mod_common.h"
#include "tests/chapter/chapter.h"

class Game : public testing::Test {
 protected:
  void SetUp() override {  // also to begin again
    add_test_chapter();
    host::open({{"assets", "assets:tests/assets"}, {"profiles", folder}, {"level", "test"}});
    store::add("Player");
    common::ProfileSet("Player", false);
    session::switch_level("test");
    pass(2);
  }
  void TearDown() override {
    host::close();
    std::filesystem::remove_all(folder);
  }
  void pass(double seconds) { host::pass(seconds); }

 private:
  const std::filesystem::path folder = std::filesystem::path(testing::TempDir()) / ("game-" + std::to_string(getpid()));
};
