// The strange room from the other side, where Desheng receives James and sends him on to the lobby.
#include "content/location.h"
using namespace content;

// clang-format off
constexpr Location STRANGEROOM3 = {
  .level = "level3",
  .view = {"strangeroom3", {
    {"beg_lvl3", {{give, "inv_watch3 inv_weddingrings3 inv_scraper inv_ancientbook3"}}},
    {"opn_strangeroom3", {}, {{goal, "lvl3_task_1"}}},
    {"dlg_strangeroom3_desheng", {{open, "get_tilelegend get_crystal"}}, {{take, "get_tilelegend get_crystal"}},
      {.away = "anm_strangeroom3_snatiks_statiks", .speakers = "desheng desheng",
       .gesture = {{clip, "anm_strangeroom3_desheng_arm:up"}, {loop, "anm_strangeroom3_desheng_arm:up_statiks"}}}},
    {"get_tilelegend"},
    {"get_crystal"},
    {"see_strangeroom3_transition",
      {{needs, "dlg_strangeroom3_desheng get_tilelegend get_crystal"},
       {movie, "vid_strangeroom3_transition level3/voc/aud_see_strangeroom3_transition_voc "
               "level3/sfx/aud_see_strangeroom3_transition"}},
      {{go, "rm_lobby3"}}}}}};
// clang-format on

Module rm_strangeroom3() { return module_of(STRANGEROOM3); }
