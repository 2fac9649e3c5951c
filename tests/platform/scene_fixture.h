#pragma once  // An empty scene at time 0, to be filled with the elements of a scene file.
#include <gtest/gtest.h>

#include <string>

#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/scene_file.h"
#include "host/scene/tree.h"

class Scene : public testing::Test {
 protected:
  void SetUp() override {
    host::reset_device({});
    host::new_scene();
    host::reset_clock();
    log.clear();
  }
  void read(const std::string& objects) { ASSERT_TRUE(host::read_scene("<scene>" + objects + "</scene>", "test")); }
  void wait(double seconds) { host::pass(seconds); }
  scene::Handler note(const std::string& what) {
    return [this, what] { log += what + " "; };
  }

  std::string log;  // what has been called, in order
};
