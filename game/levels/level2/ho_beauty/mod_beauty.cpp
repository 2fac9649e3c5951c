// Rachel's beauty case. Lashes, lipstick and powder go onto her face as they are found.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene BEAUTY = {
  .level = "level2", .location = "strangeroom", .name = "beauty",
  .reward = "tincture",
  .tasks = {
    {"candy"},
    {.name = "cilia", .steps = {{sound, "level2/sfx/aud_beauty_clk_cilia"}, {meanwhile, "anm_beauty_cilia"}}},
    {"clover"}, {"cup"}, {"glasses"}, {"horse"},
    {.name = "pomade", .steps = {{sound, "level2/sfx/aud_beauty_clk_pomade"}, {meanwhile, "anm_beauty_pomade"}}},
    {.name = "puff", .steps = {{sound, "level2/sfx/aud_beauty_clk_puff"}, {meanwhile, "anm_beauty_puff"}}},
    {"scissors"}, {"strawberry"}, {"tincture"}, {"ring"}},
  .won = {{gone, "spr_strangeroom_zz_coffeetable_ho"}, {show, "obj_strangeroom_zz_coffeetable_made_up"},
          {open, "get_spell"}}};
// clang-format on

Module ho_beauty() { return module_of(BEAUTY); }
