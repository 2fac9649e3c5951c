// The chapel's mended window. The butterfly and the heart have each lost a half, which must be put back first.
#include "content/hidden.h"
using namespace content;

namespace {

constexpr Names FITS = "level2/sfx/aud_use_part_element_ho_stainedglass";

// clang-format off
constexpr HoScene STAINEDGLASS = {
  .level = "level2", .location = "chapel", .name = "stainedglass",
  .reward = "lockpart",
  .tasks = {{"apple"}, {"bird"}, {"butterfly"}, {"candle"}, {"cup"}, {"dragonfly"},
            {"hat"}, {"heart"}, {"rose", 3}, {"snake"}, {"star", 3}, {"twist_lock"}},
  .reveals = {
    {"butterfly", "butterfly2",
      {{sound, FITS}, {clip, "anm_stainedglass_butterfly"}, {gone, "anm_stainedglass_butterfly"}}},
    {"heart", "heart2", {{sound, FITS}, {clip, "anm_stainedglass_heart"}, {gone, "anm_stainedglass_heart"}}}},
  .won = {{gone, "spr_chapel_ho_stainedglass"}},
  .drag_sound = "level2/sfx/aud_clk_part_element_ho_stainedglass"};
// clang-format on

}  // namespace

Module ho_stainedglass() { return module_of(STAINEDGLASS); }
