// The birthday table. The candle and the other half of the lemon must be put back first.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene LUNCH = {
  .level = "levelext", .location = "jameshouseext", .name = "lunchext",
  .reward = "lablanternext",
  .tasks = {{"butterfly"}, {"candlestick"}, {"candy", 3}, {"donut"}, {"heart"}, {"lemon"}, {"mint"}, {"pepper"},
            {"pin"}, {"ring", 3}, {"tomato"}, {"lamp"}},
  .reveals = {
    {"candlestick", "candle",
      {{sound, "levelext/sfx/aud_use_candle_ho_lunchext"}, {clip, "anm_lunchext_candle"},
       {gone, "anm_lunchext_candle spr_lunchext_holder"}}},
    {"lemon", "lemon2",
      {{sound, "levelext/sfx/aud_use_lime_ho_lunchext"}, {clip, "anm_lunchext_lemon"},
       {show, "spr_lunchext_lemon1_patch"}, {gone, "anm_lunchext_lemon spr_lunchext_lemon1"}}}},
  .won = {{gone, "spr_jameshouseext_zz_diningtableext_ho"}, {show, "spr_jameshouseext_birthday_cake"}}};
// clang-format on

Module ho_lunchext() { return module_of(LUNCH); }
