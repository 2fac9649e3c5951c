// The attic above the hall: twelve things wanted in a heap, three dice among them and a ring in a parcel.
#include "content/hidden.h"
#include "tests/chapter/chapter.h"
using namespace content;

namespace test_house {

// clang-format off
constexpr HoScene ATTIC = {
  .level = "test", .location = "hall", .name = "attic",
  .reward = "lantern",
  .tasks = {{"violin"}, {"bell"}, {"compass"}, {"owl"}, {"teapot"}, {"dice", 3},
            {"masks"}, {"crown"}, {"hat"}, {"hourglass"}, {"key"}, {"ring"}},
  .reveals = {{"ring", "scissors", {{gone, "spr_attic_parcel"}}}}};
// clang-format on

Module ho_attic() { return module_of(ATTIC); }

}  // namespace test_house
