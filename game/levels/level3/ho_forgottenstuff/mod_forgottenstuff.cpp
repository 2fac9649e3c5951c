// The attic's chest, full of what guests have left behind. A magnet and a postcard lie there in halves.
#include "content/hidden.h"
using namespace content;

namespace {

// clang-format off
constexpr HoScene FORGOTTEN_STUFF = {
  .level = "level3", .location = "attic", .name = "forgottenstuff",
  .reward = "burin",
  .tasks = {{"ball"}, {"brush"}, {"button", 3}, {"checkbox", 3}, {"dart"}, {"diadem"},
            {"duckling"}, {"magnet"}, {"postcard"}, {"shtikhel"}, {"skull"}, {"whistle"}},
  .reveals = {
    {"magnet", "magnet2",
      {{sound, "level3/sfx/aud_use_magnet_ho_forgottenstuff"},
       {clip, "anm_forgottenstuff_magnet"}, {gone, "anm_forgottenstuff_magnet"}}},
    {"postcard", "postcard2",
      {{sound, "level3/sfx/aud_use_postcard_ho_forgottenstuff"},
       {clip, "anm_forgottenstuff_postcard"}, {gone, "anm_forgottenstuff_postcard"}}}}};
// clang-format on

}  // namespace

Module ho_forgottenstuff() { return module_of(FORGOTTEN_STUFF); }
