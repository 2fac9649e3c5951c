// The open tomb and its treasures. The butterfly's wing and the sword's hilt must be put back first.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene MUMMY = {
  .level = "level3", .location = "basement", .name = "mummy",
  .reward = "plantgrowthstimulator",
  .tasks = {{"bag"}, {"bird"}, {"butterfly"}, {"carafe", 3, "carafe_"}, {"helmet"}, {"horn"}, {"ingot", 3, "ingot_"},
            {"mask"}, {"plantgrowthstimulator"}, {"shield"}, {"sun"}, {"sword"}},
  .reveals = {
    {"butterfly", "butterfly2",
      {{sound, "level3/sfx/aud_use_btrfl_mummy"}, {clip, "anm_mummy_butterfly"},
       {gone, "spr_mummy_butterfly1 anm_mummy_butterfly"}}},
    {"sword", "sword2",
      {{sound, "level3/sfx/aud_use_swrd_mummy"}, {clip, "anm_mummy_sword"},
       {gone, "spr_mummy_sword1 anm_mummy_sword"}}}}};
// clang-format on

Module ho_mummy() { return module_of(MUMMY); }
