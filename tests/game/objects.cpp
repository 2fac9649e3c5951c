// The small services for objects of the scene and their names.
#include <string>
#include <utility>
#include <vector>

#include "levels/common/mod_common_impl.h"
#include "shared/mod_common.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Splits names at underscores and joins them again, and copies the looks of one scene object onto
// another. The cases go both ways, so no empty part may be lost.
TEST(Names, AreTakenApartAndPutTogetherAgain) {
  const std::pair<std::string, std::vector<std::string>> cases[] = {
      {"obj_bag_use_key", {"obj", "bag", "use", "key"}},
      {"lobby", {"lobby"}},
      {"rm__lobby", {"rm", "", "lobby"}},
      {"_x_", {"", "x", ""}},
      {"", {""}},
  };
  for (const auto& [name, parts] : cases) {
    EXPECT_EQ(common_impl::Parser(name), parts);
    EXPECT_EQ(common_impl::Expose(parts), name);
  }
  // No parts at all also give an empty name, though an empty name is taken apart into one empty
  // part.
  EXPECT_EQ(common_impl::Expose({}), "");
}

TEST_F(Scene, OneObjectTakesOnTheLooksOfAnother) {
  read(R"(<txt_sign at="30 40" opacity="0.5" off="input" text="str_open"/><txt_count/><txt_twin/>)");
  scene::set("txt_count", {.raw = "2/6"});
  scene::set("txt_twin", common::GetObjParamsForSet("txt_sign").value());
  const scene::Properties twin = scene::get("txt_twin").value();
  EXPECT_EQ(scene::scene_position("txt_twin"), (scene::Point{30, 40}));
  EXPECT_EQ(twin.opacity, 0.5);
  EXPECT_FALSE(twin.input);
  EXPECT_EQ(twin.text, "str_open");
  // The twin has a text key by now, and the raw lettering must still come through.
  scene::set("txt_twin", common::GetObjParamsForSet("txt_count").value());
  EXPECT_EQ(scene::lettering("txt_twin").raw, "2/6");
  // An unknown object gives no value, rather than default looks.
  EXPECT_FALSE(common::GetObjParamsForSet("txt_nowhere"));
}

}  // namespace
