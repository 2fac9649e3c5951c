// The concert hall on the other side: a winter forest, Valentine's piano, and a ladder to the attic.
#include "content/location.h"
#include "levels/level3/rm_concerthall3/grandpiano.h"

using namespace content;

namespace {

// clang-format off
constexpr Location CONCERTHALL = {
  .level = "level3",
  .view = {"concerthall3", {
    {"opn_concerthall3", {{in, "rm_rachelsroom3", {{gone, "anm_rachelsroom3_desheng"}}}}},
    {"get_collect_item_9"}}},
  .places = {
    {"table3", {
      {"get_glove3", {{gone, "spr_concerthall3_zz_table3_glove"}}},
      {"get_collect2_item_13", {{gone, "spr_concerthall3_zz_table3_puzzle3"}}},
      {"use_drylavender",
        {{feedback, "anm_table3_butterfly_qz"}, {resting, "anm_table3_butterfly_statiks"},
         {clip, "anm_table3_butterfly_flower"},
         {gone, "anm_table3_butterfly_flower spr_concerthall3_zz_table3_flies"}, {open, "use_amuletcat"}}},
      {"use_amuletcat",
        {{needs, "use_drylavender"}, {feedback, "anm_table3_door_qz"}, {clip, "anm_table3_door"},
         {open, "get_dusterbrush get_bushcutter"},
         {show, "spr_concerthall3_zz_table3_leaf"}, {gone, "spr_concerthall3_zz_table3_door"}}},
      {"get_dusterbrush", {{gone, "spr_concerthall3_zz_table3_dusterbrush"}}},
      {"get_bushcutter", {{gone, "spr_concerthall3_zz_table3_brushcutter"}}}}},

    {"forest", {
      {"use_glove3",  // the gloved hand brings up both things by itself
        {{feedback_stays, "anm_forest_qz"}, {gone, "vid_forest_water_cycle_2"}, {clip, "vid_forest_lightgarland"},
         {open, "get_lightgarland"}, {take, "get_lightgarland"}, {clip, "vid_forest_keys12"},
         {gone, "vid_forest_lightgarland vid_forest_keys12 spr_forest_sunken_key"},
         {loop, "vid_forest_water_cycle"}, {open, "get_keys12"}},
        {{take, "get_keys12"}}},
      {"get_lightgarland", {{gone, "spr_concerthall3_zz_forest_lightgarland"}}},
      {"get_keys12",
        {{flight, "assets/levels/level3/rm_concerthall3/zz_forest/inv/inv_keys12"},
         {gone, "spr_concerthall3_zz_forest_keys12"}}}}},

    {.name = "atticladder", .elements = {
      {"get_damagedshore",
        {{flight, "assets/levels/level3/rm_concerthall3/zz_atticladder/inv/inv_damagedshore"},
         {gone, "spr_concerthall3_zz_atticladder_amulet"}}},
      {"use_lightgarland",
        {{feedback, "anm_atticladder_garland_qz"}, {clip, "anm_atticladder_black_and_light"},
         {open, "get_amuletcat get_keys22 use_dusterbrush"},
         {show, "spr_concerthall3_zz_atticladder_garland"}, {gone, "spr_concerthall3_zz_atticladder_black"}}},
      {"get_amuletcat", {{gone, "spr_concerthall3_zz_atticladder_cat"}}},
      {"get_keys22",
        {{flight, "assets/levels/level3/rm_concerthall3/zz_atticladder/inv/inv_keys22"},
         {gone, "spr_concerthall3_zz_atticladder_key"}}},
      {"use_dusterbrush",
        {{needs, "use_lightgarland"}, {feedback, "anm_atticladder_broomstick_qz"},
         {clip, "anm_atticladder_broomstick_use"},
         {gone, "anm_atticladder_broomstick_use spr_concerthall3_zz_atticladder_pautina"}, {open, "use_latchpart"}}},
      {"use_latchpart",
        {{needs, "use_dusterbrush"}, {feedback, "anm_atticladder_handle_qz"}, {clip, "anm_atticladder_handle_use"},
         {gone, "anm_atticladder_handle_use spr_atticladder_hatch"}, {clip, "anm_atticladder_open_door"},
         {gone, "spr_concerthall3_zz_atticladder_door"},
         {open, "grm_concerthall3_attic obj_atticladder_way_up obj_atticladder_climb"}}}},
     .looks = {{"obj_atticladder_way_up obj_atticladder_climb", {{go, "rm_attic"}}}}},

    {"grandpiano3", {
      {"get_chain3", {{open, "use_grandpianopart3"}}},
      {"use_grandpianopart3",
        {{needs, "get_chain3"}, {feedback, "anm_grandpiano3_music_stand_qz"}, {clip, "anm_grandpiano3_music_stand"},
         {open, "clk_grandpiano"}}},
      {"clk_grandpiano",
        {{clip, "anm_grandpiano3_paper"}, {open, "use_keys22"}, {show, "spr_concerthall3_zz_grandpiano3"}}},
      {"use_keys22",
        {{needs, "clk_grandpiano"}, {feedback, "anm_grandpiano3_qz"}, {clip, "anm_grandpiano3_key1"},
         {gone, "anm_grandpiano3_key1"}, {show, "spr_grandpiano3_keys"}}},
      {"win_grandpiano3",
        {{needs, "use_keys22"}, {show, "spr_grandpiano3_part_3 spr_grandpiano3_part_7"},
         {gone, "obj_grandpiano3_key spr_grandpiano3_flap"},
         {sound, "level3/sfx/aud_win_mg_grandpiano"}, {clip, "anm_grandpiano3_key_open"}, {open, "get_latchpart"}}},
      {"get_latchpart"}}, &GRANDPIANO}}};
// clang-format on

}  // namespace

// The rows name each other across places, so a renamed element must change wherever it is
// mentioned. The garland from the forest lights the ladder and opens get_amuletcat and get_keys22.
// The cat opens the table's door to the dusterbrush, which goes back to the ladder. The key goes
// to the piano, whose rows run chain, music stand, click, key, puzzle. Winning opens
// get_latchpart, and the latch, usable only after the dusterbrush, opens the way to the attic. The
// win row shows parts 3 and 7, the lamps of GOAL in grandpiano.h, so the two have to be changed
// together.
Module rm_concerthall3() { return module_of(CONCERTHALL); }
