// The basement on the other side: the roots of the lobby's tree want tending, and a crypt lies behind a gate.
#include "content/location.h"
using namespace content;

namespace {

// What the roots want may well be tried on the sapling above them, whose own remark sends the player down.
constexpr Step SAPLING = {refuse, "obj_tree_clk_lasso gzz_lobby3_tree", {{remark, "bbt_tree_clk_lasso"}}};

// clang-format off
constexpr Location BASEMENT = {
  .level = "level3",
  .view = {"basement", {
    // Desheng has come down here, until the roots are tended.
    {"opn_basement",
      {{unless, "use_waterjug use_plantgrowthstimulator", {{in, "rm_lobby3", {{hide, "anm_lobby3_desheng"}}}}}}},
    {"see_basement_scarecrow",
      {{needs, "opn_basement"}, {clip, "anm_basement_anims_scarecrow"}, {gone, "anm_basement_anims_scarecrow"}},
      {{remark, "bbt_basement_scarecrow"}}},
    {"see_basement_tree_grown",
      {{needs, "use_waterjug use_plantgrowthstimulator"}, {clip, "anm_basement_anims_tree_has_grown"},
       {show, "anm_basement_zz_roots_statiks"}, {gone, "anm_basement_anims_tree_has_grown spr_basement_zz_roots_dry"},
       {in, "rm_lobby3", {{show, "anm_lobby3_tree_2 anm_tree_fon_2"}, {open, "obj_tree_use_lasso"},
                          {gone, "anm_lobby3_tree_1 anm_tree_fon_1 obj_tree_clk_lasso"}}}},
      {{remark, "bbt_basement_tree_grown"}}}}},
  .places = {
    {"roots", {
      {"get_hook3", {{gone, "spr_basement_zz_roots_hook"}, {open, "use_waterjug use_plantgrowthstimulator"}}},
      {"use_waterjug",
        {{needs, "get_hook3"}, SAPLING,
         {feedback_stays, "anm_roots_flower_powder_qz"}, {resting, "anm_roots_roots_statiks"},
         {appear, {"spr_roots_wet", 1.2}}, {clip, "vid_roots_jug"}, {gone, "vid_roots_jug"},
         {show, "spr_basement_zz_roots_wet"}}},
      {"use_plantgrowthstimulator",
        {{needs, "get_hook3"}, SAPLING,
         {feedback_stays, "anm_roots_flower_powder_qz"}, {resting, "anm_roots_roots_statiks"},
         {appear, {"spr_roots_fed", 1.2}}, {clip, "anm_roots_flower_powder"}, {gone, "anm_roots_flower_powder"},
         {show, "spr_basement_zz_roots_fed"}}},
      {"use_waterjug use_plantgrowthstimulator",
        {{in, "rm_lobby3", {{show, "anm_lobby3_desheng"}, {gone, "anm_basement_desheng"}}}}}}},

    {"cryptentrance", {
      {"use_knife3",
        {{feedback, "anm_cryptentrance_knife_qz"}, {clip, "anm_cryptentrance_knife_use"},
         {gone, "anm_cryptentrance_knife_use spr_basement_zz_cryptentrance_bundle"},
         {show, "spr_cryptentrance_cloth anm_cryptentrance_napkin_patch spr_basement_zz_cryptentrance_cloth"},
         {open, "get_fishingline get_napkin3"}}},
      {"get_fishingline", {{gone, "spr_basement_zz_cryptentrance_line"}}},
      {"get_napkin3", {{gone, "anm_cryptentrance_napkin_patch spr_basement_zz_cryptentrance_napkin"}}},
      {"get_fishingline get_napkin3", {{open, "use_amuletnorth use_amuleteast"}}},
      {"use_amuletnorth",
        {{needs, "use_knife3 get_fishingline get_napkin3"}, {early, "bbt_cryptentrance_use_amulet_early"},
         {feedback_stays, "anm_cryptentrance_amulets_qz anm_cryptentrance_amuletnorth_qz"},
         {gone, "anm_cryptentrance_amuletnorth_qz"}, {clip, "anm_cryptentrance_amuletnorth_use"},
         {show, "spr_basement_zz_cryptentrance_amelet_n"}}},
      {"use_amuleteast",
        {{needs, "use_knife3 get_fishingline get_napkin3"}, {early, "bbt_cryptentrance_use_amulet_early"},
         {feedback_stays, "anm_cryptentrance_amulets_qz anm_cryptentrance_amuleteast_qz"},
         {gone, "anm_cryptentrance_amuleteast_qz"}, {clip, "anm_cryptentrance_amuleteast_use"},
         {show, "spr_basement_zz_cryptentrance_amelet_w"}}},
      {"use_amuletnorth use_amuleteast",
        {{gone, "anm_cryptentrance_amuletnorth_use anm_cryptentrance_amuleteast_use anm_cryptentrance_door_closed"},
         {sound, "level3/sfx/aud_metal_gate_open_zz_cryptentrance"}, {clip, "anm_cryptentrance_door_open"},
         {show, "spr_basement_zz_cryptentrance_door_open"}, {gone, "spr_basement_zz_cryptentrance_door_close"},
         {open, "gzz_basement_crypt"}}}}},

    {"lake", {
      {"get_waterjug", {{gone, "spr_basement_zz_lake_jug"}}},
      {"get_collect2_item_11", {{gone, "spr_basement_zz_lake_puzzle1"}}},
      {"use_workingfishingrod",
        {{feedback_stays, "anm_lake_bush_qz"}, {resting, "anm_lake_move_static"},
         {gone, "vid_lake_cycle_2"}, {clip, "vid_lake_fishrod_down vid_lake_fishrod_up"},
         {gone, "vid_lake_fishrod_down vid_lake_fishrod_up"}, {loop, "vid_lake_cycle"},
         {show, "spr_lake_end_frame obj_lake_fishrod_end"}, {open, "get_amuleteast get_warriorfigurine"},
         {show, "spr_basement_zz_lake_rod spr_basement_zz_lake_amuleteast spr_basement_zz_lake_warriorfigurine"}}},
      {"get_amuleteast", {{gone, "spr_lake_sh_e"}, {gone, "spr_basement_zz_lake_amuleteast"}}},
      {"get_warriorfigurine", {{gone, "spr_lake_sh_knight"}, {gone, "spr_basement_zz_lake_warriorfigurine"}}}}},

    {"crypt", {
      {"get_lasso", {{open, "use_napkin3"}}},
      {"use_napkin3",
        {{needs, "get_lasso"}, {feedback, "anm_crypt_qz_napkin"},
         {meanwhile, "anm_crypt_use_napkin"}, {wait, .4}, {fade, "anm_crypt_fon_2"}, {wait, .8},
         {gone, "anm_crypt_use_napkin anm_crypt_fon_2"}, {open, "use_warriorfigurine"}}},
      {"use_warriorfigurine",
        {{needs, "use_napkin3"}, {feedback_stays, "anm_crypt_qz_knight"}, {clip, "anm_crypt_use_knight"},
         {gone, "anm_crypt_qz_knight spr_basement_zz_crypt_1"}, {show, "spr_crypt_lid_off spr_basement_zz_crypt_2"},
         {wait, .6}, {open, "gho_basement_mummy"}}}}}},
  .expedition = "anm_basement_desheng"};
// clang-format on

}  // namespace

// Two threads cross here. The hook from the roots has to be taken before they can be tended; water
// and growth powder then go on in either order, and both together bring Desheng back to the lobby
// and swap the tree there. The hook also goes into the rod of level3_inv, with the line from the
// crypt entrance. That rod brings the east amulet and the warrior figurine out of the lake, so the
// line must stay within reach before the gate opens: the gate needs that amulet. The figurine then
// moves the lid in the crypt, after lasso and napkin.
Module rm_basement() { return module_of(BASEMENT); }
