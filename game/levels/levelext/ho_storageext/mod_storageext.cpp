// The storeroom. The bear's head and the flower's blossom must be put back first.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene STORAGE = {
  .level = "levelext", .location = "jamesandjessicasroomext", .name = "storageext",
  .reward = "stickext",
  .tasks = {{"apple", 3, "apple_"}, {"boot"}, {"bow"}, {"claw"}, {"feather"}, {"flower"}, {"gas_mask"}, {"glove"},
            {"stick"}, {"spider", 3, "spider_"}, {"toy"}, {"wine_glass"}},
  .reveals = {
    {"toy", "toy_2",
      {{sound, "levelext/sfx/aud_use_toy_2_ho_storageext"}, {hide, "spr_storageext_toy_1"},
       {clip, "anm_storageext_toy"}, {gone, "anm_storageext_toy spr_storageext_toy_1"}}},
    {"flower", "flower_2",
      {{sound, "levelext/sfx/aud_use_flower_2_ho_storageext"}, {hide, "spr_storageext_flower_1"},
       {clip, "anm_storageext_flower"}, {gone, "anm_storageext_flower spr_storageext_flower_1"}}}},
  .won = {{gone, "spr_jamesandjessicasroomext_ho_storageext"}}};
// clang-format on

Module ho_storageext() { return module_of(STORAGE); }
